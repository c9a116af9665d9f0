import {
  distance,
  eased,
  hopBy,
  levelScene,
  meet,
  moveTo,
  picture,
  place,
  scaleTo,
  set,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('小狗睡在路中间，怎样叫醒它？', {
  ground: picture('ground', { y: -40 }),
  couple: picture(
    { waiting: 'couple', straining: 'coupleStraining', happy: 'coupleHappy', jumping: 'coupleJumping' },
    { x: -92, y: -20, life: 'breathe' },
  ),
  kitten: picture('kitten', { x: -8, y: -272, scaleX: -1, life: 'breathe' }),
  dog: picture({ asleep: 'dog1', blinking: 'dogBlinking', awake: 'dog2' }, { x: 75, y: -235, life: 'breathe' }),
  snores: picture('snores', { x: 175, y: -60, life: 'float' }),
  bag: picture('bag', { x: -172, y: -360 }),
  alarm: picture('pic', { scale: 0 }),
  ringing: picture('ringing', { active: false }),
  soFewPats: picture('soFewPats', { x: 86, y: -55, active: false }),
  flatBattery: picture('flatBattery', { x: -60, y: -165, active: false }),
  notMe: picture('notMe', { x: 160, y: 25, active: false }),
  tooHeavy: picture('tooHeavy', { x: -130, y: -255, active: false }),
});

/** The share of the pats after which the dog rolls over in its sleep. */
const ROLLS_OVER = 0.5;
/** Where the kitten is seen sleeping once the dog is up. */
const BESIDE_DOG = { x: 5, y: -345 };

/**
 * "The dog has fallen asleep across the path. How do you wake it?" Pat it five times, quickly: at first it only blinks
 * and rolls over. The snoring was the kitten's, whose tail sticks out behind it, and which sleeps on. The heavy bag,
 * thrown with two fingers, holds an alarm clock with a flat battery, which rings after all once it is too late.
 */
export class LevelSorn5_274 extends WriteLevel.on(scene) {
  openTouch() {
    const { ground, couple, kitten, dog, bag, alarm, soFewPats, flatBattery, tooHeavy } = this;
    for (const thing of [ground, couple, kitten]) this.clickError({ elementNode: thing });
    this.clickError({
      elementNode: alarm,
      wrongCallback: () => {
        alarm.runIfIdle(wobble(2));
        this.showBriefly(flatBattery, 2);
      },
    });
    this.tapMoreTarget({
      elementNode: dog,
      stopPropagation: true,
      progressCallback: (share) => {
        dog.picture = share > 0 ? 'blinking' : 'asleep';
        dog.scaleX = share > ROLLS_OVER ? -1 : 1;
        if (share > 0) dog.runIfIdle(wobble(1, 2 + 6 * share));
        else this.showBriefly(soFewPats);
      },
      endCallback: () => this.#wake(),
    });
    this.clickTarget({
      elementNode: bag,
      twoFinger: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(bag, dog),
      endCallback: () => {
        if (bag.isNotMove) return;
        bag.isNotMove = true;
        bag.position = { x: dog.x - dog.width / 2, y: dog.y + 1.3 * dog.height };
        bag.run(eased(moveTo(dog, 0.3), 'backIn'), hopBy({ x: -120, y: -50 }, 0.6, { height: 100, hops: 2 }), () => {
          alarm.position = bag.position;
          alarm.run(scaleTo(1, 0.3));
        });
      },
      wrongCallback: () => {
        // Two fingers did lift it, if it isn't at home. It only missed the dog, which yawns at the thump.
        if (distance(bag.position, bag.startPos) > 0) return this.react(dog, 'blinking');
        this.react(couple, 'straining');
        this.showBriefly(tooHeavy);
      },
    });
  }

  #wake() {
    const { couple, dog, kitten, snores, notMe, bag, alarm, ringing } = this;
    this.right(dog, 2.4);
    dog.run('awake', set({ scaleX: 1 }), hopBy({ x: 30, y: 20 }, 0.4, { height: 50 }));
    kitten.run(set({ ...BESIDE_DOG, scaleX: 1, z: 1 }));
    snores.position = { x: -75, y: -240 };
    notMe.active = true;
    // Too late, and from inside the bag, the alarm clock goes off.
    const clock = alarm.scale > 0 ? alarm : bag;
    clock.run(wait(1.1), wobble(6, 10));
    ringing.run(wait(1.1), place({ x: clock.x + 12, y: clock.y + 105 }), show());
    couple.run('happy', wait(1.1), 'jumping', hopBy({}, 0.4, { height: 45 }));
  }
}
