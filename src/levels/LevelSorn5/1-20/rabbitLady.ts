/** The rabbit ladies of several levels, in dresses with different patterns. */
import { type Art, type Colour, group, oval, type PersonOptions, person, type Who } from '#draw';

/** The height of a rabbit lady without her ears, in units. */
const HEIGHT = 330;

/** Somebody with things sewn onto the clothes, behind what the hands hold. */
export const sewn = (who: Who, options: PersonOptions, ...sewnOn: Art[]) =>
  group(
    person(who, HEIGHT, options).ink(),
    ...sewnOn.map((art) => art.plain()),
    ...(options.hold ? [person(who, HEIGHT, { ...options, only: 'held' }).ink()] : []),
  );

/** A rabbit in a dress, with something sewn onto the dress. `sewnOn` is placed from the middle of the figure. */
export const rabbitLady = (colour: Colour, options: PersonOptions, ...sewnOn: Art[]) =>
  sewn('rabbit', { clothes: 'dress', colour, ...options }, ...sewnOn);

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
