import {
  animal,
  bubble,
  type Colour,
  type Face,
  group,
  headAndBody,
  melt,
  musicNotes,
  type Pose,
  placeCard,
  rect,
  states,
  stool,
  word,
} from '#draw';

/**
 * A singing rabbit. All heads are nearly of one size, so that only the legs tell who is small.
 * @param size The height of the whole figure that the body belongs to.
 * @param headOf The height of the whole figure that the head belongs to.
 */
function singer(size: number, colour: Colour, face: Face, pose: Pose = 'stand', headOf = 300) {
  const { head } = headAndBody('rabbit', headOf, { face });
  const { body } = headAndBody('rabbit', size, { pose, clothes: 'dungarees', colour });
  const [x, y] = body.spot('neck');
  return group(body.ink(), head.ink().at(x - head.spot('neck')[0], y - head.spot('neck')[1]));
}
const smallest = (face: Face, pose?: Pose) => singer(235, 'rose', face, pose, 255);

export const pictures = {
  stage: placeCard('stage'),
  notes: musicNotes(90, { count: 3 }),
  ...states({
    girl1: singer(420, 'blue', 'talk'),
    girl1Proud: singer(420, 'blue', 'smug', 'hips'),
  }),
  ...states({
    girl2: singer(360, 'lime', 'happy'),
    girl2Proud: singer(360, 'lime', 'pout', 'hips'),
  }),
  ...states({
    girl3: smallest('talk'),
    girl3Sly: smallest('sly'),
    girl3Caught: smallest('shy', 'shrug'),
  }),
  /** Two stools, one on the other. */
  stools: group(stool(74, { colour: 'amber' }).at(0, -34), stool(74, { colour: 'cyan' }).at(0, 34)),
  /** The banner that hangs before the choir. */
  streamer: group(
    melt(rect(494, 168, 'crimson', 10), rect(470, 144, 'red', 6), rect(494, 16, 'gold', 8).at(0, 82)).ink(),
    word('小兔合唱团', 66, { colour: 'lemon' }).at(0, -6),
  ),
  carrier: animal('mouse', 112, { face: 'strain' }),
  /** "I'm the smallest!" */
  itsMe: bubble('最小的是我！', 'right'),
  /** "Me? I'm the tallest!" */
  tallest: bubble('我可是最高的！', 'right'),
};
