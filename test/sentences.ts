/**
 * What a player does, in words: `tap hats.1, drag smile to face, wait 0.5`.
 * The headless driver and a real page both understand it.
 *
 *     tap ball                                 hats.1 is the second hat, 0/400 a place in the level
 *     drag smile to face, drag rope 0 -120     onto another thing, or this way
 *     rub lamp 13, rub boy 7 up                strokes to and fro, along x or y
 *     sweep hair left 60                       quickly this way, so far
 *     circle clock -90                         round its middle, clockwise
 *     pinch girl 300 100                       two fingers, from one distance to another
 *     hold bulb 1.6                            seconds
 *     press eye, pull leg 0 300, lift eye      fingers by hand, known by where they came down
 *     type number 15                           and "确定"
 *     tilt left, shake                         right, over (head down), down (on its face)
 */
import type { Point } from '#engine/geometry';
import type { Motion } from '#engine/motion';

/** So far from the middle of a part, or of the level. */
export interface Target extends Point {
  readonly part?: string;
}
/** Whoever understands these can play. What takes time may answer with a promise. */
export interface Player {
  press(at: Target): Hand | Promise<Hand>;
  /** Writes into what takes an answer, and presses its "确定". */
  type(into: string, text: string): unknown;
  tilt(reading: Motion): unknown;
  wait(seconds: number): unknown;
}
export interface Hand {
  /** In steps of at most this length, one each tick. */
  move(to: Target | { readonly by: Point }, step: number): unknown;
  lift(): unknown;
}

/** Things with narrow bounds refuse long steps. Rubbing and sweeping are known by them. */
const STEP = 10;
const STROKE = 32;
const SWEEP = 30;
const CIRCLE = 100;

const ways = { left: { x: -1, y: 0 }, right: { x: 1, y: 0 }, up: { x: 0, y: 1 }, down: { x: 0, y: -1 } };
const poses = {
  left: { x: -1, y: 0, z: 0 },
  right: { x: 1, y: 0, z: 0 },
  over: { x: 0, y: 1, z: 0 },
  down: { x: 0, y: 0, z: -1 },
};

/** Does what the sentences say, one after the other. */
export async function perform(player: Player, sentences: string): Promise<void> {
  const hands = new Map<string, Hand>();
  for (const sentence of sentences.split(',')) {
    const [verb = '', ...words] = sentence.trim().split(/\s+/);
    await oneOf(verbs, verb)({ player, hands, words });
  }
}

interface Telling {
  readonly player: Player;
  /** Those that are down. */
  readonly hands: Map<string, Hand>;
  readonly words: readonly string[];
}
const verbs: Readonly<Record<string, (telling: Telling) => unknown>> = {
  tap: ({ player, words: [at] }) => touch(player, at, () => {}),
  drag: async ({ player, words: [at, ...where] }) => {
    await touch(player, at, (hand) => hand.move(goal(where), STEP));
    // What was dropped may be on its way home.
    await player.wait(0.25);
  },
  rub: ({ player, words: [at, strokes, way] }) =>
    touch(player, at, async (hand) => {
      for (let i = 0; i < number(strokes); i += 1) {
        // A finger that is back where it came down would be a tap.
        const step = i % 2 ? 0.1 - STROKE : STROKE;
        await hand.move({ by: way === 'up' ? { x: 0, y: step } : { x: step, y: 0 } }, STROKE);
      }
    }),
  sweep: ({ player, words: [at, way, far] }) => {
    const { x, y } = oneOf(ways, way);
    return touch(player, at, (hand) => hand.move({ by: { x: x * number(far), y: y * number(far) } }, SWEEP));
  },
  circle: ({ player, words: [at, degrees] }) =>
    touch(player, at, async (hand) => {
      const steps = Math.ceil(Math.abs(number(degrees)) / 5);
      let last: Point = { x: 0, y: 0 };
      for (let i = 0; i <= steps; i += 1) {
        const turn = (-number(degrees) * Math.PI * i) / steps / 180;
        const next = { x: CIRCLE * Math.cos(turn), y: CIRCLE * Math.sin(turn) };
        await hand.move({ by: { x: next.x - last.x, y: next.y - last.y } }, STEP);
        last = next;
      }
    }),
  pinch: async ({ player, words: [at, from, to] }) => {
    const fingers: { readonly side: number; readonly hand: Hand }[] = [];
    for (const side of [-0.5, 0.5]) {
      const middle = place(at);
      fingers.push({ side, hand: await player.press({ ...middle, x: middle.x + side * number(from) }) });
    }
    const way = number(to) - number(from);
    const steps = Math.ceil(Math.abs(way) / 2 / STEP);
    for (let i = 0; i < steps; i += 1)
      for (const { side, hand } of fingers) await hand.move({ by: { x: (side * way) / steps, y: 0 } }, STEP);
    for (const { hand } of fingers) await hand.lift();
  },
  hold: ({ player, words: [at, seconds] }) => touch(player, at, () => player.wait(number(seconds))),

  press: async ({ player, hands, words: [at = ''] }) => {
    hands.set(at, await player.press(place(at)));
  },
  pull: ({ hands, words: [at, ...where] }) => down(hands, at).move(goal(where), STEP),
  lift: ({ hands, words: [at] }) => down(hands, at).lift(),

  type: ({ player, words: [into = '', ...text] }) => player.type(into, text.join(' ')),
  tilt: ({ player, words: [pose] }) => player.tilt(oneOf(poses, pose)),
  shake: async ({ player }) => {
    for (let i = 0; i < 10; i += 1) await player.tilt({ x: i % 2 ? 3 : -3, y: -1, z: 0 });
  },
  wait: ({ player, words: [seconds] }) => player.wait(number(seconds)),
};

async function touch(player: Player, at: string | undefined, then: (hand: Hand) => unknown): Promise<void> {
  const hand = await player.press(place(at));
  await then(hand);
  await hand.lift();
}

// --- single words

function place(word = ''): Target {
  const [x, y] = word.split('/').map(Number);
  if (y !== undefined) return { x: number(String(x)), y: number(String(y)) };
  if (!word) throw new Error('Where?');
  return { part: word, x: 0, y: 0 };
}
/** `to face`, or `0 -120`. */
function goal([first, second, third]: readonly string[]): Target | { readonly by: Point } {
  if (first === 'to') return place(second);
  if (third !== undefined) throw new Error(`"${third}" is too much`);
  return { by: { x: number(first), y: number(second) } };
}
function number(word: string | undefined): number {
  const value = Number(word || Number.NaN);
  if (Number.isNaN(value)) throw new Error(`"${word}" is no number`);
  return value;
}
function oneOf<T>(table: Readonly<Record<string, T>>, word = ''): T {
  const found = table[word];
  if (found === undefined) throw new Error(`"${word}" is none of ${Object.keys(table).join(', ')}`);
  return found;
}
function down(hands: ReadonlyMap<string, Hand>, at = ''): Hand {
  const hand = hands.get(at);
  if (!hand) throw new Error(`No finger is down on ${at}`);
  return hand;
}
