// Plays a level at hundreds of places, and prints what wins, what costs something and what is free:
//   npm run outcomes -- LevelKa9_3       one level, or its number in the main line; also a folder, or several names
//   --after "tap lamp, wait 1"           begins after these sentences, which test/sentences.ts explains
//
// It taps all over the screen, tries other gestures on each thing that listens, and drops each thing that can be
// carried at many places: first as the level opens, then just before the last act of its solution. Hold that against
// what the level is meant to do. It shows the target that reaches over the next word, and the gesture that slips
// through.
//
// Places are ranges of x and y from the middle of the scene. In the map of a carried thing each letter stands for where
// its middle was dropped: W wins, x costs, and · is free.
import { parseArgs } from 'node:util';
import { engine } from '#engine/engine';
import { around, distance, type Point } from '#engine/geometry';
import type { Node } from '#engine/node';
import { middleOf, ownerAt } from '../test/parts';
import type { Play } from '../test/play';
import { headless } from '../test/player';
import { perform } from '../test/sentences';
import { toWorld } from '../test/sight';
import { minus } from '../test/vectors';
import { levelsNamed } from './levelsNamed';
import { momentsOf, type Outcome, outcomeOf } from './moments';

/** The units between two taps, and between two places where a thing is dropped. */
const TAP_SPACING = 36;
const DROP_SPACING = 60;
/** The height of the top bar, in units. It isn't part of the level. */
const TOP_BAR = 100;
/** The units by which a thing is pulled to see whether it can be carried. */
const PULL = 60;
/** What players try on a thing besides a tap. The thing stands for `@`. */
const GESTURES = [
  'rub @ 14',
  'rub @ 14 up',
  'hold @ 2.5',
  'tap @ 5',
  'drag @ 0 150',
  'drag @ 0 -150',
  'drag @ -150 0',
  'drag @ 150 0',
  'pinch @ 60 260',
  'pinch @ 260 60',
];
const LETTERS: Readonly<Record<Outcome, string>> = { wins: 'W', costs: 'x', free: '·', 'off the screen': ' ' };

const { values, positionals } = parseArgs({ allowPositionals: true, options: { after: { type: 'string' } } });
for (const played of (await Promise.all(positionals.map(levelsNamed))).flat())
  for (const { before, begin } of momentsOf(played, values.after)) {
    console.log(`${played.level} ${before ? `after ${before}` : 'as it opens'}`);
    await printOutcomes(begin);
  }

/** @param begin opens the level and plays it up to the moment that is looked at */
async function printOutcomes(begin: () => Promise<Play>): Promise<void> {
  const tryAct = async (act: string) => outcomeOf(await begin(), act);
  await begin();
  /** The places at which a finger gets each thing. */
  const held = new Map<Node, Point[]>();
  for (const place of placesAt(TAP_SPACING)) {
    const thing = ownerAt(toWorld(place));
    if (thing) held.set(thing, [...(held.get(thing) ?? []), place]);
  }
  for (const [thing, places] of held) {
    const middle = minus(middleOf(thing), toWorld({ x: 0, y: 0 }));
    const grip = places.reduce((best, place) => (distance(place, middle) < distance(best, middle) ? place : best));
    console.log(`  ${thing.name}, held at ${written(grip)}`);

    const taps = await sorted(places, (place) => tryAct(`tap ${written(place)}`));
    for (const [outcome, places] of taps) console.log(`    ${outcome}: tap ${rangeOf(places)}`);
    const gestures = await sorted(GESTURES, (gesture) => tryAct(gesture.replace('@', written(grip))));
    for (const [outcome, found] of gestures) console.log(`    ${outcome}: ${found.join(', ').replaceAll(' @', '')}`);

    if (!(await follows(await begin(), grip))) continue;
    const drops = new Map<number, string>();
    for (const { x, y } of placesAt(DROP_SPACING)) {
      const outcome = await tryAct(`drag ${written(grip)} ${x - middle.x} ${y - middle.y}`);
      drops.set(y, (drops.get(y) ?? '') + LETTERS[outcome]);
    }
    for (const [y, letters] of drops) console.log(`${y}`.padStart(8), letters);
  }
}

/** Groups things by how each of them turns out. */
async function sorted<T>(things: readonly T[], outcomeOf: (thing: T) => Promise<Outcome>): Promise<Map<Outcome, T[]>> {
  const groups = new Map<Outcome, T[]>();
  for (const thing of things) {
    const outcome = await outcomeOf(thing);
    groups.set(outcome, [...(groups.get(outcome) ?? []), thing]);
  }
  return groups;
}

/** Whether what lies at a place comes along with a finger. */
async function follows(play: Play, grip: Point): Promise<boolean> {
  const thing = ownerAt(toWorld(grip));
  if (!thing || thing === play.root) return false;
  const before = middleOf(thing);
  const inwards = `${grip.x > 0 ? -PULL : PULL} ${grip.y > 0 ? -PULL : PULL}`;
  await perform(headless(play), `press ${written(grip)}, pull ${written(grip)} ${inwards}`);
  return distance(before, middleOf(thing)) > PULL / 2;
}

/** Places all over the narrowest screen below the top bar, so many units apart, row by row. */
function placesAt(spacing: number): Point[] {
  const { width, height } = engine.stage;
  const side = Math.floor(width / 2 / spacing);
  const [top, bottom] = [Math.floor((height / 2 - TOP_BAR - 1) / spacing), Math.floor(height / 2 / spacing)];
  const places: Point[] = [];
  for (let row = top; row >= -bottom; row -= 1)
    for (let column = -side; column <= side; column += 1) places.push({ x: column * spacing, y: row * spacing });
  return places;
}

function written({ x, y }: Point): string {
  return `${Math.round(x)}/${Math.round(y)}`;
}

/** Such as `-120/40 to 60/220`: the corners of the box that holds all these places. */
function rangeOf(places: readonly Point[]): string {
  const { x, y, width, height } = around(places);
  return width + height > 0 ? `${written({ x, y })} to ${written({ x: x + width, y: y + height })}` : written({ x, y });
}
