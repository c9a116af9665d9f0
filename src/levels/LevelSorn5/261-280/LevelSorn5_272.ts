import {
  bob,
  hide,
  hopTo,
  isTap,
  lengthOf,
  levelScene,
  meet,
  moveTo,
  type Node,
  picture,
  stir,
  WriteLevel,
  wobble,
} from '#kit';

const scene = levelScene('球赛开始了，快把电视打开', {
  room: picture('room', { y: -40 }),
  darkTv: picture('screen1', { y: 215 }),
  runningTv: picture({ match: 'screen2', deserted: 'screenDeserted' }, { y: 215, active: false }),
  keeper: picture('keeper', { x: -15, y: 192, active: false, life: 'breathe' }),
  couple: picture({ waiting: 'couple', happy: 'coupleHappy' }, { x: -108, y: -105, life: 'breathe' }),
  auntie: picture(
    { searching: 'girl', pointing: 'auntiePointing', happy: 'auntieHappy', caught: 'auntieCaught' },
    { x: 170, y: -105, life: 'breathe' },
  ),
  spareChair: picture('chair', { x: -70, y: -335 }),
  remote: picture('remote', { x: 95, y: -389 }),
  chair: picture('chair', { x: 95, y: -335 }),
  table: picture('table', { x: 90, y: -292 }),
  ball: picture('ball', { x: -22, y: 205, active: false }),
  bag: picture('bag', { x: -188, y: -365 }),
  banana: picture('icon', { x: -188, y: -330, active: false }),
  lostBall: picture({ where: 'lostBall', giveBack: 'giveBack' }, { x: 165, y: 318, active: false }),
  rattle: picture('rattle', { x: 95, y: -290, active: false }),
  brokenButton: picture('brokenButton', { x: -75, y: 105, active: false }),
});

/** How far, in units from the middle, the middle of a piece of furniture may be pushed. */
const REACH = 310;
/**
 * From how many units on a push or a lift was meant to clear the way. The thing then slides on to the side by itself.
 */
const PUSHED = 80;
/** Up to how many units to the left a thing still counts as lifted straight up. It then comes down on the right. */
const STRAIGHT = 30;

/**
 * "The match is on: quick, turn on the TV." Push the table aside, then the chair under it, and take the remote control
 * that they hide. The bag holds nothing but a banana, which turns on no TV.
 */
export class LevelSorn5_272 extends WriteLevel.on(scene) {
  openTouch() {
    const { darkTv, runningTv, couple, auntie, ball, spareChair, remote, chair, table, bag, banana } = this;
    const { keeper, lostBall, rattle, brokenButton } = this;
    const clatter = () => {
      rattle.active = false;
      if (meet(remote, chair)) this.showBriefly(rattle, 2);
    };
    // Furniture that is lifted for a look beneath comes down beside what it hid.
    const pushAside = (thing: Node, slides = 0) =>
      this.clickTarget({
        elementNode: thing,
        limitedRange: 'custom',
        limitedCustomArr: { xMin: -REACH, xMax: REACH },
        staysOutOfReach: true,
        endType: 'userCallback',
        endCallback: (event) => {
          if (isTap(event)) {
            this.play('click');
            thing.runIfIdle(wobble(2, 3));
            clatter();
            return;
          }
          const home = thing.startPos;
          const way = { x: thing.x - home.x, y: thing.y - home.y };
          const side = way.x < -STRAIGHT ? -1 : 1;
          const x = lengthOf(way) < PUSHED ? thing.x : home.x + side * Math.max(side * way.x, slides);
          thing.run(moveTo({ x, y: home.y }, 0.2), clatter);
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
    const offerBanana = () => {
      if (banana.busy) return;
      banana.active = true;
      banana.run(hopTo({ x: 120, y: -60 }, 0.5, { height: 120 }), hide(), () => {
        banana.position = banana.startPos;
        this.react(auntie, 'pointing', 3);
      });
    };
    stir(bag);
    bag.on(['end', 'cancel'], (event) => {
      if (!this.gameOver && !event.taken && !isTap(event)) offerBanana();
    });
    this.tapMoreTarget({
      elementNode: bag,
      progressCallback: () => bag.runIfIdle(wobble(1)),
      endCallback: offerBanana,
    });
    pushAside(spareChair);
    pushAside(chair, 150);
    pushAside(table, 220);
    this.clickTarget({
      elementNode: remote,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        this.play('click');
        this.right(darkTv, 3);
        remote.active = false;
        runningTv.active = true;
        couple.picture = 'happy';
        auntie.picture = 'happy';
        // The shot is so hard that the ball leaves the screen, and the goalkeeper misses it.
        ball.active = true;
        ball.run(hopTo({ x: 130, y: -160 }, 0.8, { height: 90 }), hopTo({ x: 160 }, 0.3, { height: 40 }), () => {
          lostBall.active = true;
          // The goalkeeper comes after his ball.
          this.after(0.8, () => {
            runningTv.picture = 'deserted';
            keeper.active = true;
            keeper.run(bob(2));
            lostBall.picture = 'giveBack';
            auntie.picture = 'caught';
          });
        });
        for (const thing of [table, chair]) thing.run(moveTo(thing.startPos, 0.4));
      },
    });
  }
}
