/** `right`, `wrong` and the other answers to the player that every level has, whichever class it extends. */
import { engine, TICK } from '#engine/engine';
import type { Finger, FingerEvent } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import { Node } from '#engine/node';
import type { ScenePicture } from '#engine/picture';
import type { LookOf, Run, Step } from '#engine/runs';
import { Level, type Sound } from '#level/level';
import { breakSilence } from './silence';
import { TouchGate } from './touchGate';

/** Where a tick or a cross appears: on a node, at the finger of an event, or at a `Touch` or point of the level. */
export type MarkPlace = Node | FingerEvent | (Point & { readonly event?: FingerEvent });

/** The properties of a node that stand for two others. `flash` restores those, each to its own value. */
const PAIRS: Readonly<Record<string, readonly string[]>> = { position: ['x', 'y'], scale: ['scaleX', 'scaleY'] };

/** The seconds for which a reaction to a mistake stays, long enough to read a speech bubble. */
const REACTION = 2;
/** A reaction that begins under a finger stays for at least so many seconds after its lift. */
const AFTER_LIFT = 1;

/** The common base of `TrickLevel` and `WriteLevel`: a level that shows a mark with each win and each loss. */
export abstract class JudgedLevel extends Level {
  /** The scale of the crosses that the level shows. Default: 0.5. */
  readonly crossScale: number = 0.5;

  /** For each thing that is flashing, the function that gives it its own values back. */
  readonly #flashes = new Map<Node, () => void>();
  /** The flashing things whose flash is a joke, which the win ends. */
  readonly #joking = new Set<Node>();
  /** The run of the latest `playOut`. */
  #playing: Run | undefined;
  #gate: TouchGate | undefined;

  /** Enters the level, and leaves no touch without an answer from then on. An override must call `super.start()`. */
  override start(): void {
    super.start();
    breakSilence(this);
  }

  /**
   * Shows the tick and wins the level. A second call only shows another tick.
   * @param at Where the tick appears: a touch, an event, a node or a point. Default: the middle of the screen.
   * @param delay Seconds until the result dialog, so that an ending can be watched. Default, and for 0: 1.15.
   * @example
   * this.touch(boy, (touch) => this.right(touch));
   * this.right(boy, 2); // the tick on the boy, the result after 2 s
   */
  right(at?: MarkPlace, delay?: number): void {
    this.showTick(at);
    this.win(delay);
  }
  /**
   * Shows the cross with its sound and counts a loss. Play goes on, except after `oneChance`. Does nothing once the
   * level is over: a late tap must not look like a mistake. Nor does it for a finger that rests while another one
   * moves.
   * @param at Where the cross appears: a touch, an event, a node or a point. Default: the middle of the screen.
   * @param soundOrDelay A sound to play as well as that of the cross, or the seconds until the result dialog of a loss
   * that ends the level. Default: no sound, and 1.15 s.
   * @example
   * this.touch(door, (touch) => (key.active ? this.wrong(touch) : this.right(touch)));
   */
  wrong(at?: MarkPlace, soundOrDelay: Sound | number = 0): void {
    if (this.gameOver || (at && fingerAt(at)?.rests)) return;
    if (typeof soundOrDelay === 'string') this.play(soundOrDelay);
    this.showCross(at);
    this.lose(typeof soundOrDelay === 'number' ? soundOrDelay : 0);
  }

