import { held, hopTo, levelScene, meetAlone, picture, pulse, Sorn13Level, show, stir, wait } from '#kit';

const scene = levelScene('打破校运会的跳远纪录', {
  playground: picture('playground', { y: -40 }),
  brand: picture('brand', { x: 110, y: 110 }),
  judge: picture(
    { watching: 'judge', doubting: 'judgeDoubting', shrugging: 'judgeShrugging', cheering: 'judgeCheering' },
    { x: -110, y: 40, life: 'breathe' },
  ),
  record: picture('brandText', { x: 110, y: 145 }),
  mark: picture({ short: 'disText', beaten: 'newRecord' }, { x: 72, y: -388 }),
  boy: picture(
    { standing: 'boy1', step1: 'boy2', step2: 'boy3', step3: 'boy5', cheering: 'boyCheering', crowned: 'boyCrowned' },
    { x: -180, y: -170, life: 'breathe' },
  ),
  frog: picture('frog', { x: -190, y: -300, active: false }),
});

/** Where every jump ends: at the mark that says 3 m. */
const LANDING_X = 72;
/** Where the frog lands. */
const ON_HIS_HEAD = { x: LANDING_X, y: -20 };

/**
 * "Break the school's long-jump record." Swap the 6 m on the sign with the 3 m in the sand, and tap to jump. Then a
 * frog jumps just as far, onto his head.
 */
export class LevelSorn13_52 extends Sorn13Level.on(scene) {
  openTouch() {
    const { judge, record, mark, boy, frog } = this;
    let swapped = false;
    let jumping = false;
    const land = () => {
      boy.picture = 'standing';
      if (swapped) {
        this.right(boy, 2.4);
        boy.run('cheering', wait(1.4), 'crowned');
        frog.run(wait(0.6), show(), hopTo(ON_HIS_HEAD, 0.8, { height: 170 }));
        judge.picture = 'cheering';
        mark.run('beaten', pulse());
        return;
      }
      this.wrong(boy);
      this.react(judge, 'shrugging');
      this.after(0.3, () => {
        boy.position = boy.startPos;
        jumping = false;
      });
    };

    stir(boy);
    this.drag([record, mark], {
      oneFinger: true,
      tap: 'nothing',
      drop: () => {
        if (meetAlone(record, mark)) {
          swapped = !swapped;
          this.react(judge, 'doubting');
        }
        this.put(record, swapped ? mark.startPos : record.startPos);
        this.put(mark, swapped ? record.startPos : mark.startPos);
      },
    });
    const jump = () => {
      jumping = true;
      boy.flip(['step1', 'step2', 'step3'], { fps: 10 });
      boy.run(hopTo({ x: LANDING_X }, 1, { height: 100 }), land);
    };
    this.touch([boy, this.node], { when: () => !jumping }, jump);
    // Only one figure can be carried at a time. Meanwhile the other is no more than a part of the ground.
    this.touch([record, mark], { when: (figure) => !jumping && held(figure === mark ? record : mark) }, jump);
  }
}
