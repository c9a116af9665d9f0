import {
  area,
  fingersOn,
  isTap,
  KaLevel,
  levelScene,
  moveTo,
  type Point,
  picture,
  set,
  show,
  squash,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('正方形装瘦躲起来，快把它找出来', {
  playground: picture('playground', { y: -40 }),
  grass: area({ y: -270, width: 290, height: 360 }),
  slim: picture(
    { whistling: 'graphics_3', gasping: 'squareGasping', tickled: 'squareTickled', found: 'squareFound' },
    { y: -275, life: 'breathe' },
  ),
  impostor: picture({ proud: 'impostor', exposed: 'impostorExposed' }, { y: 60, life: 'breathe' }),
  disc: picture(
    { calm: 'graphics_1', giggling: 'discGiggling', relaxed: 'discRelaxed' },
    { x: -168, y: 60, life: 'breathe' },
  ),
  triangle: picture({ calm: 'graphics_2', giggling: 'triangleGiggling' }, { x: 166, y: 60, life: 'breathe' }),
  notHere: picture('notHere', { y: 205, active: false }),
  meToo: picture('meToo', { x: -147, y: 205, active: false }),
  fiveCorners: picture('fiveCorners', { y: 205, active: false }),
  oblong: picture('oblong', { y: -85, active: false }),
});

/** The shape's width grows by this share for each unit by which two fingers go apart. */
const GROWTH = 1 / 250;
/** The narrowest that the shape can be made, and the width at which it is a square, as shares of its first width. */
const SCALE = { narrowest: 0.5, square: 1.3 };

/**
 * "The square makes itself slim to hide. Find it." Spread two fingers on the rectangle: it is the square, holding its
 * breath. The pink one with the bow only looks like a square: under its bow a corner is missing. Nobody stands behind
 * the disc or the triangle. Let go too early, and it gasps for air.
 */
export class LevelKa5_121 extends KaLevel.on(scene) {
  openTouch() {
    const { grass, slim, disc, triangle, impostor, notHere, meToo, fiveCorners, oblong } = this;
    this.drag([disc, triangle], {
      missed: (_touch, shape) => {
        this.react(shape, 'giggling');
        shape.runIfIdle(wobble(2, 6));
        this.showBriefly(notHere);
      },
    });

    this.drag(impostor, {
      miss: 'home',
      missed: () => {
        this.react(impostor, 'exposed', 2.5);
        impostor.runIfIdle(wobble(2, 6));
        notHere.active = false;
        this.showBriefly(fiveCorners, 2.5);
        // Somebody finds that so funny that it can hardly hold its breath.
        this.react(slim, 'gasping', 2.5);
      },
    });

    const find = (at: Point) => {
      this.right(at, 2.4);
      slim.picture = 'found';
      slim.scaleX = 1;
      this.sendHome(slim, 0.2);
      for (const shape of [slim, triangle, impostor]) shape.life = 'hop';
      // Somebody else has been holding in its belly all the time.
      disc.run('giggling', wait(0.9), 'relaxed', moveTo({ x: -116, y: 45 }, 0.15), squash());
      impostor.run('exposed', wait(0.9), set({ z: 1 }), moveTo({ x: 32, y: 60 }, 0.15));
      triangle.picture = 'giggling';
      meToo.run(wait(0.9), show());
    };
    let hadTwo = false;
    this.touch(grass, 'move', (touch) => {
      const [finger, other] = touch.event.fingers;
      if (!finger || !other) {
        slim.position = { x: slim.x + touch.step.x, y: slim.y + touch.step.y };
        return;
      }
      hadTwo = true;
      const apart = touch.step.x * Math.sign(finger.point.x - other.point.x);
      slim.scaleX = Math.max(SCALE.narrowest, slim.scaleX + apart * GROWTH);
      if (slim.scaleX >= SCALE.square) find(touch);
    });
    this.touch(grass, 'lift', (touch) => {
      // The lifting finger still counts.
      if (fingersOn(grass) > 1) return;
      this.reject(touch, slim);
      // A single finger has only tickled its belly.
      const tickled = !hadTwo && !isTap(touch.event);
      this.react(slim, tickled ? 'tickled' : 'gasping', 0.8);
      if (tickled) slim.runIfIdle(wobble(2, 5));
      else if (isTap(touch.event)) this.showBriefly(oblong);
      hadTwo = false;
    });
    this.touch(grass, 'taken', () => {
      this.sendHome(slim);
      hadTwo = false;
    });
  }
}
