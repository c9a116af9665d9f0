/** The five sounds, by Web Audio. Browsers allow them from the first lifted finger on. */
import { attempt, log } from '#engine/log';
import spans from './sounds.data.json';

/** MP3 adds silence before and after: what is meant to be heard lies between these seconds. */
const heard: Readonly<Record<string, { readonly start: number; readonly end?: number }>> = spans;

interface Music {
  readonly name: string;
  source?: AudioBufferSourceNode;
}

export class Sound {
  #allowed = false;
  #context: AudioContext | undefined;
  #music: Music | undefined;
  readonly #files = new Map<string, Promise<AudioBuffer>>();

  /** Called in each lift; the first one starts the music that has been asked for. */
  allow(): void {
    if (!this.#allowed) {
      this.#allowed = true;
      // Some browsers have no sound, and the game has to hear of the lift all the same.
      this.#context = attempt('Beginning with sound', () => new AudioContext());
      if (this.#music) this.music(this.#music.name);
    }
    // A call or another app may have stopped it.
    if (this.#context && this.#context.state !== 'running') this.#context.resume().catch(() => {});
  }

  effect(name: string): void {
    this.#play(name, () => true);
  }
  music(name: string | undefined): void {
    this.#music?.source?.stop();
    const music = name === undefined ? undefined : { name };
    this.#music = music;
    if (music) this.#play(music.name, () => this.#music === music).then((source) => Object.assign(music, { source }));
  }

  hide(): void {
    this.#context?.suspend().catch(() => {});
  }
  show(): void {
    this.#context?.resume().catch(() => {});
  }

  /** Plays it as soon as it is there, if it is still wanted then. */
  async #play(name: string, wanted: () => boolean): Promise<AudioBufferSourceNode | undefined> {
    const context = this.#context;
    if (!context) return undefined;
    try {
      const buffer = await this.#load(name, context);
      if (!wanted()) return undefined;
      const { start = 0, end } = heard[name] ?? {};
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
    const file = fetch(`sound/${name}.mp3`)
      .then((response) => {
        if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
        return response.arrayBuffer();
      })
      .then((bytes) => context.decodeAudioData(bytes));
    this.#files.set(name, file);
    file.catch(() => this.#files.delete(name));
    return file;
  }
}
