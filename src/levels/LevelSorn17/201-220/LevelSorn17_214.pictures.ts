import {
  badge,
  bubble,
  card,
  type Face,
  fill,
  group,
  melt,
  openHand,
  oval,
  person,
  place,
  rect,
  states,
  stroke,
} from '#draw';

const FINGERS = ['thumb', 'index', 'middle', 'ring', 'little'] as const;

const bareHand = openHand(170, { sleeve: 'amber' });
/** A hand from the back, with a nail of this length on each finger. */
const hand = (nail: number) =>
  group(
    bareHand.ink(),
    ...FINGERS.map((finger) => {
      const [x, y] = bareHand.spot(finger);
      return oval(13, nail, 'white')
        .ink('ink', 2)
        .at(x, y - (20 - nail) / 2);
    }),
  );

/** The toes of the foot on the right of the picture, from the big one outwards: x, y and width. */
const TOES = [
  [-36, 58, 32],
  [-8, 62, 22],
  [13, 56, 20],
  [31, 46, 19],
  [46, 32, 18],
] as const;
const foot = (nail: number) =>
  group(
    ...TOES.map(([x, y, width]) =>
      oval(width, width * 1.5, 'skin')
        .ink()
        .at(x, y),
    ),
    fill('M-50 -36Q0 -58 52 -16Q56 20 30 50Q16 76 -12 72Q-40 66 -36 30Q-56 0 -50 -36Z', 'skin').ink(),
    ...TOES.map(([x, y, width]) =>
      oval(width * 0.55, width * nail, 'white')
        .ink('ink', 2)
        .at(x, y + width * 0.5),
    ),
  );

/** A sock on that foot. The big toe looks out of its hole. */
const sock = melt(
  fill('M-52 36Q0 60 56 16Q68 -30 52 -58Q32 -90 -14 -92Q-66 -94 -60 -48Q-48 -10 -52 36Z', 'rose', 6),
  stroke('M-50 16Q4 38 58 -4M-50 -8Q4 14 60 -28', 9, 'white'),
);
const bigToe = [oval(34, 40, 'skin').ink().at(-32, 64), oval(18, 20, 'white').ink('ink', 2).at(-32, 74)];

const boy = (face: Face) =>
  group(
    stroke('M-40 30L-120 20L-150 -20M40 30L120 20L150 -20', 38, 'amber').ink(),
    stroke('M-24 130L-110 170M24 130L110 170', 56, 'navy').ink(),
    rect(130, 150, 'amber', 40).at(0, -70),
    person('kid', 400, { face, only: 'head' }).centre().at(0, 85),
  );

const clippers = melt(
  rect(90, 18, 'silver', 6),
  rect(84, 10, 'grey', 5).at(0, 0).turn(-18).at(4, 22),
  rect(8, 36, 'stone', 3).at(-32, 8),
);

export const pictures = {
  bedroom: card(place('bedroom', 510, 590, { ground: 0.4, colouring: 'mint' })),
  ...states({ icon: boy('smile'), boyShocked: boy('shock'), boySly: boy('sly'), boyProud: boy('happy') }),
  ...states({ hand: hand(20), handClipped: hand(9) }),
  ...states({ foot: foot(0.6), footClipped: foot(0.3), footSocked: group(sock.ink(), ...bigToe) }),
  sock: group(sock.ink(), oval(32, 36, 'ink').plain().at(-32, 62)),
  /** Nails that stick in his hair. */
  clippings: group(
    ...[
      [-84, -18, 40],
      [-42, 16, -30],
      [2, -8, 160],
      [44, 18, 20],
      [86, -16, -50],
    ].map(([x, y, angle]) => fill('M-17 -8Q0 24 17 -8Q0 6 -17 -8Z', 'white').ink('ink', 3).turn(angle!).at(x!, y!)),
  ),
  clippers,
  five: badge(62, 5, { colour: 'rose', writing: 'white' }),
  /** "And whose are the rest?" */
  tooMany: bubble('多出来的剪谁的？', 'middle'),
  /** "There's time left, and nails too!" */
  tooFew: bubble('还有时间，也还没剪完！', 'middle'),
  /** "All done, with a minute to spare!" */
  done: bubble('剪光啦，还多出1分钟！', 'middle'),
};
