import {
  bubble,
  type Colour,
  card,
  frame,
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

/** A gentleman drawn from the ten digits. Those up to `found` are coloured, and listed below him. */
function gentleman(found: number) {
  const colour = (digit: number) => (digit <= found ? BRIGHT[digit]! : 'ink');
  const pen = (digit: number, height: number) => penDigit(height, digit, { colour: colour(digit) });
  return frame(
    320,
    520,
    rect(312, 512, 'wood', 14).ink(),
    rect(288, 488, 'white', 6).plain(),
    oval(186, 240, 'skin').plain(),
    ...[-60, 60].map((x) => oval(34, 20, 'blush').plain().at(x, -36)),
    stroke('M0 -120A93 120 0 0 0 0 120A93 120 0 0 0 0 -120', 7, colour(0)).plain(),
    pen(1, 66).turn(86).at(0, -78),
    pen(2, 66).turn(-24).at(-62, 138),
    pen(3, 62).at(112, 4),
    pen(3, 62).flip().at(-112, 4),
    pen(4, 58).at(0, -20),
    pen(5, 66).at(0, 158),
    pen(6, 56).at(-40, 54),
    pen(7, 66).turn(24).at(64, 136),
    pen(8, 104).turn(90).at(0, -150),
    pen(9, 56).at(40, 34),
    oval(11, 11, 'ink').plain().at(-40, 42),
    oval(11, 11, 'ink').plain().at(40, 46),
    ...BRIGHT.slice(0, found + 1).map((bright, digit) =>
      word(String(digit), 38, { colour: bright }).at(27 * digit - 121, -214),
    ),
  );
}

export const pictures = {
  clinic: card(place('clinic', 510, 620, { colouring: 'mint', ground: 0.2 })),
  icon: gentleman(-1),
  ...numbered('icon', [1, 2, 3, 4, 5, 6, 7, 8, 9].map(gentleman)),
  ...states({
    doctor: person('doctor', 330, { pose: 'back' }),
    doctorDoubting: person('doctor', 330, { pose: 'think', face: 'worry' }),
    doctorShrugging: person('doctor', 330, { pose: 'carry', face: 'sly' }),
    doctorAmazed: person('doctor', 330, { pose: 'salute', face: 'wow' }),
  }),
  /** "You need glasses." */
  glasses: bubble('你该配\n眼镜啦', 'right'),
  /** "That is only half of them." */
  half: bubble('只答对\n一半哦', 'right'),
  /** "That is only half of them too." */
  otherHalf: bubble('这个也\n只对一半', 'right'),
  /** "Perfect eyesight!" */
  praise: bubble('视力\n满分！', 'middle'),
};
