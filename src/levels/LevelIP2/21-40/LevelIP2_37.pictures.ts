import { type AnimalOptions, animal, bubble, draw, group, placeCard, speedLines, states } from '#draw';

const fast = (options: AnimalOptions) => animal('horse', 300, { colour: 'wood', second: 'coal', ...options }).flip();
const slow = (options: AnimalOptions) => animal('pony', 250, { colour: 'paper', second: 'tan', ...options }).flip();

export const pictures = {
  track: placeCard('raceTrack', { ground: 0.6 }),
  ...states({
    rainbowdash: fast({ face: 'happy' }),
    fastPuzzled: fast({ face: 'puzzled' }),
    /** The fast pony at a gallop, with the slow one on its back. */
    other: group(
      speedLines(170, 150).flip().at(-195, 0),
      fast({ pose: 'walk', face: 'happy' }).ink(),
      slow({ pose: 'lie', face: 'love' }).scale(0.75).ink().at(-58, 85),
    ),
    /** A dead heat: a cup for each. */
    finished: group(
      fast({ face: 'happy' }).ink(),
      slow({ pose: 'lie', face: 'smug' }).scale(0.75).ink().at(-58, 85),
      draw('🏆', 80).at(-58, 205),
      draw('🏆', 80).at(75, 190),
    ),
  }),
  ...states({
    fluttershy: slow({ pose: 'lie', face: 'bored' }),
    slowYawning: slow({ pose: 'lie', face: 'yawn' }),
  }),
  ...states({
    /** "One finger won't lift me." */
    heavy: bubble('一根手指？可抬不动我', 'middle'),
    /** "Down again already? I'm not running by myself!" */
    setDown: bubble('怎么又放下啦？我可不自己跑', 'middle'),
  }),
};
