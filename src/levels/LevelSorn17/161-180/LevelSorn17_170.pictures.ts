import { type Art, animal, bubble, frame, group, oval, panel, penDigit, rect, states, stroke, word } from '#draw';

const yolk = (width: number, height: number, y: number) => oval(width, height, 'amber').plain().at(0, y);
/** For each digit with closed loops, what fills them. */
const YOLKS: Readonly<Record<string, readonly Art[]>> = {
  0: [yolk(36, 60, 0)],
  6: [yolk(34, 34, -13)],
  8: [yolk(28, 28, 17), yolk(34, 34, -14)],
  9: [yolk(34, 34, 13)],
};

/** One line of the sheet. A digit that is not known yet is written `?`. */
const line = (digits: string, value: number, filled: boolean) =>
  group(
    ...[...digits].map((digit, i) =>
      (digit === '?'
        ? group(rect(48, 68, 'wallPink', 10).plain(), word('?', 56, { colour: 'rose' }))
        : group(...(filled ? (YOLKS[digit] ?? []) : []), penDigit(62, Number(digit)))
      ).at(54 * i - 132, 0),
    ),
    stroke('M66 -9H96M66 9H96', 6, 'stone').plain(),
    penDigit(62, value, { colour: 'blue' }).at(136, 0),
  );

const sheet = (solved: boolean) =>
  frame(
    370,
    580,
    panel(370, 580).plain(),
    line('1357', 0, solved).at(0, 230),
    line('6666', 4, solved).at(0, 138),
    line('1920', 2, solved).at(0, 46),
    line('2581', 2, solved).at(0, -46),
    line('8096', 5, solved).at(0, -138),
    line(solved ? '8888' : '????', 8, solved).at(0, -230),
  );

export const pictures = {
  icon: sheet(false),
  iconSolved: sheet(true),
  ...states({
    chick: animal('chick', 150, { face: 'smug' }),
    chickDizzy: animal('chick', 150, { face: 'dizzy' }),
    chickProud: animal('chick', 150, { face: 'happy', pose: 'fly', open: true }),
    chickAmazed: animal('chick', 150, { face: 'shock' }),
  }),
  /** Hatched from the eight loops, in a tower of four storeys. */
  flock: group(
    ...[0, 1, 2, 3, 4, 5, 6, 7].map((i) =>
      animal('chick', 70, { face: 'happy', open: i % 2 === 0 })
        .ink()
        .at(58 * (i % 2) - 29, 90 - 60 * Math.floor(i / 2)),
    ),
  ),
  /** "Even I can do it." */
  easy: bubble('连我\n都会', 'middle'),
  /** "Sums make me dizzy." */
  noSums: bubble('越算\n越晕', 'middle'),
  /** "Eight little brothers?!" */
  brothers: bubble('八个\n弟弟？', 'middle'),
  /** "Eight yolks!" */
  eggs: bubble('八个\n蛋黄！', 'middle'),
};
