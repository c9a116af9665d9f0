import { animal, bubble, type Face, group, melt, oval, rect, ring, states, stroke } from '#draw';

const ant = (face: Face) => animal('ant', 105, { face });
const WOOD = '#F7D596';

/** The middle of the cross under a magnifying glass: four ends of matches round a square, and the ant at home. */
const closeUp = (face: Face) =>
  group(
    group(
      rect(200, 200, 'paper').plain(),
      ...[0, 90, 180, 270].map((turn) => rect(104, 104, WOOD).ink().at(0, 104).turn(turn)),
      rect(98, 98, 'sky').plain(),
      animal('ant', 62, { face }).centre(),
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
  ...states({ ant: ant('smile'), antDoubting: ant('bored') }),
  /** "I'd like a square room." */
  wish: bubble('我想要间方方的屋子', 'right'),
  /** "I'm not that big!" */
  tooBig: bubble('我住不了多大地方', 'right'),
  /** "Too narrow, I can't squeeze in!" */
  tooNarrow: bubble('太窄啦，我挤不进去', 'right'),
  /** "But the middle is still blocked!" */
  blocked: bubble('中间还堵着呢！', 'right'),
  /** "And where is the door?" */
  noDoor: bubble('咦，门呢？', 'right'),
  /** "Just my size!" */
  cosy: bubble('大小正合适！', 'right'),
};
