/** The interface of the `weChat` host: sharing, banners, interstitials, native dialogs and files. */
import type { Box, Size } from '#engine/geometry';
import type { MenuButton, SystemInfo } from './systemInfo';

/** The message that a friend sees in the chat when the player shares the game. */
export interface ShareCard {
  /** The text of the message. */
  readonly title: string;
  /**
   * A picture's address or path, or the box of the stage to take a screenshot of: in design units, from the stage's
   * lower left corner, with y upwards.
   */
  readonly picture: string | Box;
  /** The size in pixels to scale the picture to. Default: unscaled. */
  readonly size?: Size;
  /** Topic tags, for hosts that publish the share as a video. */
  readonly topics?: readonly string[];
}

/** How a share ended. */
export type ShareResult = 'shared' | 'cancelled' | 'failed';

/** The position and width of a banner, in the pixels of the host's window. */
export interface BannerStyle {
  /** The distance from the window's left edge, in window pixels. */
  left: number;
  /** The distance from the window's top edge, in window pixels. */
  top: number;
  /** The requested width in window pixels; the host chooses the height. */
  width: number;
}

/** A banner ad, which the host draws over the game. */
export interface Banner {
  /** The banner's position; assigning to its fields moves the banner. */
  readonly style: BannerStyle;
  /** Listens for the size that the host really gave the banner, in window pixels. */
  onResize(listener: (size: Size) => void): void;
  /** Listens to the banner's errors. */
  onError(listener: (error: Error) => void): void;
  /** Shows the banner. */
  show(): void;
  /** Hides the banner; it can be shown again. */
  hide(): void;
  /** Removes the banner for good. */
  destroy(): void;
}

/** An ad that covers the whole screen until the player closes it. */
export interface Interstitial {
  /** Fetches the ad; only needed on `douyin` hosts. */
  load(): void;
  /** Shows the ad. `done` receives an error if it could not be shown. */
  show(done: (error?: Error) => void): void;
  /** Releases the ad for good. */
  destroy(): void;
}

/** The events of an interstitial: it has loaded, the player has closed it, or it has failed. */
export type InterstitialEvent = 'load' | 'close' | 'error';

/** The game's own directory on the device. Each call gives a path, or `undefined` on failure. */
export interface UserFiles {
  /** Returns the path of the saved file of this name, if there is one. */
  find(name: string): string | undefined;
  /** Downloads into a temporary file, which lasts for this run. */
  download(url: string, done: (path?: string) => void): void;
  /** Saves a temporary file under a name, so that later runs `find` it. */
  save(path: string, name: string, done: (path?: string) => void): void;
}

/** Another game that the host can open. */
export interface OtherGame {
  readonly appId: string;
  readonly path?: string;
  readonly extraData?: unknown;
  readonly envVersion?: string;
}

/** The player's profile at the host. */
export interface HostProfile {
  readonly nickName: string;
  readonly avatarUrl: string;
}

/** The interface of chat hosts, which some short-video hosts offer too. Any member may be missing. */
export interface WeChat {
  /** Shows the host's own dialog. `yes` and `no` are its buttons' captions; without `no` it has no cancel button. */
  readonly confirm?: (
    dialog: { readonly title: string; readonly content: string; readonly yes: string; readonly no?: string },
    done: (confirmed: boolean) => void,
  ) => void;
  /** Shows the host's own toast for so many seconds. */
  readonly toast?: (title: string, seconds: number) => void;
  /** Lets the player send a card to a chat. */
  readonly share?: (card: ShareCard, done: (result: ShareResult) => void) => void;
  /** Offers sharing in the host's own menu. `card` is called each time the player shares from there. */
  readonly shareFromMenu?: (card: () => ShareCard) => void;
  /** The game's files on the device. */
  readonly files?: UserFiles;
  /** Returns the size of the host's window, in its pixels. */
  readonly window?: () => Size | undefined;
  /** Creates a hidden banner for an ad unit; `undefined` if the host has none. */
  readonly banner?: (unitId: string, style: BannerStyle) => Banner | undefined;
  /** Creates the interstitial of an ad unit; `undefined` if the host has none. */
  readonly interstitial?: (unitId: string, listener: (event: InterstitialEvent) => void) => Interstitial | undefined;
  /** What the host tells about the device. */
  readonly systemInfo?: () => SystemInfo | undefined;
  /** Where the host's menu button lies. */
  readonly menuButton?: () => MenuButton | undefined;
  /** Vibrates for a long pulse. */
  readonly vibrateLong?: () => void;
  /** Opens another game. `done` gets an error if it didn't open. */
  readonly openGame?: (game: OtherGame, done: (error?: Error) => void) => void;
  /** Shows pictures in the host's own viewer. `done` gets an error if it can't. */
  readonly previewPictures?: (urls: readonly string[], done: (error?: Error) => void) => void;
  /** Listens to all touches on the screen, and returns how to stop listening. */
  readonly onTouch?: (event: 'start' | 'end', listener: () => void) => (() => void) | undefined;
  /** Saves what the game shows into a temporary file; without a path if that failed. */
  readonly screenshot?: (done: (path?: string) => void) => void;
  /** Saves a picture file into the phone's album. `done` gets an error if it can't. */
  readonly saveToAlbum?: (path: string, done: (error?: Error) => void) => void;
  /** The player's profile; nothing if the player hasn't permitted it. */
  readonly profile?: (done: (profile?: HostProfile) => void) => void;
  /** Draws the host's button that asks for that permission, over a box of the stage in design units. */
  readonly profileButton?: (box: Box) => { show(): void; hide(): void; destroy(): void } | undefined;
  /** Leaves the game. */
  readonly exit?: () => void;
}
