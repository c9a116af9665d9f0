/**
 * The sentences in which a play tells what the player does: `tap hats.1, drag smile to face, wait 0.5`. The tests run
 * them without a screen; `npm run look` and `npm run playthrough` run them in a browser.
 *
 * A place is the middle of a part (`ball`; `hats.1` for the second of a list; `hats.1.ribbon` for what lies in it), of
 * a caption (`自`), or a point `x/y` from the middle of the scene (`0/400`). Distances are design units, with y upwards.
 * A press fails if it is off the screen, or if the part that it names doesn't get the touch. A word too many fails too.
 *
 *     tap ball                  presses and lifts; `tap ball 5` does so five times
 *     tap left+right            presses both, then lifts both
 *     drag smile to face        drags to another place, lifts, and waits 0.25 s
 *     drag rope 0 -120          drags by x and y
 *     drag brush via a b 0/90   drags through several places, and lifts at the last
 *     drag brush by tip to a    brings the part `tip` there, instead of the finger; also with `via`
 *     drag2 stone 0 200         drags with two fingers, 40 units apart; also with `to`, `via` and `by`
 *     rub lamp 13               13 strokes of 32 units, to and fro along x; `rub lamp 13 up` rubs along y
 *     rub cloth on face 10      carries the cloth to the face, and rubs there
 *     sweep hair left 60        a quick drag of 60 units: left, right, up or down
 *     circle clock 90           presses just beside the middle, moves straight out to 100 units from it, then 90 degrees
 *                               clockwise round it (-90: back). A thing that turns about another point than its middle
 *                               turns by another angle: use `drag … via` for that
 *     pinch girl 300 100        two fingers side by side, from 300 units apart to 100
 *     hold bulb 1.6             presses for 1.6 s
 *     wait 0.5                  lets 0.5 s pass
 *
 *     press eye                 puts one more finger down; `pull` and `lift` name it by this place
 *     pull eye 0 300            moves that finger; also with `to`, `via` and `by`
 *     lift eye                  lifts that finger
 *
 *     type number 15            enters 15 into the part `number`, and presses its "确定" if it has one; `type 0/-90 15`
 *                               enters it into the field at that point
 *     type keys 327546          taps the keys or tiles with these captions, in the part or the list `keys`
 *
 *     tilt left                 turns the phone and keeps it so: left, right, over (upside down), down (face down),
 *                               up (face up) or upright. The sensor reports ten times a second
 *     tilt left 2               holds it so for 2 s, then upright again. A browser may report one reading more
 *     tilt half left            halfway between upright and that pose; also with seconds
 *     tilt 0.5/-0.8/0           by the sensor's reading x/y/z, in g; also with seconds
 *     shake                     shakes the phone for 1 s
 *
 *     see boy happy             fails unless the picture is shown with this look
 *     see display 15            fails unless the label, button or input is shown with this text
 *     see key hidden            fails unless it is inactive, transparent, off the screen or masked at its middle;
 *                               `see key shown` is the opposite. Neither knows what lies in front of it
 *     see ball at hoop          fails unless the ball's middle is in the hoop's box, or within 20 units of the place
 *
 *     seed 7                    at the start of a play: the seed of the game's random numbers. Default: 1
 *     date 2026-03-15           at the start of a play: the local date, or `2026-03-15T20:30`. Default: 2 January 2026
 *     stored lastLevel2 100     at the start of a play: a value in the game's storage; a `;` in it stands for a comma
 */
import type { Motion } from '#engine/motion';
import { Hand, type HandStyle, STEADY } from './hands';
import { UPRIGHT } from './platform';
import type { Player } from './player';
import { reasonOf } from './reason';
import { minus, plus, times } from './vectors';
import { type Target, Words } from './words';

/** Units a tick of a rub and of a sweep, which levels recognise by their long steps. */
const STROKE = 32;
const SWEEP = 30;
/** The radius of `circle`, in units. */
const CIRCLE = 100;
/** The units beside the middle at which `circle` presses. In the very middle a finger has no angle to start from. */
const OFF_PIVOT = 15;
/** The units between the two fingers of `drag2`. */
const FINGER_GAP = 40;
/** The pull along each of two axes of a phone that is tilted halfway, in g, as Shift and an arrow key give it. */
const HALF = 0.74;

