import { onClick } from '#engine/button';
import { button, label, scene } from '#engine/scene';
import { captionButton } from '#level/overlays/dialog';
import { GameConfig } from '#shell/saved/gameConfig';
import { houseFigure } from '../house/houseManager';
import { judgeUpgrade } from '../judgeUpgrade';
import { feast, medal, ribbonLabel, showFeast, Tips } from './feast';

const parts = scene(
  feast(
    { house: houseFigure() },
    {
      houseNameLabel: ribbonLabel(),
      number: medal({ id: label('', { y: 2, fontSize: 34 }) }),
      subtitle: label('经过重重困难，解锁新房屋！', { y: 62, fontSize: 30 }),
      secondSubtitle: label('快快回到首页升级吧！', { y: 18, fontSize: 30 }),
      goHome: captionButton('回首页', { colour: 'green', y: -62 }),
      close: button('dialog.close', { x: 212, y: 128 }),
    },
  ),
);

/** The prompt that tells of a new house. It stores nothing: the house is built on the start scene. */
export class upgradeHousePrefabTips extends Tips.on(parts) {
  override onLoad(): void {
    this.figure.active = false;
    onClick(this.goHome, () => this.onClickGoToStartScene());
    onClick(this.close, () => this.onClickClose());
  }
  /** Shows the best house allowed. If its picture fails to load, the prompt ends. */
  override onStart(): void {
    const id = judgeUpgrade.getLastData().house;
    const onLoaded = this.guard(() => {
      this.id.text = `${id}`;
      this.houseNameLabel.text = GameConfig.Instance.buildData[id - 1]!.name;
      this.figure.active = true;
    });
    this.house.init(id).then(onLoaded, () => this.node.destroy());
  }

  /** Shows the card after `seconds`. */
  showDelay(seconds: number): void {
    showFeast(this, seconds, 'build');
  }
}
