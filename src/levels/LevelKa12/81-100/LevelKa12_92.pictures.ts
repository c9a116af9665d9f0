import {
  animal,
  bubble,
  draw,
  fill,
  frame,
  group,
  melt,
  numbered,
  oval,
  person,
  pit,
  placeCard,
  rect,
  signpost,
  states,
  stroke,
} from '#draw';

/** A bale of hay, pressed into a block and tied with two cords. */
function bale(width: number, height: number) {
  const [left, top] = [-width / 2, -height / 2];
  const stalks = [0.34, 0.5, 0.66, 0.82].map(
    (share, i) =>
      `M${left + 14 + 8 * (i % 2)} ${top + height * share}h${width * 0.2}m${width * 0.1} 5h${width * 0.26}m${width * 0.08} -7h${width * 0.2}`,
  );
  const cords = [0.27, 0.73].map((share) => {
    const x = left + width * share;
    return `M${x} ${-top - 3}V${top + height * 0.2}L${x + (share < 0.5 ? 6 : -6)} ${top + 3}`;
  });
  return group(
    melt(
      rect(width, height * 0.82, 'gold', 6).at(0, -height * 0.09),
      fill(
        `M${left} ${top + height * 0.2}L${left + 18} ${top}H${-left - 18}L${-left} ${top + height * 0.2}Z`,
        'lemon',
        4,
      ),
    ),
    stroke(stalks.join(''), 4, 'amber').plain(),
    stroke(cords.join(''), 7, 'wood').plain(),
  );
}

/** The ground, cut open from the lawn's front edge at the top down to the card's lower edge. */
const soil = group(
  rect(520, 460, '#D9AE80'),
  ...[
    [-205, 150],
    [-90, 95],
    [-170, 20],
    [-60, -40],
    [-215, -90],
    [-110, -150],
  ].map(([x, y], i) => oval(i % 2 ? 34 : 24, i % 2 ? 20 : 15, '#C49468').at(x!, y!)),
  fill(
    'M-260 -232H260V-212Q230 -196 200 -210T140 -210T80 -210T20 -210T-40 -210T-100 -210T-160 -210T-220 -210Q-240 -200 -260 -208Z',
    '#9BD08B',
  ),
).plain();

const skipper = person('girl', 200, { face: 'happy', pose: 'wide' });
const [left, right] = [skipper.spot('leftHand'), skipper.spot('rightHand')];

export const pictures = {
  setting: placeCard('farm', { ground: 0.62 }, soil.at(0, -212), pit(250, 425).at(105, -190)),
  // A friend who looks down from the edge.
  ...states({
    hug: person('farmer', 280, { face: 'worry', pose: 'wring', look: 'right', lean: 5 }),
    friendGlad: person('farmer', 280, { face: 'happy', pose: 'clasp' }),
  }),
  ...states({
    girl: person('girl', 200, { face: 'worry' }),
    girlReaching: person('girl', 200, { face: 'strain', pose: 'lift' }),
    girlSkipping: skipper,
    girlOut: person('girl', 200, { face: 'happy', pose: 'cheer' }),
  }),
  ...states({
    lamb: animal('lamb', 108, { face: 'love' }),
    lambFull: animal('lamb', 140, { face: 'happy' }).at(0, 16),
    lambEating: animal('lamb', 108, { face: 'yum' }),
  }),
  warn: signpost(84, 116, draw('⚠️', 52)),
  /** A skipping rope, which lies in the grass in loose loops. */
  rope: group(
    stroke('M-30 26C-50 0 -44 -26 0 -26S46 6 4 8S-34 -16 6 -18S50 0 32 26', 8, 'tan').ink(),
    ...[-1, 1].map((side) =>
      rect(14, 42, 'red', 6)
        .turn(side * 40)
        .ink()
        .at(side * 30, -30),
    ),
  ),
  // The rope swings under her feet and over her head.
  ...numbered(
    'skipping',
    [150, -190].map((bend) =>
      frame(
        280,
        340,
        stroke(`M${left[0]} ${-left[1]}C-150 ${bend} 150 ${bend} ${right[0]} ${-right[1]}`, 8, 'tan').ink(),
      ),
    ),
  ),
  /** "Whee, a skipping rope!" */
  fun: bubble('哇，跳绳！', 'middle'),
  block_1: bale(170, 128),
  block_2: bale(150, 116),
  /** "I can't reach the edge!" */
  tooHigh: bubble('够不着！', 'middle'),
  /** "I'm full! Is there any dessert?" */
  dessert: bubble('饱啦！有甜点吗？', 'middle'),
  /** "A little higher!" */
  higher: bubble('再高一点！', 'middle'),
};
