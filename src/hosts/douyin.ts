/** The interface of the `douyin` host. */
import type { HttpAnswer, HttpRequest } from '#engine/http';
import type { MenuButton, SystemInfo } from './systemInfo';

/** What the host tells when the game comes to the foreground: the `scene` that it came from, and other fields. */
export type LaunchInfo = Readonly<Record<string, unknown>>;

/** How and where the host draws its own button for more games. */
export interface MoreGamesOptions {
  readonly type: 'text' | 'image';
  readonly text: string;
  /** The picture's address or path, if the type is `'image'`. */
  readonly image?: string;
  /** Where the button leads: to the host's box of games. */
  readonly actionType: 'box';
  readonly appLaunchOptions: readonly unknown[];
  readonly style: Readonly<Record<string, string | number>>;
  /** Called when the player moves on to another game. */
  readonly onNavigateToMiniGame: (answer: unknown) => void;
}

/** A button that the host draws over the game. */
export interface HostButton {
  onTap(listener: () => void): void;
  show(): void;
  hide(): void;
  destroy(): void;
}

/**
 * A family of short-video hosts. Their ads and sharing come through the `WeChat` interface; the presence of this one
 * tells the services to follow the family's own rules. Any member may be missing.
 */
export interface Douyin {
  /** What the host tells about the device, and which of the family's apps it is. */
  readonly systemInfo?: () => SystemInfo | undefined;
  /** Shows a short message in the host's own style. */
  readonly toast?: (title: string) => void;
  /** Shows the host's own dialog with a text and a button that closes it. */
  readonly modal?: (content: string) => void;
  /** Listens for the game coming to the foreground. */
  readonly onShow?: (listener: (info: LaunchInfo) => void) => void;
  /** How the game was launched. */
  readonly launchOptions?: () => LaunchInfo;
  /** Reports an event with its fields to the host's analytics. */
  readonly report?: (event: string, fields: Readonly<Record<string, unknown>>) => void;
  /** Sends a request that the browser's own rules don't limit. `done` gets status 0 if there was no answer. */
  readonly request?: (request: HttpRequest, done: (answer: HttpAnswer) => void) => void;
  /** Creates the host's button for more games, hidden. */
  readonly moreGamesButton?: (options: MoreGamesOptions) => HostButton | undefined;
  /** Where the host's menu button lies. */
  readonly menuButton?: () => MenuButton | undefined;
  /** Opens a video in the host's own view. `done` gets the host's error code if it can't. */
  readonly openVideo?: (id: string, done: (errorCode?: number) => void) => void;
  /** Tells how much the game has stored, or nothing if the host can't say. */
  readonly storageInfo?: (done: (info?: unknown) => void) => void;
}