const ways = { left: { x: -1, y: 0 }, right: { x: 1, y: 0 }, up: { x: 0, y: 1 }, down: { x: 0, y: -1 } };
const quarterTurns = {
  left: { x: -1, y: 0, z: 0 },
  right: { x: 1, y: 0, z: 0 },
  down: { x: 0, y: 0, z: -1 },
  up: { x: 0, y: 0, z: 1 },
};
const poses = { ...quarterTurns, over: { x: 0, y: 1, z: 0 }, upright: UPRIGHT };

/** The chance, the date and the saved game that a play asks for. */
export interface Setup {
  seed?: number;
  date?: Date;
  stored?: Record<string, string>;
}

/** Splits a play into the sentences at its start that say how the game is opened, and those after them. */
export function splitSetup(play: string): { setup: Setup; sentences: string } {
  const setup: Setup = {};
  const sentences = play.split(',');
  while (/^\s*(seed|date|stored)\b/.test(sentences[0] ?? '')) {
    const words = new Words(sentences.shift() as string);
    const what = words.next();
    if (what === 'seed') setup.seed = words.number();
    else if (what === 'date') setup.date = words.date();
    else setup.stored = { ...setup.stored, [words.next()]: words.rest().replaceAll(';', ',') };
    words.end();
  }
  return { setup, sentences: sentences.join(',') };
}

/**
 * Plays sentences that are separated by commas, one after the other. Rejects at the first that fails, and names it.
 * @param hands the fingers that earlier sentences have left down, by their place. Default: none
 */
export async function perform(
  player: Player,
  sentences: string,
  style = STEADY,
  hands = new Map<string, Hand>(),
): Promise<void> {
  const press = (at: Target) => Hand.press(player, at, style);
  for (const sentence of sentences ? sentences.split(',') : []) {
    const words = new Words(sentence);
    try {
      await words.oneOf(verbs)({ player, style, hands, words, press });
      words.end();
    } catch (error) {
      throw new Error(`${sentence.trim()}: ${reasonOf(error)}`);
    }
  }
}

