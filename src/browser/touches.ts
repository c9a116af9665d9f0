/** Turns real pointers into the engine's fingers. */
import { engine, TICK } from '#engine/engine';
import type { Finger } from '#engine/fingers';
import type { Point } from '#engine/geometry';
import { LONGEST_WAIT, type Node } from '#engine/node';
import { TICK_MS } from './frames';

/** For so many seconds a scene is new and takes no press: the second half of a double tap is for the scene before. */
const NEW_SECONDS = 0.4;
/** The two halves of a double tap lie no further apart, in design units. */
const DOUBLE_TAP_REACH = 60;
/** A press is a tap for so many milliseconds. A longer one is steadier, and has only a share of the slop. */
const TAP_MS = 400;
const STEADY = 0.6;
/**
 * In each tick the engine is told of so many moves that were held back, and of more until it has made up a third of its
 * lag. So a thing slides after a slow pull, and follows a quick one at once.
 */
const CATCH_UP = 3;
/** A point of the world that lies beside all things, but under the curtain of each dialog. */
const CORNER: Point = { x: 1, y: 1 };

const distance = (a: Point, b: Point): number => Math.hypot(a.x - b.x, a.y - b.y);

/** Where a pointer was at a time, in milliseconds as `performance.now` counts them. */
interface Place {
  readonly point: Point;
  readonly time: number;
}

interface Touch {
  readonly finger: Finger;
  readonly start: Place;
  /** How far from `start` the pointer may slip in a tap without counting as moved, in design units. */
  readonly slop: number;
  /** Whether the pointer has left its slop. */
  moved: boolean;
  /** The moves that are not yet due, oldest first. */
  readonly moves: Place[];
  /** The due moves, one a tick, that the engine has not been told of: all until the slop is left, then some. */
  readonly heldBack: Point[];
  /** The time up to which the engine has been told. */
  toldUntil: number;
}

/**
 * The pointers that are down, by id. The engine gets at most one move of each for every tick's length, however few
 * frames the device draws, and none for mere trembling. Times are in milliseconds as `performance.now` counts them.
 * Default: now.
 */
export class Touches {
  readonly #touches = new Map<string, Touch>();
  #lastReport = 0;
  #scene: Node | undefined;
  /** The ticks for which `#scene` is still new. */
  #newTicks = 0;
  /** Where the last press was, and what it was for: a dialog, or else the scene. */
  #last: { readonly point: Point; readonly screen: Node | undefined } | undefined;
  /** The ticks for which the next press may be the second half of a double tap. */
  #doubleTapTicks = 0;

