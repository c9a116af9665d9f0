/**
 * `window.game`: how tools and browser tests control the page. The players' build leaves it out. With it the page opens
 * what its URL names: `?level=LevelKa9_3`, `?scene=StartScene`, `?dialog=common/Toast/Toast`.
 */
import { unregisterPictures } from '#catalogue/resUtils';
import { engine, TICK } from '#engine/engine';
import type { Point } from '#engine/geometry';
import { library, loadPrefab, openScene, type PrefabPath, sceneName } from '#engine/loader';
import { type Motion, setMotion } from '#engine/motion';
import { Node } from '#engine/node';
import { onSceneReady, Play } from '#play';
import type { Browser } from '../src/browser/browser';
import { startGame } from '../src/start';
import { bannerHost } from './bannerHost';
import { type Measures, measures } from './measure';
import { overhangs, type Pixels } from './overhang';
import { TestPlatform, UPRIGHT } from './platform';
import { headless, type Player } from './player';
import type { Setup } from './sentences';
import { toWorld, typing } from './sight';
import { offerTestScenes } from './smallScene';
import type { Target } from './words';

export interface Game extends Measures, Pick<Player, 'locate' | 'aim' | 'see' | 'seeAt'> {
  /** Opens the level, scene or dialog that a query names, such as `?level=LevelKa9_3`. */
  open(address: string): Promise<void>;
  /**
   * Starts a new game in this page, with empty storage, no scene, and the chance and date of a play without a screen.
   * @param startUrl the URL of `src/start.ts`. Another URL than last time must import the levels' bundle anew, which
   * then registers the pictures as the server has them now. Default: the code that is running.
   */
  restart(setup: Setup, startUrl?: string): Promise<void>;
  /**
   * Opens a scene in a still page, and runs it up to the tick at which a play without a screen begins: one second after
   * it is ready. Empties the record.
   */
  begin(scene: string): Promise<void>;
  /**
   * Gives the next level the chance and the date of a play, and holds the phone upright again. Call it before a press
   * that opens a level, and `arrive` after it.
   */
  prepare(scene: string, setup: Setup): Promise<void>;
  /** Runs a still page up to one second after the level that a press has opened is ready. Empties the record. */
  arrive(scene: string): Promise<void>;
  /** The parts of the running game that tests read and change. */
  inside(): Promise<typeof import('./inside')>;
  /** The name of the running scene. Empty before the first. */
  scene(): string;
  /** The middle of a part, or of the scene, moved `by` design units. The result is in CSS pixels of the page. */
  place(part?: string, by?: Point): Point;
  /** Converts a point from the middle of the scene, in design units, to CSS pixels of the page. */
  toPage(point: Point): Point;
  /** What juts out of the running level's card: see `overhangs`. */
  overhangs(): Promise<string[]>;
  /** Where to click to enter a text into a part: its text `field`, if it has one, then its `keys` and "确定". */
  typing(into: Target, text: string): { readonly field?: Point; readonly keys: readonly Point[]; readonly ok?: Point };
  /** Switches the motion sensor on or off. */
  motion(on: boolean): void;
  /** Holds the phone in this position from now on: the page gets a `devicemotion` event in each tick. */
  tilt(reading: Motion): void;
  /** The marks, results and sounds so far, in order. */
  readonly record: string[];
  /** A copy of the page's storage. */
  readonly state: Readonly<Record<string, string>>;
  /**
   * Tells the game of a finger at a point of the scene, as a browser does, and runs a tick unless it comes down. A real
   * pointer's moves would each wait for the browser's next frame.
   */
  finger(event: 'pointerdown' | 'pointermove' | 'pointerup', id: number, at: Point): Promise<void>;
  /** Runs one tick, a sixtieth of a second, without rendering it. */
  tick(): Promise<void>;
  /**
   * Runs so many seconds of the game at once, then waits until everything that is loading has been drawn. Code that was
   * asked for before is waited for first.
   */
  pass(seconds: number): Promise<void>;
}
declare global {
  interface Window {
    game: Game;
  }
}

/** How much longer than for a player the game waits for code: a busy machine may take a minute to compile it. */
const PATIENCE = 12;
/** A scene has ten seconds to become ready. */
const READY_TICKS = 600;
/** Gravity in m/s². */
const G = 9.81;

/**
 * Sets `window.game` and opens the first scene. With `still` in the URL, time passes only through `window.game`. With
 * `hurry`, the game waits no longer for code than it does for a player. With `banner`, each game that `restart` starts
 * runs in a host that shows banners.
 */
