/** What the page offers to tools and browser runs, and never to players: it opens what its address names. */
import { engine, TICK } from '#engine/engine';
import { deviceEvents } from '#engine/events';
import type { Point } from '#engine/geometry';
import { library, loadPrefab, openScene, sceneName } from '#engine/loader';
import { type Motion, setMotion } from '#engine/motion';
import type { Node } from '#engine/node';
import { Play } from '#play';
import type { Browser } from '../src/browser/browser';
import { type Measures, measures } from './measure';
import { TestPlatform } from './platform';
import { typing } from './player';
import { offerTestScenes } from './smallScene';

export interface Game extends Measures {
  /** Goes to what an address names. */
  open(address: string): Promise<void>;
  scene(): string;
  /** Where the middle of a part lies, or of the scene, or a place so many units from it, in pixels of the page. */
  place(part?: string, by?: Point): Point;
  /** What is pressed to write this text, and the "确定" after it; the first is a text field, if it has one. */
  typing(into: string, text: string): { readonly field?: Point; readonly keys: readonly Point[] };
  /** Switches readings on and off. */
  motion(on: boolean): void;
  /** A reading of the phone's motion. */
  tilt(reading: Motion): void;
  /** Marks, results and sounds so far. */
  readonly record: readonly string[];
  /** What is stored. */
  readonly state: Readonly<Record<string, string>>;
  /** A sixtieth of a second, at once and unseen. */
  tick(): void;
  /** Lets time pass at once, and waits until all that was asked for is on the screen. */
  pass(seconds: number): Promise<void>;
}
declare global {
  interface Window {
    game: Game;
  }
}

/** @param browser with `?still` in the page's address, its time passes only when somebody lets it */
export async function installPageApi(browser: Browser): Promise<void> {
  const { stage, platform } = browser;
  // The headless player finds parts and keeps the record; the fingers are real ones.
  const play = new Play(new TestPlatform());
  play.listen();
  const { effect } = platform.sound;
  Object.assign(platform.sound, {
    effect(name: string) {
      play.platform.heard(name);
      effect(name);
    },
  });
  /** Answers come with the ticks, so they go on meanwhile. */
  const meanwhile = async <T>(answer: Promise<T>): Promise<T> => {
    const ticks = setInterval(() => browser.still && browser.pass(1));
    return answer.finally(() => clearInterval(ticks));
  };
  window.game = {
    ...measures(browser),
    open: (address) => meanwhile(open(address)),
    scene: sceneName,
    place(part, by = { x: 0, y: 0 }) {
      const { x, y } = play.point(part ?? play.root);
      return stage.toPage({ x: x + by.x, y: y + by.y });
    },
    typing(into, text) {
      const { box, keys, ok } = typing(play, into, text);
      const placeOf = (node: Node) => stage.toPage(play.point(node));
      return { ...(box && { field: placeOf(box.node) }), keys: [...keys, ...(ok ? [ok] : [])].map(placeOf) };
    },
    motion: setMotion,
    tilt: (reading) => deviceEvents.send('motion', reading),
    record: play.record,
    get state() {
      return { ...localStorage };
    },
    tick: () => browser.pass(1),
    async pass(seconds) {
      browser.pass(Math.round(seconds / TICK));
      browser.draw();
      while (browser.loading || library.loading > 0) {
        const asked = library.loading > 0;
        await new Promise((resolve) => setTimeout(resolve, 10));
        // What has come is told with the next tick.
        if (asked) browser.pass(1);
        if (!browser.loading && library.loading === 0) browser.draw();
      }
    },
  };

  await offerTestScenes();
  const { search } = location;
  browser.still = search.includes('still');
  await window.game.open(search || '?scene=LoadingScene');
}

/** By an address such as `?level=LevelKa9_3`, `?scene=StartScene` or `?dialog=common/Toast/Toast`. */
async function open(address: string): Promise<void> {
  const wanted = new URLSearchParams(address);
  const scene = wanted.get('level') ?? wanted.get('scene') ?? 'SmallScene';
  const dialog = wanted.get('dialog');
  // Who comes in by a side door finds all of them open.
  if (scene !== 'LoadingScene') for (const bundle of library.bundles) await library.openBundle(bundle);
  if (!(await new Promise((resolve) => openScene(scene, resolve)))) throw new Error(`There is no scene "${scene}"`);
  if (!dialog) return;
  const root = await new Promise<Node | undefined>((resolve) => loadPrefab(dialog, resolve));
  if (!root) throw new Error(`There is no dialog "${dialog}"`);
  engine.root?.add(root, { z: Number.POSITIVE_INFINITY });
  const component = root.components[0] as unknown as Record<string, ((...words: unknown[]) => void) | undefined>;
  for (const [name, words] of Object.entries(opening)) component[name]?.(...words);
  root.active = true;
}

/** What the game tells its dialogs when they open, by the methods that some of them have. */
const opening = { setLevelIndex: [1], setLevelResult: ['Win', 1], showDelay: [0] };
