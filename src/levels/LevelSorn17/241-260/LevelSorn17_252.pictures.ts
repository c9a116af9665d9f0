import { bubble, card, type Face, group, oval, panel, person, place, rect, states, stroke, word } from '#draw';

const grandpa = (face: Face) =>
  person('grandpa', 310, { face, pose: face === 'happy' ? 'cheer' : face === 'smug' ? 'back' : 'shrug' });

/** A large paper lantern, its paper on the origin. */
const riddleLantern = group(
  stroke('M0 -100V-60M-10 60V96M0 60V102M10 60V96', 6, 'gold'),
  oval(142, 126, 'paper'),
  rect(64, 16, 'red', 5).at(0, 62),
  rect(64, 16, 'red', 5).at(0, -62),
).ink();

export const pictures = {
  /** A lantern festival, where riddles hang on the lanterns. */
  festival: card(
    group(
      place('village', 510, 596, { ground: 0.34, colouring: 'night' }),
      ...[-160, 0, 160].map((x) => riddleLantern.at(x, x ? 168 : 153)),
    ),
  ),
  eight: word('八', 92, { colour: 'blue' }),
  ten: word('十', 92, { colour: 'green' }),
  bar: rect(80, 12, 'red', 6).plain(),
  // A square from a copybook.
  square: group(panel(250, 250, 'white', 16), stroke('M-114 0H114M0 -114V114', 3, 'blush', { dash: [10, 10] })),
  ...states({ grandpa: grandpa('smug'), grandpaPuzzled: grandpa('puzzled'), grandpaCheering: grandpa('happy') }),
  /** "Not my age: one character!" */
  notMyAge: bubble('猜字，不是猜我几岁！', 'right'),
  /** "Any of these five will do!" */
  allFive: bubble('平本未末半，都对！', 'right'),
};
