import { engine } from '#engine/engine';
import { log } from '#engine/log';
import { read, write } from '#engine/storage';
import { hosts } from '#hosts/hosts';
import { wholeNumber } from '#shell/stored';

/** Milliseconds; a recording that is not longer can't be shared. */
const SHORTEST = 3000;
const SHARED = 'VRM.SLV';

/** Records the screen while a level is played, where the host can. */
export class VideoRecorderManager {
  static instance: VideoRecorderManager;
  static start(): void {
    VideoRecorderManager.instance = new VideoRecorderManager();
  }

  /** Whoever shows whether it records. */
  changed: (recording: boolean) => void = () => {};
  #since: number | undefined;
  #last = 0;

  start(): void {
    this.#ask('start', (error) => {
      if (error) return;
      this.#since = engine.date().getTime();
      this.changed(true);
    });
  }
  stop(): void {
    this.#ask('stop', (error) => {
      const now = engine.date().getTime();
      this.#last = error ? 0 : now - (this.#since ?? now);
      this.#since = undefined;
      write(SHARED, '0');
      this.changed(false);
    });
  }

  isOnRunning(): boolean {
    return this.#since !== undefined;
  }
  canShareLastVideo(): boolean {
    return this.#last > SHORTEST;
  }
  /** The last recording has been shared; the next one may be rewarded again. */
  sharedLastVideo(): void {
    write(SHARED, '1');
  }
  isLastVideoShared(): boolean {
    return Boolean(wholeNumber(read(SHARED)));
  }

  #ask(what: 'start' | 'stop', done: (error?: Error) => void): void {
    const recorder = hosts.kuaishou?.recorder;
    if (!recorder) {
      log.info('此平台或版本不支持录屏功能');
      return;
    }
    recorder[what]((error) => {
      if (error) log.warn(`录屏 ${what} 失败：`, error);
      done(error);
    });
  }
}
