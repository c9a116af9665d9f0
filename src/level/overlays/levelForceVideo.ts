/** The badge that offers the hints for a video after many losses. */
import { forever, inTurn, moveBy, place, times, turnBy, turnTo, wait } from '#engine/actions';
import { onClick } from '#engine/button';
import { engine } from '#engine/engine';
import { gameEvents } from '#engine/events';
import { button, picture, scene } from '#engine/scene';
import { AdUtils } from '#services/adUtils';
import { OnlineConfig } from '#shell/onlineConfig';
import { Toast } from '#shell/toast';
import { runningLevel } from '../runningLevel';
import { Dialog } from './dialog';
import { openHints } from './hints';

/** The usual y of the badge, just below the question. */
const Y = 330;
const EDGE = 20;

const badge = scene({ badge: button('badge', { active: false }, { tips: picture('tips', { x: 152 }) }) });

/** A badge at the edge of the screen that opens the hints for a video. Only levels of the main order have one. */
export class LevelForceVideo extends Dialog.on(badge) {
  #awaitsVideo = false;

  /** The y of the badge, in units. Default: 330, just below the question. */
  get positionY(): number {
    return this.node.y;
  }
  set positionY(y: number) {
    this.node.y = y;
  }

  /** Makes the badge a button that shows the video. */
  override onLoad(): void {
    this.positionY = Y;
    onClick(this.badge, () => this.onClickPlayVideoAD());
  }

  /** Handles a tap on the badge: opens the hints for a video. */
  onClickPlayVideoAD(): void {
    AdUtils.instance.showVideoLevelForceVideo(
      this.guard((watched) => (watched ? openHints() : Toast.show('观看完视频才会有奖励哦', 2.3))),
    );
  }

  /** Catches up with the losses that came before the badge was loaded. Called once, right after it is added. */
  setLevelIndex(): void {
    this.showByLoseTime(runningLevel()?.loseTime ?? 0);
  }

  /**
   * Shows the badge once `losses` reaches the online setting `loseFrequency` and a video is ready. It then stays at the
   * left edge, or crosses the screen once if `moveInterval` is set.
   */
  showByLoseTime(losses: number): void {
    if (losses < OnlineConfig.Instance.levelForceVideo.loseFrequency || this.#showIfReady() || this.#awaitsVideo)
      return;
    this.#awaitsVideo = true;
    gameEvents.on(AdUtils.instance.EventLoadedVideoAD, () => this.#showIfReady(), this);
  }
  /** Shows the badge if there is a video to show. Returns whether it is shown now. */
  #showIfReady(): boolean {
    if (!this.badge.active && AdUtils.instance.isReadyShowVideoLevelForceVideo()) this.#show();
    return this.badge.active;
  }
  #show(): void {
    const { badge } = this;
    const { moveInterval } = OnlineConfig.Instance.levelForceVideo;
    const { width, designWidth } = engine.stage;
    badge.active = true;
    if (moveInterval > 0) {
      badge.x = (-width - badge.width) / 2 - EDGE;
      badge.run(moveBy({ x: designWidth + 3 * badge.width }, 8));
      return;
    }
    const wiggle = times(3, inTurn(turnBy(10, 0.05), turnBy(-20, 0.05), turnBy(10, 0.05)));
    const rest = place({ x: (badge.width - width) / 2 + EDGE });
    badge.run(forever(inTurn(rest, turnTo(0, 0.05), wiggle, wait(5))));
  }
}
