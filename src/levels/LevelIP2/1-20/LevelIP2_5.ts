import {
  area,
  hide,
  hopBy,
  hopTo,
  levelScene,
  type Motion,
  picture,
  pulse,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('小羊睡得好香，怎样才能叫醒他？', {
  meadow: picture('meadow', { y: -40 }),
  sheep: picture(
    { asleep: 'sheep1', dreaming: 'sheepDreaming', snoring: 'sheepSnoring', awake: 'sheep2' },
    {
      x: 20,
      y: -60,
      life: 'breathe',
    },
  ),
  bed: picture('bed', { x: 20, y: -178 }),
  zzz: picture('zzz', { x: 60, y: 190, life: 'float' }),
  pop: picture('pop', { x: -75, y: -30, active: false }),
  says: picture(
    {
      none: null,
      stuffed: 'stuffed',
      boat: 'boat',
      mySnore: 'mySnore',
      quiet: 'quiet',
      counting: 'counting',
      cake: 'moreCake',
    },
    { x: -50, y: 110 },
  ),
  // It ends below his eyes.
  nose: area({ x: -62, y: -112, width: 130, height: 76 }, { snore: picture('snore', { x: -18, scale: 0.6 }) }),
  cake: picture('cake', { x: -162, y: -350, life: 'breathe' }),
  speaker: picture('speaker', { x: 155, y: -350, life: 'breathe' }),
  counted: picture('counted', { x: 330, y: -335, active: false }),
  hundredth: picture('hundredth', { x: 400, y: -275, active: false }),
});

/**
 * "The sheep is fast asleep. How do you wake him?" Press his nose and hold it: the bubble that he snores swells until
 * it bursts. He sleeps through the megaphone, and only dreams of the cake.
 */
export class LevelIP2_5 extends WriteLevel.on(scene) {
  openTouch() {
    const { sheep, zzz, snore, pop, says, nose, cake, speaker, counted, hundredth } = this;
    for (const [thing, look, words] of [
      [cake, 'dreaming', 'cake'],
      [speaker, 'snoring', 'quiet'],
    ] as const)
      this.clickTarget({
        elementNode: thing,
        limitedRange: 'default',
        wrongCallback: () => {
          this.react(sheep, look);
          this.react(says, words);
        },
      });
    for (const thing of [sheep, zzz])
      this.clickError({
        elementNode: thing,
        wrongCallback: () => {
          this.react(sheep, 'snoring');
          if (thing === zzz) this.react(says, 'mySnore');
        },
      });
    this.longPressTarget({
      elementNode: nose,
      progressCallback: (share) => {
        snore.scale = 0.6 + 1.2 * share;
      },
      endCallback: () => {
        this.react(says, 'stuffed');
        snore.runIfIdle(pulse(2, 2, 0.9));
      },
      winCallback: () => {
        this.right(nose, 3);
        for (const stray of [zzz, snore, cake, speaker]) stray.active = false;
        pop.run(show(), wait(0.6), hide());
        sheep.run('awake', hopBy({}, 0.5, { height: 40 }));
        // He has counted sheep to fall asleep, and the last one is late. And who is number 100?
        says.y = 160;
        says.picture = 'counting';
        counted.run(wait(0.7), show(), hopTo({ x: -55 }, 0.5, { height: 60 }));
        hundredth.run(wait(1.6), show(), hopTo({ x: 135 }, 0.5, { height: 40 }));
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
