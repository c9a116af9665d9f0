import { area, levelScene, picture, WriteLevel } from '#kit';

const scene = levelScene('怎样才能叫醒睡着的公主？', {
  icon: picture(['icon', 'awake'], { y: 95 }, { iconCheckNode: area({ y: 20, width: 130, height: 130 }) }),
  bt1: picture('bt1', { x: -127, y: -270 }),
  bt2: picture('bt2', { x: 127, y: -270 }),
  bt3: picture('bt3', { x: -127, y: -375 }),
  bt4: picture('bt4', { x: 127, y: -375 }),
});

/** With a kiss, as in the picture. */
export class LevelSorn5_122 extends WriteLevel.on(scene) {
  openTouch() {
    const { icon, iconCheckNode, bt1, bt2, bt3, bt4 } = this;
    this.clickTarget({
      elementNode: iconCheckNode,
      endType: 'userCallback',
      endCallback: (event) => {
        this.play('click');
        icon.picture = 'awake';
        this.right(event);
      },
    });
    for (const elementNode of [bt1, bt2, bt3, bt4]) this.clickTarget({ elementNode, endType: 'errorBack' });
  }
}
