/** The video offer on the result dialog's next button. */
import type { Component } from '#engine/component';
import { engine } from '#engine/engine';
import type { Label } from '#engine/label';
import { log } from '#engine/log';
import type { Node } from '#engine/node';
import { hosts } from '#hosts/hosts';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { AdUtils } from '#services/adUtils';
import { Modal } from '#shell/modal';
import { OnlineConfig } from '#shell/onlineConfig';
import { GameConfig } from '#shell/saved/gameConfig';
import { giveKeys } from '../overlays/tipCards';

/** The longest countdown, in seconds. */
const LONGEST = 5;

/** The result dialog, with the two captions of its next button. */
interface NextButton extends Component {
  /** The usual caption. */
  readonly traitFunctionV2Next: Node;
  /** The caption that counts down. */
  readonly countdown: Label;
}

/** After some wins, makes the next button offer a video for a key until a countdown has run out. */
export class VideoNext {
  /** Whether the countdown is over, so that the button leads on; absent before it begins. */
  normalBtn2: boolean | undefined;

  constructor(private readonly button: NextButton) {}

  /**
   * Starts the countdown if the offer is due: at once, or after the banner's delay where the online settings have one.
   */
  begin(): void {
    if (!OnlineConfig.isOnMarket) return;
    const { nextSubject } = OnlineConfig.Instance.levelAdjustBannerAD;
    const level = LevelOrderManager.getCurrentGameCurrentLevel();
    if (!nextSubject.status || level < nextSubject.delayShowSmallLevel) {
      this.#countDown();
      return;
    }
    const [first = 0, range = 0] = nextSubject.nextLevelRange;
    const step = Math.floor(engine.random() * range + first);
    nextSubject.delayShowSmallLevel = level + step;
    log.info(`第${level + step}关出现按钮的位置变化，间距${step}`);
    log.info('广告条调整位置');
    if (nextSubject.timeToDisplayedBtn <= 0) {
      // Nothing counts down, so the button must lead on at once.
      this.normalBtn2 = true;
      return;
    }
    AdUtils.instance.hideBanner();
    this.button.after(nextSubject.timeIntervalToShowBanner + nextSubject.timeToDisplayedBtn, () => {
      AdUtils.instance.downBannerPosition();
      this.#countDown();
    });
  }

  /** Handles a press of the next button while the offer runs, by showing the video. Returns whether it did. */
  takesPress(): boolean {
    if (!this.is_CanChange_Btn2_Text_inSmallLevel() || this.normalBtn2) return false;
    log.info('看视频');
    this.#showVideo();
    return true;
  }

  /** If the offer was due, sets the level at which it is made again. Called when the dialog is destroyed. */
  planNext(): void {
    if (!this.is_CanChange_Btn2_Text_inSmallLevel()) return;
    const { adjustWinLayer, getCurrentLevel } = GameConfig.Instance;
    const { nextLevel } = this.#settings;
    const gap = nextLevel[adjustWinLayer.rangeIndex] ?? nextLevel.at(-1) ?? 6;
    if (adjustWinLayer.rangeIndex < nextLevel.length) adjustWinLayer.rangeIndex += 1;
    adjustWinLayer.levelIndex = getCurrentLevel() + gap;
    log.info(`第${adjustWinLayer.levelIndex}关出现下一题的文字变化, 间距${gap}`);
  }

  /** Whether the player has reached a level at which the next button offers a video, and the settings want it. */
  is_CanChange_Btn2_Text_inSmallLevel(): boolean {
    const { levelVideoADStatus } = OnlineConfig.Instance;
    const first = Math.max(GameConfig.Instance.adjustWinLayer.levelIndex, this.#settings.delayShowSmallLevel);
    return (
      LevelOrderManager.getCurrentStartType() === 1 &&
      OnlineConfig.isOnMarket &&
      levelVideoADStatus.PlayedResultWin &&
      AdUtils.instance.isReadyShowVideoLevelPlayedResultWin() &&
      this.#settings.timeToDisplayedVideoBtn > 0 &&
      GameConfig.Instance.getCurrentLevel() >= first
    );
  }

  get #settings() {
    return OnlineConfig.Instance.levelPlayedResultWinVideoAD.adjustNextBtnState;
  }
  #countDown(): void {
    if (!this.is_CanChange_Btn2_Text_inSmallLevel()) return;
    const { traitFunctionV2Next: caption, countdown } = this.button;
    const { btnText, timeToDisplayedVideoBtn } = this.#settings;
    let left = Math.min(LONGEST, Math.ceil(timeToDisplayedVideoBtn));
    const show = () => {
      countdown.text = `${btnText}(${left})`;
      countdown.active = left > 0;
      caption.active = left === 0;
      this.normalBtn2 = left === 0;
    };
    GameConfig.Instance.adjustWinLayer.levelIndex = GameConfig.Instance.getCurrentLevel();
    show();
    this.button.every(
      1,
      () => {
        left -= 1;
        log.info('倒计时: ', left);
        if (left === 0) log.info('按钮恢复正常状态');
        show();
      },
      { times: left },
    );
  }

  #showVideo(): void {
    const askAgain = this.button.guard(() => this.#askAgain());
    AdUtils.instance.showVideoLevelPlayedResultWin((watched) => {
      if (watched) giveKeys(1, 2.3, '已成功领取');
      else askAgain();
    });
  }

  /** Offers an unfinished video once more in the host's own dialog. Without such a dialog the offer is dropped. */
  #askAgain(): void {
    if (!hosts.weChat?.confirm) return;
    const again = { title: '领取', click: () => this.#showVideo() };
    Modal.showPrimordial('', this.#settings.notPlayed, again, { show: true, title: '放弃' });
  }
}
