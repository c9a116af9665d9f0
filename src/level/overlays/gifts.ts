/** Gifts on the screen: each gives a key for a video. */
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
import { giveKeys } from './tipCards';

abstract class Gift extends Component {
  override onLoad(): void {
    onClick(this.node, () =>
      AdUtils.instance.showVideoOtherGift(
        this.guard((watched) => {
          if (watched) {
            giveKeys(1, 3);
            this.node.destroy();
          } else Toast.show('未完成视频观看，无法获得奖励');
        }),
      ),
    );
  }
}

/** The one in the result dialog; it pulses. */
export class BaseGift extends Gift {
  override onEnable(): void {
    this.node.runAs('pulse', forever(inTurn(scaleTo(0.7, 1), scaleTo(0.9, 1))));
  }
}

const NEXT_SHOW = 'FlyGiftNextShow';

/** Flies once across the screen, in every fourth to seventh level of the main order. */
export class FlyGift extends Gift {
  override onLoad(): void {
    super.onLoad();
    // Before it is first drawn.
    if (this.#isDue()) this.#fly();
    else this.node.active = false;
  }

  #isDue(): boolean {
    const { getCurrentLevel, getLastLevel } = GameConfig.Instance;
    const target = wholeNumber(read(NEXT_SHOW)) ?? this.#showAfter(getLastLevel());
    log.info('飞行礼包：', getCurrentLevel(), target);
    if (LevelOrderManager.getCurrentStartType() !== 1 || getCurrentLevel() !== target) return false;
    this.#showAfter(target);
    return true;
  }
  #showAfter(level: number): number {
    const next = level + 4 + Math.floor(4 * engine.random());
    write(NEXT_SHOW, String(next));
    return next;
  }

  #fly(): void {
    const gift = this.node as ScenePicture;
    gift.picture = gift.looks[Math.floor(engine.random() * gift.looks.length)] as string;
    const way = engine.stage.width + gift.width;
    gift.x = -way / 2;
    gift.run(moveBy({ x: way }, 5));
  }
}
