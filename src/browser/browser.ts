/** The game's browser: supplies what the engine asks for, then shows the scene and lets time pass. */
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { attempt } from '#engine/log';
import type { Platform } from '#engine/platform';
import { Drawing } from './drawing';
import { Files } from './files';
import { runFrames } from './frames';
import { MotionSensor } from './motion';
import { listenToPointers } from './pointers';
import { SecondFinger } from './secondFinger';
import { Sound } from './sound';
import { Stage } from './stage';
import { StandIns } from './standIns';
import { TextField } from './textField';
import { Tilt } from './tilt';
import { Touches } from './touches';

export class Browser {
  readonly #files = new Files();
  readonly #tilt = new Tilt();
  readonly #sound = new Sound();
  readonly #motion = new MotionSensor(() => this.#tilt.read());
  readonly #touches = new Touches();
  readonly stage = new Stage();
  readonly #field = new TextField(this.stage);
  #drawing: Drawing | undefined;

  readonly platform: Platform = {
    random: Math.random,
    date: () => new Date(),
    log: (level, ...words) => console[level](...words),
    stageWidth: () => this.stage.freeWidth,
    pictures: {
      load: (url, done) => {
        this.#files.fetch(url).then(() => done(), done);
      },
    },
    sound: {
      effect: (name) => this.#sound.effect(name),
      music: (name) => this.#sound.music(name),
    },
    // Asking for the store may already be forbidden.
    storage: {
      getItem: (key) => localStorage.getItem(key),
      setItem: (key, value) => localStorage.setItem(key, value),
      removeItem: (key) => localStorage.removeItem(key),
    },
    reload: () => location.reload(),
    motion: (on) => {
      this.#motion.on = this.stage.turnedBack = on;
    },
    vibrate: () => {},
    textField: this.#field,
  };

  /** After the game has made its engine. */
  async run(): Promise<void> {
    const drawing = await Drawing.start(this.stage.element, this.#files);
    this.#drawing = drawing;
    const finger = new SecondFinger(this.#touches);
    const standIns = new StandIns(this.stage, finger, this.#tilt, () => this.#field.typing);
    this.stage.changed = (size, scale) => drawing.resize(size, scale);
    document.fonts.addEventListener('loadingdone', () => drawing.renew());

    engine.input = () => this.#touches.report();
    listenToPointers(this.stage, finger, {
      pressed: () => this.#field.finish(),
      lifting: (lift) => {
        this.#sound.allow();
        this.#motion.allow();
        this.#field.lift(lift);
      },
    });
    document.addEventListener('visibilitychange', () => this.#turnTo(document.hidden));

    runFrames((ticks) => {
      for (let i = 0; i < ticks; i += 1) {
        engine.tick();
        this.#motion.tick();
      }
      this.stage.follow();
      this.#field.follow();
      standIns.update(this.#motion.on);
      const { root } = engine;
      if (root) attempt('Drawing', () => drawing.draw(root));
    });
  }

  /** Until all pictures that were asked for are on the screen. */
  readonly drawn = async (): Promise<void> => {
    const frame = () => new Promise((resolve) => requestAnimationFrame(resolve));
    do {
      await frame();
      await frame();
    } while (this.#files.waiting > 0 || this.#drawing?.waits);
  };

  #turnTo(hidden: boolean): void {
    if (hidden) {
      this.#touches.cancelAll();
      this.#sound.hide();
    } else this.#sound.show();
    gameEvents.send(hidden ? 'hide' : 'show');
  }
}
