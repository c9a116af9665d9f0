import {
  bob,
  counter,
  KaLevel,
  layer,
  levelScene,
  moveTo,
  picture,
  place,
  scaleTo,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

/** The y of everything that sticks in the cake. */
const TOP = -12;

const scene = levelScene('一岁一根蜡烛，小寿星今年几岁？', {
  restaurant: picture('restaurant', { y: 75 }),
  child: picture(
    { waiting: 'child', pouting: 'childPouting', munching: 'childMunching', toothy: 'childToothy' },
    { x: -125, y: 100, life: 'breathe' },
  ),
  blueCandles: [-180, 60].map((x) =>
    picture({ lit: 'blueCandle', out: 'blownCandle' }, { x, y: TOP, life: 'breathe' }),
  ),
  greenCandles: [-60, 180].map((x) =>
    picture({ lit: 'greenCandle', out: 'blownGreenCandle' }, { x, y: TOP, life: 'breathe' }),
  ),
  blownCandle: picture('blownCandle', { x: -120, y: TOP }),
  wafers: [0, 120].map((x) => picture('wafer', { x, y: TOP, life: 'breathe' })),
  cake: picture('cake', { y: -135 }),
  tally: layer(
    {
      first: picture('count_1', { x: -180 }),
      second: picture('count_2', { x: -120 }),
      third: picture('count_3', { x: -60 }),
      fourth: picture('count_4', { x: 60 }),
      fifth: picture('count_5', { x: 180 }),
    },
    { y: -85, active: false },
  ),
  remark: picture({ none: null, older: 'older', younger: 'younger', teeth: 'teeth' }, { x: 95, y: 205 }),
  age: counter(),
});

const AGE = 5;
/** The x of the gap that the second wafer leaves, in which the rabbit's teeth can be seen. */
const GAP = 120;

/**
 * "One candle for each year. How old is the birthday child?" Answer 5: a candle that has gone out counts, and two
 * wafers with carrot tips on top do not. The rabbit wears those as front teeth.
 */
export class LevelKa8_144 extends KaLevel.on(scene) {
  openTouch() {
    const { child, blueCandles, greenCandles, blownCandle, wafers, cake, tally, remark, age } = this;
    // Whoever tries what sticks in the cake finds out that the child would eat some of it.
    this.touch(wafers, (_touch, wafer) => {
      wafer.runIfIdle(bob());
      this.react(child, 'munching', 1);
    });
    this.touch([...blueCandles, ...greenCandles, blownCandle, cake, child], (_touch, thing) => {
      if (thing !== cake) thing.runIfIdle(wobble(2, 4));
      this.react(child, 'pouting', 1);
    });
    this.answer(age, AGE, {
      delay: 2,
      solved: () => {
        tally.active = true;
        for (const candle of [...blueCandles, ...greenCandles]) candle.picture = 'out';
        for (const [i, wafer] of wafers.entries()) {
          wafer.life = undefined;
          wafer.run(together(moveTo({ x: GAP - 12 + 24 * i, y: 14 }, 0.5), turnTo(180, 0.5), scaleTo(0.75, 0.5)));
        }
        child.run('toothy', moveTo({ x: GAP }, 0.4), bob(2));
        remark.run(wait(0.6), place({ x: -105 }), 'teeth');
      },
      missed: () => {
        this.react(child, 'pouting');
        this.react(remark, Number(age.value) > AGE ? 'older' : 'younger');
        child.runIfIdle(wobble(2, 4));
      },
    });
  }
}
