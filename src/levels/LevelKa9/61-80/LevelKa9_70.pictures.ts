/*
 * Draws the art for the bear contest: the stage, the looks of both fighters, the glove, the pistol
 * with its jet, and two speech bubbles. Small builders fix the size of each fighter and assemble
 * the flag and the puddle scene. The bath look is built on top of a finished puddle scene, so
 * changes to the puddle or the flag show up there too.
 */
import {
  type Art,
  bubble,
  draw,
  type Face,
  fill,
  frame,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  stroke,
  sweat,
  word,
} from '#draw';

const heroine = (options: PersonOptions) => person('heroine', 340, options);
const bear = (options: PersonOptions) => person('bear', 430, options);

/** Drops that fly off to both sides where the jet hits. */
const drops = group(
  ...[-100, -62, 62, 100].map((angle) =>
    sweat(36)
      .at(0, -60)
      .turn(angle + 180),
  ),
);

/**
 * A larger `raised` lengthens the pole upwards only. At 0 it spans y -135 to 155, at 70 it spans
 * -135 to 225, so the grip near its foot fits both. The cloth ends at x 2 whatever its width, and
 * so grows to the left.
 */
const flag = (text: string, width: number, raised = 0) =>
  group(
    rect(10, 290 + raised, 'wood', 4).at(0, 10 + raised / 2),
    rect(width, 66, 'white', 6).at(2 - width / 2, 122 + raised),
    word(text, 42).at(2 - width / 2, 122 + raised),
  ).withSpots({
    grip: [0, -110],
  });

/**
 * The puddle comes first in the group so that the bear sits on top of it.
 */
const inPuddle = (face: Face, hold: Art) =>
  group(
    group(oval(256, 62, 'sea'), oval(190, 34, 'cyan'))
      .plain()
      .at(4, -200),
    bear({ face, pose: 'sit', hold, reach: { right: [108, -40] } }).ink(),
  );

/** He still gives in, and enjoys his bath. */
const bather = inPuddle('love', flag('服了', 104, 70));
/**
 * The cap hangs on the bather's `top` spot and follows his head, while the duck has fixed
 * coordinates and must be moved by hand.
 */
const bathing = group(
  bather,
  // A shower cap.
  melt(
    fill('M-82 24Q-92 -62 0 -62Q92 -62 82 24Z', 'pink', 6),
    ...[-46, 0, 46].map((x, i) => oval(20, 20, 'white').at(x, i % 2 ? 34 : 8)),
    rect(190, 24, 'rose', 12).at(0, -26),
  )
    .ink()
    .at(...bather.spot('top')),
  draw('🐤', 70).ink().at(96, -184),
);

/**
 * The level's scene looks these up by key, so rename a key in both places.
 */
export const pictures = {
  bg: placeCard(
    'stage',
    { ground: 0.36 },
    group(oval(170, 170, 'paper').ink(), word('武', 116, { colour: 'red', weight: 1 })).at(0, 235),
  ),
  ...states({
    role_1: heroine({ face: 'angry', reach: { left: [-72, 20], right: [72, 10] } }),
    heroineKicking: heroine({ face: 'strain', pose: 'kick' }),
    heroineDazed: heroine({ face: 'dizzy', pose: 'fall' }).at(40, 0),
    heroineBaffled: heroine({ face: 'shock', reach: { right: [86, -44] } }),
    heroineAiming: heroine({ face: 'wink', reach: { right: [86, -44] } }),
  }),
  ...states({
    role_2: bear({ face: 'smug', pose: 'fold' }),
    bearTickled: bear({ face: 'happy', pose: 'hips' }),
    bearGloved: bear({ face: 'love', hold: draw('🥊', 120), reach: { right: [64, -30] } }),
    // Sits in his puddle, and gives up.
    role_3: inPuddle('sneeze', flag('服了', 104)),
    bearBathing: bathing,
  }),
  glove: draw('🥊', 118),
  /** "Thanks, I had cold paws!" */
  thanks: bubble('谢谢，正好手冷！', 'right'),
  /** "Punch him? He'd only laugh!" */
  noUse: bubble('打他？他只会笑！', 'left'),
  gun: draw('🔫', 100).flip(),
  // From the muzzle to the bear's belly
  jet: frame(
    240,
    200,
    stroke('M-100 0Q-20 -16 6 44', 26, 'sea').plain(),
    stroke('M-94 0Q-22 -14 2 36', 8, 'white', { dash: [30, 22] }).plain(),
    drops.at(8, -50),
  ),
};
