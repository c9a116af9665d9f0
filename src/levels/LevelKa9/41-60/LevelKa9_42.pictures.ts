/*
 * Draws a garden race track and its runners: a sleeping snail on wheels, an athletic one, a
 * referee and some fans. Each main figure comes from a function of its face, so its states share
 * one layout and the level can swap them in place. The ramp, path and finish are painted into the
 * background, while the level moves the snails over it by its own coordinates.
 */
import {
  animal,
  bubble,
  type Colour,
  card,
  chequers,
  draw,
  type Face,
  fill,
  frame,
  groundShadow,
  group,
  person,
  place,
  rect,
  sign,
  speedLines,
  states,
  stroke,
  tears,
  wheel,
  zzz,
} from '#draw';

/**
 * The fourth colour hangs at x 0, since `i - 3` is 0 there, and the outer two at -210 and 210. An
 * eighth would land at 280, beyond the card's half width of 255.
 */
const BUNTING = ['red', 'yellow', 'blue', 'pink', 'green', 'orange', 'purple'] as const;
/**
 * Path strings count y downwards, but `at` counts it upwards. So the pennant's tip at 46 hangs
 * below its edge, and the bunting string, whose middle is at path y -337.5, meets the middle
 * pennant at 337.
 */
const pennant = (colour: Colour) => fill('M-24 0H24L0 46Z', colour, 3).ink();

/** The upturned pot that props up the ramp. */
const flowerpot = group(
  fill('M-34 -52H-20L36 -12L46 50H-46Z', 'orange', 4).ink(),
  rect(108, 22, 'orange', 6).ink().at(0, -54),
);

/** Half hidden by the sleeper, and as brown as the ramp. */
const roller = wheel(24, { colour: 'tan' }).ink();

/**
 * Only the snail is flipped. The wheels come first in the group, so the snail covers part of them.
 */
const sleeper = (face: Face) =>
  group(roller.at(-35, -58), roller.at(35, -58), animal('snail', 120, { face, second: 'purple' }).flip());

/**
 * Wraps the whole sleeper, so wheels and snail keep their places when the crown appears.
 */
const crowned = (face: Face) => group(sleeper(face), draw('👑', 56).at(-20, 62));
const athlete = (face: Face) => {
  const snail = animal('snail', 165, { face, pose: 'walk', second: 'red' }).flip();
  // The sign joins after the snail has been flipped, or its characters would be mirrored.
  return group(speedLines(70, 70).at(-150, -25), snail, sign('飞毛腿').scale(0.62).at(-25, -12));
};

const referee = (face: Face) =>
  person('dog', 280, { face, pose: 'wave', hold: '🏁', clothes: 'jumper', colour: 'white' });

/**
 * The order of the background's parts matters: the pot comes before the ramp that rests on it.
 * Moving the ramp also means changing the sleeper's start, slope and stops in the level.
 */
export const pictures = {
  bg: card(
    frame(
      510,
      820,
      place('garden', 510, 820, { ground: 0.58 }),
      stroke('M-260 -375Q0 -300 260 -375', 3, 'wood').plain(),
      ...BUNTING.map((colour, i) => pennant(colour).at(70 * (i - 3), 337 + 2.8 * (i - 3) ** 2)),
      // The garden path, with a chalk line between the two lanes.
      fill('M-270 62Q-120 40 20 58T270 52V378Q120 396 -20 380T-270 388Z', 'sand').plain(),
      stroke('M-260 200H260', 6, 'white', { dash: [26, 20] }).plain(),
      chequers(18, 2, 18).plain().at(108, -222),
      groundShadow(330, 30).at(-100, -162),
      flowerpot.at(-190, -100),
      stroke('M-270 -27L-75 126Q-20 160 62 162', 16, 'tan').ink(),
      groundShadow(100).at(200, -358),
      draw('🥬', 105).at(200, -312),
      sign('奖品').scale(0.55).at(200, -362),
    ),
  ),
  fans: group(
    animal('frog', 72, { face: 'wow' }).flip().at(-50, 0),
    animal('chick', 70, { face: 'happy' }).flip().at(10, 0),
  ),
  ...states({ referee: referee('bored'), refereeYawning: referee('yawn'), refereeAmazed: referee('wow') }),
  ...states({ snail_1: sleeper('sleep'), sleeperAwake: crowned('sleep'), sleeperAsks: crowned('puzzled') }),
  snores: zzz(70),
  ...states({
    snail_2: athlete('strain'),
    athleteSpent: group(athlete('dizzy'), tears(130).at(55, 30)),
    athleteStunned: athlete('shock'),
  }),
  panting: bubble('再给我三个钟头！', 'right'),
  /** The winner: "Has the race begun?" */
  begun: bubble('比赛开始了吗？', 'right'),
  what: bubble('躺着也能赢？', 'right'),
};
