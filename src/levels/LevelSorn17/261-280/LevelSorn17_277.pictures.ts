import { bubble, draw, type Face, frame, person, picnicCloth, placeCard } from '#draw';

/** The three round their picnic, on a sheet as large as the card. */
const friends = (left: Face, middle: Face, right: Face) =>
  frame(
    510,
    820,
    person('girl', 280, { face: middle, pose: 'sit' }).at(0, 60).ink(),
    person('boy', 285, { face: left, pose: 'kneel' }).at(-107, -165).ink(),
    person('kid', 285, { face: right, pose: 'kneel' }).flip().at(107, -165).ink(),
  );

export const pictures = {
  playground: placeCard('playground', { ground: 0.58 }, picnicCloth(330, 150, { slant: 50 }).at(0, -265)),
  icon: friends('smile', 'talk', 'smile'),
  allStaring: friends('wow', 'wow', 'wow'),
  leftFooled: friends('puzzled', 'sly', 'sly'),
  middleFooled: friends('sly', 'puzzled', 'sly'),
  rightFooled: friends('sly', 'sly', 'puzzled'),
  apple: draw('🍎', 78),
  /** "Where has the apple gone?" */
  whereIsIt: bubble('苹果呢？', 'middle'),
};
