import { bob, hopTo, KaLevel, levelScene, picture, together, turnTo, wobble } from '#kit';

const scene = levelScene('只拿走一笔，让等式成立', {
  clearing: picture('clearing', { y: -40 }),
  equation: picture({ whole: 'equation', robbed: 'equationRobbed' }, { y: 110 }),
  bar: picture('symbol_1', { x: -112, y: 110 }),
  owl: picture(
    { stern: 'owl', ruffled: 'owlRuffled', pleased: 'owlPleased', horned: 'owlHorned' },
    { x: 90, y: -205, life: 'breathe' },
  ),
  mouse: picture({ pondering: 'mouse', dizzy: 'mouseDizzy', glad: 'mouseGlad' }, { x: -135, y: -330, life: 'breathe' }),
  upright: picture({ chalk: 'symbol_2', stick: 'chalkStick' }, { x: -112, y: 110 }),
  quip: picture({ none: null, tooLittle: 'tooLittle', nothing: 'nothing', meToo: 'meToo' }, { x: 70, y: -58 }),
  praise: picture('praise', { x: 30, y: 12, active: false }),
  boast: picture('boast', { x: -142, y: -160, active: false }),
});

/** The x of the last one, which has a plus sign before it. */
const LAST_ONE_X = 70;

/** On the mouse's forehead, where the stroke looks like a horn. */
const ON_THE_MOUSE = { x: -160, y: -246 };

/**
 * "Take one stroke away to make the equation true." Drag the upright out of the first plus sign: 11 - 4 + 1 = 8. The
 * three ones look more like single strokes, but none of them helps. The mouse wears the stroke as a unicorn's horn.
 */
export class LevelKa9_66 extends KaLevel.on(scene) {
  openTouch() {
    const { equation, owl, mouse, quip, upright, praise, boast } = this;

    this.decoy(equation, (touch) => {
      // Without the last one, a plus sign is left with nothing to add.
      const isLastOne = Math.abs(touch.x - LAST_ONE_X) < 25;
      this.react(quip, isLastOne ? 'nothing' : 'tooLittle', 2.5);
      this.react(owl, 'ruffled');
      this.react(mouse, 'dizzy');
      owl.runIfIdle(bob(2, 40));
      mouse.runIfIdle(wobble(3));
    });
    this.drag(upright, {
      // Whoever has chosen this stroke is right, wherever it goes.
      drop: (touch) => {
        this.right(touch, 3.2);
        owl.picture = 'pleased';
        mouse.picture = 'glad';
        praise.active = true;
        upright.picture = 'stick';
        upright.run(together(hopTo(ON_THE_MOUSE, 0.5, { height: 60 }), turnTo(360, 0.5)), () => {
          boast.active = true;
          // The teacher wants one too, and takes the first stroke at hand.
          this.after(1.2, () => {
            equation.picture = 'robbed';
            praise.active = false;
            owl.picture = 'horned';
            owl.run(bob(2, 24));
            quip.picture = 'meToo';
            quip.position = { x: 30, y: 8 };
          });
        });
      },
    });
  }
}
