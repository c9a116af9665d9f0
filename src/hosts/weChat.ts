import type { Box, Size } from '#engine/geometry';

/** What a friend sees in the chat. The picture is an address, or that part of the stage as it is now. */
export interface ShareCard {
  readonly title: string;
  readonly picture: string | Box;
  /** In pixels, where the picture is to be scaled. */
  readonly size?: Size;
  /** For programs that make a video of it. */
  readonly topics?: readonly string[];
}
export type Shared = 'shared' | 'cancelled' | 'failed';

/** In the units of the host's window, from its upper left corner. */
export interface BannerStyle {
  left: number;
  top: number;
  width: number;
}
export interface Banner {
  /** Changing it moves the banner. */
  readonly style: BannerStyle;
  /** Tells the size that it really has. */
  onResize(listener: (size: Size) => void): void;
  onError(listener: (error: Error) => void): void;
  show(): void;
  hide(): void;
  destroy(): void;
}

export interface Interstitial {
  load(): void;
  show(done: (error?: Error) => void): void;
  destroy(): void;
}
export type InterstitialNews = 'load' | 'close' | 'error';

/** The game's own directory on the device. Each call answers a path, or nothing when it failed. */
export interface UserFiles {
  find(name: string): string | undefined;
  /** Into a file that lasts for this run. */
  download(url: string, done: (path?: string) => void): void;
  save(path: string, name: string, done: (path?: string) => void): void;
}

/** Chat programs, and the short-video ones that took over their interface. Each may lack any of it. */
export interface WeChat {
  /** Without a text for it there is no cancel button. */
  readonly confirm?: (
    dialog: { readonly title: string; readonly content: string; readonly yes: string; readonly no?: string },
    done: (confirmed: boolean) => void,
  ) => void;
  readonly share?: (card: ShareCard, done: (options: Shared) => void) => void;
  /** Offers sharing in the host's own menu; the card is asked for when the player does it. */
  readonly shareFromMenu?: (card: () => ShareCard) => void;
  readonly files?: UserFiles;
  readonly window?: () => Size;
  /** A hidden one. */
  readonly banner?: (unitId: string, style: BannerStyle) => Banner | undefined;
  /** Tells for each text whether others may read it; nothing when it can't tell. */
  readonly detectTexts?: (texts: readonly string[], done: (fits?: readonly boolean[]) => void) => void;
  readonly interstitial?: (unitId: string, listener: (news: InterstitialNews) => void) => Interstitial | undefined;
}
