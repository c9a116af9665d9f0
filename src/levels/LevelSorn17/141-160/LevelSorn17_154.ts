import { bob, counter, EarlySorn17Level, hide, levelScene, picture, place, pulse, show, turnBy, wait } from '#kit';

const scene = levelScene('算一算，问号是几？', {
  classroom: picture('classroom', { y: 60 }),
  board: picture({ full: 'icon', eaten: 'iconEaten' }, { y: 155 }),
  working: picture('working', { y: -2, active: false }),
  owl: picture(
    { sly: 'owl', dizzy: 'owlDizzy', chewing: 'owlChewing', full: 'owlFull' },
    { x: -160, y: -138, life: 'breathe' },
  ),
  remark: picture({ none: null, look: 'look', confession: 'confession', dismissed: 'dismissed' }, { x: 75, y: -105 }),
  result: counter(),
});

/** A pear is 3 and a cherry 2. */
const RESULT = 3 + 2 * 3;

/**
 * "Work it out: what is the question mark?" Answer 9: the last line has one cherry, not two, and × comes before +. The
 * owl ate the other, and doesn't stop at that.
 */
export class LevelSorn17_154 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { board, working, owl, remark, result } = this;
    this.touch(owl, { on: 'press', silent: true }, () => this.react(owl, 'chewing', 1));
    this.answer(result, RESULT, {
      delay: 3,
      solved: () => {
        // It can't stop at one cherry.
        working.run(show(), pulse(), hide());
        board.run(wait(1.2), 'eaten');
        owl.run('chewing', bob());
        owl.run(wait(1.2), 'full', place({ x: -136, y: -134 }), bob());
        remark.run('confession', wait(1.2), 'dismissed');
      },
      missed: () => {
        this.react(owl, 'dizzy');
        owl.run(turnBy(360, 0.5));
        this.react(remark, 'look');
      },
    });
  }
}
