/** Everything the engine needs from outside, so that the same game runs in a browser and under test. */
import type { Box } from './geometry';
import type { HttpAnswer, HttpRequest } from './http';
import type { LogSink } from './log';
import type { Node } from './node';

/** The environment that the engine runs in: a browser, or a test. */
export interface Platform {
  /** Returns a random number from 0 up to, not including, 1. */
  random(): number;
  /** Returns the current date and time. */
  date(): Date;
  /** Where the log is written. */
  readonly log: LogSink;
  /**
   * Runs a lazy import, asking the network anew if an earlier request for it failed or hung. Rejects after `timeout`
   * seconds, if given. Default: the engine just calls `load`.
   */
  importModule?(load: () => Promise<object>, timeout?: number): Promise<object>;
  /** Returns the width of the stage that the window shows now, in design units from `NARROWEST` to `WIDEST`. */
  stageWidth(): number;
  /**
   * Moves the stage out of the way of a banner that the host draws at the foot of the window. `share` is the banner's
   * part of the window's height, 0 without one. Absent where nothing is drawn.
   */
  leaveRoomForBanner?(share: number): void;
  /** The files of pictures. */
  readonly pictures: {
    /**
     * Fetches a picture's file, and keeps it as long as the scene needs it or there is room. `done` is called once,
     * with an error on failure. With `anew` no earlier request that is still open is waited for. Default: false.
     */
    load(url: string, done: (error?: Error) => void, anew?: boolean): void;
    /** Whether a picture can be drawn now, or never will be. Asking has it decoded. Absent where nothing is drawn. */
    isDecoded?(url: string): boolean;
  };
  /** Sends an HTTP request. `done` is called once, later, within some seconds: see `HttpAnswer` for failures. */
  request(request: HttpRequest, done: (answer: HttpAnswer) => void): void;
  /** Returns the whole address of a file beside the game's page, for others to fetch: `https://…/res/a.png`. */
  wholeAddress(path: string): string;
  /** Sound output. */
  readonly sound: {
    /** Plays a sound effect once, over whatever else is playing. */
    effect(name: string): void;
    /** Loops this music in place of the previous one; `undefined` stops it. */
    music(name: string | undefined): void;
    /** Pauses the music, or the effects that are sounding now; or lets them go on. */
    pause(what: 'music' | 'effects', paused: boolean): void;
    /** Whether music is playing. */
    musicPlays(): boolean;
  };
  /** Persistent storage, like `localStorage`. Any call may throw, and any value may be nonsense. */
  readonly storage: {
    getItem(key: string): string | null;
    setItem(key: string, value: string): void;
    removeItem(key: string): void;
    clear(): void;
    /** Asks that what is stored is not deleted while the player is away. Absent where it never is. */
    keep?(): void;
  };
  /** Reloads the page, which finds what `next` returns in its `handover`. Resolves with false without a connection. */
  reload(next?: () => object): Promise<boolean>;
  /** Whether a new release has replaced the running game, whose files may then be gone. False without a connection. */
  isReplaced(): Promise<boolean>;
  /** What the page before this one passed to `reload`, if anything. */
  readonly handover?: unknown;
  /** Switches the motion sensor on or off. Its readings are sent as `'motion'` on `deviceEvents`. */
  motion(on: boolean): void;
  /** The native text input that a `TextBox` is typed into. */
  readonly textField: {
    /** Opens the input over the box, and reports to it through `began`, `typed` and `ended`. */
    open(box: TypingBox): void;
    /** Closes the input, if it is open for this box. */
    close(box: TypingBox): void;
  };
  /** Opens a web page for a `WebPanel`. Absent where none can be shown. */
  openWebPage?(url: string): WebPage;
}

/** What the native text input asks of the box that it is laid over. The class `TextBox` describes each member. */
export interface TypingBox {
  readonly node: Node;
  readonly fontSize: number;
  readonly text: string;
  readonly placeholder: string;
  began(): void;
  typed(text: string): void;
  ended(byReturn?: boolean): void;
}

/** A web page that the platform shows in a frame over the stage, in front of all nodes. */
export interface WebPage {
  /** Lays the frame over this box in world space. */
  place(box: Box): void;
  /** Removes the frame. */
  close(): void;
}
