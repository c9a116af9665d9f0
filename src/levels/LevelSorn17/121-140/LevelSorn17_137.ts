import {
  bob,
  EarlySorn17Level,
  hopTo,
  levelScene,
  meet,
  middleOf,
  moveTo,
  picture,
  place,
  scaleTo,
  type Touch,
  together,
  turnBy,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('小猫快被冲下瀑布了，怎么救它？', {
  waterfall: picture('bg', { y: -40 }),
  foam: picture('foam', { x: 120, y: -165, life: 'shiver' }),
  leapingFish: picture({ plain: 'fish', winged: 'fishWinged' }, { x: 152, y: 8, rotation: 40, life: 'float' }),
  tumblingFish: picture({ plain: 'fish', dizzy: 'fishDizzy' }, { x: -120, y: -290, life: 'float' }),
  rainbow: picture('rainbow', { x: 10, y: 150, scale: 0 }),
  swimmer: picture({ swimming: 'boy1', riding: 'boy2', ordering: 'boy3' }, { x: -135, y: 205, life: 'float' }),
  // Its place is its upper left edge, so that a cat in the same place has it round its waist.
  ring: picture('ring', { x: -35, y: 226, anchorX: 0.23, anchorY: 0.9, life: 'float' }),
  excuse: picture(
    { nothing: null, fellToo: 'fellToo', notForFalls: 'notForFalls', nextFlight: 'nextFlight' },
    { x: -85, y: -130 },
  ),
  catSays: picture({ nothing: null, wet: 'wet', tooHigh: 'tooHigh', aboard: 'aboard', meal: 'meal' }, { y: 315 }),
});

/** The lip of the fall, and where the water lands. */
const BRINK = { x: -21, y: 186 };
const POOL = { x: 133, y: -96 };

/**
 * "The cat is about to go over the waterfall. How can it be saved?" Drag it to the fish that leaps up the fall: that
 * one has wings, which it spreads when the cat has failed elsewhere. The other fish has gone over the fall itself, and
 * the ring that floats beside the cat goes over it too.
 */
export class LevelSorn17_137 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { waterfall, leapingFish, tumblingFish, ring, rainbow, swimmer, excuse, catSays } = this;
    let falling = false;
    const sweepAway = (touch: Touch) => {
      this.play('click');
      falling = true;
      swimmer.stopRuns();
      swimmer.run(place(swimmer.startPos), moveTo(BRINK, 1), turnTo(31, 0.1), moveTo(POOL, 0.7), () => {
        falling = false;
        swimmer.position = swimmer.startPos;
        swimmer.rotation = 0;
        this.wrong(touch);
      });
    };
    const spreadWings = () => this.react(leapingFish, 'winged', 2.5);
    /** The cat floats in the ring, and both go over the fall. */
    const fallInRing = () => {
      this.play('click');
      falling = true;
      this.put(swimmer, ring, 0.1);
      for (const floating of [swimmer, ring])
        floating.run(wait(0.15), moveTo(BRINK, 0.3), moveTo(POOL, 0.6), wait(1.6), place(floating.startPos), () => {
          falling = false;
        });
      this.after(1.05, () => {
        spreadWings();
        this.react(excuse, 'notForFalls', 1.6);
      });
    };

    this.decoy(waterfall);
    this.decoy(leapingFish, 'lift', () => this.react(catSays, 'tooHigh'));
    this.decoy(tumblingFish, 'lift', () => tumblingFish.runIfIdle(bob()));
    this.drag(swimmer, {
      to: leapingFish,
      when: () => !falling,
      tap: sweepAway,
      miss: 'stay',
      missed: () => {
        if (meet(middleOf(swimmer, 0.5), middleOf(ring, 0.6))) return fallInRing();
        this.sendHome(swimmer);
        if (!meet(swimmer, tumblingFish)) return this.react(catSays, 'wet');
        this.react(excuse, 'fellToo', 2);
        this.react(tumblingFish, 'dizzy', 2);
        spreadWings();
      },
      hit: () => {
        leapingFish.active = false;
        swimmer.position = swimmer.startPos;
        this.right(swimmer, 3);
        const loop = [hopTo({ x: 80, y: 90 }, 0.7, { height: 90 }), turnBy(360, 0.7), scaleTo(1.15, 0.7)];
        swimmer.run('riding', together(...loop), wait(1), 'ordering', bob(1, 20));
        rainbow.run(scaleTo(1, 0.7));
        catSays.run(wait(0.7), 'aboard', wait(0.9), 'meal');
        excuse.run(wait(2.3), 'nextFlight');
        tumblingFish.run(wait(2.3), bob());
        // The ring is washed down to the other fish.
        ring.run(moveTo(BRINK, 0.2), moveTo(POOL, 0.4), hopTo({ x: -47, y: -290 }, 0.4, { height: 60 }));
      },
    });
    // While something falls, nobody can take the ring, but a touch on it still costs.
    this.decoy(ring, { on: 'lift', when: () => falling });
    const throwRing = (touch: Touch) => {
      fallInRing();
      this.wrong(touch);
    };
    this.drag(ring, {
      to: swimmer,
      when: () => !falling,
      tap: throwRing,
      hit: throwRing,
      miss: 'lose',
      missSound: 'click',
    });
  }
}
