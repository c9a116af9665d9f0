import {
  area,
  customNames,
  held,
  isTap,
  levelScene,
  moveBy,
  type Node,
  nameTag,
  picture,
  show,
  stir,
  WriteLevel,
  wait,
} from '#kit';

const scene = levelScene('先尝谁做的？两位大厨都不能得罪', {
  kitchen: picture('kitchen', { y: -40 }),
  leftCook: picture(
    { proud: 'girl1', hurt: 'girl1Hurt', happy: 'girl1Happy' },
    { x: -122, y: 10, life: 'breathe' },
    { leftName: nameTag('小美', { x: -20, y: 262 }) },
  ),
  rightCook: picture(
    { proud: 'girl2', hurt: 'girl2Hurt', happy: 'girl2Happy' },
    { x: 122, y: 10, life: 'breathe' },
    { rightName: nameTag('阿珍', { x: 20, y: 262 }) },
  ),
  guest: picture({ torn: 'boy', yummy: 'boyYummy' }, { y: -200, life: 'breathe' }),
  // The dishes stand for their cooks, and reach over the guest's head.
  noodles: area({ x: -46, y: -8, width: 92, height: 100 }),
  cake: area({ x: 46, y: -8, width: 92, height: 100 }),
  flag: picture('flag', { x: 92, y: -350, active: false, life: 'sway' }),
  table: picture('table', { y: -345 }, { guestName: nameTag('大壮', { y: 20 }) }),
  meal: picture('meal', { y: -224, active: false }),
  unfair: picture('unfair', { y: 232, active: false }),
  whose: picture('whose', { y: 232, active: false }),
  names: customNames(3, { premise: '两位好友比厨艺，\n都要第三位朋友先尝自己的' }),
});

/** The seconds after which the cook who wasn't chosen minds, and those in which she can still be consoled. */
const MINDS = 0.25;
const IN_TURN = 0.8;

/**
 * "Whose dish first? Neither cook may be offended." Press both at the same time: then nobody is second. One right after
 * the other will do.
 */
export class LevelSorn5_223 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.leftName, this.rightName, this.guestName];
  }

  openTouch() {
    const { leftCook, rightCook, guest, noodles, cake, table, meal, unfair, whose, flag } = this;
    this.clickError({ elementNode: guest });
    this.clickError({ elementNode: table });
    // Wherever he is pulled first, the other cook minds.
    stir(guest);
    this.clickTarget({
      elementNode: guest,
      limitedRange: 'callback',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) return;
        const [first, second] = leftCook.covers(event.point) ? [leftCook, rightCook] : [rightCook, leftCook];
        if (!first.covers(event.point)) return;
        this.react(second, 'hurt');
        this.showBriefly(unfair);
      },
    });
    const serveBoth = () => {
      this.showTick(leftCook);
      this.right(rightCook, 3);
      leftCook.picture = 'happy';
      rightCook.picture = 'happy';
      guest.picture = 'yummy';
      meal.active = true;
      // No sooner has he swallowed than the next question comes.
      this.after(1.3, () => {
        meal.active = false;
        whose.active = true;
        leftCook.picture = 'hurt';
        rightCook.picture = 'hurt';
        guest.picture = 'torn';
        guest.run(wait(0.3), moveBy({ y: -78 }, 0.3));
        flag.run(wait(0.8), show(), moveBy({ y: 185 }, 0.3));
      });
    };
    /** Those who were chosen a moment ago, or still are. */
    const wanted = new Set<Node>();
    for (const [chosen, other, otherDish] of [
      [leftCook, rightCook, cake],
      [noodles, rightCook, cake],
      [rightCook, leftCook, noodles],
      [cake, leftCook, noodles],
    ] as const)
      this.clickTarget({
        elementNode: chosen,
        endType: 'none',
        startCallback: (event) => {
          if ([other, otherDish].some((one) => wanted.has(one) || held(one))) return serveBoth();
          wanted.add(chosen);
          this.after(MINDS, () => {
            this.react(other, 'hurt');
            this.showBriefly(unfair);
          });
          this.after(IN_TURN, () => {
            wanted.delete(chosen);
            this.wrong(event);
          });
        },
      });
  }
}
