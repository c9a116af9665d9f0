import { bubble, draw, group, person, pit, placeCard, rect, signpost, states, stroke } from '#draw';

/** A bale of hay, bound twice, with loose stalks at its ends. */
const bale = (width: number, height: number) => {
  const [right, top] = [width / 2, height / 2];
  const rows = [-0.36, -0.18, 0, 0.18, 0.36].map((share) => share * height);
  const ends = rows.map((y, i) => `M${right - 24} ${y}L${right + (i % 2 ? 4 : 12)} ${y + 5}`).join('');
  const stalks = rows.map(
    (y, i) => `M${i * 9 - right + 16} ${y}h${width * 0.26}M${i * 7 - 24} ${y + 6}h${width * 0.3}`,
  );
  return group(
    stroke(ends, 9, 'amber'),
    stroke(ends, 9, 'amber').flip(),
    rect(width - 16, height, 'gold', 30),
    stroke(stalks.join(''), 4, 'amber').plain(),
    ...[-0.24, 0.24].map((x) =>
      stroke(`M${width * x} ${4 - top}Q${width * x + 8} 0 ${width * x} ${top - 4}`, 6, 'wood').plain(),
    ),
  );
};

export const pictures = {
  setting: placeCard('farm', { ground: 0.62 }, pit(250, 425).at(105, -190)),
  /** A friend who waits with open arms. */
  hug: person('farmer', 280, { face: 'worry', pose: 'hug' }),
  ...states({
    girl: person('girl', 200, { face: 'worry' }),
    girlReaching: person('girl', 200, { face: 'strain', pose: 'lift' }),
    girlOut: person('girl', 200, { face: 'happy', pose: 'cheer' }),
  }),
  warn: signpost(150, 190, draw('⚠️', 90)),
  block_1: bale(182, 128),
  block_2: bale(180, 116),
  /** "I can't reach the edge!" */
  tooHigh: bubble('够不着！', 'middle'),
  /** "A little higher!" */
  higher: bubble('再高一点！', 'middle'),
};
