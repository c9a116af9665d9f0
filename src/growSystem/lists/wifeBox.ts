import { label, picture, scene } from '#engine/scene';
import { EagerResRequirer } from '#shell/resRequirer';
import { wifeFigure } from '../wife/wifeManager';

const parts = scene({
  card: picture(['missing', 'owned']),
  wife: wifeFigure({ y: -32, scale: 0.57 }),
  Label: label('', { y: -50, fontSize: 22 }),
});

/** One wife in the list of wives: her figure and her name. */
export class wifeBox extends EagerResRequirer.on(parts) {
  /** Shows the wife in colour if the player has her, and as a silhouette otherwise. */
  showOwned(owned: boolean): void {
    this.card.picture = owned ? 'owned' : 'missing';
    if (owned) this.wife.setNormalTexture();
    else this.wife.setBlackTexture();
  }
}
