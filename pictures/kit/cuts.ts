/** Finds the edges of a finished picture that cut its drawing off. */
import { createRequire } from 'node:module';
import { renderAsync } from '@resvg/resvg-js';
import { Art, type Edge, sizeOf } from './art';
import { type Box, boxOf, contains, grown, overlaps, shifted } from './box';
import type { Content } from './content';
import { gameFonts } from './gameFonts';
import { invert, transformBox } from './matrix';
import { svgDocument } from './svg';

/** How far round the picture it is looked whether the drawing goes on. In design units, each a pixel here. */
const MARGIN = 2;

/** The length from which a cut is seen, in design units. The top of a curve may reach a little too far. */
const SHORTEST = 5;

/** The share of an edge from which the drawing fills it: a backdrop or a photo, which may end anywhere. */
const FILLED = 0.9;

const require = createRequire(import.meta.url);
const fontFiles = Object.values(gameFonts).map(({ file }) => require.resolve(file));

/**
 * The edges at which a drawing goes on beyond its picture, and so is cut off flat. Edges that it fills from corner to
 * corner don't count, nor do those at which it is meant to end.
 */
export async function cutEdges(art: Art): Promise<Edge[]> {
  const { box, content, ends } = art.ink();
  const { width, height } = sizeOf(art);
  const picture = shifted(boxOf(width, height), (box.left + box.right) / 2, (box.bottom + box.top) / 2);
  const whole = uncut(content, picture);
  // Most drawings lie within their pictures and needn't be rendered.
  const near = grown(picture, MARGIN / 2);
  if (!reaches(whole, (box) => overlaps(box, near) && !contains(near, box))) return [];

  const svg = svgDocument(new Art(grown(picture, MARGIN), whole, 'done'), 1);
  const { pixels } = await renderAsync(svg, {
    font: { loadSystemFonts: false, fontFiles: svg.includes('<text') ? fontFiles : [] },
  });
  /** Whether each pixel of a line along the picture is drawn, from `x` and `y` in steps of `dx` and `dy`. */
  const line = (x: number, y: number, [dx, dy]: readonly [number, number]) =>
    Array.from({ length: dx ? width : height }, (_, i) => {
      const [column, row] = [x + (i + MARGIN) * dx, y + (i + MARGIN) * dy];
      return pixels[4 * (row * (width + 2 * MARGIN) + column) + 3]! > 100;
    });
  const [across, down] = [
    [1, 0],
    [0, 1],
  ] as const;
  const [right, bottom] = [width + 2 * MARGIN - 1, height + 2 * MARGIN - 1];
  const lines: Record<Edge, [outside: boolean[], inside: boolean[]]> = {
    left: [line(0, 0, down), line(MARGIN, 0, down)],
    right: [line(right, 0, down), line(right - MARGIN, 0, down)],
    bottom: [line(0, bottom, across), line(0, bottom - MARGIN, across)],
    top: [line(0, 0, across), line(0, MARGIN, across)],
  };
  return (Object.keys(lines) as Edge[]).filter((edge) => {
    const [outside, inside] = lines[edge];
    const isFilled = inside.filter(Boolean).length >= FILLED * inside.length;
    return !ends.includes(edge) && !isFilled && longestRun(outside) >= SHORTEST;
  });
}

/**
 * The content with each straight cut along the edge of `picture` moved out of sight, to show what was cropped there.
 */
function uncut(content: Content, picture: Box, margin = 2 * MARGIN): Content {
  const bounds = grown(content.bounds, margin);
  switch (content.type) {
    case 'group':
      return { ...content, bounds, children: content.children.map((child) => uncut(child, picture, margin)) };
    case 'transform': {
      const inner = transformBox(invert(content.matrix), picture);
      const scale = (inner.right - inner.left) / (picture.right - picture.left);
      return { ...content, bounds, child: uncut(content.child, inner, margin * scale) };
    }
    case 'fade':
    case 'recolour':
      return { ...content, bounds, child: uncut(content.child, picture, margin) };
    case 'clip': {
      // Rounded corners are a shape of their own.
      if (content.radius > 0) return content;
      const { left, right, bottom, top } = content.bounds;
      const isNear = (a: number, b: number) => Math.abs(a - b) < margin / 4;
      const wider = {
        left: isNear(left, picture.left) ? left - margin : left,
        right: isNear(right, picture.right) ? right + margin : right,
        bottom: isNear(bottom, picture.bottom) ? bottom - margin : bottom,
        top: isNear(top, picture.top) ? top + margin : top,
      };
      return { ...content, bounds: wider, child: uncut(content.child, picture, margin) };
    }
    default:
      return content;
  }
}

/** Whether any shape's box is outside, by a test for boxes in the coordinates of `content`. */
function reaches(content: Content, isOutside: (box: Box) => boolean): boolean {
  if (!isOutside(content.bounds)) return false;
  switch (content.type) {
    case 'group':
      return content.children.some((child) => reaches(child, isOutside));
    case 'transform':
      return reaches(content.child, (box) => isOutside(transformBox(content.matrix, box)));
    case 'outline':
      return reaches(content.child, (box) => isOutside(grown(box, content.width)));
    case 'clip':
    case 'fade':
    case 'recolour':
      return reaches(content.child, isOutside);
    default:
      return true;
  }
}

function longestRun(values: readonly boolean[]): number {
  let [run, longest] = [0, 0];
  for (const value of values) {
    run = value ? run + 1 : 0;
    longest = Math.max(longest, run);
  }
  return longest;
}
