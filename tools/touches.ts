// Finds places where a tap is judged otherwise than what one sees there, such as a shoe that doesn't win because the
// empty corner of a mouse's picture lies over it:
//   npm run touches                      all levels, in some minutes
//   npm run touches -- LevelKa9/1-20     a folder; also a level, a series, or several names
//
// It also lists what is free to touch and lies in front of something that is not: a finger that means the latter gets
// no answer there.
//
// A row is a place to look at, not a fault: a level may mean it so. The picture's own area may be a little larger than
// what is seen of it.
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import { engine } from '#engine/engine';
import type { Point } from '#engine/geometry';
import type { Node } from '#engine/node';
import { Picture } from '#engine/picture';
import { PictureStore } from '../pictures/store';
import { lineage, ownerAt } from '../test/parts';
import { isHiddenAt, toWorld } from '../test/sight';
import { levelsNamed } from './levelsNamed';
import { type Moment, momentsOf, type Outcome, outcomeOf } from './moments';

/** The units between two places that are compared. */
const SPACING = 12;
/** The height of the top bar and the question, in units. */
const HEADING = 200;
/** Fewer places than this are no more than an edge. */
const LEAST = 8;
/**
 * How far beside what is seen of it a thing may be touched, in units: where another thing is seen, and where none is.
 */
const MARGIN = { overThing: 36, overScenery: 72 };
const OPAQUE = 128;

interface Place {
  readonly at: Point;
  /** What is seen there, and what of it answers touches: itself or what it lies in. */
  readonly seen: Node | undefined;
  readonly meant: Node | undefined;
  readonly touched: Node | undefined;
  /** What would be touched there if that thing were away. */
  readonly behind: Node | undefined;
}

const store = new PictureStore();
const { pictures } = await store.read();
/** The opacity of each pixel of a picture, by address. */
const pixels = new Map<string, { readonly width: number; readonly height: number; readonly data: Buffer }>();

const { positionals } = parseArgs({ allowPositionals: true });
for (const played of (await Promise.all((positionals.length > 0 ? positionals : ['']).map(levelsNamed))).flat())
  for (const moment of momentsOf(played)) await compare(played.level, moment);
store.close();

async function compare(level: string, { before, begin }: Moment): Promise<void> {
  const { root } = await begin();
  const places = await placesIn(root);
  const outcomes = new Map<Node | undefined, Outcome>([[undefined, 'free']]);
  for (const thing of new Set(places.map(({ touched }) => touched))) {
    if (!thing) continue;
    const own = places.filter(({ touched }) => touched === thing);
    const best = own.filter(({ meant }) => meant === thing);
    const { at } = (best.length > 0 ? best : own)[Math.floor((best.length || own.length) / 2)] as Place;
    outcomes.set(thing, await outcomeOf(await begin(), `tap ${at.x}/${at.y}`));
  }
  const shownAt = new Map(places.map(({ at, meant }) => [`${at.x}/${at.y}`, meant]));
  const rows = new Map<string, Point[]>();
  for (const { at, seen, meant, touched } of places) {
    const [wanted, given] = [outcomes.get(meant), outcomes.get(touched)];
    if (!wanted || wanted === given || (touched && seen && lineage(seen).includes(touched))) continue;
    const margin = given === 'free' ? SPACING : meant ? MARGIN.overThing : MARGIN.overScenery;
    if (touched && around(at, margin).some((place) => shownAt.get(place) === touched)) continue;
    const row = `one sees ${seen?.name ?? 'nothing'} (${wanted}), but touches ${touched?.name ?? 'nothing'} (${given})`;
    rows.set(row, [...(rows.get(row) ?? []), at]);
  }
  const print = (row: string, { x, y }: Point) =>
    console.log(`${level} ${before && `after ${before}`}: ${row}, as at ${x}/${y}`);
  const middleOf = (found: readonly Point[]) => found[Math.floor(found.length / 2)] as Point;
  for (const [row, found] of rows) if (found.length >= LEAST) print(row, middleOf(found));

  const pairs = new Map<Node, Map<Node, Point[]>>();
  for (const { at, touched, behind } of places) {
    if (!touched || !behind || outcomes.get(touched) !== 'free' || (outcomes.get(behind) ?? 'free') === 'free')
      continue;
    const hidden = pairs.get(touched) ?? new Map<Node, Point[]>();
    pairs.set(touched, hidden.set(behind, [...(hidden.get(behind) ?? []), at]));
  }
  for (const [front, hidden] of pairs)
    for (const [behind, found] of hidden) {
      const at = middleOf(found);
      if (found.length < LEAST || (await outcomeOf(await begin(), `tap ${at.x}/${at.y}`)) !== 'free') continue;
      print(`${front.name} (free) lies in front of ${behind.name} (${outcomes.get(behind)})`, at);
    }
}

/** Everything below the question, place by place. */
async function placesIn(root: Node): Promise<Place[]> {
  const drawn = inDrawOrder(root).filter((node): node is Picture => node instanceof Picture && !!node.url);
  for (const { url } of drawn) await load(url as string);
  const { width, height } = engine.stage;
  const [across, down] = [Math.floor(width / 2 / SPACING) * SPACING, Math.floor(height / 2 / SPACING) * SPACING];
  const places: Place[] = [];
  for (let y = -down; y < height / 2 - HEADING; y += SPACING)
    for (let x = -across; x <= across; x += SPACING) {
      const point = toWorld({ x, y });
      const seen = drawn.findLast((picture) => isOpaque(picture, point) && !isHiddenAt(picture, point));
      const meant = seen && lineage(seen).find((node) => node !== root && node.hasTouchListeners);
      const owner = ownerAt(point);
      const touched = owner === root ? undefined : owner;
      places.push({ at: { x, y }, seen, meant, touched, behind: touched && behindAt(point, touched) });
    }
  return places;
}

function behindAt(point: Point, front: Node): Node | undefined {
  const before = front.ignoresTouches;
  front.ignoresTouches = true;
  const behind = ownerAt(point);
  front.ignoresTouches = before;
  return behind && lineage(front).includes(behind) ? undefined : behind;
}

function inDrawOrder(node: Node): Node[] {
  return node.active ? [node, ...node.drawOrder.flatMap(inDrawOrder)] : [];
}

async function load(url: string): Promise<void> {
  const picture = pictures.get(url.replace(/^res\//, ''));
  if (!picture || pixels.has(url)) return;
  const alpha = sharp(await store.fileOf(picture))
    .ensureAlpha()
    .extractChannel('alpha')
    .raw();
  const { data, info } = await alpha.toBuffer({ resolveWithObject: true });
  pixels.set(url, { width: info.width, height: info.height, data });
}

function isOpaque(picture: Picture, point: Point): boolean {
  const drawing = pixels.get(picture.url ?? '');
  if (!drawing || !picture.covers(point)) return false;
  const { x, y, width, height } = picture.rectangle;
  const at = picture.fromWorld(point);
  const column = Math.min(drawing.width - 1, Math.floor(((at.x - x) / width) * drawing.width));
  const row = Math.min(drawing.height - 1, Math.floor((1 - (at.y - y) / height) * drawing.height));
  return (drawing.data[row * drawing.width + column] ?? 0) >= OPAQUE;
}

/** The places at most so many units from one, as keys. */
function around({ x, y }: Point, margin: number): string[] {
  const found: string[] = [];
  for (let dx = -margin; dx <= margin; dx += SPACING)
    for (let dy = -margin; dy <= margin; dy += SPACING)
      if (Math.hypot(dx, dy) <= margin) found.push(`${x + dx}/${y + dy}`);
  return found;
}
