import { bubble, card, darker, fill, group, melt, oval, person, place, states, stroke, word } from '#draw';

/** The Mountain of the Five Elements: five peaks like five fingers. */
const fivePeaks = group(
  melt(
    fill(
      'M-120 110C-118 50 -112 4 -96 -18C-86 -34 -76 -30 -70 -10C-66 -50 -58 -84 -44 -84C-32 -84 -26 -64 -23 -42C-18 -86 -10 -112 4 -112C18 -112 23 -84 26 -50C32 -76 40 -90 52 -88C64 -86 68 -52 70 -24C76 -42 88 -44 96 -26C112 4 118 50 120 110Q0 122 -120 110Z',
      'leaf',
    ),
    ...['M-70 -10Q-73 4 -70 16', 'M-23 -42Q-27 -24 -24 -10', 'M26 -50Q23 -28 26 -10', 'M70 -24Q67 0 70 16'].map((d) =>
      stroke(d, 7, darker('leaf', 0.35)),
    ),
  )
    .scale(0.9, 0.94)
    .ink(),
  word('五行山', 42, { colour: 'white', weight: 1 }).at(0, -21),
);

/** The monkey under the mountain: only its head and its hands look out. */
const trapped = group(
  person('monkey', 200, { only: 'head', face: 'cry' }).centre().at(0, -46).ink(),
  ...[-1, 1].map((side) =>
    oval(40, 30, 'bark')
      .at(side * 78, -78)
      .ink(),
  ),
);

export const pictures = {
  hills: card(place('hills', 510, 690, 0.62)),
  mountain: fivePeaks,
  ...states({
    orang_utan_1: person('monkey', 200),
    orang_utan_2: trapped,
    monkeyLaughing: person('monkey', 200, { face: 'happy', pose: 'hips' }),
  }),
  /** The trapped monkey calls for its master. */
  cryForHelp: bubble('师父……', 'middle'),
};
