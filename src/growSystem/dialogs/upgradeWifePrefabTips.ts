import { onClick } from '#engine/button';
import { button, label, scene } from '#engine/scene';
import { captionButton } from '#level/overlays/dialog';
import { wifeFigure } from '../wife/wifeManager';
import { feast, ribbonLabel, showFeast, Tips } from './feast';

/** The wife who brings the news, whomever the player will choose. */
const HERALD = 7;

const parts = scene(
  feast(
    { wife: wifeFigure({ scale: 2 }) },
    {
      news: ribbonLabel('喜讯'),
      subtitle: label('经过重重难关， 获得了一位才人。', { y: 62, fontSize: 27 }),
      secondSubtitle: label('快快回到首页挑选吧！', { y: 18, fontSize: 30 }),
      goHome: captionButton('回首页', { colour: 'green', y: -62 }),
      close: button('dialog.close', { x: 212, y: 128 }),
    },
  ),
);

/** The prompt that tells of one more wife. It stores nothing: she is chosen on the start scene. */
export class upgradeWifePrefabTips extends Tips.on(parts) {
  override onLoad(): void {
    this.wife.init(HERALD);
    onClick(this.goHome, () => this.onClickGoToStartScene());
    onClick(this.close, () => this.onClickClose());
  }

  /** Shows the card after `seconds`. */
  showDelay(seconds: number): void {
    showFeast(this, seconds, 'upgrade');
  }
}
