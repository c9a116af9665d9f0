import {
  cardShade,
  desk,
  draw,
  fill,
  frame,
  glass,
  glow,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
} from '#draw';

const princess = (options: PersonOptions) => person('princess', 345, options);

export const pictures = {
  land: placeCard('bedroom', { ground: 0.34, colouring: 'lilac' }),
  darkness: cardShade('night', 0.62),
  glow: glow(480),
  /** A hanging lamp with an empty socket, above the middle of the picture. */
  lamp: frame(
    204,
    400,
    rect(8, 140, 'coal').at(0, 190),
    rect(34, 44, 'silver', 6).ink().at(0, 52),
    fill('M-34 -44H34L92 44H-92Z', 'rose', 8).ink().at(0, 96),
  ).endsAt('top'),
  pear: draw('🍐', 115).tint('yellow'),
  desk: desk(290, 190),
  water: glass(105, { level: 0.7 }),
  ...states({
    girl1: princess({ pose: 'coverEars', face: 'scared' }),
    princessPouting: princess({ pose: 'shrug', face: 'pout' }),
    girl2: princess({ pose: 'cheer', face: 'happy' }),
  }),
};
