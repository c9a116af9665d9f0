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
  together,
  turnBy,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('快被冲下瀑布了，他该游去找谁？', {
  waterfall: picture('bg', { y: -40 }),
  foam: picture('foam', { x: 120, y: -165, life: 'shiver' }),
  leapingFish: picture({ plain: 'fish', winged: 'fishWinged' }, { x: 158, y: 8, rotation: 40, life: 'float' }),
  tumblingFish: picture('fish', { x: -120, y: -290, life: 'float' }),
  stars: picture('stars', { x: -155, y: -212, active: false, life: 'sway' }),
  rainbow: picture('rainbow', { x: 10, y: 150, scale: 0 }),
  swimmer: picture({ swimming: 'boy1', riding: 'boy2', ordering: 'boy3' }, { x: -135, y: 205, life: 'float' }),
  ring: picture('ring', { x: 0, y: 190, life: 'float' }),
  excuse: picture(
    { nothing: null, fellToo: 'fellToo', tooLate: 'tooLate', waitForMe: 'waitForMe' },
    { x: -85, y: -130 },
  ),
  welcome: picture({ aboard: 'welcome', meal: 'meal' }, { x: -60, y: 310, active: false }),
});

/** The lip of the fall, and where the water lands. */
const BRINK = { x: -21, y: 186 };
const POOL = { x: 133, y: -96 };

/**
 * "He is about to go over the waterfall. Whom should he swim to?" The fish that leaps up the fall: drag him to it, or
 * tap it. It has wings, which it spreads when he has failed elsewhere. The other fish has gone over the fall itself,
 * and the ring that floats beside him goes over it with him.
 */
export class LevelSorn17_137 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { waterfall, leapingFish, tumblingFish, stars, ring, rainbow, swimmer, excuse, welcome } = this;
    let falling = false;
    const sweepAway = () => {
      this.play('click');
      falling = true;
      swimmer.stopRuns();
      swimmer.run(place(swimmer.startPos), moveTo(BRINK, 1), turnTo(31, 0.1), moveTo(POOL, 0.7), () => {
        falling = false;
        swimmer.position = swimmer.startPos;
        swimmer.rotation = 0;
      });
    };
    const spreadWings = () => this.react(leapingFish, 'winged', 2.5);
    /** He floats in the ring, and both go over the fall. */
    const fallInRing = () => {
      this.play('click');
      falling = true;
      this.put(swimmer, ring, 0.1);
      for (const floating of [swimmer, ring])
        floating.run(
          wait(0.15),
          moveTo(BRINK, 0.3),
          moveTo(POOL, 0.6),
          floating === swimmer ? spreadWings : bob(),
          wait(1.6),
          place(floating.startPos),
          () => {
            falling = false;
          },
        );
      this.after(1.05, () => this.react(excuse, 'tooLate', 1.8));
    };
    const loopTheLoop = () => {
      const flight = hopTo({ x: 80, y: 90 }, 0.7, { height: 90 });
      rainbow.run(scaleTo(1, 0.7));
      swimmer.run(together(flight, turnBy(360, 0.7), scaleTo(1.15, 0.7)), () => {
        welcome.active = true;
        excuse.picture = 'waitForMe';
        stars.active = false;
        tumblingFish.scaleY = 1;
        tumblingFish.run(bob());
        this.after(1, () => {
          swimmer.picture = 'ordering';
          swimmer.run(bob(1, 20));
          welcome.picture = 'meal';
        });
      });
    };

    const ride = () => {
      leapingFish.active = false;
      swimmer.picture = 'riding';
      swimmer.position = swimmer.startPos;
      this.right(swimmer, 3);
      loopTheLoop();
      // The ring is washed down to the other fish.
      ring.stopRuns();
      ring.run(moveTo(BRINK, 0.2), moveTo(POOL, 0.4), hopTo({ x: -12, y: -325 }, 0.4, { height: 60 }));
    };

    this.decoy(waterfall);
    this.touch(leapingFish, { on: 'tap', when: () => !falling }, ride);
    this.drag(swimmer, {
      to: leapingFish,
      orBring: leapingFish,
      when: () => !falling,
      tap: sweepAway,
      miss: 'stay',
      missed: () => {
        if (meet(swimmer, middleOf(ring, 0.6))) return fallInRing();
        this.sendHome(swimmer);
        if (meet(swimmer, tumblingFish)) {
          // It keels over.
          this.react(excuse, 'fellToo', 2);
          this.flash(tumblingFish, { scaleY: -1 }, 2);
          this.showBriefly(stars);
          spreadWings();
        }
      },
      hit: ride,
    });
    this.drag(ring, { to: swimmer, when: () => !falling, tap: fallInRing, miss: 'home', hit: fallInRing });
  }
}
