/** The button of one level in the earlier picker, where all levels stand in one block that scrolls. */
import { onClick } from '#engine/button';
import { label, picture, scene } from '#engine/scene';
import { EagerResRequirer } from '#shell/resRequirer';
import { enterLevel } from './enterLevel';

const parts = scene({
  slab: picture({ open: 'Selector.level_open', locked: 'Selector.level_locked' }),
  text: label('', { y: 6, fontSize: 50 }),
});

/** Shows a level's number, or a lock. Call `updateItem` after a change. */
export class LevelSelectButton extends EagerResRequirer.on(parts) {
  /** Whether the player has yet to reach the level. Default: true. */
  islock = true;
  /** The level's number. Default: 1. */
  levelIndex = 1;

  override onLoad(): void {
    onClick(this.slab, () => this.clickItem());
    this.updateItem();
  }

  /** Shows the number of an open level, or the lock of another. */
  updateItem(): void {
    this.slab.picture = this.islock ? 'locked' : 'open';
    this.text.text = this.islock ? '' : String(this.levelIndex);
  }
  /** Handles a tap: opens the level, unless it is locked. */
  clickItem(): void {
    if (!this.islock) enterLevel(this.levelIndex);
  }
}
