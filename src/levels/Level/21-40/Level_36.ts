import {
  area,
  distance,
  FirstLevel,
  held,
  levelScene,
  meet,
  moveTo,
  picture,
  show,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('小狗的鸡腿被叼走了，帮它拿回来', {
  savannah: picture('savannah', { y: -40 }),
  crocodile: picture(
    {
      watching: 'crocodile_body',
      blind: 'crocodileBlind',
      crying: 'crocodileCrying',
      baffled: 'crocodileBaffled',
      bite1: 'crocodile_mouth_1',
      bite2: 'crocodile_mouth_2',
      bite3: 'crocodile_mouth_3',
      bite4: 'crocodile_mouth_4',
    },
    { x: 25, y: -60, springy: false },
    {
      // Both jaws, from the tip of the snout to the corner of the mouth.
      crocodile_mouth: area({ x: -123, y: 17, width: 196, height: 176 }),
      crocodile_eye: area({ x: -22, y: 38, width: 150, height: 100 }),
    },
  ),
  dog: picture({ worried: 'dog', glad: 'dogGlad' }, { x: -130, y: -320, life: 'breathe' }),
  // A finger on the snout above it means the crocodile.
  chicken_leg: picture('chicken_leg', { x: -160, y: -40, emptyCorners: { upperRight: [100, 50] } }),
  squeak: picture('squeak', { x: 55, y: -262, active: false }),
  sees: picture('sees', { x: 40, y: 120, active: false }),
});

/** The crocodile's speed, in units a second. */
const LUNGE = 1136;
/** Seconds for which each look of the snapping jaws stays. */
const SNAP = 0.15;

/**
 * "The crocodile has taken the puppy's drumstick: get it back." Cover its eyes with one finger, and take the drumstick
 * out of its jaws with another. It is the puppy's squeaky toy.
 */
export class Level_36 extends FirstLevel.on(scene) {
  openTouch() {
    const { crocodile, crocodile_mouth, crocodile_eye, chicken_leg, dog, sees, squeak } = this;
    const reach = { x: crocodile.x - chicken_leg.x, y: crocodile.y - chicken_leg.y };
    let decided = false;
    const blind = () => held(crocodile_eye);
    const snap = () => {
      if (decided) return;
      decided = true;
      crocodile.picture = 'watching';
      sees.active = true;
      const target = { x: chicken_leg.x + reach.x, y: chicken_leg.y + reach.y };
      const eat = () => {
        chicken_leg.active = false;
        crocodile.flip(['bite1', 'bite2', 'bite3', 'bite4'], { fps: 1 / SNAP });
      };
      this.playOut(crocodile, moveTo(target, distance(crocodile, target) / LUNGE), eat, wait(4 * SNAP), () =>
        this.lose(),
      );
    };

    this.oneChance();
    wobbleAtTouch(dog);
    this.touch(crocodile, () => this.showBriefly(sees));
    this.touch(crocodile_eye, 'press', () => {
      crocodile.picture = 'blind';
    });
    this.touch(crocodile_eye, 'taken', () => {
      crocodile.picture = 'watching';
    });
    this.touch(crocodile_eye, 'move', (touch) => {
      if (!touch.over(crocodile_eye)) snap();
    });
    this.touch(crocodile_eye, 'lift', snap);

    this.touch(chicken_leg, 'press', () => blind() || snap());
    this.touch(chicken_leg, 'move', () => blind() || snap());
    this.drag(chicken_leg, {
      movable: blind,
      tap: 'drop',
      drop: () => {
        if (!blind() || meet(chicken_leg, crocodile_mouth)) return snap();
        decided = true;
        this.win(2.8);
        // Its tears were for a rubber drumstick.
        dog.picture = 'glad';
        this.put(chicken_leg, { x: -42, y: -362 }, 0.15);
        chicken_leg.run(wait(0.9), wobble());
        squeak.run(wait(0.9), show());
        crocodile.run('crying', wait(1.5), 'baffled');
      },
    });
  }
}
