import {
  area,
  bob,
  KaLevel,
  levelScene,
  meet,
  moveBy,
  moveTo,
  type Node,
  picture,
  pulse,
  stir,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('哪个卷卷哨吹起来最长？', {
  party: picture('party', { y: -40 }),
  confetti: picture('confetti', { y: 160, active: false, life: 'float' }),
  girl: picture(
    { waiting: 'role_1', blowing: 'role_2', puzzled: 'girlPuzzled', amazed: 'girlAmazed', startled: 'girlStartled' },
    { y: 105, life: 'breathe' },
    { mouth: area({ y: -52, width: 100, height: 55 }) },
  ),
  table: picture('table', { y: -40 }),
  red: picture({ rolled: 'whistle_1_1', blown: 'whistle_1_2' }, { x: -222, y: -150, anchorX: 0 }),
  blue: picture({ rolled: 'whistle_2_1', blown: 'whistle_2_2' }, { x: -222, y: -248, anchorX: 0 }),
  green: picture(
    { rolled: 'whistle_3_1', blown: 'whistle_3_2', awake: 'caterpillar' },
    { x: -222, y: -346, anchorX: 0 },
  ),
  prankster: picture('prankster', { x: 10, y: -110, active: false }),
  myTurn: picture('myTurn', { x: 95, y: 245, active: false }),
});

/** Where the girl holds a mouthpiece, and the degrees by which the blower then points down. */
const LIPS = { x: 4, y: 62 };
const DOWNWARDS = 58;
/** The seconds that she blows. */
const BLOWING = 0.9;

/**
 * "Which party blower is the longest when blown?" Let the girl blow all three, then touch the green one: its roll is
 * the tightest, for it is a caterpillar that was asleep. Now it blows at her.
 */
export class LevelKa9_2 extends KaLevel.on(scene) {
  openTouch() {
    const { girl, mouth, red, blue, green, confetti, prankster, myTurn } = this;
    const rolled = new Set<Node>([red, blue, green]);
    stir(girl);
    this.touch(girl, () => this.react(girl, 'puzzled', 0.8));
    this.drag([red, blue, green], {
      picked: (touch, blower) => {
        blower.stopRuns();
        blower.rotation = 0;
        if (blower !== green || rolled.size > 0) return;
        this.right(touch, 2.9);
        girl.run('amazed', bob(), wait(0.4), 'startled');
        confetti.active = true;
        green.run(pulse(2, 1.05), wait(0.4), 'awake');
        // It borrows the red one, and pays her back. She leans away.
        this.after(1.6, () => {
          red.active = green.active = confetti.active = false;
          prankster.active = myTurn.active = true;
          prankster.run(bob());
          girl.run(together(moveBy({ x: -50 }, 0.2), wobble(3, 6)));
        });
      },
      moved: (_touch, blower) => {
        if (meet(blower, mouth)) girl.picture = 'blowing';
      },
      drop: (touch, blower) => {
        girl.picture = 'waiting';
        if (meet(blower, mouth) && rolled.delete(blower)) {
          // It rolls out from her mouth, down over the table, where even the longest has room.
          blower.position = LIPS;
          blower.rotation = DOWNWARDS;
          blower.picture = 'blown';
          this.react(girl, 'blowing', BLOWING);
          blower.run(wait(BLOWING), together(moveTo(blower.startPos, 0.2), turnTo(0, 0.2)));
          return;
        }
        this.react(girl, 'puzzled', 0.8);
        this.reject(touch, blower);
      },
    });
  }
}
