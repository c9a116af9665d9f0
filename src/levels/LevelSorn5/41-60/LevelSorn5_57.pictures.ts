import {
  type Art,
  blackboard,
  bubble,
  type Colour,
  cloth,
  group,
  placeCard,
  ring,
  states,
  stroke,
  table,
  zzz,
} from '#draw';

/** A chalk line along an SVG path (y down). */
const chalk = (d: string, colour: Colour = 'white', width = 8): Art => stroke(d, width, colour).plain();

/** A kitten that lies on its belly, without eyes. */
const kitten = group(
  chalk('M-104 -20L-112 -128L-52 -86Q0 -104 52 -86L112 -128L104 -20Q112 70 0 76Q-112 70 -104 -20Z'),
  chalk('M-12 14H12L0 28ZM0 28V38Q-16 52 -30 40M0 38Q16 52 30 40', 'pink'),
  chalk('M-66 22L-128 12M-66 34L-126 42M66 22L128 12M66 34L126 42', 'white', 5),
  chalk('M100 34Q190 30 196 104Q198 132 176 132H-90M190 84Q246 74 230 20Q224 2 208 10'),
  chalk('M-92 132Q-112 104 -78 98Q-48 100 -54 132M6 132Q-6 104 24 98Q54 100 50 132'),
);
const eyes = (pupil: number) =>
  group(
    ...[-46, 46].flatMap((x) => [
      ring(50, 50, 8, 'white', 25).plain().at(x, 14),
      ring(pupil, pupil, pupil / 2, 'lemon', pupil / 2)
        .plain()
        .at(x, 14),
    ]),
  );

const sun = group(
  ring(92, 92, 8, 'yellow', 46).plain(),
  ...[0, 45, 90, 135, 180, 225, 270, 315].map((angle) => {
    const [x, y] = [Math.sin((angle * Math.PI) / 180), Math.cos((angle * Math.PI) / 180)];
    return chalk(`M${x * 60} ${y * 60}L${x * 80} ${y * 80}`, 'yellow');
  }),
);
const grin = chalk('M-20 12Q0 32 20 12', 'yellow', 6);

const waves = chalk('M-90 24Q-72 4 -54 24T-18 24T18 24T54 24T90 24M-70 50Q-52 32 -34 50T2 50T38 50T74 50', 'cyan');
const fish = chalk('M-44 -14Q-10 -48 30 -14Q-10 18 -44 -14ZM30 -14L54 -32V4ZM-22 -18V-17', 'sea', 7);

export const pictures = {
  classroom: placeCard('classroom', {}, blackboard(484, 540).at(0, 70), table(330, 110).at(0, -340)),
  ...states({
    girl1: kitten,
    girl2: group(
      kitten,
      chalk('M-72 -18Q-46 8 -20 -18M20 -18Q46 8 72 -18'),
      zzz(76, { colour: 'white' }).plain().at(4, 142),
    ),
  }),
  ...states({ eyes: eyes(20), eyesWide: eyes(36) }),
  ...states({
    sun: group(sun, chalk('M-16 -10V-8M16 -10V-8', 'yellow', 9), grin),
    /** The sun has no wish to leave. */
    sunCool: group(sun, chalk('M-34 -12H34M-30 -10Q-18 10 -6 -10M6 -10Q18 10 30 -10', 'yellow', 9), grin),
    /** It has been sent to bed as well: a crescent in a nightcap. */
    moon: group(
      chalk('M26 -62Q-62 -58 -62 6Q-60 68 28 66Q-12 40 -10 2Q-10 -36 26 -62Z', 'yellow'),
      chalk('M-50 -2Q-42 8 -34 -2M-30 26Q-24 32 -18 26', 'yellow', 6),
      zzz(60, { colour: 'yellow' }).plain().at(44, 30),
    ),
  }),
  ...states({ water: group(waves, fish), waterSplash: group(waves, fish.turn(-50).at(0, 46)) }),
  /** A ball of wool. */
  circle: group(
    ring(100, 100, 8, 'pink', 50).plain(),
    chalk('M-40 -24Q0 -40 40 -20M-48 2Q0 -20 48 6M-38 28Q0 6 38 30M-20 -44Q-34 0 -14 44M50 40Q76 60 96 40', 'pink', 6),
  ),
  towel: cloth(150, { colour: 'amber' }),
  /** "It isn't the sun: my eyes won't shut!" */
  notTheSun: bubble('不怪太阳，是我\n眼睛闭不上！', 'middle'),
  /** "Fish? Then I'll stay up!" */
  fish: bubble('有鱼？\n那更不睡了！', 'middle'),
  /** "A ball of wool? Let's play!" */
  play: bubble('毛线球？\n来玩来玩！', 'middle'),
  /** "Stroking only makes my eyes rounder!" */
  stroked: bubble('越摸，眼睛\n瞪得越圆！', 'middle'),
  /** "Oh, for a moment I saw everything blurred!" */
  blurred: bubble('咦，刚才眼前\n花了一下！', 'middle'),
  /** "Is that a blanket? Too small!" */
  blanket: bubble('当被子？\n太小啦！', 'middle'),
};
