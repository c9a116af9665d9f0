/*
 * Draws a father dressed as a tree, his daughter, a butterfly, a dog and the umbrellas for a level
 * in which blue and yellow make green. The scene looks the entries of `pictures` up by their keys,
 * so a key can only change together with the string there. Entries wrapped in one `states` call
 * are the faces and poses that a single figure switches between.
 */
import {
  animal,
  bubble,
  type Colour,
  draw,
  type Face,
  fill,
  group,
  lighter,
  melt,
  oval,
  type PersonOptions,
  person,
  placeCard,
  states,
  stroke,
  umbrella,
} from '#draw';

/** An umbrella, in three colours that differ in nothing else. */
const shade = (colour: Colour) => umbrella(190, 230, { colour, second: lighter(colour) });

/** A man in a tree's trunk of cardboard, with a twig in each hand. */
function tree(face: Face) {
  const reach = { left: [-74, 12], right: [74, 12] } as const;
  // Both drawings of him below share these options, so that the second head falls exactly on the
  // first.
  const options = { face, reach, clothes: 'jumper', colour: 'wood', second: 'wood' } as const;
  const figure = person('dad', 350, { ...options, hold: draw('🌿', 70), holdLeft: draw('🌿', 70) });
  const trunk = melt(
    fill(
      'M-44 -92Q-34 0 -50 50Q-60 76 -92 88L-40 84L-20 94L2 82L30 94L46 82L92 88Q60 76 50 50Q34 0 44 -92Z',
      'wood',
      8,
    ),
    stroke('M-22 -60Q-14 -20 -24 30M24 -66Q16 -30 22 -14M26 30Q24 50 34 62M-4 -70V-40', 5, 'bark'),
    oval(26, 34, 'bark').at(8, -14),
    oval(12, 18, 'wood').at(8, -14),
  );
  // The order is that of the layers: the whole man, the trunk over his body, then his head once
  // more so that the trunk can't cover it.
  return group(figure.ink(), trunk.at(0, -88).ink(), person('dad', 350, { ...options, only: 'head' }).ink());
}
/**
 * The options come last, so a caller may replace the outstretched right hand. The cheering girl is
 * drawn without this helper, and so has a pose but no `reach`.
 */
const daughter = (options: PersonOptions) => person('girl', 270, { reach: { right: [64, 0] }, ...options });

export const pictures = {
  stage: placeCard('stage'),
  ...states({
    butterfly: animal('butterfly', 100, { face: 'smile' }),
    butterflyStartled: animal('butterfly', 100, { pose: 'fly', face: 'shock' }),
  }),
  ...states({
    man: tree('worry'),
    dadObjecting: tree('shock'),
    dadProud: tree('happy'),
  }),
  ...states({
    girl: daughter({ face: 'smile' }),
    girlObjecting: daughter({ face: 'pout' }),
    girlCheering: person('girl', 270, { pose: 'cheer', face: 'happy' }),
  }),
  ...states({
    dog: animal('dog', 130, { pose: 'walk' }),
    dogSniffing: animal('dog', 130, { face: 'puzzled' }),
  }),
  /** "But mine is yellow!" */
  objection: bubble('我这把是黄的呀！', 'right'),
  yellow: shade('yellow'),
  blue: shade('blue'),
  green: shade('green'),
};
