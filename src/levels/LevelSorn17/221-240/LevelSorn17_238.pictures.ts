import { animal, bubble, card, draw, frame, group, melt, place, rect, shelf, states } from '#draw';

/** The shop is wider than any screen, so that the fallen shoe lies on its floor. */
const SHOP_WIDTH = 900;

const thrilled = animal('mouse', 110, { pose: 'sit', face: 'wow' }).flip();

export const pictures = {
  shop: card(
    frame(
      SHOP_WIDTH,
      820,
      place('shop', SHOP_WIDTH, 820, { colouring: 'pink' }),
      ...[30, -120].map((y) => shelf(290).at(-110, y).ink()),
    ),
  ),
  shoe1: draw('👟', 120).turn(-39),
  shoe2: draw('👠', 120, { swap: { '#ca0b4a': 'blue' } }),
  shoe3: draw('👡', 120),
  /** The fallen shoe, with a heel like a flagpole. */
  shoe4: group(rect(14, 450, 'plum', 3).at(-68, -225), draw('👠', 150, { without: [1] })).flip(),
  shoe5: draw('👢', 116).flip(),
  /** The boot on a sole like a layer cake: the highest, of those that are seen whole. */
  shoe6: melt(
    draw('🥾', 130).tint('purple').at(0, 40),
    ...(['yellow', 'pink', 'cyan', 'lime'] as const).map((colour, i) => rect(130, 20, colour, 6).at(0, -20 - 18 * i)),
  ),
  ...states({
    giraffe: animal('giraffe', 380, { neck: 2.5, face: 'smug' }),
    giraffeAmazed: animal('giraffe', 380, { neck: 2.5, face: 'shock' }),
  }),
  // "Did somebody speak down there?"
  whoSpoke: bubble('底下谁在说话？', 'right'),
  mouseAsks: bubble('底下谁\n在说话？', 'right'),
  ...states({
    mouse: animal('mouse', 110).flip(),
    mouseLetDown: animal('mouse', 110, { pose: 'sit', face: 'pout' }).flip(),
    /** "Shall we take this one?" */
    mouseAsking: group(thrilled.ink(), bubble('就选这只？', 'left').at(40, 98)),
    mouseThrilled: thrilled,
  }),
};
