/** Connects the engine to a web page: drawing, pointers, sound, motion, text fields and storage. */
import { engine, TICK } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { attempt } from '#engine/log';
import type { Platform } from '#engine/platform';
import type { DesktopControls } from './desktopControls';
import { Drawing } from './drawing';
import { Files } from './files';
import { Fonts } from './fonts';
import { runFrames, TICK_MS } from './frames';
import { importModule } from './importModule';
import { MotionSensor } from './motion';
import { handover, isReplaced, reload } from './pageReload';
import type { PhoneControls } from './phoneControls';
import { listenToPointers } from './pointers';
import { request } from './request';
import { SecondFinger } from './secondFinger';
import { Sound } from './sound';
import { Stage } from './stage';
import { storage } from './storage';
import { TextField } from './textField';
import { Tilt } from './tilt';
import { Touches } from './touches';
import { openWebPage } from './webPage';

/** Whether the player's main pointer is a mouse, for which index.html keeps room beside the stage. */
const mouse = matchMedia('(hover: hover) and (pointer: fine)');
/** How long the game waits for the code of controls, and how long before it asks again. */
const CONTROLS_TIMEOUT_S = 10;
const CONTROLS_PAUSE_MS = 5000;

/** The game's page. Supplies the engine's `Platform`, runs its ticks and draws its scene. */
export class Browser {
  readonly stage = new Stage();
  /** Stops the page's own clock, so that time passes only through `pass`. For tests and tools. Default: false. */
  still = false;

  /** When the running tick was due, in milliseconds as `performance.now` counts them. */
  #tickTime = 0;
  readonly #fonts = new Fonts(() => this.drawing.rewriteLabels());
  readonly #sound = new Sound((request) => engine.line.ahead('music', () => engine.line.fetch(request)));
  readonly #tilt = new Tilt();
  readonly #motion = new MotionSensor(() => this.#tilt.read());
  readonly #touches = new Touches();
  readonly #secondFinger = new SecondFinger(this.#touches);
  readonly #field = new TextField(this.stage);
  /** Only a device with a mouse gets them. `'coming'` while they load. */
  #desktopControls: DesktopControls | 'coming' | undefined;
  /** Only a device without a mouse gets them, once a level reads the motion sensor in vain. */
  #phoneControls: PhoneControls | 'coming' | undefined;

  /** The services that the engine needs from this page; pass it to `startGame`. */
  readonly platform: Platform = {
    random: Math.random,
    date: () => new Date(),
    log: (level, ...words) => console[level](...words),
    importModule,
    stageWidth: () => this.stage.nextSceneWidth,
    leaveRoomForBanner: (share) => {
      this.stage.bannerShare = share;
    },
    pictures: {
      load: (url, done, anew) => {
        this.files.fetch(url, anew).then(() => done(), done);
      },
      isDecoded: (url) => this.drawing.isDecoded(url),
    },
    request: (wanted, done) => void request(wanted).then(done),
    wholeAddress: (path) => new URL(path, document.baseURI).href,
    sound: this.#sound,
    storage,
    reload,
    isReplaced,
    handover,
    motion: (on) => {
      this.#motion.on = on;
      if (!on) this.#tilt.endShake();
    },
    textField: this.#field,
    openWebPage: (url) => openWebPage(this.stage.element, url),
  };

  /** Starts the renderer and puts its canvas on the stage. Rejects in a browser without WebGL. */
  static async start(): Promise<Browser> {
    const files = new Files();
    return new Browser(files, await Drawing.start(files));
  }
  private constructor(
    readonly files: Files,
    private readonly drawing: Drawing,
  ) {
    this.stage.element.prepend(drawing.canvas);
    this.stage.onResize = (size, scale) => drawing.resize(size, scale);
    drawing.onAppear = () => this.stage.meetScene();
  }

  /** Starts listening to input and running frames. Call it once, after `startGame`. */
  run(): void {
    engine.input = () => this.#touches.tick(this.#tickTime);
    this.stage.onTurn = () => this.#touches.cancelAll();
    listenToPointers(this.stage, this.#secondFinger, {
      beforePress: () => this.#field.finish(),
      aroundLift: (lift) => {
        this.#sound.allow();
        this.#field.duringLift(lift);
      },
    });
    document.addEventListener('visibilitychange', () => this.#setHidden(document.hidden));
    if (matchMedia('(any-pointer: fine)').matches) void this.#addDesktopControls();
    runFrames((ticks) => {
      if (this.still) return;
      this.pass(ticks);
      this.draw();
    });
  }

  /** Advances the game by so many ticks of 1/60 s, without drawing. */
  pass(ticks: number): void {
    const now = performance.now();
    for (let left = ticks - 1; left >= 0; left -= 1) {
      this.#tickTime = now - left * TICK_MS;
      engine.tick();
      this.#motion.tick();
      attempt('The strain', () => this.drawing.tick());
    }
  }
  /**
   * Brings the page up to date with the scene. A frame is rendered only if something has changed, or with `force`, and
   * none with `unseen`, which is for frames that only begin a motion.
   */
  draw({ force = false, unseen = false } = {}): void {
    const { root } = engine;
    if (!root) return;
    this.#updateControls();
    this.stage.follow();
    this.#field.follow();
    if (force) this.drawing.invalidate();
    attempt('Drawing', () => this.drawing.draw(root, engine.ticks * TICK, unseen));
  }
  /** Whether pictures, fonts or controls that were asked for are still on their way. */
  get loading(): boolean {
    const controls = [this.#desktopControls, this.#phoneControls];
    return this.files.waiting > 0 || this.drawing.decoding || this.#fonts.loading || controls.includes('coming');
  }

  async #addDesktopControls(): Promise<void> {
    this.#desktopControls = 'coming';
    const { DesktopControls } = await loadControls(() => import('./desktopControls'));
    const isTyping = () => this.#field.typing;
    this.#desktopControls = new DesktopControls(this.stage, this.#secondFinger, this.#tilt, isTyping);
  }
  async #addPhoneControls(): Promise<void> {
    this.#phoneControls = 'coming';
    const { PhoneControls } = await loadControls(() => import('./phoneControls'));
    this.#phoneControls = new PhoneControls(this.#tilt, () => this.#motion.ask());
  }
  #updateControls(): void {
    if (typeof this.#desktopControls === 'object') this.#desktopControls.update(this.#motion.on);
    const lack = mouse.matches ? undefined : this.#motion.lack;
    // A phone that can't tell how it is tilted may as well turn the page.
    this.stage.rotationLocked = this.#motion.on && !lack;
    if (lack && !this.#phoneControls) void this.#addPhoneControls();
    if (typeof this.#phoneControls === 'object') this.#phoneControls.update(lack);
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

/** Loads the code of keys and buttons, again and again until it comes: some levels can't be won without them. */
async function loadControls<T extends object>(load: () => Promise<T>): Promise<T> {
  for (;;) {
    try {
      return (await importModule(load, CONTROLS_TIMEOUT_S)) as T;
    } catch {
      await new Promise((resolve) => setTimeout(resolve, CONTROLS_PAUSE_MS));
    }
  }
}
