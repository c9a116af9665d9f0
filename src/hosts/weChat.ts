import type { Box } from '#engine/geometry';

/** What a friend sees in the chat. The picture is an address, or that part of the stage as it is now. */
export interface ShareCard {
  readonly title: string;
  readonly picture: string | Box;
}
export type Shared = 'shared' | 'cancelled' | 'failed';

export interface Banner {
  show(): void;
  hide(): void;
  destroy(): void;
}

/** Chat programs, and the short-video ones that took over their interface. Each may lack any of it. */
export interface WeChat {
  /** Without a text for it there is no cancel button. */
  readonly confirm?: (
    dialog: { readonly title: string; readonly content: string; readonly yes: string; readonly no?: string },
    done: (confirmed: boolean) => void,
  ) => void;
  readonly share?: (card: ShareCard, done: (how: Shared) => void) => void;
  /** Offers sharing in the host's own menu; the card is asked for when the player does it. */
  readonly shareFromMenu?: (card: () => ShareCard) => void;
  /** A hidden banner of the height of this share of the window, at its bottom. */
  readonly banner?: (unitId: string, height: number) => Banner | undefined;
  /** Tells for each text whether others may read it; nothing when it can't tell. */
  readonly detectTexts?: (texts: readonly string[], done: (fits?: readonly boolean[]) => void) => void;
  readonly interstitial?: (unitId: string, done: (error?: Error) => void) => void;
}