  /**
   * Presses a finger at `start`. Its moves are held back until it is more than `slop` design units away, or after 0.4 s
   * a little less. In a new scene the whole touch is ignored, and so is the second half of a double tap that has closed
   * a dialog.
   */
  down(id: string, start: Point, slop: number, time = performance.now()): void {
    this.cancel(id);
    if (engine.root !== this.#scene || this.#newTicks > 0 || this.#isForClosedDialog(start)) return;
    this.#catchUp(time);
    this.#last = { point: start, screen: screenAt(start) };
    this.#doubleTapTicks = NEW_SECONDS / TICK;
    const finger = engine.fingers.press(start);
    this.#touches.set(id, {
      finger,
      start: { point: start, time },
      slop,
      moved: false,
      moves: [],
      heldBack: [],
      toldUntil: time,
    });
  }
  /** Whether a press is the second half of a double tap whose first half has closed a dialog. */
  #isForClosedDialog(point: Point): boolean {
    if (this.#doubleTapTicks === 0 || !this.#last) return false;
    return this.#last.screen?.inPlay === false && distance(point, this.#last.point) <= DOUBLE_TAP_REACH;
  }
  /** Notes a finger's new position for the next ticks. */
  move(id: string, point: Point, time = performance.now()): void {
    this.#touches.get(id)?.moves.push({ point, time });
  }
  /** Lifts a finger. One that never left its slop lifts where it was pressed. */
  up(id: string, point: Point, time = performance.now()): void {
    const touch = this.#touches.get(id);
    if (!touch) return;
    // A pointer that lifts far from its press without a move event gets that move now.
    if (!touch.moved && leavesSlop(touch, { point, time })) touch.moves.push({ point, time });
    this.#catchUp(time);
    this.#touches.delete(id);
    this.#tell(touch, Number.POSITIVE_INFINITY);
    engine.fingers.lift(touch.finger, touch.moved ? point : touch.start.point);
  }
  /** Takes a finger away without a lift. */
  cancel(id: string): void {
    const touch = this.#touches.get(id);
    this.#touches.delete(id);
    if (touch) engine.fingers.cancel(touch.finger);
  }
  /** Takes all fingers away without a lift. */
  cancelAll(): void {
    for (const id of [...this.#touches.keys()]) this.cancel(id);
  }
  /** Whether the finger with this id is down. */
  has(id: string): boolean {
    return this.#touches.get(id)?.finger.down ?? false;
  }
  /** Gives a finger that is down another id, so that its pointer no longer moves or lifts it. */
  rename(id: string, newId: string): void {
    const touch = this.#touches.get(id);
    if (!touch) return;
    this.#touches.delete(id);
    this.#touches.set(newId, touch);
  }

  /** Tells the engine of all moves up to the time of a tick. Call it once in each. */
  tick(time = performance.now()): void {
    if (this.#newTicks > 0) this.#newTicks -= 1;
    if (this.#doubleTapTicks > 0) this.#doubleTapTicks -= 1;
    if (engine.root !== this.#scene) this.#meet(engine.root);
    this.#report(time);
  }
  /** Takes a scene as new until it can be seen, and for a while after. */
  #meet(scene: Node | undefined): void {
    const appear = () => {
      this.#newTicks = NEW_SECONDS / TICK;
    };
    this.#scene = scene;
    appear();
    if (scene?.appearsWhole) this.#newTicks += LONGEST_WAIT / TICK;
    // The scene's dialogs send this event too.
    scene?.on('onReady', ({ node }) => node === scene && appear());
  }

  /** Reports what came before a press or a lift, if a slow device owes a tick by then. */
  #catchUp(time: number): void {
    if (time - this.#lastReport > TICK_MS) this.#report(time);
  }
  /**
   * Tells the engine of all moves up to a time. Browsers tell some moves late and many at once. Those that were due in
   * earlier ticks are told one by one, since levels count single moves and judge their length.
   */
  #report(time: number): void {
    this.#lastReport = time;
    const touches = [...this.#touches.values()];
    const oldest = Math.min(time, ...touches.map(({ moves }) => moves[0]?.time ?? time));
    for (let ticksAgo = Math.floor((time - oldest) / TICK_MS); ticksAgo >= 0; ticksAgo -= 1) {
      const due = time - ticksAgo * TICK_MS;
      for (const touch of touches) if (ticksAgo === 0 || due > touch.toldUntil + TICK_MS / 2) this.#tell(touch, due);
    }
  }
  /** Moves a finger to where it was at a time, unless that is mere trembling. */
  #tell(touch: Touch, time: number): void {
    const { finger, moves, heldBack } = touch;
    let place: Place | undefined;
    while (moves[0] && moves[0].time <= time) place = moves.shift();
    if (place) {
      touch.toldUntil = time;
      touch.moved ||= leavesSlop(touch, place);
      heldBack.push(place.point);
    }
    const latest = heldBack.at(-1);
    if (!touch.moved || !latest) return;
    const lag = distance(finger.point, latest);
    const lags = () => time === Number.POSITIVE_INFINITY || distance(finger.point, latest) > (lag * 2) / 3;
    for (let told = 0; heldBack[0] && (told < CATCH_UP || lags()); told += 1)
      engine.fingers.move(finger, heldBack.shift() as Point);
  }
}

/** Whether a pointer that has not counted as moved does so at `place`. */
function leavesSlop({ start, slop }: Touch, { point, time }: Place): boolean {
  return distance(start.point, point) > slop * (time - start.time > TAP_MS ? STEADY : 1);
}

/**
 * The dialog or scene that a press at a point of the world is for: the innermost branch that takes touches everywhere.
 */
function screenAt(point: Point): Node | undefined {
  const { root, fingers } = engine;
  let node = root && fingers.ownerAt(point, root);
  while (node && !fingers.ownerAt(CORNER, node)) node = node.parent;
  return node;
}
