import { animal, crack, draw, type Face, ghost, glass, group, pieces, place, placeCard, portrait, states } from '#draw';

const cookie = draw('🍪', 270).ink().centre();
const [leftHalf, rightHalf] = pieces(cookie, 2, 1);
const mouse = (face: Face) => animal('mouse', 155, { face, colour: 'lilac' });

export const pictures = {
  table: placeCard('tableTop', { ground: 0.56, colouring: 'pink' }),
  /** A photo of a desert at night, with nobody in it as yet. */
  photo: portrait(160, 180, { content: place('desert', 300, 340, { colouring: 'night' }).scale(0.5) }),
  ghost: ghost(120, { face: 'wink' }),
  ...states({
    cake1: cookie,
    cakeCracked: group(cookie, crack(200).turn(84)),
    cake2: group(leftHalf!.turn(-10).at(-104, -24), rightHalf!.turn(10).at(104, -24)),
  }),
  ...states({ mouse: mouse('yum'), mouseDisgusted: mouse('shock'), mouseGlad: mouse('happy') }),
  lighter: draw('🌶️', 120),
  water: glass(110, { level: 0.8 }),
};
