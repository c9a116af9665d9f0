/** What a phone shows below the stage while the level waits in vain for the motion sensor (index.html). */
import { engine, TICK } from '#engine/engine';
import { sceneName } from '#engine/loader';
import { ControlButton, faces, tiltKeys } from './controlButtons';
import type { Lack } from './motion';
import type { Tilt } from './tilt';

/** The seconds for which a level waits before it gets the buttons: their words tell what the player may find out. */
const BUTTONS_AFTER = 15;

/** A line that leads to the browser's question for the sensor, or else buttons that tilt and shake in its place. */
export class PhoneControls {
  readonly #bar = Object.assign(document.createElement('nav'), { className: 'phone' });
  readonly #line = document.createElement('p');
  readonly #buttons: readonly ControlButton[];
  /** The level that has lacked the sensor last. */
  #level = '';
  /** The tick from which on that level has the buttons, also when it is replayed. */
  #buttonsFrom = 0;

  /** @param ask called in the click by which the player agrees to be asked for the sensor */
  constructor(tilt: Tilt, ask: () => void) {
    const half = {
      face: (motion: boolean) => (motion ? faces.half : undefined),
      isOn: () => tilt.shift,
      press: () => {
        tilt.shift = !tilt.shift;
      },
    };
    this.#buttons = [...Object.values(tiltKeys(tilt)), half].map((key) => new ControlButton(key));
    const agree = Object.assign(document.createElement('button'), {
      type: 'button',
      textContent: '好的',
      onclick: ask,
    });
    this.#line.append('有些关卡要倾斜、摇晃手机', agree);
    this.#bar.append(this.#line, ...this.#buttons.map(({ element }) => element));
    document.body.append(this.#bar);
  }

  /** Shows what helps against `lack`, and nothing without one. Call it once a frame. */
  update(lack: Lack | undefined): void {
    if (lack === 'sensor' && this.#level !== sceneName()) {
      this.#level = sceneName();
      this.#buttonsFrom = engine.ticks + BUTTONS_AFTER / TICK;
    }
    const asks = lack === 'permission';
    const tilts = lack === 'sensor' && engine.ticks >= this.#buttonsFrom;
    this.#bar.hidden = !asks && !tilts;
    document.body.classList.toggle('has-phone-controls', !this.#bar.hidden);
    this.#line.hidden = !asks;
    for (const button of this.#buttons) button.update(tilts);
  }
}
