import { onClick } from '#engine/button';
import { label, scene } from '#engine/scene';
import { captionButton, Dialog } from '#level/overlays/dialog';
import { TOP } from '#level/result/photo';
import { runningLevel } from '#level/runningLevel';
import { fitText } from '#level/scene/lineBreaks';
import { AudioManager } from '#shell/audioManager';
import { GameConfig } from '#shell/saved/gameConfig';
import { heroFigure, heroManager } from '../hero/heroManager';
import { judgeUpgrade } from '../judgeUpgrade';
import { feast, showFeast } from './feast';
import { BUTTON_Y, medal, RIBBON, ribbonLabel, shine, showNews, WORDS_X } from './news';

const parts = scene(
  feast(
    { hero: heroFigure({ y: 87, scale: 1.5 }) },
    { heroNameLabel: ribbonLabel(), rank: medal({ id: label('', { y: 2, fontSize: 34 }) }) },
    {
      // Behind the ribbon, and only on the paper below a photo.
      shine: shine({ z: -1, active: false }),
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
    this.changeHeroFrame(rank, heroManager.State.laugh, () => {
      this.figure.active = true;
    });
  }
  override onDestroy(): void {
    if (this.node.parent?.alive) this.onDestroyCallback();
  }

  /**
   * Shows the card after `seconds`: below the photo of a level that has been won, and as a feast on the start scene.
   */
  showDelay(seconds: number): void {
    if (!runningLevel()) {
      showFeast(this, seconds);
      return;
    }
    const { sheet, shine, cheer, ribbon, rank, subtitle, ok, figure } = this;
    for (const part of [this.background, this.light, ...this.lanterns, this.stars]) part.active = false;
    this.darkness.opacity = 0;
    sheet.y = TOP;
    shine.active = cheer.active = true;
    sheet.add(cheer);
    Object.assign(cheer, { x: WORDS_X, y: -88, scale: 0.7 });
    Object.assign(subtitle, { x: WORDS_X, y: -156 });
    Object.assign(ribbon, RIBBON);
    // The hero stands before the ribbon's left end.
    rank.x *= -1;
    Object.assign(ok, { x: WORDS_X, y: BUTTON_Y, scale: 1.25 });
    Object.assign(figure, { x: -170, y: TOP - 262, scale: 0.88 });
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
    fitText(this.subtitle, `恭喜你，成为${name}！`, 300, 44, 32);
  }
  /** Loads the hero's figure at a rank, then gives him one of `heroManager.State` and calls `done`. */
  changeHeroFrame(id: number, state: number, done?: () => void): void {
    const onShown = this.guard(() => {
      this.hero.changeMouth(state);
      done?.();
    });
    // A picture that has failed follows by itself.
    this.hero.init(id).then(onShown, onShown);
  }
}
