import {
  type Art,
  animal,
  bubble,
  card,
  cloud,
  draw,
  type Face,
  fill,
  frame,
  group,
  markerRing,
  oval,
  type Point,
  person,
  place,
  states,
  stroke,
  tree,
  withFace,
  word,
  zzz,
} from '#draw';

/**
 * The face of the tree fills its crown, with an apple for a nose. Asleep, it is only a few faint folds in the leaves.
 */
const treeFace = (awake: boolean) =>
  awake
    ? group(
        ...[-58, 58].map((x) =>
          group(
            oval(62, 72, 'white').ink(),
            oval(32, 40, 'ink').plain().at(6, -6),
            oval(12, 12, 'white').plain().at(12, 4),
          ).at(x, 30),
        ),
        fill('M-66 34Q0 62 66 34Q48 104 0 104T-66 34Z', 'white').ink(),
      )
    : group(
        // The tree's own leaves would cross an eye.
        oval(92, 40, '#5DBE4A').plain().at(57, 34),
        stroke('M-88 -30Q-58 -2 -28 -30M28 -30Q58 -2 88 -30M-46 48Q0 80 46 48', 9, '#378A2E').plain().fade(0.4),
      );

const APPLES: Point[] = [
  [-115, 122],
  [-115, 226],
  [-226, 96],
  [-4, 96],
];

/** The garden, with three faces in its things: in a cloud, on a stone and, the largest, in the tree. */
const garden = (mood: Face) =>
  card(
    frame(
      510,
      590,
      place('meadow', 510, 590, 0.36),
      withFace(cloud(140), mood, { width: 46, at: [0, -8] }).at(150, 225),
      cloud(90).at(20, 250),
      tree(400).at(-115, 50),
      treeFace(mood !== 'sleep').at(-115, 120),
      ...APPLES.map(([x, y]) =>
        group(oval(36, 34, 'red'), oval(10, 8, 'white').at(-7, 7).fade(0.6))
          .plain()
          .at(x, y),
      ),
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
    grandmaStartled: person('grandma', 300, { face: 'shock' }),
    grandmaLaughing: person('grandma', 300, { face: 'happy' }),
  }),
  girl: person('girl', 210, { pose: 'wave' }),
  dog: animal('dog', 115, { pose: 'sit' }),
  mole: animal('mole', 120, { face: 'shock' }),
  /** "Don't count mine, it isn't washed!" */
  unwashed: bubble('别数我，\n没洗脸！', 'middle'),
  snore: zzz(90),
  rings: frame(
    510,
    590,
    found(1, [145, 10], 125),
    found(2, [35, -75], 125),
    found(3, [-60, -185], 100),
    found(4, [150, 217], 90),
    found(5, [-115, 118], 262),
    found(6, [-180, -230], 84),
  ),
};
