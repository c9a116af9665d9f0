/** The reward for following the game's official account, and the dialog that invites the player to follow it. */
import { loadPrefab } from '#engine/loader';
import type { Node } from '#engine/node';
import { label, picture, scene } from '#engine/scene';
import { AwemeUtil } from '#services/awemeUtil';
import { Toast } from '#shell/toast';
import { growth, type WifeOutcome } from '../growthHooks';
import { captionButton, Dialog, onAudibleClick, sheet, springUp } from './dialog';
import { type PopupPlace, placePopup } from './popup';

/** The id of the wife who comes to those that follow the account. */
const FollowAweme = 23;

const parts = scene({
  container: sheet('title', 590, {
    foreground: picture('followRewardImage.foreground', { y: 76 }),
    promise: label('关注官方号，\n就有一位贤才来投奔你！', { y: -108, fontSize: 30, lineHeight: 42 }),
    follow: captionButton('去关注', { colour: 'green', width: 220, y: -208 }),
  }),
});

/** Invites the player to follow the official account. Following it brings a wife, once. */
export class FollowReward extends Dialog.on(parts) {
  /** Shows the dialog, by default over the running scene. */
  static loadPrefab(place: PopupPlace = {}): void {
    loadPrefab('common/FollowReward/FollowReward', (dialog) => {
      if (dialog) placePopup(dialog, place);
    });
  }

  /**
   * Offers the wife to a player who follows the account. She is offered only once, even to those who leave her.
   * `tellIfAlready` shows a toast to those who were offered her before.
   */
  static rewarding(outcome: WifeOutcome = {}, tellIfAlready = false): void {
    if (AwemeUtil.didReceivedReward()) {
      if (tellIfAlready) Toast.show('你已获得奖励，\n重复关注不可获得奖励');
      return;
    }
    AwemeUtil.setReceivedReward();
    const onFailed = () => {
      AwemeUtil.setReceivedReward(false);
      outcome.onFailed?.();
    };
    if (growth.offerWife) growth.offerWife(FollowAweme, { ...outcome, onFailed });
    else onFailed();
  }

  /** Adds the dialog to a level, if the host can tell that the player doesn't follow the account yet. */
  invite(level: Node): void {
    AwemeUtil.checkFollowSate({
      success: ({ hasFollowed }) => {
        if (!hasFollowed && level.alive) placePopup(this.node, { parent: level });
      },
    });
  }

  override onLoad(): void {
    onAudibleClick(this.follow, () => this.onClickButtonFollow());
    onAudibleClick(this.close, () => this.onClickButtonClose());
    springUp(this.container);
  }

  /** Handles "去关注": shows the account's profile page. If the player follows it there, gives the reward. */
  onClickButtonFollow(): void {
    const reward = this.guard(({ hasFollowed }: { readonly hasFollowed: boolean }) => {
      if (!hasFollowed) return;
      FollowReward.rewarding({}, true);
      this.node.destroy();
    });
    AwemeUtil.openUserProile({
      success: this.guard(() => void this.after(0, () => AwemeUtil.checkFollowSate({ success: reward }))),
    });
  }
  /** Handles the close button. */
  onClickButtonClose(): void {
    this.node.destroy();
  }
}
