export type Point = readonly [x: number, y: number];

/**
 * The eight-sided outline of a drawing, by how far it reaches: along x, along y and along both diagonals,
 * from and to for each. It stays close to the drawing when that is turned; the corners of a box do not.
 */
export type Reach = readonly number[];

const axes = [([x]: Point) => x, ([, y]: Point) => y, ([x, y]: Point) => x + y, ([x, y]: Point) => x - y];

export const reachOf = (points: readonly Point[]): Reach =>
  axes.flatMap((along) => {
    const all = points.map(along);
    return [Math.min(...all), Math.max(...all)];
  });

export function outlineOf(reach: Reach): Point[] {
  const [left, right, low, high, sumLow, sumHigh, gapLow, gapHigh] = reach as [...number[]] & { length: 8 };
  return [
    [left!, sumLow! - left!],
    [sumLow! - low!, low!],
    [gapHigh! + low!, low!],
    [right!, right! - gapHigh!],
    [right!, sumHigh! - right!],
    [sumHigh! - high!, high!],
    [gapLow! + high!, high!],
    [left!, left! - gapLow!],
  ];
}
