/** The other ways in which players try an act, for `npm run other-ways`. */

/** How much of a way, a time or a number of strokes has to be enough. */
const ENOUGH = 0.67;
/** The units of a short pull at a thing that is meant to be tapped. */
const PULL = 60;

const WAYS = { left: [-1, 0], right: [1, 0], up: [0, 1], down: [0, -1] } as const;

/**
 * Returns what a player may do instead of `act`, a sentence of a play, with the same idea: another gesture, another
 * direction, less of it, or the other thing carried. Acts that have no such variant give none.
 * @example
 * otherActs('drag hat to cat') // ['drag cat to hat']
 */
export function otherActs(act: string): readonly string[] {
  const [verb = '', thing = '', ...rest] = act.trim().split(/\s+/);
  const [first = '', second = ''] = rest;
  const less = (amount: string) => Math.round(Number(amount) * ENOUGH * 10) / 10;
  switch (verb) {
    case 'tap':
      if (thing.includes('+'))
        return [
          thing
            .split('+')
            .map((one) => `tap ${one}`)
            .join(', wait 0.3, '),
        ];
      if (first)
        return [
          `rub ${thing} ${Math.max(6, Number(first))}`,
          Array(Number(first)).fill(`tap ${thing}`).join(', wait 0.5, '),
        ];
      return [
        `drag ${thing} 0 ${PULL}`,
        `drag ${thing} ${PULL} 0`,
        `drag ${thing} 0 -${PULL}`,
        `rub ${thing} 4`,
        `hold ${thing} 1`,
      ];
    case 'drag': {
      if (first === 'to') return rest.length === 2 ? [`drag ${second} to ${thing}`, `tap ${thing}`] : [`tap ${thing}`];
      const [x, y] = [Number(first), Number(second)];
      if (Number.isNaN(x) || Number.isNaN(y)) return [];
      return [
        [x * ENOUGH, y * ENOUGH],
        [-x, -y],
        [-y, x],
        [y, -x],
      ]
        .map(([dx = 0, dy = 0]) => `drag ${thing} ${Math.round(dx)} ${Math.round(dy)}`)
        .concat(`tap ${thing}`);
    }
    case 'sweep':
      return Object.entries(WAYS).map(([way, [x, y]]) =>
        way === first ? `drag ${thing} ${x * Number(second)} ${y * Number(second)}` : `sweep ${thing} ${way} ${second}`,
      );
    case 'rub': {
      if (first === 'on') return [];
      const half = Math.ceil(Number(first) / 2);
      return [
        second ? `rub ${thing} ${first}` : `rub ${thing} ${first} up`,
        `rub ${thing} ${half}, wait 0.3, rub ${thing} ${half}`,
        `rub ${thing} ${Math.ceil(less(first))}`,
      ];
    }
    case 'hold':
      return [`hold ${thing} ${less(first)}`];
    case 'pinch':
      return [`pinch ${thing} ${first} ${Math.round(Number(first) + (Number(second) - Number(first)) * ENOUGH)}`];
    case 'circle':
      return [`circle ${thing} ${-Number(first)}`, `circle ${thing} ${less(first)}`];
    case 'tilt':
      return thing === 'left' ? ['tilt right'] : thing === 'right' ? ['tilt left'] : [];
    default:
      return [];
  }
}
