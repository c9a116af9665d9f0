/** What a host tells about the device. Any member may be missing. */
export interface SystemInfo {
  /** The name of the app that the host belongs to, such as "Douyin". */
  readonly appName?: string;
  /** The app's version. */
  readonly version?: string;
  /** The version of the host's own library, such as "2.10.1". */
  readonly SDKVersion?: string;
  /** "ios", "android" or the name of another platform. */
  readonly platform?: string;
  /** The name and version of the operating system. */
  readonly system?: string;
  readonly brand?: string;
  readonly model?: string;
  readonly language?: string;
  /** Device pixels for each pixel of the host's screen. */
  readonly pixelRatio?: number;
  /** The screen's width in the host's pixels; those below are in the same pixels. */
  readonly screenWidth?: number;
  readonly screenHeight?: number;
  readonly windowWidth?: number;
  readonly windowHeight?: number;
  readonly statusBarHeight?: number;
  /** The font size that the player has set, in pixels. */
  readonly fontSizeSetting?: number;
}

/** The height of the host's own menu button, in pixels from the top of the screen. */
export interface MenuButton {
  readonly top: number;
  readonly bottom: number;
}

/** Compares versions such as "2.10.1" number by number. A host that tells no version counts as older than any. */
export function isAtLeast(version = '', wanted: string): boolean {
  const [numbers, limits] = [version, wanted].map((one) => one.split('.').map(Number)) as [number[], number[]];
  const differing = limits.findIndex((limit, i) => (numbers[i] ?? 0) !== limit);
  return differing < 0 || (numbers[differing] ?? 0) > limits[differing]!;
}
