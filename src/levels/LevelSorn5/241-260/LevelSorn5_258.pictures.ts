import {
  bubble,
  group,
  type PersonOptions,
  person,
  placeCard,
  rect,
  signpost,
  smoke,
  states,
  steps,
  word,
} from '#draw';

const man = (options: PersonOptions) => person('neighbour', 270, options);

export const pictures = {
  hall: placeCard('palace', { ground: 0.52, colouring: 'marble' }),
  /** "Do not cross the line!" */
  sign: signpost(120, 240, word('禁止\n越线', 34, { colour: 'red' })),
  ...states({
    girl1: person('police', 290, { face: 'calm', pose: 'fold' }),
    guardWhistling: group(
      person('police', 290, { face: 'whistle', pose: 'point' }).ink(),
      bubble('哔——！', 'middle').at(0, 180),
    ),
  }),
  ...states({
    girl2: person('jogger', 290, { face: 'talk', pose: 'wave' }),
    flirt: person('jogger', 290, { face: 'wink', pose: 'hips' }),
  }),
  /** The line, drawn with chalk. */
  line: group(
    ...steps(-230, 250, 34).map((x, i) =>
      rect(38, 22, 'yellow', 10)
        .turn(i % 2 ? 2 : -2)
        .at(x, 0),
    ),
  )
    .plain()
    .crop(506, 30),
  chalkDust: smoke(84, { colour: 'lemon' }),
  ...states({
    man: man({ face: 'worry', pose: 'carry' }),
    manProtesting: man({ face: 'strain', pose: 'shrug' }),
    manAcross: man({ face: 'happy', pose: 'cheer' }),
  }),
  /** "I never break a rule!" */
  bubble: bubble('我可不越线！', 'right'),
};
