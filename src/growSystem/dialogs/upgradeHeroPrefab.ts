import { onClick } from '#engine/button';
import { label, scene } from '#engine/scene';
import { captionButton, Dialog } from '#level/overlays/dialog';
import { TOP } from '#level/result/photo';
import { runningLevel } from '#level/runningLevel';
import { AudioManager } from '#shell/audioManager';
import { GameConfig } from '#shell/saved/gameConfig';
import { heroFigure, heroManager } from '../hero/heroManager';
import { judgeUpgrade } from '../judgeUpgrade';
import { feast, showFeast } from './feast';
import { BUTTON_Y, medal, RIBBON, ribbonLabel, showNews, WORDS_X } from './news';

const parts = scene(
  feast(
    { hero: heroFigure({ y: 87, scale: 1.5 }) },
    { heroNameLabel: ribbonLabel(), rank: medal({ id: label('', { y: 2, fontSize: 34 }) }) },
    {
      subtitle: label('', { y: -98, fontSize: 34 }),
      ok: captionButton('确定', { colour: 'green', y: -192 }),
    },
  ),
);

/** The promotion: raises the hero's rank by one as soon as it opens, and celebrates that. */
export class upgradeHeroPrefab extends Dialog.on(parts) {
  /** Called when the dialog has gone for any reason, except that its scene was left. */
  onDestroyCallback = () => {};

  override onLoad(): void {
    this.figure.active = false;
    onClick(this.ok, () => this.onClickOK());
  }
  /** Raises the rank. If the player's progress allows none, the dialog ends unseen. */
  override onStart(): void {
    if (!GameConfig.Instance.addCurrentHeroID(judgeUpgrade.getLastData().hero)) {
      this.node.destroy();
      return;
    }
    const rank = GameConfig.Instance.getCurrentHeroID();
    this.changeHeroNameLabel(rank);
    this.changeHeroFrame(rank, heroManager.State.default, () => {
      this.figure.active = true;
    });
  }
  override onDestroy(): void {
    if (this.node.parent?.alive) this.onDestroyCallback();
  }

  /** Shows the card after `seconds`: below the photo of a level that has been won, and as a feast on the start scene. */
  showDelay(seconds: number): void {
    if (!runningLevel()) {
      showFeast(this, seconds);
      return;
    }
    const { background, light, lanterns, stars, darkness, sheet, ribbon, subtitle, ok, figure } = this;
    for (const part of [background, light, ...lanterns, stars]) part.active = false;
    darkness.opacity = 0;
    sheet.y = TOP;
    subtitle.x = WORDS_X;
    Object.assign(ribbon, RIBBON);
    Object.assign(ok, { y: BUTTON_Y, scale: 1.25 });
    Object.assign(figure, { x: -180, y: TOP - 180, scale: 0.6 });
    showNews(this, ok, seconds, 'upgrade');
  }
  onClickOK(): void {
    AudioManager.Instance.playEffectWX('clickOut');
    this.node.destroy();
  }

  /** Writes the name and the number of a rank. */
  changeHeroNameLabel(id: number): void {
    const { name } = GameConfig.Instance.nameData[id - 1]!;
    this.heroNameLabel.text = name;
    this.id.text = `${id}`;
    this.subtitle.text = `恭喜你，成为${name}！`;
  }
  /** Loads the hero's figure at a rank, then gives him one of `heroManager.State` and calls `done`. */
  changeHeroFrame(id: number, state: number, done?: () => void): void {
    const onLoaded = this.guard(() => {
      this.hero.changeMouth(state);
      done?.();
    });
    this.hero.init(id).then(onLoaded, () => {});
  }
}
