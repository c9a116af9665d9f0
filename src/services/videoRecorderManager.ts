/** Screen recording, so that players can publish how they solved a level. */
import { engine } from '#engine/engine';
import { log } from '#engine/log';
import { read, write } from '#engine/storage';
import { hosts } from '#hosts/hosts';
import type { Recorder } from '#hosts/kuaishou';
import { wholeNumber } from '#shell/saved/stored';

const LOG_PREFIX = '【录屏管理器－快手）】　';
const SHARED_KEY = 'VRM.SLV';

/** The recorder's methods, each with the log message for its failure. */
const failures = {
  destroy: '录屏销毁失败：',
  init: '录屏初始化失败：',
  start: '开始录屏失败：',
  pause: '暂停录屏失败：',
  resume: '继续录屏失败：',
  stop: '停止录屏失败：',
};

/** Listens to pauses or resumes. `firstTime` is false when the recorder already was in that state. */
type ChangeListener = (change: { readonly firstTime: boolean }) => void;

/** Drives the host's screen recorder and measures its recordings. Without a recorder its requests only log. */
export class VideoRecorderManager {
  /** The manager of this run. */
  static instance: VideoRecorderManager;
  /** Creates `instance` for a new run. */
  static start(): void {
    VideoRecorderManager.instance = new VideoRecorderManager();
  }

  /** Whether players read that a recording was too short to publish: see `VideoRecorderButton`. Default: true. */
  toastCanNotShareRecord = true;
  #running = false;
  #used = false;
  /** When recording last started or resumed, in milliseconds since 1970; `undefined` while paused or stopped. */
  #stretchStart: number | undefined;
  /** Milliseconds recorded before the current stretch. */
  #recorded = 0;
  /** The length of the last finished recording, in milliseconds. */
  #lastLength = 0;
  #lastPath: string | undefined;
  #restartAfter: number | undefined;
  #started: (() => void) | undefined;
  #paused: ChangeListener | undefined;
  #resumed: ChangeListener | undefined;
  #stopped: (() => void) | undefined;

  /** Returns the host's recorder, or `undefined` where the screen cannot be recorded. */
  getInstance(): Recorder | undefined {
    return hosts.kuaishou?.recorder;
  }

  /** Starts a new recording. If the host fails to, the manager doesn't count as running. */
  start(): void {
    if (this.#running) log.warn(`${LOG_PREFIX}录屏已开始，不要重复调用start`);
    if (this.#used && this.getInstance()?.destroy) this.#request('destroy');
    if (this.getInstance()?.init) this.#request('init');
    this.#used = true;
    this.#request('start', (error) => {
      if (error) return;
      this.#running = true;
      this.#recorded = 0;
      this.#stretchStart = now();
      this.#started?.();
    });
  }

