/**
 * The sentences in which a play tells what the player does: `tap hats.1, drag smile to face, wait 0.5`.
 * The tests run them without a screen, and `npm run look` runs them in a browser.
 *
 * A place is the middle of a part (`ball`, or `hats.1` for the second of a list), or a point `x/y` from the middle of
 * the scene (`0/400`). Distances are design units, with y upwards. In a test, pressing a part fails if another part
 * takes the touch.
 *
 *     tap ball               presses and lifts
 *     drag smile to face     drags to another place, lifts, and waits 0.25 s
 *     drag rope 0 -120       the same, by x and y
 *     rub lamp 13            13 strokes of 32 units, to and fro along x; `rub lamp 13 up` rubs along y
 *     sweep hair left 60     a quick drag of 60 units: left, right, up or down
 *     circle clock 90        moves 100 units to the right, then 90 degrees clockwise round the place (-90: anticlockwise)
 *     pinch girl 300 100     two fingers side by side, from 300 units apart to 100
 *     hold bulb 1.6          presses for 1.6 s
 *     wait 0.5               lets 0.5 s pass
 *
 *     press eye              puts one more finger down; `pull` and `lift` name it by this place
 *     pull eye 0 300         moves that finger by x and y, or `pull eye to nose`
 *     lift eye               lifts that finger
 *
 *     type number 15         enters 15 into the part `number`, and presses its "确定" if it has one
 *     tilt left              holds the phone so for 0.1 s: left, right, over (upside down) or down (face down)
 *     shake                  shakes the phone for 1 s
 */
import type { Point } from '#engine/geometry';
import type { Motion } from '#engine/motion';

/** A point in design units from the middle of a part, or of the scene if no part is named. */
export interface Target extends Point {
  readonly part?: string;
}
/** The actions that sentences are made of. Any method may return a promise, which is awaited. */
export interface Player {
  press(at: Target): Hand | Promise<Hand>;
  /** Enters a text into the part named `into`, and presses its "确定" if it has one. */
  type(into: string, text: string): unknown;
  /** Holds the phone in this position for a tenth of a second. */
  tilt(reading: Motion): unknown;
  wait(seconds: number): unknown;
}
/** One finger that is down. */
export interface Hand {
  /** Moves to a target or `by` a distance, in steps of at most `step` units, one each tick. */
  move(to: Target | { readonly by: Point }, step: number): unknown;
  lift(): unknown;
}

/** Units a tick of an ordinary move. A drag with bounds refuses a step that ends outside them, so steps are short. */
const STEP = 10;
/** Units a tick of a rub and of a sweep, which levels recognise by their long steps. */
const STROKE = 32;
const SWEEP = 30;
/** The radius of `circle`, in units. */
const CIRCLE = 100;

const ways = { left: { x: -1, y: 0 }, right: { x: 1, y: 0 }, up: { x: 0, y: 1 }, down: { x: 0, y: -1 } };
const poses = {
  left: { x: -1, y: 0, z: 0 },
  right: { x: 1, y: 0, z: 0 },
  over: { x: 0, y: 1, z: 0 },
  down: { x: 0, y: 0, z: -1 },
};

/** Plays sentences that are separated by commas, one after the other. Rejects at the first that makes no sense. */
export async function perform(player: Player, sentences: string): Promise<void> {
  const hands = new Map<string, Hand>();
  for (const sentence of sentences.split(',')) {
    const [verb = '', ...words] = sentence.trim().split(/\s+/);
    await oneOf(verbs, verb)({ player, hands, words });
  }
}

interface Sentence {
  readonly player: Player;
  /** The fingers that `press` has put down, by their place. */
  readonly hands: Map<string, Hand>;
  /** The words after the verb. */
  readonly words: readonly string[];
}
const verbs: Readonly<Record<string, (sentence: Sentence) => unknown>> = {
  tap: ({ player, words: [at] }) => touch(player, at, () => {}),
  drag: async ({ player, words: [at, ...where] }) => {
    await touch(player, at, (hand) => hand.move(goal(where), STEP));
    // The dropped thing may still be gliding home.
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

function place(word = ''): Target {
  const [x, y] = word.split('/').map(Number);
  if (y !== undefined) return { x: number(String(x)), y: number(String(y)) };
  if (!word) throw new Error('A place is missing: a part, or a point such as 0/400');
  return { part: word, x: 0, y: 0 };
}
/** Reads the end of a move: `to face`, or `0 -120`. */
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
