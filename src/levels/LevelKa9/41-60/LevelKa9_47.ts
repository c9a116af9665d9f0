import {
  bob,
  hopTo,
  KaLevel,
  levelScene,
  type Motion,
  moveTo,
  on,
  picture,
  scaleTo,
  shaken,
  show,
  together,
  wait,
  wobble,
} from '#kit';

/** Where the heap of meat lands: in the boy's bowl. */
const BOWL = { x: -35, y: -222 };
/** Where the cook's hat lands: on the boy's head. */
const NEW_CHEF = { x: -148, y: -66 };
/** The pull to a side or to the top from which the phone counts as turned, in g. */
const TURNED = 0.5;

/** The cook with the heap on his ladle, down to the tub that stands before him. */
const COOK = [
  [-52, 261],
  [187, 261],
  [187, -120],
  [-12, -120],
  [-62, -100],
  [-187, -70],
  [-187, 20],
  [-100, 160],
  [-62, 170],
] as const;

/** The boy with his bowl, without the floor below it. */
const BOY = [
  [-143, 288],
  [40, 288],
  [60, 175],
  [144, 175],
  [144, 80],
  [30, 40],
  [20, -51],
  [-143, -51],
] as const;

const scene = levelScene('怎样让勺里的肉全掉进碗里？', {
  canteen: picture('canteen', { y: -40 }),
  cook: picture(
    { steady: 'aunt_1', proud: 'cookProud', shaken: 'aunt_2' },
    { x: 62, y: -40, life: 'breathe', outline: COOK, exact: true },
  ),
  servery: picture('servery', { x: 142, y: -235 }),
  boy: picture(
    { hoping: 'boy_1', drooling: 'boyDrooling', served: 'boy_2' },
    { x: -110, y: -370, anchorY: 0.15, life: 'breathe', outline: BOY, exact: true },
  ),
  meat: picture('meat', { x: -49, y: -50, anchorY: 0, life: 'sway' }),
  remark: picture({ boast: 'dialect', oops: 'text_1' }, { x: 95, y: 262 }),
  hat: picture('hat', { x: 158, y: 129, active: false }),
  echo: picture('text_2', { x: -115, y: 105, active: false }),
});

/**
 * "How does all the meat get from the ladle into the bowl?" Shake the phone: then even the cook's steady paw shakes.
 */
export class LevelKa9_47 extends KaLevel.on(scene) {
  openTouch() {
    const { cook, servery, boy, meat, remark, hat, echo } = this;
    const teeter = () => meat.runIfIdle(wobble(2, 12));
    this.decoy([cook, servery], () => {
      this.react(cook, 'proud');
      teeter();
    });
    this.decoy(boy, () => {
      this.react(boy, 'drooling');
      boy.runIfIdle(bob(2, 30));
      teeter();
    });
    const jolt = () => {
      teeter();
      cook.runIfIdle(wobble(1, 3));
    };
    this.tilt(shaken({ progress: jolt }), () => {
      this.right(boy, 3.5);
      cook.picture = 'shaken';
      boy.picture = 'served';
      meat.run(hopTo(BOWL, 0.5, { height: 110 }));
      remark.run('oops', wait(0.8), moveTo({ y: 200 }, 0.2));
      // The cook shakes so much that his hat comes off, and makes the boy the chef.
      const flight = together(hopTo(NEW_CHEF, 0.6, { height: 60 }), scaleTo(0.85, 0.6));
      hat.run(show(), wobble(2, 8), flight, on(echo, show()));
    });
  }

  /** A phone that is turned makes the heap of meat lean, and the cook proud of his steady paw. */
  override onAccelerometerChange(reading: Motion) {
    super.onAccelerometerChange(reading);
    if (this.gameOver || (Math.abs(reading.x) < TURNED && reading.y < TURNED)) return;
    this.react(this.cook, 'proud');
    this.meat.runIfIdle(wobble(2, 12));
  }
}
