import { Art } from './art';
import { union } from './box';
import { extentsOf, hullOf } from './hull';

/**
 * Parts laid over each other, the last in front. The picture is as large as all parts together.
 * Things melt into one thing with one line round it. As soon as one part is `done` (a place, an inked part),
 * each part gets its own line.
 */
export function group(...parts: readonly Art[]): Art {
  const apart = parts.some(({ kind }) => kind === 'done');
  const kind = apart ? 'done' : parts.some((part) => part.kind === 'thing') ? 'thing' : 'writing';
  return laid(apart ? parts.map((part) => part.ink()) : parts, kind);
}

/** One thing made of any parts, writing and finished parts included: one line round all. */
export const melt = (...parts: readonly Art[]): Art => laid(parts, 'thing');

/** A picture of exactly this size, without a line round it; what reaches over its edge is cut off. */
export const frame = (width: number, height: number, ...parts: readonly Art[]): Art =>
  group(...parts)
    .crop(width, height)
    .plain();

function laid(parts: readonly Art[], kind: Art['kind']): Art {
  const box = union(parts.map((part) => part.box));
  const children = parts.map((part) => part.content);
  const bounds = union(children.map((child) => child.bounds));
  const hull = hullOf(extentsOf(parts.flatMap((part) => part.hull)));
  return new Art(box, { type: 'group', bounds, children }, kind, hull);
}

/** Drawings side by side, their middles on one line. */
export function row(parts: readonly Art[], gap = 0): Art {
  const width = parts.reduce((sum, part) => sum + part.width + gap, -gap);
  let x = -width / 2;
  return group(
    ...parts.map((part) => {
      const placed = part.centre().at(x + part.width / 2, 0);
      x += part.width + gap;
      return placed;
    }),
  );
}

/** Drawings one under the other, the first on top. */
export function column(parts: readonly Art[], gap = 0): Art {
  const height = parts.reduce((sum, part) => sum + part.height + gap, -gap);
  let y = height / 2;
  return group(
    ...parts.map((part) => {
      const placed = part.centre().at(0, y - part.height / 2);
      y -= part.height + gap;
      return placed;
    }),
  );
}

/**
 * States of one thing. The first picture keeps its tight box; the others get room on the short side,
 * so that the middle of the box stays on the same point and the thing does not jump when its picture changes.
 */
export function states<Name extends string>(pictures: Record<Name, Art>): Record<Name, Art> {
  const inked = Object.entries<Art>(pictures).map(([name, art]) => [name, art.ink()] as const);
  const first = inked[0]![1].box;
  const x = (first.left + first.right) / 2;
  const y = (first.bottom + first.top) / 2;
  const centred = inked.map(([name, art]) => {
    const width = Math.max(x - art.box.left, art.box.right - x);
    const height = Math.max(y - art.box.bottom, art.box.top - y);
    return [name, art.boxed({ left: x - width, right: x + width, bottom: y - height, top: y + height })];
  });
  return Object.fromEntries(centred);
}

/** Cuts a picture into equal pieces, row by row from the top left, for jigsaws. */
export function pieces(art: Art, columns: number, rows: number): Art[] {
  const whole = art.ink().centre();
  const width = whole.width / columns;
  const height = whole.height / rows;
  return Array.from({ length: columns * rows }, (_, i) => {
    const x = ((i % columns) + 0.5) * width - whole.width / 2;
    const y = whole.height / 2 - (Math.floor(i / columns) + 0.5) * height;
    return whole.crop(width, height, x, y).plain().centre();
  });
}

/** Names a list: `numbered('icon', [a, b])` gives `icon1`, `icon2`. */
export const numbered = (name: string, list: readonly Art[], from = 1): Record<string, Art> =>
  Object.fromEntries(list.map((art, i) => [`${name}${i + from}`, art]));
