import {
  animal,
  bubble,
  bust,
  card,
  draw,
  fill,
  group,
  oval,
  type PersonOptions,
  person,
  place,
  rect,
  states,
  steps,
  stroke,
  wardrobe,
  zzz,
} from '#draw';

const girl = (options: PersonOptions) => person('mum', 380, options);

/** A long striped scarf with fringes, lying level. */
const scarf = group(
  rect(180, 46, 'red', 12),
  ...steps(-58, 70, 38).map((x) => rect(20, 46, 'white').at(x, 0)),
  ...[-16, -5, 6, 17].map((y) => rect(26, 6, 'red', 3).at(98, y)),
);

export const pictures = {
  walls: card(place('room', 2600, 820, { colouring: 'lilac', ground: 0.4 })),
  wardrobe: wardrobe(270, { open: true }),
  ...states({
    girl: girl({ face: 'calm', pose: 'hips' }),
    girlGiggling: girl({ face: 'happy', pose: 'coverMouth' }),
  }),
  clothes1: draw('🧥', 150),
  clothes2: draw('🧤', 96),
  /** A woolly hat. */
  clothes3: group(
    fill('M-56 20Q-56 -56 0 -56Q56 -56 56 20Z', 'blue'),
    rect(126, 34, 'white', 16).at(0, -26),
    oval(36, 36, 'white').at(0, 60),
  ),
  clothes4: draw('🥾', 110),
  clothes5: scarf,
  /** A cat that has rolled itself up to look like a fur collar. */
  ...states({
    collar: group(
      stroke('M-54 34Q-64 -30 0 -30Q64 -30 54 34', 50, 'amber').ink(),
      ...[-58, -34, 0, 34, 58].map((x) =>
        stroke(`M${0.74 * x} ${Math.abs(x) / 3 - 16}L${1.22 * x} ${Math.abs(x) / 3 - 42}`, 9, 'wood').plain(),
      ),
    ),
    collarAwake: animal('cat', 130, { face: 'shock' }),
  }),
  /** "Miaow? I'm no fur collar!" */
  noCollar: bubble('喵？我可\n不是毛领！', 'middle'),
  ...states({
    man: person('dad', 380, { face: 'smug', clothes: 'coat' }),
    manSurprised: person('dad', 380, { face: 'freeze', clothes: 'coat', pose: 'fold' }),
  }),
  /** The cat, fast asleep in the woolly hat. */
  catInHat: group(
    bust('cat', 108, { face: 'sleep' }).at(0, 40).ink(),
    group(fill('M-70 -14Q-70 66 0 66Q70 66 70 -14Z', 'blue'), rect(156, 36, 'white', 17).at(0, 10))
      .at(0, -14)
      .ink(),
    zzz(60).at(78, 60),
  ),
  /** "I'm the sixth!" */
  meToo: bubble('我是第六样！'),
};
