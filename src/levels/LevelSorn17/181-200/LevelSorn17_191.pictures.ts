import {
  type Art,
  animal,
  card,
  cloud,
  draw,
  type Face,
  frame,
  group,
  markerRing,
  oval,
  type Point,
  person,
  place,
  states,
  tree,
  withFace,
  word,
} from '#draw';

/** The garden, with three faces in its things: in a cloud, on one of the apples and on a stone. */
const garden = (mood: Face) =>
  card(
    frame(
      510,
      590,
      place('meadow', 510, 590, 0.36),
      withFace(cloud(140), mood, { width: 46, at: [0, -8] }).at(150, 225),
      cloud(90).at(20, 250),
      tree(400, { fruit: 'red' }).at(-115, 50),
      withFace(oval(56, 54, '#FF7566').ink(), mood, { width: 42 }).at(-92, 92),
      withFace(draw('🪨', 105), mood, { width: 52, at: [0, -4] }).at(-180, -226),
    ),
  );

const found = (count: number, [x, y]: Point, size: number): Art =>
  group(markerRing(size), word(String(count), 40, { colour: 'red', rim: 'white' }).at(size * 0.45, size * 0.4)).at(
    x,
    y,
  );

export const pictures = {
  icon: garden('sleep'),
  icon1: garden('happy'),
  ...states({
    grandma: person('grandma', 300, { face: 'smile' }),
    grandmaSly: person('grandma', 300, { face: 'wink', pose: 'coverMouth' }),
    grandmaLaughing: person('grandma', 300, { face: 'happy' }),
  }),
  girl: person('girl', 210, { pose: 'wave' }),
  dog: animal('dog', 115, { pose: 'sit' }),
  rings: frame(
    510,
    590,
    found(1, [165, 10], 125),
    found(2, [35, -75], 125),
    found(3, [-60, -185], 100),
    found(4, [150, 217], 90),
    found(5, [-92, 92], 70),
    found(6, [-180, -230], 84),
  ),
};
