import { card, carFromAbove, fill, melt, rect, steps, word } from '#draw';

/** The numbers of the spaces from left to right. They stand on their heads. */
const NUMBERS = [91, 90, 89, 88];
const BAY = 122;

export const pictures = {
  // bt1 and bt2 have their recipes in LevelSorn17_93.pictures.ts.
  bays: card(
    melt(
      rect(500, 290, '#CBD3DC'),
      ...steps(-2, 3).map((i) => rect(7, 200, 'white').at(i * BAY, -42)),
      rect(494, 7, 'white').at(0, -140),
      ...NUMBERS.map((number, i) =>
        word(String(number), 62, { colour: 'ink' })
          .turn(180)
          .at((i - 1.5) * BAY, -70),
      ),
    ),
  ),
  car: carFromAbove(190, { colour: 'red' }).turn(180),
  /** The arrow on the roadway. */
  arrow: fill('M-70 -9H30V-26L70 0L30 26V9H-70Z', 'white').plain(),
};
