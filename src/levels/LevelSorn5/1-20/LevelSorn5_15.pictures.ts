import {
  animal,
  bubble,
  bush,
  type Colour,
  darker,
  draw,
  fill,
  group,
  log,
  melt,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
} from '#draw';

/** A sun hat, in three colours that differ in nothing else. */
const hat = (colour: Colour) =>
  melt(
    fill('M-56 22Q-58 -56 0 -58Q58 -56 56 22Z', colour),
    rect(114, 18, darker(colour, 0.25), 4).at(0, -8),
    fill('M-92 32Q-86 10 0 12Q86 10 92 32Q50 44 0 40Q-50 44 -92 32Z', colour, 6),
  );

const photographer = (options: PersonOptions) => person('man', 330, options);
const hiker = (options: PersonOptions) => person('clerk', 360, { extra: ['badge'], ...options });

export const pictures = {
  forest: placeCard('forest', { ground: 0.46 }),
  ...states({
    bird: animal('sparrow', 110, { pose: 'sit', face: 'happy', colour: 'red' }),
    birdStartled: animal('sparrow', 110, { pose: 'fly', face: 'shock', colour: 'red' }),
  }),
  bough: log(270),
  ...states({
    man: photographer({ pose: 'give', face: 'worry', hold: draw('📷', 92) }),
    manEmbarrassed: photographer({ pose: 'coverMouth', face: 'scared' }),
    manDelighted: photographer({ pose: 'give', face: 'happy', hold: draw('📸', 92) }),
  }),
  bush: group(bush(250)),
  ...states({
    girl: hiker({ pose: 'hips', face: 'smile' }),
    womanObjecting: hiker({ pose: 'hips', face: 'pout' }),
  }),
  /** "I won't take it off!" */
  refusal: bubble('我可不摘！', 'right'),
  yellow: hat('yellow'),
  blue: hat('blue'),
  green: hat('green'),
};
