import {
  levelScene,
  moveTo,
  type Node,
  picture,
  scaleTo,
  stir,
  together,
  WriteLevel,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('球赛开始了，快把电视打开', {
  room: picture('room', { y: -40 }),
  darkTv: picture('screen1', { y: 215 }),
  runningTv: picture('screen2', { y: 215, active: false }),
  couple: picture({ waiting: 'couple', happy: 'coupleHappy' }, { x: -108, y: -105, life: 'breathe' }),
  auntie: picture({ searching: 'girl', happy: 'auntieHappy' }, { x: 170, y: -105, life: 'breathe' }),
  spareChair: picture('chair', { x: -70, y: -335 }),
  remote: picture('remote', { x: 150, y: -330 }),
  chair: picture('chair', { x: 150, y: -335 }),
  table: picture('table', { x: 90, y: -292 }),
  bag: picture('bag', { x: -188, y: -365 }),
  banana: picture('icon', { x: -195, y: -245, scale: 0 }),
  rattle: picture('rattle', { x: 110, y: -220, active: false }),
  slidBack: picture('slidBack', { x: 110, y: -220, active: false }),
  brokenButton: picture('brokenButton', { x: -75, y: 105, active: false }),
});

/** From how many units on a push was meant to clear the way, and was only too short. */
const PUSHED = 30;

/**
 * "The match is on: quick, turn on the TV." Push the table off the screen, then the chair under it, and tap the remote control
 * that they hide. The bag holds nothing but a banana.
 */
export class LevelSorn5_272 extends WriteLevel.on(scene) {
  openTouch() {
    const { darkTv, runningTv, couple, auntie, spareChair, remote, chair, table, bag, banana } = this;
    const { rattle, slidBack, brokenButton } = this;
    const clatter = () => {
      slidBack.active = false;
      this.showBriefly(rattle, 2);
    };
    const pushAway = (thing: Node, gone: () => void) =>
      this.clickTarget({
        elementNode: thing,
        limitedRange: 'default',
        moveY: false,
        endType: 'crashCallback',
        crashResultFun: () => this.isOutScreen({ elementNode: thing }),
        endCallback: () => {
          thing.active = false;
          gone();
        },
        wrongCallback: () => {
          // It is still where it was dropped, and about to glide home.
          const pushed = Math.abs(thing.x - thing.startPos.x) > PUSHED;
          thing.runIfIdle(wobble(2, 3));
          if (!pushed) return clatter();
          rattle.active = false;
          this.showBriefly(slidBack, 2);
        },
      });
    for (const thing of [darkTv, couple, auntie])
      this.clickError({
        elementNode: thing,
        wrongCallback: () => {
          thing.runIfIdle(wobble(1, 3));
          if (thing === darkTv) this.showBriefly(brokenButton, 2);
        },
      });
    wobbleAtTouch(spareChair);
    stir(bag);
    this.tapMoreTarget({
      elementNode: bag,
      progressCallback: () => bag.runIfIdle(wobble(1)),
      endCallback: () => {
        banana.position = bag.position;
        banana.run(together(scaleTo(1, 0.4), moveTo(banana.startPos, 0.4)));
      },
    });
    pushAway(table, () => {
      clatter();
      pushAway(chair, () => {
        rattle.active = false;
      });
    });
    this.clickCallBack({
      elementNode: remote,
      endCallback: () => {
        runningTv.active = true;
        this.right(darkTv);
        couple.picture = 'happy';
        auntie.picture = 'happy';
      },
    });
  }
}
