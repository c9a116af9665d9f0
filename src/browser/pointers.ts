/** The browser's pointers: every one that goes down on the stage is a finger. */
import type { Point } from '#engine/geometry';
import type { Stage } from './stage';

export interface Hands {
  down(id: string, point: Point, calm: number): void;
  move(id: string, point: Point): void;
  up(id: string, point: Point): void;
  cancel(id: string): void;
}

/** Pixels of the page by which a finger, or a mouse, may tremble. */
const [FINGER, MOUSE] = [6, 2];

export interface PointerNotices {
  /** Before the game hears of a press. */
  pressed(): void;
  /** Around a lift: the browser allows sound, typing and sensors only in it. */
  lifting(lift: () => void): void;
}

export function listenToPointers(stage: Stage, hands: Hands, { pressed, lifting }: PointerNotices): void {
  const { element } = stage;
  const on = (name: string, listener: (event: PointerEvent) => void) =>
    element.addEventListener(name, (event) => listener(event as PointerEvent));
  const nameOf = ({ pointerId }: PointerEvent) => `pointer ${pointerId}`;
  const placeOf = ({ clientX: x, clientY: y }: PointerEvent) => stage.toWorld({ x, y });

  on('pointerdown', (event) => {
    const mouse = event.pointerType === 'mouse';
    if ((mouse && event.button !== 0) || event.target instanceof HTMLInputElement) return;
    pressed();
    element.setPointerCapture(event.pointerId);
    hands.down(nameOf(event), placeOf(event), (mouse ? MOUSE : FINGER) / stage.scale);
  });
  on('pointermove', (event) => hands.move(nameOf(event), placeOf(event)));
  on('pointerup', (event) => lifting(() => hands.up(nameOf(event), placeOf(event))));
  on('pointercancel', (event) => hands.cancel(nameOf(event)));

  // Neither menus nor selecting, and a press doesn't take the focus from a field that it has just opened.
  for (const name of ['contextmenu', 'mousedown', 'dragstart', 'selectstart', 'gesturestart', 'wheel'])
    element.addEventListener(
      name,
      (event) => {
        if (!(event.target instanceof HTMLInputElement)) event.preventDefault();
      },
      { passive: false },
    );
}
