import { bob, levelScene, meetAlone, picture, WriteLevel } from '#kit';

const scene = levelScene('怎样把小猴的妹妹叫出来？', {
  forest: picture('street', { y: -40 }),
  cat: picture({ smiling: 'girl_2', refusing: 'girl2Refusing' }, { x: 152, y: 30, life: 'breathe' }),
  brother: picture({ calling: 'boy', happy: 'boyHappy' }, { x: -30, y: -425, anchorY: 0, life: 'breathe' }),
  sister: picture('girl_3', { y: -268 }),
  rabbit: picture(
    { smiling: 'girl_1', refusing: 'girl1Refusing' },
    { x: -155, y: 30, life: 'breathe' },
    { sweets: picture('sweets', { x: 90, y: -14 }) },
  ),
  call: picture('call', { x: -30, y: -95, life: 'float' }),
  notMe: picture('notMe', { x: 0, y: 235, active: false }),
  mine: picture('mine', { x: 80, y: -95, active: false }),
});

/**
 * "How do you get the little monkey's sister to come out?" Drag the banana to him, and she comes running. She is neither
 * of the two who stand about.
 */
export class LevelKa12_95 extends WriteLevel.on(scene) {
  openTouch() {
    const { rabbit, cat, sweets, brother, sister, call, notMe, mine } = this;
    this.add_outside_the_window_left(sister);
    for (const other of [rabbit, cat])
      this.clickError({
        elementNode: other,
        wrongCallback: () => {
          this.react(other, 'refusing');
          this.showBriefly(notMe);
        },
      });
    this.clickError({ elementNode: brother, wrongCallback: () => call.runIfIdle(bob()) });
    this.clickTarget({
      elementNode: sweets,
      orBring: brother,
      stopPropagation: true,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(sweets, brother),
      endCallback: () => {
        sweets.position = { x: brother.x - rabbit.x + 65, y: brother.y - rabbit.y + 70 };
        sweets.scale = 0.7;
        this.right(sweets, 1.5);
        this.moveTargetTo(sister, { x: brother.x + 128, y: sister.y });
        brother.picture = 'happy';
        call.active = false;
        mine.active = true;
      },
    });
  }
}
