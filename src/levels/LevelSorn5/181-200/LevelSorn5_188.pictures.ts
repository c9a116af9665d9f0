import {
  animal,
  bubble,
  bush,
  bust,
  car,
  dirt,
  draw,
  type Face,
  group,
  person,
  placeCard,
  rect,
  states,
  type Who,
  window,
} from '#draw';

/** Dad's car, 230 long, with its passengers. */
function familyCar(face: Face, ...others: readonly Who[]) {
  const rider = (who: Who, x: number) => bust(who, 84, { face }).pin('bottom', [x, -33]).ink();
  return group(
    ...others.map((who) => rider(who, -58)),
    rider('dad', 22),
    car(230, { open: true, colour: 'yellow', only: 'front' }),
  );
}
const shopWindow = window(150, 130, group(animal('cat', 110, { pose: 'sit', face: 'happy' }).at(0, -22)));

export const pictures = {
  street: placeCard(
    'street',
    { ground: 0.46 },
    // The shop front on the left.
    group(
      rect(196, 270, 'wallPink', 8),
      ...[-84, -28, 28, 84].map((x, i) => rect(56, 46, i % 2 === 0 ? 'rose' : 'white', 8).at(x, 118)),
    ).at(-148, 75),
  ),
  ...states({ window1: group(shopWindow, dirt(120, 96)), window2: shopWindow }),
  /** The driver of the other car. */
  man: person('uncle', 260, { face: 'yum', hold: '🍦' }),
  /** "I'm only parking for a moment." */
  bubble: bubble('我就停一小会儿'),
  girl: group(draw('🧳', 100).at(-62, -84), person('mum', 270, { pose: 'wave' })),
  /** "My case is heavy, come over here!" */
  tired: bubble('箱子太沉，你开过来吧', 'right'),
  grass: bush(170),
  ...states({ car1: familyCar('worry'), carTogether: familyCar('happy', 'mum') }),
  car2: car(282, { colour: 'purple' }),
  /** "Beep! I can't get through." */
  honk: bubble('滴滴！过不去呀'),
};
