import { bubble, type Face, group, panel, person, rect, states, stroke, word } from '#draw';

const grandpa = (face: Face) =>
  person('grandpa', 330, { face, pose: face === 'happy' ? 'cheer' : face === 'smug' ? 'back' : 'shrug' });

export const pictures = {
  eight: word('八', 150, { colour: 'blue' }),
  ten: word('十', 150, { colour: 'green' }),
  bar: rect(120, 16, 'red', 8).plain(),
  // A square from a copybook.
  square: group(panel(270, 270, 'white', 16), stroke('M-124 0H124M0 -124V124', 3, 'blush', { dash: [10, 10] })),
  ...states({ grandpa: grandpa('smug'), grandpaPuzzled: grandpa('puzzled'), grandpaCheering: grandpa('happy') }),
  /** "Not my age: one character!" */
  notMyAge: bubble('猜字，不是猜我几岁！', 'right'),
  /** "Any of these five will do!" */
  allFive: bubble('平本未末半，都对！', 'right'),
};
