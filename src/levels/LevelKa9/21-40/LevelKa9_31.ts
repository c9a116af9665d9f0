import { area, bob, KaLevel, levelScene, meet, outlinesMeet, picture, place, shaken, show, wait, wobble } from '#kit';

/** Where the boy lies down, too. */
const BESIDE_BAY = { x: -70, y: -185 };

/** The bicycle as it lies, in the lower half of its box. */
const LYING = [
  [-160, -98],
  [-160, 20],
  [160, 20],
  [160, -98],
] as const;

const scene = levelScene('帮小明把自行车停规范', {
  park: picture('park', { y: -40 }),
  bay: picture('bicycle_box', { y: -350 }),
  marking: picture('bicycle_2', { y: -350 }, { slot: area({ width: 300, height: 60 }) }),
  bicycle: picture({ upright: 'bicycle_3', fallen: 'bicycle_1' }, { x: -10, y: -170, life: 'sway' }),
  warden: picture(
    { strict: 'warden', whistling: 'wardenWhistling', pleased: 'wardenPleased' },
    { x: 150, y: 15, life: 'breathe' },
  ),
  remark: picture({ order: 'order', objection: 'objection', approval: 'approval' }, { x: 100, y: 245 }),
  boy: picture(
    { puzzled: 'boy', shaken: 'boyShaken', proud: 'boyProud', parked: 'boyParked' },
    { x: -135, y: 20, life: 'breathe' },
  ),
  boast: picture('boast', { x: -140, y: 205, active: false }),
  alsoParked: picture('alsoParked', { x: -110, y: -65, active: false }),
});

/**
 * "Help Xiao Ming park his bicycle properly." Shake the phone until it falls over, then drag it into the bay: the
 * bicycle that is painted there lies flat too.
 */
export class LevelKa9_31 extends KaLevel.on(scene) {
  openTouch() {
    const { marking, slot, warden, remark, boy, boast, alsoParked, bicycle } = this;
    this.tilt(shaken({ progress: () => bicycle.runIfIdle(wobble(1)) }), () => {
      bicycle.picture = 'fallen';
      bicycle.life = undefined;
      bicycle.outline = LYING;
      bicycle.exact = true;
      this.react(boy, 'shaken');
    });
    this.touch(boy, () => this.showBriefly(boast));
    this.touch(warden, () => this.react(warden, 'whistling'));
    this.drag(bicycle, {
      // Its box is empty above the fallen bicycle, and would still reach the bay from below.
      fits: () => bicycle.picture === 'fallen' && outlinesMeet(bicycle, slot),
      hit: () => {
        this.right(marking, 2.8);
        // The fallen bicycle is drawn in the lower half of its box.
        this.put(bicycle, { x: marking.x, y: marking.y + 45 });
        warden.picture = 'pleased';
        remark.picture = 'approval';
        // Whatever lies flat is parked properly.
        boy.run('proud', bob(3), 'parked', place(BESIDE_BAY));
        alsoParked.run(wait(0.9), show());
      },
      missed: () => {
        if (meet(bicycle, slot)) {
          this.react(warden, 'whistling');
          this.react(remark, 'objection');
        } else if (bicycle.picture === 'upright') this.showBriefly(boast);
      },
    });
  }
}
