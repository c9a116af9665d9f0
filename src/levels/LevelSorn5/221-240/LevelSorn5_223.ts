import { area, customNames, isTap, levelScene, nameTag, picture, show, stir, WriteLevel, wait } from '#kit';

const scene = levelScene('先尝谁做的？两位大厨都不能得罪', {
  kitchen: picture('kitchen', { y: -40 }),
  leftCook: picture(
    { proud: 'girl1', hurt: 'girl1Hurt', happy: 'girl1Happy' },
    { x: -122, y: 10, life: 'breathe' },
    // The cooks' pictures overlap in the middle, where one finger must not press both.
    {
      leftName: nameTag('小美', { x: -20, y: 262 }),
      leftSide: area({ width: 240, height: 474, emptyCorners: { upperRight: [75, 230] } }),
    },
  ),
  rightCook: picture(
    { proud: 'girl2', hurt: 'girl2Hurt', happy: 'girl2Happy' },
    { x: 122, y: 10, life: 'breathe' },
    {
      rightName: nameTag('阿珍', { x: 20, y: 262 }),
      rightSide: area({ width: 240, height: 474, emptyCorners: { upperLeft: [75, 230] } }),
    },
  ),
  guest: picture({ torn: 'boy', yummy: 'boyYummy' }, { y: -200, life: 'breathe' }),
  table: picture('table', { y: -345 }, { guestName: nameTag('大壮', { y: 20 }) }),
  meal: picture('meal', { y: -224, active: false }),
  verdict: picture('verdict', { y: -36, active: false }),
  remark: picture({ none: null, leftMinds: 'leftMinds', rightMinds: 'rightMinds' }, { y: 232 }),
  names: customNames(3, { premise: '两位好友比厨艺，\n都要第三位朋友先尝自己的' }),
});

/** The seconds after which the cook who wasn't chosen minds. */
const MINDS = 0.25;

/** "Whose dish first? Neither cook may be offended." Press both at the same time: then nobody is second. */
export class LevelSorn5_223 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.leftName, this.rightName, this.guestName];
  }

  openTouch() {
    const { leftCook, rightCook, leftSide, rightSide, guest, table, meal, verdict, remark } = this;
    const favour = (chosen: typeof leftSide) => {
      this.react(chosen === leftSide ? rightCook : leftCook, 'hurt');
      this.react(remark, chosen === leftSide ? 'rightMinds' : 'leftMinds');
    };
    this.clickError({ elementNode: table });
    // Wherever he is pulled first, the other cook minds.
    stir(guest);
    this.clickTarget({
      elementNode: guest,
      limitedRange: 'callback',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) return this.wrong(event, 'click');
        const chosen = [leftSide, rightSide].find((side) => side.covers(event.point));
        if (chosen) favour(chosen);
      },
    });
    for (const side of [leftSide, rightSide]) side.on('start', () => this.after(MINDS, () => favour(side)));
    this.pressAtTheSameTime({
      elementArr: [leftSide, rightSide],
      showLose: true,
      winCallback: () => {
        this.showTick(leftCook);
        this.right(rightCook, 3);
        leftCook.picture = rightCook.picture = 'happy';
        guest.picture = 'yummy';
        meal.active = true;
        verdict.run(wait(1.3), show());
      },
    });
  }
}
