import { counter, hopBy, KaLevel, levelScene, picture, show, wait, wobble } from '#kit';

const scene = levelScene('礼炮每分钟响一声，十分钟里一共响几声？', {
  park: picture('park', { y: 75 }),
  board: picture('board', { x: 105, y: 165 }),
  cannon: picture({ ready: 'artillery', firing: 'artilleryFiring' }, { x: 60, y: -90 }),
  gunner: picture(
    { counting: 'gunner', startled: 'gunnerStartled', cheering: 'gunnerCheering' },
    { x: -170, y: -65, life: 'breathe' },
  ),
  bang: picture('bang', { x: 185, y: 45, active: false }),
  lodger: picture('lodger', { x: 150, y: 10, active: false, life: 'shiver' }),
  complaint: picture('complaint', { x: 70, y: 135, active: false }),
  input: counter(),
});

/**
 * "A salute is fired every minute. How many shots in ten minutes?" 11: the first one is fired at the very start. The
 * mouse that lives in the cannon has counted them too.
 */
export class LevelKa5_100 extends KaLevel.on(scene) {
  openTouch() {
    const { cannon, gunner, bang, lodger, complaint, input } = this;
    const fire = () => {
      this.react(cannon, 'firing', 0.6);
      this.showBriefly(bang, 0.6);
      cannon.runIfIdle(wobble());
    };
    this.touch(cannon, fire);
    this.answer(input, 11, {
      delay: 2.2,
      solved: () => {
        cannon.picture = 'firing';
        gunner.picture = 'cheering';
        lodger.run(wait(0.5), show(), hopBy({ y: 10 }, 0.3, { height: 50 }));
        complaint.run(wait(0.8), show());
      },
      // There is one more shot than he has counted, and he jumps.
      missed: () => {
        this.react(gunner, 'startled');
        fire();
      },
    });
  }
}
