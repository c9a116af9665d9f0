/** Listens to the pointer events of the stage: each touch, pen or left mouse button is a finger. */
import type { Point } from '#engine/geometry';
import { TICK_MS } from './frames';
import type { Stage } from './stage';

/**
 * Receives what each pointer does. Points are in the stage's design units, and times in milliseconds as
 * `performance.now` counts them.
 */
export interface PointerListener {
  /**
   * A pointer is pressed. A tap may slip by up to `slop` design units from `point` and still count as not having moved.
   */
  down(id: string, point: Point, slop: number, time: number): void;
  move(id: string, point: Point, time: number): void;
  up(id: string, point: Point, time: number): void;
  cancel(id: string): void;
}

/** How far a pointer may slip during a tap without counting as moved, in CSS pixels. */
const SLOP = { finger: 10, mouse: 5 };

/** Callbacks for what the page must do along with a press or a lift. */
export interface PointerHooks {
  /** Called before the listener is told of a press. */
  beforePress(): void;
  /** Called for each lift, and must call `lift`. Browsers allow sound, the keyboard and sensors only during a lift. */
  aroundLift(lift: () => void): void;
}

/** Forwards the stage's pointer events to `listener`, and turns the browser's own gestures off there. */
export function listenToPointers(
  stage: Stage,
  listener: PointerListener,
  { beforePress, aroundLift }: PointerHooks,
): void {
  const { element } = stage;
  const on = (name: string, callback: (event: PointerEvent) => void) =>
    element.addEventListener(name, (event) => callback(event as PointerEvent));
  const idOf = ({ pointerId }: PointerEvent) => `pointer ${pointerId}`;
  const pointOf = ({ clientX: x, clientY: y }: Sighting) => stage.toWorld({ x, y });
  // A time to come, from a browser with another clock, would hold the finger back.
  const timeOf = ({ timeStamp }: Sighting) => Math.min(timeStamp, performance.now());

  let last: PointerEvent | undefined;

  on('pointerdown', (event) => {
    last = event;
    const mouse = event.pointerType === 'mouse';
    if ((mouse && event.button !== 0) || event.target instanceof HTMLInputElement) return;
    beforePress();
    element.setPointerCapture(event.pointerId);
    listener.down(idOf(event), pointOf(event), (mouse ? SLOP.mouse : SLOP.finger) / stage.scale, timeOf(event));
  });
  on('pointermove', (event) => {
    for (const one of movesIn(event, last)) listener.move(idOf(event), pointOf(one), timeOf(one));
    last = event;
  });
  on('pointerup', (event) => aroundLift(() => listener.up(idOf(event), pointOf(event), timeOf(event))));
  on('pointercancel', (event) => listener.cancel(idOf(event)));

  // No context menu, selection or zoom; and a press must not take the focus from a field that it has just opened.
  for (const name of ['contextmenu', 'mousedown', 'dragstart', 'selectstart', 'gesturestart', 'wheel'])
    element.addEventListener(
      name,
      (event) => {
        if (!(event.target instanceof HTMLInputElement)) event.preventDefault();
      },
      { passive: false },
    );
}

/** What is read of a pointer event. */
type Sighting = Pick<PointerEvent, 'clientX' | 'clientY' | 'timeStamp'>;

/** A pointer that sends nothing for longer has rested, in milliseconds. */
const REST_MS = 200;

/**
 * All moves that the browser has merged into one event, since it sends one a frame. Older Safaris don't tell them, nor
 * does any browser without https. Then a pointer that also sent the `last` event is taken to have gone straight since.
 */
function movesIn(event: PointerEvent, last = event): readonly Sighting[] {
  const merged = event.getCoalescedEvents?.() ?? [];
  if (merged.length > 0) return merged;
  const time = event.timeStamp - last.timeStamp;
  const count = Math.round(time / TICK_MS);
  if (last.pointerId !== event.pointerId || time > REST_MS || count < 2) return [event];
  return Array.from({ length: count }, (_, i) => {
    const between = (key: keyof Sighting) => last[key] + ((event[key] - last[key]) * (i + 1)) / count;
    return { clientX: between('clientX'), clientY: between('clientY'), timeStamp: between('timeStamp') };
  });
}
