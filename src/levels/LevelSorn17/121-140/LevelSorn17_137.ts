import {
  bob,
  EarlySorn17Level,
  hopTo,
  levelScene,
  meet,
  moveTo,
  picture,
  place,
  scaleTo,
  together,
  turnBy,
  turnTo,
} from '#kit';

const scene = levelScene('快被冲下瀑布了，他该游去找谁？', {
  waterfall: picture('bg', { y: -40 }),
  foam: picture('foam', { x: 120, y: -165, life: 'shiver' }),
  leapingFish: picture('fish', { x: 165, y: 75, rotation: 40, life: 'float' }),
  tumblingFish: picture('fish', { x: -120, y: -290, life: 'float' }),
  stars: picture('stars', { x: -155, y: -212, active: false, life: 'sway' }),
  ring: picture('ring', { x: 110, y: -340, life: 'float' }),
  rainbow: picture('rainbow', { x: 10, y: 150, scale: 0 }),
  swimmer: picture({ swimming: 'boy1', riding: 'boy2' }, { x: -135, y: 205, life: 'float' }),
  excuse: picture(
    { nothing: null, fellToo: 'fellToo', tooLate: 'tooLate', waitForMe: 'waitForMe' },
    { x: -85, y: -130 },
  ),
  welcome: picture('welcome', { x: -60, y: 310, active: false }),
});

/** The lip of the fall, and where the water lands. */
const BRINK = { x: -21, y: 186 };
const POOL = { x: 133, y: -96 };

/**
 * "He is about to go over the waterfall. Whom should he swim to?" The flying fish that leaps up the fall: drag him to it, or
 * tap it.
 * The other fish and the ring have gone over it themselves.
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
    const loopTheLoop = () => {
      const flight = hopTo({ x: 80, y: 90 }, 0.7, { height: 90 });
      rainbow.run(scaleTo(1, 0.7));
      swimmer.run(together(flight, turnBy(360, 0.7), scaleTo(1.15, 0.7)), () => {
        welcome.active = true;
        excuse.picture = 'waitForMe';
        stars.active = false;
        tumblingFish.scaleY = 1;
        tumblingFish.run(bob());
      });
    };

    const ride = () => {
      leapingFish.active = false;
      swimmer.picture = 'riding';
      swimmer.position = swimmer.startPos;
      this.right(swimmer);
      loopTheLoop();
    };

    this.decoy(waterfall);
    this.touch(leapingFish, { on: 'tap', when: () => !falling }, ride);
    this.drag(swimmer, {
      to: leapingFish,
      orBring: leapingFish,
      when: () => !falling,
      tap: sweepAway,
      missed: () => {
        if (meet(swimmer, tumblingFish)) {
          // It keels over.
          this.react(excuse, 'fellToo', 2);
          this.flash(tumblingFish, { scaleY: -1 }, 2);
          this.showBriefly(stars);
        } else if (meet(swimmer, ring)) this.react(excuse, 'tooLate', 2);
      },
      hit: ride,
    });
  }
}
