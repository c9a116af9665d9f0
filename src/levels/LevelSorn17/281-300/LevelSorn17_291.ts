import { label, levelScene, moveBy, moveTo, picture, SornLevel, scaleTo, together, wait, wobble } from '#kit';

const scene = levelScene('', {
  title: label('狂点月亮，让题目现身', { y: 446, fontSize: 40 }),
  hills: picture('hills', { y: -40 }),
  moon: picture(
    { asleep: 'moon', poked: 'moonPoked', cross: 'moonCross', relieved: 'moonRelieved' },
    { x: -105, y: 160, life: 'float' },
  ),
  sun: picture({ hiding: 'sun', begging: 'sunBegging', hit: 'sunHit' }, { x: 165, y: -98, active: false }),
  hill: picture('hill', { x: 158, y: -142 }),
  table: picture('table', { x: 130, y: -385 }),
  mooncake: picture('mooncake', { x: 130, y: -272 }),
  archer: picture(
    { waiting: 'archer', hungry: 'archerHungry', aiming: 'archerAiming', proud: 'archerProud' },
    { x: -115, y: -255, life: 'breathe' },
  ),
  arrow: picture('arrow', { x: -20, y: -240, rotation: -55, active: false }),
  forEating: picture('forEating', { x: -70, y: -40, active: false }),
  protest: picture({ none: null, enough: 'enough', notMe: 'notMe' }, { x: 125, y: 150 }),
  found: picture('found', { x: 135, y: 225, active: false }),
  bar: picture('processbar1', { y: 400 }),
  barFill: picture('processbar2', { y: 400, fill: 'right', share: 0 }),
});

/** The share of the bar that a press on the moon fills. */
const PRESS = 0.1;
/** The share of the bar that drains in a second. */
const DRAIN = 0.1;
/**
 * For this many seconds after the question appears, and after each further tap in that time, a tap on the moon is no
 * answer: the player is still tapping like mad.
 */
const RUN_ON = 1.2;
/** How far the archer draws the arrow back, in units. */
const DRAWN = { x: -25, y: -36 };

/**
 * "Tap the moon like mad to make the question appear." Quick taps fill a bar and bring it up: "Did Hou Yi shoot the
 * moon or the mooncake?" Tap the sun, which peeps over the hill from then on: he shot neither.
 */
export class LevelSorn17_291 extends SornLevel.on(scene) {
  #asked = false;

  openTouch() {
    const { title, moon, sun, mooncake, archer, arrow, forEating, protest, found, bar, barFill } = this;
    let mashing = true;
    let calmDown = () => {};
    const tapOn = () => {
      calmDown();
      calmDown = this.after(RUN_ON, () => {
        mashing = false;
      });
    };
    const ask = () => {
      tapOn();
      this.#asked = true;
      title.text = '后羿射的是月亮还是月饼？';
      title.y = bar.y;
      sun.active = true;
      bar.active = false;
      barFill.active = false;
    };
    const shoot = () => {
      protest.active = false;
      moon.picture = 'relieved';
      archer.picture = 'aiming';
      sun.run(together(moveTo({ x: 145, y: 60 }, 0.3), scaleTo(1.6, 0.3)), () => {
        sun.picture = 'begging';
        sun.life = 'shiver';
      });
      arrow.active = true;
      arrow.run(moveBy(DRAWN, 0.5), wait(0.3), moveTo({ x: 80, y: -35 }, 0.3), () => {
        archer.picture = 'proud';
        sun.picture = 'hit';
        sun.life = undefined;
        found.active = true;
        arrow.run(wobble(3, 6));
      });
    };

    this.touch(moon, { on: 'press', silent: true }, () => {
      if (this.#asked) return;
      barFill.share = Math.min(1, barFill.share + PRESS);
      this.react(moon, 'poked', 0.3);
      if (barFill.share >= 1) ask();
    });
    this.touch(moon, (touch) => {
      if (!this.#asked) return;
      this.react(moon, 'cross');
      this.react(protest, mashing ? 'enough' : 'notMe');
      if (mashing) tapOn();
      else this.wrong(touch);
    });
    this.decoy(mooncake, () => {
      this.react(archer, 'hungry');
      this.showBriefly(forEating);
    });
    this.touch(archer, () => {
      this.react(archer, 'hungry');
      this.showBriefly(forEating);
    });
    this.touch(sun, 'lift', (touch) => {
      this.right(touch, 2.8);
      shoot();
    });
  }

  override update(seconds: number) {
    if (!this.#asked) this.barFill.share = Math.max(0, this.barFill.share - DRAIN * seconds);
  }
}