export async function installPageApi(browser: Browser): Promise<void> {
  const { stage, platform } = browser;
  // The headless player finds parts and keeps the record; the fingers are real ones.
  const play = new Play(new TestPlatform());
  play.listen();
  const effect = platform.sound.effect.bind(platform.sound);
  Object.assign(platform.sound, {
    effect(name: string) {
      play.platform.heard(name);
      effect(name);
    },
  });
  const { importModule } = platform;
  if (importModule && !location.search.includes('hurry'))
    Object.assign(platform, {
      importModule: (load: () => Promise<object>, timeout?: number) =>
        importModule.call(platform, load, timeout && timeout * PATIENCE),
    });
  if (location.search.includes('banner')) Object.assign(platform, { hosts: bannerHost() });
  /** The loader calls back in a tick, so a still page has to tick while it waits for one. */
  const ticking = async <T>(answer: Promise<T>): Promise<T> => {
    const ticks = setInterval(() => browser.still && browser.pass(1));
    return answer.finally(() => clearInterval(ticks));
  };
  const loading = () => browser.loading || library.loading > 0 || document.fonts.status === 'loading';
  /** Runs one tick, then waits for the pictures that were asked for, so that they take none of the game's time. */
  const tickAndLoad = async () => {
    browser.pass(1);
    while (browser.files.waiting > 0) await new Promise((resolve) => setTimeout(resolve, 5));
  };
  /** Draws the game, and goes on until everything that is loading has been drawn too. */
  const settle = async () => {
    browser.draw();
    while (loading()) {
      const asked = library.loading > 0;
      await new Promise((resolve) => setTimeout(resolve, 10));
      // The loader reports an arrival with the next tick.
      if (asked) browser.pass(1);
      if (!loading()) browser.draw();
    }
  };
  const lessMotion = matchMedia('(prefers-reduced-motion: reduce)');
  /**
   * Runs ticks without rendering them. A motion that is only drawn begins with the frame that notices its cause, so
   * each tick gets a frame where such motion is wanted, and waits for its pictures.
   */
  const run = async (ticks: number) => {
    if (lessMotion.matches) return browser.pass(ticks);
    for (let left = ticks; left > 0; left -= 1) {
      browser.pass(1);
      browser.draw({ unseen: true });
      while (loading()) await new Promise((resolve) => setTimeout(resolve, 5));
    }
  };
  /** The ids of the made fingers that are down. */
  const madeFingers = new Set<number>();
  /** Sends the page an event of a made finger, in CSS pixels. */
  const point = (event: string, pointerId: number, { x, y }: Point) => {
    const options = { pointerId, clientX: x, clientY: y, pointerType: 'mouse', bubbles: true };
    (document.elementFromPoint(x, y) ?? stage.element).dispatchEvent(new PointerEvent(event, options));
  };
  let lastStartUrl: string | undefined;
  let pose: Motion | undefined;
  const reportFingers = engine.input;
  const input = () => {
    reportFingers();
    if (pose) sendMotion(pose);
  };
  engine.input = input;
  /** Sets the chance and the date of a play, and holds the phone upright. */
  const setUp = (setup: Setup) => {
    pose &&= UPRIGHT;
    const fixed = new TestPlatform(setup);
    Object.assign(platform, { random: () => fixed.random(), date: () => fixed.date() });
  };
  /** Runs the game up to one second after a scene that is opening, or has just opened, is ready. Empties the record. */
  const arrive = async (scene: string) => {
    for (let ticks = 0; library.change && ticks < READY_TICKS; ticks += 1) await tickAndLoad();
    if (sceneName() !== scene) throw new Error(`"${scene}" did not open; "${sceneName()}" is running`);
    let ready = false;
    onSceneReady(play.root, () => {
      ready = true;
    });
    for (let ticks = 0; !ready && ticks < READY_TICKS; ticks += 1) await tickAndLoad();
    if (!ready) throw new Error(`"${scene}" is not ready after ten seconds`);
    for (let ticks = 0; ticks < 1 / TICK; ticks += 1) await tickAndLoad();
    // The stage takes the scene's width only when it is drawn.
    await window.game.pass(0);
    play.record.length = 0;
  };
  const { locate, aim, see, seeAt } = headless(play);

  window.game = {
    ...measures(browser),
    ...{ locate, aim, see, seeAt },
    open: (address) => ticking(open(address)),
    async restart(setup, startUrl) {
      for (const id of madeFingers) point('pointercancel', id, { x: 0, y: 0 });
      madeFingers.clear();
      const start: typeof startGame = startUrl ? (await import(/* @vite-ignore */ startUrl)).startGame : startGame;
      leaveGame(browser);
      if (lastStartUrl && startUrl !== lastStartUrl) {
        // Drawing the empty scene frees all textures.
        browser.draw();
        unregisterPictures();
        browser.files.clear();
      }
      lastStartUrl = startUrl;
      setUp(setup);
      for (const [key, value] of Object.entries(setup.stored ?? {})) platform.storage.setItem(key, value);
      start(platform);
      engine.input = input;
      play.record.length = 0;
      play.listen();
      await offerTestScenes();
    },
    async begin(scene) {
      for (const bundle of library.bundles) await library.openBundle(bundle);
      if (!library.hasScene(scene)) throw new Error(`There is no scene "${scene}"`);
      await Promise.all([
        library.fetch('scenes', scene),
        ...library.prefabs.map((one) => library.fetch('prefabs', one)),
      ]);
      openScene(scene);
      await arrive(scene);
    },
    async prepare(scene, setup) {
      await library.fetch('scenes', scene);
      setUp(setup);
    },
    arrive,
    inside: () => import('./inside'),
    scene: sceneName,
    toPage: (point) => stage.toPage(toWorld(point)),
    place(part, by = { x: 0, y: 0 }) {
      const { x, y } = play.point(part ?? play.root);
      return stage.toPage({ x: x + by.x, y: y + by.y });
    },
    overhangs: () => overhangs(async (url) => pixelsOf(await browser.files.fetch(url))),
    typing(into, text) {
      const { box, keys, ok } = typing(play, into, text);
      const placeOf = (node: Node) => stage.toPage(play.point(node));
      return { ...(box && { field: placeOf(box.node) }), keys: keys.map(placeOf), ...(ok && { ok: placeOf(ok) }) };
    },
    motion: setMotion,
    tilt(reading) {
      pose = reading;
    },
    record: play.record,
    get state() {
      return { ...localStorage };
    },
    async finger(event, id, at) {
      // The browser knows no pointer with this id that it could capture.
      stage.element.setPointerCapture = () => {};
      point(event, id, stage.toPage(toWorld(at)));
      if (event === 'pointerup') madeFingers.delete(id);
      else madeFingers.add(id);
      if (event !== 'pointerdown') await run(1);
    },
    tick: () => run(1),
    async pass(seconds) {
      // What the last touch has asked for, such as a dialog, arrives first, so that the time counts from there.
      if (library.loading > 0) await settle();
      await run(Math.round(seconds / TICK));
      await settle();
    },
  };

  await offerTestScenes();
  const { search } = location;
  browser.still = search.includes('still');
  // `pass` waits until they are decoded, so that this takes none of the game's time either.
  if (browser.still) Object.assign(platform.pictures, { isDecoded: () => true });
  await window.game.open(search || '?scene=LoadingScene');
}

