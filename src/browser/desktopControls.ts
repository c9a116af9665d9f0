/** Keys and buttons for what a desktop lacks: a second finger, and a phone to tilt and shake. */
import { engine } from '#engine/engine';
import type { Point } from '#engine/geometry';
import { ControlButton, faces, type Key, tiltKeys } from './controlButtons';
import type { SecondFinger } from './secondFinger';
import type { Stage } from './stage';
import type { Tilt } from './tilt';

/**
 * F and G give the mouse a second finger, the arrow keys tilt, S shakes. Shift makes the two fingers go the same way,
 * and tilts half as far. Each key has a button outside the stage.
 */
export class DesktopControls {
  readonly #keys: Readonly<Record<string, Key>>;
  readonly #buttons: readonly ControlButton[];
  readonly #marks = [document.createElement('i'), document.createElement('i')] as const;
  #pointer: Point | undefined;
  #shiftHeld = false;
  /** Shift's button stays on until its next press, since the mouse is needed elsewhere. */
  #shiftLocked = false;

  /** @param isTyping the keys are ignored while this returns true */
  constructor(
    stage: Stage,
    private readonly finger: SecondFinger,
    private readonly tilt: Tilt,
    private readonly isTyping: () => boolean,
  ) {
    this.#keys = {
      f: {
        face: () => faces.ring,
        isOn: () => finger.ring !== undefined || finger.next === 'ring',
        press: (byButton) => this.#ring(byButton),
      },
      g: {
        face: () => faces.rest,
        isOn: () => finger.resting !== undefined || finger.next === 'rest',
        press: (byButton) => this.#rest(byButton),
      },
      shift: {
        face: (motion) => (motion ? faces.parallelOrHalf : faces.parallel),
        isOn: () => tilt.shift,
        press: (byButton) => {
          this.#shiftLocked = byButton && !this.#shiftLocked;
          this.#shift(this.#shiftHeld);
        },
      },
      ...tiltKeys(tilt),
    };
    window.addEventListener('keydown', (event) => this.#press(event));
    window.addEventListener('keyup', (event) => this.#release(event));
    stage.element.addEventListener('pointermove', ({ clientX: x, clientY: y }) => {
      this.#pointer = stage.toWorld({ x, y });
    });
    this.#buttons = Object.values(this.#keys).map((key) => new ControlButton(key));
    const bar = document.createElement('nav');
    bar.append(...this.#buttons.map(({ element }) => element));
    document.body.append(bar);
    stage.element.append(...this.#marks);
  }

  /**
   * Marks the extra fingers on the stage, lights the keys in effect, and shows the tilt buttons if `motion` is on. Call
   * it once a frame.
   */
  update(motion: boolean): void {
    for (const button of this.#buttons) button.update(motion);
    for (const [i, place] of [this.finger.ring, this.finger.resting].entries()) {
      const mark = this.#marks[i] as HTMLElement;
      mark.hidden = !place;
      if (place) {
        mark.style.left = `${(100 * place.x) / engine.stage.width}%`;
        mark.style.bottom = `${(100 * place.y) / engine.stage.height}%`;
      }
    }
  }

  #press(event: KeyboardEvent): void {
    if (this.isTyping() || event.ctrlKey || event.metaKey || event.altKey) return;
    this.#shift(event.shiftKey);
    const key = this.#keys[event.key.toLowerCase()];
    if (!key) return;
    event.preventDefault();
    if (!event.repeat) key.press(false);
  }
  #release(event: KeyboardEvent): void {
    this.#shift(event.shiftKey);
    this.#keys[event.key.toLowerCase()]?.release?.();
  }
  #shift(held: boolean): void {
    this.#shiftHeld = held;
    this.finger.parallel = this.tilt.shift = held || this.#shiftLocked;
  }

  #ring(byButton: boolean): void {
    if (this.finger.ring) this.finger.ring = undefined;
    else if (byButton) this.#toggleNext('ring');
    else this.finger.ring = this.#pointer;
  }
  #rest(byButton: boolean): void {
    if (byButton && !this.finger.resting) this.#toggleNext('rest');
    else this.finger.rest();
  }
  #toggleNext(next: 'ring' | 'rest'): void {
    this.finger.next = this.finger.next === next ? undefined : next;
  }
}
