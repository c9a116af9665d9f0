import {
  type Art,
  bubble,
  cloud,
  type Face,
  fill,
  group,
  person,
  placeCard,
  rain,
  row,
  states,
  stroke,
  umbrella,
  withFace,
} from '#draw';

const HEIGHT = 310;
const girl = (face: Face, hold?: Art) =>
  person('lady', HEIGHT, { face, ...(hold && { hold: hold.ink().turn(-11), reach: { right: [62, -8] } }) });
/** He holds his umbrella on her side in the end. */
const man = (face: Face, holdLeft: Art) => person('man', HEIGHT, { face, holdLeft, reach: { left: [-64, -8] } });
const hers = umbrella(180, 274, { colour: 'pink' });
const insideOut = group(
  stroke('M0 0V206', 7, 'bark'),
  fill('M-90 -66Q-45 -40 0 -62Q45 -40 90 -66Q70 26 0 30Q-70 26 -90 -66Z', 'pink'),
).withSpots({ grip: [0, -186] });
const his = { colour: 'navy', second: 'sky' } as const;

export const pictures = {
  customIcon: row([person('man', 300), person('lady', 300)], 60),
  park: placeCard('park', { ground: 0.5, colouring: 'evening' }),
  rain: rain(480, 400),
  /** A passer-by who likes the rain. */
  ...states({
    girl1: person('auntie', 260, { clothes: 'coat', colour: 'yellow', second: 'teal', face: 'happy', pose: 'hips' }),
    auntieSqueezes: person('auntie', 260, {
      clothes: 'coat',
      colour: 'yellow',
      second: 'teal',
      face: 'wink',
      pose: 'cheeks',
    }),
  }),
  /** "Move up a bit!" */
  squeezeIn: bubble('挤一挤嘛！', 'right'),
  ...states({
    girl2_1: girl('calm', hers),
    girl2_2: girl('cry', insideOut),
    girl2_3: girl('love'),
  }),
  ...states({
    man1: man('shy', umbrella(170, 274, his).ink().turn(11)),
    man2: man('happy', umbrella(395, 480, his).ink().turn(-19)),
  }),
  /** "Thanks, I've got one." */
  hasOne: bubble('谢谢，我有伞', 'right'),
  /** "One gust won't turn it inside out!" */
  oneGust: bubble('一阵风可吹不翻！', 'right'),
  /** A small cloud that blows to the left. */
  gust: group(
    withFace(cloud(112, 'ice'), 'whistle', { width: 62 }),
    stroke('M-64 -12H-88M-66 4H-98M-64 20H-84', 6, 'sky'),
  ),
};
