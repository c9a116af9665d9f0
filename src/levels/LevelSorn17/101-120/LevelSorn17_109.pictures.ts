/*
 * Draws a carrot, the slab of earth that covers its root, and the two helpers who stand on it. The
 * carrot is assembled around one origin, where leaves and root meet. Small factories fix the size
 * and clothes of each helper, so the states of one character differ only in face and pose.
 */
import { bubble, type Face, fill, group, oval, person, placeCard, rect, states, stroke, withFace } from '#draw';

/**
 * The leaf grows from the origin, so turning it by -24, 24 or 0 degrees fans the three leaves out
 * from a single point.
 */
const leaf = (degrees: number) =>
  group(fill('M0 0Q-50 -110 0 -170Q50 -110 0 0Z', 'green'), stroke('M0 -10V-130', 4, 'teal'))
    .turn(degrees)
    .ink();

/**
 * Path coordinates grow downwards, so the root hangs from 0 to about 270 below the leaves.
 */
const root = group(
  fill('M-76 30Q-80 0 0 0Q80 0 76 30Q66 170 8 268Q0 278 -8 268Q-66 170 -76 30Z', 'orange'),
  stroke('M-54 140H-22M44 176H14M-28 212H-4', 5, '#D9631A'),
);

/**
 * Unlike in the paths, positions here grow upwards: -62 puts the face below the top of the root.
 */
const carrot = (face: Face) => group(leaf(-24), leaf(24), leaf(0), withFace(root, face, { width: 104, at: [0, -62] }));

// A thick slab, a little narrower than the card: the only sign that it is loose.
const slab = group(
  rect(476, 400, 'wood', 26),
  ...(
    [
      [-160, 60],
      [-70, -20],
      [120, 90],
      [170, -40],
      [40, -110],
      [-150, -130],
    ] as const
  ).map(([x, y]) => oval(38, 22, 'bark').at(x, y)),
  rect(476, 40, 'lime', 20).at(0, 180),
  ...[-200, -120, -40, 40, 120, 200].map((x) => oval(76, 44, 'lime').at(x, 162)),
);

const bear = (face: Face, pose: 'hips' | 'give' | 'cheer') =>
  person('bear', 240, { face, pose, clothes: 'vest', colour: 'red' });
/**
 * Mirrored, as the rabbit stands on the right of the slab, opposite the bear.
 */
const rabbit = (face: Face, pose: 'stand' | 'give' | 'cheer') => person('rabbit', 200, { face, pose }).flip();

export const pictures = {
  hills: placeCard('hills', { ground: 0.3, colouring: 'autumn' }),
  carrot: carrot('smug'),
  carrotBaffled: carrot('shock'),
  ground: slab,
  worm: stroke('M-28 0q14 -24 28 0t28 0', 11, 'pink'),
  ...states({
    bearTired: bear('hot', 'hips'),
    bearStraining: bear('strain', 'give'),
    bearCheering: bear('happy', 'cheer'),
    bearCarrying: bear('strain', 'cheer'),
  }),
  ...states({
    rabbitTired: rabbit('worry', 'stand'),
    rabbitStraining: rabbit('strain', 'give'),
    rabbitCheering: rabbit('love', 'cheer'),
    rabbitCarrying: rabbit('strain', 'cheer'),
  }),
  /** "I won't budge!" */
  staying: bubble('我就是不动！'),
  /** "Hey, where's my ground?" */
  whereTo: bubble('咦，我的地呢？'),
  /** "Carry me steadily!" */
  steady: bubble('抬稳点！'),
};
