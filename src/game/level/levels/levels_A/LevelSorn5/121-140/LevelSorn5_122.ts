import { area, levelScene, picture, WriteLevel } from '#kit';

const scene = levelScene('怎样才能叫醒睡着的公主？', {
  palace: picture(
    { princessAsleep: 'icon', princessAwake: 'princessAwake' },
    { y: 95 },
    { kiss: area({ y: 20, width: 130, height: 130 }) },
  ),
  answers: [
    picture('bt1', { x: -127, y: -270 }),
    picture('bt2', { x: 127, y: -270 }),
    picture('bt3', { x: -127, y: -375 }),
    picture('bt4', { x: 127, y: -375 }),
  ],
});

/**
 * "How do you wake the sleeping princess?" Tap the kiss that the prince blows her, not one of the four answers: that is
 * how the fairy tale goes.
 */
export class LevelSorn5_122 extends WriteLevel.on(scene) {
  openTouch() {
    const { palace, kiss, answers } = this;
    this.clickTarget({
      elementNode: kiss,
      endType: 'userCallback',
      endCallback: (event) => {
        this.play('click');
        palace.picture = 'princessAwake';
        this.right(event);
      },
    });
    for (const answer of answers) this.clickTarget({ elementNode: answer, endType: 'errorBack' });
  }
}
