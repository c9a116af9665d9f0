import { KaLevel, label, levelScene, meet, moveTo, picture, set, show, wait } from '#kit';

const scene = levelScene('你的体温是多少？', {
  clinic: picture('clinic', { y: -40 }),
  nurse: picture(
    {
      waiting: 'nurse',
      curious: 'nurseCurious',
      pleased: 'nursePleased',
      cuddling: 'nurseCuddling',
      doubtful: 'nurseDoubtful',
    },
    { x: -110, y: -210, life: 'breathe' },
  ),
  warmth: picture('warmth', { x: 120, y: -320, active: false, life: 'flicker' }),
  glass: picture('thermometer_1', { x: 120, y: -60 }),
  mercury: picture('thermometer_2', { x: 120, y: -60, fill: 'up', share: 0.4, springy: false }),
  blushing: picture('blushing', { x: 120, y: -304, z: 2, active: false }),
  reading: picture('reading', { x: -120, y: 170 }),
  tea: picture('tea', { x: -200, y: -368 }),
  remark: picture({ none: null, boiling: 'boiling', cold: 'cold', cosy: 'cosy' }, { x: -90, y: 55 }),
  degrees: label('？', { x: -120, y: 165, fontSize: 64 }),
});

/** The seconds for which a finger must warm the thermometer before it rises. */
const WARM_UP = 1;
/** The shares of the tube that are filled at rest, and at the temperature of a healthy player. */
const LEVEL = { rest: 0.4, healthy: 0.6 };
/** By how much the level changes at each tick of its timer, and the seconds from one to the next. */
const STEP = 0.01;
const TICK = 0.01;

/** Where the nurse reaches the thermometer. */
const AT_THERMOMETER = { x: 0 };

/**
 * "What is your temperature?" Yours, the player's: keep a finger on the thermometer until it has risen. The hot tea has
 * a temperature of its own. A thermometer as warm as that has to be hugged, and blushes.
 */
export class LevelKa5_119 extends KaLevel.on(scene) {
  openTouch() {
    const { nurse, warmth, mercury, blushing, tea, remark, degrees } = this;
    let stopWarming = () => {};
    let stopMercury = () => {};
    const rise = () => {
      stopMercury();
      stopMercury = this.every(TICK, () => {
        if (mercury.share < LEVEL.healthy) {
          mercury.share += STEP;
          return;
        }
        stopMercury();
        this.right(mercury, 2.6);
        degrees.text = '37℃';
        nurse.run('pleased', wait(0.6), moveTo(AT_THERMOMETER, 0.3), 'cuddling', set({ z: 1 }));
        remark.run(wait(0.9), 'cosy');
        blushing.run(wait(1.4), show());
      });
    };
    const fall = () => {
      stopMercury();
      stopMercury = this.every(TICK, () => {
        if (mercury.share <= LEVEL.rest) stopMercury();
        else mercury.share -= STEP;
      });
    };

    this.touch(nurse, () => this.react(nurse, 'doubtful'));
    this.drag(tea, {
      miss: 'home',
      missed: () => {
        if (!meet(tea, mercury)) return;
        mercury.share = 1;
        fall();
        this.flash(degrees, { text: '98℃' });
        this.react(nurse, 'curious');
        this.react(remark, 'boiling');
      },
    });
    this.touch(mercury, 'press', () => {
      stopWarming();
      stopWarming = this.after(WARM_UP, rise);
      warmth.active = true;
      nurse.picture = 'curious';
    });
    const letGo = () => {
      stopWarming();
      fall();
      warmth.active = false;
      nurse.picture = 'waiting';
    };
    this.touch(mercury, 'taken', letGo);
    this.touch(mercury, 'lift', (touch) => {
      // A finger that has slipped off costs nothing.
      if (touch.event.phase === 'end') this.wrong(touch);
      letGo();
      this.react(nurse, 'doubtful');
      this.react(remark, 'cold');
      this.flash(degrees, { text: '35℃' });
    });
  }
}
