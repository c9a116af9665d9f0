/** Keys and buttons for what a desktop lacks: a second finger, and a phone to tilt and shake. */
import { engine } from '#engine/engine';
import type { Point } from '#engine/geometry';
import type { SecondFinger } from './secondFinger';
import type { Stage } from './stage';
import type { Arrow, Tilt } from './tilt';

interface Key {
  readonly caption: string;
  readonly title: string;
  /** Shows the button only while the game reads the motion sensor. Default: false. */
  readonly tilts?: boolean;
  /** `byButton` is true for the on-screen button and false for the key. */
  press(byButton: boolean): void;
  release?(): void;
}

/** F and G give the mouse a second finger, the arrow keys tilt, S shakes. Each key has a button beside the stage. */
export class DesktopControls {
  readonly #keys: Readonly<Record<string, Key>>;
  readonly #bar = document.createElement('nav');
  readonly #marks = [document.createElement('i'), document.createElement('i')] as const;
  #pointer: Point | undefined;

  /** @param isTyping the keys are ignored while this returns true */
  constructor(
    private readonly stage: Stage,
    private readonly finger: SecondFinger,
    private readonly tilt: Tilt,
    private readonly isTyping: () => boolean,
  ) {
    const arrow = (name: Arrow, caption: string, title: string): Key => ({
      caption,
      title,
      tilts: true,
      press: () => {
        tilt.arrow = name;
      },
      release: () => {
        if (tilt.arrow === name) tilt.arrow = undefined;
      },
    });
    this.#keys = {
      f: { caption: 'F', title: '第二根手指', press: (byButton) => this.#ring(byButton) },
      g: { caption: 'G', title: '按住不放', press: (byButton) => this.#rest(byButton) },
      arrowleft: arrow('left', '←', '左倾'),
      arrowright: arrow('right', '→', '右倾'),
      arrowup: arrow('up', '↑', '倒过来'),
      arrowdown: arrow('down', '↓', '屏幕朝下'),
      s: { caption: 'S', title: '摇一摇', tilts: true, press: () => tilt.shake() },
    };
    window.addEventListener('keydown', (event) => this.#press(event));
    window.addEventListener('keyup', (event) => this.#release(event));
    stage.element.addEventListener('pointermove', ({ clientX: x, clientY: y }) => {
      this.#pointer = stage.toWorld({ x, y });
    });
    this.#build();
  }

  /** Marks the extra fingers on the stage, and shows the tilt buttons if `motion` is on. Call once a frame. */
  update(motion: boolean): void {
    this.#bar.classList.toggle('tilts', motion);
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
  #shift(down: boolean): void {
    this.finger.parallel = this.tilt.shift = down;
  }

  #ring(byButton: boolean): void {
    if (this.finger.ring) this.finger.ring = undefined;
    else if (byButton) this.finger.next = 'ring';
    else this.finger.ring = this.#pointer;
  }
  #rest(byButton: boolean): void {
    if (byButton && !this.finger.resting) this.finger.next = 'rest';
    else this.finger.rest();
  }

  #build(): void {
    for (const { caption, title, tilts, press, release } of Object.values(this.#keys)) {
      const button = document.createElement('button');
      Object.assign(button, { textContent: caption, title, className: tilts ? 'tilt' : '' });
      button.addEventListener('pointerdown', () => press(true));
      for (const end of ['pointerup', 'pointerleave']) button.addEventListener(end, () => release?.());
      this.#bar.append(button);
    }
    document.body.append(this.#bar);
    this.stage.element.append(...this.#marks);
  }
}
