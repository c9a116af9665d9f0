import {
  type Art,
  type Colour,
  draw,
  group,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  stroke,
} from '#draw';

/** The height of a rabbit lady without her ears, in units. */
const HEIGHT = 330;

/** A rabbit in a dress, with something sewn onto the dress. `sewnOn` is placed from the middle of the figure. */
export const rabbitLady = (colour: Colour, options: PersonOptions, ...sewnOn: Art[]) =>
  group(person('rabbit', HEIGHT, { clothes: 'dress', colour, ...options }).ink(), ...sewnOn.map((art) => art.plain()));

const dots = [
  [-14, -34],
  [16, -44],
  [-34, -72],
  [2, -68],
  [34, -78],
  [-18, -94],
  [20, -98],
].map(([x, y]) => oval(15, 15, 'white').at(x!, y!));

/** The rabbit whose favourite dress has polka dots. */
export const dottedRabbit = (options: PersonOptions) => rabbitLady('rose', options, ...dots);
/** The picture of her that several levels share. */
export const warmRabbit = dottedRabbit({ pose: 'back', face: 'happy' });

/** A thing that has frozen into a block of ice. */
const frozen = (thing: Art) =>
  group(
    thing.ink(),
    rect(126, 130, 'ice', 14).fade(0.55),
    stroke('M-44 -46L-20 -22M-44 -20L-34 -10', 7, 'white').plain(),
  );

const scarf = draw('🧣', 112);
const doughnut = draw('🍩', 108);
const bottle = melt(
  rect(84, 104, 'orange', 22).at(0, -8),
  rect(34, 26, 'orange', 6).at(0, 48),
  rect(44, 14, 'coal', 5).at(0, 62),
  ...[-32, -10, 12].map((y) => rect(50, 7, 'amber', 3).at(0, y)),
).centre();

export const pictures = {
  snow: placeCard('snow', { ground: 0.45 }),
  ...states({
    girl2: warmRabbit,
    girl1: dottedRabbit({ pose: 'back', face: 'freeze' }),
    girlThawing: dottedRabbit({ pose: 'back', face: 'worry' }),
    girlRecovering: dottedRabbit({ pose: 'back', face: 'smile' }),
  }),
  ...states({ scarf, scarfFrozen: frozen(scarf) }),
  /** The hot-water bottle. */
  ...states({ hotwate: bottle, bottleFrozen: frozen(bottle) }),
  ...states({ doughnut, doughnutFrozen: frozen(doughnut) }),
};
