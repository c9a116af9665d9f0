import { bubble, draw, type Face, frame, person, placeCard } from '#draw';

/** The three round the apple, on a sheet as large as the card. */
const friends = (left: Face, middle: Face, right: Face) =>
  frame(
    510,
    820,
    person('girl', 230, { face: middle }).at(0, 95).ink(),
    person('boy', 240, { face: left, pose: 'side' }).at(-112, -225).ink(),
    person('kid', 240, { face: right, pose: 'side' }).flip().at(112, -225).ink(),
  );

export const pictures = {
  playground: placeCard('playground', { ground: 0.58 }),
  icon: friends('smile', 'talk', 'smile'),
  allStaring: friends('wow', 'wow', 'wow'),
  leftFooled: friends('puzzled', 'sly', 'sly'),
  middleFooled: friends('sly', 'puzzled', 'sly'),
  rightFooled: friends('sly', 'sly', 'puzzled'),
  apple: draw('🍎', 78),
  /** "Where has the apple gone?" */
  whereIsIt: bubble('苹果呢？', 'middle'),
};
