/** The interface of the `kuaishou` host: rewarded videos and screen recording. */

/** Called once when a request has finished, with an error if it failed. */
type Done = (error?: Error) => void;

/** A video ad that the player watches for a reward. */
export interface RewardedVideo {
  /** Fetches the video ahead of its showing. */
  load?(done: Done): void;
  /** Shows the video. `closed` is called once, with whether the player watched long enough to earn the reward. */
  show(closed: (earned: boolean) => void): void;
}

/** The host's screen recorder. Each request calls its `done` once; optional methods are missing in some versions. */
export interface Recorder {
  /** Discards the previous recording, before another is started. */
  destroy?(done: Done): void;
  /** Prepares a recording; called before each `start`. */
  init?(done: Done): void;
  /** Starts recording. */
  start(done: Done): void;
  /** Pauses the recording. */
  pause?(done: Done): void;
  /** Resumes a paused recording. */
  resume?(done: Done): void;
  /** Ends the recording and keeps it for `publish`. */
  stop(done: Done): void;
  /** Lets the player publish the last recording. */
  publish(done: Done): void;
  /** Listens to the recorder's errors. */
  onError?(listener: (error: Error) => void): void;
  /** Listens for the host interrupting a recording. */
  onInterruptionBegin?(listener: () => void): void;
  /** Listens for the end of such an interruption. */
  onInterruptionEnd?(listener: () => void): void;
}

/** The host's answer about the game's official account. Code 1 means success. */
export interface AccountAnswer {
  readonly code: number;
  readonly message: string;
  /** Whether the player follows the account. */
  readonly followed?: boolean;
}
/** A request about an official account of the given type, such as "CPServiceAccount". Answered once. */
type AccountRequest = (accountType: string, done: (answer: AccountAnswer) => void) => void;

/** A short-video host. Any member may be missing. */
export interface Kuaishou {
  /** Asks whether the player follows the game's account. */
  readonly checkFollowState?: AccountRequest;
  /** Opens the account's profile page. */
  readonly openProfile?: AccountRequest;
  /** Registers the game with the host; called once at the start. */
  readonly init?: (appId: string) => void;
  /** Tells the host that the loading scene is on the screen. */
  readonly ready?: () => void;
  /** Creates the rewarded video of an ad unit; `undefined` if the host has none. */
  readonly rewardedVideo?: (unitId: string) => RewardedVideo | undefined;
  /** The screen recorder. */
  readonly recorder?: Recorder;
}
