import {
  bubble,
  draw,
  type Face,
  frame,
  group,
  littleStar,
  moon,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  shootingStar,
  states,
  withFace,
} from '#draw';

const woman = (options: PersonOptions) => person('woman', 400, options);
const star = (face: Face) => withFace(littleStar(72, 'yellow'), face, { width: 60 });

export const pictures = {
  night: placeCard('hills', { ground: 0.35, colouring: 'night' }),
  ...states({
    girl2: woman({ face: 'sad', pose: 'think' }),
    womanPuzzled: woman({ face: 'puzzled' }),
    womanWishing: woman({ face: 'happy', pose: 'carry' }),
  }),
  doorBG: group(rect(260, 400, 'tan', 8), rect(286, 64, 'red', 14).at(0, 205), rect(160, 310, 'night', 6).at(0, -42)),
  door1: frame(
    170,
    320,
    group(
      rect(150, 304, 'wood', 6),
      rect(104, 110, 'tan', 8).at(0, 70),
      rect(104, 110, 'tan', 8).at(0, -70),
      oval(20, 20, 'gold').at(56, 0),
    ).ink(),
  ),
  door2: frame(170, 320, rect(34, 304, 'wood', 6).ink().at(-60, 0)),
  girl1: person('grandpa', 270, { clothes: 'pyjamas', face: 'yawn' }),
  key: draw('🔑', 90),
  ...states({ moon: moon(150, 'smile'), moonDizzy: moon(150, 'dizzy') }),
  ...states({ star1: star('smile'), starShy: star('shy') }),
  star2: shootingStar(220),
  wish: bubble(shootingStar(80), 'right'),
  shower: group(shootingStar(90).at(-100, 20), shootingStar(120).at(40, 50), shootingStar(70).at(130, -20)),
};
