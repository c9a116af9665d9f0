/*
 * Draws the birthday yard, the boy, the cook and the loose things that a charged balloon pulls to
 * the wall. The cake and the moustache are pictures of their own, so the level can let them fly
 * while the cook changes to a state without them.
 */
import {
  balloon,
  bubble,
  draw,
  type Face,
  fill,
  group,
  type PersonOptions,
  person,
  placeCard,
  poly,
  row,
  sign,
  states,
  steps,
  stroke,
} from '#draw';

const kid = (options: PersonOptions) => person('kid', 290, { hair: 'curly', ...options });
const cook = (face: Face) => person('cook', 320, { face, pose: 'carry', hold: '🎂' });

const FLAG_COLOURS = ['red', 'yellow', 'blue', 'green', 'pink'] as const;
/**
 * The string is the parabola y = 65 * (x / 270)², and flags 56 apart follow it with i * i * 2.8:
 * at i = 4, x is 224 and y 44.8. The turn of 5.5 degrees a step follows its slope. Adding 4 to i
 * keeps the colour index from going negative; i = 1 gives 5, which wraps to red.
 */
const bunting = group(
  stroke('M-270 -65Q0 65 270 -65', 4, 'ink').plain(),
  ...steps(-4, 5).map((i) =>
    poly(
      [
        [-24, 0],
        [24, 0],
        [0, -52],
      ],
      FLAG_COLOURS[(i + 4) % FLAG_COLOURS.length]!,
      3,
    )
      .ink()
      .turn(-i * 5.5)
      .at(i * 56, i * i * 2.8),
  ),
);

/**
 * The tuft has its root at y 0, because the level anchors it there and scales it up from nothing.
 */
export const pictures = {
  bg: placeCard(
    'brickYard',
    { ground: 0.4 },
    bunting.at(0, 345),
    sign('生日快乐', { colour: 'yellow' }).scale(1.25).at(0, 235),
    draw('🎉', 90).at(-195, 225),
    draw('🎉', 90).flip().at(195, 225),
  ),
  ...states({
    role_1: kid({ face: 'puzzled', pose: 'think' }),
    kidTickled: kid({ face: 'happy', pose: 'shrug' }),
    kidAmazed: kid({ face: 'wow', pose: 'cheer' }),
  }),
  /** A tuft of hair that stands on end. */
  tuft: poly(
    [
      [-20, 0],
      [0, 138],
      [20, 0],
    ],
    'brownHair',
    4,
  ).ink(),
  ...states({
    role_2: cook('smile'),
    cookStartled: cook('shock'),
    cookRobbed: person('cook', 320, { face: 'shock', pose: 'gasp' }),
    cookShaven: person('cook', 320, { face: 'shock', pose: 'gasp', without: ['beard'] }),
  }),
  balloon: balloon(160, { string: false }),
  cake: draw('🎂', 135).turn(12),
  moustache: fill('M0 -12C8 -16 24 -14 32 1C20 4 6 2 0 -4C-6 2 -20 4 -32 1C-24 -14 -8 -16 0 -12Z', 'hair').scale(1.3),
  /** "That tickles! Don't stop!" */
  dontStop: bubble('好痒！别停呀！', 'left'),
  /** "It crackles! It wants to stick!" */
  crackles: bubble('噼啪响，想贴东西啦！', 'left'),
  sparks: row([draw('⚡', 50).flip(), draw('⚡', 50)], 110),
};
