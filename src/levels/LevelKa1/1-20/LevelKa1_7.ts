import {
  area,
  distance,
  Ka1Level,
  levelScene,
  meet,
  middleOf,
  moveBy,
  moveTo,
  type Node,
  picture,
  set,
  show,
  squash,
  type Touch,
  wait,
} from '#kit';

const scene = levelScene('车漏油了，快帮帮司机', {
  street: picture({ leaking: 'street', workshop: 'workshop' }, { y: -40, springy: false }),
  mechanic: picture('mechanic', { x: -134, y: -40, active: false, life: 'breathe' }),
  leak: picture('oil_1', { x: 75, y: -376 }),
  puddle: picture('oil_2', { x: -75, y: -402 }),
  seats: picture('seats', { x: 16, y: -210 }),
  car: picture({ leaking: 'car', patched: 'carPatched' }, { x: 16, y: -210, springy: false }),
  driver: picture(
    { worried: 'girl_1', pointing: 'girlPointing', slipped: 'girl_2', driving: 'girl_3' },
    { x: -172, y: -205, life: 'breathe' },
  ),
  seat: area({ x: 20, y: -167, width: 100, height: 76 }),
  bucket: picture(
    { whole: 'bucket', leaking: 'bucketLeaking', patched: 'bucketPatched' },
    { x: 190, y: -372, emptyCorners: { upper: [30, 40] } },
  ),
  alsoLeaks: picture('alsoLeaks', { x: 75, y: -255, active: false }),
  nobodyIn: picture('nobodyIn', { x: -52, y: 60, active: false }),
  thanks: picture(
    { leaving: 'thanks', arrived: 'welcome', patched: 'patched' },
    { x: -70, y: 150, active: false, life: 'float' },
  ),
});

/** The touches of the car at which the leak gets so bad that the driver slips. */
const TOO_MANY_NUDGES = 3;
/** The units up to which a moved driver counts as tapped. */
const TAP_REACH = 10;
/** The units by which the driver sinks when she slips. */
const SLIP = 30;
/** The units over which a finger pushes the car, which won't go without a driver. */
const PUSH = 50;
/** The units that take the car off the widest screen. */
const BEYOND_EDGE = 700;
/** Where the bucket stands to catch the oil. */
const UNDER_LEAK = { x: 75, y: -345 };
/** Where the driver sits in the car. */
const AT_THE_WHEEL = { x: -2, y: -107 };

/**
 * "The car leaks oil. Help the driver!" Drag her into the car: no finger stops the leak, but the garage is next door.
 * There the mechanic patches it with a plaster, and the bucket too, which has holes of its own.
 */
export class LevelKa1_7 extends Ka1Level.on(scene) {
  openTouch() {
    const { street, mechanic, leak, puddle, seats, driver, car, seat, nobodyIn, thanks, bucket, alsoLeaks } = this;
    const calm = () => !driver.busy;
    const getUp = () => {
      if (driver.picture !== 'slipped') return;
      driver.picture = 'worried';
      driver.y += SLIP;
    };
    let nudges = 0;
    const slip = (touch: Touch, oil: Node) => {
      if (!calm()) return;
      nudges = 0;
      oil.scale = 2;
      driver.run(wait(0.3), 'slipped', moveBy({ y: -SLIP }, 0), () => this.wrong(touch));
      driver.run(wait(1), getUp, () => {
        oil.scale = 1;
      });
    };
    const nudge = (touch: Touch) => {
      if (!calm()) return;
      nudges += 1;
      if (nudges === TOO_MANY_NUDGES) slip(touch, leak);
      else leak.scale = 1 + 0.2 * nudges;
    };
    const getIn = (touch: Touch) => {
      this.right(touch, 3.4);
      driver.stopRuns();
      driver.position = AT_THE_WHEEL;
      car.z = 1;
      // Out on the right, and in again on the left, before the workshop.
      for (const part of [seats, driver, car])
        part.run(
          wait(0.25),
          moveBy({ x: BEYOND_EDGE }, 0.45),
          moveBy({ x: -2 * BEYOND_EDGE }, 0),
          moveBy({ x: BEYOND_EDGE + 22 }, 0.45),
        );
      street.run(wait(0.7), 'workshop');
      for (const left of [leak, puddle, bucket]) left.run(wait(0.7), set({ active: false }));
      driver.picture = 'driving';
      thanks.run(show(), wait(0.7), 'arrived', wait(1.3), 'patched');
      mechanic.run(wait(0.7), show());
      for (const leaky of [car, bucket]) leaky.run(wait(2), set({ active: true, z: 1 }), 'patched', squash());
    };

    this.drag(bucket, {
      to: [leak, puddle],
      // It stands right beside the leak.
      by: () => middleOf(bucket, 0.8),
      tap: 'offer',
      miss: 'home',
      hit: () => {
        this.react(bucket, 'leaking', 2);
        this.showBriefly(alsoLeaks, 2);
        bucket.runUntouched(moveTo(UNDER_LEAK, 0), wait(2), moveTo(bucket.startPos, 0));
      },
    });
    this.touch(leak, slip);
    this.touch(puddle, 'release', slip);
    this.touch(car, nudge);
    this.touch(car, { on: 'lift', silent: true, when: calm }, (touch) => {
      if (Math.abs(touch.way.x) >= PUSH) this.showBriefly(nobodyIn);
    });
    this.drag(driver, {
      // Whoever takes her by the hand helps her up.
      picked: getUp,
      drop: (touch) => {
        getUp();
        // The arm with which she points reaches the seat.
        driver.picture = 'worried';
        if (meet(driver, seat)) getIn(touch);
        else if (distance(driver, driver.startPos) > TAP_REACH) {
          this.reject(touch, driver);
          nudges = 0;
        } else {
          this.play('click');
          this.react(driver, 'pointing', 1);
          nudge(touch);
        }
      },
    });
  }
}
