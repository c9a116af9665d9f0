import { animal, beam, bubble, draw, group, line, melt, oval, person, placeCard, states, sun } from '#draw';

/** A footprint with three toes that points to the right. */
const footprint = melt(oval(34, 20, 'stone'), ...[-11, 0, 11].map((y) => oval(13, 8, 'stone').at(21, y))).plain();
/** The way of the alien, which ends where he stands. */
const footprints = [
  [-190, -290],
  [-140, -318],
  [-85, -296],
  [-32, -322],
  [22, -296],
  [74, -316],
  [100, -286],
] as const;

const alien = person('man', 230, {
  face: 'happy',
  pose: 'wave',
  skin: 'lime',
  hair: 'none',
  clothes: 'spacesuit',
  colour: 'purple',
});
const [x, y] = alien.spot('top');

/** Two feelers that stick out of a head whose top is at (x, y). */
const feelers = (x: number, y: number) =>
  group(
    ...[-1, 1].map((side) =>
      line(
        [
          [x + 10 * side, y - 12],
          [x + 26 * side, y + 26],
        ],
        6,
        'lime',
      ),
    ),
    ...[-1, 1].map((side) => oval(18, 18, 'yellow').at(x + 26 * side, y + 30)),
  );

/** All that shows of the alien in the dome. */
const pilot = person('man', 230, { only: 'head', face: 'happy', skin: 'lime', hair: 'none' }).centre();
/** The saucer turned level, without the slanting light below it. */
const levelSaucer = draw('🛸', 210).turn(-15).crop(260, 150, 0, 40);

export const pictures = {
  moon: placeCard('moon', { ground: 0.42 }, ...footprints.map(([x, y]) => footprint.at(x, y + 40))),
  planet: draw('🪐', 170),
  ...states({ sun: sun(150, 'happy'), sunSmug: sun(150, 'smug') }),
  stone: draw('🪨', 120),
  light: beam(230, 420),
  /** The alien, with room above him for the saucer's light. */
  man: group(feelers(x, y), alien).pad(0, 40),
  ...states({
    ufo: draw('🛸', 210),
    ufoLevel: levelSaucer,
    ufoManned: group(levelSaucer, group(feelers(0, 48), pilot).scale(0.45).at(0, 55)),
  }),
  /** "You have found me!" */
  greeting: bubble('被你发现啦！', 'right'),
  /** Like those of the alien, but they are a snail's. */
  ...states({
    feelers: feelers(0, 0),
    snail: animal('snail', 110, { face: 'happy', colour: 'lime' }).at(20, 34),
  }),
  /** "I'm only passing by!" */
  passingBy: bubble('我只是路过的！'),
  /** "Give me a lift!" */
  liftToo: bubble('捎我一段呗！', 'right'),
  /** "You can't see me!" */
  taunt: bubble('嘻嘻，看不见我！', 'right'),
};
