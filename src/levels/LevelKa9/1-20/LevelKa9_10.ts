import { KaLevel, layer, levelScene, meet, moveTo, picture, pulse, show, stir, wait, wobble } from '#kit';

/** The cloud's place in the window, and how far its middle can go from the window's, in units. */
const CLOUD = { x: 128, y: 72 };
const SKY = { y: 155, x: 135, height: 105 };

const scene = levelScene('小狗想睡觉，怎么办？', {
  room: picture('room', { y: -40 }),
  sun: picture({ shining: 'sun', cool: 'sunCool' }, { y: 150, life: 'float' }),
  cloud: picture('cloud', { ...CLOUD, life: 'float' }),
  windowFrame: picture('windowFrame', { y: 155 }),
  sunbeam: picture('sunbeam', { y: -212, fill: 'left' }),
  // The curtain is anchored at its free edge, so its x tells how far it is drawn.
  track: layer(
    {
      curtain: picture(
        'curtain',
        { x: -340, y: 150, anchorX: 1, springy: false },
        { grip: picture('grip', { x: -20, y: -50 }) },
      ),
    },
    { x: 215 },
  ),
  valance: picture('curtain', { y: 305, width: 466, height: 56 }),
  rod: picture('line', { y: 332 }),
  darkness: picture('darkness', { y: -40, opacity: 0 }),
  dog: picture(
    { dazzled: 'dog', barking: 'dogBarking', yawning: 'dogYawning', asleep: 'dogAsleep' },
    { y: -255, life: 'breathe' },
  ),
  dream: picture('dream', { x: 98, y: -87, life: 'float', active: false }),
});

/** The x in the track of the curtain's edge that is fixed to the wall. */
const FIXED_X = -448;
/** The x in the track between which the free edge can be pulled. */
const PULL_X = { min: -400, max: -100 };
/** The x in the track beyond which the sun has no gap left to dodge into. */
const SUN_HIDDEN_X = -130;
/** The x in the track at which the curtain covers the whole window. */
const CLOSED_X = 18;
/** The x in the track beyond which the puppy yawns. */
const DROWSY_X = -240;
/** How far the sun keeps from the curtain's free edge, and the x of the window's last corner for it, in units. */
const DODGE = { gap: 75, last: 108 };

/** "The puppy wants to sleep. What now?" Draw the curtain: the sun dodges it as long as there is a gap. */
export class LevelKa9_10 extends KaLevel.on(scene) {
  openTouch() {
    const { sun, cloud, curtain, grip, valance, dog, dream } = this;
    this.decoy(sun, () => {
      this.react(sun, 'cool', 1.6);
      sun.run(pulse());
    });
    // The cloud is too small for the sun, and slips off it.
    this.drag(cloud, {
      within: ({ x, y }) => Math.abs(x) <= SKY.x && Math.abs(y - SKY.y) <= SKY.height,
      tap: () => cloud.runIfIdle(wobble()),
      miss: 'stay',
      missed: () => {
        const onSun = meet(cloud, sun);
        if (onSun) {
          this.react(sun, 'cool', 1.6);
          this.react(dog, 'barking');
        }
        // Until it is back, a tap there touches the sun.
        cloud.runUntouched(wait(onSun ? 0.9 : 0), moveTo(cloud.startPos, 0.4));
      },
    });
    this.decoy(dog, () => this.react(dog, 'barking'));
    // The strip above the window looks like a blind, but is sewn on.
    stir(valance);
    this.touch([curtain, valance], () => grip.runIfIdle(wobble()));
    this.drag(curtain, {
      axis: 'x',
      tap: 'nothing',
      within: ({ x }) => x > PULL_X.min && x < PULL_X.max,
      miss: 'stay',
      moved: (touch) => {
        dog.picture = curtain.x > DROWSY_X ? 'yawning' : 'dazzled';
        if (curtain.x <= SUN_HIDDEN_X) return;
        this.right(touch, 1.55);
        this.put(curtain, { x: CLOSED_X }, 0.3);
        dog.run(wait(0.4), 'asleep');
        dream.run(wait(0.4), show());
      },
    });
  }

  /** Unfolds the curtain up to its free edge, and dims the room by as much. */
  override update() {
    const { track, sun, curtain, sunbeam, darkness } = this;
    const drawn = Math.max(0, (curtain.x - curtain.startPos.x) / (CLOSED_X - curtain.startPos.x));
    curtain.width = curtain.x - FIXED_X;
    sunbeam.share = 1 - drawn;
    darkness.opacity = 255 * drawn;
    sun.x = Math.min(DODGE.last, Math.max(0, track.x + curtain.x + DODGE.gap));
  }
}
