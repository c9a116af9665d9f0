import { bob, KaLevel, levelScene, mask, moveBy, picture, wobble } from '#kit';

/** How far the chocolate slides out of the ship, in units. */
const SLIDE = 100;

const scene = levelScene('宇航员饿坏了，给他找点吃的', {
  moon: picture('moon', { y: -40 }),
  ray: picture('ray', { y: 125, active: false, life: 'flicker' }),
  hatch: mask({ y: 130, width: 200, height: 160 }, { chocolate: picture('spear_chocolate', { y: 95, anchorY: 0.05 }) }),
  ship: picture('ship', { y: 275 }, { knob: picture({ up: 'button', down: 'buttonDown' }, { x: 118, y: -22 }) }),
  astronaut: picture(
    { hungry: 'astronaut', sick: 'astronautSick', toothache: 'astronautToothache', glad: 'astronautGlad' },
    { y: -90, life: 'breathe' },
  ),
  remark: picture(
    { none: null, tough: 'tough', paper: 'paper', hard: 'hard', salty: 'salty', rubbery: 'rubbery' },
    { x: -70, y: 130 },
  ),
  spear: picture('spear_1', { x: 190, y: -130 }),
  book: picture('book', { x: -175, y: -190 }),
  ball: picture('ball', { x: -155, y: -350 }),
  diamond: picture('diamond', { x: 5, y: -372 }),
  socks: picture('socks', { x: 160, y: -360 }),
});

/**
 * "The astronaut is starving. Find him something to eat." Press the little button on his ship, and out comes chocolate.
 * What lies round him only looks tasty.
 */
export class LevelKa9_51 extends KaLevel.on(scene) {
  openTouch() {
    const { ray, chocolate, ship, knob, astronaut, remark, spear, book, ball, diamond, socks } = this;
    let pressed = false;
    const inedibles = [
      { thing: spear, verdict: 'tough' },
      { thing: book, verdict: 'paper' },
      { thing: ball, verdict: 'rubbery' },
      { thing: diamond, verdict: 'hard' },
      { thing: socks, verdict: 'salty' },
    ] as const;
    for (const { thing, verdict } of inedibles) {
      this.drag(thing, {
        when: () => !pressed,
        miss: (touch) => {
          this.reject(touch, thing);
          this.react(astronaut, thing === socks ? 'sick' : 'toothache');
          this.react(remark, verdict);
          astronaut.runIfIdle(wobble(2, 5));
        },
      });
    }
    this.touch(ship, { when: () => !pressed }, () => ship.runIfIdle(wobble(1, 2)));
    this.touch(knob, { when: () => !pressed }, () => {
      pressed = true;
      knob.picture = 'down';
      ray.active = true;
      chocolate.run(moveBy({ y: -SLIDE }, 0.5), () => {
        this.right(chocolate);
        astronaut.picture = 'glad';
        astronaut.run(bob(2, 30));
      });
    });
  }
}
