import {
  bubble,
  type Face,
  fill,
  glass,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  sofa,
  states,
  stool,
  stroke,
  withFace,
} from '#draw';

const SKIN = '#B5DE6B';
const head = (face: Face) => withFace(oval(110, 100, SKIN), face, { width: 84 });

export const pictures = {
  room: placeCard('livingRoom', { colouring: 'mint' }),
  sofa: sofa(500, { colour: 'amber' }),
  boy: person('rabbit', 400, { pose: 'seated', face: 'happy' }),
  /** The tortoise's shell and legs; her neck and head are pictures of their own. */
  girl_1: melt(
    ...[-62, 56].map((x) => rect(46, 56, '#9CC857', 16).at(x, -70)),
    fill('M-98 54C-98 -108 98 -108 98 54Z', '#4FA05A'),
    fill(
      'M-24 -38L0 -54L27 -38V0L0 18L-26 0ZM50 -30Q74 -10 82 26L50 26L45 0ZM-48 -30Q-74 -10 -82 26L-50 26L-43 0Z',
      '#7DBB63',
      5,
    ),
    rect(210, 26, '#F3D98B', 13).at(0, -54),
  ),
  girl_2: melt(rect(46, 92, SKIN, 20)),
  ...states({ girl_3: head('pout'), girl3Drinking: head('yum') }),
  stool: stool(130, { colour: 'teal' }),
  /** A glass of juice with a straw. */
  glass: group(stroke('M10 20L22 -78L44 -92', 8, 'rose'), glass(96, { level: 0.8, liquid: 'orange' })),
  /** What the rabbit says: "No lifting the glass!" and "Reach for it yourself!" */
  noLifting: bubble('说好不端杯子的！'),
  yourself: bubble('自己来够呀'),
};
