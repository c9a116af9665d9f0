import {
  animal,
  type BucketOptions,
  bubble,
  bucket,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
} from '#draw';

/** The little bear, which hugs its bucket from behind. */
const bear = (options: PersonOptions, held: BucketOptions = {}) =>
  group(
    person('bear', 260, { pose: 'carry', ...options })
      .ink()
      .at(34, 44),
    bucket(130, held).ink().at(-26, -44),
  );

/** Brings the water up from the ground to the wheel of the tap. */
const standpipe = group(
  melt(rect(30, 400, 'stone', 8), rect(70, 30, 'stone', 8).at(20, 185)),
  ...[-150, 0, 130].map((y) => rect(42, 18, 'silver', 6).at(0, y)),
).standing();

export const pictures = {
  garden: placeCard('garden', { ground: 0.42 }, standpipe.at(-228, 90)),
  ...states({ frog: animal('frog', 120, { face: 'happy' }), frogDry: animal('frog', 120, { face: 'pout' }) }),
  ...states({
    bucket1: bear({ face: 'pout' }),
    bearGrowling: bear({ face: 'angry' }),
    bearHopeful: bear({ face: 'wow' }, { level: 0.4 }),
    bucket2: bear({ face: 'happy' }, { level: 1 }),
    bearShares: bear({ face: 'happy' }, { level: 1, content: animal('frog', 76, { face: 'happy' }).at(0, 12) }),
  }),
  /** A pipe that turns about the wheel at its upper end. */
  tap: group(
    melt(rect(44, 190, 'silver', 10), rect(66, 34, 'stone', 10).at(0, -88))
      .ink()
      .at(0, -66),
    group(
      oval(92, 92, 'red'),
      ...[0, 60, 120].map((angle) => rect(78, 12, 'white', 6).turn(angle)),
      oval(30, 30, 'gold'),
    )
      .ink()
      .at(0, 60),
  ).pad(14, 0),
  /** A piece of the jet. */
  water: group(rect(34, 66, 'cyan', 17), rect(7, 34, 'ice', 3.5).at(-6, 0)).plain(),
  mine: bubble('我的桶，谁也不给！', 'right'),
  /** "Not a drop for me!" */
  missed: bubble('我一滴都没接到！', 'right'),
  /** "Fill the bucket, don't wash me!" */
  soaked: bubble('接水，不是洗我！', 'right'),
  /** "Don't pull, I'm having a shower!" */
  bathing: bubble('别拉，我洗澡呢！', 'left'),
  full: bubble('满啦，满啦！', 'right'),
  /** "Now it's a bathtub!" */
  bathtub: bubble('变成澡盆啦！', 'right'),
};
