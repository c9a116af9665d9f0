import {
  animal,
  bubble,
  confetti,
  type Face,
  group,
  melt,
  oval,
  person,
  place,
  rect,
  states,
  stroke,
  word,
} from '#draw';

const LOOK = { clothes: 'vest', colour: 'red', second: 'navy' } as const;
const bar = rect(344, 18, 'silver', 8).ink();

const heaving = (face: Face) =>
  group(
    bar.at(0, -135),
    person('man', 500, { ...LOOK, face, reach: { left: [-105, -135], right: [105, -135] } }).ink(),
    bar.crop(160, 30).at(0, -135),
  );

const champion = person('man', 500, { ...LOOK, face: 'smug', reach: { left: [-130, 275], right: [130, 275] } });

/** The plates of one end of the bar; `outwards` is -1 on the left and 1 on the right. */
const plates = (outwards: number) =>
  melt(
    rect(30, 190, 'navy', 12).at(22 * outwards, 0),
    rect(54, 250, 'coal', 16).at(-11 * outwards, 0),
    word('一\n百\n斤', 36, { colour: 'white' }).at(-11 * outwards, 0),
  );

export const pictures = {
  gym: place('gym', 852, 820, { ground: 0.36 }),
  ...states({
    role_1: heaving('strain'),
    lifterPurple: heaving('furious'),
    lifterBurping: heaving('shock'),
    role_2: group(bar.at(0, 275), champion.ink()),
  }),
  role_barbell_1: plates(-1),
  role_barbell_2: plates(1),
  /** A tin of "strong spinach". */
  spinach: melt(
    rect(86, 100, 'leaf', 12),
    rect(86, 10, 'silver', 4).at(0, 45),
    rect(86, 10, 'silver', 4).at(0, -45),
    rect(86, 66, 'lemon'),
    word('大力\n菠菜', 28),
  ).standing(),
  burp: bubble('嗝——！', 'left'),
  // "Heave!"
  grunt: bubble('嘿——哟！', 'left'),
  /** "Without the writing it's no lighter!" */
  heavy: bubble('擦掉字\n也不会变轻！', 'left'),
  /** "It's threaded on the bar!" */
  onBar: bubble('它套在\n杠子上呢！', 'left'),
  /** "There's the other end still!" */
  oneLeft: bubble('还有一头呢！', 'left'),
  // "Light as a feather!"
  boast: bubble('小菜一碟！', 'left'),
  confetti: confetti(500, 380),
  /** A mouse that carries a weight away, and asks: "You call that heavy?" */
  porter: group(
    animal('mouse', 120, { pose: 'sit', face: 'smug' }).ink(),
    ...[-1, 1].map((side) =>
      melt(
        stroke(`M${34 * side} 26Q${54 * side} 0 ${44 * side} -44`, 15, '#B9B2C6'),
        oval(22, 20, 'pink').at(44 * side, 50),
      )
        .ink()
        .at(-18, 0),
    ),
  ),
  scorn: bubble('这也叫重？', 'topLeft'),
};
