/*
 * Draws a checkpoint with its barrier, a policewoman and a sheep with a parcel. Her cap is also a
 * picture of its own: the scene lets it fly from her head to the sheep, so she is hatless when
 * saluting and searching, and `sheepOnDuty` wears it.
 */
import {
  animal,
  bubble,
  draw,
  type Face,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  poly,
  rect,
  states,
  stroke,
} from '#draw';

/** The guard of the checkpoint, a policewoman. */
const guard = (options: PersonOptions) => person('police', 400, { hair: 'ponytail', extra: ['lashes'], ...options });

/** A sheep with a parcel on its back, heading right. */
const sheep = (pose: 'stand' | 'walk', face: Face) => {
  const body = animal('sheep', 190, { pose, face }).flip();
  // Strap and parcel hang from the back of the flipped body, so they follow it in either pose.
  const [x, y] = body.spot('back');
  return group(
    body.ink(),
    stroke(`M${x - 18} ${y + 4}Q${x + 8} ${y - 40} ${x - 14} ${y - 84}`, 9, 'crimson'),
    draw('📦', 92).at(x - 4, y + 34),
  );
};

/** The sheep in the guard's cap. */
const onDuty = animal('sheep', 190, { face: 'smug' }).flip();
/**
 * `onDuty` is only measured, not drawn: it tells where the eyes are, and the cap sits 42 above
 * them. Its size and flip must match those in `sheep`, or the cap slips off the head.
 */
const sheepOnDuty = group(
  sheep('stand', 'smug'),
  guard({ only: 'hat' })
    .centre()
    .scale(0.62)
    .at(onDuty.spot('eyes')[0], onDuty.spot('eyes')[1] + 42),
);

/**
 * A slanted stripe as high as the bar, 34, and leaning 26 to the right. The outermost, at 170,
 * reaches 200 and so stays within the bar's half width of 215.
 */
const stripe = (x: number) =>
  poly(
    [
      [x - 30, -17],
      [x + 4, -17],
      [x + 30, 17],
      [x - 4, 17],
    ],
    'red',
  );

/** "Not here!" */
export const notHere = bubble('不是这里啦！', 'right');

export const pictures = {
  hills: placeCard('hills', { ground: 0.46 }),
  barrier: melt(rect(430, 34, 'white', 10), ...[-170, -85, 0, 85, 170].map(stripe)),
  post: group(melt(rect(46, 170, 'amber', 8), rect(66, 24, 'coal', 6).at(0, -78)), oval(26, 26, 'red').at(0, 56)),
  ...states({
    girl: guard({ pose: 'fold', face: 'calm' }),
    guardScolding: guard({ pose: 'hips', face: 'angry' }),
    guardSearching: guard({ pose: 'startle', face: 'worry', look: 'left', without: ['hat'] }),
    guardSaluting: guard({ pose: 'salute', face: 'shock', look: 'up', without: ['hat'] }),
  }),
  cap: guard({ only: 'hat' }).centre(),
  ...states({ sheep: sheep('stand', 'bored'), sheepWalking: sheep('walk', 'happy'), sheepOnDuty }),
  /** "Your papers, please!" */
  papers: bubble('请出示证件！', 'right'),
  box: notHere,
};
