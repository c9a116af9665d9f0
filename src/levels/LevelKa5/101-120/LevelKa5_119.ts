import { KaLevel, label, levelScene, meet, moveTo, picture, wait } from '#kit';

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
  reading: picture('reading', { x: -120, y: 170 }),
  tea: picture('tea', { x: -200, y: -368 }),
  boiling: picture('boiling', { x: -105, y: 50, active: false }),
  cold: picture('cold', { x: -105, y: 50, active: false }),
  blushing: picture('blushing', { x: 120, y: -304, active: false }),
  fever: picture('fever', { x: -85, y: 62, active: false }),
  cosy: picture('cosy', { x: -75, y: 62, active: false }),
  degrees: label('？', { x: -120, y: 165, fontSize: 64 }),
});

/** The seconds for which a finger must warm the thermometer before it rises. */
const WARM_UP = 0.5;
/** The shares of the tube that are filled at rest, and at the temperature of a healthy player. */
const LEVEL = { rest: 0.4, healthy: 0.6 };
/** By how much the level changes at each tick of its timer, and the seconds from one to the next. */
const STEP = 0.01;
const TICK = 0.01;

/** Where the nurse reaches the thermometer. */
const AT_THERMOMETER = { x: 0 };

/**
 * "What is your temperature?" Yours, the player's: keep a finger on the thermometer until it has risen. The hot tea has
 * a temperature of its own. Hugged by the nurse, the thermometer gets a fever.
 */
export class LevelKa5_119 extends KaLevel.on(scene) {
  openTouch() {
    const { nurse, warmth, mercury, tea, boiling, cold, cosy, blushing, fever, degrees } = this;
    let stop = () => {};
    const measure = () => {
      stop();
      stop = this.every(TICK, () => {
        if (mercury.share < LEVEL.healthy) {
          mercury.share += STEP;
          return;
        }
        stop();
        this.right(mercury, 3);
        degrees.text = '37℃';
        nurse.picture = 'pleased';
        // So warm a thermometer has to be hugged.
        nurse.run(wait(0.6), moveTo(AT_THERMOMETER, 0.3), () => {
          nurse.picture = 'cuddling';
          nurse.z = 1;
          cosy.active = true;
        });
        // Nobody has ever hugged it before.
        this.after(1.9, () => {
          cosy.active = false;
          mercury.share = 0.93;
          degrees.text = '40℃';
          blushing.z = 2;
          blushing.active = fever.active = true;
        });
      });
    };
    const coolDown = () => {
      stop();
      stop = this.every(TICK, () => {
        if (mercury.share <= LEVEL.rest) stop();
        else mercury.share -= STEP;
      });
    };

    this.drag(tea, {
      miss: 'home',
      missed: () => {
        if (!meet(tea, mercury) || mercury.share > LEVEL.healthy) return;
        stop();
        this.flash(mercury, { share: 1 }, 2);
        this.flash(degrees, { text: '98℃' }, 2);
        this.react(nurse, 'curious', 2);
        this.showBriefly(boiling, 2);
      },
    });
    this.touch(mercury, 'press', () => {
      stop();
      stop = this.after(WARM_UP, measure);
      warmth.active = true;
      nurse.picture = 'curious';
    });
    const letGo = () => {
      coolDown();
      warmth.active = false;
      nurse.picture = 'waiting';
    };
    this.touch(mercury, 'taken', letGo);
    let triedBefore = false;
    this.touch(mercury, 'release', (touch) => {
      // The first short press is on the right way, and costs nothing.
      if (triedBefore) this.wrong(touch);
      triedBefore = true;
      letGo();
      this.react(nurse, 'doubtful');
      this.showBriefly(cold);
      this.flash(degrees, { text: '35℃' });
    });
  }
}
