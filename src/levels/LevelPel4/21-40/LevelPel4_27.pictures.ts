import {
  type Art,
  bigFace,
  bubble,
  bust,
  cardLayer,
  type Face,
  fill,
  group,
  oval,
  placeCard,
  portrait,
  rect,
  states,
  stroke,
} from '#draw';

const WIDTH = 212;
const part = (only: 'eyes' | 'brows' | 'mouth', face: Face) => bigFace('woman', WIDTH, { only, face });

/** The face of a general on the opera stage, which leaves nothing of her own to see. */
const paint = group(
  oval(212, 190, 'white').at(0, -14),
  fill('M-14 -92Q0 -40 14 -92Q26 -30 4 6H-4Q-26 -30 -14 -92Z', 'red'),
  ...[1, -1].map((side) =>
    group(
      fill('M16 -6Q20 -52 92 -74Q100 -20 70 10Q40 26 16 -6Z', 'coal'),
      fill('M22 42Q58 20 96 22Q92 66 52 84Q58 58 22 42Z', 'rose'),
    ).scale(side, 1),
  ),
  stroke('M-30 60Q0 44 30 60', 9, 'coal'),
)
  .scale(WIDTH / 220)
  .plain();
const eyeWhites = group(oval(52, 54, 'white').at(-50, -10), oval(52, 54, 'white').at(50, -10)).plain();

const painted = (strength: number, face: Face): Art =>
  group(
    bigFace('woman', WIDTH, { without: ['eyes', 'brows', 'mouth'] }).ink(),
    paint.fade(strength),
    eyeWhites.fade(strength),
    part('eyes', face),
    part('mouth', face),
  );
/** Wiped on the left, where she is laughing already. */
const halfPainted: Art = group(
  bigFace('woman', WIDTH, { face: 'happy' }).ink(),
  group(paint, eyeWhites, part('eyes', 'angry'))
    .plain()
    .crop(WIDTH / 2, 240, WIDTH / 4, 0),
);
const mum = (face: Face) => bust('mum', 196, { face });

export const pictures = {
  backstage: placeCard('stage'),
  girl: bust('woman', WIDTH, { clothes: 'robe', colour: 'red', second: 'gold', without: ['head'] }),
  ...states({
    face1: painted(1, 'angry'),
    faceSmeared: halfPainted,
    faceFaint: painted(0.25, 'shock'),
    face2: bigFace('woman', WIDTH, { face: 'happy' }),
  }),
  ...states({ mum: mum('worry'), mumAmazed: mum('shock'), mumGlad: mum('happy') }),
  /** The edge of the dressing table. */
  table: cardLayer(group(rect(540, 90, 'wood').at(0, -375), rect(540, 18, 'tan').at(0, -322))),
  /** Her daughter, as mother knows her. */
  photo: portrait(116, 132, { content: bust('woman', 50, { face: 'happy' }).at(0, -14) }),
  /** "Where is my daughter?" */
  asks: bubble('我女儿呢？', 'left'),
  /** "Who dares?" */
  roars: bubble('哇呀呀！', 'right', 'lemon'),
  /** "Mum, I was here all along!" */
  allAlong: bubble('妈，我一直\n在这儿呀！', 'right', 'lemon'),
  /** "Only these few wipes?" */
  tickles: bubble('才擦这几下？', 'right', 'lemon'),
};
