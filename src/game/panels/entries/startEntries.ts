/** The start scene's buttons for side services: the followed account, the ranking, more games and the like. */
import { onClick } from '#engine/button';
import type { Component } from '#engine/component';
import type { PrefabPath } from '#engine/loader';
import type { Node } from '#engine/node';
import { button, scene } from '#engine/scene';
import { LevelExchange } from '#grow/exchange/levelExchange';
import { hosts } from '#hosts/hosts';
import { onAudibleClick } from '#level/overlays/dialog';
import { FollowReward } from '#level/overlays/followReward';
import { isOffered } from '#level/overlays/loadOverlays';
import { LevelOrderManager } from '#progression/levelOrderManager';
import { AdUtils } from '#services/adUtils';
import { AwemeUtil, type FollowState } from '#services/awemeUtil';
import { moreGames, offerMoreGames } from '#services/widgets/moreGames';
import { AudioManager } from '#shell/audioManager';
import { Modal } from '#shell/modal';
import { OnlineConfig } from '#shell/onlineConfig';
import { EagerResRequirer } from '#shell/resRequirer';
import { GameConfig } from '#shell/saved/gameConfig';
import { Toast } from '#shell/toast';
import type { StartSceneStyle } from '../../scenes/startSceneStyle';
import type { Valley } from '../../scenes/valley/valley';
import { openPanel } from '../openPanel';
import { Top50VideeUtils } from '../ranking/top50VideeUtils';

const paths = {
  feedback: 'common/Feedback/Feedback',
  ranking: 'common/Top50Video/Top50Video',
  compensation: 'common/StartCompensateStorageClearError/StartCompensateStorageClearError',
  exchange: 'levels/LevelExchange',
} as const;

/**
 * Where the buttons that show stand, one after the other: in the sky, between the widest roofs and the edge of the
 * screen, then beside the newest level orders.
 */
const PLACES = [
  { x: 219, y: 305 },
  { x: 219, y: 225 },
  { x: 140, y: 305 },
  { x: 140, y: 225 },
  { x: 212, y: -406 },
];

const parts = scene({
  followAweme: button('follow'),
  top50Video: button('ranking'),
  compensateStorageClearError: button('compensation'),
  exchangeInStartScene: button('exchange'),
  feedbackBtnNode: button('feedback'),
  // Always in one place, since the host's button over it doesn't move.
  moreGamesBtnNode: moreGames({ x: -212, y: -404, scale: 0.88 }),
});

/** The buttons for side services. The start scene loads them only where one of them may show. */
export class StartEntries extends EagerResRequirer.on(parts) {
  /** The scene that the buttons belong to. */
  startScene!: Component & { readonly style: StartSceneStyle; readonly valley: Valley };
  /** Whether the host has told who follows the account. */
  #knowsFollower = false;

