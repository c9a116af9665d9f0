import { type Art, bubble, darker, fill, group, melt, oval, person, placeCard, states, stroke, word } from '#draw';

/** The Mountain of the Five Elements: five peaks like five fingers. */
const fivePeaks = group(
  melt(
    fill(
      'M-120 110C-118 50 -112 4 -96 -18C-86 -34 -76 -30 -70 -10C-66 -50 -58 -84 -44 -84C-32 -84 -26 -64 -23 -42C-18 -86 -10 -112 4 -112C18 -112 23 -84 26 -50C32 -76 40 -90 52 -88C64 -86 68 -52 70 -24C76 -42 88 -44 96 -26C112 4 118 50 120 110Q0 122 -120 110Z',
      '#9488B0',
    ),
    ...['M-70 -10Q-73 4 -70 16', 'M-23 -42Q-27 -24 -24 -10', 'M26 -50Q23 -28 26 -10', 'M70 -24Q67 0 70 16'].map((d) =>
      stroke(d, 7, darker('#9488B0', 0.35)),
    ),
    // Snow on the three highest peaks, and woods at the foot.
    fill('M-60 -58Q-54 -84 -44 -84T-27 -58L-36 -64L-44 -54L-52 -64Z', 'white'),
    fill('M-15 -78Q-8 -112 4 -112T22 -78L13 -86L4 -74L-6 -86Z', 'white'),
    fill('M33 -66Q40 -90 52 -88T66 -60L58 -68L50 -58L42 -70Z', 'white'),
    ...[-104, -80, 84, 106].map((x, i) => fill('M-18 114L0 60L18 114Z', i % 2 ? 'leaf' : 'teal', 4).at(x, 0)),
  )
    .scale(0.8, 0.94)
    .ink(),
  word('五行山', 42, { colour: 'white', weight: 1 }).at(0, -21),
);

/** The monkey under the mountain: only its head and its hands look out. It will be a long wait. */
const trapped = group(
  person('monkey', 204, { only: 'head', face: 'bored' }).centre().at(0, -48).ink(),
  ...[-1, 1].map((side) =>
    oval(38, 28, 'bark')
      .at(side * 62, -92)
      .ink(),
  ),
);

/** With a beard as white and long as the wait was. */
const bearded = (monkey: Art, length: number) =>
  group(
    monkey.ink(),
    // It hangs from the cheeks, below a moustache.
    melt(
      fill('M-50 -12Q-30 2 0 2T50 -12Q56 36 34 60L28 48L14 84L4 62L-10 92L-16 62L-32 72Q-58 36 -50 -12Z', 'white', 4),
      fill('M0 -8Q-20 -22 -44 0Q-20 14 0 0Q20 14 44 0Q20 -22 0 -8Z', 'smoke', 4),
    )
      .scale(1, length)
      .ink()
      .at(...monkey.spot('mouth'))
      .at(0, 5 - 14 * length),
  );

export const pictures = {
  desert: placeCard('desert', { ground: 0.4 }),
  cloud: melt(oval(250, 56, 'white'), ...[-85, -30, 30, 85].map((x, i) => oval(84, 76, 'white').at(x, i % 3 ? -8 : 2))),
  mountain: fivePeaks,
  ...states({
    orang_utan_1: person('monkey', 204, { pose: 'sit' }),
    monkeyTeasing: person('monkey', 204, {
      pose: 'sit',
      face: 'yum',
      tilt: 14,
      reach: { left: [-70, 0], right: [70, 0] },
    }),
    orang_utan_2: trapped,
    monkeyOld: bearded(person('monkey', 204, { pose: 'sit', face: 'happy' }), 1.1),
    oldTrapped: bearded(trapped, 0.62),
    monkeyLaughing: person('monkey', 204, { pose: 'sit', face: 'happy' }),
  }),
  /** The trapped monkey calls for its master. */
  years: word('五百年后', 50),
  /** "Is my master stuck in traffic?" */
  jam: bubble('师父堵车了？', 'middle'),
  cryForHelp: bubble('师父……', 'middle'),
};
