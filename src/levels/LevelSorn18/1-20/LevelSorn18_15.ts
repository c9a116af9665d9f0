import { hide, hopTo, levelScene, moveTo, picture, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('猫妈妈在哪儿？快让她出来', {
  home: picture('home', { y: -40 }),
  door: picture({ shut: 'door1', open: 'door2' }, { x: 140, y: 62 }),
  mum: picture({ called: 'mom', eating: 'momEating' }, { x: 128, y: 36, active: false }),
  cabinet: picture('cabinet', { x: -112, y: -10 }),
  tin: picture({ shut: 'cup1', open: 'cup2' }, { x: -90, y: 134 }),
  wool: picture('horse', { x: 150, y: -345 }),
  kitten: picture(
    { lonely: 'baby', crying: 'babyCrying', happy: 'babyHappy', munching: 'babyMunching' },
    { x: -110, y: -290, life: 'breathe' },
  ),
  remark: picture('question', { x: 110, y: 235, active: false }),
  nextTime: picture('nextTime', { x: -125, y: -135, active: false }),
});

/** Where the tin lands on the floor. */
const ON_FLOOR = { x: -45.938, y: -118 };
/** Where the mother stops with the tin. */
const AT_THE_TIN = { x: 100, y: -135 };

/**
 * "Where is the cat's mum? Make her come out." Drop the biscuit tin: no cat is deaf to that noise. There are enough
 * biscuits for both.
 */
export class LevelSorn18_15 extends SornLevel.on(scene) {
  openTouch() {
    const { door, mum, cabinet, tin, wool, kitten, remark, nextTime } = this;
    // The wool comforts the kitten for a moment, but calls nobody.
    this.decoy(wool, () => {
      this.react(kitten, 'happy');
      wool.runIfIdle(wobble());
    });
    this.decoy([kitten, door, cabinet], (_touch, thing) => {
      this.react(kitten, 'crying');
      if (thing !== kitten) thing.runIfIdle(wobble());
      if (thing === cabinet) tin.runIfIdle(wobble());
    });
    this.touch(tin, (touch) => {
      this.right(touch, 3);
      tin.run(moveTo(ON_FLOOR, 0.2), 'open', wait(1.3), hide());
      door.run(wait(0.2), 'open');
      // She comes for the biscuits, and shares them.
      mum.run(wait(0.2), show(), wait(0.9), hopTo(AT_THE_TIN, 0.4, { height: 60 }), 'eating');
      remark.run(wait(0.2), show(), wait(1.3), hide());
      kitten.run(wait(0.2), 'happy', wait(1.3), 'munching');
      nextTime.run(wait(1.6), show());
    });
  }
}
