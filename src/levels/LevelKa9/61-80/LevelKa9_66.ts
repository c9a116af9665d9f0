import {
  area,
  bob,
  hide,
  hopTo,
  isTap,
  KaLevel,
  levelScene,
  picture,
  place,
  show,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('只拿走一笔，让等式成立', {
  clearing: picture('clearing', { y: -40 }),
  equation: picture('equation', { y: 110 }),
  bar: picture('symbol_1', { x: -112, y: 110 }),
  owl: picture(
    { stern: 'owl', ruffled: 'owlRuffled', pleased: 'owlPleased', horned: 'owlHorned' },
    { x: 90, y: -205, life: 'breathe' },
  ),
  mouse: picture({ pondering: 'mouse', dizzy: 'mouseDizzy', glad: 'mouseGlad' }, { x: -135, y: -330, life: 'breathe' }),
  upright: picture({ chalk: 'symbol_2', stick: 'chalkStick' }, { x: -112, y: 110 }),
  // A finger on the bar must not carry off the upright.
  barEnds: [-134, -90].map((x) => area({ x, y: 110, width: 16, height: 20 })),
  quip: picture(
    {
      none: null,
      tooLittle: 'tooLittle',
      nothing: 'nothing',
      onlyTapped: 'onlyTapped',
      stillThere: 'stillThere',
      meToo: 'meToo',
    },
    { x: 70, y: -58 },
  ),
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
    const { equation, barEnds, owl, mouse, quip, upright, praise, boast } = this;
    const despair = () => {
      this.react(owl, 'ruffled');
      this.react(mouse, 'dizzy');
      owl.runIfIdle(bob(2, 40));
      mouse.runIfIdle(wobble(3));
    };

    this.touch([owl, mouse], despair);
    this.decoy([equation, ...barEnds], (touch) => {
      // Without the last one, a plus sign is left with nothing to add.
      const isLastOne = Math.abs(touch.x - LAST_ONE_X) < 25;
      this.react(quip, isLastOne ? 'nothing' : 'tooLittle', 2.5);
      despair();
    });
    this.drag(upright, {
      from: equation,
      missed: ({ event }) => {
        despair();
        // Untouched, or out of the plus sign but still among the numbers.
        this.react(quip, isTap(event) ? 'onlyTapped' : 'stillThere', 2.5);
      },
      hit: (touch) => {
        this.right(touch, 3.2);
        upright.run('stick', together(hopTo(ON_THE_MOUSE, 0.5, { height: 60 }), turnTo(360, 0.5)));
        mouse.picture = 'glad';
        boast.run(wait(0.5), show());
        praise.run(show(), wait(1.7), hide());
        // The teacher wants a horn too, and has more chalk.
        owl.run('pleased', wait(1.7), 'horned', bob(2, 24));
        quip.run(wait(1.7), 'meToo', place({ x: 30, y: 2 }));
      },
    });
  }
}
