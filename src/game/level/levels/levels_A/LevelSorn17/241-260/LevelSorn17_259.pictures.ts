import { card, fill, group, oval, person, place, rect } from '#draw';

/** An egg with its blunt end up, so that it looks like the head of a baby. */
const egg = fill('M-70 -8C-70 -56 -40 -84 0 -84S70 -56 70 -8C70 44 36 84 0 84S-70 44 -70 -8Z', 'skin');
/** An egg with speckles at these places. The baby has none. */
const speckled = (...spots: readonly (readonly [x: number, y: number])[]) =>
  group(egg, ...spots.map(([x, y]) => oval(10, 10, 'skinShade').at(x, y)));
/** One row of the basket's weave. */
const reeds = (count: number, y: number) =>
  Array.from({ length: count }, (_, i) => rect(44, 22, 'wood', 10).at((i - (count - 1) / 2) * 54, y));
/** The front of the basket, which hides the baby's body. */
const basket = group(
  fill('M-244 -70H244L206 80H-206Z', 'tan', 16),
  ...[...reeds(8, 28), ...reeds(7, -8), ...reeds(8, -44)],
  rect(504, 34, 'wood', 16).at(0, 66),
);

export const pictures = {
  // An egg of the front row, and one of the back row.
  egg1: speckled([-30, 40], [12, 52], [34, 22], [-8, 14], [-44, 4]),
  egg2: speckled([-14, 66], [22, 58], [-38, 48], [4, 44], [40, 36], [-20, 14], [16, 6]),
  baby: person('baby', 230, { face: 'sleep' }),
  farm: card(place('hills', 510, 570, 0.5)),
  babyCheering: person('baby', 230, { face: 'happy', pose: 'cheer' }),
  basket,
};
