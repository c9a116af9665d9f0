/** The ways to combine drawings, and to make several pictures of one thing. */
import { Art } from './art';
import { union } from './box';
import type { Content } from './content';
import { extentsOf, hullOf } from './hull';
import { drawnShadow, fallsOn, type Shadow, standsOn } from './shadow';

/**
 * Lays parts over each other, the last in front. The box holds all parts; place each with `at`. The group has the spots
 * of all parts; of two with one name, that of the part in front.
 *
 * Parts that are not inked yet share one outline, as one thing. But as soon as one part is inked or `plain` (a `place`,
 * a `card`, a `frame`), every other part gets an outline of its own. `melt` always gives one outline.
 *
 * @example group(card(place('meadow', 510, 690)), person('boy', 240).at(0, -150))
 */
export function group(...parts: readonly Art[]): Art {
  const separate = parts.some(({ kind }) => kind === 'done');
  const kind = separate ? 'done' : parts.some((part) => part.kind === 'thing') ? 'thing' : 'writing';
  return layered(separate ? parts.map((part) => part.ink()) : parts, kind);
}

/**
 * Lays parts over each other like `group`, but always as one thing with one outline round all, even if some parts are
 * writing, `plain` or inked. An inked part keeps its own outline too.
 *
 * @example melt(rect(120, 60, 'white', 12), word('出口', 36))
 */
export const melt = (...parts: readonly Art[]): Art => layered(parts, 'thing');

/**
 * A `group` cut to exactly this size, centred on the origin, with no outline round it. Parts get their own outlines
 * only if one of them is inked or `plain`, as a `place` is.
 *
 * @example card(frame(510, 690, place('room', 510, 690), table(300, 140).at(200, -180)))
 */
export const frame = (width: number, height: number, ...parts: readonly Art[]): Art =>
  group(...parts)
    .crop(width, height)
    .plain();

function layered(parts: readonly Art[], kind: Art['kind']): Art {
  const box = union(parts.map((part) => part.box));
  const { children, shadows } = withShadows(parts);
  const bounds = union(children.map((child) => child.bounds));
  const hull = hullOf(extentsOf(parts.flatMap((part) => part.hull)));
  const spots = Object.assign({}, ...parts.map((part) => part.spots));
  const ends = parts.flatMap((part) => part.ends.filter((edge) => Math.abs(part.box[edge] - box[edge]) < 1));
  return new Art(box, { type: 'group', bounds, children }, kind, hull, spots, shadows, ends);
}

/**
 * The contents of parts that lie over each other, with the shadows that fall on a part behind: on the ground of a
 * place, or on a rug. The other shadows are left to the whole. A thing on a shelf or in a car has none.
 */
function withShadows(parts: readonly Art[]): { children: Content[]; shadows: Shadow[] } {
  const shadows: Shadow[] = [];
  const children = parts.flatMap((part, i) => {
    const behind = parts.slice(0, i).reverse();
    const fallen = part.shadows.flatMap((shadow) => {
      const under = behind.find((other) => fallsOn(other.content, shadow) || standsOn(other.box, shadow));
      if (!under) shadows.push(shadow);
      const isOnGround = under && fallsOn(under.content, shadow) && shadow[1] <= (under.spots.ground?.[1] ?? Infinity);
      return isOnGround ? [drawnShadow(shadow)] : [];
    });
    return [...fallen, part.content];
  });
  return { children, shadows };
}

/** A `group` of parts from left to right, centred on the origin. `gap` is the space between their boxes. Default: 0. */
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

/** A `group` of parts from top to bottom, centred on the origin. `gap` is the space between their boxes. Default: 0. */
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
 * Lines up the looks of one thing, so that it does not jump when its picture changes. Draw them all round the same
 * origin. The first keeps its tight box; the others are padded until their boxes have the same middle. All come inked.
 *
 * @example ...states({ role: person('boy', 240), role_2: person('boy', 240, { pose: 'wave' }) })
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

/** Cuts a drawing into equal rectangles, for jigsaws: row by row from the top left, each centred on the origin. */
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

/**
 * Gives each drawing of a list a numbered key. `from` is the first number. Default: 1.
 *
 * @example numbered('icon', [a, b]) // { icon1: a, icon2: b }
 */
export const numbered = (name: string, list: readonly Art[], from = 1): Record<string, Art> =>
  Object.fromEntries(list.map((art, i) => [`${name}${i + from}`, art]));