interface Sentence {
  readonly player: Player;
  readonly style: HandStyle;
  /** The fingers that the verb `press` has put down, by their place. */
  readonly hands: Map<string, Hand>;
  /** The words after the verb. */
  readonly words: Words;
  press(at: Target): Promise<Hand>;
}
const verbs: Readonly<Record<string, (sentence: Sentence) => unknown>> = {
  async tap({ words, press }) {
    const places = words.places();
    for (let left = words.more ? words.count() : 1; left > 0; left -= 1) {
      const hands = [];
      for (const place of places) hands.push(await press(place));
      for (const hand of hands) await hand.lift();
    }
  },
  drag: async (sentence) => drag(sentence, [await sentence.press(sentence.words.place())]),
  drag2: async (sentence) => drag(sentence, await pressPair(sentence, sentence.words.place(), FINGER_GAP)),
  async rub({ words, style, press }) {
    const hand = await press(words.place());
    if (words.skip('on')) await hand.move(plus(await hand.wayTo(words.place()), style.slip));
    const strokes = words.count();
    const way = words.skip('up') ? ways.up : ways.right;
    // A finger that is back where it came down would be a tap.
    for (let i = 0; i < strokes; i += 1) await hand.move(times(way, i % 2 ? 0.1 - STROKE : STROKE), STROKE);
    await hand.lift();
  },
  async sweep({ words, style, press }) {
    const hand = await press(words.place());
    await hand.move(times(words.oneOf(ways), words.number()), Math.max(SWEEP, style.step));
    await hand.lift();
  },
  async circle({ player, words, style }) {
    const hand = await Hand.press(player, words.place(), style, OFF_PIVOT);
    const start = Math.atan2(hand.grip.y, hand.grip.x);
    const radians = (-words.number() * Math.PI) / 180;
    const steps = Math.max(1, Math.ceil((Math.abs(radians) * CIRCLE) / style.step));
    let last = hand.grip;
    for (let i = 0; i <= steps; i += 1) {
      const angle = start + (radians * i) / steps;
      const next = times({ x: Math.cos(angle), y: Math.sin(angle) }, CIRCLE);
      await hand.move(minus(next, last));
      last = next;
    }
    await hand.lift();
  },
  async pinch(sentence) {
    const { words, style } = sentence;
    const [at, from, to] = [words.place(), words.number(), words.number()];
    const [left, right] = await pressPair(sentence, at, from);
    const steps = Math.ceil(Math.abs(to - from) / 2 / style.step);
    for (let i = 0; i < steps; i += 1) {
      await left.move(times(ways.left, (to - from) / 2 / steps));
      await right.move(times(ways.right, (to - from) / 2 / steps));
    }
    for (const hand of [left, right]) await hand.lift();
  },
  async hold({ player, words, press }) {
    const hand = await press(words.place());
    await player.wait(words.seconds());
    await hand.lift();
  },
  wait: ({ player, words }) => player.wait(words.seconds()),

  async press({ hands, words, press }) {
    const name = words.peek;
    if (hands.has(name)) throw new Error(`A finger is down on ${name} already: use drag2, or press a point`);
    hands.set(name, await press(words.place()));
  },
  pull: ({ hands, words, style }) => follow(words, [down(hands, words.next())], { ...style, slip: STEADY.slip }),
  async lift({ hands, words, style: { slip } }) {
    const name = words.next();
    const hand = down(hands, name);
    hands.delete(name);
    if (hand.moved && (slip.x || slip.y)) await hand.move(slip);
    await hand.lift();
  },

  type: ({ player, words }) => player.type(words.place(), words.rest()),

  async tilt({ player, words }) {
    await player.tilt(pose(words));
    // Long enough for the sensor to report.
    if (!words.more) return player.wait(0.2);
    await player.wait(words.seconds());
    return player.tilt(UPRIGHT);
  },
  async shake({ player }) {
    for (let i = 0; i < 10; i += 1) {
      await player.tilt({ x: i % 2 ? 3 : -3, y: -1, z: 0 });
      await player.wait(0.1);
    }
    await player.tilt(UPRIGHT);
  },

  see({ player, words }) {
    const part = words.next();
    return words.skip('at') ? player.seeAt(part, words.place()) : player.see(part, words.rest());
  },

  seed: misplaced,
  date: misplaced,
  stored: misplaced,
};

function misplaced(): never {
  throw new Error('seed, date and stored must come before all other sentences');
}

async function drag({ player, words, style }: Sentence, hands: Hands): Promise<void> {
  await follow(words, hands, style);
  for (const hand of hands) await hand.lift();
  // The dropped thing may still be gliding home.
  await player.wait(0.25);
}

type Hands = readonly [Hand, ...Hand[]];

/** Reads a way (`0 -120`, `to face`, `via a b c`, `by tip to face`) and moves the fingers along it, side by side. */
async function follow(words: Words, hands: Hands, { step, slip }: HandStyle): Promise<void> {
  const tip = words.skip('by') ? words.place() : undefined;
  const via = words.skip('via');
  do {
    const toPlace = via || words.skip('to');
    if (tip && !toPlace) throw new Error('"by" needs "to" or "via"');
    const exact = toPlace ? await hands[0].wayTo(words.place(), tip) : { x: words.number(), y: words.number() };
    const way = via && words.more ? exact : plus(exact, slip);
    const steps = Math.max(1, Math.ceil(Math.hypot(way.x, way.y) / step));
    for (let i = 0; i < steps; i += 1) for (const hand of hands) await hand.move(times(way, 1 / steps));
  } while (via && words.more);
}

/** Puts two fingers down, `gap` units apart, to the left and to the right of a place. */
async function pressPair({ player, style }: Sentence, at: Target, gap: number): Promise<[Hand, Hand]> {
  return [await Hand.press(player, at, style, -gap / 2), await Hand.press(player, at, style, gap / 2)];
}

function pose(words: Words): Motion {
  if (words.peek.includes('/')) return words.reading();
  if (!words.skip('half')) return words.oneOf(poses);
  const { x, z } = words.oneOf(quarterTurns);
  return { x: x * HALF, y: -HALF, z: z * HALF };
}

function down(hands: ReadonlyMap<string, Hand>, at: string): Hand {
  const hand = hands.get(at);
  if (!hand) throw new Error(`No finger is down on ${at}`);
  return hand;
}
