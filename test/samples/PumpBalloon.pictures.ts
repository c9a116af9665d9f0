/*
 * Art for the balloon level, with boy and hedgehog in two states each.
 */
import { balloon, draw, panel, person, placeCard, rect, states } from '#draw';

/**
 * The bar is 344 by 28 on a back of 360 by 44, which leaves a rim of 8 all round.
 */
export const pictures = {
  park: placeCard('park'),
  ...states({
    boy: person('boy', 330, { face: 'whistle' }),
    boyCheers: person('boy', 330, { face: 'happy', pose: 'cheer' }),
  }),
  balloon: balloon(230, { string: false }),
  ...states({ hedgehog: draw('🦔', 120), hedgehogProud: draw('🦔', 120).turn(-20) }),
  barBack: panel(360, 44, 'white', 22),
  bar: rect(344, 28, 'red', 14),
};
