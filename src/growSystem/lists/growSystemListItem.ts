import type { Node } from '#engine/node';
import { label, layer, picture, scene } from '#engine/scene';
import { EagerResRequirer } from '#shell/resRequirer';

const parts = scene({
  backgroundSprite: picture(['normal', 'other']),
  /** The place of a small picture of the step. */
  icon: layer({}, { x: -136 }),
  nameLabel: label('', { x: 50, fontSize: 36 }),
  levelLabel: label('', { x: 50, y: -24, fontSize: 25 }),
});

/** How far the name moves up to make room for the level, in units. */
const ABOVE_LEVEL = 17;

/** One step in the list of ranks or houses: a small picture, its name, and the level that opens it. */
export class growSystemListItem extends EagerResRequirer.on(parts) {
  /**
   * Writes the step's name, and which level of the main order has to be won for it.
   * @param level the level that is unlocked by then; a step that the player has from the start gets no text
   */
  write(name: string, level: number): void {
    const won = level - 1;
    this.nameLabel.text = name;
    this.nameLabel.y = won > 0 ? ABOVE_LEVEL : 0;
    this.levelLabel.text = won > 0 ? `完成第${won}关` : '';
  }
  /** Shows the small picture in colour if the player has reached the step, and as a silhouette otherwise. */
  showReached(reached: boolean): void {
    const paint = (node: Node) => {
      node.tint = reached ? 0xffffff : 0x000000;
      node.children.forEach(paint);
    };
    paint(this.icon);
  }
  /** Marks the step as the one that the player holds. */
  setOtherBackgroundFrame(): void {
    this.backgroundSprite.picture = 'other';
  }
  /** Shows the step as one among the others. */
  setNormalBackgroundFrame(): void {
    this.backgroundSprite.picture = 'normal';
  }
}
