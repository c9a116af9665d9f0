import { type AnimalOptions, animal, bubble, dirt, frame, group, placeCard, rect, states, stroke, table } from '#draw';

const brush = (d: string) => stroke(d, 30, 'ink').plain();
const panda = (options: AnimalOptions) => animal('panda', 220, { pose: 'sit', ...options }).flip();

export const pictures = {
  village: placeCard(
    'village',
    { ground: 0.42, colouring: 'autumn' },
    rect(30, 200, 'wood', 6).at(0, -100).ink(),
    table(240, 100).at(120, -330),
  ),
  /** 二 on practice paper. The lower stroke droops at its end, to become the first stroke of 川. */
  character: group(
    rect(370, 370, 'paper', 10).ink(),
    stroke('M-168 -168H168V168H-168ZM0 -168V168M-168 0H168', 3, 'blush', { dash: [10, 10] }).plain(),
    brush('M-112 -96H118'),
    brush('M-128 90H20Q90 90 132 120'),
  ),
  strokes: frame(200, 44, brush('M-80 0H70')),
  ...states({
    panda: panda({ face: 'puzzled' }),
    pandaInky: group(panda({ face: 'sneeze' }).ink(), dirt(90, 60).shape('ink').at(10, -50)),
    pandaDizzy: panda({ face: 'dizzy' }),
    pandaGlad: panda({ face: 'happy' }),
  }),
  /** It leaps out of the river, and misses it. */
  fish: animal('fish', 110, { face: 'puzzled', colour: 'orange' }),
  /** "One stroke is missing!" */
  tooFew: bubble('还差一笔呢！'),
  /** "Don't scribble! Use the one on the table!" */
  useThat: bubble('别乱画，用桌上那笔！'),
  three: bubble('这不是“三”吗？'),
  otherWay: bubble('哎哟，这边头晕！'),
  noWater: bubble('咦，水呢？', 'right'),
};
