import {
  animal,
  bubble,
  card,
  draw,
  type Face,
  fill,
  frame,
  group,
  oval,
  type PersonOptions,
  person,
  place,
  poly,
  rect,
  states,
  stroke,
  word,
} from '#draw';

const astronaut = (options: PersonOptions) =>
  person('astronaut', 400, { hold: draw('🗺️', 110).turn(180), ...options }).flip();

const leaves = group(
  draw('🍁', 64).turn(-30).at(-28, 2),
  draw('🍂', 58).at(26, 10),
  draw('🍁', 50).turn(50).at(4, -14),
);

/** A signpost that points right, or left if `way` is -1. Without a text its board is covered with leaves. */
const arrowSign = (way: 1 | -1, width: number, text?: string) =>
  group(
    rect(18, 190, 'wood', 4).at(0, -15),
    poly(
      [
        [-width / 2, 100],
        [width / 2 - 34, 100],
        [width / 2, 62],
        [width / 2 - 34, 24],
        [-width / 2, 24],
      ],
      'tan',
      6,
    ).scale(way, 1),
    text ? word(text, 56).at(-8 * way, 62) : leaves.at(-10 * way, 62),
  );

/** The rings crowd on the left and lie far apart on the right. */
const stump = group(
  fill('M-150 0L-168 92Q0 140 168 92L150 0Z', 'wood'),
  stroke('M-100 60V96M-20 76V108M70 70V102', 5, 'bark'),
  oval(304, 140, '#F8D49C'),
  ...[1, 2, 3, 4].map((year) =>
    stroke(
      `M${-100 - 9 * year} 0a${31 * year} ${14 * year} 0 1 0 ${62 * year} 0a${31 * year} ${14 * year} 0 1 0 ${-62 * year} 0`,
      4,
      'wood',
    ),
  ),
);
const traveller = (options: { face: Face; pose?: 'fly' | 'walk' | 'walk2' }) =>
  group(animal('penguin', 150, options).flip().ink(), draw('🧳', 76).at(-78, -42));

export const pictures = {
  // The river itself lies off the card.
  riverbank: card(
    frame(510, 820, place('river', 1300, 820, { ground: 0.55, colouring: 'autumn' }).at(395, 0).crop(510, 820)),
  ),
  ...states({ signLeafy: arrowSign(-1, 150), signNorth: arrowSign(-1, 150, '北') }),
  ...states({
    signHidden: arrowSign(1, 170),
    signSouth: group(arrowSign(1, 150, '南'), rect(132, 40, 'white', 4).at(0, -6), word('10000公里', 26).at(0, -6)),
  }),
  stump,
  ...states({
    owl: animal('owl', 100, { face: 'sleep' }),
    owlTeaching: animal('owl', 100, { face: 'talk', pose: 'fly' }),
  }),
  ...states({
    boy: astronaut({ pose: 'give', face: 'puzzled' }),
    boyStartled: astronaut({ pose: 'give', face: 'shock' }),
    /** Without his map, which would hide the other sign. */
    boyGlad: person('astronaut', 400, { pose: 'scratch', face: 'shy' }).flip(),
  }),
  swallows: group(
    animal('sparrow', 62, { pose: 'fly', face: 'happy' }).flip().at(40, 10),
    animal('sparrow', 52, { pose: 'fly2', face: 'happy' }).flip().at(-40, -14),
  ),
  /** A penguin with a suitcase, who has lost the way home. */
  ...states({
    penguin: traveller({ face: 'worry' }),
    penguinGlad: traveller({ face: 'happy', pose: 'fly' }),
    penguinAwed: traveller({ face: 'shock' }),
    penguinLeft: traveller({ face: 'happy', pose: 'walk' }).turn(-7),
    penguinRight: traveller({ face: 'happy', pose: 'walk2' }).turn(7),
  }),
  /** "That's where the polar bears live!" */
  notMine: bubble('那是北极熊家！', 'left'),
  /** "Walk ten thousand kilometres?!" */
  soFar: bubble('走一万\n公里？！', 'right'),
  /** "South is where the rings are wide." */
  rings: bubble('年轮宽的那边是南', 'left'),
  /** "You made me jump! Was I in the way?" */
  fright: bubble('吓我一跳！我挡着啥了？', 'middle'),
};
