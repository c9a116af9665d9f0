/** Draws text on a 2D canvas. Characters are placed by the engine's table of widths, so any font gives one layout. */
import { type Align, indent, type Line } from '#engine/label';
import { SIGN_LINE, type Sign, signs } from '#engine/signs';
import { glyphWidth } from '#engine/text';

/** Text that is already broken into lines. `lineHeight` is in design units. */
export interface TextLayout {
  readonly lines: readonly Line[];
  readonly lineHeight: number;
  readonly align: Align;
  /** The CSS colour of the words that have none of their own. */
  readonly colour: string;
}

// These are fractions of the font size; offsets count down from the middle of the line.
const BASELINE = 0.36;
/** The width of the line that is drawn round bold characters. */
const BOLD = 0.03;
/**
 * The width of the line that is erased round Chinese characters. The font gives 藏 strokes as thick as those of 人, which
 * leaves gaps of less than a pixel between them.
 */
const THINNING = 0.012;
/** From this font size on the gaps are wide enough, and characters keep their full weight. */
const LARGE = 42;
const UNDERLINE = { offset: 0.48, thickness: 0.05 };
const CHINESE = /\p{Script=Han}/u;
/** The free border round the text, in design units: glyphs may reach beyond their widths. */
export const MARGIN = 12;

/** Turns a node's tint into a CSS colour: `0xff0000` becomes `#ff0000`. */
export const cssColour = (tint: number): string => `#${tint.toString(16).padStart(6, '0')}`;

/** Returns a new canvas with the text and a border of `MARGIN`, at `density` pixels a design unit. */
export function drawText({ lines, lineHeight, align, colour }: TextLayout, density: number): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  const width = Math.max(...lines.map((line) => line.width));
  canvas.width = Math.ceil((width + 2 * MARGIN) * density);
  canvas.height = Math.ceil((lines.length * lineHeight + 2 * MARGIN) * density);
  const context = canvas.getContext('2d') as CanvasRenderingContext2D;
  context.scale(density, density);
  context.lineJoin = 'round';
  lines.forEach((line, i) => {
    const base = MARGIN + (i + 0.5) * lineHeight + BASELINE * Math.max(0, ...line.runs.map(({ size }) => size));
    let x = MARGIN + indent(align, width - line.width);
    for (const run of line.runs) {
      const start = x;
      context.font = `${run.size}px Quorvane, sans-serif`;
      context.fillStyle = context.strokeStyle = colour;
      // The canvas ignores an invalid colour, so the default set above stays.
      if (run.colour) context.fillStyle = context.strokeStyle = run.colour;
      context.lineWidth = run.size * (run.bold ? BOLD : THINNING);
      for (const character of run.text) {
        const advance = glyphWidth(character) * run.size;
        const sign = signs[character];
        if (sign) drawSign(context, sign, x + advance / 2, base - BASELINE * run.size, run.size);
        else {
          context.fillText(character, x, base);
          if (run.bold) context.strokeText(character, x, base);
          else if (run.size < LARGE && CHINESE.test(character)) eraseEdge(context, character, x, base);
        }
        x += advance;
      }
      if (run.underline)
        context.fillRect(
          start,
          base + (UNDERLINE.offset - BASELINE) * run.size,
          x - start,
          UNDERLINE.thickness * run.size,
        );
    }
  });
  return canvas;
}

function eraseEdge(context: CanvasRenderingContext2D, character: string, x: number, y: number): void {
  context.globalCompositeOperation = 'destination-out';
  context.strokeText(character, x, y);
  context.globalCompositeOperation = 'source-over';
}

/** Draws a sign with its middle at `x` and `y`, in the context's colours. */
function drawSign(context: CanvasRenderingContext2D, { path, filled }: Sign, x: number, y: number, size: number): void {
  const shape = new Path2D(path);
  context.save();
  context.transform(size / 100, 0, 0, size / 100, x, y);
  context.lineWidth = SIGN_LINE;
  context.lineCap = 'round';
  if (filled) context.fill(shape);
  context.stroke(shape);
  context.restore();
}
