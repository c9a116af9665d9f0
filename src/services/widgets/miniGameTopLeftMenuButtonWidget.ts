import { Component } from '#engine/component';
import { hosts } from '#hosts/hosts';
import { heightOnStage } from './coordinateSystem';

/** Moves its node up or down to the height of the host's own menu button. Without such a button the node stays. */
export class MiniGameTopLeftMenuButtonWidget extends Component {
  override start(): void {
    this.updateAlignment();
    // The node's parents may still be laid out in the next two ticks.
    this.every(0, () => this.updateAlignment(), { times: 2 });
  }

  /** Puts the node level with the middle of the menu button. */
  updateAlignment(): void {
    const { node } = this;
    const menu = hosts.douyin?.menuButton?.() ?? hosts.weChat?.menuButton?.();
    if (!menu || !node.parent) return;
    node.y = node.parent.fromWorld({ x: 0, y: heightOnStage((menu.top + menu.bottom) / 2) }).y;
  }
}
