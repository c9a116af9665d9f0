import {
  type Art,
  animal,
  bubble,
  card,
  coin,
  dizzyStars,
  draw,
  type Face,
  group,
  hammer,
  magnifier,
  oval,
  person,
  place,
  rect,
  states,
  word,
} from '#draw';

/** A piggy bank, with a slot for coins in its head. */
function piggyBank(face: Face) {
  const pig = animal('pig', 290, { pose: 'sit', face });
  return group(
    pig.ink(),
    rect(56, 12, 'ink', 6)
      .plain()
      .at(pig.spot('head')[0], pig.spot('head')[1] + 58),
  );
}

/** What the lens shows inside a piggy bank, in the shape of the band round its belly. */
const inside = (...things: readonly Art[]) =>
  group(
    oval(200, 124, 'night'),
    ...[
      [-60, -20],
      [40, -34],
      [60, 20],
      [-40, 34],
    ].map(([x, y]) => coin(48).at(x!, y!)),
    ...things,
  );

export const pictures = {
  wall: card(place('livingRoom', 2600, 820, { ground: 0.42, colouring: 'mint' })),
  ...states({
    owner: person('grandma', 460, { face: 'worry', pose: 'coverMouth' }),
    ownerHappy: person('grandma', 460, { face: 'happy', pose: 'cheer' }),
  }),
  ...states({ girl: piggyBank('smile'), pigGiggling: piggyBank('happy') }),
  /** The knitted band round a piggy bank: "luck". */
  clothe: group(oval(200, 124, 'red'), word('福', 72, { colour: 'yellow' })),
  coins: inside(),
  coinsAndRing: inside(draw('💍', 54).at(-12, 2)),
  ...states({
    hammer: hammer(140),
    /** "Ow! They're made of iron!" */
    hammerDizzy: group(hammer(140), dizzyStars(110).at(0, 66), bubble('铁打的猪！', 'left').at(118, 66)),
  }),
  ring: draw('💍', 110),
  /** A set of false teeth. */
  teeth: group(
    ...[1, -1].map((side) =>
      group(
        rect(112, 34, 'rose', 16).at(0, 26 * side),
        ...[-40, -20, 0, 20, 40].map((x) => rect(20, 24, 'white', 6).at(x, 12 * side)),
      ).ink(),
    ),
  ),
  /** "So that's where my false teeth are!" */
  teethFound: bubble('我的假牙也在！'),
  /** The piggy bank: "So that's why I had toothache!" */
  toothache: bubble('难怪我老牙疼！', 'middle'),
  magnifier: magnifier(118),
  /** "I can't talk, there's a draught in my mouth!" */
  mumble: bubble('嘴巴漏风，说不清'),
  /** Coins. */
  rattle: bubble('哗啦啦', 'middle'),
  /** Something finer than coins. */
  jingle: bubble('叮铃铃', 'middle', 'lemon'),
  /** "That's the one! Keep shaking!" */
  request: bubble('就是它，多摇摇！'),
};
