import {
  animal,
  type Colour,
  cardLayer,
  darker,
  fill,
  frame,
  group,
  type PersonOptions,
  person,
  placeCard,
  rect,
  water,
} from '#draw';

/** Lao Wang in a frame of one size for all his looks. */
export const laoWang = (options: PersonOptions) => frame(230, 290, person('uncle', 260, options).ink());

/** A cliff that reaches down to the water. Its top is flat, and its edge on the right. */
const cliff = (colour: Colour) =>
  group(
    fill('M-130 0H60C70 40 44 70 56 110S40 190 54 330H-130Z', colour),
    fill('M-130 60H-40L-60 90H-130ZM-10 130H48L40 160H-30ZM-130 200H-70L-90 226H-130Z', darker(colour, 0.12)).plain(),
    rect(204, 26, 'lime', 12).at(-34, -4),
  );

export const pictures = {
  sky: placeCard('hills', { ground: 0.3 }, water(510, 130).plain().at(0, -345)),
  mountain1: cardLayer(cliff('sand').at(-170, -110)),
  mountain2: cardLayer(cliff('sand').flip().at(170, -110)),
  boy1: laoWang({ pose: 'side' }),
  boy2: laoWang({ pose: 'jump', face: 'strain' }),
  boy3: laoWang({ pose: 'sideRun', step: 1 }),
  eagle: animal('eagle', 130, { pose: 'fly' }),
  eagleLaughing: animal('eagle', 130, { pose: 'fly', face: 'happy' }),
};
