import { bubble, bust, card, type Face, fill, frame, glass, group, oval, place, rect, shelf } from '#draw';

/** Grandpa in a frame of the card's size. His mouth is a picture of its own. */
const grandpa = (face: Face) =>
  frame(
    502,
    612,
    bust('grandpa', 330, { face, without: ['mouth'] })
      .pin('mouth', [-55, -50])
      .ink(),
  )
    .rounded(25)
    .plain();

/** A row of teeth that are easy to count, along a smile. */
const toothRow = (count: number, y: number) =>
  Array.from({ length: count }, (_, i) => {
    const x = (i - (count - 1) / 2) * 24;
    return group(rect(26, 34, 'ink', 8), rect(20, 28, 'white', 6)).at(x, y + (x * x) / 700);
  });

export const pictures = {
  room: card(frame(510, 620, place('room', 510, 620, { ground: 0.15, colouring: 'pink' }), shelf(110).at(200, -138))),
  grandpa: grandpa('smile'),
  grandpaSly: grandpa('wink'),
  grandpaFoundOut: grandpa('shy'),
  lips: group(
    fill('M-98 -40Q0 -24 98 -40Q96 44 0 46Q-96 44 -98 -40Z', '#8E2340'),
    oval(84, 30, 'pink').at(0, -28),
    rect(26, 32, 'white', 6).at(-30, 16),
    rect(26, 28, 'white', 6).at(36, 18),
  ),
  teeth: group(
    fill('M-108 -50Q0 -34 108 -50Q112 50 0 52Q-112 50 -108 -50Z', 'pink'),
    ...toothRow(8, 14),
    ...toothRow(8, -22),
  ),
  glass: glass(125, { level: 0.8 }),
  /** "Fine teeth, eh? They weren't cheap." */
  bought: bubble('白吧？\n可不便宜！', 'left'),
  /** "Now I whistle when I talk." */
  lisp: bubble('这下说话\n漏风啦', 'left'),
};
