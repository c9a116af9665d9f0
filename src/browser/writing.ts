/** Words as a picture: every character at its place from the engine's table of widths, whatever font there is. */
import { type Align, indent, type Line } from '#engine/label';
import { glyphWidth } from '#engine/text';

export interface Writing {
  readonly lines: readonly Line[];
  readonly lineHeight: number;
  readonly align: Align;
  /** Of the words that have no colour of their own. */
  readonly colour: string;
}

/** In parts of the font size: where letters stand below the middle of their line, how fat they are, the line below them. */
const BASE = 0.36;
const [PLAIN, BOLD] = [0.0175, 0.06];
const [UNDER, THICK] = [0.48, 0.05];
/** So far letters may reach beyond their places. */
export const MARGIN = 12;

/** A colour of the tree as the page names it. */
export const pageColour = (tint: number): string => `#${tint.toString(16).padStart(6, '0')}`;

/** @param density pixels for one unit */
export function write({ lines, lineHeight, align, colour }: Writing, density: number): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  const width = Math.max(...lines.map((line) => line.width));
  canvas.width = Math.ceil((width + 2 * MARGIN) * density);
  canvas.height = Math.ceil((lines.length * lineHeight + 2 * MARGIN) * density);
  const pen = canvas.getContext('2d') as CanvasRenderingContext2D;
  pen.scale(density, density);
  pen.lineJoin = 'round';
  lines.forEach((line, i) => {
    const base = MARGIN + (i + 0.5) * lineHeight + BASE * Math.max(0, ...line.runs.map(({ size }) => size));
    let x = MARGIN + indent(align, width - line.width);
    for (const run of line.runs) {
      const start = x;
      pen.font = `${run.size}px Quorvane, sans-serif`;
      pen.fillStyle = pen.strokeStyle = colour;
      // A colour that doesn't exist leaves the one before.
      if (run.colour) pen.fillStyle = pen.strokeStyle = run.colour;
      pen.lineWidth = run.size * (run.bold ? BOLD : PLAIN);
      for (const character of run.text) {
        pen.fillText(character, x, base);
        pen.strokeText(character, x, base);
        x += glyphWidth(character) * run.size;
      }
      if (run.underline) pen.fillRect(start, base + (UNDER - BASE) * run.size, x - start, THICK * run.size);
    }
  });
  return canvas;
}
