import { counter, hopBy, KaLevel, levelScene, picture, show, wait, wobble } from '#kit';

const scene = levelScene('礼炮每分钟响一声，十分钟里一共响几声？', {
  park: picture('park', { y: 75 }),
  board: picture('board', { x: 105, y: 155 }),
  night: picture('night', { y: 75, active: false }),
  cannon: picture({ ready: 'artillery', firing: 'artilleryFiring' }, { x: 60, y: -90 }),
  gunner: picture(
    { counting: 'gunner', startled: 'gunnerStartled', cheering: 'gunnerCheering', asleep: 'gunnerAsleep' },
    { x: -170, y: -65, life: 'breathe' },
  ),
  bang: picture('bang', { x: 185, y: 45, active: false }),
  lodger: picture({ angry: 'lodger', gleeful: 'lodgerGleeful' }, { x: 150, y: 10, active: false, life: 'shiver' }),
  twelfth: picture('twelfth', { x: 70, y: 200, active: false }),
  complaint: picture('complaint', { x: 60, y: 200, active: false }),
  input: counter(),
});

/**
 * "A salute is fired every minute. How many shots in ten minutes?" 11: the first one is fired at the very start. The
 * mouse that lives in the cannon has counted them too, and fires the twelfth at night.
 */
export class LevelKa5_100 extends KaLevel.on(scene) {
  openTouch() {
    const { board, night, cannon, gunner, bang, lodger, twelfth, complaint, input } = this;
    const fire = () => {
      this.react(cannon, 'firing', 0.6);
      this.showBriefly(bang, 0.6);
      cannon.runIfIdle(wobble());
    };
    this.touch(cannon, fire);
    this.answer(input, 11, {
      delay: 3.2,
      solved: () => {
        cannon.picture = 'firing';
        gunner.picture = 'cheering';
        lodger.run(wait(0.5), show(), hopBy({ y: 10 }, 0.3, { height: 50 }), () => {
          board.active = false;
          complaint.active = true;
        });
        // That night it is somebody else's turn to sleep.
        this.after(1.9, () => {
          complaint.active = false;
          night.active = true;
          cannon.picture = 'ready';
          gunner.picture = 'asleep';
        });
        this.after(2.5, () => {
          cannon.picture = 'firing';
          cannon.run(wobble());
          lodger.picture = 'gleeful';
          lodger.run(hopBy({}, 0.3, { height: 30 }));
          gunner.picture = 'startled';
          gunner.run(hopBy({}, 0.3, { height: 50 }));
          twelfth.active = true;
        });
      },
      // There is one more shot than he has counted, and he jumps.
      missed: () => {
        this.react(gunner, 'startled');
        fire();
      },
    });
  }
}
