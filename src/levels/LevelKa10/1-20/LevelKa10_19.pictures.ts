import {
  type Art,
  animal,
  box,
  bubble,
  draw,
  type Face,
  fill,
  frame,
  group,
  hearts,
  melt,
  oval,
  person,
  placeCard,
  poly,
  rect,
  ring,
  states,
  stool,
  stroke,
  word,
} from '#draw';

const both = (part: Art) => [part, part.flip()];

/** A grumpy, bearded clown's mask. Upside down, the beard is hair, the bow tie a ribbon, and the frown line a smile. */
const maskWithoutMouth = group(
  melt(
    oval(260, 280, 'lemon'),
    fill('M-122 30Q-138 170 0 176Q138 170 122 30Q100 104 0 104Q-100 104 -122 30Z', 'orange', 6),
  ).ink(),
  melt(
    ...both(
      poly(
        [
          [0, 0],
          [52, 26],
          [52, -26],
        ],
        'pink',
        8,
      ),
    ),
    oval(28, 28, 'rose'),
  )
    .ink()
    .at(0, -172),
  ...both(group(oval(30, 38, 'ink').plain(), oval(11, 11, 'white').plain().at(5, -7)).at(50, -8)),
  ...both(oval(46, 26, 'blush').plain().at(80, 48)),
  stroke('M-52 -74Q0 -128 52 -74', 10, 'crimson').plain(),
  oval(44, 40, 'red').ink().at(0, 32),
);
const frown = stroke('M-36 90Q0 54 36 90', 8, 'ink').plain();
const lady = (face: Face) =>
  person('lady', 480, { face, clothes: 'gown', colour: 'purple', reach: { right: [118, 20] } });
const keeper = (face: Face) => animal('cat', 150, { pose: 'sit', face });

export const pictures = {
  shop: placeCard('shop', { colouring: 'pink', ground: 0.3 }, stool(90).at(180, -335)),
  ...states({ role: lady('puzzled'), ladyGlad: lady('happy') }),
  brush: draw('🖌️', 96).turn(-40),
  /** What a brush makes of the mask: spectacles, a moustache and a spiral. */
  scribble: frame(
    250,
    250,
    ...both(ring(84, 84, 8, 'ink').at(50, -8)),
    stroke(
      'M-10 6H10M0 -52Q-40 -40 -92 -66M0 -52Q40 -40 92 -66M-88 -60Q-104 -70 -98 -84M88 -60Q104 -70 98 -84',
      9,
      'ink',
    ),
    stroke('M70 -96Q84 -108 92 -92Q92 -76 74 -80Q58 -92 76 -114Q104 -118 108 -88', 7, 'blue'),
  ).plain(),
  /** The cat: "We said hands off!" */
  worse: bubble('说好别动手的！', 'right'),
  stick: rect(14, 370, 'wood', 7).turn(14),
  ...states({ mask: group(maskWithoutMouth, frown), maskSmiling: maskWithoutMouth }),
  /** The label of the mask's box, which stands on its head. */
  ...states({
    maskBox: group(box(130), word('此面朝上', 25).at(0, -20)).turn(180).pad(-20, 0),
    /** A mouse sits in it. */
    maskBoxOpen: group(
      box(130, { open: true, content: animal('mouse', 130, { face: 'dizzy', pose: 'sit' }) }),
      word('此面朝上', 25).at(0, -20),
    ).turn(180),
  }),
  /** "I've been standing on my head all day!" */
  onItsHead: bubble('我倒立了一天！', 'right'),
  ...states({ cat: keeper('bored'), catScared: keeper('scared'), catSmitten: keeper('love') }),
  hearts: hearts(110),
};
