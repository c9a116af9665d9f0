import { type ChildProcess, fork } from 'node:child_process';
import { fileURLToPath } from 'node:url';
import { stripVTControlCharacters } from 'node:util';
import type { Manifest, ManifestEntry } from './manifest.ts';

export interface WorkerOptions {
  /** How many pictures are drawn at once. Default: 4. */
  readonly threads?: number;
  /** Seconds without a job after which the process ends and frees its memory. Default: 30. */
  readonly idle?: number;
  /** Seconds without an answer after which the process counts as stuck and is ended. Default: 120. */
  readonly timeout?: number;
  /** Whether the process prints where this one does, or nowhere (`'ignore'`). Default: `'inherit'`. */
  readonly stdio?: 'inherit' | 'ignore';
}

interface Job {
  readonly request: { readonly id: number; readonly job: string; readonly file: string; readonly args: unknown[] };
  readonly resolve: (result: never) => void;
  readonly reject: (error: Error) => void;
  /** Set when the process died while this job and others were running. */
  runsAlone?: boolean;
}

/**
 * Runs recipes and draws pictures in a child process, because some drawings make the renderer abort its process. The
 * process starts with the first job. When it dies, its jobs are repeated one by one, so only the guilty one fails.
 */
export class Worker {
  readonly #options: Required<WorkerOptions>;
  readonly #waiting: Job[] = [];
  readonly #running = new Map<number, Job>();
  #process: ChildProcess | undefined;
  #timer: NodeJS.Timeout | undefined;
  #lastId = 0;

  constructor({ threads = 4, idle = 30, timeout = 120, stdio = 'inherit' }: WorkerOptions = {}) {
    this.#options = { threads, idle, timeout, stdio };
  }

  /** Runs a recipes file and returns its manifest. */
  describe(file: string): Promise<Manifest> {
    return this.#add('describe', file);
  }

  /** Draws one picture of a recipes file into a folder and returns the path of the result. */
  draw(file: string, picture: ManifestEntry, folder: string): Promise<string> {
    return this.#add('draw', file, picture, folder);
  }

  /** Makes later jobs read these source files again. */
  forget(changed: readonly string[]): void {
    this.#process?.send({ changed });
  }

  /** Ends the process and fails all open jobs. A later job starts a new process. */
  close(): void {
    for (const job of [...this.#end(), ...this.#waiting.splice(0)]) job.reject(new Error('The worker was closed'));
  }

  #add<Result>(job: string, file: string, ...args: unknown[]): Promise<Result> {
    return new Promise((resolve, reject) => {
      this.#waiting.push({ request: { id: ++this.#lastId, job, file, args }, resolve, reject });
      this.#dispatch();
    });
  }

  #dispatch(): void {
    for (let job = this.#waiting[0]; job && this.#hasRoomFor(job); job = this.#waiting[0]) {
      this.#waiting.shift();
      this.#running.set(job.request.id, job);
      this.#process ??= this.#start();
      this.#process.send(job.request);
    }
    const { idle, timeout } = this.#options;
    clearTimeout(this.#timer);
    // Only the timer of a running job keeps this process alive.
    this.#timer = this.#running.size
      ? setTimeout(() => this.#died(`No answer in ${timeout} s`), timeout * 1000)
      : setTimeout(() => this.#end(), idle * 1000).unref();
  }

  #hasRoomFor(job: Job): boolean {
    const alone = [job, ...this.#running.values()].some(({ runsAlone }) => runsAlone);
    return this.#running.size < (alone ? 1 : this.#options.threads);
  }

  #start(): ChildProcess {
    const { threads, stdio } = this.#options;
    const child = fork(fileURLToPath(new URL('workerMain.js', import.meta.url)), {
      execArgv: [],
      stdio,
      // Two more threads than pictures, so that reading a source never waits for a drawing.
      env: { ...process.env, UV_THREADPOOL_SIZE: `${threads + 2}` },
    });
    child.on('message', ({ id, result, error }: { id: number; result: never; error?: string }) => {
      if (child !== this.#process) return;
      const job = this.#running.get(id);
      this.#running.delete(id);
      if (error === undefined) job?.resolve(result);
      else job?.reject(new Error(stripVTControlCharacters(error).trim()));
      this.#dispatch();
    });
    const died = (reason: unknown) => child === this.#process && this.#died(`The renderer's process died (${reason})`);
    child.on('exit', (code, signal) => died(signal ?? `exit code ${code}`));
    child.on('error', died);
    child.unref();
    child.channel?.unref();
    return child;
  }

  #died(reason: string): void {
    const suspects = this.#end();
    if (suspects.length === 1) suspects[0]?.reject(new Error(reason));
    else this.#waiting.unshift(...suspects.map((job) => ({ ...job, runsAlone: true })));
    this.#dispatch();
  }

  /** Ends the process and returns the jobs that it had not answered. */
  #end(): Job[] {
    const unanswered = [...this.#running.values()];
    this.#running.clear();
    clearTimeout(this.#timer);
    this.#process?.kill('SIGKILL');
    this.#process = undefined;
    return unanswered;
  }
}
