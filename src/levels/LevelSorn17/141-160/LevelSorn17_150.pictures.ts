import { type Art, animal, bubble, type Face, fill, group, melt, oval, rect, ring, states, stroke } from '#draw';

const ant = (face: Face, height = 105) => animal('ant', height, { face });
const WOOD = '#F7D596';

/** The middle of the cross under a magnifying glass: four ends of matches round a square, and the ant at home. */
const closeUp = (face: Face, ...door: readonly Art[]) =>
  group(
    group(
      rect(200, 200, 'paper').plain(),
      ...[0, 90, 180, 270].map((turn) => rect(104, 104, WOOD).ink().at(0, 104).turn(turn)),
      rect(98, 98, 'sky').plain(),
      ...door,
      ant(face, door.length ? 72 : 62)
        .centre()
        .at(door.length ? -42 : 0, door.length ? -4 : 0),
    )
      .crop(190, 190)
      .rounded(95)
      .plain(),
    melt(stroke('M-72 72L-112 112', 18, 'wood'), ring(206, 206, 12, 'amber')),
  );

export const pictures = {
  // Lying with its head to the right. Its end is cut square, and its box is higher than it looks.
  match: melt(
    rect(170, 30, WOOD).at(-15, 0),
    rect(150, 6, 'sandDeep').at(-20, -8),
    oval(54, 40, 'red').at(72, 0),
    oval(16, 8, 'blush').at(76, 9),
  )
    .ink()
    .boxed({ left: -104, right: 104, bottom: -46, top: 46 }),
  closeUp: closeUp('happy'),
  closeUpShutIn: closeUp('shock'),
  /** It has gnawed itself a door through the left match. */
  closeUpGnawed: closeUp(
    'yum',
    fill('M-110 -38Q-96 -54 -84 -42Q-72 -56 -60 -44Q-52 -50 -44 -42V44H-110Z', 'sky').ink(),
    ...[-84, -66, -30].map((x, i) => oval(9, 7, 'amber').at(x, -34 - 5 * (i % 2))),
  ),
  ...states({ ant: ant('smile'), antDoubting: ant('bored') }),
  /** "I'd like a square room." */
  wish: bubble('我想要间方方的屋子', 'right'),
  /** "I'm not that big!" */
  tooBig: bubble('我住不了多大地方', 'right'),
  /** "Warm! Try another one?" */
  another: bubble('有门儿，换一根试试？', 'right'),
  /** "Warm! Try another way?" */
  otherWay: bubble('有门儿，换个方向试试？', 'right'),
  /** "And where is the door?" */
  noDoor: bubble('咦，门呢？', 'right'),
  /** "Gnawed one. Tasty, this door!" */
  tasty: bubble('啃好了，门真香！', 'right'),
  /** "Just my size!" */
  cosy: bubble('大小正合适！', 'right'),
};
