import { type PersonOptions, person, states, type Who } from '#draw';

/** One of two friends: who it is, its height, how it is dressed, and its face and pose at the start. */
type Friend = PersonOptions & { readonly who: Who; readonly height: number };

const friend = ({ who, height, ...options }: Friend, change: PersonOptions = {}) =>
  person(who, height, { ...options, ...change });
const GLAD = { face: 'happy', pose: 'cheer' } as const;

/** The two friends who look for a third: at the start, insulted by a suspicion, and glad to have found it. */
export const seekers = (tall: Friend, small: Friend) => ({
  ...states({
    bear_1: friend(tall),
    tallInsulted: friend(tall, { face: 'angry', pose: 'hips' }),
    tallGlad: friend(tall, GLAD),
  }),
  ...states({
    bear_2: friend(small),
    smallInsulted: friend(small, { face: 'pout', pose: 'fold' }),
    smallGlad: friend(small, { face: 'happy', pose: 'coverMouth' }),
  }),
});
