import {
  area,
  counter,
  INK,
  KaLevel,
  levelScene,
  markFound,
  picture,
  place,
  scaleTo,
  set,
  show,
  wait,
  wobble,
} from '#kit';

const HALF = '半';

const scene = levelScene('', {
  question: picture('title_1', { y: 428 }),
  tableTop: picture('tableTop', { y: 75 }),
  eater: picture(
    { chewing: 'eater', unmoved: 'eaterUnmoved', sick: 'eaterSick', sorry: 'eaterSorry' },
    { x: -115, y: 45, life: 'breathe' },
  ),
  plate: picture('plate', { x: 100, y: -172 }),
  apple: picture('apple', { x: 105, y: -72, life: 'breathe' }),
  worm: picture({ cheeky: 'worm', angry: 'wormAngry' }, { x: 153, y: -112, anchorY: 0, scale: 0, life: 'sway' }),
  remark: picture({ none: null, shrug: 'shrug', tooHard: 'tooHard', gulp: 'gulp' }, { x: 10, y: 255 }),
  comfort: picture({ comfort: 'comfort', homeless: 'homeless' }, { x: 135, y: 100, active: false }),
  halfWord: picture('title_2', { x: 86, y: 451 }),
  worms: counter(),
  number: area({ y: -330, width: 220, height: 90 }),
});

/**
 * "Half-way through an apple, how many worms are the worst to find?" Half a worm: tap "半" in the question, and it
 * stands in the counter.
 */
export class LevelKa9_101 extends KaLevel.on(scene) {
  openTouch() {
    const { eater, apple, worm, remark, comfort, halfWord, worms, number } = this;
    halfWord.tint = INK;
    this.touch(halfWord, () => {
      markFound(halfWord);
      worms.value = HALF;
    });
    this.touch(eater, 'lift', () => this.react(eater, 'unmoved', 1));
    this.touch(number, 'lift', () => this.react(remark, 'tooHard'));
    this.touch(apple, () => apple.runIfIdle(wobble()));
    this.answer(worms, HALF, {
      delay: 3.2,
      solved: () => {
        eater.run('sick', set({ life: 'shiver' }), wait(1.9), 'sorry');
        remark.run('gulp', wait(1.9), 'none');
        worm.run(scaleTo(1, 0.3), wait(1.6), 'angry', scaleTo(1.35, 0.2));
        comfort.run(wait(0.7), show(), wait(1.2), 'homeless', place({ x: 100, y: 125 }));
      },
      missed: () => {
        this.react(eater, 'unmoved');
        this.react(remark, 'shrug');
        eater.runIfIdle(wobble(1));
      },
    });
  }
}
