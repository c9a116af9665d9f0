import {
  bubble,
  type Face,
  group,
  melt,
  oval,
  placeCard,
  rect,
  shelf,
  socket,
  states,
  stroke,
  withFace,
  word,
  zzz,
} from '#draw';

const face = (mood: Face) => withFace(rect(100, 100, 'white').plain().fade(0), mood, { width: 84 });

/** The open belly of the robot, with three empty places for batteries. */
const batteryCase = group(
  rect(112, 18, 'amber', 6).ink().at(0, -83),
  rect(112, 78, 'night', 8).ink().at(0, -36),
  ...[-34, 0, 34].map((x) =>
    group(rect(24, 50, 'stone', 5).at(0, -3), rect(10, 8, 'stone', 2).at(0, 26), word('+', 24, { colour: 'white' }))
      .plain()
      .at(x, -37),
  ),
);

/** A toy robot that sits on the charger, with a nightcap on its aerial while it is asleep. */
const robot = (mood: Face, { points = false, open = false } = {}) =>
  group(
    melt(rect(30, 34, 'stone', 8).at(-26, -66), rect(30, 34, 'stone', 8).at(26, -66)).ink(),
    melt(
      rect(22, 56, 'amber', 11).turn(24).at(-58, -24),
      points ? rect(22, 100, 'amber', 11).turn(36).at(82, 32) : rect(22, 56, 'amber', 11).turn(-24).at(58, -24),
    ).ink(),
    melt(
      rect(92, 70, 'amber', 16).at(0, -30),
      rect(44, 24, 'white', 5).at(0, -28),
      ...[-12, 0, 12].map((x, i) => rect(8, 14, i < (mood === 'sleep' ? 1 : 2) ? 'lime' : 'stone', 2).at(x, -28)),
    ).ink(),
    ...(open ? [batteryCase] : []),
    melt(rect(7, 30, 'stone').at(0, 88), oval(20, 20, 'red').at(0, 104)).ink(),
    melt(rect(18, 34, 'stone', 6).at(-66, 40), rect(18, 34, 'stone', 6).at(66, 40)).ink(),
    withFace(rect(120, 82, 'ice', 24), mood, { width: 84 })
      .ink()
      .at(0, 42),
    ...(mood === 'sleep' ? [zzz(60).at(98, 86)] : []),
  );

export const pictures = {
  /** A charger with a plate on which one sits down. */
  bench: placeCard(
    'room',
    { colouring: 'blue', ground: 0.3 },
    socket(90, { plugged: true }).at(175, 290),
    stroke('M175 -255Q175 -110 100 -110', 10, 'blue').ink(),
    melt(rect(330, 60, 'white', 18), word('充电器', 36), oval(16, 16, 'lime').at(130, 0))
      .ink()
      .at(-40, 110),
    rect(200, 14, 'cyan', 7).ink().at(-40, 144),
    shelf(470).at(0, 68),
  ),
  title_1: word('快给三节电池', 48),
  title_2: word('充电', 48, { colour: 'white' }).pad(0, 22),
  battery_2: melt(rect(52, 30, 'silver', 8).at(0, 128), rect(130, 240, 'navy', 22), rect(106, 212, 'white', 12)),
  battery_1: rect(106, 212, 'lime', 12).plain(),
  ...states({ faceTired: face('sad'), faceDizzy: face('dizzy'), faceFull: face('wow'), faceScared: face('scared') }),
  ...states({
    robot: robot('sleep'),
    robotAwake: robot('yawn'),
    robotHinting: robot('puzzled', { points: true }),
    robotAmazed: robot('wow'),
    robotOpened: robot('shock', { open: true }),
  }),
  /** "I'm charging too!" */
  meToo: bubble('我也在充电呢！', 'left'),
  /** "All seats taken, charge elsewhere!" */
  full: bubble('满座，上别处充！', 'left'),
  /** "I run on batteries?!" */
  takesBatteries: bubble('我是装电池的？！', 'left'),
  /** "Read the question again…" */
  read: bubble('再读读题目嘛……', 'left'),
};
