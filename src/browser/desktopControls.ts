/** What a desktop lacks: a second finger, and a phone to tilt and shake. As keys, and as buttons beside the stage. */
import { engine } from '#engine/engine';
import type { Point } from '#engine/geometry';
import type { SecondFinger } from './secondFinger';
import type { Stage } from './stage';
import type { Arrow, Tilt } from './tilt';

interface Key {
  readonly sign: string;
  readonly title: string;
  /** Has a use only while the game asks how the phone lies. */
  readonly tilts?: boolean;
  press(byButton: boolean): void;
  release?(): void;
}

export class DesktopControls {
  readonly #keys: Readonly<Record<string, Key>>;
  readonly #bar = document.createElement('nav');
  readonly #marks = [document.createElement('i'), document.createElement('i')] as const;
  #pointer: Point | undefined;

  /** @param off while the keys are needed for typing */
  constructor(
    private readonly stage: Stage,
    private readonly finger: SecondFinger,
    private readonly tilt: Tilt,
    private readonly off: () => boolean,
  ) {
    const arrow = (name: Arrow, sign: string, title: string): Key => ({
      sign,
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
      f: { sign: 'F', title: '第二根手指', press: (byButton) => this.#ring(byButton) },
      g: { sign: 'G', title: '按住不放', press: (byButton) => this.#rest(byButton) },
      arrowleft: arrow('left', '←', '左倾'),
      arrowright: arrow('right', '→', '右倾'),
      arrowup: arrow('up', '↑', '倒过来'),
      arrowdown: arrow('down', '↓', '屏幕朝下'),
      s: { sign: 'S', title: '摇一摇', tilts: true, press: () => tilt.shake() },
    };
    window.addEventListener('keydown', (event) => this.#press(event));
    window.addEventListener('keyup', (event) => this.#release(event));
    stage.element.addEventListener('pointermove', ({ clientX: x, clientY: y }) => {
      this.#pointer = stage.toWorld({ x, y });
    });
    this.#build();
  }

  /** Shows the buttons that have a use now, and where the other fingers are. */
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
    if (this.off() || event.ctrlKey || event.metaKey || event.altKey) return;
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
    this.finger.alike = this.tilt.shift = down;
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
    for (const { sign, title, tilts, press, release } of Object.values(this.#keys)) {
      const button = document.createElement('button');
      Object.assign(button, { textContent: sign, title, className: tilts ? 'tilt' : '' });
      button.addEventListener('pointerdown', () => press(true));
      for (const end of ['pointerup', 'pointerleave']) button.addEventListener(end, () => release?.());
      this.#bar.append(button);
    }
    document.body.append(this.#bar);
    this.stage.element.append(...this.#marks);
  }
}
