import { draw, group, type PersonOptions, person, placeCard, rect, states } from '#draw';
import { notHere } from './LevelSorn5_2.pictures';

/** A guest behind the table, which hides her legs. */
const guest = (options: PersonOptions) => person('woman', 480, { clothes: 'skirt', colour: 'white', ...options });

export const pictures = {
  restaurant: placeCard('restaurant', { ground: 0.4 }),
  ...states({
    girl: guest({ pose: 'carry', face: 'yum' }),
    womanUpset: guest({ pose: 'lift', face: 'shock' }),
    womanEating: guest({ pose: 'give', face: 'chew', hold: '🍴' }),
  }),
  table: group(rect(470, 150, 'rose', 10).at(0, -30).ink(), rect(490, 130, 'white', 16).at(0, 60).ink()),
  noodles: draw('🍝', 160),
  /** The chopsticks. */
  scissors: draw('🥢', 170).turn(58),
  box: notHere,
};
