/** What the gifts that cost a video have in common: `StartGift3` and `StartGift8`. */
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { ProductConfig } from '#shell/productConfig';
import { Dialog } from '../overlays/dialog';
import { giveKeys } from '../overlays/tipCards';
import { wantsVideo } from '../overlays/videoToggle';

/** The seconds until the close button appears, where no toggle lets the player decline. */
const CLOSE_AFTER = 2;

/** What a video earns, and what follows if it is not watched to its end. */
interface VideoOffer {
  readonly keys: number;
  /** Shows the video. `done` receives whether it was watched. */
  readonly show: (done: (watched: boolean) => void) => void;
  readonly notWatched: () => void;
}

/** A dialog that gives keys for a video, once. */
export abstract class VideoGift extends Dialog {
  #given = false;

  /** Hides the close button. Where the toggle is hidden too, the button comes back after two seconds. */
  protected closeLater(close: Node): void {
    close.active = false;
    if (!ProductConfig.HideToggleAd) return;
    const comeBack = () => {
      close.active = true;
    };
    // `after` would stand still while the dialog of the keys pauses the game.
    engine.later(CLOSE_AFTER, this.guard(comeBack));
  }

  /** Shows the video if the toggle is ticked, and closes the dialog if not. */
  protected confirm(toggle: Node, { keys, show, notWatched }: VideoOffer): void {
    if (!wantsVideo(toggle)) {
      this.node.destroy();
      return;
    }
    // Not guarded: a video that outlasts the dialog has been watched all the same.
    show((watched) => {
      if (this.#given) return;
      if (!watched) {
        notWatched();
        return;
      }
      this.#given = true;
      giveKeys(keys, 3);
      this.node.destroy();
    });
  }
}
