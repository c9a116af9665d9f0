import { onClick } from '#engine/button';
import { label, scene } from '#engine/scene';
import { GameConfig } from '#shell/saved/gameConfig';
import { houseFigure } from '../house/houseManager';
import { medal, news, ribbonLabel, showNews, Tips, WORDS_X } from './news';

/** The room for the house beside the words, in units, and its largest scale. */
const ROOM = { width: 206, height: 240 };
const LARGEST = 1.1;

const parts = scene(
  news(
    { house: houseFigure() },
    { houseNameLabel: ribbonLabel(), number: medal({ id: label('', { y: 2, fontSize: 34 }) }) },
    {
      subtitle: label('经过重重困难，\n解锁新房屋！', { x: WORDS_X, y: -84, fontSize: 30 }),
      secondSubtitle: label('快快回到首页升级吧！', { x: WORDS_X, y: -146, fontSize: 28 }),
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
  /** Shows the house that is built next. If its picture fails to load, the prompt ends. */
  override onStart(): void {
    const id = GameConfig.Instance.getCurrentHouseID() + 1;
    const onLoaded = this.guard(() => {
      this.id.text = `${id}`;
      this.houseNameLabel.text = GameConfig.Instance.buildData[id - 1]!.name;
      const { house } = this.house;
      house.scale = Math.min(LARGEST, ROOM.width / house.width, ROOM.height / house.height);
      this.figure.active = true;
    });
    this.house.init(id).then(onLoaded, () => this.node.destroy());
  }

  /** Shows the card after `seconds`. */
  showDelay(seconds: number): void {
    showNews(this, this.goHome, seconds, 'build');
  }
}
