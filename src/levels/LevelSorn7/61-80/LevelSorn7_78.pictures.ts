import {
  type Art,
  bubble,
  draw,
  type Face,
  group,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  steps,
  stroke,
} from '#draw';

const HEIGHT = 420;
/** He holds a tray before his belly. */
const baker = (face: Face, tray: Art) =>
  group(
    person('man', HEIGHT, { face, hat: 'chef', reach: { left: [-70, -66], right: [70, -66] } }).ink(),
    tray.at(0, -56),
  );
const roll = group(oval(50, 30, 'amber'), stroke('M-10 -4L-4 -10M4 -4L10 -10', 5, 'lemon'));
/** Eight rolls in two columns, like the muscles of a belly, or fewer. */
const rolls = (count = 8) =>
  group(
    rect(128, 148, 'wood', 14).ink(),
    ...[-28, 28].flatMap((x) => steps(-51, 52, 34).map((y) => roll.at(x, y))).slice(0, count),
  );
const cloth = (height: number) =>
  group(
    rect(140, height, 'white', 10),
    ...[-42, 0, 42].map((x) => rect(20, height, 'rose').plain().fade(0.75).at(x, 0)),
    ...steps(-height / 2 + 26, height / 2 - 12, 42).map((y) => rect(140, 20, 'rose').plain().fade(0.4).at(0, y)),
  ).ink();
const woman = (face: Face, more: PersonOptions = {}) => person('lady', 390, { face, ...more });

export const pictures = {
  gym: placeCard('gym', { ground: 0.36 }),
  ...states({
    man: baker('smug', cloth(156)),
    /** The cloth gives way a little. */
    manPeeping: baker('wink', group(rolls(), cloth(116).at(0, 20))),
    /** The cloth is rolled up. */
    muscle: baker('happy', group(rolls(), cloth(28).at(0, 76))),
    traySeven: baker('smug', group(rolls(7), cloth(28).at(0, 76))),
  }),
  ...states({
    girl: woman('bored', { pose: 'fold' }),
    womanYawning: woman('yawn', { pose: 'fold' }),
    face: woman('wow', { pose: 'carry' }),
    womanMunching: woman('yum', { hold: roll.scale(1.5) }),
  }),
  doll: draw('🧸', 110),
  key: group(draw('🔑', 90), draw('🚗', 54).at(26, -30)),
  tissue: draw('🧻', 96),
  /** "Impressive: so soft!" */
  soft: bubble('佩服！又香又软！', 'middle'),
  /** "That isn't eight!" and "Eight pieces, and fresh!" */
  notEight: bubble('这又不是八块', 'middle'),
  eight: bubble('八块！刚出炉的！', 'middle', 'lemon'),
};
