import {
  animal,
  bubble,
  type Face,
  fill,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  type Who,
} from '#draw';

/** The emperor in his "new clothes": pink pyjamas. */
const emperor = (options: PersonOptions) =>
  person('emperor', 380, { clothes: 'pyjamas', colour: 'pink', second: 'pink', ...options });

/** The parrot, looking to the right. */
function parrot(face: Face, pose: 'stand' | 'fly' = 'stand') {
  const bird = animal('crow', 135, { face, pose, colour: 'red', second: 'amber' }).flip();
  const crest = group(...[-50, -20, 10].map((angle) => oval(14, 40, 'yellow').at(0, 46).turn(angle)));
  const beak = group(fill('M-14 -12Q26 -26 28 6Q27 20 18 28Q16 12 -12 8Z', 'amber'));
  const tail = group(oval(18, 90, 'blue').at(-6, 0), oval(16, 76, 'green').at(7, 6)).turn(14);
  return group(tail.at(-48, -76), crest.at(...bird.spot('head')), bird.ink(), beak.at(...bird.spot('mouth')));
}

/** Three passers-by, one behind the other, heading left. The margin lets "nearly hidden" count as hidden. */
function crowd(options: PersonOptions) {
  const passerBy = (who: Who, height: number, x: number) =>
    person(who, height, options)
      .flip()
      .ink()
      .at(x, height / 2);
  return group(passerBy('man', 285, 86), passerBy('auntie', 275, 0), passerBy('uncle', 285, -86)).pad(20, 14);
}

export const pictures = {
  road: placeCard('village', { ground: 0.5 }),
  ...states({
    emperor: emperor({ face: 'smug', pose: 'hips' }),
    emperorBlushing: emperor({ face: 'worry', pose: 'carry' }),
    emperorWaving: emperor({ face: 'happy', pose: 'wave' }),
  }),
  perch: group(rect(12, 80, 'wood'), rect(84, 16, 'wood', 8).at(0, -40), rect(96, 12, 'wood', 6).at(0, 37)),
  ...states({
    boy: parrot('sly'),
    parrotGagged: parrot('strain'),
    parrotSquawking: parrot('happy', 'fly'),
    parrotPuzzled: parrot('puzzled', 'fly'),
  }),
  ...states({
    crowd: crowd({ pose: 'sideWalk' }),
    crowdStriding: crowd({ pose: 'sideWalk', step: 1 }),
    crowdDressedUp: crowd({ pose: 'hips', face: 'smug', clothes: 'pyjamas', colour: 'pink', second: 'pink' }),
  }),
  /** "Aren't those pyj…" */
  bubble: bubble('那不是睡…', 'left'),
  /** "I can see them! Pyjamas!" */
  squawk: bubble('看见啦！睡衣！', 'left', 'lemon'),
  /** "There's a gap! Pyjamas!" */
  gap: bubble('有条缝！睡衣！', 'left', 'lemon'),
  /** What it says while its beak is held shut. */
  mumble: bubble('唔！唔唔唔…', 'left'),
  /** "Where did he go?" */
  wonder: bubble('咦，人呢？', 'left'),
  /** "One for me too, please!" */
  envious: bubble('给我也来一件！', 'left'),
};
