import {
  animal,
  bigFace,
  bubble,
  type Colour,
  card,
  door,
  draw,
  group,
  oval,
  type PersonOptions,
  person,
  place,
  poly,
  rect,
  states,
} from '#draw';

const bear = (options: PersonOptions) => person('bear', 320, options);

/** A house without its door, for which it has room in the middle. */
const cottage = (walls: Colour, roof: Colour) =>
  group(
    rect(34, 90, 'bark').at(120, 350),
    rect(350, 250, walls).at(0, 125),
    poly(
      [
        [-215, 232],
        [215, 232],
        [0, 420],
      ],
      roof,
    ),
    ...[-128, 128].map((x) => rect(58, 70, 'ice', 6).at(x, 140)),
    oval(78, 78, 'ice').at(0, 300),
  );

export const pictures = {
  forest: card(place('forest', 2600, 820, { ground: 0.4 })),
  doorBG1: cottage('lime', 'orange'),
  doorBG2: cottage('lemon', 'red'),
  butterfly: animal('butterfly', 80),
  door1: door(140, 220),
  door2: door(140, 220, { open: true }),
  /** The bear at the gable window. */
  heart: group(draw('❤️', 210), bigFace('bear', 130, { face: 'happy' }).at(0, 6)),
  heartStartled: group(draw('❤️', 210), bigFace('bear', 130, { face: 'shock' }).at(0, 6)),
  /** The mouse that lives there: "This is my house!" */
  owner: group(animal('mouse', 130, { face: 'angry' }).ink(), bubble('这是我家呀！', 'middle').at(0, 108)),
  ...states({ man: bear({ face: 'puzzled' }), bearSighing: bear({ face: 'pout', pose: 'shrug' }) }),
  /** "Only a paw fits in." */
  tooSmall: bubble('只塞得进一只脚', 'left'),
};
