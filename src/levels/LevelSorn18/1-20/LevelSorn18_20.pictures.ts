import {
  bubble,
  calendar,
  chair,
  draw,
  type Face,
  fill,
  group,
  oval,
  type Pose,
  person,
  placeCard,
  rect,
  states,
  stroke,
  table,
  withFace,
  word,
  zzz,
} from '#draw';

const boy = (face: Face, pose: Pose) => person('boy', 260, { face, pose });
/** A clock with a face of its own, at eight. */
const wallClock = (face: Face) =>
  withFace(group(oval(150, 150, 'red'), oval(122, 122, 'white'), stroke('M0 -14V-52M0 -14L-28 -2', 8, 'ink')), face, {
    at: [0, -26],
    width: 80,
  });
/** A nightcap for the clock. Its tip hangs down on the left. */
const nightcap = group(
  fill('M50 -52Q34 -100 -16 -98Q-72 -92 -86 -22Q-70 -46 -46 -56Z', 'blue', 6).ink(),
  rect(112, 24, 'white', 12).turn(-3).at(2, 50).ink(),
  oval(32, 32, 'white').at(-86, 14).ink(),
);
/** He has dropped down where he stood, with his schoolbag for a pillow. */
const snoring = group(
  draw('🎒', 120).turn(-80).at(-112, -44),
  person('boy', 260, { face: 'sleep', pose: 'lie' }).centre().at(0, -32),
  zzz(80).at(-30, 62),
);
const page = (day: string, colour: 'navy' | 'red') => {
  const leaf = calendar(210, 230, { colour, title: '12月' });
  return group(leaf, word(day, 56, { colour }).at(...leaf.spot('page')));
};

export const pictures = {
  home: placeCard('kitchen', { colouring: 'cream' }),
  calaendar2: page('星期六', 'red'),
  calaendar1: page('星期五', 'navy'),
  table: table(300, 130),
  breakfast: group(draw('🥛', 70).at(-70, 6), draw('🍳', 100).at(20, 0), draw('🍞', 70).at(100, 0)),
  chair: chair(150),
  ...states({
    boy: boy('scared', 'run'),
    boyCrying: boy('cry', 'shrug'),
    boyGlad: boy('happy', 'cheer').at(0, 4),
    boySnoring: snoring,
  }),
  ...states({
    wallClock: wallClock('sleep'),
    wallClockCross: wallClock('angry'),
    wallClockTuckedUp: group(wallClock('sleep'), nightcap),
  }),
  /** The clock: "It's my day off!" */
  dayOff: bubble('今天我休息！', 'top'),
  late: bubble('糟了，要迟到了！', 'left'),
  weekend: bubble('今天不用上学！', 'left'),
};