  override onLoad(): void {
    onAudibleClick(this.followAweme, () => this.onClickFollowAweme());
    onClick(this.top50Video, () => this.#open(paths.ranking));
    onClick(this.compensateStorageClearError, () => this.onCompensateStorageClearErrorClickEventHandle());
    onClick(this.exchangeInStartScene, () => this.onClickExchangeInStartScene());
    onClick(this.feedbackBtnNode, () => this.onClick_Feedback());
    onClick(this.moreGamesBtnNode, () => this.onClick_more_games());
    this.startScene.style.startExchangeInStartScene(this.exchangeInStartScene);
    this.top50Video.attach(Top50VideeUtils, { kind: 'Top50VideeUtils' });
    this.updateButtons();
    this.#checkFollower(false);
  }

  /** Shows the buttons whose service is switched on. */
  updateButtons(): void {
    const { compensateStorageClearError, feedback, peripheralShowMoreGame } = OnlineConfig.Instance;
    const onMarket = OnlineConfig.isOnMarket;
    const offered: readonly (readonly [Node, boolean])[] = [
      [this.top50Video, onMarket && isOffered(paths.ranking)],
      [this.compensateStorageClearError, onMarket && compensateStorageClearError],
      [this.exchangeInStartScene, onMarket && LevelExchange.shouldShowInStartScene()],
      [this.feedbackBtnNode, Boolean(feedback.kefuIsOpen) && isOffered(paths.feedback)],
      // The last, since the host's answer comes late: no other button may move under a finger.
      [this.followAweme, this.#knowsFollower],
    ];
    let count = 0;
    for (const [entry, shown] of offered) {
      entry.active = shown;
      if (!shown) continue;
      Object.assign(entry, PLACES[count]);
      count += 1;
    }
    // The right cloud makes room.
    const cloud = this.startScene.valley.clouds[1];
    if (cloud) cloud.active = count === 0;
    if (peripheralShowMoreGame) offerMoreGames(this.moreGamesBtnNode);
    else this.moreGamesBtnNode.active = false;
  }

  /** Handles the button of the compensation for lost storage. */
  onCompensateStorageClearErrorClickEventHandle(): void {
    this.#open(paths.compensation);
  }
  /** Handles the button that opens the panel for exchange codes. */
  onClickExchangeInStartScene(): void {
    this.#open(paths.exchange, 1);
  }
  /** Handles the button of the feedback panel. */
  onClick_Feedback(): void {
    this.#open(paths.feedback);
  }
  /** Opens the dialog of the player's keys in its form without a level. No button of this scene does that yet. */
  openTipsCards(): void {
    openPanel(this.startScene, 'levels/LevelTipsCards', {
      opened(panel) {
        const dialog = panel.components[0];
        dialog.setShowScene('startScene');
        dialog.opened();
      },
    });
  }
  /** Handles the button for more games. The player's return then doesn't count as a new start of the game. */
  onClick_more_games(): void {
    AdUtils.instance.beforeActivity = true;
  }

  /** Handles the button of the official account: shows its profile page, where the player may follow it. */
  onClickFollowAweme(): void {
    AwemeUtil.openUserProile({ success: this.guard(() => void this.after(0, () => this.#checkFollower(true))) });
  }
  /**
   * Shows the button of the official account, and rewards a player who follows it. `byPlayer` says that the player has
   * just come from the account, and so is told if the reward was given out before.
   */
  onAwemeFollowSateChanged(byPlayer: boolean, { hasFollowed }: FollowState): void {
    this.#knowsFollower = true;
    this.updateButtons();
    if (hasFollowed) FollowReward.rewarding({}, byPlayer);
    this.startScene.style.runFollowAwemeAction(this.followAweme);
  }
  #checkFollower(byPlayer: boolean): void {
    AwemeUtil.checkFollowSate({
      success: this.guard((state) => this.onAwemeFollowSateChanged(byPlayer, state)),
      fail: this.guard(() => {
        this.#knowsFollower = false;
        this.updateButtons();
      }),
    });
  }

  /**
   * Unlocks a level order for a player who follows the account, and calls `onOpen`. Others are asked to follow it, and
   * `onLocked` is called. If the player chooses another order before the host answers, the answer is ignored.
   */
  openToFollower(order: number, onOpen: () => void, onLocked: () => void): void {
    const isStillChosen = () => LevelOrderManager.currentOrder === order;
    AwemeUtil.checkFollowSate({
      success: this.guard(({ hasFollowed }) => {
        if (!isStillChosen()) return;
        if (hasFollowed) {
          GameConfig.Instance.progress(order).setLastLevel(1);
          onOpen();
          return;
        }
        this.#askToFollow();
        onLocked();
      }),
      fail: this.guard(() => {
        if (!isStillChosen()) return;
        Toast.show('网络异常，请稍后重试');
        onLocked();
      }),
    });
  }
  #askToFollow(): void {
    if (hosts.douyin && hosts.weChat?.confirm)
      Modal.showPrimordial('', '关注抖音号即可开始', { click: this.guard(() => this.onClickFollowAweme()) });
    else Toast.show('关注官方账号即可开始');
  }

  #open(path: PrefabPath, z?: number): void {
    AudioManager.Instance.playEffectWX(AudioManager.AudioName.click);
    openPanel(this.startScene, path, { ...(z && { z }) });
  }
}
