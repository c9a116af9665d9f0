import type { Point, Size } from '#engine/geometry';

/** The design units between two lines. */
const SPACING = 100;
/** The radius of the ring that stands for a finger, in pixels. */
const FINGER = 9;

/**
 * An SVG of faint lines with their coordinates, as plays write them: design units from the middle, y upwards.
 * @param size the window, in CSS pixels
 * @param middle the middle of the scene in the window
 * @param scale CSS pixels a design unit
 * @param ways the ways of fingers, in design units. Each is drawn as a line that ends in a ring
 */
export function gridOver(
  { width, height }: Size,
  middle: Point,
  scale: number,
  ways: readonly (readonly Point[])[] = [],
): Buffer {
  const marks: string[] = [];
  for (let units = -500; units <= 500; units += SPACING) {
    const [x, y] = [middle.x + units * scale, middle.y - units * scale];
    marks.push(
      // A pale line beside the dark one shows on dark pictures.
      `<path d="M${x + 1} 0V${height}M0 ${y + 1}H${width}" stroke="white" stroke-opacity="0.22"/>`,
      `<path d="M${x} 0V${height}M0 ${y}H${width}" stroke="#036" stroke-opacity="${units === 0 ? 0.5 : 0.22}"/>`,
      `<text x="${x}" y="${height - 4}" text-anchor="middle">${units}</text><text x="2" y="${y - 2}">${units}</text>`,
    );
  }
  for (const way of ways) {
    const points = way.map(({ x, y }) => [middle.x + x * scale, middle.y - y * scale].map((px) => px.toFixed(1)));
    const [x, y] = points.at(-1) as string[];
    const line = `<path d="M${points.join('L')}"/><circle cx="${x}" cy="${y}" r="${FINGER}"/>`;
    marks.push(
      `<g fill="none" stroke="white" stroke-width="5">${line}</g><g fill="none" stroke="#d00" stroke-width="2">${line}</g>`,
    );
  }
  return Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <style>text { font: 11px sans-serif; fill: #036; stroke: white; stroke-width: 3; paint-order: stroke }</style>
    ${marks.join('')}
  </svg>`);
}
