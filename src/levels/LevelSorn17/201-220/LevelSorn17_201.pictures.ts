import { animal, bubble, type Colour, hearts, line, melt, person, placeCard, states } from '#draw';

/** The units that a ladder leans to the right for each unit of its height. */
const LEAN = 0.2;

/** A leaning ladder with its rungs evenly spread, so that several of them join up. */
function ladder(height: number, rungs: number, colour: Colour) {
  const across = (x: number, y: number) => [x + LEAN * y, y] as const;
  const rail = (x: number) => line([across(x, -height / 2), across(x, height / 2)], 12, colour);
  const rung = (y: number) => line([across(-26, y), across(26, y)], 9, colour);
  const heights = Array.from({ length: rungs }, (_, i) => ((i + 0.5) / rungs - 0.5) * height);
  return melt(...heights.map(rung), rail(-28), rail(28));
}

export const pictures = {
  yard: placeCard('brickYard', { ground: 0.2 }),
  stair1: ladder(270, 6, 'amber'),
  stair2: ladder(208, 5, 'cyan'),
  stair3: ladder(140, 3, 'lime'),
  ...states({
    catWorried: animal('cat', 105, { pose: 'sit', face: 'worry' }),
    catCrying: animal('cat', 105, { pose: 'sit', face: 'cry' }),
    catHappy: animal('cat', 105, { pose: 'sit', face: 'happy' }).hovering(),
  }),
  ...states({
    workerThinking: person('worker', 340, { pose: 'think', face: 'puzzled' }),
    workerHopeful: person('worker', 340, { pose: 'clasp', face: 'wow' }).flip(),
    workerDespairing: person('worker', 340, { pose: 'coverEyes', face: 'worry' }),
    workerCatching: person('worker', 340, { pose: 'lift', face: 'happy', look: 'left' }),
    workerHugging: person('worker', 340, {
      pose: 'carry',
      face: 'love',
      hold: animal('cat', 105, { pose: 'sit', face: 'happy' }),
    }),
  }),
  /** "That one doesn't reach!" */
  tooShort: bubble('这架够不着呀！', 'right'),
  /** "There's a piece missing in between!" */
  gap: bubble('中间还缺一截！', 'right'),
  /** "The ladder can fly. I can't!" */
  afloat: bubble('梯子会飞，我不会！', 'right'),
  /** "It has grown! More of that!" */
  longer: bubble('变长啦！\n再长点！', 'right'),
  /** "Again!" */
  again: bubble('再来一次！', 'right'),
  hearts: hearts(90),
};
