import {
  balloon,
  bubble,
  burst,
  type Face,
  group,
  oval,
  placeCard,
  rect,
  states,
  sun,
  sweat,
  withFace,
  word,
} from '#draw';

const face = (mood: Face) => withFace(oval(140, 140, 'blue').fade(0), mood).plain();
const shades = group(
  rect(46, 30, 'ink', 12).at(-27, 0),
  rect(46, 30, 'ink', 12).at(27, 0),
  rect(100, 8, 'ink', 4).at(0, 10),
);

/** A bubble of the sun's: its tail points up. */
const fromAbove = (text: string) => bubble(word(text, 30).turn(180), 'middle').turn(180);

export const pictures = {
  beach: placeCard('beach', { ground: 0.45 }),
  ...states({ sun: sun(230, 'smug'), sunBeaten: sun(230, 'shock') }),
  ...states({
    balloon: balloon(170, { colour: 'cyan' }),
    balloon_explode1: group(
      balloon(190, { colour: 'cyan', string: false }),
      sweat(40).at(-90, 60),
      sweat(40).at(90, 60),
    ),
    balloon_explode2: group(balloon(200, { colour: 'cyan', string: false }), burst(130, { frame: 1 })),
    balloon_explode3: balloon(190, { colour: 'cyan', popped: true }),
  }),
  ...states({
    brave: group(face('angry'), rect(116, 18, 'red', 4).at(0, 46).ink()),
    sleepy: face('yawn'),
    shy: face('shy'),
    proud: group(face('happy'), shades.at(0, 8)),
  }),
  dare: fromAbove('谁不怕晒？上来！'),
  popped: fromAbove('啪！下一个谁来？'),
  beaten: fromAbove('它居然戴墨镜！'),
};
