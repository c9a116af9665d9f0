import {
  type Art,
  animal,
  bubble,
  type Colour,
  chest,
  fill,
  group,
  line,
  melt,
  oval,
  placeCard,
  rect,
  ring,
  row,
  sparkles,
  states,
  stroke,
} from '#draw';

const key = (colour: Colour) =>
  group(
    ring(54, 54, 15, colour).at(-38, 0),
    rect(84, 15, colour, 5).at(24, 0),
    rect(12, 26, colour, 3).at(56, -13),
    rect(12, 20, colour, 3).at(34, -10),
  );

const fish = animal('fish', 62);

/** The pale line of drifts, footprints and the white key alike. */
const SHADOW = '#DCEAF6';
const drift = line(
  [
    [-50, 0],
    [-20, 22],
    [10, 4],
    [30, 14],
    [52, 0],
  ],
  3,
  SHADOW,
  { curve: true },
).plain();
const footprint = oval(24, 14, SHADOW).plain();

const fishes = row([fish.turn(80), fish.turn(95), fish.turn(100)], -4).centre();
const openChest = (content: Art) => chest(280, { open: true, content });
const foot = melt(
  stroke('M0 0V-40', 14, 'orange'),
  fill('M-9 -34L-34 -84L-13 -76L0 -92L13 -76L34 -84L9 -34Z', 'orange', 5),
).ink();
/** The penguin head first among the fish. */
const diver = (degrees: number) =>
  group(
    foot.turn(-14 + degrees).at(-28, 66),
    foot.turn(14 + degrees).at(28, 66),
    animal('penguin', 176).turn(180).ink().crop(180, 74, 0, 52),
  );

export const pictures = {
  bg: placeCard(
    'snow',
    0.56,
    drift.at(190, -240),
    drift.flip().at(-20, -260),
    drift.at(-190, -392),
    footprint.at(-222, -150),
    footprint.at(-196, -166),
  ),
  box: chest(280),
  ...states({
    box1: openChest(fishes),
    /** All that is seen of the penguin are its kicking feet. */
    boxKicking: openChest(group(diver(-9), fishes)),
    boxKicking2: openChest(group(diver(9), fishes)),
  }),
  key1: key('gold').ink().pad(0, 14),
  key2: key('rose').ink().pad(0, 14),
  key3: key('green').ink().pad(0, 14),
  key4: key('#F8FBFE').ink(SHADOW, 3).pad(0, 14),
  key4Found: key('white').ink().pad(0, 14),
  // Seen from the front: the bow hangs from the keyhole, which is the middle of the picture.
  key4InLock: group(rect(14, 34, 'white', 4).at(0, -12), ring(46, 46, 13, 'white').at(0, -46))
    .ink()
    .boxed({ left: -72, right: 72, bottom: -72, top: 72 }),
  ...states({
    penguin: animal('penguin', 176, { face: 'puzzled' }),
    penguinLicking: animal('penguin', 176, { face: 'yum' }),
    penguinRich: animal('penguin', 176, { face: 'wow', pose: 'fly' }).at(14, 0),
  }),
  /** "It snaps! It's sweet! This one is a lollipop!" */
  stuck: bubble('咔嚓！甜的？\n这把是糖做的！', 'left'),
  /** "What a treasure! All fish!" */
  feast: bubble('发财啦，全是鱼！', 'left'),
  /** "Mmm, mmm, yummy!", with its mouth full. */
  mumbling: bubble('唔唔……真香！', 'right'),
  sparkles: sparkles(130),
};
