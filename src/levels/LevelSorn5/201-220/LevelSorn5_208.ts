import { area, distance, levelScene, meet, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('年糕这么黏，怎么分成两块？', {
  restaurant: picture('restaurant', { y: -40 }),
  woman: picture(
    { waiting: 'girl1', drinking: 'girl2', hiccuping: 'girl3', glad: 'womanGlad' },
    { x: -70, y: 40, life: 'breathe' },
  ),
  mouth: area({ x: -70, y: 130, width: 280, height: 300 }),
  hiccup: picture('bubble', { x: 130, y: 225, active: false }),
  cat: picture({ waiting: 'cat', glad: 'catGlad' }, { x: 150, y: -20, life: 'breathe' }),
  table: picture('table', { y: -300 }),
  cakeGrip: area(
    { y: -175, width: 510, height: 190 },
    { cake: picture({ whole: 'cake1', stretched: 'cakeStretched', stringy: 'cakeStringy', halved: 'cake2' }) },
  ),
  lemonades: [-150, 0, 150].map((x) => picture('beer', { x, y: -350 })),
});

/** The distance between two fingers, in units, from which the cake hangs together by strings. */
const STRINGY = 150;

/**
 * "This rice cake is so sticky. How do you make two of it?" Pull it apart with two fingers: from one finger it only
 * stretches, and springs back, and
 * two draw long strings first. The third lemonade gives the woman hiccups.
 */
export class LevelSorn5_208 extends WriteLevel.on(scene) {
  openTouch() {
    const { woman, mouth, hiccup, cat, table, cakeGrip, cake, lemonades } = this;
    let drinking = false;
    let drunk = 0;
    const drink = () => {
      drinking = true;
      drunk += 1;
      woman.picture = 'drinking';
      this.after(0.8, () => {
        drinking = false;
        if (this.gameOver) return;
        hiccup.active = drunk === 3;
        woman.picture = drunk === 3 ? 'hiccuping' : 'waiting';
      });
    };

    this.clickError({ elementNode: table });
    this.clickError({ elementNode: woman, wrongCallback: () => woman.runIfIdle(wobble(2)) });
    this.clickError({ elementNode: cake, wrongCallback: () => cake.runIfIdle(wobble(2)) });
    this.clickTarget({
      elementNode: cakeGrip,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: ({ fingers: [one, other] }) => {
        const stringy = one && other && distance(one.point, other.point) > STRINGY;
        this.react(cake, stringy ? 'stringy' : 'stretched', 0.4);
      },
    });
    this.splitTarget({
      elementNode: cakeGrip,
      endCallback: () => {
        this.right(cake);
        cake.picture = 'halved';
        hiccup.active = false;
        woman.picture = 'glad';
        cat.picture = 'glad';
      },
    });
    for (const lemonade of lemonades)
      this.clickTarget({
        elementNode: lemonade,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => !drinking && meet(lemonade, mouth),
        endCallback: () => {
          lemonade.active = false;
          drink();
        },
      });
  }
}
