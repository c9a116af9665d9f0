import {
  animal,
  bubble,
  bush,
  type Colour,
  draw,
  group,
  lighter,
  type PersonOptions,
  person,
  placeCard,
  states,
  umbrella,
} from '#draw';

/** An umbrella, in three colours that differ in nothing else. */
const shade = (colour: Colour) => umbrella(190, 230, { colour, second: lighter(colour) });

/** A photographer who has a hand on either side of his camera. */
const photographer = (options: PersonOptions) =>
  group(person('grandpa', 330, { reach: { left: [-40, 4], right: [40, 4] }, ...options }), draw('📷', 92).at(0, 6));
const granddaughter = (options: PersonOptions) => person('girl', 270, { reach: { right: [64, 0] }, ...options });

export const pictures = {
  forest: placeCard('forest', { ground: 0.46 }),
  ...states({
    butterfly: animal('butterfly', 100, { face: 'smile' }),
    butterflyStartled: animal('butterfly', 100, { pose: 'fly', face: 'shock' }),
  }),
  ...states({
    man: photographer({ face: 'worry' }),
    grandpaHushing: person('grandpa', 330, { pose: 'coverMouth', face: 'shock' }),
    grandpaDelighted: photographer({ face: 'wow' }),
  }),
  bush: bush(250),
  ...states({
    girl: granddaughter({ face: 'smile' }),
    girlObjecting: granddaughter({ face: 'pout' }),
    girlCheering: person('girl', 270, { pose: 'cheer', face: 'happy' }),
  }),
  /** "But mine is yellow!" */
  objection: bubble('我这把是黄的呀！', 'right'),
  yellow: shade('yellow'),
  blue: shade('blue'),
  green: shade('green'),
};
