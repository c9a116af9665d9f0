import {
  type Art,
  animal,
  bubble,
  type Colour,
  fill,
  flower,
  glass,
  group,
  melt,
  oval,
  placeCard,
  plug,
  rect,
  states,
  table,
  vase,
} from '#draw';

const HEIGHT = 290;

/** The lower ends of the fakes, which their vases hide: a pencil, a plug and a spoon. */
const pencil = melt(rect(26, 44, 'yellow').at(0, -12), fill('M-13 34H13L0 62Z', 'sand'), fill('M-5 51H5L0 62Z', 'ink'));
const mainsPlug = plug(66).turn(180).at(0, -28);
const spoon = melt(
  rect(12, 30, 'silver').at(0, -4),
  oval(40, 50, 'silver').at(0, -37),
  oval(10, 22, 'white').at(-7, -35),
);

/** A fake flower that ends in `end`: smiling under the first key, laughing under the second. */
const fake = (key: string, laughingKey: string, colour: Colour, petals: number, end: Art) =>
  states({
    [key]: group(flower(HEIGHT, colour, { petals }), end),
    [laughingKey]: group(flower(HEIGHT, colour, { petals, mood: 'beams' }), end),
  });

/** The real flower, which has shed one of its eight petals. */
const real = (height: number, mood: 'smiles' | 'beams' | 'wilts' = 'smiles') =>
  flower(height, 'pink', { petals: 7, mood });

const shedPetal = fill('M-22 4Q-4 -18 16 -9Q26 0 16 8Q0 14 -22 4Z', 'pink').at(-72, -318);

export const pictures = {
  shop: placeCard('shop', {}, table(500, 130).at(0, -242), shedPetal),
  // The first number of a key counts the vases from the left.
  ...fake('flower_1_1', 'pencilLaughing', 'red', 7, pencil),
  ...states({ flower_2_1: real(HEIGHT), flower_2_3: real(HEIGHT, 'wilts') }),
  flowerWatered: group(real(225, 'beams'), glass(95, { level: 0.8 }).at(0, 41)),
  ...fake('flower_3_1', 'plugLaughing', 'cyan', 6, mainsPlug),
  ...fake('flower_4_1', 'spoonLaughing', 'orange', 9, spoon),
  flower_1_2: vase(150, { colour: 'teal' }),
  flower_2_2: vase(150, { colour: 'blue' }),
  flower_3_2: vase(150, { colour: 'amber' }),
  flower_4_2: vase(150, { colour: 'purple' }),
  /** "Ugh, plastic!" */
  yuck: bubble('呸，塑料的！', 'right'),
  ...states({
    bee: animal('bee', 110, { pose: 'fly', face: 'love' }),
    beeDizzy: animal('bee', 110, { pose: 'fly2', face: 'dizzy' }),
    beeShocked: animal('bee', 110, { pose: 'fly', face: 'shock' }),
    beeKissing: animal('bee', 110, { pose: 'fly2', face: 'kiss' }),
    beeDisgusted: animal('bee', 110, { pose: 'fly', face: 'sick' }),
  }),
};
