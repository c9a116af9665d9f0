/** The buttons for what a device lacks: a second finger on a desktop, and a motion sensor anywhere (index.html). */
import type { Arrow, Tilt } from './tilt';

/** The words and the picture of one button. */
export interface Face {
  /** The key's name, as it is printed on a keyboard. */
  readonly key: string;
  /** A few characters that say what the key does. */
  readonly caption: string;
  /** One sentence on how to use it. */
  readonly help: string;
  /** SVG shapes in a square from -16 to 16. */
  readonly picture: string;
}

const dot = (x: number, y: number) => `<circle cx="${x}" cy="${y}" r="4.5"/>`;
const lines = (path: string) => `<path d="${path}" fill="none"/>`;
const phone = (transform: string) =>
  `<g transform="${transform}"><rect x="-7" y="-12" width="14" height="24" rx="3"/>${lines('M-2 8h4')}</g>`;

/** The face of each button. `half…` and `faceUp` take the place of an arrow's face while Shift is on. */
export const faces = {
  ring: {
    key: 'F',
    caption: '两根手指',
    help: '在一处放下一指，再拖动另一指',
    picture: dot(-8, -6) + dot(8, -6) + lines('M-14 8h28M-10 4l-4 4l4 4M10 4l4 4l-4 4'),
  },
  rest: {
    key: 'G',
    caption: '按住不放',
    help: '手指留在按下的地方，再按一次松开',
    picture: dot(0, 0) + lines('M0-11a11 11 0 1 0 .1 0'),
  },
  parallel: {
    key: 'Shift',
    caption: '两指同向',
    help: '两指一起朝一边移动',
    picture: dot(-8, 8) + dot(8, 8) + lines('M-8 0v-12m-4 4l4-4l4 4M8 0v-12m-4 4l4-4l4 4'),
  },
  parallelOrHalf: {
    key: 'Shift',
    caption: '同向/半倾',
    help: '两指同向移动；手机只倾斜一半',
    picture: phone('rotate(30)'),
  },
  half: { key: 'Shift', caption: '只倾一半', help: '手机只倾斜一半', picture: phone('rotate(30)') },
  left: { key: '←', caption: '向左倒', help: '按住，手机向左倒', picture: phone('rotate(-70)') },
  right: { key: '→', caption: '向右倒', help: '按住，手机向右倒', picture: phone('rotate(70)') },
  up: { key: '↑', caption: '倒过来', help: '按住，手机上下颠倒', picture: phone('rotate(180)') },
  down: {
    key: '↓',
    caption: '屏幕朝下',
    help: '按住，手机扣过来',
    picture: phone('translate(0 -7) scale(1 .5) rotate(90)') + lines('M0 2v11m-4-4l4 4l4-4'),
  },
  halfLeft: { key: '←', caption: '左倾一半', help: '按住，手机向左斜', picture: phone('rotate(-35)') },
  halfRight: { key: '→', caption: '右倾一半', help: '按住，手机向右斜', picture: phone('rotate(35)') },
  faceUp: {
    key: '↑',
    caption: '屏幕朝上',
    help: '按住，手机平放',
    picture: phone('translate(0 7) scale(1 .5) rotate(90)') + lines('M0-2v-11m-4 4l4-4l4 4'),
  },
  halfDown: { key: '↓', caption: '前倾一半', help: '按住，手机向前斜', picture: phone('skewX(-14) scale(1 .7)') },
  shake: {
    key: 'S',
    caption: '摇一摇',
    help: '摇晃手机一秒钟',
    picture: phone('rotate(12) scale(.9)') + lines('M-12-8q-4 5-2 11M12 8q4-5 2-11'),
  },
} satisfies Record<string, Face>;

/** What a button does, and the key of a keyboard that does the same. */
export interface Key {
  /** The face of the button, given whether it may offer to tilt and shake. Without a face it is hidden. */
  face(motion: boolean): Face | undefined;
  /** Whether the key is in effect, or waits for a press on the stage. */
  isOn(): boolean;
  /** `byButton` is true for the on-screen button and false for the key. */
  press(byButton: boolean): void;
  release?(): void;
}

/** The keys that tilt and shake the phone that `tilt` simulates, by their names in lower case. */
export function tiltKeys(tilt: Tilt): Readonly<Record<string, Key>> {
  const arrow = (name: Arrow, shifted: Face): Key => ({
    face: (motion) => (motion ? (tilt.shift ? shifted : faces[name]) : undefined),
    isOn: () => tilt.arrow === name,
    press: () => {
      tilt.arrow = name;
    },
    release: () => {
      if (tilt.arrow === name) tilt.arrow = undefined;
    },
  });
  return {
    arrowleft: arrow('left', faces.halfLeft),
    arrowright: arrow('right', faces.halfRight),
    arrowup: arrow('up', faces.faceUp),
    arrowdown: arrow('down', faces.halfDown),
    s: { face: (motion) => (motion ? faces.shake : undefined), isOn: () => tilt.shaking, press: () => tilt.shake() },
  };
}

/** One button. It is held from a press until the mouse lifts or leaves, or until the finger lifts. */
export class ControlButton {
  readonly element = Object.assign(document.createElement('button'), { type: 'button', tabIndex: -1 });
  #face: Face | undefined;

  constructor(private readonly key: Key) {
    this.element.addEventListener('pointerdown', () => key.press(true));
    for (const end of ['pointerup', 'pointerleave']) this.element.addEventListener(end, () => key.release?.());
  }

  /** Shows the key's face, and lights the button while the key is in effect. Call it once a frame. */
  update(motion: boolean): void {
    const { element } = this;
    const face = this.key.face(motion);
    element.classList.toggle('on', this.key.isOn());
    element.toggleAttribute('hidden', !face);
    if (!face || face === this.#face) return;
    this.#face = face;
    const { key, caption, help, picture } = face;
    element.title = help;
    element.innerHTML = `<svg viewBox="-16 -16 32 32">${picture}</svg><b>${caption}</b><kbd>${key}</kbd><small>${help}</small>`;
  }
}
