import {
  animal,
  bubble,
  bust,
  crack,
  draw,
  type Face,
  glass,
  group,
  place,
  placeCard,
  portrait,
  states,
  steam,
} from '#draw';

const cookie = draw('🍪', 270).ink().centre();
const half = (side: -1 | 1) =>
  draw('🍪', 270)
    .centre()
    .crop(135, 290, side * 67.5, 0)
    .centre()
    .ink();
const mouse = (face: Face) => animal('mouse', 155, { face, colour: 'lilac' });
/** A mouse that has bitten on chilli turns red and steams. */
const spicyMouse = group(
  steam(70).at(mouse('hot').spot('head')[0], 108),
  animal('mouse', 155, { face: 'hot', colour: 'red' }).ink(),
);

export const pictures = {
  table: placeCard('tableTop', { ground: 0.56, colouring: 'pink' }),
  /** A photo of an empty room, in which a cat hides. */
  photo: portrait(160, 180, { content: place('room', 300, 340, { colouring: 'mint' }).scale(0.5) }),
  ghost: bust('cat', 92, { face: 'wink' }),
  ...states({
    cake1: cookie,
    cakeCracked: group(cookie, crack(200).turn(84)),
    cake2: group(half(-1).turn(-10).at(-104, -24), half(1).turn(10).at(104, -24)),
  }),
  ...states({
    mouse: mouse('yum'),
    mouseDisgusted: mouse('shock'),
    mouseBurning: spicyMouse,
    mouseLeft: mouse('puzzled'),
    mouseGlad: mouse('happy'),
  }),
  /** "Nobody is pulling on this side!" */
  nobodyLeft: bubble('这边没人拉呀！', 'left'),
  nobodyRight: bubble('这边没人拉呀！', 'right'),
  /** "Biscuits can't swim!" */
  cannotSwim: bubble('饼干不会游泳！', 'left'),
  lighter: draw('🌶️', 120),
  water: glass(110, { level: 0.8 }),
  catOut: bust('cat', 215, { face: 'yum' }),
  /** "And my half?" */
  mine: bubble('我那\n一半\n呢？'),
};
