import {
  type AnimalOptions,
  animal,
  bubble,
  clock,
  fill,
  group,
  line,
  log,
  melt,
  oval,
  pillow,
  placeCard,
  states,
  stroke,
  withFace,
  word,
  zzz,
} from '#draw';

const bear = (options: AnimalOptions) => animal('bear', 215, { pose: 'lie', ...options });
const bell = melt(
  oval(22, 22, 'gold').at(0, 46),
  fill('M-52 12Q-52 -42 0 -42T52 12Z', 'gold', 6),
  stroke('M-34 -8Q-30 -26 -12 -30', 7, 'lemon'),
).pad(10);
/** The alarm clock without its bells. */
const alarm = group(
  ...[-1, 1].map((side) =>
    line(
      [
        [side * 55, -80],
        [side * 78, -116],
      ],
      16,
      'stone',
    ).ink(),
  ),
  clock(220, { time: [6, 0] }),
);

export const pictures = {
  forest: placeCard('forest', { ground: 0.56, colouring: 'autumn' }, log(350).at(55, -40)),
  pillow: pillow(210),
  ...states({
    bearAwake: bear({ face: 'strain' }),
    bearFurious: bear({ face: 'furious', open: true }),
    bearRelieved: bear({ face: 'wink' }),
    bearAsleep: bear({ face: 'sleep' }),
  }),
  watch_4: alarm.crop(240, 256),
  watchSleepless: group(alarm, withFace(oval(168, 168, 'white').plain(), 'furious', { width: 128 })).crop(240, 256),
  /** The dashes of noise between the bells. */
  watch_3: group(
    ...[-28, 0, 28].map((angle) =>
      line(
        [
          [0, 45],
          [0, 75],
        ],
        7,
        'red',
      )
        .plain()
        .turn(angle),
    ),
  ),
  watch_1: bell,
  watch_2: bell.flip(),
  ringing: word('叮\n铃\n铃', 54, { colour: 'yellow', rim: 'ink' }),
  ...states({
    grumble: bubble('它还在响！', 'middle'),
    // "It's as loud wherever you put it!"
    stillHeard: bubble('搬到哪儿都一样吵！', 'middle'),
    // "Stop slapping its face, it rings with its head!"
    headRings: bubble('打脸没用，响的是头！', 'middle'),
    // "Its face is covered, its head isn't!"
    headSticksOut: bubble('捂得住脸，捂不住头！', 'middle'),
    // "With a warm head it rings even louder!"
    warmHead: bubble('头捂暖了，响得更欢！', 'middle'),
    // "It only dozed for five minutes!"
    snoozed: bubble('它只歇了五分钟！', 'middle'),
    // "The noise has come back by itself!"
    soundReturns: bubble('声音自己又跑回来了！', 'middle'),
    // "It rings upside down as well!"
    upsideDown: bubble('倒过来也照响不误！', 'middle'),
    // "This ear is quiet!"
    halfGone: bubble('这只耳朵清静了！', 'middle'),
    // "Do you know what time it is?", says the clock.
    tooLate: bubble('都几点了，还吵！', 'middle'),
  }),
  snore: zzz(110),
  /** The bear's snoring, where the ringing was. */
  snoring: word('呼\n噜\n噜', 72, { colour: 'cyan', rim: 'ink' }),
};
