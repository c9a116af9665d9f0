import {
  fingersOn,
  hide,
  hopTo,
  Ka1Level,
  layer,
  levelScene,
  moveTo,
  picture,
  scaleTo,
  set,
  show,
  together,
  wait,
} from '#kit';

const scene = levelScene('箱子下面有什么？', {
  farm: picture('farm', { y: -40 }),
  farmer: picture(
    { curious: 'farmer', shocked: 'farmerShocked', happy: 'farmerHappy' },
    { x: -162, y: -284, life: 'breathe' },
  ),
  yard: layer(
    {
      eggs: picture({ whole: 'eggs_3', broken: 'eggs_2', hatching: 'eggsUnderHen' }, { y: 16 }),
      hen: picture('hen', { x: 10, y: 130, active: false }),
      crate: picture('box', { y: 50, springy: false }),
    },
    { x: 78, y: -290 },
  ),
  roof: picture('roof', { x: 40, y: -88, active: false }),
  warning: picture('warning', { x: -82, y: -100, active: false }),
});

/** How high the crate can be lifted with one finger, and with two. */
const LIMIT = { one: 80, two: 500 };
/** The height to which it falls back, and the one above which it is safely off the eggs. */
const GROUND = 50;
const CLEAR = 100;

/**
 * "What is under the crate?" Lift it with two fingers, one at each rope: it is too heavy for one, and drops. It was the
 * roof of a hen.
 */
export class LevelKa4_5 extends Ka1Level.on(scene) {
  openTouch() {
    const { farmer, eggs, hen, crate, roof, warning } = this;
    this.oneChance();
    this.touch(farmer, () => this.react(farmer, 'shocked'));
    this.drag(crate, {
      axis: 'y',
      when: () => !crate.busy,
      within: ({ y }) => y > 0 && y < (fingersOn(crate) > 1 ? LIMIT.two : LIMIT.one),
      picked: () => this.play('click'),
      blocked: () => {
        if (crate.y > GROUND) this.showBriefly(warning);
      },
      miss: 'stay',
      tap: 'nothing',
    });
    // The first finger that lets go decides, whichever it is.
    this.touch(crate, { on: 'lift', silent: true, when: () => !crate.busy }, (touch) => {
      if (crate.y <= CLEAR) {
        crate.run(hopTo({ y: GROUND }, 0.5, { height: 15 }), () => {
          eggs.picture = 'broken';
          farmer.picture = 'shocked';
          // Not at the finger: one that rested while the other lifted would count for nothing.
          this.wrong(crate, 1.5);
        });
        return;
      }
      this.right(touch, 3.4);
      crate.run(moveTo({ y: 330 }, 0.4), set({ z: -1 }), together(moveTo({ x: 10, y: 140 }, 0.5), scaleTo(0.88, 0.5)));
      // She looks over the crate, and comes down on her eggs.
      hen.run(wait(0.9), set({ z: -2, active: true }), moveTo({ y: 296 }, 0.35), wait(0.3), set({ z: 1 }));
      hen.run(wait(1.55), hopTo(eggs, 0.4, { height: 60 }), hide());
      eggs.run(wait(1.95), 'hatching');
      farmer.run('happy', wait(1.95), 'shocked');
      roof.run(wait(1.95), show());
    });
  }
}
