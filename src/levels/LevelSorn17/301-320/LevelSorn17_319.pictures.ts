/*
 * Draws a shoe shop with its rabbit clerk, a triangle with a face, and their bubbles. The triangle
 * and the clerk each come from a helper that takes only what changes between states, so their size
 * and colours stay the same when the level swaps pictures.
 */
import {
  bubble,
  card,
  draw,
  type Face,
  group,
  type PersonOptions,
  person,
  place,
  poly,
  row,
  states,
  withFace,
} from '#draw';

/**
 * The hats further down are placed to suit these corners: the tip at y 125 has its hat at 150, and
 * the lower right corner at 130, -105 has one at 158, -122.
 */
const triangle = (face: Face) =>
  withFace(
    poly(
      [
        [-130, -105],
        [130, -105],
        [0, 125],
      ],
      'amber',
      14,
    ).ink(),
    face,
  );
const clerk = (options: PersonOptions) => person('rabbit', 300, { clothes: 'shirt', extra: ['apron'], ...options });

export const pictures = {
  shop: card(place('shop', 510, 590, { ground: 0.34, colouring: 'pink' })),
  ...states({
    icon: triangle('smile'),
    triangleCross: triangle('pout'),
    triangleHatted: group(
      triangle('happy'),
      draw('🎩', 96).ink().at(0, 150),
      ...[-1, 1].map((side) =>
        draw('🎩', 96)
          .turn(122 * side)
          .ink()
          .at(158 * side, -122),
      ),
    ),
    triangleGleeful: group(triangle('happy'), draw('🎩', 96).ink().at(0, 150)),
  }),
  ...states({
    clerk: clerk({ pose: 'give', face: 'happy' }),
    clerkMeasuring: clerk({ pose: 'think', face: 'puzzled' }),
    clerkDelighted: clerk({ pose: 'clasp', face: 'love' }),
    clerkBaffled: clerk({ pose: 'kneel', face: 'shock', hold: '🔍' }).flip(),
  }),
  shoes: row([draw('👟', 70), draw('👟', 70), draw('👟', 70)]),
  offer: bubble('您要买几只鞋？', 'right'),
  wrongSize: bubble('不对，穿不上呀', 'right'),
  /** "Three corners, three hats!" */
  three: bubble('三个角，来三顶！', 'left'),
  noFeet: bubble('原来是来买帽子！', 'right'),
};
