/*
 * Draws a rainy street with a smoking car, a shivering man, a woman in two tempers and soaked, and
 * a frog under a leaf. Pictures that stand for one figure or thing in different conditions share a
 * states call, and repeated parts are constants above the export, so that a change reaches each
 * picture using them.
 */
import {
  animal,
  bubble,
  bust,
  car,
  chilled,
  group,
  lilyPad,
  person,
  placeCard,
  rain,
  rect,
  row,
  smoke,
  states,
  umbrella,
} from '#draw';

/**
 * Shared by both cars, of which only car1 has the driver. At x 165 the smoke rises at the end of a
 * car 330 wide.
 */
const brokenDown = smoke(90, { colour: 'silver' }).at(165, 85);
const driver = bust('lady', 96, { face: 'worry' });
const hers = umbrella(190, 200, { colour: 'yellow', second: 'orange' });
const sheltered = person('man', 300, {
  face: 'happy',
  reach: { right: [58, 6] },
  hold: umbrella(230, 240, { colour: 'yellow', second: 'orange' }).pin('grip'),
});

/**
 * The man's umbrella is drawn separately from the loose one, larger but in the same yellow and
 * orange, so recolour both.
 */
export const pictures = {
  customIcon: row([person('man', 300), person('singer', 300, { extra: ['sunglasses'] })], 60),
  street: placeCard('street', { ground: 0.6, colouring: 'evening' }),
  ...states({
    car1: group(car(330, { content: driver.at(20, 10) }), brokenDown),
    car2: group(car(330), brokenDown),
  }),
  girl2: person('lady', 270, { face: 'love' }),
  ...states({
    girl1_1: person('singer', 330, { face: 'smug', pose: 'hips', extra: ['sunglasses'] }),
    girl1_2: person('singer', 330, { face: 'angry', pose: 'fold' }),
    beautySoaked: person('singer', 330, { face: 'sneeze', pose: 'fold', lean: -4 }),
  }),
  umbrella: hers,
  ...states({ man1: chilled('man', 300), man2: sheltered }),
  rain: rain(480, 735),
  /** A frog under a leaf. */
  frog: group(
    rect(7, 120, 'meadowDeep').ink().at(44, 20),
    animal('frog', 110, { face: 'love' }).ink().at(0, -30),
    lilyPad(150, 46).ink().at(20, 84),
  ),
  /** The frog: "Share mine?" */
  shareMine: bubble('挤一挤？', 'right'),
  /** "Do I know you?" */
  rebuff: bubble('你谁呀？', 'right'),
  /** "Oh, all right…" */
  givingIn: bubble('行、\n行吧……', 'middle'),
  /** "Let me carry it!" */
  letMe: bubble('伞给我，我来撑', 'left'),
  /** "She'd get soaked without an umbrella!" */
  soaked: bubble('没伞，她会淋湿的', 'left'),
};
