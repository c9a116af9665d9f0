/*
 * Asks for a number on a counter and compares it with TWOS. A yawn is the shared response to
 * touching the sleeper and to a wrong number; a right one shows the rings and starts a short scene
 * with the brother.
 */
import { counter, levelScene, moveBy, picture, place, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('图中一共有几个2？', {
  farm: picture('farm', { y: 60 }),
  brother: picture('brother', { x: 151, y: -75, active: false }),
  sleeper: picture(
    { asleep: 'sleeper', yawning: 'sleeperYawning', awake: 'sleeperAwake', shamming: 'sleeperShamming' },
    { y: -104, life: 'breathe' },
  ),
  oneShort: picture('oneShort', { x: 85, y: -12, active: false }),
  snores: picture('icon', { y: 60, life: 'breathe' }, { rings: picture('circles', { active: false }) }),
  remark: picture({ counted: 'remark', called: 'called' }, { x: 75, y: -12, active: false }),
  twoCount: counter(),
});

/**
 * Must equal the number of rings drawn: seven twos in the dream plus the one on the quilt.
 */
const TWOS = 8;

/** "How many 2s are in the picture?" Answer 8: seven hide among the Zs of the snoring, and one is on the quilt. */
export class LevelSorn17_306 extends SornLevel.on(scene) {
  openTouch() {
    const { brother, sleeper, remark, oneShort, snores, rings, twoCount } = this;
    const yawn = () => {
      this.react(sleeper, 'yawning');
      snores.runIfIdle(wobble(2, 2));
    };
    this.touch(sleeper, { on: 'press', silent: true }, yawn);
    this.answer(twoCount, TWOS, {
      delay: 2.8,
      solved: () => {
        rings.active = true;
        // The three waits of 1.4 seconds belong together: the wink, the brother's entry and his
        // call come at one moment.
        sleeper.run('awake', wait(1.4), 'shamming');
        brother.run(wait(1.4), show(), moveBy({ y: 40 }, 0.2));
        remark.run(show(), wait(1.4), 'called', place({ x: 30, y: 4 }));
      },
      missed: () => {
        yawn();
        // One short gets a hint of its own.
        if (Number(twoCount.value) === TWOS - 1) this.showBriefly(oneShort);
      },
    });
  }
}
