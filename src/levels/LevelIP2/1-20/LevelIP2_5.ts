import { area, hopBy, hopTo, levelScene, type Motion, picture, pulse, scaleTo, stir, WriteLevel, wobble } from '#kit';

const scene = levelScene('小羊睡得好香，怎样才能叫醒他？', {
  meadow: picture('meadow', { y: -40 }),
  sheep: picture(
    { asleep: 'sheep1', dreaming: 'sheepDreaming', snoring: 'sheepSnoring', awake: 'sheep2' },
    { x: 20, y: -60, life: 'breathe' },
  ),
  zzz: picture('zzz', { x: 60, y: 190, life: 'float' }),
  pop: picture('pop', { x: -75, y: -30, active: false }),
  says: picture(
    {
      none: null,
      bubble: 'sleepTalk',
      boat: 'boat',
      mySnore: 'mySnore',
      quiet: 'quiet',
      counting: 'counting',
      cake: 'moreCake',
    },
    { x: -50, y: 110 },
  ),
  nose: area({ x: -48, y: -88, width: 180, height: 160 }, { snore: picture('snore', { x: -32, y: -24, scale: 0.6 }) }),
  cake: picture('cake', { x: -162, y: -350, life: 'breathe' }),
  speaker: picture('speaker', { x: 155, y: -350, life: 'breathe' }),
  counted: picture('counted', { x: 330, y: -335, active: false }),
  hundredth: picture('hundredth', { x: 400, y: -275, active: false }),
});

/** How close together two fingers have to come to hold his nose shut, in units. */
const PINCHED = 70;

/**
 * "The sheep is fast asleep. How do you wake him?" Press his nose and hold it, or pinch it: the bubble that he snores
 * swells until it bursts. Or burst it with a tap. He sleeps through the megaphone, and only dreams of the cake.
 */
export class LevelIP2_5 extends WriteLevel.on(scene) {
  openTouch() {
    const { sheep, zzz, snore, pop, says, nose, cake, speaker, counted, hundredth } = this;
    const snoreOn = () => this.react(sheep, 'snoring');

    const wakeUp = () => {
      for (const stray of [zzz, snore]) stray.active = false;
      says.picture = 'counting';
      says.y = 160;
      pop.active = true;
      this.after(0.6, () => {
        pop.active = false;
      });
      sheep.picture = 'awake';
      sheep.run(hopBy({}, 0.5, { height: 40 }));
      // He has counted sheep to fall asleep, and the last one is late.
      this.after(0.7, () => {
        counted.active = true;
        counted.run(hopTo({ x: -55 }, 0.5, { height: 60 }));
      });
      // And who is number 100?
      this.after(1.6, () => {
        speaker.active = false;
        hundredth.active = true;
        hundredth.run(hopTo({ x: 135 }, 0.5, { height: 40 }));
      });
    };
    /** Under a finger, the bubble swells before it bursts. */
    const burst = () => {
      snore.stopRuns();
      snore.run(scaleTo(2, 0.35), wakeUp);
    };

    for (const [thing, look] of [
      [cake, 'dreaming'],
      [speaker, 'snoring'],
    ] as const)
      this.clickTarget({
        elementNode: thing,
        limitedRange: 'default',
        wrongCallback: () => {
          this.react(sheep, look);
          this.react(says, thing === speaker ? 'quiet' : 'cake');
        },
      });
    for (const thing of [sheep, zzz]) {
      stir(thing);
      this.clickError({ elementNode: thing, wrongCallback: snoreOn });
    }
    zzz.on('move', () => {
      snoreOn();
      this.react(says, 'mySnore');
    });
    this.clickCallBack({
      elementNode: snore,
      stopPropagation: true,
      endCallback: (event) => {
        this.right(event, 3.4);
        burst();
      },
    });
    this.pinchTarget({
      elementNode: nose,
      winDis: PINCHED,
      singleFingerDis: 12,
      endCallback: (event) => {
        this.right(event, 3);
        wakeUp();
      },
    });
    this.longPressTarget({
      elementNode: nose,
      progressCallback: (share) => {
        snore.scale = 0.6 + 1.2 * share;
      },
      endCallback: () => {
        this.react(says, 'bubble');
        snore.runIfIdle(pulse(3, 1.6));
      },
      winCallback: (event) => {
        this.right(event, 3);
        wakeUp();
      },
    });
    this.setAccelerometerEnabled(true);
  }

  /** Shaken, the sheep dreams that he is at sea. */
  override onAccelerometerChange(accEvent: Motion) {
    const rock = () => {
      this.react(this.says, 'boat');
      this.sheep.runIfIdle(wobble(2, 6));
    };
    this.onShake({ accEvent, progressCallback: rock, winCallback: rock });
  }
}
