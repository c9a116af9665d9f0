import {
  animal,
  bigFace,
  bubble,
  type Colour,
  card,
  door,
  draw,
  frame,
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
  /** The bear looks out of the gable window, which he fills, and his heart rises from the chimney. */
  heart: frame(
    330,
    400,
    oval(156, 156, 'white'),
    oval(136, 136, '#5B4A63'),
    bigFace('bear', 108, { face: 'happy' }).centre().at(0, -6),
    rect(176, 18, 'white', 6).at(0, -74),
    ...[-44, 44].map((x) => oval(36, 28, 'wood').at(x, -66)),
    draw('❤️', 80).at(120, 150),
  ),
  /** The mouse that lives there: "Hello, lodger!" */
  owner: group(animal('mouse', 130, { face: 'happy' }).ink(), bubble('欢迎房客！', 'middle').at(0, 108)),
  ...states({ man: bear({ face: 'puzzled' }), bearSighing: bear({ face: 'pout', pose: 'shrug' }) }),
  /** "Only a paw fits in." */
  tooSmall: bubble('只塞得进一只脚', 'left'),
};
