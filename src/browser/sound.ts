/** Plays the files in `public/sound` with Web Audio. */
import { attempt, log } from '#engine/log';
import spans from './sounds.data.json';

/** Where each sound starts, in seconds, since MP3 adds silence. A sound with an `end` is looped between the two. */
const audibleSpans: Readonly<Record<string, { readonly start: number; readonly end?: number }>> = spans;

type InTurn = <T>(request: () => Promise<T>) => Promise<T>;

interface Music {
  readonly name: string;
  source?: AudioBufferSourceNode;
  paused?: boolean;
}

/** The page's sound output. Browsers allow sound only after a finger's lift, so nothing plays before `allow`. */
export class Sound {
  #allowed = false;
  #context: AudioContext | undefined;
  #music: Music | undefined;
  /** The effects that are sounding, or paused. */
  readonly #effects = new Set<AudioBufferSourceNode>();
  readonly #files = new Map<string, Promise<AudioBuffer>>();

  /** @param inTurn sends the request for music, which can wait, once the line is free. Default: at once. */
  constructor(private readonly inTurn: InTurn = (request) => request()) {}

  /** Call in each lift. The first call starts the music that was asked for; later ones resume interrupted sound. */
  allow(): void {
    if (!this.#allowed) {
      this.#allowed = true;
      // Some browsers have no Web Audio, and the lift must reach the game all the same.
      this.#context = attempt('Beginning with sound', () => new AudioContext());
      this.#startMusic();
    }
    // A phone call or another app may have suspended the context.
    if (this.#context && this.#context.state !== 'running') this.#context.resume().catch(() => {});
  }

  /** Plays a sound once, as soon as its file has loaded. */
  effect(name: string): void {
    this.#play(name, () => true).then((source) => {
      if (!source) return;
      this.#effects.add(source);
      source.onended = () => this.#effects.delete(source);
    });
  }
  /** Replaces the music. Without a name it only stops the music. */
  music(name: string | undefined): void {
    this.#music?.source?.stop();
    this.#music = name === undefined ? undefined : { name };
    this.#startMusic();
  }
  /** Pauses the music, or the effects that are sounding now; or lets them go on. */
  pause(what: 'music' | 'effects', paused: boolean): void {
    if (what === 'effects') for (const effect of this.#effects) hold(effect, paused);
    else if (this.#music) {
      this.#music.paused = paused;
      if (this.#music.source) hold(this.#music.source, paused);
    }
  }
  /** Whether music was asked for and is not paused. */
  musicPlays(): boolean {
    return this.#music !== undefined && !this.#music.paused;
  }

  /** Pauses all sound, for a page that is hidden. */
  hide(): void {
    this.#context?.suspend().catch(() => {});
  }
  /** Resumes the sound after `hide`. */
  show(): void {
    this.#context?.resume().catch(() => {});
  }

  /** Plays the music that was asked for, as soon as its file has loaded. It may have been paused meanwhile. */
  #startMusic(): void {
    const music = this.#music;
    if (!music) return;
    this.#play(music.name, () => this.#music === music).then((source) => {
      if (!source) return;
      music.source = source;
      if (music.paused) hold(source, true);
    });
  }
  /** Loads a sound and plays it if `wanted` still returns true by then. */
  async #play(name: string, wanted: () => boolean): Promise<AudioBufferSourceNode | undefined> {
    const context = this.#context;
    if (!context) return undefined;
    try {
      const buffer = await this.#load(name, context);
      if (!wanted()) return undefined;
      const { start = 0, end } = audibleSpans[name] ?? {};
      const source = new AudioBufferSourceNode(context, { buffer });
      if (end !== undefined) Object.assign(source, { loop: true, loopStart: start, loopEnd: end });
      source.connect(context.destination);
      source.start(0, start);
      return source;
    } catch (error) {
      log.warn(`The sound "${name}" can't be played:`, error);
      return undefined;
    }
  }
  #load(name: string, context: AudioContext): Promise<AudioBuffer> {
    const known = this.#files.get(name);
    if (known) return known;
    const request = async () => {
      const response = await fetch(`sound/${name}.mp3`);
      if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
      return response.arrayBuffer();
    };
    const bytes = name === this.#music?.name ? this.inTurn(request) : request();
    const file = bytes.then((all) => context.decodeAudioData(all));
    this.#files.set(name, file);
    file.catch(() => this.#files.delete(name));
    return file;
  }
}

/** A source can't be paused, but stands still at no speed. */
function hold({ playbackRate }: AudioBufferSourceNode, held: boolean): void {
  playbackRate.value = held ? 0 : 1;
}
