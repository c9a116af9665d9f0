/** The small gifts of the top bar and the result dialog: a tap on one shows a video, which earns a key. */
import { forever, inTurn, moveBy, scaleTo } from '#engine/actions';
import { onClick } from '#engine/button';
import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { log } from '#engine/log';
import type { ScenePicture } from '#engine/picture';
import { read, write } from '#engine/storage';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { AdUtils } from '#services/adUtils';
import { GameConfig } from '#shell/saved/gameConfig';
import { wholeNumber } from '#shell/saved/stored';
import { Toast } from '#shell/toast';
import { giveKeys } from '../overlays/tipCards';

/** Makes its node a gift, which is destroyed once it has given its key. */
abstract class Gift extends Component {
  /** Makes the node a button that shows the video. */
  override onLoad(): void {
    onClick(this.node, () => this.onClickToOpenVideo());
  }

  /** Handles a tap on the gift: shows the video, and gives the key if it was watched, also after the level was left. */
  onClickToOpenVideo(): void {
    AdUtils.instance.showVideoOtherGift((watched) => {
      if (watched) {
        giveKeys(1, 3);
        this.node.destroy();
      } else Toast.show('未完成视频观看，无法获得奖励');
    });
  }
}

/** The pulsing gift of the result dialog. */
export class BaseGift extends Gift {
  /** Starts the pulse. */
  override onEnable(): void {
    this.node.runAs('pulse', forever(inTurn(scaleTo(0.7, 1), scaleTo(0.9, 1))));
  }
}

/** The storage key of the level number at which the gift flies next. */
const NEXT_SHOW = 'FlyGiftNextShow';

/** The gift that flies once across the screen, in every fourth to seventh level of the main order. */
export class FlyGift extends Gift {
  override onLoad(): void {
    super.onLoad();
    this.isShowFlyGift();
  }

  /** Starts the flight if it is due in this level, and hides the gift if not. */
  isShowFlyGift(): void {
    if (this.#isDue()) this.#fly();
    else this.node.active = false;
  }

  #isDue(): boolean {
    const { getCurrentLevel, getLastLevel } = GameConfig.Instance;
    const target = wholeNumber(read(NEXT_SHOW)) ?? this.#planNextAfter(getLastLevel());
    log.info('飞行礼包：', getCurrentLevel(), target);
    if (LevelOrderManager.getCurrentStartType() !== 1 || getCurrentLevel() !== target) return false;
    this.#planNextAfter(target);
    return true;
  }
  #planNextAfter(level: number): number {
    const next = level + 4 + Math.floor(4 * engine.random());
    write(NEXT_SHOW, String(next));
    return next;
  }

  #fly(): void {
    const gift = this.node as ScenePicture;
    gift.picture = gift.looks[Math.floor(engine.random() * gift.looks.length)] as string;
    const distance = engine.stage.width + gift.width;
    gift.x = -distance / 2;
    gift.run(moveBy({ x: distance }, 5));
  }
}
