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

interface NextButton extends Component {
  /** Its usual caption, and the one that counts down. */
  readonly traitFunctionV2Next: Node;
  readonly countdown: Label;
}

/** On some wins the next button offers a video for a key until it has counted down. */
export class VideoNext {
  #over = false;

  constructor(private readonly button: NextButton) {}

  begin(): void {
    if (OnlineConfig.Instance.status !== OnlineConfig.Status.OnMarket) return;
    const { nextSubject } = OnlineConfig.Instance.levelAdjustBannerAD;
    const level = GameConfig.Instance.getCurrentLevel();
    if (!nextSubject.status || level < nextSubject.delayShowSmallLevel) {
      this.#countDown();
      return;
    }
    const [first = 0, range = 0] = nextSubject.nextLevelRange;
    const step = Math.floor(engine.random() * range + first);
    nextSubject.delayShowSmallLevel = level + step;
    log.info(`第${level + step}关出现按钮的位置变化，间距${step}`);
    if (nextSubject.timeToDisplayedBtn <= 0) {
      // Nothing counts down, so the way on must be open.
      this.#over = true;
      return;
    }
    AdUtils.instance.hideBanner();
    this.button.after(nextSubject.timeIntervalToShowBanner + nextSubject.timeToDisplayedBtn, () => {
      AdUtils.instance.downBannerPosition();
      this.#countDown();
    });
  }

  /** Whether the press went to the video, so that the dialog stays. */
  takesPress(): boolean {
    if (!this.#holds() || this.#over) return false;
    this.#showVideo();
    return true;
  }

  /** The dialog goes; sets the level at which this may happen again. */
  planNext(): void {
    if (!this.#holds()) return;
    const { adjustWinLayer, getCurrentLevel } = GameConfig.Instance;
    const { nextLevel } = this.#settings;
    const gap = nextLevel[adjustWinLayer.rangeIndex] ?? nextLevel.at(-1) ?? 6;
    if (adjustWinLayer.rangeIndex < nextLevel.length) adjustWinLayer.rangeIndex += 1;
    adjustWinLayer.levelIndex = getCurrentLevel() + gap;
    log.info(`第${adjustWinLayer.levelIndex}关出现下一题的文字变化, 间距${gap}`);
  }

  get #settings() {
    return OnlineConfig.Instance.levelPlayedResultWinVideoAD.adjustNextBtnState;
  }
  #holds(): boolean {
    const { status, levelVideoADStatus } = OnlineConfig.Instance;
    const first = Math.max(GameConfig.Instance.adjustWinLayer.levelIndex, this.#settings.delayShowSmallLevel);
    return (
      LevelOrderManager.getCurrentStartType() === 1 &&
      status === OnlineConfig.Status.OnMarket &&
      levelVideoADStatus.PlayedResultWin &&
      this.#settings.timeToDisplayedVideoBtn > 0 &&
      GameConfig.Instance.getCurrentLevel() >= first
    );
  }

  #countDown(): void {
    if (!this.#holds()) return;
    const { traitFunctionV2Next: caption, countdown } = this.button;
    const { btnText, timeToDisplayedVideoBtn } = this.#settings;
    let left = Math.min(LONGEST, Math.ceil(timeToDisplayedVideoBtn));
    const show = () => {
      countdown.text = `${btnText}(${left})`;
      countdown.active = left > 0;
      caption.active = left === 0;
      this.#over = left === 0;
    };
    GameConfig.Instance.adjustWinLayer.levelIndex = GameConfig.Instance.getCurrentLevel();
    show();
    this.button.every(
      1,
      () => {
        left -= 1;
        show();
      },
      { times: left },
    );
  }

  #showVideo(): void {
    AdUtils.instance.showVideoLevelPlayedResultWin(
      this.button.guard((watched) => {
        if (watched) giveKeys(1, 2.3, '已成功领取');
        else this.#askAgain();
      }),
    );
  }
  /** Without a way to ask, the player has said no. */
  #askAgain(): void {
    if (!hosts.weChat?.confirm) return;
    const again = { title: '领取', click: () => this.#showVideo() };
    Modal.showPrimordial('', this.#settings.notPlayed, again, { show: true, title: '放弃' });
  }
}
