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
const toothRow = (count: number, width: number, y: number) =>
  Array.from({ length: count }, (_, i) => {
    const x = (i - (count - 1) / 2) * width;
    return rect(width - 2, 26, 'white', 8).at(x, y + (x * x) / 330);
  });

export const pictures = {
  washroom: card(
    frame(510, 620, place('washroom', 510, 620, { ground: 0.15, colouring: 'pink' }), shelf(110).at(200, -138)),
  ),
  grandpa: grandpa('happy'),
  grandpaSly: grandpa('wink'),
  grandpaFoundOut: grandpa('shy'),
  lips: group(
    fill('M-80 -36Q0 -14 80 -36Q70 40 0 42Q-70 40 -80 -36Z', '#C9506A'),
    oval(70, 26, 'pink').at(0, -25),
    rect(24, 28, 'white', 8).at(-24, 10),
    rect(24, 26, 'white', 8).at(28, 12),
  ),
  teeth: group(
    fill('M-94 -48Q0 -12 94 -48Q92 42 0 44Q-92 42 -94 -48Z', 'blush'),
    ...toothRow(8, 20, 10),
    ...toothRow(8, 17, -19),
  ),
  glass: glass(125, { level: 0.8 }),
  /** "Fine teeth, eh? They weren't cheap." */
  bought: bubble('白吧？\n可不便宜！', 'left'),
  /** The dentures: "Let me talk!" */
  denturesSay: bubble('那我\n来说！', 'middle', 'lemon'),
  /** "Now I whistle when I talk." */
  lisp: bubble('这下说话\n漏风啦', 'left'),
};
