/**
 * The host's button with which players let the game see their profile. It belongs to a partner's ranking of friends.
 */
import { Component } from '#engine/component';
import type { Box } from '#engine/geometry';
import { log } from '#engine/log';
import { hosts } from '#hosts/hosts';
import { RididezoPartnerUtil } from '../partner';

/** The button, while there is one. */
let button: { show(): void; hide(): void; destroy(): void } | undefined;
/** How many panels are open that the button must not cover. */
let blockers = 0;

/** Manages the button. It takes a chat host, a partner and `ProductConfig.UseRididezoPartnerSdk`, so none shows now. */
export const UserInfoUtil = {
  /** Has the host draw the button over a box of the stage, in design units. */
  createButton(box: Box): void {
    button = hosts.weChat?.profileButton?.(box);
    if (!button) logMissing();
  },
  /** Removes the button. */
  destroyButton(): void {
    if (!button) logMissing();
    button?.destroy();
    button = undefined;
  },
  /** Shows the button again after `hideButton`. */
  showButton: (): void => (button ? button.show() : logMissing()),
  /** Hides the button. */
  hideButton: (): void => (button ? button.hide() : logMissing()),

  /**
   * Offers the button over the ranking of friends, unless the player has given the permission already.
   * @param ranking the box of the ranking on the stage, in design units
   */
  attemptShowUserInfoButton(ranking: Box): void {
    partner()?.whenReady(() => {
      if (UserInfoUtil.canGetUserInfo()) {
        hosts.weChat?.profile?.((profile) => profile && button && UserInfoUtil.destroyButton());
        return;
      }
      if (button) UserInfoUtil.destroyButton();
      UserInfoUtil.createButton(ranking);
      showUnlessBlocked();
    });
  },

  /** Whether the game may see the player's profile. */
  canGetUserInfo: (): boolean => partner()?.isProfilePermitted() === true,
};

/** Keeps the button hidden while the panel that has this component is open. */
export class UserInfoButtonBlockInputEvents extends Component {
  override onEnable(): void {
    block(1);
  }
  override onDisable(): void {
    block(-1);
  }
}

/** The partner's module, on the hosts that it is made for. */
const partner = () => (hosts.weChat && !hosts.douyin ? RididezoPartnerUtil.active : undefined);

function block(change: 1 | -1): void {
  blockers += change;
  showUnlessBlocked();
}

function showUnlessBlocked(): void {
  if (blockers > 0) button?.hide();
  else button?.show();
}

function logMissing(): void {
  log.error('在字节跳动平台下暂未实现');
}
