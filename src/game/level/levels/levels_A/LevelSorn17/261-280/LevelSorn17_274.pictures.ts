import { card, draw, group, place } from '#draw';

/** The calf's colours in place of the cow's: it has its father's brown. */
const calfColours = { '#636363': 'wood', '#9b9b9b': 'silver', '#d3d3d3': 'smoke' } as const;

export const pictures = {
  cow: draw('🐄', 200).flip(),
  ox: draw('🐂', 200),
  son: draw('🐄', 130, { without: [1], swap: calfColours }),
  meadow: card(
    group(
      place('hills', 510, 740, 0.6),
      draw('🌳', 190).at(150, 150),
      draw('🌷', 60).at(-200, -130),
      draw('🌷', 60).at(190, -20),
      draw('🌾', 90).at(-190, -300),
    ),
  ),
  bigHeart: draw('❤️', 90),
  smallHeart: draw('❤️', 38),
};
