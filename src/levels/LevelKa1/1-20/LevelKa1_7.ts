import {
  area,
  distance,
  held,
  Ka1Level,
  lengthOf,
  levelScene,
  meet,
  middleOf,
  moveBy,
  type Node,
  picture,
  scaleTo,
  squash,
  type Touch,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('车漏油了，快帮帮司机', {
  street: picture({ leaking: 'street', workshop: 'workshop' }, { y: -40, springy: false }),
  // What drips from the car at the workshop, under the mechanic's feet.
  slick: picture('oil_2', { x: -148, y: -206, active: false }),
  mechanic: picture(
    { waving: 'mechanic', slipped: 'mechanicSlipped' },
    { x: -142, y: -40, active: false, life: 'breathe' },
  ),
  leak: picture('oil_1', { x: 75, y: -376 }),
  puddle: picture('oil_2', { x: -75, y: -402 }),
  seats: picture('seats', { x: 16, y: -210 }),
  car: picture('car', { x: 16, y: -210, springy: false }),
  driver: picture(
    { worried: 'girl_1', pointing: 'girlPointing', slipped: 'girl_2', driving: 'girl_3', gasping: 'driverGasping' },
    { x: -172, y: -205, life: 'breathe' },
  ),
  seat: area({ x: 65, y: -200, width: 230, height: 300 }),
  bucket: picture({ whole: 'bucket', leaking: 'bucketLeaking' }, { x: 190, y: -372 }),
  alsoLeaks: picture('alsoLeaks', { x: 75, y: -255, active: false }),
  nobodyIn: picture('nobodyIn', { x: -52, y: 60, active: false }),
  thanks: picture(
    { leaving: 'thanks', arrived: 'welcome', noticed: 'noticed' },
    { x: -70, y: 150, active: false, life: 'float' },
  ),
});

/** The touches of the car at which the leak gets so bad that the driver slips. */
const TOO_MANY_NUDGES = 3;
/** The units up to which a moved driver counts as tapped, and the car as not pushed. */
const TAP_REACH = 10;
/** The units that take the car off the widest screen. */
const BEYOND_EDGE = 700;
/** How far the car has to be pushed towards the driver for her to get in, in units. */
const TO_DRIVER = 50;
/** Where the bucket stands to catch the oil. */
const UNDER_LEAK = { x: 75, y: -345 };
/** Where the driver sits in the car. */
const AT_THE_WHEEL = { x: -2, y: -107 };

/**
 * "The car leaks oil. Help the driver!" Drag her into the car, or push the car to her or twice to the garage: no finger
 * stops the leak, but the garage is next door. There the mechanic slips on the oil. The bucket has holes of its own.
 */
export class LevelKa1_7 extends Ka1Level.on(scene) {
  openTouch() {
    const { street, slick, mechanic, leak, puddle, seats, driver, car, seat, nobodyIn, thanks, bucket, alsoLeaks } =
      this;
    let nudges = 0;
    let busy = false;
    /** Whether the car has been sent off without her. The next time she jumps in. */
    let pushedOff = false;
    const slip = (touch: Touch, oil: Node) => {
      if (busy) return;
      busy = true;
      nudges = 0;
      oil.scale = 2;
      driver.run(
        wait(0.3),
        () => {
          driver.picture = 'slipped';
          driver.y -= 30;
          this.wrong(touch);
        },
        wait(0.7),
        () => {
          driver.picture = 'worried';
          driver.y += 30;
          oil.scale = 1;
          busy = false;
        },
      );
    };
    const nudge = (touch: Touch) => {
      if (busy) return;
      nudges += 1;
      if (nudges === TOO_MANY_NUDGES) slip(touch, leak);
      else leak.scale = 1 + 0.2 * nudges;
    };
    const driveOff = () => {
      busy = true;
      driver.picture = 'driving';
      driver.position = AT_THE_WHEEL;
      car.z = 1;
      thanks.active = true;
      for (const part of [seats, driver, car])
        part.run(
          wait(0.25),
          moveBy({ x: BEYOND_EDGE }, 0.45),
          moveBy({ x: -2 * BEYOND_EDGE }, 0),
          moveBy({ x: BEYOND_EDGE + 22 }, 0.45),
        );
      this.after(0.7, () => {
        street.picture = 'workshop';
        thanks.picture = 'arrived';
        mechanic.active = true;
        leak.active = false;
        puddle.active = false;
        bucket.active = false;
      });
      // The oil runs out behind the car, up to the mechanic's feet.
      this.after(1.2, () => {
        slick.active = true;
        slick.scale = 0.2;
        slick.run(scaleTo(1.6, 0.7));
      });
      this.after(2, () => {
        driver.picture = 'gasping';
        mechanic.picture = 'slipped';
        thanks.picture = 'noticed';
        mechanic.run(squash());
      });
    };

    const getIn = (touch: Touch) => {
      this.right(touch, 3.6);
      driveOff();
    };

    this.drag(bucket, {
      when: () => !busy,
      tap: () => bucket.runIfIdle(wobble()),
      drop: (touch) => {
        const oil = [leak, puddle, car].find((one) => meet(middleOf(bucket, 0.6), one));
        if (!oil) return this.sendHome(bucket);
        bucket.position = UNDER_LEAK;
        slip(touch, leak);
        this.react(bucket, 'leaking', 2);
        this.showBriefly(alsoLeaks, 2);
        this.after(2, () => !held(bucket) && this.sendHome(bucket));
      },
    });
    this.touch(leak, slip);
    this.touch(puddle, 'release', slip);
    this.touch(car, nudge);
    this.touch(car, { on: 'lift', silent: true }, (touch) => {
      if (busy || lengthOf(touch.way) <= TAP_REACH) return;
      if (touch.way.x <= -TO_DRIVER) getIn(touch);
      else if (pushedOff) getIn(touch);
      else {
        pushedOff = true;
        this.showBriefly(nobodyIn);
      }
    });
    this.drag(driver, {
      when: () => !busy,
      drop: (touch) => {
        if (meet(middleOf(driver, 0.25, 1), seat)) {
          getIn(touch);
        } else if (distance(driver, driver.startPos) > TAP_REACH) {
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