  /** Pauses the recording; the pause doesn't count towards its length. */
  pause(): void {
    if (!this.#running) log.warn(`${LOG_PREFIX}录屏未开始或已结束，不应调用pause`);
    else if (!this.isOnRecording()) log.warn(`${LOG_PREFIX}录屏已暂停，不要重复调用pause`);
    this.#request('pause', () => {
      const firstTime = this.isOnRecording();
      this.#endStretch();
      this.#paused?.({ firstTime });
    });
  }

  /** Resumes a paused recording. */
  resume(): void {
    if (!this.#running) log.warn(`${LOG_PREFIX}录屏未开始或已结束，不应调用resume`);
    else if (this.isOnRecording()) log.warn(`${LOG_PREFIX}录屏已继续，不要重复调用resume`);
    this.#request('resume', () => {
      if (!this.#running) return;
      const firstTime = !this.isOnRecording();
      this.#stretchStart ??= now();
      this.#resumed?.({ firstTime });
    });
  }

  /** Ends the recording, which becomes the last video. If the host fails to finish it, its length is 0. */
  stop(): void {
    if (!this.#running) log.warn(`${LOG_PREFIX}录屏未开始或已结束，不应调用stop`);
    this.#request('stop', (error) => {
      this.#endStretch();
      this.#lastLength = error ? 0 : this.#recorded;
      this.#recorded = 0;
      this.#running = false;
      this.#lastPath = '';
      write(SHARED_KEY, '0');
      this.#stopped?.();
      if (this.#restartAfter !== undefined) engine.later(this.#restartAfter, () => this.start());
      this.#restartAfter = undefined;
    });
  }

  /**
   * Stops a running recording and starts another `seconds` later (default 0.001). With none running, starts at once.
   */
  restart(seconds = 0.001): void {
    if (this.#running) {
      this.#restartAfter = seconds;
      this.stop();
    } else this.start();
  }

  /** Sets the one listener for the start of a recording, replacing any earlier one. */
  onStart(listener?: () => void): void {
    this.#started = listener;
  }

  /** Sets the one listener for pauses, replacing any earlier one. */
  onPause(listener?: ChangeListener): void {
    this.#paused = listener;
  }

  /** Sets the one listener for resumes, replacing any earlier one. */
  onResume(listener?: ChangeListener): void {
    this.#resumed = listener;
  }

  /** Sets the one listener for the end of a recording, replacing any earlier one. */
  onStop(listener?: () => void): void {
    this.#stopped = listener;
  }

  /** Listens to the errors of the host's recorder. */
  onError(listener: (error: Error) => void): void {
    this.getInstance()?.onError?.(listener);
  }

  /** Listens for the host interrupting a recording. */
  onInterruptionBegin(listener: () => void): void {
    this.getInstance()?.onInterruptionBegin?.(listener);
  }

  /** Listens for the end of an interruption by the host. */
  onInterruptionEnd(listener: () => void): void {
    this.getInstance()?.onInterruptionEnd?.(listener);
  }

  /** Whether a recording has started and not yet stopped; it may be paused. */
  isOnRunning(): boolean {
    return this.#running;
  }

  /** Whether a recording is running and not paused. */
  isOnRecording(): boolean {
    return this.#stretchStart !== undefined;
  }

  /** Returns the path of the last recording's file. Hosts keep it to themselves, so it is empty; `undefined` before. */
  getLastVideoPath(): string | undefined {
    return this.#lastPath;
  }

  /** Returns the length of the last recording without its pauses, in milliseconds; 0 if there is none. */
  getLastVideoTimeLength(): number {
    return this.#lastLength;
  }

  /** Returns the milliseconds that a recording must exceed to be published; `Infinity` without a host for it. */
  getMinShareTimeLengthLimit(): number {
    return hosts.kuaishou ? 3000 : Infinity;
  }

  /** Whether the last recording is long enough to be published. */
  canShareLastVideo(): boolean {
    return this.#lastLength > this.getMinShareTimeLengthLimit();
  }

  /** Marks the last recording as shared, so that it is not rewarded twice. The next `stop` clears the mark. */
  sharedLastVideo(): void {
    write(SHARED_KEY, '1');
  }

  /** Whether the last recording has been marked as shared. */
  isLastVideoShared(): boolean {
    return Boolean(wholeNumber(read(SHARED_KEY)));
  }

  #endStretch(): void {
    if (this.#stretchStart !== undefined) this.#recorded += now() - this.#stretchStart;
    this.#stretchStart = undefined;
  }
  #request(method: keyof typeof failures, done: (error?: Error) => void = () => {}): void {
    const recorder = this.getInstance();
    if (!recorder) log.info(`${LOG_PREFIX}此平台或版本不支持录屏功能`);
    else if (!recorder[method]) log.info(`${LOG_PREFIX}此平台或版本录屏功能不支持方法${method}`);
    recorder?.[method]?.((error) => {
      if (error) log.warn(LOG_PREFIX + failures[method], error);
      done(error);
    });
  }
}

const now = (): number => engine.date().getTime();
