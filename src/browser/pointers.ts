/** Listens to the pointer events of the stage: each touch, pen or left mouse button is a finger. */
import type { Point } from '#engine/geometry';
import type { Stage } from './stage';

/** Receives what each pointer does. Points are in the stage's design units. */
export interface PointerListener {
  /** A pointer is pressed. Within `slop` design units of `point` it counts as not having moved. */
  down(id: string, point: Point, slop: number): void;
  move(id: string, point: Point): void;
  up(id: string, point: Point): void;
  cancel(id: string): void;
}

/** How far a pressed pointer may tremble without counting as moved, in CSS pixels. */
const SLOP = { finger: 6, mouse: 2 };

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
  const pointOf = ({ clientX: x, clientY: y }: PointerEvent) => stage.toWorld({ x, y });

  on('pointerdown', (event) => {
    const mouse = event.pointerType === 'mouse';
    if ((mouse && event.button !== 0) || event.target instanceof HTMLInputElement) return;
    beforePress();
    element.setPointerCapture(event.pointerId);
    listener.down(idOf(event), pointOf(event), (mouse ? SLOP.mouse : SLOP.finger) / stage.scale);
  });
  on('pointermove', (event) => listener.move(idOf(event), pointOf(event)));
  on('pointerup', (event) => aroundLift(() => listener.up(idOf(event), pointOf(event))));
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
