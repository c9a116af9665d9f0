import { onClick } from '#engine/button';
import { label, scene } from '#engine/scene';
import { wifeFigure } from '../wife/wifeManager';
import { news, ribbonLabel, showNews, Tips, WORDS_X } from './news';

/** The wife who brings the news, whomever the player will choose. */
const HERALD = 7;

const parts = scene(
  news(
    { wife: wifeFigure({ scale: 1.85 }) },
    { news: ribbonLabel('喜讯') },
    {
      subtitle: label('经过重重难关，\n获得了一位才人。', { x: WORDS_X, y: -84, fontSize: 30 }),
      secondSubtitle: label('快快回到首页挑选吧！', { x: WORDS_X, y: -146, fontSize: 28 }),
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
    showNews(this, this.goHome, seconds, 'upgrade');
  }
}
