/** The badge that offers the hints for a video after many losses. */
import { forever, inTurn, moveBy, place, times, turnBy, turnTo, wait } from '#engine/actions';
import { onClick } from '#engine/button';
import { engine } from '#engine/engine';
import { button, picture, scene } from '#engine/scene';
import { AdUtils } from '#services/adUtils';
import { OnlineConfig } from '#shell/onlineConfig';
import { Toast } from '#shell/toast';
import { runningLevel } from '../runningLevel';
import { Dialog } from './dialog';
import { openHints } from './hints';

/** The y of the badge, just below the question. */
const Y = 330;
const EDGE = 20;

const badge = scene({ badge: button('badge', { active: false }, { tips: picture('tips', { x: 152 }) }) });

/** A badge at the edge of the screen that opens the hints for a video. Only levels of the main order have one. */
export class LevelForceVideo extends Dialog.on(badge) {
  /** Makes the badge a button that shows the video. */
  override onLoad(): void {
    onClick(this.badge, () =>
      AdUtils.instance.showVideoLevelForceVideo(
        this.guard((watched) => (watched ? openHints() : Toast.show('观看完视频才会有奖励哦', 2.3))),
      ),
    );
  }

  /** Catches up with the losses that came before the badge was loaded. Called once, right after it is added. */
  setLevelIndex(): void {
    this.showByLoseTime(runningLevel()?.loseTime ?? 0);
  }

  /**
   * Shows the badge once `losses` reaches the online setting `loseFrequency`.
   * It then stays at the left edge, or crosses the screen once if `moveInterval` is set.
   */
  showByLoseTime(losses: number): void {
    const { loseFrequency, moveInterval } = OnlineConfig.Instance.levelForceVideo;
    const { badge } = this;
    if (badge.active || losses < loseFrequency) return;
    badge.active = true;
    const { width, designWidth } = engine.stage;
    if (moveInterval > 0) {
      badge.position = { x: (-width - badge.width) / 2 - EDGE, y: Y };
      badge.run(moveBy({ x: designWidth + 3 * badge.width }, 8));
      return;
    }
    const wiggle = times(3, inTurn(turnBy(10, 0.05), turnBy(-20, 0.05), turnBy(10, 0.05)));
    const rest = place({ x: (badge.width - width) / 2 + EDGE, y: Y });
    badge.run(forever(inTurn(rest, turnTo(0, 0.05), wiggle, wait(5))));
  }
}
