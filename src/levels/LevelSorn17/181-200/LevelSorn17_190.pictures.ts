import {
  banknote,
  bubble,
  bust,
  card,
  coin,
  type Face,
  fill,
  frame,
  group,
  house,
  melt,
  placeCard,
  rect,
  states,
  stroke,
  word,
} from '#draw';

const PAGE = { width: 215, height: 300 };
const sheet = rect(PAGE.width, PAGE.height, 'paper', 6);
const print = (...ys: readonly number[]) =>
  stroke(ys.map((y) => `M-78 ${y}H78`).join(''), 7, 'lilac', { dash: [34, 14, 20, 14] });

/** A red packet, as grandparents give at New Year. */
const redPacket = (width: number, height: number) =>
  group(
    melt(
      rect(width, height, 'red', 10),
      fill(`M${-width / 2} ${-height / 2}H${width / 2}L0 ${-height / 5}Z`, 'crimson'),
    ).ink(),
    coin(52).at(0, height / 5),
  );

const reader = (who: 'grandma' | 'grandpa' | 'boy', face: Face) => bust(who, 140, { face }).pin('bottom', [0, 0]);

export const pictures = {
  library: placeCard('library', { ground: 0.4 }),
  desk: card(frame(510, 430, rect(510, 430, 'floorDeep').plain(), rect(510, 16, 'floor').plain().at(0, 207))),
  ...states({
    grandma: reader('grandma', 'whistle'),
    grandmaAngry: reader('grandma', 'angry'),
    grandmaAmused: reader('grandma', 'wink'),
    grandmaGlad: reader('grandma', 'happy'),
  }),
  ...states({
    boy: reader('boy', 'puzzled'),
    boyFooled: reader('boy', 'pout'),
    boyStunned: reader('boy', 'shock'),
    boyRich: reader('boy', 'wow'),
  }),
  grandpa: reader('grandpa', 'sly'),
  // So large that it lies still while a page turns.
  book: group(
    rect(470, 334, 'crimson', 14).ink(),
    rect(446, 306, 'sand', 6).at(0, -4),
    melt(sheet, word('书中自有\n黄金屋', 40).at(0, 85), house(110).tint('gold').at(0, -42), print(124)).at(
      -PAGE.width / 2,
      0,
    ),
    sheet.at(PAGE.width / 2, 0),
  ).pad(8, 24),
  money: group(
    banknote(150, 100).ink().turn(90).at(-26, 44),
    banknote(150, 100).ink().turn(78).at(30, 40),
    redPacket(150, 210).turn(-6).at(0, -24),
  ),
  ...states({
    /** Its lower corner is dog-eared from much turning. */
    page: group(
      melt(sheet, fill('M107 108L66 150L62 104Z', 'sandDeep', 2)).ink(),
      // Printed so well that it looks real.
      redPacket(138, 190).turn(7).at(-8, 24),
    ),
    /** "I owe you: the red packet is on loan. Grandpa." */
    iou: group(
      melt(
        sheet,
        word('借条', 42, { colour: 'red' }).at(0, 112),
        word('红包借我用用', 28).at(0, 66),
        word('——爷爷', 26).at(34, 30),
        fill('M107 108L66 150L62 104Z', 'sandDeep', 2),
      ).ink(),
      bust('grandpa', 74, { face: 'wink' }).ink().at(-24, -64),
    ),
    pageBack: melt(sheet, print(-100, -60, -20, 20, 60, 100)),
  }),
  /** "Old man! Again!" */
  oldMan: bubble('老头子！又是你！', 'left'),
  /** "Luckily I hid two!" */
  atLast: bubble('幸好我藏了两个！', 'left'),
  /** "Lend me that one too!" */
  lendMe: bubble('也借我用用！', 'middle'),
  /** "That's only printed!" */
  onlyPrinted: bubble('那是印上去的啦', 'middle'),
  /** "We've read the page before this one." */
  seenThat: bubble('前一页早看过啦', 'middle'),
};
