import { area, EarlySorn17Level, hopTo, levelScene, moveTo, picture, type Touch, wobble } from '#kit';

const scene = levelScene('师傅修了一下午，快让灯亮起来', {
  room: picture('room', { y: -40 }),
  wallSwitch: picture({ off: 'switch', on: 'switchOn' }, { x: 205, y: -50 }),
  plant: picture('plant', { x: 178, y: -255, anchorY: 0, life: 'sway' }),
  // A finger reaches the switch through the leaves.
  onSwitch: area({ x: 205, y: -50, width: 93, height: 93 }),
  flex: picture('line1', { x: 85, y: 368, anchorY: 1, life: 'sway' }),
  lamp: picture('lamp', { y: 368, anchorY: 1 }),
  light: picture('light2', { y: 212, anchorY: 1, active: false }),
  worker: picture(
    {
      stumped: 'worker',
      dizzy: 'workerDizzy',
      ashamed: 'workerAshamed',
      paid: 'workerPaid',
      threatening: 'workerThreatening',
    },
    { x: -125, y: -170, life: 'breathe' },
  ),
  gloom: picture('gloom', { y: -40 }),
  coil: picture('line2', { x: 150, y: -375 }),
  spareBulb: picture('light1', { x: -10, y: -355 }),
  remark: picture(
    { none: null, bulbs: 'bulbs', wires: 'wires', oops: 'oops', fee: 'fee', orElse: 'orElse' },
    { x: -30, y: 90 },
  ),
});

/** The x of the plant once it no longer hides the switch. */
const BESIDE_SWITCH = 100;
/** A stroke sideways at the switch that is longer than this, in units, is meant for the plant. */
const ASIDE = 30;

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
      wallSwitch.picture = 'on';
      gloom.active = false;
      light.active = true;
      worker.picture = 'ashamed';
      remark.picture = 'oops';
      plant.run(moveTo({ x: BESIDE_SWITCH }, 0.2));
      plant.z = 1;
      this.right(touch, 3.4);
      this.after(1.1, () => {
        worker.picture = 'paid';
        remark.picture = 'fee';
      });
      // Nobody pays. So he pushes the plant out of his way, and goes to the switch.
      this.after(2, () => {
        worker.picture = 'threatening';
        plant.run(moveTo({ x: -160 }, 0.4));
        worker.run(hopTo({ x: 75 }, 0.4, { height: 20, hops: 2 }), () => {
          wallSwitch.picture = 'off';
          light.active = false;
          gloom.active = true;
          plant.z = 0;
          remark.picture = 'orElse';
          remark.x = -60;
        });
      });
    };

    // The switch is flicked by any stroke; one sideways pushes the plant off it first.
    this.touch(onSwitch, 'lift', (touch) => {
      if (Math.abs(touch.way.x) > ASIDE && plant.x > BESIDE_SWITCH) this.put(plant, { x: BESIDE_SWITCH }, 0.2);
      else switchOn(touch);
    });
    this.touch(worker, { on: 'press', silent: true }, () => !worker.busy && despair('wires'));
    // It only hides the switch, and can be pushed aside.
    this.drag(plant, { axis: 'x', within: 'whole', miss: 'stay', tap: () => plant.runIfIdle(wobble()) });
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
