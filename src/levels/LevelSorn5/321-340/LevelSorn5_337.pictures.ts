import { animal, bottle, bubble, draw, group, placeCard, states } from '#draw';

const scarf = draw('🧣', 150);
const penguin = animal('penguin', 290, { face: 'freeze' });
const warmPenguin = animal('penguin', 290, { face: 'happy' });

export const pictures = {
  snow: placeCard('snow'),
  ...states({
    girl1: penguin,
    girl2: group(
      warmPenguin,
      scarf.fit({ width: 132 }).at(warmPenguin.spot('mouth')[0], warmPenguin.spot('mouth')[1] - 104),
    ),
  }),
  ...states({ bottle1: bottle(320, { content: scarf.fit({ width: 84 }) }), bottle2: bottle(320, { open: true }) }),
  /** The scarf. */
  underwear: scarf,
  /** "It's stuck fast!" */
  stuck: bubble('卡得死死的！', 'right'),
};
