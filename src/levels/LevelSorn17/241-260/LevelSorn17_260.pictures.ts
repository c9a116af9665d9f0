import {
  type Art,
  bigFace,
  bubble,
  bubbles,
  bust,
  draw,
  type Face,
  fill,
  foam,
  group,
  oval,
  placeCard,
  sparkles,
  states,
  stroke,
} from '#draw';

/** A wide grin with teeth of this colour, and a margin for the rubbing finger. */
const grin = (enamel: 'white' | '#FFF0B8') =>
  group(
    fill('M-132 -50Q0 -26 132 -50Q126 64 0 66Q-126 64 -132 -50Z', '#8E2340'),
    fill('M-118 -36Q0 -16 118 -36Q108 50 0 52Q-108 50 -118 -36Z', enamel, 6),
    stroke('M-108 6Q0 22 108 6M-78 -30V32M-40 -26V46M0 -24V50M40 -26V46M78 -30V32', 4, 'lilac'),
  )
    .scale(0.84)
    .ink()
    .pad(40);

/** The man in his best suit, cut off at the card's lower edge. His mouth is a picture of its own. */
const man = (face: Face) =>
  bust('groom', 390, { face, without: ['mouth'] })
    .pin('bottom', [0, -450])
    .ink()
    .crop(490, 700, 0, -96)
    .endsAt('bottom');

/** How he imagines his date. */
const date = (face: Face, ...worn: readonly Art[]) => bubble(group(bigFace('lady', 76, { face }), ...worn), 'left');

export const pictures = {
  bathroom: placeCard('bathroom', { ground: 0.1, colouring: 'mint' }),
  manWorried: man('worry'),
  manWincing: man('strain'),
  manEnjoying: man('shy'),
  manProud: man('wink'),
  mouth1: grin('#FFF0B8'),
  mouth2: grin('white'),
  // What is left of lunch.
  leaf: group(fill('M-24 0Q-4 -20 24 0Q4 20 -24 0Z', 'leaf'), stroke('M-14 0H14', 3, 'white')).plain(),
  sauce: group(oval(34, 18, 'orange'), oval(12, 10, 'orange').at(20, 9)).plain(),
  foam: group(foam(250), bubbles(70).at(-130, 50), bubbles(60).flip().at(135, 60)).centre(),
  sparkles: sparkles(110),
  // His teeth shine so brightly that she needs sunglasses.
  ...states({ dateSick: date('sick'), dateInLove: date('happy', draw('🕶️', 70).at(0, 2)) }),
  /** "Ow, picking won't do!" */
  ouch: bubble('哎哟，抠不掉！', 'right'),
  /** "Don't let go, keep at it!" */
  goOn: bubble('别松手，接着刷！', 'right'),
  /** "You let go too soon. Again!" */
  tooSoon: bubble('松手太早，再来！', 'right'),
};
