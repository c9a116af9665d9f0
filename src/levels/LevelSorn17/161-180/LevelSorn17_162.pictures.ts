import {
  type Art,
  bubble,
  type Colour,
  card,
  fill,
  frame,
  group,
  melt,
  numbered,
  oval,
  penDigit,
  person,
  place,
  rect,
  states,
  stroke,
  word,
} from '#draw';

const BRIGHT: readonly Colour[] = [
  'orange',
  'red',
  'green',
  'blue',
  'purple',
  'rose',
  'teal',
  'amber',
  'crimson',
  'navy',
];

/** The lines of the gentleman that are this digit. */
function lines(digit: number, colour: Colour): readonly Art[] {
  const pen = (height: number) => penDigit(height, digit, { colour });
  switch (digit) {
    case 0:
      return [stroke('M0 -120A93 120 0 0 0 0 120A93 120 0 0 0 0 -120', 7, colour).plain()];
    case 1:
      return [pen(66).turn(86).at(0, -78)];
    case 2:
      return [pen(66).turn(-24).at(-62, 138)];
    case 3:
      return [pen(62).at(112, 4), pen(62).flip().at(-112, 4)];
    case 4:
      return [pen(58).at(0, -20)];
    case 5:
      return [pen(66).at(0, 158)];
    case 6:
      return [pen(56).at(-40, 54)];
    case 7:
      return [pen(66).turn(24).at(64, 136)];
    case 8:
      return [pen(104).turn(90).at(0, -150)];
    default:
      return [pen(56).at(40, 34)];
  }
}

/** The digit's lines in colour, and the digit itself in the list below the gentleman. */
const found = (digit: number) =>
  group(
    ...lines(digit, BRIGHT[digit]!),
    word(String(digit), 38, { colour: BRIGHT[digit]! })
      .plain()
      .at(27 * digit - 121, -214),
  );

export const pictures = {
  clinic: card(place('clinic', 510, 620, { colouring: 'mint', ground: 0.2 })),
  icon: frame(
    320,
    520,
    rect(312, 512, 'wood', 14).ink(),
    rect(288, 488, 'white', 6).plain(),
    oval(186, 240, 'skin').plain(),
    ...[-60, 60].map((x) => oval(34, 20, 'blush').plain().at(x, -36)),
    ...BRIGHT.flatMap((_, digit) => lines(digit, 'ink')),
    oval(11, 11, 'ink').plain().at(-40, 42),
    oval(11, 11, 'ink').plain().at(40, 46),
  ),
  /** Each digit in colour, to lie on the gentleman. */
  icon0: frame(320, 520, found(0)),
  ...numbered(
    'icon',
    [1, 2, 3, 4, 5, 6, 7, 8, 9].map((digit) => frame(320, 520, found(digit))),
  ),
  ...states({
    doctor: person('doctor', 330, { pose: 'back' }),
    doctorDoubting: person('doctor', 330, { pose: 'think', face: 'worry' }),
    doctorShrugging: person('doctor', 330, { pose: 'carry', face: 'sly' }),
    doctorAmazed: person('doctor', 330, { pose: 'salute', face: 'wow' }),
    doctorStartled: person('doctor', 330, { pose: 'gasp', face: 'shock' }),
  }),
  /** The gentleman's eyes, wide open. */
  eyes: group(
    ...[-40, 40].flatMap((x) => [
      oval(52, 58, 'white').ink().at(x, 0),
      oval(22, 26, 'ink')
        .plain()
        .at(x + 9, -4),
    ]),
  ),
  /** His mouth, the lying 1, bent into a laugh. */
  laugh: melt(
    fill('M-62 -34Q0 -14 62 -34Q58 40 0 42T-62 -34Z', 'crimson'),
    fill('M-50 -28Q0 -12 50 -28L46 -12Q0 2 -46 -12Z', 'white'),
    oval(52, 24, 'pink').at(0, -24),
  ).ink(),
  /** "Stop counting, it tickles!" */
  ticklish: bubble('别数啦，好痒！'),
  /** "You missed several." */
  several: bubble('漏了好\n几个哦', 'right'),
  /** "That is only half of them." */
  half: bubble('只答对\n一半哦', 'right'),
  /** "Perfect eyesight!" */
  praise: bubble('视力\n满分！', 'middle'),
};
