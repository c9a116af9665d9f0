/** The game's browser: supplies what the engine asks for, lets time pass and shows the scene. */
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { attempt } from '#engine/log';
import type { Platform } from '#engine/platform';
import { DesktopControls } from './desktopControls';
import { Drawing } from './drawing';
import { Files } from './files';
import { Fonts } from './fonts';
import { runFrames } from './frames';
import { importModule } from './importModule';
import { MotionSensor } from './motion';
import { listenToPointers } from './pointers';
import { SecondFinger } from './secondFinger';
import { Sound } from './sound';
import { Stage } from './stage';
import { TextField } from './textField';
import { Tilt } from './tilt';
import { Touches } from './touches';

/** A reload that comes later than this would take the player out of whatever they have begun since. */
const RELOAD_TIMEOUT_MS = 5000;

export class Browser {
  readonly stage = new Stage();
  /** Time passes only when somebody says so: for tools that look at a moment. */
  still = false;

  readonly #fonts = new Fonts(() => this.drawing.dropViews());
  readonly #sound = new Sound();
  readonly #tilt = new Tilt();
  readonly #motion = new MotionSensor(() => this.#tilt.read());
  readonly #touches = new Touches();
  readonly #second = new SecondFinger(this.#touches);
  readonly #field = new TextField(this.stage);
  readonly #desktopControls = new DesktopControls(this.stage, this.#second, this.#tilt, () => this.#field.typing);

  readonly platform: Platform = {
    random: Math.random,
    date: () => new Date(),
    log: (level, ...words) => console[level](...words),
    importModule,
    stageWidth: () => this.stage.freeWidth,
    pictures: {
      load: (url, done) => {
        this.files.fetch(url).then(() => done(), done);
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
      clear: () => localStorage.clear(),
    },
    // Without a connection this page is better than none.
    reload: () => {
      fetch(location.href, { cache: 'no-store', signal: AbortSignal.timeout(RELOAD_TIMEOUT_MS) }).then(
        ({ ok }) => ok && location.reload(),
        () => {},
      );
    },
    motion: (on) => {
      this.#motion.on = this.stage.turnedBack = on;
    },
    vibrate: () => {},
    textField: this.#field,
  };

  static async start(): Promise<Browser> {
    const files = new Files();
    return new Browser(files, await Drawing.start(files));
  }
  private constructor(
    private readonly files: Files,
    private readonly drawing: Drawing,
  ) {
    this.stage.element.prepend(drawing.canvas);
    this.stage.changed = (size, scale) => drawing.resize(size, scale);
  }

  /** Once the game has made its engine. */
  run(): void {
    engine.input = () => this.#touches.report();
    listenToPointers(this.stage, this.#second, {
      pressed: () => this.#field.finish(),
      lifting: (lift) => {
        this.#sound.allow();
        this.#motion.allow();
        this.#field.lift(lift);
      },
    });
    document.addEventListener('visibilitychange', () => this.#setHidden(document.hidden));
    runFrames((ticks) => {
      if (this.still) return;
      this.pass(ticks);
      this.draw();
    });
  }

  pass(ticks: number): void {
    for (let i = 0; i < ticks; i += 1) {
      engine.tick();
      this.#motion.tick();
    }
  }
  /** Brings the page up to date with the scene. A frame is rendered only if something has changed, or with `force`. */
  draw({ force = false } = {}): void {
    const { root } = engine;
    if (!root) return;
    this.stage.follow();
    this.#field.follow();
    this.#desktopControls.update(this.#motion.on);
    if (force) this.drawing.invalidate();
    attempt('Drawing', () => this.drawing.draw(root));
  }
  /** Whether pictures or fonts that were asked for are still on their way. */
  get loading(): boolean {
    return this.files.waiting > 0 || this.drawing.decoding || this.#fonts.loading;
  }

  #setHidden(hidden: boolean): void {
    if (hidden) {
      this.#touches.cancelAll();
      this.#sound.hide();
    } else {
      this.#sound.show();
      // A phone may have discarded the canvas's pixels meanwhile.
      this.drawing.invalidate();
    }
    gameEvents.send(hidden ? 'hide' : 'show');
  }
}
