import { bubble, cardLayer, draw, group, type PersonOptions, person, placeCard, rect, states, stroke } from '#draw';
import { notHere } from './LevelSorn5_2.pictures';

/** A guest behind the table, which hides her legs. */
const guest = (options: PersonOptions) => person('woman', 480, { clothes: 'skirt', colour: 'white', ...options });

export const pictures = {
  restaurant: placeCard('restaurant', { ground: 0.4 }),
  ...states({
    girl: guest({ pose: 'carry', face: 'yum' }),
    womanUpset: guest({ pose: 'lift', face: 'shock' }),
    /** The plate in her hands, the fork in the noodles. */
    womanEating: guest({ pose: 'carry', face: 'chew', hold: draw('🍝', 150).ink() }),
  }),
  /** A cloth with folds, over a table that runs out of the picture. */
  table: cardLayer(
    group(
      rect(560, 260, 'rose').at(0, -400),
      ...[-190, -70, 60, 180].map((x) => stroke(`M${x} 320Q${x + 10} 370 ${x - 6} 420`, 6, 'crimson')),
    ).ink(),
    rect(560, 130, 'white').at(0, -245).ink(),
  ),
  noodles: draw('🍝', 160),
  /** The chopsticks. */
  scissors: draw('🥢', 170).turn(58),
  box: notHere,
  /** "What did you call me for, then?" Its tail points up to the chopsticks. */
  whyMe: bubble('那叫我来干嘛？', 'top'),
};
