import {
  bubble,
  burst,
  type Colour,
  type Drawing,
  draw,
  type Face,
  fill,
  ghost,
  group,
  oval,
  person,
  placeCard,
  rect,
  sign,
  states,
  sweat,
  word,
} from '#draw';

const leaf = group(rect(84, 216, 'sky', 6), rect(48, 78, 'ice', 12).at(0, 42));
/** Somebody white peeps out at the window. */
const peeping = group(
  leaf,
  fill('M-21 -6V-36A21 26 0 0 1 21 -36V-6Z', 'white').plain(),
  ...[-9, 9].map((x) => oval(9, 13, 'ink').at(x, 30).plain()),
);
const dog = (face: Face, pose: 'shrug' | 'cheer') => person('dog', 176, { face, pose });

/** A room of the doll's house, with something on its wall. */
const room = (colour: Colour, onWall?: Drawing) =>
  group(rect(150, 262, colour), ...(onWall ? [draw(onWall, 74).at(0, 62)] : []));
const bed = draw('🛏️', 132);

/** A doll's house without a front: two rooms, and the lift with its dead buttons. */
const house = (floor: '1楼' | '2楼') =>
  group(
    fill('M-196 -186L0 -340L196 -186Z', 'red', 14),
    rect(380, 570, 'wood', 10).at(0, -92),
    room('lemon', '🖼️').at(-104, 40),
    bed.at(-104, -22),
    room('#BFEBD6').at(-104, -236),
    rect(196, 538, '#F3E8FF').at(80, -98),
    ...[0, 160].map((x) => rect(8, 538, 'tan').at(x, -98)),
    sign(floor).at(0, 230),
    rect(40, 80, 'silver', 10).at(-50, -190),
    oval(24, 24, 'grey').at(-50, -172),
    oval(24, 24, 'grey').at(-50, -208),
  );

export const pictures = {
  playroom: placeCard('room', { colouring: 'lilac' }),
  ...states({ doorBG: house('1楼'), doorBGUpstairs: house('2楼') }),
  bear: draw('🧸', 102),
  ...states({ balloon: draw('🎈', 112), balloonPopped: burst(120, { content: word('啪', 42) }) }),
  door: group(rect(184, 240, 'pink', 12), rect(168, 216, 'plum')),
  left: peeping,
  right: leaf,
  ghost: ghost(190, { face: 'happy', pose: 'boo' }),
  /** "Ding-dong! I'm only good for ringing now!" */
  dingDong: bubble('叮咚！我只会响！', 'middle'),
  /** "I want to take the lift!" */
  plea: bubble('不要抱，我要坐电梯！', 'left'),
  /** The ghost who lifts the cabin with its own hands. */
  motor: group(ghost(190, { face: 'strain', pose: 'boo' }).ink(), sweat(30).at(-62, 66), sweat(24).at(66, 70)),
  /** "The buttons are fine, I was having my nap!" */
  onBreak: bubble('按钮没坏，\n我在午休！', 'middle'),
  ...states({ porter: dog('worry', 'shrug'), porterHappy: dog('happy', 'cheer') }),
};
