import { hopTo, KaLevel, layer, levelScene, mask, moveBy, picture, scaleTo, together, wobble } from '#kit';

/** How far the chocolate slides out of the ship, in units. */
const SLIDE = 100;
/** Where the chocolate ends: in the astronaut's hands. */
const HANDS = { x: -10, y: -215 };

const scene = levelScene('宇航员饿坏了，给他找点吃的', {
  moon: picture('moon', { y: -40 }),
  ray: picture('ray', { y: 125, active: false, life: 'flicker' }),
  hatch: mask({ y: 130, width: 200, height: 160 }, { chocolate: picture('spear_chocolate', { y: 95, anchorY: 0.05 }) }),
  ship: picture('ship', { y: 275 }, { knob: picture({ up: 'button', down: 'buttonDown' }, { x: 118, y: -22 }) }),
  astronaut: picture(
    {
      hungry: 'astronaut',
      sick: 'astronautSick',
      toothache: 'astronautToothache',
      glad: 'astronautGlad',
      stumped: 'astronautStumped',
    },
    { y: -90, life: 'breathe' },
  ),
  hands: layer({}),
  remark: picture(
    { none: null, tough: 'tough', paper: 'paper', hard: 'hard', salty: 'salty', rubbery: 'rubbery', helmet: 'helmet' },
    { x: -70, y: 130 },
  ),
  spear: picture('spear_1', { x: 190, y: -95 }),
  book: picture('book', { x: -178, y: -115 }),
  ball: picture('ball', { x: -140, y: -335 }),
  diamond: picture('diamond', { x: 5, y: -350 }),
  socks: picture('socks', { x: 145, y: -345 }),
});

/**
 * "The astronaut is starving. Find him something to eat." Press the ship's lamp with the knife and fork, and out
 * comes chocolate. What lies round him only looks tasty.
 */
export class LevelKa9_51 extends KaLevel.on(scene) {
  openTouch() {
    const { ray, chocolate, ship, knob, astronaut, hands, remark, spear, book, ball, diamond, socks } = this;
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
        missed: () => {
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
        hands.adopt(chocolate);
        chocolate.run(together(hopTo(HANDS, 0.5, { height: 90 }), scaleTo(1.3, 0.5)), () => {
          ray.active = false;
          astronaut.picture = 'stumped';
          astronaut.run(wobble(1, 3));
          remark.picture = 'helmet';
        });
      });
    });
  }
}
