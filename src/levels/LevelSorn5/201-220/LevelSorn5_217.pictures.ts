import { animal, bubbles, cardLayer, draw, type Face, fill, group, placeCard, states, stroke } from '#draw';

const penguin = (face: Face) => animal('penguin', 260, { face });
/** The crests of the waves from edge to edge, as the start of an SVG path. */
const CRESTS = 'M-280 70Q-250 44 -220 70T-160 70T-100 70T-40 70T20 70T80 70T140 70T200 70T260 70T320 70';

export const pictures = {
  sea2: placeCard('sea', { ground: 0.5 }),
  /** The water in front of the penguins. */
  sea1: cardLayer(fill(`${CRESTS}V420H-280Z`, 'sea').plain(), stroke(CRESTS, 8, 'white').plain()),
  ...states({ girl: penguin('smile'), penguinPuzzled: penguin('puzzled'), penguinGlad: penguin('happy') }),
  diver: group(penguin('happy'), draw('🤿', 110).crop(110, 62, 0, 24).at(8, 80)),
  snorkel: draw('🤿', 92),
  whale: animal('whale', 240, { face: 'puzzled' }).hovering(),
  bubbles: bubbles(120),
};
