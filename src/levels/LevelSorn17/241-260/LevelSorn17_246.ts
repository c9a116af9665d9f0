import {
  borrowKey,
  hide,
  hopTo,
  levelScene,
  picture,
  pulse,
  SornLevel,
  scaleTo,
  show,
  together,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('河神：你掉的是金按钮还是银按钮？请点击选择', {
  river: picture('river', { y: -40 }),
  god: picture({ asking: 'godAsking', doubting: 'godDoubting', pleased: 'godPleased' }, { y: -25, life: 'breathe' }),
  boy: picture(
    { dazzled: 'boy', blushing: 'boyBlushing', cheering: 'boyCheering', shocked: 'boyShocked' },
    { x: -170, y: -320, life: 'breathe' },
  ),
  // One corner looks out from behind the gold button.
  skip: picture('skip', { x: -152, y: 24, rotation: 16 }),
  silver: picture('bt2', { x: 152, y: 2 }, { silverGlint: picture('sparkles', { x: 55, y: 55, life: 'flicker' }) }),
  gold: picture('bt1', { x: -152, y: 2 }, { goldGlint: picture('sparkles', { x: 60, y: -40, life: 'flicker' }) }),
  homework: picture('homework', { x: -150, y: -330, active: false }),
  goldHomework: picture('goldHomework', { x: 130, y: -10, active: false }),
  remark: picture(
    { none: null, really: 'really', allOut: 'allOut', honest: 'honest', homework: 'homeworkToo' },
    { y: 295 },
  ),
});

/**
 * "The river god asks: did you drop the gold button or the silver one? Tap your choice." Neither: pull the gold one
 * aside, and tap the plain one behind it.
 */
export class LevelSorn17_246 extends SornLevel.on(scene) {
  openTouch() {
    const { river, god, boy, skip, silver, gold, remark, homework, goldHomework } = this;
    const doubt = () => {
      this.react(god, 'doubting');
      this.react(boy, 'blushing');
      this.react(remark, 'really');
    };
    const handOver = (x: number, y: number) =>
      together(hopTo({ x, y }, 0.7, { height: 110 }), scaleTo(0.8, 0.7), turnTo(0, 0.7));

    // The button that lies in the river is missing from the top bar. Its unseen place there still skips the level.
    borrowKey(
      this,
      (dropped) => {
        dropped.active = false;
      },
      'Canvas/LevelTopBar/right/skip',
    );
    this.drag(gold, { miss: 'stay', tap: doubt });
    this.touch([god, boy, silver], { silent: true }, doubt);
    this.touch(river, { on: 'tap', silent: true }, () => this.react(remark, 'allOut'));
    this.touch(skip, (touch) => {
      this.right(touch, 3.3);
      skip.run(handOver(-170, -180));
      gold.run(handOver(-162, -105));
      silver.run(handOver(-174, -24));
      god.picture = 'pleased';
      // So the boy drops his homework too, and gets it back in gold.
      homework.run(wait(1), show(), hopTo({ x: 60, y: -300 }, 0.6, { height: 120 }), hide());
      goldHomework.run(wait(1.6), show(), pulse());
      boy.run('cheering', wait(1.6), 'shocked');
      remark.run('honest', wait(1.6), 'homework');
    });
  }
}
