import {
  bubble,
  car,
  draw,
  group,
  melt,
  type PersonOptions,
  person,
  placeCard,
  rect,
  states,
  stroke,
  word,
} from '#draw';

const grandpa = (options: PersonOptions) => person('grandpa', 300, options);
function withCane(options: PersonOptions) {
  const man = grandpa(options);
  const [x, y] = man.spot('rightHand');
  return group(stroke(`M${x - 8} ${-y}Q${x + 16} ${-y - 24} ${x + 22} ${-y}V148`, 9, 'bark').ink(), man);
}

export const pictures = {
  garden: placeCard('garden', { ground: 0.84 }),
  // It lies loose on the grass like a rug, with a fringe along both kerbs.
  road: group(
    stroke(Array.from({ length: 35 }, (_, i) => `M${14 * i - 238} -112V112`).join(''), 5, 'white').plain(),
    group(
      rect(500, 200, 'road'),
      stroke('M-236 0H-100M60 0H240', 6, 'white', { dash: [30, 22] }),
      ...[-75, -37, 0, 37, 75].map((y) => rect(110, 20, 'white', 3).at(-20, y)),
    ).ink(),
  ),
  /** The stall of the market, on his side of the road from the start. */
  market: group(
    ...[-88, 88].map((x) => rect(10, 96, 'wood').at(x, -4).ink()),
    rect(190, 52, 'wood', 4).at(0, -40).ink(),
    ...(['🥬', '🍅', '🥕', '🍆'] as const).map((food, i) =>
      draw(food, 36)
        .at(46 * i - 69, -6)
        .ink(),
    ),
    melt(
      rect(210, 34, 'red', 6),
      ...[-84, -28, 28, 84].map((x) => rect(28, 34, 'white').at(x, 0)),
      rect(84, 34, 'red'),
      word('菜场', 30, { colour: 'white' }),
    )
      .at(0, 42)
      .ink(),
  ),
  redCar: car(120),
  blueCar: car(120, { colour: 'blue' }).flip(),
  ...states({
    man: withCane({ face: 'worry', pose: 'stand' }),
    manCreaking: withCane({ face: 'strain', tilt: -10 }),
    manAmazed: grandpa({ face: 'shock', pose: 'startle' }),
    manAcross: grandpa({ face: 'smug', pose: 'hips' }),
  }),
  ...states({
    grandma: person('grandma', 230, { face: 'bored', pose: 'wave' }),
    grandmaAmazed: person('grandma', 230, { face: 'wow', pose: 'cheer' }),
  }),
  /** "Don't pull! My back!" */
  back: bubble('别拽，\n我的腰！', 'right'),
  /** "Eh? Did the road move?" */
  further: bubble('咦，路\n动了？', 'right'),
  /** "Sideways it won't budge." */
  sideways: bubble('横着可\n拽不动', 'right'),
  /** "Come over, dear!" */
  hurry: bubble('老头子，快过来！', 'right'),
  /** "But the market is on that side!" */
  marketIsThere: bubble('可菜场在对面呀！', 'right'),
  /** "You didn't take a step!" */
  soFast: bubble('你一步都没走啊！', 'right'),
};
