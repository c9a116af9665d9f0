import { type PersonOptions, person, states } from '#draw';

/** A bear's height, how it is dressed, and its face and pose at the start. */
type Bear = PersonOptions & { readonly height: number };

const bear = ({ height, ...options }: Bear, change: PersonOptions = {}) =>
  person('bear', height, { ...options, ...change });
const GLAD = { face: 'happy', pose: 'cheer' } as const;

/** The two bears that look for a culprit: at the start, insulted by a suspicion, and glad to have found him. */
export const seekingBears = (big: Bear, small: Bear) => ({
  ...states({
    bear_1: bear(big),
    bigBearInsulted: bear(big, { face: 'angry', pose: 'hips' }),
    bigBearGlad: bear(big, GLAD),
  }),
  ...states({
    bear_2: bear(small),
    smallBearInsulted: bear(small, { face: 'pout', pose: 'fold' }),
    smallBearGlad: bear(small, GLAD),
  }),
});
