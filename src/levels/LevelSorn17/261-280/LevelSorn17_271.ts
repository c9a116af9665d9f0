import { blink, bob, hopTo, levelScene, picture, place, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('', {
  questionStart: picture('before', { x: -62, y: 430 }),
  questionEnd: picture('after', { x: 166, y: 430 }),
  day: picture('day', { y: -40, springy: false }),
  sun: picture({ smug: 'sun', laughing: 'sunLaughing', worried: 'sunWorried' }, { x: 100, y: 170, life: 'breathe' }),
  dodged: picture('dodged', { y: 310, active: false }),
  night: picture('night', { y: -40, opacity: 0 }),
  moon: picture('moon', { y: 220, active: false, life: 'float' }),
  eyes: picture('eyes', { active: false }),
  whoWasIt: picture('whoWasIt', { y: 265, active: false }),
  bear: picture(
    { reaching: 'bear', shrugging: 'bearShrugging', asleep: 'bearAsleep' },
    { x: -90, y: -235, life: 'breathe' },
  ),
  rooster: picture({ proud: 'rooster', shocked: 'roosterShocked' }, { x: 150, y: -325, life: 'breathe' }),
  protest: picture('protest', { x: 120, y: -185, active: false }),
  skyWord: picture('text', { x: 103, y: 430 }),
});

const HOLD_SECONDS = 1.5;
/** The sun's two places, between which it flees from a finger. The moon takes the other one. */
const LEFT = -110;
const RIGHT = 100;

/** "Can one finger cover the sky?" Hold a finger on the word "sky" in the question, and night falls. */
export class LevelSorn17_271 extends SornLevel.on(scene) {
  openTouch() {
    const { day, sun, dodged, night, moon, eyes, whoWasIt, bear, rooster, protest, skyWord } = this;
    const darken = (share: number) => {
      night.opacity = 255 * share;
      sun.picture = share > 0 ? 'worried' : 'smug';
    };
    const gloat = () => {
      this.react(sun, 'laughing');
      this.react(bear, 'shrugging');
    };

    this.hold(skyWord, HOLD_SECONDS, { progress: darken }, () => {
      this.right(skyWord, 3);
      darken(1);
      moon.run(place({ x: sun.x > 0 ? LEFT : RIGHT }), show());
      bear.picture = 'asleep';
      rooster.run('shocked', bob());
      protest.active = true;
      // The sun is still up there, in the dark.
      eyes.run(place(sun), wait(1.1), show(), wait(0.5), blink(1, 0.2));
      whoWasIt.run(place({ x: sun.x }), wait(1.3), show());
    });
    // A finger that lifts too early lets the sun out again.
    this.decoy(skyWord, 'tap', () => {
      this.react(bear, 'shrugging');
      sun.runIfIdle(wobble());
    });
    this.touch(sun, { on: 'press', silent: true, when: () => !sun.busy }, () => {
      const x = sun.x > 0 ? LEFT : RIGHT;
      gloat();
      sun.run(hopTo({ x }, 0.35, { height: 20 }));
      dodged.x = x;
      this.showBriefly(dodged);
    });
    this.touch(day, { on: 'press', silent: true }, () => {
      gloat();
      sun.runIfIdle(wobble());
    });
    this.touch(rooster, { on: 'press', silent: true }, () => this.react(rooster, 'shocked'));
  }
}
