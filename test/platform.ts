import { engine } from '#engine/engine';
import type { HttpAnswer, HttpRequest } from '#engine/http';
import type { LogLevel } from '#engine/log';
import type { Motion } from '#engine/motion';
import type { Platform } from '#engine/platform';
import type { TextBox } from '#engine/textBox';

/** The motion sensor's reading while the phone is held upright. */
export const UPRIGHT: Motion = { x: 0, y: -1, z: 0 };

/** Returns a generator of numbers from 0 up to, not including, 1, which are the same for the same seed. */
export function seededRandom(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}

export interface TestOptions {
  /** The stage's width in design units. Default: 640. */
  readonly width?: number;
  /** The seed of the random numbers. Default: 1. */
  readonly seed?: number;
  /** The date, which never advances. Default: 2 January 2026, 08:00 UTC. */
  readonly date?: Date;
  /** The storage's contents at the start. Default: empty. */
  readonly stored?: Readonly<Record<string, string>>;
}

/** The platform of a game under test: no screen, seeded random numbers, a fixed date, and storage in memory. */
export class TestPlatform implements Platform {
  /** The sound effects that were played, in order, unless `heard` was replaced. */
  readonly sounds: string[] = [];
  readonly logged: { readonly level: LogLevel; readonly text: string }[] = [];
  readonly stored: Map<string, string>;
  /** The addresses of pictures whose requests fail. */
  readonly failing = new Set<string>();
  /** The addresses of pictures whose requests are never answered. */
  readonly hanging = new Set<string>();
  /** How often each picture was asked for. */
  readonly asked = new Map<string, number>();
  /** The HTTP requests that were sent, in order. */
  readonly requests: HttpRequest[] = [];
  /** Answers each HTTP request, one tick after it was sent. Default: as if the device were offline. */
  answer: (request: HttpRequest) => HttpAnswer = () => ({ status: 0, text: '' });
  motionOn = false;
  reloads = 0;
  /** What the last reload handed over. */
  handover: unknown;
  /** Whether reloads reach a server. */
  online = true;
  /** Whether there is a new release. */
  replaced = false;
  music: string | undefined;
  /** The sounds that are paused. */
  readonly paused = new Set<'music' | 'effects'>();
  /** The text box that is being typed in. */
  field: TextBox | undefined;
  /** Called with each sound effect. */
  heard: (sound: string) => void = (sound) => this.sounds.push(sound);
  /** Returns a random number from 0 up to, not including, 1. */
  readonly random: () => number;

  constructor(private readonly options: TestOptions = {}) {
    this.stored = new Map(Object.entries(options.stored ?? {}));
    this.random = seededRandom(options.seed ?? 1);
  }

  date(): Date {
    return new Date(this.options.date ?? '2026-01-02T08:00:00Z');
  }
  readonly log = (level: LogLevel, ...words: readonly unknown[]): void => {
    this.logged.push({ level, text: words.map(String).join(' ') });
  };
  stageWidth(): number {
    return this.options.width ?? 640;
  }
  readonly pictures = {
    load: (url: string, done: (error?: Error) => void): void => {
      this.asked.set(url, (this.asked.get(url) ?? 0) + 1);
      if (this.hanging.has(url)) return;
      engine.later(0, () => done(this.failing.has(url) ? new Error('told to fail') : undefined));
    },
  };
  request(request: HttpRequest, done: (answer: HttpAnswer) => void): void {
    this.requests.push(request);
    engine.later(0, () => done(this.answer(request)));
  }
  wholeAddress(path: string): string {
    return `https://game.example/${path}`;
  }
  readonly sound = {
    effect: (name: string): void => this.heard(name),
    music: (name: string | undefined): void => {
      this.music = name;
      this.paused.delete('music');
    },
    pause: (what: 'music' | 'effects', paused: boolean): void => {
      if (paused) this.paused.add(what);
      else this.paused.delete(what);
    },
    musicPlays: (): boolean => this.music !== undefined && !this.paused.has('music'),
  };
  readonly storage = {
    getItem: (key: string): string | null => this.stored.get(key) ?? null,
    setItem: (key: string, value: string): void => void this.stored.set(key, value),
    removeItem: (key: string): void => void this.stored.delete(key),
    clear: (): void => this.stored.clear(),
  };
  async reload(next?: () => object): Promise<boolean> {
    this.reloads += 1;
    this.handover = next?.();
    return this.online;
  }
  async isReplaced(): Promise<boolean> {
    return this.replaced;
  }
  motion(on: boolean): void {
    this.motionOn = on;
  }
  readonly textField = {
    open: (box: TextBox): void => {
      this.field?.ended();
      this.field = box;
      box.began();
    },
    close: (box: TextBox): void => {
      if (this.field === box) this.field = undefined;
      box.ended();
    },
  };
}

export const testPlatform = (options?: TestOptions): TestPlatform => new TestPlatform(options);
