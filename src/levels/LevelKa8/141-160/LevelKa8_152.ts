import {
  area,
  bob,
  eased,
  hopTo,
  KaLevel,
  layer,
  levelScene,
  meetAlone,
  moveBy,
  moveTo,
  picture,
  turnBy,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('车胎瘪了，快帮她换一个！', {
  savannah: picture('savannah', { y: -40 }),
  driver: picture(
    { worried: 'driver', stumped: 'driverStumped', passenger: 'driverPassenger' },
    { x: -12, y: -88, life: 'breathe' },
  ),
  ropes: picture('ropes', { x: 150, y: 190 }),
  bough: picture('bough', { y: -40 }),
  car: picture('car', { x: -20, y: -155, rotation: 3 }),
  flatWheel: picture('wheel', { x: 92, y: -262, scaleX: 1.12, scaleY: 0.7 }),
  puncture: picture('puncture', { x: 205, y: -255, life: 'flicker' }),
  aboveWheel: area({ x: 154, y: 150, width: 130, height: 170 }),
  spareWheel: picture('wheel', { x: 150, y: 52 }),
  lion: picture(
    { dozing: 'lionSwinging', startled: 'lionStartled', leaping: 'lionLeaping' },
    { x: 154, y: 128, life: 'sway' },
  ),
  // The tyre that lies ready is a snake, who sleeps rolled up.
  snake: picture({ rolledUp: 'snake', cross: 'snakeCross', cosy: 'snakeCosy' }, { x: 170, y: -365 }),
  tools: layer({
    spanner: picture('tool_1', { x: -150, y: -375 }),
    toolbox: picture('tool_2', { x: 20, y: -372 }),
  }),
  dust: picture('dust', { x: -185, y: -225, active: false, life: 'flicker' }),
  noTyre: picture('noTyre', { x: 120, y: -225, active: false }),
  noSpare: picture('noSpare', { x: -85, y: 125, active: false }),
  outcry: picture('outcry', { x: -60, y: 125, active: false }),
});

/** The seconds in which the spare wheel glides onto the axle. */
const FITTING_SECONDS = 0.5;
/** How far the car is seen to drive off, in units. */
const DRIVE = 52;
/** Where the lion lands once its swing is gone. */
const AT_THE_WHEEL = { x: 20, y: -70 };

/**
 * "The tyre is flat. Change it for her!" Drag the lion's swing to the flat wheel: what lies ready is no tyre, but a
 * snake. The lion takes the wheel.
 */
export class LevelKa8_152 extends KaLevel.on(scene) {
  openTouch() {
    const {
      snake,
      noTyre,
      driver,
      lion,
      car,
      flatWheel,
      puncture,
      aboveWheel,
      spareWheel,
      spanner,
      toolbox,
      noSpare,
      outcry,
      dust,
    } = this;
    let fitted = false;
    const fitWheel = () => {
      fitted = true;
      for (const tool of [spanner, toolbox]) this.sendHome(tool);
      spareWheel.run(moveTo(flatWheel.startPos, FITTING_SECONDS), () => {
        this.right(car, 2.6);
        puncture.active = false;
        lion.picture = 'leaping';
        lion.z = 1;
        lion.run(hopTo(AT_THE_WHEEL, 0.5, { height: 130 }), () => {
          lion.active = false;
          outcry.active = true;
          driver.picture = 'passenger';
          driver.run(bob());
          // Off they go, as far as the picture lets them.
          dust.active = true;
          for (const rider of [car, driver, spareWheel]) rider.run(wait(0.5), eased(moveBy({ x: DRIVE }, 0.5), 'out'));
          spareWheel.run(wait(0.5), turnBy(720, 0.8));
          outcry.run(wait(0.5), moveBy({ x: DRIVE }, 0.5));
        });
        car.run(turnTo(0, 0.2));
        this.put(spareWheel, { y: -244 }, 0.2);
        // The snake gets the flat tyre for a bed.
        snake.picture = 'cosy';
        snake.z = 1;
        flatWheel.run(hopTo({ x: 170, y: -390 }, 0.5, { height: 60 }));
      });
    };
    this.drag(snake, {
      when: () => !fitted,
      missed: () => {
        this.react(snake, 'cross');
        snake.runIfIdle(wobble(2));
        this.showBriefly(noTyre);
        this.react(driver, 'stumped');
        // Her hissing wakes the lion, who sits on the real one.
        this.react(lion, 'startled');
      },
    });
    // The flat wheel can be taken off first, or carried to the other.
    this.drag(flatWheel, { to: spareWheel, when: () => !fitted, tap: 'nothing', miss: 'home', hit: fitWheel });
    // Whoever pulls at the lion pulls at its swing.
    this.touch(aboveWheel, { on: 'lift', silent: true, when: () => !fitted }, (touch) => {
      if (touch.over(flatWheel)) fitWheel();
      else this.react(lion, 'startled', 1);
    });
    this.drag([spanner, toolbox, spareWheel], {
      when: () => !fitted,
      fits: () => meetAlone(spareWheel, flatWheel),
      moved: (_touch, thing) => {
        if (thing === spareWheel) lion.picture = 'startled';
      },
      missed: (_touch, thing) => {
        lion.picture = 'dozing';
        if (thing === spareWheel) return;
        this.react(driver, 'stumped');
        this.showBriefly(noSpare);
        car.runIfIdle(wobble(2, 2));
      },
      hit: fitWheel,
    });
    this.touch(spareWheel, 'taken', () => {
      if (!fitted) lion.picture = 'dozing';
    });
  }
}
