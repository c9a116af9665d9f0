import {
  barbell,
  bubble,
  card,
  type Face,
  fill,
  frame,
  group,
  markerRing,
  melt,
  moon,
  oval,
  person,
  place,
  rect,
  states,
  withFace,
  word,
} from '#draw';

/** The crescent that everybody expects in a night sky. */
const crescent = fill('M14 -52A54 54 0 1 0 50 26A46 46 0 0 1 14 -52Z', '#FFF4B0');

const lifter = (face: Face) =>
  group(
    person('astronaut', 320, { face, reach: { left: [-92, 176], right: [92, 176] } }).ink(),
    barbell(330).at(0, 186),
  );

export const pictures = {
  pic: card(
    frame(
      510,
      820,
      rect(510, 820, 'white').plain(),
      place('moon', 474, 724, { ground: 0.34 }).at(0, 30),
      word('月球留念', 36).at(0, -371),
    ),
    10,
  ),
  ...states({ moon: crescent.plain(), moonCaught: withFace(moon(112), 'scared') }),
  circle: markerRing(160),
  rocket: melt(
    fill('M-30 40L-54 104H54L30 40Z', 'red', 6),
    fill('M-34 84C-48 0 -36 -70 0 -116C36 -70 48 0 34 84Z', 'smoke'),
    fill('M-26 -68Q-16 -96 0 -116Q16 -96 26 -68Z', 'red'),
    oval(44, 44, 'stone').at(0, 24),
    oval(32, 32, 'cyan').at(0, 24),
  ),
  ...states({ astronaut: lifter('whistle'), astronautProud: lifter('smug'), astronautPuzzled: lifter('shock') }),
  /** "Gravity is weak here. Pure science!" */
  light: bubble('这儿引力小，很科学！', 'middle'),
  /** "How else would I have come?" */
  parked: bubble('不坐它，我怎么来？', 'middle'),
  /** "That's the earth, my home!" */
  home: bubble('那是地球，我老家！', 'middle'),
  /** The ground of the real moon, with a face. */
  ground: withFace(
    melt(
      fill('M-185 90Q-170 -80 0 -80T185 90Z', 'smoke', 4),
      oval(50, 22, 'stone').at(-105, -30),
      oval(44, 20, 'stone').at(110, -40),
    ),
    'furious',
    { width: 130, at: [0, -22] },
  ),
  /** "You're on my face!" */
  myFace: bubble('你踩我脸啦！', 'right'),
  /** "Then what am I standing on?" */
  question: bubble('那我脚下是哪儿？！', 'middle'),
};
