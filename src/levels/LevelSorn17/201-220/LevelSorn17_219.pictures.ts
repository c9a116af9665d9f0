import {
  animal,
  bubble,
  bubbles,
  bust,
  button,
  card,
  draw,
  type Face,
  fill,
  foam,
  frame,
  group,
  melt,
  openHand,
  place,
  rect,
  sparkles,
  states,
  stroke,
} from '#draw';

/** The bather's head. The foam in front reaches her chin. */
const bather = (face: Face) => bust('auntie', 150, { face, clothes: 'trunks' });

export const pictures = {
  bathroom: card(frame(510, 620, place('bathroom', 510, 620, { ground: 0.16, colouring: 'mint' }))),
  ...states({
    girl: bather('worry'),
    batherShocked: bather('scared'),
    batherSad: bather('pout'),
    batherGlad: bather('wow'),
  }),
  /** A rubber glove, stuck on the handle of a mop to dry. */
  hand: group(
    rect(18, 230, 'wood', 6).ink().at(0, -180),
    ...[-48, 48, -24, 24, 0].map((x) => stroke(`M${x / 3} 290Q${x} 310 ${x * 1.15} 370`, 20, 'ice').ink()),
    rect(70, 28, 'blue', 8).ink().at(0, -288),
    openHand(190, { skin: 'yellow', sleeve: 'amber' }),
  ),
  tub: group(
    foam(210).at(-60, 86),
    foam(170).at(70, 72),
    ...[-95, 95].map((x) => rect(40, 44, 'gold', 14).ink().at(x, -92)),
    melt(fill('M-158 -50H158Q156 84 80 84H-80Q-156 84 -158 -50Z', 'white'), rect(340, 30, 'ice', 15).at(0, 50)),
  ),
  duck: animal('duck', 70, { pose: 'sit', colour: 'yellow' }),
  bubbles: bubbles(110),
  ...states({ ring1: draw('💍', 70).pad(12), ring2: draw('💍', 100) }),
  button: button(238, 90),
  /** "And the rent?" */
  rent: bubble('那房租怎么办？', 'left'),
  /** "So that's where my ring was! The rent is safe." */
  found: bubble('戒指原来在手套上，\n房租有着落啦！', 'left'),
  ringFound: group(draw('💍', 80), sparkles(60).at(34, 44)),
};