  /**
   * Wins the level without a tick, and ends all that `react` and `showBriefly` are showing.
   * @param delay Seconds until the result dialog, so that an ending can be watched. Default, and for 0: 1.15.
   */
  override win(delay?: number): void {
    for (const thing of this.#joking) this.#flashes.get(thing)?.();
    super.win(delay);
  }

  /**
   * Shows the tick alone, without a sound and without winning.
   * @example
   * this.win(2);
   * this.after(1, () => this.showTick(car));
   */
  showTick(at?: MarkPlace): void {
    this.showRightSprite(this.#pointOf(at));
  }

  /**
   * Shows the cross with its sound, without counting a loss.
   * @example
   * this.touch(door, (touch) => this.showCross(touch));
   */
  showCross(at?: MarkPlace): void {
    this.showErrorSprite(this.#pointOf(at), this.crossScale);
  }

  /**
   * Makes the next loss end the level. Call it first in `openTouch`, or just before the one mistake that is final.
   * @example
   * this.oneChance();
   * this.touch(bomb, (touch) => this.wrong(touch, 1.5)); // the result after 1.5 s
   */
  oneChance(): void {
    this.hasMoreOpportunitiesPlay = false;
  }

  /**
   * Runs `steps` on `actor`, and keeps all fingers from the level's parts until they have ended, even across a loss.
   * Fingers that are down now are ignored until they lift. The top bar, timers and the motion sensor go on. Does
   * nothing while an earlier scene is still playing out. To lock one thing only, test its `busy` instead.
   * @example
   * const putBack = snapshot(ball);
   * this.touch(boy, () => this.playOut(ball, moveBy({ x: 200 }, 1), () => this.wrong(ball), wait(0.3), putBack));
   */
  playOut<N extends Node>(actor: N, ...steps: readonly (Step | LookOf<N>)[]): void {
    const isPlaying = () => this.#playing?.over === false;
    if (isPlaying()) return;
    this.#gate ??= new TouchGate(this.node, isPlaying);
    this.#gate.ignoreFingersDown();
    this.#playing = actor.run(...steps);
  }

  /**
   * Gives `thing` other property values for `seconds`, then restores those that the level has not changed meanwhile; so
   * a value that is to last must differ from the flashed one. An earlier flash of the thing ends first. The thing does
   * not become `busy`. Unlike `react` and `showBriefly`, a flash also serves in an ending.
   * @param values The properties to set, such as `picture`, `active` or `opacity`.
   * @param seconds Default: as long as a joke of `react` stays.
   * @example
   * this.flash(smoke, { scale: 0.7 }, 0.5);
   */
  flash<T extends Node>(thing: T, values: Partial<T>, seconds: number = REACTION): void {
    this.#show(thing, values, seconds);
  }

  /** @param finger While this finger is down, the values stay. */
  #show<T extends Node>(thing: T, values: Partial<T>, seconds: number, finger?: Finger): void {
    let left = seconds;
    const pass = () => {
      left = finger?.down ? Math.max(left - TICK, AFTER_LIFT) : left - TICK;
      if (left < TICK / 2) restore();
    };
    this.#flashes.get(thing)?.();
    const keys = Object.keys(values).flatMap((key) => PAIRS[key] ?? key) as (keyof T)[];
    const before = keys.map((key) => thing[key]);
    Object.assign(thing, values);
    const flashed = keys.map((key) => thing[key]);
    const restore = () => {
      this.cancel(pass);
      this.#flashes.delete(thing);
      this.#joking.delete(thing);
      for (const [i, key] of keys.entries()) if (thing[key] === flashed[i]) thing[key] = before[i] as T[keyof T];
    };
    this.#flashes.set(thing, restore);
    this.every(0, pass);
  }

  /**
   * Gives `thing` another look for a moment, as the joke of a mistake, in place of an earlier one. The win ends it, and
   * afterwards it does nothing. The thing does not become `busy`, and takes touches where it did before. Another look
   * that the level sets meanwhile stays.
   * @param seconds Default: 2. If a finger is down, the look stays for at least a second after its lift.
   * @example
   * this.decoy(cat, () => this.react(cat, 'hissing'));
   */
  react<Look extends string>(thing: ScenePicture<Look>, look: NoInfer<Look>, seconds = REACTION): void {
    const { width, height, silhouette, touchShape = { width, height, silhouette } } = thing;
    this.#joke(thing, { picture: look, touchShape }, seconds);
  }

  /**
   * Shows a hidden part for a moment, such as the speech bubble of a mistake. A second call starts the time anew. The
   * win hides the part again, and afterwards this does nothing. The part does not become `busy`.
   * @param seconds Default: 2. If a finger is down, the part stays for at least a second after its lift.
   * @example
   * this.decoy(cat, () => this.showBriefly(complaint));
   */
  showBriefly(thing: Node, seconds = REACTION): void {
    this.#joke(thing, { active: true }, seconds);
  }

  #joke<T extends Node>(thing: T, values: Partial<T>, seconds: number): void {
    if (this.playedResultType === 'Win') return;
    this.#show(thing, values, seconds, engine.fingers.latest);
    this.#joking.add(thing);
  }

  #pointOf(at: MarkPlace = { x: 0, y: 0 }): Point {
    if (at instanceof Node) return at.placeIn(this.node);
    return 'phase' in at ? this.node.fromWorld(at.point) : at;
  }
}

/** The finger whose touch a mark is for, if any. */
function fingerAt(at: MarkPlace): Finger | undefined {
  if (at instanceof Node) return undefined;
  return 'phase' in at ? at.finger : at.event?.finger;
}
