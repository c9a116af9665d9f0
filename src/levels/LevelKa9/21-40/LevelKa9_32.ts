import {
  hopBy,
  hopTo,
  isTap,
  KaLevel,
  levelScene,
  moveBy,
  picture,
  scaleTo,
  stir,
  type Touch,
  together,
  wait,
  wobble,
} from '#kit';

/** A quick step of the finger downwards makes it duck if it is longer than this, in units, and so does a slow pull. */
const SWIPE_STEP = 5;
const SLOW_PULL = 40;
/** The scale to which two fingers have to squeeze it. */
const SQUEEZED = 0.8;
/** It tries the door if it is pulled this far to the right, in units. */
const TO_DOOR = 30;

const scene = levelScene('门太矮，长颈鹿怎么进洗手间？', {
  restaurant: picture('restaurant', { y: -40 }),
  door: picture({ shut: 'toilet', open: 'toiletOpen', occupied: 'toiletOccupied' }, { x: 125, y: -82 }),
  giraffe: picture(
    { waiting: 'role_4', puzzled: 'giraffePuzzled', urgent: 'giraffeUrgent', ducking: 'role_5' },
    { x: -101, y: -10, life: 'shiver' },
  ),
  rabbit: picture(
    { polite: 'role_1', laughing: 'rabbitLaughing', urgent: 'rabbitUrgent' },
    { x: 180, y: -316, life: 'breathe' },
  ),
  hammer: picture('role_2', { x: 30, y: -365 }),
  lemonade: picture('role_3', { x: -150, y: -345 }),
  advice: picture({ none: null, tall: 'tall', costly: 'costly', meToo: 'meToo' }, { x: 75, y: -180 }),
  remark: picture({ none: null, full: 'full', neat: 'neat' }, { x: 95, y: 180 }),
});

/**
 * "The door is too low. How does the giraffe get into the washroom?" Swipe it down: it only has to duck. Then the
 * rabbit has to wait.
 */
export class LevelKa9_32 extends KaLevel.on(scene) {
  openTouch() {
    const { door, giraffe, rabbit, hammer, lemonade, advice, remark } = this;
    const bumpHead = () => {
      this.react(rabbit, 'laughing');
      this.react(giraffe, 'puzzled');
      this.react(advice, 'tall');
      giraffe.runIfIdle(moveBy({ x: 90 }, 0.12), hopBy({ x: -90 }, 0.4, { height: 40 }));
    };
    this.decoy(rabbit, bumpHead);
    this.decoy([hammer, door], () => {
      this.react(rabbit, 'laughing');
      this.react(advice, 'costly');
      hammer.runIfIdle(wobble(2, 12));
      door.runIfIdle(wobble(3, 2));
    });
    this.decoy(lemonade, () => {
      this.react(giraffe, 'urgent');
      this.react(remark, 'full');
      giraffe.runIfIdle(hopBy({}, 1, { height: 24, hops: 5 }));
    });
    stir(giraffe, 24);
    const duck = (touch: Touch) => {
      this.right(touch, 2.6);
      door.picture = 'open';
      giraffe.picture = 'ducking';
      giraffe.life = 'breathe';
      giraffe.stopRuns();
      giraffe.run(
        wait(0.3),
        together(hopTo({ x: 118, y: -92 }, 0.9, { height: 12, hops: 4 }), scaleTo(0.66, 0.9)),
        () => {
          remark.picture = 'neat';
          rabbit.picture = 'laughing';
        },
        wait(0.6),
        () => {
          giraffe.active = false;
          remark.picture = 'none';
          door.picture = 'occupied';
          rabbit.picture = 'urgent';
          rabbit.life = 'hop';
          advice.picture = 'meToo';
        },
      );
    };
    this.touch(giraffe, 'lift', (touch) => {
      if (touch.way.y <= -SLOW_PULL) return duck(touch);
      // To the door is half the way.
      if (touch.way.x > TO_DOOR) return bumpHead();
      if (!isTap(touch.event)) this.wrong(touch);
      this.react(giraffe, 'urgent');
    });
    this.swipe(giraffe, 'down', SWIPE_STEP, duck);
    // Two fingers may squeeze it lower too.
    this.pinch(giraffe, {
      min: SQUEEZED,
      max: 1,
      scaled: (scale, touch) => {
        if (scale <= SQUEEZED) duck(touch);
      },
    });
  }
}
