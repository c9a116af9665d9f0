/*
 * Art for the name puzzle: two boys, an answer place and a key.
 */
import { panel, person, states } from '#draw';

export const pictures = {
  ...states({
    boy: person('boy', 330, { pose: 'shrug' }),
    boyHappy: person('boy', 330, { face: 'happy', pose: 'point' }),
  }),
  place: panel(104, 104, 'lemon'),
  key: panel(110, 100),
};
