/** `StartScene_1`: further operations of the start scene, for buttons and hosts that it doesn't have yet. */
import type { Node } from '#engine/node';
import { StartScene } from './startScene';

/**
 * `StartScene` with a login, a panel of all level orders, and a choice of the newest order alone. No player loads it.
 */
export class StartScene_1 extends StartScene {
  /** Whether the player has logged in on an OPPO host. Default: false. */
  static isOppoLogin = false;
  /**
   * Offers only the newest themed order that `ProductConfig` names. It names none, so no button shows. Default: false.
   */
  btnLastNewLevelOrderShowOnly = false;
  /** The panel with all level orders. Default: none. */
  allNewLevelOrderSelect: Node | undefined;

  /** Called before each start of a level order, for hosts that need a login. */
  loginOnce(): void {}
  override clickbt_fast_last(): void {
    this.loginOnce();
    super.clickbt_fast_last();
  }
  override clickbt(data: string): void {
    this.loginOnce();
    super.clickbt(data);
  }
  /** Handles a start button that is never shown. */
  clickbt_fast(): void {}

  /** Shows or hides `allNewLevelOrderSelect`. */
  clickbt_AllNewLevelOrder(): void {
    const panel = this.allNewLevelOrderSelect;
    if (panel) panel.active = !panel.active;
  }
  /** Hides the privacy panel and its details. */
  hidePrivacyAgreement(): void {
    for (const panel of this.node.children) if (panel.name.startsWith('PrivacyAgreement')) panel.active = false;
  }

  protected override offers(order: number): boolean {
    return !this.btnLastNewLevelOrderShowOnly && super.offers(order);
  }
}
