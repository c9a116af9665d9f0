import {
  browBand,
  bubble,
  type Face,
  group,
  melt,
  oval,
  person,
  placeCard,
  rect,
  states,
  stroke,
  wearing,
  withFace,
} from '#draw';

/** The x and the top of each of the five peaks. */
const PEAKS = [
  [-158, 40],
  [-82, 130],
  [0, 175],
  [82, 140],
  [158, 60],
] as const;
const FOOT = -200;

const mountain = (face: Face) =>
  withFace(
    melt(
      ...PEAKS.map(([x, top]) => rect(92, top - FOOT, 'tan', 44).at(x, (top + FOOT) / 2)),
      ...PEAKS.map(([x, top]) => oval(64, 34, 'lime').at(x, top - 22)),
      rect(430, 190, 'tan', 40).at(0, FOOT + 95),
      ...[-150, -40, 80, 165].map((x) =>
        oval(70, 22, 'wood')
          .at(x, FOOT + 50 + (x % 3) * 14)
          .fade(0.35),
      ),
    ),
    face,
    { width: 190 },
  );

const monkey = wearing(browBand('gold', 'red'));
const head = (face: Face) =>
  group(
    monkey(person('monkey', 380, { face, only: 'head' }))
      .centre()
      .ink(),
    ...[-84, 84].map((x) => oval(62, 38, 'wood').ink().at(x, -84)),
  );

export const pictures = {
  desert: placeCard('desert', { ground: 0.4, colouring: 'evening' }),
  body: oval(320, 80, 'wood'),
  tail: stroke('M-30 70Q30 60 20 10Q12 -40 44 -42Q70 -38 52 -14', 18, 'wood'),
  ...states({ mountain: mountain('smug'), mountainStartled: mountain('shock'), mountainSquashed: mountain('strain') }),
  ...states({ head: head('sad'), headStraining: head('strain') }),
  /** "Is that all your strength?" */
  mocking: bubble('就这点力气？', 'middle'),
  /** "Whoa, that was close!" */
  shaken: bubble('好险，差点飞了！', 'middle'),
  /** "Now it's my turn to sit on you!" */
  myTurn: bubble('这回换我压着你！', 'middle'),
  monkeyFree: monkey(person('monkey', 430, { face: 'happy', pose: 'cheer' })),
  monkeyEnthroned: monkey(person('monkey', 330, { face: 'smug', pose: 'sit' })),
};
