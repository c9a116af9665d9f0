import { animal, bubble, card, carFromAbove, fill, group, melt, oval, rect, states, steps, stroke, word } from '#draw';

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
          .at((i - 1.5) * BAY, -98),
      ),
    ),
  ),
  car: group(
    carFromAbove(190, { colour: 'red' }).turn(180).ink(),
    oval(54, 54, 'white').ink().at(0, 2),
    word('7', 42).at(0, 2),
  ),
  /** The car: "That's my racing number!" */
  raceNumber: bubble('那是我的赛车号！', 'left'),
  ...states({
    catSmug: animal('cat', 112, { face: 'smug', pose: 'sit' }).turn(180),
    catWoken: animal('cat', 112, { face: 'angry', pose: 'sit' }).turn(180),
    // Curls out from under the back of the car.
    catTail: group(stroke('M0 -40C0 -85 -14 -98 -34 -90', 13, 'orange')),
  }),
  /** A miaow, upside down. */
  miaow: word('喵？', 60).turn(180),
  /** The cat: "Who drove off with my roof?" */
  complaint: bubble('谁把我的屋顶\n开走了？', 'right'),
  /** The cat: "Then I'll live upstairs!" */
  upstairs: bubble('那我住楼上！', 'top'),
  /** The arrow on the roadway. */
  arrow: fill('M-70 -9H30V-26L70 0L30 26V9H-70Z', 'white').plain(),
};
