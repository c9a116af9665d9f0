/*
 * Runs a search for a remote control that lies under a chair and a table, and plays the match once
 * it is tapped. The two covers come off in a fixed order, as the drag of the chair is set up when
 * the table has gone. The bag, the spare chair, the people and the dark screen are side tracks
 * that answer with a wobble, a bubble or a banana. The tap on the remote control ends the search
 * and starts several animations that run side by side and are tied together by their waiting times
 * alone.
 */
import {
  bob,
  hide,
  hopTo,
  isTap,
  levelScene,
  moveBy,
  type Node,
  picture,
  show,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

/**
 * The order of the entries matters: the remote control comes before the chair and the table, so
 * that both lie over it.
 */
const scene = levelScene('球赛开始了，快把电视打开', {
  room: picture('room', { y: -40 }),
  darkTv: picture('screen1', { y: 215 }),
  runningTv: picture({ match: 'screen2', deserted: 'screenDeserted' }, { y: 215, active: false }),
  keeper: picture('keeper', { x: -20, y: 200, active: false, life: 'breathe' }),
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
  rattle: picture('rattle', { x: 95, y: -150, active: false }),
  nothingHere: picture('nothingHere', { x: -70, y: -200, active: false }),
  pressIt: picture('pressIt', { x: 60, y: -290, active: false }),
  brokenButton: picture('brokenButton', { x: -75, y: 105, active: false }),
});

/**
 * "The match is on: quick, turn on the TV." Push the table off the screen, then the chair under it, and take the remote
 * control that they hide. The bag holds nothing but a banana, which turns on no TV.
 */
export class LevelSorn5_272 extends WriteLevel.on(scene) {
  openTouch() {
    const { darkTv, runningTv, couple, auntie, ball, spareChair, remote, chair, table, bag, banana } = this;
    const { keeper, lostBall, rattle, nothingHere, pressIt, brokenButton } = this;
    this.clickError({ elementNode: darkTv, wrongCallback: () => this.showBriefly(brokenButton) });
    for (const one of [couple, auntie])
      this.clickError({ elementNode: one, wrongCallback: () => one.runIfIdle(wobble(1, 3)) });
    // They won't sit down before the match is on.
    couple.on('move', () => this.gameOver || this.showBriefly(brokenButton));
    wobbleAtTouch(spareChair);
    spareChair.on('end', () => this.showBriefly(nothingHere));
    this.tapMoreTarget({
      elementNode: bag,
      progressCallback: () => bag.runIfIdle(wobble(1)),
      // The function at the end of the run waits for the steps before it, so she points the banana
      // after the flying one is hidden. Her picture has a banana of its own.
      endCallback: () =>
        banana.run(show(), hopTo({ x: 120, y: -60 }, 0.5, { height: 120 }), hide(), () =>
          this.react(auntie, 'pointing', 3),
        ),
    });
    // Makes a thing draggable sideways and calls gone once it has been dropped off the screen. A
    // drop that leaves it in view brings up the rattle bubble instead.
    const pushOut = (thing: Node, gone: () => void) =>
      this.clickTarget({
        elementNode: thing,
        limitedRange: 'default',
        moveY: false,
        endType: 'crashCallback',
        crashResultFun: () => this.isOutScreen({ elementNode: thing }),
        wrongCallback: () => this.showBriefly(rattle),
        endCallback: () => {
          thing.isNotMove = true;
          // The sign of x carries it on towards the side where it left: dropped at x -400, it
          // moves one more width to the left.
          thing.run(moveBy({ x: Math.sign(thing.x) * thing.width }, 0.2), hide());
          gone();
        },
      });
    // Nothing follows the chair, so its callback is empty.
    pushOut(table, () => pushOut(chair, () => {}));
    // A tap goes on to the handler below without a bubble; a drag gets the hint to press.
    remote.on(['end', 'cancel'], (event) => isTap(event) || this.showBriefly(pressIt));
    this.clickCallBack({
      elementNode: remote,
      endCallback: () => {
        this.right(darkTv, 3);
        remote.active = false;
        couple.picture = 'happy';
        // The shot is so hard that the ball leaves the screen. The goalkeeper comes after it.
        ball.run(show(), hopTo({ x: 130, y: -160 }, 0.8, { height: 90 }), hopTo({ x: 160 }, 0.3, { height: 40 }));
        // The ball flies for 0.8 + 0.3 = 1.1 seconds, and the question comes as it lands. After
        // 0.8 more, at 1.9, the bubble changes, the goalkeeper leaves the TV picture and leans
        // out, and the woman is startled. Whoever changes one of these times has to change the
        // others.
        lostBall.run(wait(1.1), show(), wait(0.8), 'giveBack');
        runningTv.run(show(), wait(1.9), 'deserted');
        keeper.run(wait(1.9), show(), bob(2));
        auntie.run('happy', wait(1.9), 'caught');
      },
    });
  }
}
