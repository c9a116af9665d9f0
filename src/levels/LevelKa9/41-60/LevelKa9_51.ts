import { eased, KaLevel, levelScene, mask, moveBy, picture, show, together, turnBy, wait, wobble } from '#kit';

/** How far the chocolate slides out of the rim of the helmet, and how much lower the astronaut's mouth is, in units. */
const SLIDE = 100;
const TO_MOUTH = 136;
/** How far the chocolate drifts away from his mouth, in units. */
const ADRIFT = { x: 58, y: 70 };

const scene = levelScene('宇航员饿坏了，给他找点吃的', {
  moon: picture('moon', { y: -40 }),
  astronaut: picture(
    {
      hungry: 'astronaut',
      sick: 'astronautSick',
      toothache: 'astronautToothache',
      surprised: 'astronautSurprised',
      glad: 'astronautGlad',
    },
    { y: -40, springy: false },
  ),
  visor: mask({ y: 125, radius: 100 }, { chocolate: picture('spear_chocolate', { y: 150 }) }),
  knob: picture({ up: 'button', down: 'buttonDown' }, { y: -75 }),
  spear: picture('spear_1', { x: 190, y: -120 }),
  book: picture('book', { x: -180, y: -190 }),
  ball: picture('ball', { x: -130, y: -355 }),
  diamond: picture('diamond', { x: 10, y: -380 }),
  socks: picture('socks', { x: 145, y: -360 }),
  remark: picture({ none: null, spear: 'tough', book: 'paper', diamond: 'hard', socks: 'salty', ball: 'rubbery' }),
  order: picture('order', { x: -60, y: 300, active: false }),
});

/**
 * "The astronaut is starving. Find him something to eat." Press the knife and fork on his chest, and a chocolate slides
 * out of the rim of his helmet. What lies round him only looks tasty.
 */
export class LevelKa9_51 extends KaLevel.on(scene) {
  openTouch() {
    const { chocolate, knob, astronaut, spear, book, ball, diamond, socks, remark, order } = this;
    let pressed = false;
    const inedibles = [
      { thing: spear, name: 'spear', at: { x: 140, y: 70 } },
      { thing: book, name: 'book', at: { x: -140, y: -80 } },
      { thing: ball, name: 'ball', at: { x: -130, y: -240 } },
      { thing: diamond, name: 'diamond', at: { x: 10, y: -290 } },
      { thing: socks, name: 'socks', at: { x: 130, y: -250 } },
    ] as const;
    for (const { thing, name, at } of inedibles) {
      this.drag(thing, {
        when: () => !pressed,
        missed: () => {
          this.react(astronaut, thing === socks ? 'sick' : 'toothache');
          remark.position = at;
          this.react(remark, name);
          thing.runIfIdle(wobble(2, 5));
        },
      });
    }
    this.touch(astronaut, { when: () => !pressed }, () => this.react(astronaut, 'surprised', 1));
    this.touch(knob, { when: () => !pressed }, () => {
      pressed = true;
      knob.picture = 'down';
      astronaut.picture = 'surprised';
      chocolate.run(moveBy({ y: -SLIDE }, 0.5), () => {
        this.right(astronaut, 2.8);
        // Without weight, it floats past his mouth, and he has to snap after it.
        chocolate.run(
          moveBy({ y: -TO_MOUTH }, 0.4),
          together(eased(moveBy(ADRIFT, 0.9), 'out'), turnBy(180, 0.9)),
          moveBy({ x: -ADRIFT.x - 14, y: -ADRIFT.y - 16 }, 0.15),
        );
        astronaut.run(wait(1.45), 'glad');
        order.run(wait(1.45), show());
      });
    });
  }
}
