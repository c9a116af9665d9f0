import {
  animal,
  box,
  bubble,
  draw,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  type Pose,
  person,
  place,
  placeCard,
  rect,
  remote,
  states,
  stroke,
  tv,
  word,
} from '#draw';

const viewer = (face: Face, pose: Pose) => person('neighbour', 350, { face, pose });
const TV = 330;
const screenSize = { width: TV * 0.72, height: TV * 0.52 };

export const pictures = {
  livingRoom: placeCard('livingRoom', { colouring: 'cream' }),
  /** The low cabinet that the television stands on. */
  stand: melt(rect(380, 78, 'tan', 10), rect(168, 50, 'wood', 6).at(-90, 0), rect(168, 50, 'wood', 6).at(90, 0)),
  tv: tv(TV),
  /** What the television shows when it is on: a football match. */
  screen: group(
    frame(
      screenSize.width,
      screenSize.height,
      place('meadow', screenSize.width, screenSize.height),
      draw('⚽', 74).at(-34, -30),
    ),
    word('进球啦！', 40, { colour: 'red', rim: 'white' }).at(16, 50),
  ),
  /** The cat's programme takes half of the screen. */
  screenFish: frame(
    screenSize.width,
    screenSize.height,
    place('meadow', screenSize.width, screenSize.height),
    draw('⚽', 66).at(-58, -30),
    word('进球啦！', 26, { colour: 'red', rim: 'white' }).at(-56, 44),
    frame(
      screenSize.width / 2,
      screenSize.height,
      place('underwater', screenSize.width / 2, screenSize.height),
      draw('🐟', 88),
    ).at(screenSize.width / 4, 0),
    rect(6, screenSize.height, 'white'),
  ),
  ...states({
    cat: animal('cat', 130, { pose: 'lie', face: 'sleep' }),
    /** One paw lies on the remote control. */
    catWatching: group(
      animal('cat', 190, { pose: 'sit', face: 'love' }).ink(),
      melt(stroke('M-6 34Q-44 28 -66 46', 28, 'amber'), oval(46, 36, 'white').at(-72, -48)).ink(),
      word('啪！', 46, { colour: 'red', rim: 'white' }).turn(-12).at(-118, 0),
    ),
  }),
  /** A tablet. */
  pc: group(melt(rect(128, 96, 'coal', 12), rect(108, 78, 'sky', 4)).ink(), draw('🎵', 46)),
  box: box(170, { colour: 'tan' }),
  /** A thick book that lies flat. */
  book: melt(
    rect(170, 44, 'blue', 8),
    rect(156, 26, 'paper', 3).at(8, 0),
    stroke('M-68 -4H82M-68 5H82', 2.5, 'silver'),
  ),
  /** A table, whose feet show under its cloth. */
  table: melt(
    ...[-1, 1].map((side) => rect(24, 50, 'wood', 5).at(side * 122, -76)),
    fill(
      'M-140 -70H140L152 72Q133 90 114 72Q95 90 76 72Q57 90 38 72Q19 90 0 72Q-19 90 -38 72Q-57 90 -76 72Q-95 90 -114 72Q-133 90 -152 72Z',
      'rose',
      4,
    ),
    ...[-90, -30, 30, 90].flatMap((x) => [-28, 30].map((y) => oval(22, 22, 'pink').at(x + (y > 0 ? 30 : 0) - 10, y))),
    rect(300, 26, 'crimson', 12).at(0, 68),
  ),
  remotecontrol: remote(150).turn(90),
  ...states({
    viewer: viewer('puzzled', 'think'),
    viewerSulks: viewer('pout', 'fold'),
    viewerAlarmed: viewer('shock', 'startle'),
    viewerCheers: viewer('happy', 'cheer'),
  }),
  /** "I'm watching too!" */
  meToo: bubble('我也要看！', 'middle'),
  /** "Those buttons broke long ago." */
  broken: bubble('按钮早就坏了', 'right'),
};
