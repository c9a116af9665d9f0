import {
  area,
  hide,
  hopBy,
  hopTo,
  KaLevel,
  levelScene,
  moveBy,
  picture,
  scaleTo,
  set,
  stir,
  together,
  wait,
  wobble,
} from '#kit';

/** A step of the finger downwards makes it duck if it is longer than this, in units. */
const SWIPE_STEP = 5;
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
  // The edge of the door beside the rabbit's ears, which its box covers.
  doorEdge: area({ x: 212, y: -222, width: 36, height: 90 }),
  hammer: picture('role_2', { x: 30, y: -365 }),
  lemonade: picture('role_3', { x: -150, y: -345 }),
  advice: picture({ none: null, tall: 'tall', costly: 'costly', stays: 'stays', meToo: 'meToo' }, { x: 75, y: -180 }),
  remark: picture({ none: null, where: 'where', full: 'full', neat: 'neat' }, { x: 95, y: 180 }),
});

/**
 * "The door is too low. How does the giraffe get into the washroom?" Swipe it down: it only has to duck. Then the
 * rabbit has to wait.
 */
export class LevelKa9_32 extends KaLevel.on(scene) {
  openTouch() {
    const { door, doorEdge, giraffe, rabbit, hammer, lemonade, advice, remark } = this;
    const bumpHead = () => {
      this.react(rabbit, 'laughing');
      this.react(giraffe, 'puzzled');
      this.react(advice, 'tall');
      giraffe.runIfIdle(moveBy({ x: 90 }, 0.12), hopBy({ x: -90 }, 0.4, { height: 40 }));
    };
    const knockAtDoor = () => {
      this.react(rabbit, 'laughing');
      this.react(advice, 'costly');
      hammer.runIfIdle(wobble(2, 12));
      door.runIfIdle(wobble(3, 2));
    };
    this.decoy(rabbit, bumpHead);
    this.decoy(hammer, knockAtDoor);
    this.touch([door, doorEdge], () => {
      this.react(advice, 'stays');
      door.runIfIdle(wobble(3, 2));
    });
    this.decoy(lemonade, () => {
      this.react(giraffe, 'urgent');
      this.react(remark, 'full');
      giraffe.runIfIdle(hopBy({}, 1, { height: 24, hops: 5 }));
    });
    stir(giraffe, 24);
    this.swipe(giraffe, 'down', SWIPE_STEP, (touch) => {
      this.right(touch, 2.6);
      giraffe.stopRuns();
      giraffe.run(
        'ducking',
        set({ life: 'breathe' }),
        wait(0.3),
        together(hopTo({ x: 118, y: -92 }, 0.9, { height: 12, hops: 4 }), scaleTo(0.66, 0.9)),
        wait(0.6),
        hide(),
      );
      door.run('open', wait(1.8), 'occupied');
      remark.run(wait(1.2), 'neat', wait(0.6), 'none');
      rabbit.run(wait(1.2), 'laughing', wait(0.6), 'urgent', set({ life: 'hop' }));
      advice.run(wait(1.8), 'meToo');
    });
    this.touch(giraffe, 'lift', (touch) => {
      this.wrong(touch);
      if (touch.way.x > TO_DOOR) bumpHead();
      else {
        this.react(giraffe, 'urgent');
        this.react(remark, 'where');
      }
    });
  }
}
