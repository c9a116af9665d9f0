export interface RewardedVideo {
  /** Answers once, when the video is closed: whether it was watched to its reward. */
  show(closed: (earned: boolean) => void): void;
}

type Done = (error?: Error) => void;

/** Records the screen. Each call answers once. */
export interface Recorder {
  start(done: Done): void;
  stop(done: Done): void;
  /** Publishes the last recording. */
  publish(done: Done): void;
}

/** A host for short videos. Each part may be missing. */
export interface Kuaishou {
  /** The game has come up. */
  readonly ready?: () => void;
  readonly rewardedVideo?: (unitId: string) => RewardedVideo | undefined;
  readonly recorder?: Recorder;
}
