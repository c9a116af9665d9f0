/*
 * A guessing puzzle that is won by looking first. Each drop of the hen decides whether the chicks
 * are in view and keeps that in `uncovered`; the answer handler reads it, so the right choice
 * counts just while she is raised. Failed answers bring a remark and a smug grandpa, and the win
 * plays several timed runs side by side.
 */
import {
  bob,
  choices,
  hide,
  hopTo,
  levelScene,
  meet,
  middleOf,
  moveBy,
  picture,
  SornLevel,
  scaleTo,
  show,
  together,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('猜猜母鸡身下有几只小鸡？', {
  farm: picture('farm', { y: 5 }),
  grandpa: picture(
    { sly: 'grandpa', smug: 'grandpaSmug', shocked: 'grandpaShocked', laughing: 'grandpaLaughing' },
    { x: -125, y: -20, life: 'breathe' },
  ),
  table: picture('table', { y: -265 }),
  chicks: picture('dices', { x: 95, y: -232 }),
  // It has been under her as well.
  eleventh: picture('eleventh', { x: -110, y: 168, active: false, life: 'breathe' }),
  hen: picture(
    { brooding: 'cup', fluttering: 'henFluttering', flapping: 'henFlapping' },
    { x: 95, y: -178, life: 'breathe' },
  ),
  remark: picture({ none: null, noGuessing: 'noGuessing', countAgain: 'countAgain' }, { x: -60, y: 215 }),
  liftMe: picture('liftMe', { x: 105, y: -10, active: false }),
  beaten: picture('beaten', { x: 105, y: 70, active: false }),
  eleventhCheeps: picture('eleventhCheeps', { x: 15, y: 195, active: false }),
  answers: choices('小于等于9', '大于9'),
});

/**
 * 232 units above grandpa's own y of -20.
 */
const ON_HIS_HEAD = { x: -140, y: 212 };

/** "How many chicks are there under the hen?" Lift her and count ten, then answer: a blind guess never wins. */
export class LevelSorn17_205 extends SornLevel.on(scene) {
  openTouch() {
    const { grandpa, chicks, hen, remark, liftMe, beaten, answers, eleventh, eleventhCheeps } = this;
    const [, overNine] = answers;
    let uncovered = false;
    this.drag(hen, {
      axis: 'y',
      tap: (touch) => {
        this.wrong(touch, 'click');
        this.showBriefly(liftMe);
      },
      // She can rise from her start at y -178 but never sink below it.
      within: ({ y }) => y >= hen.startPos.y && y <= this.node.height / 2,
      moved: () => {
        liftMe.active = false;
      },
      drop: ({ way }) => {
        // Every drop starts again from the sitting look and works `uncovered` out afresh, so
        // setting her down once more takes the view back.
        hen.picture = 'brooding';
        // Her feathers may still touch the heads of chicks that can all be counted.
        uncovered = !meet(middleOf(hen, 0.8), chicks);
        if (uncovered) {
          hen.picture = 'fluttering';
          hen.flip(['flapping', 'fluttering'], { fps: 6, times: Infinity });
        }
        grandpa.picture = uncovered ? 'shocked' : 'sly';
        remark.picture = 'none';
        // A mostly sideways pull, say 60 across and 20 up, gets the hint that she wants lifting.
        if (!uncovered && Math.abs(way.x) > Math.abs(way.y)) this.showBriefly(liftMe);
      },
    });
    this.touch(grandpa, { silent: true }, () => this.react(grandpa, 'smug'));
    this.touch(answers, (touch, answer) => {
      // `大于9` fails too while she covers the chicks, and the remark is then about guessing. With
      // her raised, just the other choice ends up here, hence "count again".
      if (answer !== overNine || !uncovered) {
        this.wrong(touch);
        this.react(grandpa, 'smug');
        this.react(remark, uncovered ? 'countAgain' : 'noGuessing');
        return;
      }
      this.right(touch, 2.8);
      grandpa.run('laughing', wait(1.4), 'shocked');
      beaten.run(show(), wait(1.4), hide());
      chicks.run(bob(3, 14));
      const flyUp = together(hopTo(ON_HIS_HEAD, 0.5, { height: 90 }), scaleTo(0.6, 0.5), turnTo(-8, 0.5));
      // At 0.5 + 0.9 = 1.4 s she rises from y 212 to 284, just as the eleventh chick appears below
      // her at y 168.
      hen.run(flyUp, wait(0.9), moveBy({ y: 72 }, 0.2));
      eleventh.run(wait(1.4), show());
      eleventhCheeps.run(wait(1.4), show());
    });
  }
}