async function pixelsOf(file: Blob): Promise<Pixels> {
  const image = await createImageBitmap(file);
  const { width, height } = image;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d') as CanvasRenderingContext2D;
  context.drawImage(image, 0, 0);
  return context.getImageData(0, 0, width, height);
}

/** Sends the page the event that a phone in this position would. */
function sendMotion({ x, y, z }: Motion): void {
  const accelerationIncludingGravity = { x: -x * G, y: -y * G, z: z * G };
  window.dispatchEvent(new DeviceMotionEvent('devicemotion', { accelerationIncludingGravity }));
}

/** Undoes what a running game has done to the page. */
function leaveGame(browser: Browser): void {
  // An open text field closes when it loses the focus.
  (document.activeElement as HTMLElement | null)?.blur();
  engine.swap(() => new Node());
  browser.platform.motion(false);
  localStorage.clear();
}

async function open(address: string): Promise<void> {
  const wanted = new URLSearchParams(address);
  const scene = wanted.get('level') ?? wanted.get('scene') ?? 'SmallScene';
  const dialog = wanted.get('dialog');
  // The loading scene opens the later bundles itself; any other scene expects them open.
  for (const bundle of scene === 'LoadingScene' ? ['main', 'resources'] : library.bundles)
    await library.openBundle(bundle);
  if (!library.hasScene(scene)) throw new Error(`There is no scene "${scene}"`);
  if (!(await new Promise((resolve) => openScene(scene, resolve)))) throw new Error(`"${scene}" did not open`);
  if (!dialog) return;
  const root = await new Promise<Node | undefined>((resolve) => loadPrefab(dialog as PrefabPath, resolve));
  if (!root) throw new Error(`There is no dialog "${dialog}"`);
  engine.root?.add(root, { z: Number.POSITIVE_INFINITY });
  const component = root.components[0] as unknown as Record<string, ((...args: unknown[]) => void) | undefined>;
  for (const [name, args] of Object.entries(openingCalls)) component[name]?.(...args);
  root.active = true;
}

/** The methods that the game calls on a dialog that it opens, if the dialog has them, with sample arguments. */
const openingCalls = { setLevelIndex: [1], setLevelResult: ['Win', 1], showDelay: [0] };
