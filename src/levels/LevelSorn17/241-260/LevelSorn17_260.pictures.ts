import { bigFace, bubble, bubbles, bust, type Face, fill, foam, group, oval, placeCard, sparkles, stroke } from '#draw';

/** A wide grin with teeth of this colour. */
const grin = (enamel: 'white' | '#FFF0B8') =>
  group(
    fill('M-132 -50Q0 -26 132 -50Q126 64 0 66Q-126 64 -132 -50Z', '#8E2340'),
    fill('M-118 -36Q0 -16 118 -36Q108 50 0 52Q-108 50 -118 -36Z', enamel, 6),
    stroke('M-108 6Q0 22 108 6M-78 -30V32M-40 -26V46M0 -24V50M40 -26V46M78 -30V32', 4, 'lilac'),
  )
    .scale(0.84)
    .ink();

/** The man in his best suit, cut off at the card's lower edge. His mouth is a picture of its own. */
const man = (face: Face) =>
  bust('groom', 390, { face, without: ['mouth'] })
    .pin('bottom', [0, -450])
    .ink()
    .crop(490, 700, 0, -96)
    .endsAt('bottom');

// What is left of lunch.
const leaf = group(fill('M-24 0Q-4 -20 24 0Q4 20 -24 0Z', 'leaf'), stroke('M-14 0H14', 3, 'white')).plain();

const lady = bust('lady', 215, { face: 'happy' });
const [x, y] = lady.spot('mouth');

export const pictures = {
  bathroom: placeCard('bathroom', { ground: 0.1, colouring: 'mint' }),
  manWorried: man('worry'),
  manWincing: man('strain'),
  manEnjoying: man('shy'),
  manProud: man('wink'),
  mouth1: grin('#FFF0B8'),
  mouth2: grin('white'),
  leaf,
  sauce: group(oval(34, 18, 'orange'), oval(12, 10, 'orange').at(20, 9)).plain(),
  foam: group(foam(250), bubbles(70).at(-130, 50), bubbles(60).flip().at(135, 60)).centre(),
  sparkles: sparkles(110),
  dateSick: bubble(bigFace('lady', 76, { face: 'sick' }), 'left'),
  /** His date, who has had the same lunch. */
  lady: group(
    lady.ink(),
    leaf
      .turn(-25)
      .scale(0.55)
      .at(x - 8, y + 6),
    leaf
      .turn(60)
      .scale(0.45)
      .at(x + 13, y + 6),
  ).endsAt('bottom'),

  /** "And mine?" */
  mineToo: bubble('我的呢？', 'right'),
  /** "Ouch, don't poke!" */
  ouch: bubble('哎哟，别戳！', 'right'),
  /** "Don't let go, keep at it!" */
  goOn: bubble('别松手，接着刷！', 'right'),
  /** "You let go too soon. Again!" */
  tooSoon: bubble('松手太早，再来！', 'right'),
};
