import { type PersonOptions, person, states, type Who } from '#draw';

/** One of two friends: who it is, its height, how it is dressed, its face and pose at the start, and its joy. */
type Friend = PersonOptions & { readonly who: Who; readonly height: number; readonly joy?: PersonOptions };

const friend = ({ who, height, ...options }: Friend, change: PersonOptions = {}) =>
  person(who, height, { ...options, ...change });

/**
 * The two friends who look for a third: at the start, insulted by a suspicion, and glad to have found it.
 *
 * @param step The units by which the tall one moves to the right in its joy, if its arms need the room. Default: 0.
 */
export const seekers = (tall: Friend, small: Friend, step = 0) => ({
  ...states({
    bear_1: friend(tall),
    tallInsulted: friend(tall, { face: 'angry', pose: 'hips' }),
    tallGlad: friend(tall, tall.joy ?? { face: 'happy', pose: 'cheer' }).at(step, 0),
  }),
  ...states({
    bear_2: friend(small),
    smallInsulted: friend(small, { face: 'pout', pose: 'fold' }),
    smallGlad: friend(small, small.joy ?? { face: 'happy', pose: 'clasp' }),
  }),
});
