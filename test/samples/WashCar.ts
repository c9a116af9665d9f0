/*
 * Builds a level in which a sponge rubs three spots of mud off a car. `rubTargetCrash_1` watches
 * the sponge and the spots; its callback cheers up the pig and passes the car on to
 * `moveToTarget`. The win is called only when that drive has ended.
 */
import { levelScene, picture } from '#kit';
import { WriteLevel_1 } from '#mechanics/write/writeLevel1';
import type { Plays } from '../table';

const scene = levelScene('小猪不肯开脏车回家', {
  street: picture('street', { y: -40 }),
  car: picture(
    { waiting: 'car', happy: 'carHappy' },
    { x: -10, y: -180 },
    { spots: [-140, 0, 140].map((x) => picture('mud', { x, y: x === 0 ? -60 : -45 })) },
  ),
  sponge: picture('sponge', { x: 160, y: 150 }),
});

/** "The pig won't drive home in a dirty car": `rubTargetCrash_1`, and then `moveToTarget`. */
export class WashCar extends WriteLevel_1.on(scene) {
  openTouch() {
    const { car, sponge } = this;
    // The spots are passed as `car.children`, so another child added to the car would become
    // something to rub off as well.
    this.rubTargetCrash_1({
      elementNode: sponge,
      crashNodeArr: car.children,
      maxMoveCount: 5,
      showLose: true,
      rubCallback: () => {
        car.picture = 'happy';
        // A tap on it would still be a mistake.
        sponge.ignoresTouches = true;
        // The car first rolls 50 to the right, from x = -10 to 40, and then goes 640 to the left,
        // to -600.
        this.moveToTarget({
          elementNode: car,
          pointArr: [
            { x: 40, y: -180 },
            { x: -600, y: -180 },
          ],
          speed: 500,
          endCallback: () => this.right(),
        });
      },
    });
  }
}

export const plays: Plays = {
  'rub sponge on car.spots.0 6, rub sponge on car.spots.1 6, rub sponge on car.spots.2 6, wait 0.2, tap 130/-225':
    'tick won',
  'rub sponge on car.spots.0 3, drag sponge 0 200, wait 1.5, rub sponge on car.spots.0 3, see car.spots.0 shown': '',
  'tap sponge': 'click cross lost',
};
