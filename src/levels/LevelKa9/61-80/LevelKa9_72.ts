import { bob, counter, KaLevel, levelScene, picture, wait, wobble } from '#kit';

const scene = levelScene('这条毛毛虫一共有几条腿？', {
  pond: picture('pond', { y: 75 }),
  butterfly: picture('butterfly', { x: 150, y: 235, life: 'float' }),
  caterpillar: picture(
    {
      strolling: 'insect',
      tripping: 'insectTripping',
      standing: 'insectStanding',
      counted: 'insectCounted',
      untied: 'insectUntied',
    },
    { y: 5, life: 'breathe' },
  ),
  legCount: counter({ start: 10 }),
});

const LEGS = 18;

/** "How many legs has this caterpillar?" Answer 18: nine are on this side, and nine hide behind them on the other. */
export class LevelKa9_72 extends KaLevel.on(scene) {
  openTouch() {
    const { butterfly, caterpillar, legCount } = this;

    const trip = () => {
      this.react(caterpillar, 'tripping');
      caterpillar.runIfIdle(wobble(3, 5));
    };
    this.drag(butterfly, { tap: () => butterfly.runIfIdle(bob(2)), miss: 'stay' });
    this.touch(caterpillar, 'tap', trip);
    // Pulled at, it stands up and shows both rows of its shoes.
    this.touch(caterpillar, 'move', () => this.react(caterpillar, 'standing', 7));
    this.answer(legCount, LEGS, {
      delay: 2.4,
      solved: () => {
        // No sooner is the last shoe counted than the first comes undone.
        caterpillar.run('counted', bob(3), wait(0.3), 'untied');
      },
      missed: trip,
    });
  }
}
