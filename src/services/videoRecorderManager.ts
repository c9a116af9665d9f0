import { engine } from '#engine/engine';
import { log } from '#engine/log';
import { read, write } from '#engine/storage';
import { hosts } from '#hosts/hosts';
import type { Recorder } from '#hosts/kuaishou';
import { wholeNumber } from '#shell/saved/stored';

const SAYS = '【录屏管理器－快手）】　';
const SHARED = 'VRM.SLV';

/** What the recorder can be asked, and what the log says when that fails. */
const failures = {
  destroy: '录屏销毁失败：',
  init: '录屏初始化失败：',
  start: '开始录屏失败：',
  pause: '暂停录屏失败：',
  resume: '继续录屏失败：',
  stop: '停止录屏失败：',
};

/** Hosts may tell twice of one pause. */
type Change = (change: { readonly firstTime: boolean }) => void;

/** Records the screen while a level is played, where the host can. */
export class VideoRecorderManager {
  static instance: VideoRecorderManager;
  static start(): void {
    VideoRecorderManager.instance = new VideoRecorderManager();
  }

  #running = false;
  #used = false;
  /** In milliseconds: when the stretch being recorded began, the stretches before it, the whole last recording. */
  #since: number | undefined;
  #before = 0;
  #last = 0;
  #restartAfter: number | undefined;
  #started: (() => void) | undefined;
  #paused: Change | undefined;
  #resumed: Change | undefined;
  #stopped: (() => void) | undefined;

  getInstance(): Recorder | undefined {
    return hosts.kuaishou?.recorder;
  }

  /** A start that failed is none: there would be nothing to publish. */
  start(): void {
    if (this.#running) log.warn(`${SAYS}录屏已开始，不要重复调用start`);
    if (this.#used && this.getInstance()?.destroy) this.#ask('destroy');
    if (this.getInstance()?.init) this.#ask('init');
    this.#used = true;
    this.#ask('start', (error) => {
      if (error) return;
      this.#running = true;
      this.#before = 0;
      this.#since = now();
      this.#started?.();
    });
  }
  pause(): void {
    if (!this.#running) log.warn(`${SAYS}录屏未开始或已结束，不应调用pause`);
    else if (!this.isOnRecording()) log.warn(`${SAYS}录屏已暂停，不要重复调用pause`);
    this.#ask('pause', () => {
      const firstTime = this.isOnRecording();
      this.#endStretch();
      this.#paused?.({ firstTime });
    });
  }
  resume(): void {
    if (!this.#running) log.warn(`${SAYS}录屏未开始或已结束，不应调用resume`);
    else if (this.isOnRecording()) log.warn(`${SAYS}录屏已继续，不要重复调用resume`);
    this.#ask('resume', () => {
      if (!this.#running) return;
      const firstTime = !this.isOnRecording();
      this.#since ??= now();
      this.#resumed?.({ firstTime });
    });
  }
  stop(): void {
    if (!this.#running) log.warn(`${SAYS}录屏未开始或已结束，不应调用stop`);
    this.#ask('stop', (error) => {
      this.#endStretch();
      this.#last = error ? 0 : this.#before;
      this.#before = 0;
      this.#running = false;
      write(SHARED, '0');
      this.#stopped?.();
      if (this.#restartAfter !== undefined) engine.later(this.#restartAfter, () => this.start());
      this.#restartAfter = undefined;
    });
  }
  /** Begins anew, so many seconds after the running recording has ended. */
  restart(seconds = 0.001): void {
    if (this.#running) {
      this.#restartAfter = seconds;
      this.stop();
    } else this.start();
  }

  /** Each change has one listener, the latest. */
  onStart(listener?: () => void): void {
    this.#started = listener;
  }
  onPause(listener?: Change): void {
    this.#paused = listener;
  }
  onResume(listener?: Change): void {
    this.#resumed = listener;
  }
  onStop(listener?: () => void): void {
    this.#stopped = listener;
  }
  onError(listener: (error: Error) => void): void {
    this.getInstance()?.onError?.(listener);
  }
  onInterruptionBegin(listener: () => void): void {
    this.getInstance()?.onInterruptionBegin?.(listener);
  }
  onInterruptionEnd(listener: () => void): void {
    this.getInstance()?.onInterruptionEnd?.(listener);
  }

  isOnRunning(): boolean {
    return this.#running;
  }
  /** Running, and not paused. */
  isOnRecording(): boolean {
    return this.#since !== undefined;
  }
  getLastVideoTimeLength(): number {
    return this.#last;
  }
  getMinShareTimeLengthLimit(): number {
    return hosts.kuaishou ? 3000 : Infinity;
  }
  canShareLastVideo(): boolean {
    return this.#last > this.getMinShareTimeLengthLimit();
  }
  /** The last recording has been shared; the next one may be rewarded again. */
  sharedLastVideo(): void {
    write(SHARED, '1');
  }
  isLastVideoShared(): boolean {
    return Boolean(wholeNumber(read(SHARED)));
  }

  #endStretch(): void {
    if (this.#since !== undefined) this.#before += now() - this.#since;
    this.#since = undefined;
  }
  #ask(what: keyof typeof failures, done: (error?: Error) => void = () => {}): void {
    const recorder = this.getInstance();
    if (!recorder) log.info(`${SAYS}此平台或版本不支持录屏功能`);
    else if (!recorder[what]) log.info(`${SAYS}此平台或版本录屏功能不支持方法${what}`);
    recorder?.[what]?.((error) => {
      if (error) log.warn(SAYS + failures[what], error);
      done(error);
    });
  }
}

const now = (): number => engine.date().getTime();
