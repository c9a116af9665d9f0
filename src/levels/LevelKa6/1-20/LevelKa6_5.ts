import {
  area,
  hopTo,
  KaLevel,
  levelScene,
  mask,
  moveBy,
  moveTo,
  picture,
  scaleTo,
  type Touch,
  together,
  turnBy,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('帮小狗把车开到终点', {
  canyon: picture('canyon', { y: -40 }),
  flag: picture('flag', { x: -190, y: 35, life: 'sway' }),
  spectator: picture(
    { calm: 'spectator', cheering: 'spectatorCheers', empty: 'spectatorGone' },
    { x: 62, y: 200, life: 'float' },
  ),
  noRides: picture('noRides', { x: -88, y: 205, active: false }),
  freeEnd: area({ x: -130, y: -150, width: 170, height: 150 }),
  jet: picture('jet', { x: -15, y: -275, anchorY: 0, scale: 0, springy: false }),
  // The river hides what is below its surface.
  river: mask({ x: -15, y: -225, width: 266, height: 200 }, { whale: picture('whale', { x: 45, y: -170 }) }),
  road: picture('road', { x: 122, y: -163, anchorX: 1, rotation: 2, springy: false }),
  stowaway: picture('stowaway', { active: false, springy: false }),
  car: picture({ ready: 'car', shocked: 'carShocked', happy: 'carHappy' }, { x: 166, y: -88, life: 'breathe' }),
  ache: picture('ache', { x: -15, y: -228, active: false }),
  remark: picture(
    { none: null, stuck: 'stuck', higher: 'higher', shaky: 'shaky', arrived: 'arrived', takeMe: 'takeMe' },
    { x: 95, y: 12 },
  ),
});

/** The units that the finger goes up for one degree of the road: its free end stays under the finger. */
const UNITS_PER_DEGREE = 5;
/**
 * The angle at which the road meets the cliff, that from which it snaps there, and the bound of its turn, in degrees.
 */
const MEETS = 19;
const SNAPS = 16.5;
const BOUND = 20;
/** How the bridge hangs when it gives way under the car, in degrees. */
const HANGING = -66;
/** The height of the whale in its river, when it comes up. */
const SURFACED = -56;
/** Where the car lands on the whale, and where its jet lifts it. */
const ON_WHALE = { x: -15, y: -215 };
const ON_JET = { x: -15, y: 45 };
/** Where the balloon stays when it has lifted the bridge. */
const ABOVE_BRIDGE = { x: 20, y: 215 };

/** Where the rabbit lands: behind the car's boot, at the finish. */
const ON_THE_BOOT = { x: -98, y: 50 };

/** "Help the dog drive to the finish." Lift the left end of the bridge up to the cliff, or let the balloon do it. */
export class LevelKa6_5 extends KaLevel.on(scene) {
  openTouch() {
    const { ache, spectator, noRides, freeEnd, jet, whale, road, stowaway, car, remark } = this;
    this.decoy(car, () => {
      // The loose bridge turns down under the car, and a whale blows it back up.
      const angle = road.rotation;
      this.react(car, 'shocked', 2.2);
      road.run(wait(0.3), turnTo(HANGING, 0.3), wait(1.7), turnTo(angle, 0.3));
      whale.run(wait(0.4), moveTo({ y: SURFACED }, 0.25), wait(1.6), moveTo({ y: whale.startPos.y }, 0.3));
      jet.run(wait(1), scaleTo(1, 0.35), wait(0.6), scaleTo(0, 0.25));
      this.playOut(
        car,
        moveBy({ x: -75, y: -10 }, 0.35),
        together(moveTo(ON_WHALE, 0.35), turnBy(-20, 0.35)),
        wait(0.3),
        together(moveTo(ON_JET, 0.35), turnBy(20, 0.35)),
        wait(0.5),
        hopTo(car.startPos, 0.4, { height: 40 }),
        () => this.react(remark, 'stuck'),
      );
    });
    // The balloon carries no car, but it lifts the free end of the bridge.
    this.drag(spectator, {
      tap: () => {
        this.showBriefly(noRides);
        spectator.runIfIdle(wobble(1));
      },
      miss: 'home',
      missed: () => this.showBriefly(noRides),
      to: freeEnd,
      hit: (touch) => {
        spectator.run(moveTo(ABOVE_BRIDGE, 0.3));
        drive(touch);
      },
    });
    this.touch(road, 'lift', ({ way }) => {
      if (this.gameOver) return;
      if (way.y > 0) return this.react(remark, 'higher');
      // Shaken or lowered, the bridge upsets its driver.
      this.react(car, 'shocked');
      this.react(remark, 'shaky');
    });
    // After such a jump, the rabbit that takes nobody along wants to be taken along.
    const hopIn = () => {
      spectator.picture = 'empty';
      stowaway.position = { x: spectator.x, y: spectator.y - 45 };
      stowaway.active = true;
      // Without its passenger, the balloon drifts off.
      spectator.run(moveTo({ x: 140, y: 200 }, 0.6));
      stowaway.run(hopTo(ON_THE_BOOT, 0.45, { height: 60 }), () => {
        remark.picture = 'takeMe';
        remark.position = { x: 10, y: 150 };
      });
    };
    // The car takes the bridge for a ramp, and turns a somersault over the finish.
    const drive = (touch: Touch) => {
      road.run(turnTo(MEETS, 0.1));
      this.right(touch, 3);
      spectator.picture = 'cheering';
      car.picture = 'happy';
      car.stopRuns();
      car.run(
        moveTo({ x: 90, y: -78 }, 0.2),
        turnTo(MEETS, 0.1),
        moveTo({ x: -60, y: -22 }, 0.35),
        together(hopTo({ x: -165, y: 8 }, 0.6, { height: 150 }), turnTo(-360, 0.6)),
        turnTo(0, 0),
        () => {
          remark.picture = 'arrived';
        },
        wait(0.3),
        hopIn,
      );
      remark.picture = 'none';
      this.put(remark, { x: -62, y: 85 }, 0);
    };
    this.touch(road, 'move', (touch) => {
      const angle = road.rotation + touch.step.y / UNITS_PER_DEGREE;
      if (Math.abs(angle) < BOUND) road.rotation = angle;
      if (touch.step.y > 0) this.showBriefly(ache, 1.2);
      if (angle >= SNAPS) drive(touch);
    });
  }
}
