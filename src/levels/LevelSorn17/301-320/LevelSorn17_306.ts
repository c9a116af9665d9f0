import { counter, levelScene, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('图中一共有几个2？', {
  farm: picture('farm', { y: 60 }),
  sleeper: picture(
    { asleep: 'sleeper', yawning: 'sleeperYawning', awake: 'sleeperAwake' },
    { y: -104, life: 'breathe' },
  ),
  remark: picture('remark', { x: 75, y: -12, active: false }),
  oneShort: picture('oneShort', { x: 85, y: -12, active: false }),
  snores: picture('icon', { y: 60, life: 'breathe' }, { rings: picture('circles', { active: false }) }),
  twoCount: counter(),
});

const TWOS = 8;

/** "How many 2s are in the picture?" Answer 8: seven hide among the Zs of the snoring, and one is on the quilt. */
export class LevelSorn17_306 extends SornLevel.on(scene) {
  openTouch() {
    const { sleeper, remark, oneShort, snores, rings, twoCount } = this;
    const yawn = () => {
      this.react(sleeper, 'yawning');
      snores.runIfIdle(wobble(2, 2));
    };
    this.touch(sleeper, { on: 'press', silent: true }, yawn);
    this.answer(twoCount, TWOS, {
      delay: 2,
      solved: () => {
        rings.active = true;
        sleeper.picture = 'awake';
        remark.active = true;
      },
      missed: () => {
        yawn();
        if (Number(twoCount.value) === TWOS - 1) this.showBriefly(oneShort);
      },
    });
  }
}
