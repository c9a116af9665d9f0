/*
 * Sets up a weighing puzzle that is solved by entering 15. Dragging the front weight tips the
 * balance, and letting it go without a hit levels it again, with `tipped` shared by the two
 * handlers so that one drag tips it once. The entered number is handled apart from the drag: a
 * wrong one brings a protest, the right one brings both weights into view.
 */
import {
  bob,
  counter,
  eased,
  hopBy,
  levelScene,
  moveBy,
  moveTo,
  picture,
  SornLevel,
  squash,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('这只小猪有多重？', {
  farm: picture('farm', { y: 75 }),
  beam: picture('stick', { y: -50 }),
  balance: picture('balance', { y: -142 }),
  pig: picture(
    { calm: 'pig', sly: 'pigSly', shocked: 'pigShocked', proud: 'pigProud', snacking: 'pigSnacking' },
    { x: -122, y: 87, life: 'breathe' },
  ),
  hiddenWeight: picture('weights2', { x: 136, y: 59 }),
  frontWeight: picture('weights1', { x: 153, y: 62, life: 'breathe' }),
  remark: picture({ none: null, tooLight: 'tooLight', tooHeavy: 'tooHeavy', sum: 'sum' }, { x: -10, y: 250 }),
  weight: counter({ unit: '(kg)' }),
});

const KILOGRAMS = 15;
/** How far the pig sinks while the front weight is lifted off the other pan, in units. */
const DROP = 40;

/** "How heavy is this piglet?" Answer 15: behind the weight of 8 kg stands one of 7 kg. */
export class LevelSorn17_203 extends SornLevel.on(scene) {
  openTouch() {
    const { beam, pig, hiddenWeight, frontWeight, remark, weight } = this;
    const showBothWeights = () => {
      frontWeight.stopRuns();
      frontWeight.rotation = 0;
      this.sendHome(frontWeight, 0);
      frontWeight.run(moveBy({ x: 25 }, 0.2));
      hiddenWeight.run(wait(0.2), hopBy({ x: -68 }, 0.4, { height: 70 }));
      remark.run(wait(0.7), 'sum');
      beam.run(wait(0.7), wobble(3, 2));
      pig.run('proud', wait(0.7), bob(3, 45), 'snacking');
    };
    // The remark follows the side of the error: 12 gives `tooLight`, 18 gives `tooHeavy`.
    const protest = () => {
      this.react(remark, Number(weight.value) < KILOGRAMS ? 'tooLight' : 'tooHeavy');
      this.react(pig, 'shocked');
      frontWeight.runIfIdle(wobble(2, 14));
    };

    let tipped = false;
    const tip = (drop: number) => {
      // A drop of 40 turns the beam by about -18 degrees, which moves a pan 128 units from the
      // centre by about 40, so pans and loads stay together.
      beam.runAs('tip', eased(turnTo(-drop / 2.2, 0.18), 'in'));
      // Counted from `startPos`, so repeated tips don't add up: 59 becomes 99, and a drop of 0
      // restores 59.
      hiddenWeight.runAs('tip', eased(moveTo({ y: hiddenWeight.startPos.y + drop }, 0.18), 'in'));
    };
    const plumpDown = () => {
      if (tipped) return;
      tipped = true;
      tip(DROP);
      pig.runAs('tip', eased(moveTo({ y: pig.startPos.y - DROP }, 0.18), 'in'), squash());
      pig.picture = 'shocked';
    };
    // The weight comes back, and the piglet flies up like a ball.
    const tossUp = () => {
      tipped = false;
      tip(0);
      pig.runAs('tip', moveTo({ y: pig.startPos.y }, 0.1), hopBy({ y: 0 }, 0.6, { height: 110 }), squash(), () => {
        // The answer may be solved during the toss, and the calm face would then replace the final
        // one.
        if (!this.gameOver) pig.picture = 'calm';
      });
    };
    this.drag(frontWeight, { tap: 'nothing', miss: 'home', moved: plumpDown, missed: tossUp });
    this.touch(pig, { on: 'tap', silent: true }, () => this.react(pig, 'sly'));
    // It won't be lifted off.
    this.touch(pig, 'move', () => {
      this.react(pig, 'shocked');
      beam.runIfIdle(wobble(2, 2));
    });
    this.answer(weight, KILOGRAMS, { delay: 2.5, solved: showBothWeights, missed: protest });
  }
}
