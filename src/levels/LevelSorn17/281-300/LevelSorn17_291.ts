import {
  label,
  levelScene,
  moveBy,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  show,
  type Touch,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('', {
  title: label('狂点月亮，让题目现身', { y: 446, fontSize: 40 }),
  hills: picture('hills', { y: -40 }),
  moon: picture(
    { asleep: 'moon', poked: 'moonPoked', cross: 'moonCross', relieved: 'moonRelieved' },
    { x: -105, y: 160, life: 'float' },
  ),
  sun: picture({ hiding: 'sun', begging: 'sunBegging', hit: 'sunHit' }, { x: 165, y: -76, active: false }),
  hill: picture('hill', { x: 158, y: -142 }),
  table: picture('table', { x: 130, y: -385 }),
  mooncake: picture('mooncake', { x: 130, y: -272 }),
  archer: picture(
    { waiting: 'archer', hungry: 'archerHungry', aiming: 'archerAiming', proud: 'archerProud' },
    { x: -115, y: -255, life: 'breathe' },
  ),
  arrow: picture('arrow', { x: -20, y: -240, rotation: -55, active: false }),
  forEating: picture('forEating', { x: -70, y: -40, active: false }),
  atWhom: picture('atWhom', { x: -70, y: -40, active: false }),
  protest: picture({ none: null, notMe: 'notMe' }, { x: 125, y: 150 }),
  found: picture('found', { x: 135, y: 225, active: false }),
  bar: picture('processbar1', { y: 400 }),
  barFill: picture('processbar2', { y: 400, fill: 'right', share: 0 }),
});

/** The share of the bar that a press on the moon fills. */
const PRESS = 0.1;
/** The share of the bar that drains in a second. */
const DRAIN = 0.1;
/** How far the archer draws the arrow back, in units. */
const DRAWN = { x: -25, y: -36 };

/**
 * "Tap the moon like mad to make the question appear." Quick taps fill a bar and bring it up: "Did Hou Yi shoot the
 * moon or the mooncake?" Tap the sun, which peeps over the hill from then on: he shot neither.
 */
export class LevelSorn17_291 extends SornLevel.on(scene) {
  #asked = false;

  openTouch() {
    const { title, moon, sun, mooncake, archer, arrow, forEating, atWhom, protest, found, bar, barFill } = this;
    const shoot = (touch: Touch) => {
      this.right(touch, 2.8);
      moon.picture = 'relieved';
      sun.run(together(moveTo({ x: 145, y: 60 }, 0.3), scaleTo(1.6, 0.3)), 'begging', wait(0.8), 'hit');
      arrow.run(show(), moveBy(DRAWN, 0.5), wait(0.3), moveTo({ x: 80, y: -35 }, 0.3), wobble(3, 6));
      archer.run('aiming', wait(1.1), 'proud');
      found.run(wait(1.1), show());
    };
    const feast = () => {
      this.react(archer, 'hungry');
      this.showBriefly(forEating);
    };

    // The fingers that came down before the question. Their lift is no answer to it.
    const mashing = new WeakSet<object>();
    this.touch(moon, { on: 'press', silent: true, when: () => !this.#asked }, ({ event }) => {
      mashing.add(event.finger);
      barFill.share = Math.min(1, barFill.share + PRESS);
      this.react(moon, 'poked', 0.3);
      if (barFill.share < 1) return;
      this.#asked = true;
      title.text = '后羿射的是月亮还是月饼';
      title.y = bar.y;
      // It dodges the taps that still come down.
      moon.run(moveTo({ x: 125, y: 200 }, 0.05), wait(0.8), moveTo(moon.startPos, 0.3));
      sun.active = true;
      for (const part of [bar, barFill]) part.active = false;
    });
    this.touch(moon, (touch) => {
      if (mashing.has(touch.event.finger)) return;
      this.wrong(touch);
      this.react(moon, 'cross');
      this.react(protest, 'notMe');
    });
    this.decoy(mooncake, feast);
    // Who draws a line from the bow to the sun has found it as well.
    this.touch(archer, { on: 'lift', silent: true }, (touch) => {
      if (touch.over(sun)) shoot(touch);
      else this.showBriefly(atWhom);
    });
    this.touch(sun, shoot);
  }

  override update(seconds: number) {
    if (!this.#asked) this.barFill.share = Math.max(0, this.barFill.share - DRAIN * seconds);
  }
}
