import { animal, bubble, draw, type Face, group, mound, placeCard, states, stroke, sun, tree } from '#draw';

const ostrich = (face: Face) => animal('ostrich', 460, { face }).pin('feet', [0, 0]);

/** The ostrich up to its shoulders, with a neck that bends down into the sand. */
const buried = group(
  ostrich('scared').at(0, -125).crop(300, 284).at(0, 125),
  stroke('M-66 -250C-85 -340 -165 -300 -140 -20', 29, '#FFD3CB').ink(),
);

/** The ostrich's head and neck, as they come up out of the sand. */
const whole = animal('ostrich', 460, { face: 'happy' });
const [headX, headY] = whole.spot('head');
const peeping = whole.at(-headX, 30 - headY).crop(130, 190);

export const pictures = {
  /** Heaps of sand lie everywhere. */
  desert: placeCard(
    'desert',
    0.5,
    ...(
      [
        [-175, -105, 130],
        [205, -300, 120],
        [-205, -310, 120],
      ] as const
    ).map(([x, y, width]) => mound(width, width * 0.36, 'sandDeep').at(x, y)),
  ),
  ...states({ ostrich_1: ostrich('scared'), ostrichTickled: ostrich('happy'), ostrich_2: buried }),
  soil_1: mound(170, 45, 'sandDeep'),
  soil_2: mound(150, 62, 'sandDeep'),
  ...states({
    lion: animal('lion', 165, { face: 'sly', pose: 'walk' }).flip(),
    lionLaughing: animal('lion', 165, { face: 'happy', pose: 'lie', open: true }).flip(),
    lionPuzzled: animal('lion', 165, { face: 'puzzled', pose: 'sit' }).flip(),
  }),
  // "Has this tree grown feet?", "Huh, where's the ostrich?", and to the head: "Have you seen the ostrich?"
  ...states({
    treeWithFeet: bubble('这树长脚了？', 'middle'),
    wonder: bubble('咦，鸵鸟呢？', 'middle'),
    wonderAsking: bubble('你看见鸵鸟没？', 'middle'),
  }),
  periscope: group(peeping.ink(), mound(130, 44, 'sandDeep').at(6, -85)),
  tree: tree(270),
  sun: sun(125, 'smile'),
  stone: draw('🪨', 115),
};
