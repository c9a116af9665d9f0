import { bob, hopTo, levelScene, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('', {
  questionStart: picture('before', { x: -62, y: 430 }),
  questionEnd: picture('after', { x: 166, y: 430 }),
  day: picture('day', { y: -40, springy: false }),
  sun: picture({ smug: 'sun', laughing: 'sunLaughing', worried: 'sunWorried' }, { x: 100, y: 170, life: 'breathe' }),
  dodged: picture('dodged', { y: 310, active: false }),
  night: picture('night', { y: -40, opacity: 0 }),
  moon: picture('moon', { x: -110, y: 220, active: false, life: 'float' }),
  bear: picture(
    { reaching: 'bear', shrugging: 'bearShrugging', asleep: 'bearAsleep', woken: 'bearWoken' },
    { x: -90, y: -235, life: 'breathe' },
  ),
  rooster: picture({ proud: 'rooster', shocked: 'roosterShocked' }, { x: 150, y: -325, life: 'breathe' }),
  protest: picture('protest', { x: 120, y: -185, active: false }),
  twoSeconds: picture('twoSeconds', { x: -70, y: -20, active: false }),
  skyWord: picture('text', { x: 103, y: 430 }),
});

const HOLD_SECONDS = 1.5;
/** The sun's two places, between which it flees from a finger. */
const SUN_X = [100, -110] as const;

/** "Can one finger cover the sky?" Hold a finger on the word "sky" in the question, and night falls. */
export class LevelSorn17_271 extends SornLevel.on(scene) {
  openTouch() {
    const { day, sun, dodged, night, moon, bear, rooster, protest, twoSeconds, skyWord } = this;
    const darken = (share: number) => {
      if (moon.active) return;
      night.opacity = 255 * share;
      sun.picture = share > 0 ? 'worried' : 'smug';
    };

    this.hold(skyWord, HOLD_SECONDS, { progress: darken }, () => {
      this.right(skyWord, 3);
      darken(1);
      moon.active = true;
      protest.active = true;
      bear.picture = 'asleep';
      rooster.picture = 'shocked';
      rooster.run(bob());
      // No finger stays there for ever.
      this.after(1.6, () => {
        moon.active = false;
        protest.active = false;
        night.opacity = 0;
        sun.picture = 'laughing';
        bear.picture = 'woken';
        bear.run(bob());
        rooster.run(bob(2, 40));
        twoSeconds.active = true;
      });
    });
    // A finger that lifts too early lets the sun out again.
    this.touch(skyWord, { on: 'lift', silent: true }, () => {
      this.react(bear, 'shrugging');
      sun.runIfIdle(wobble());
    });
    this.touch(sun, { on: 'press', silent: true, when: () => !sun.busy }, () => {
      const x = sun.x > 0 ? SUN_X[1] : SUN_X[0];
      this.react(sun, 'laughing');
      this.react(bear, 'shrugging');
      sun.run(hopTo({ x }, 0.35, { height: 20 }));
      dodged.x = x;
      this.showBriefly(dodged);
    });
    this.touch(day, { on: 'press', silent: true }, () => {
      this.react(sun, 'laughing');
      this.react(bear, 'shrugging');
      sun.run(wobble());
    });
  }
}
