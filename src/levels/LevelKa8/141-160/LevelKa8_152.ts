import {
  area,
  eased,
  hide,
  hopTo,
  KaLevel,
  layer,
  levelScene,
  meet,
  moveBy,
  moveTo,
  picture,
  set,
  show,
  turnBy,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('车胎瘪了，快帮她换一个！', {
  savannah: picture('savannah', { y: -40 }),
  driver: picture(
    { worried: 'driver', stumped: 'driverStumped', driving: 'driverDriving' },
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
  joinsIn: picture('joinsIn', { x: -110, y: 110, active: false }),
});

/** The seconds in which the spare wheel glides onto the axle. */
const FITTING_SECONDS = 0.5;
/** How far the car is seen to drive off, in units. */
const DRIVE = 52;
/** Where the lion lands once its swing is gone. */
const ON_THE_BACK_SEAT = { x: -110, y: -70 };

/**
 * "The tyre is flat. Change it for her!" Drag the lion's swing to the flat wheel: what lies ready is no tyre, but a
 * snake. The lion comes along.
 */
export class LevelKa8_152 extends KaLevel.on(scene) {
  openTouch() {
    const { snake, noTyre, driver, lion, car, flatWheel, puncture, aboveWheel, spareWheel } = this;
    const { spanner, toolbox, noSpare, joinsIn, dust } = this;
    let fitted = false;
    const when = () => !fitted;
    const fitWheel = () => {
      fitted = true;
      spareWheel.run(moveTo(flatWheel.startPos, FITTING_SECONDS), driveOff);
    };
    const driveOff = () => {
      this.right(car, 2.6);
      // As far as the picture lets them.
      const drive = eased(moveBy({ x: DRIVE }, 0.5), 'out');
      lion.run('leaping', set({ z: 1 }), hopTo(ON_THE_BACK_SEAT, 0.5, { height: 190 }), hide());
      driver.run(wait(0.5), 'driving', wait(0.5), drive);
      joinsIn.run(wait(0.5), show(), wait(0.5), drive);
      car.run(turnTo(0, 0.2), wait(0.8), drive);
      spareWheel.run(moveTo({ y: -244 }, 0.2), wait(0.8), drive);
      spareWheel.run(wait(1), turnBy(720, 0.8));
      dust.run(wait(1), show());
      // The snake gets the flat tyre for a bed.
      puncture.active = false;
      snake.run('cosy', set({ z: 1 }));
      flatWheel.run(hopTo({ x: 170, y: -390 }, 0.5, { height: 60 }));
    };

    const despair = () => {
      this.react(driver, 'stumped');
      car.runIfIdle(wobble(2, 2));
    };
    this.touch(driver, despair);
    this.drag([spanner, toolbox], {
      when,
      // Another finger may hold the wheel in its place.
      fits: () => meet(spareWheel, flatWheel),
      hit: fitWheel,
      missed: () => {
        despair();
        this.showBriefly(noSpare);
      },
    });
    this.drag(snake, {
      when,
      miss: 'home',
      missed: () => {
        despair();
        this.react(snake, 'cross');
        snake.runIfIdle(wobble(2));
        this.showBriefly(noTyre);
        // Her hissing wakes the lion, who sits on a real tyre.
        this.react(lion, 'startled');
      },
    });
    this.drag(spareWheel, {
      when,
      to: flatWheel,
      orBring: flatWheel,
      moved: () => this.react(lion, 'startled', 0.5),
      hit: fitWheel,
    });
    this.touch(aboveWheel, { on: 'lift', when }, () => this.react(lion, 'startled', 1));
  }
}
