import {
  bob,
  digits,
  eased,
  FirstLevel,
  hide,
  label,
  levelScene,
  moveTo,
  picture,
  place,
  set,
  squash,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('这张纸最多能对折几次？', {
  classroom: picture('classroom', { y: 88 }),
  boy: picture(
    { ready: 'boy', straining: 'boyStraining', proud: 'boyProud', sprung: 'boySprung' },
    { y: 92, life: 'breathe' },
  ),
  desk: picture('desk', { y: -124 }),
  paper: picture(
    {
      folds0: 'paper',
      folds1: 'paper1',
      folds2: 'paper2',
      folds3: 'paper3',
      folds4: 'paper4',
      folds5: 'paper5',
      folds6: 'paper6',
      folds7: 'paper7',
      folds8: 'paper8',
      spring: 'paperSpring',
    },
    { y: -66 },
  ),
  count: picture('count', { x: 165, y: 216, active: false }, { number: label('1', { y: 8, fontSize: 44 }) }),
  sigh: picture('sigh', { x: 150, y: 216, active: false }),
  input: digits({ y: -366 }),
});

const MOST_FOLDS = 8;
/** Where the paper stands once it has sprung open, and where the boy sits on it. */
const SPRUNG = { paper: { x: 0, y: -14 }, boy: { x: 0, y: 212 } };

/**
 * "How often can a sheet of paper be folded in half?" 8 times: each touch folds it once more, until it gives no more.
 * Then it has had enough: it springs open, with the boy on top.
 */
export class Level2_13 extends FirstLevel.on(scene) {
  openTouch() {
    const { boy, paper, count, number, sigh, input } = this;
    let folds = 0;
    const showFolds = (made: number) => {
      folds = made;
      paper.picture = `folds${made}` as typeof paper.picture;
      number.text = String(made);
      count.active = made > 0;
    };
    this.touch(paper, { on: 'lift', when: () => !paper.busy }, () => {
      if (folds < MOST_FOLDS) {
        showFolds(folds + 1);
        return;
      }
      this.react(boy, 'straining');
      count.active = false;
      this.showBriefly(sigh);
      paper.run(wobble(3), wait(0.6), () => {
        if (!this.gameOver) showFolds(0);
      });
    });
    this.answer(input, MOST_FOLDS, {
      delay: 2.4,
      solved: () => {
        showFolds(MOST_FOLDS);
        boy.run('proud', bob(), wait(0.3), 'sprung', set({ z: 1 }), eased(moveTo(SPRUNG.boy, 0.3), 'out'));
        paper.run(wait(0.9), 'spring', place(SPRUNG.paper), squash());
        count.run(wait(0.9), hide());
      },
      missed: () => this.react(boy, 'straining'),
    });
  }
}
