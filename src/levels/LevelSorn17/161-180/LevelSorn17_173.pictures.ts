import { bubble, car, group, type PersonOptions, person, placeCard, rect, states, stroke } from '#draw';

const grandpa = (options: PersonOptions) => person('grandpa', 300, options);
function withCane(options: PersonOptions) {
  const man = grandpa(options);
  const [x, y] = man.spot('rightHand');
  return group(stroke(`M${x - 8} ${-y}Q${x + 16} ${-y - 24} ${x + 22} ${-y}V148`, 9, 'bark').ink(), man);
}

export const pictures = {
  garden: placeCard('garden', { ground: 0.92 }),
  // It lies loose on the grass like a rug, with a fringe along both kerbs.
  road: group(
    stroke(Array.from({ length: 35 }, (_, i) => `M${14 * i - 238} -112V112`).join(''), 5, 'white').plain(),
    group(
      rect(500, 200, 'road'),
      stroke('M-236 0H-100M60 0H240', 6, 'white', { dash: [30, 22] }),
      ...[-75, -37, 0, 37, 75].map((y) => rect(110, 20, 'white', 3).at(-20, y)),
    ).ink(),
  ),
  redCar: car(120),
  blueCar: car(120, { colour: 'blue' }).flip(),
  ...states({
    man: withCane({ face: 'worry', pose: 'stand' }),
    manCreaking: withCane({ face: 'strain', tilt: -10 }),
    manAcross: grandpa({ face: 'smug', pose: 'hips' }),
  }),
  ...states({
    grandma: person('grandma', 230, { face: 'bored', pose: 'wave' }),
    grandmaAmazed: person('grandma', 230, { face: 'wow', pose: 'cheer' }),
  }),
  /** "Don't pull! My back!" */
  back: bubble('别拽，\n我的腰！', 'right'),
  /** "Eh? I'm not across yet!" */
  further: bubble('咦？我还\n没过去！', 'right'),
  /** "Sideways it won't budge." */
  sideways: bubble('横着可\n拽不动', 'right'),
  /** "Come over, dear!" */
  hurry: bubble('老头子，快过来！', 'right'),
  /** "You didn't take a step!" */
  soFast: bubble('你一步都没走啊！', 'right'),
};
