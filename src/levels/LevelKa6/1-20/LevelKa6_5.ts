import {
  hide,
  hopTo,
  KaLevel,
  levelScene,
  mask,
  moveBy,
  moveTo,
  picture,
  place,
  scaleTo,
  show,
  snapshot,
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
    { calm: 'spectator', cheering: 'spectatorCheers', empty: 'spectatorGone', whale: 'spectatorWhale' },
    { x: 62, y: 200, life: 'float' },
  ),
  noRides: picture('noRides', { x: -88, y: 205, active: false }),
  jet: picture('jet', { x: -15, y: -275, anchorY: 0, scale: 0, springy: false }),
  // The river hides what is below its surface.
  river: mask({ x: -15, y: -225, width: 266, height: 200 }, { whale: picture('whale', { x: 45, y: -170 }) }),
  road: picture('road', { x: 122, y: -163, anchorX: 1, rotation: 2, springy: false }),
  car: picture({ ready: 'car', shocked: 'carShocked', happy: 'carHappy' }, { x: 166, y: -88, life: 'breathe' }),
  stowaway: picture('stowaway', { x: 62, y: 155, active: false, springy: false }),
  ache: picture('ache', { x: -15, y: -228, active: false }),
  remark: picture({ none: null, stuck: 'stuck', higher: 'higher', shaky: 'shaky', takeMe: 'takeMe' }, { x: 95, y: 12 }),
});

/** The units that the finger goes up for one degree of the road. */
const UNITS_PER_DEGREE = 10;
/** The angle at which the road meets the cliff, and that below which it can't be pushed, in degrees. */
const MEETS = 19;
const LOWEST = -20;
/** How the bridge hangs when it gives way under the car, in degrees. */
const HANGING = -66;
/** The height of the whale in its river, when it comes up. */
const SURFACED = -56;
/** Where the car lands on the whale, and where its jet lifts it. */
const ON_WHALE = { x: -15, y: -215 };
const ON_JET = { x: -15, y: 45 };
/** The finish, and where the rabbit lands there: behind the car's boot. */
const FINISH = { x: -165, y: 8 };
const ON_THE_BOOT = { x: -108, y: 49 };
/** Where the whale lands in the balloon. */
const IN_THE_BASKET = { x: 140, y: 135 };

/** "Help the dog drive to the finish." Lift the left end of the bridge up to the cliff. */
export class LevelKa6_5 extends KaLevel.on(scene) {
  openTouch() {
    const { ache, spectator, noRides, jet, whale, road, stowaway, car, remark } = this;
    let endTrip = () => {};
    this.decoy(car, () => {
      if (car.busy) return;
      const travellers = [road, whale, jet, car];
      const putBack = snapshot(...travellers);
      endTrip = () => {
        for (const traveller of travellers) traveller.stopRuns();
        putBack();
      };
      // The loose bridge turns down under the car, and a whale blows it back up.
      const angle = road.rotation;
      this.react(car, 'shocked', 2.2);
      road.run(wait(0.3), turnTo(HANGING, 0.3), wait(1.7), turnTo(angle, 0.3));
      whale.run(wait(0.4), moveTo({ y: SURFACED }, 0.25), wait(1.6), moveTo({ y: whale.startPos.y }, 0.3));
      jet.run(wait(1), scaleTo(1, 0.35), wait(0.6), scaleTo(0, 0.25));
      car.run(
        moveBy({ x: -75, y: -10 }, 0.35),
        together(moveTo(ON_WHALE, 0.35), turnBy(-20, 0.35)),
        wait(0.3),
        together(moveTo(ON_JET, 0.35), turnBy(20, 0.35)),
        wait(0.5),
        hopTo(car.startPos, 0.4, { height: 40 }),
        () => this.react(remark, 'stuck'),
      );
    });
    // The car takes the bridge for a ramp, and turns a somersault over the finish.
    const drive = (touch: Touch) => {
      this.right(touch, 3.2);
      road.run(turnTo(MEETS, 0.1));
      car.run(
        'happy',
        moveTo({ x: 90, y: -78 }, 0.2),
        turnTo(MEETS, 0.1),
        moveTo({ x: -60, y: -22 }, 0.35),
        together(hopTo(FINISH, 0.6, { height: 150 }), turnTo(-360, 0.6)),
        turnTo(0, 0),
      );
      // After such a jump, the rabbit that takes nobody along wants to be taken along.
      spectator.run(
        'cheering',
        wait(1.6),
        'empty',
        moveTo({ x: 140 }, 0.6),
        wait(0.3),
        'whale',
        moveTo({ y: 150 }, 0.3),
      );
      stowaway.run(wait(1.6), show(), hopTo(ON_THE_BOOT, 0.45, { height: 60 }));
      remark.run('none', place({ x: -45, y: 148 }), wait(2), 'takeMe');
      // Now there is a seat free in the balloon.
      whale.run(
        wait(0.7),
        moveTo({ y: SURFACED }, 0.25),
        wait(0.95),
        () => this.node.adopt(whale),
        together(hopTo(IN_THE_BASKET, 0.6, { height: 60 }), scaleTo(0.55, 0.6)),
        hide(),
      );
    };
    const refuse = () => {
      this.showBriefly(noRides);
      spectator.runIfIdle(wobble(1));
    };
    this.drag(spectator, { tap: refuse, miss: 'home', missed: refuse });
    this.touch(road, 'move', (touch) => {
      if (car.busy) endTrip();
      const angle = road.rotation + touch.step.y / UNITS_PER_DEGREE;
      if (touch.step.y > 0) this.showBriefly(ache, 1.2);
      if (angle >= MEETS) drive(touch);
      else if (angle > LOWEST) road.rotation = angle;
    });
    this.touch(road, 'lift', ({ way }) => {
      if (way.y > 0) return this.react(remark, 'higher');
      // Shaken or lowered, the bridge upsets its driver.
      this.react(car, 'shocked');
      this.react(remark, 'shaky');
    });
  }
}
