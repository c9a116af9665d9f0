import { area, EarlySorn17Level, levelScene, moveTo, picture, type Touch, wait, wobble } from '#kit';

const scene = levelScene('师傅修了一下午，快让灯亮起来', {
  room: picture('room', { y: -40 }),
  wallSwitch: picture({ off: 'switch', on: 'switchOn' }, { x: 206, y: -75 }),
  onSwitch: area({ x: 196, y: -85, width: 86, height: 86 }),
  plant: picture('plant', { x: 178, y: -255, anchorY: 0, life: 'sway' }),
  flex: picture('line1', { x: 85, y: 368, anchorY: 1, life: 'sway' }),
  lamp: picture('lamp', { y: 368, anchorY: 1 }),
  light: picture('light2', { y: 212, anchorY: 1, active: false }),
  worker: picture(
    { stumped: 'worker', dizzy: 'workerDizzy', ashamed: 'workerAshamed', paid: 'workerPaid' },
    { x: -125, y: -170, life: 'breathe' },
  ),
  gloom: picture('gloom', { y: -40 }),
  coil: picture('line2', { x: 150, y: -375 }),
  spareBulb: picture('light1', { x: -10, y: -355 }),
  remark: picture({ none: null, bulbs: 'bulbs', wires: 'wires', oops: 'oops', fee: 'fee' }, { x: -30, y: 90 }),
});

/** The x of the plant once it no longer hides the switch. */
const BESIDE_SWITCH = 80;

/**
 * "The electrician has been at it all afternoon. Make the lamp shine." Tap the switch behind the plant: nothing is
 * broken, it was never switched on. He sends the bill all the same.
 */
export class LevelSorn17_147 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { wallSwitch, plant, onSwitch, flex, lamp, worker, gloom, light, coil, spareBulb, remark } = this;
    const despair = (about: 'bulbs' | 'wires') => {
      this.react(worker, 'dizzy');
      worker.run(wobble(3, 4));
      this.react(remark, about);
    };
    const switchOn = (touch: Touch) => {
      this.right(touch, 2.3);
      wallSwitch.picture = 'on';
      gloom.active = false;
      light.active = true;
      plant.run(moveTo({ x: BESIDE_SWITCH }, 0.2));
      worker.run('ashamed', wait(1.1), 'paid');
      remark.run('oops', wait(1.1), 'fee');
    };

    this.touch(onSwitch, 'release', switchOn);
    this.touch(worker, { on: 'press', silent: true }, () => !worker.busy && despair('wires'));
    // It only hides the switch: it can be pushed aside, and a finger reaches the switch through its leaves.
    this.drag(plant, {
      axis: 'x',
      within: 'whole',
      miss: 'stay',
      tap: (touch) => {
        if (!touch.over(onSwitch)) return plant.runIfIdle(wobble());
        this.play('click');
        switchOn(touch);
      },
    });
    this.decoy([lamp, flex], (_touch, thing) => {
      thing.runIfIdle(wobble());
      despair(thing === lamp ? 'bulbs' : 'wires');
    });
    this.drag([coil, spareBulb], {
      miss: 'lose',
      missed: (_touch, thing) => despair(thing === spareBulb ? 'bulbs' : 'wires'),
    });
  }
}
