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
} from '#draw';

/** The bather's head. The foam in front reaches her chin. */
const bather = (face: Face) => bust('auntie', 150, { face, clothes: 'trunks' });

export const pictures = {
  bathroom: card(frame(510, 620, place('room', 510, 620, { ground: 0.16, colouring: 'pink' }))),
  ...states({
    girl: bather('worry'),
    batherShocked: bather('scared'),
    batherSad: bather('pout'),
    batherGlad: bather('wow'),
  }),
  /** A rubber glove on the handle of a mop. The tub hides the handle at first. */
  hand: group(rect(18, 260, 'wood', 6).ink().at(0, -190), openHand(220, { skin: '#FFC9D6', sleeve: '#FFC9D6' })),
  tub: group(
    foam(230).at(-110, 86),
    foam(200).at(20, 74),
    foam(190).at(140, 70),
    ...[-150, 150].map((x) => rect(40, 44, 'gold', 14).ink().at(x, -92)),
    melt(fill('M-222 -50H222Q220 84 130 84H-130Q-220 84 -222 -50Z', 'white'), rect(474, 30, 'ice', 15).at(0, 50)),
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
