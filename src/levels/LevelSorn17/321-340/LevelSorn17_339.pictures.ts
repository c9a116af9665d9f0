import {
  banknote,
  bubble,
  draw,
  fill,
  group,
  melt,
  oval,
  placeCard,
  rect,
  ring,
  row,
  states,
  stroke,
  word,
} from '#draw';

const SIZE = 44;
/** The room that the zeros of "100" take up in the question. */
const GAP = 58;

const MOUTHS = {
  smile: 'M-26 0Q0 20 26 0',
  puzzled: 'M-20 8Q0 -6 20 6',
  happy: 'M-32 -4Q0 44 32 -4Z',
  shock: 'M0 -11A12 13 0 1 0 1 -11Z',
} as const;
const branch = stroke('M-40 30L40 -30M10 -8L14 -44M10 -8L48 0', 12, 'bark').ink();
/** A snowman whose eyes are missing. */
const snowman = (mouth: keyof typeof MOUTHS) =>
  group(
    branch.at(160, 20),
    branch.flip().at(-160, 20),
    melt(oval(290, 260, 'white').at(0, -110), oval(230, 215, 'white').at(0, 90)).ink(),
    ...[-60, -115, -170].map((y) => oval(24, 24, 'coal').plain().at(0, y)),
    group(rect(190, 34, 'red', 17), rect(34, 96, 'red', 8).at(56, -50).turn(-8))
      .ink()
      .at(0, -10),
    fill('M-12 -14L70 4L-12 18Z', 'orange', 6).ink().at(16, 82),
    stroke(MOUTHS[mouth], 8, 'ink').plain().at(0, 40),
    melt(rect(170, 20, 'coal', 8), rect(112, 84, 'coal', 8).at(0, 44), rect(112, 18, 'red').at(0, 18))
      .ink()
      .at(0, 190),
  );

/** Two eyes whose pupils are at this place. */
const eyes = (x: number, y: number) =>
  group(
    ...[-40, 40].map((side) =>
      group(
        oval(58, 66, 'white').ink(),
        oval(26, 30, 'ink').plain().at(x, y),
        oval(9, 9, 'white')
          .plain()
          .at(x + 4, y + 8),
      ).at(side, 0),
    ),
  );

export const pictures = {
  snow: placeCard('snow', { ground: 0.46 }),
  /** The question, with room for the zeros of "100". */
  text1: row([word('花1', SIZE), rect(GAP, SIZE, 'white').fade(0), word('元，让雪人看见你', SIZE)]).plain(),
  text2: group(...[-14, 14].map((x) => ring(25, 33, 6, 'ink').at(x, 0)))
    .plain()
    .pad(34, 26),
  eye1: group(...[-40, 40].map((x) => oval(46, 50, 'ice').at(x, 0))).plain(),
  eye2: eyes(-6, -4),
  eyesDown: eyes(0, -17),
  ...states({
    man: snowman('smile'),
    manPuzzled: snowman('puzzled'),
    manHappy: snowman('happy'),
    manShocked: snowman('shock'),
  }),
  gift: draw('🎁', 120),
  /** Its value is in words: the only zeros are those of the question. */
  money: banknote(140, '壹佰'),
  sunglasses: draw('🕶️', 140).pad(0, 16),
  dark: bubble('黑乎乎的，谁呀？', 'left'),
  /** What it takes the sunglasses, the present and the banknote for. To its nose, everything smells of carrot. */
  darker: bubble('天怎么更黑了？', 'left'),
  carrot: bubble('闻着像胡萝卜！', 'left'),
  hanky: bubble('纸巾？擦擦鼻子', 'left'),
  /** "Leave my buttons on, it's draughty!" */
  draughty: bubble('别抠扣子，漏风！', 'left'),
  /** "Eh, where are my legs?" */
  noLegs: bubble('咦，我的腿呢？', 'left'),
  seen: bubble('哇，你真好看！', 'left'),
};
