import { area, bob, fadeTo, hide, levelScene, meetAlone, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('鸵鸟嫌自己腿短，怎样变长？', {
  gym: picture('gym', { y: -40 }),
  ostrich: picture(
    { sad: 'girl', sweating: 'ostrichSweating', happy: 'ostrichHappy' },
    { x: 20, y: -25 },
    { legs: area({ x: 8, y: -170, width: 90, height: 70 }) },
  ),
  cape: picture('clothes', { x: 14, y: -95, springy: false }),
  sigh: picture('sigh', { x: -90, y: 215, active: false }),
  dumbbells: picture('dumbbells', { x: -140, y: -385 }),
  rope: picture('rope', { x: 150, y: -385 }),
});

/** "The ostrich finds her legs too short: how do they grow?" Take off the long rain cape that hides them. */
export class LevelSorn5_135 extends WriteLevel.on(scene) {
  openTouch() {
    const { ostrich, legs, cape, sigh, dumbbells, rope } = this;
    for (const tool of [dumbbells, rope]) {
      this.clickTarget({
        elementNode: tool,
        limitedRange: 'default',
        wrongCallback: () => {
          this.react(ostrich, 'sweating');
          this.showBriefly(sigh);
          for (const part of [ostrich, cape]) part.runIfIdle(bob(2));
        },
      });
    }
    this.clickError({ elementNode: ostrich });
    this.clickTarget({
      elementNode: cape,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => !meetAlone(cape, legs),
      wrongCallback: () => cape.runIfIdle(wobble(2)),
      endCallback: () => {
        this.right(ostrich);
        cape.run(fadeTo(0, 0.1), hide());
        ostrich.picture = 'happy';
        ostrich.run(bob(3));
      },
    });
  }
}
