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

const juice = (level: number) =>
  group(stroke('M10 20L22 -78L44 -92', 8, 'rose'), glass(96, { level, liquid: 'orange' }));
export const pictures = {
  room: placeCard('livingRoom', { colouring: 'mint' }),
  sofa: sofa(500, { colour: 'amber' }),
  ...states({
    boy: person('rabbit', 400, { pose: 'seated', face: 'happy' }),
    boyAghast: person('rabbit', 400, { pose: 'seated', face: 'shock', look: 'right' }),
  }),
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
  ...states({ girl_3: head('pout'), girl3Drinking: head('kiss'), girl3Full: head('yum') }),
  stool: stool(130, { colour: 'teal' }),
  /** A glass of juice with a straw. */
  ...states({ glass: juice(0.8), glassHalf: juice(0.5), glassLow: juice(0.22), glassEmpty: juice(0) }),
  /** What the rabbit says: "That was for two!", "No lifting the glass!" and "Reach for it yourself!" */
  leaveSome: bubble('那是两人份的！'),
  noLifting: bubble('说好不端杯子的！'),
  yourself: bubble('自己来够呀'),
};
