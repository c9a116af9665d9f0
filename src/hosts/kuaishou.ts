type Done = (error?: Error) => void;

export interface RewardedVideo {
  load?(done: Done): void;
  /** Answers once, when the video is closed: whether it was watched to its reward. */
  show(closed: (earned: boolean) => void): void;
}

/** Records the screen. Each call answers once. */
export interface Recorder {
  /** Forgets the recording before, and gets ready for another. */
  destroy?(done: Done): void;
  init?(done: Done): void;
  start(done: Done): void;
  pause?(done: Done): void;
  resume?(done: Done): void;
  stop(done: Done): void;
  /** Publishes the last recording. */
  publish(done: Done): void;
  onError?(listener: (error: Error) => void): void;
  onInterruptionBegin?(listener: () => void): void;
  onInterruptionEnd?(listener: () => void): void;
}

/** A host for short videos. Each part may be missing. */
export interface Kuaishou {
  readonly init?: (appId: string) => void;
  /** The game has come up. */
  readonly ready?: () => void;
  readonly rewardedVideo?: (unitId: string) => RewardedVideo | undefined;
  readonly recorder?: Recorder;
}
