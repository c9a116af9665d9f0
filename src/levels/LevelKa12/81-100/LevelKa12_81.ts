import {
  area,
  bob,
  hopTo,
  isTap,
  levelScene,
  type Motion,
  mask,
  moveTo,
  picture,
  together,
  turnTo,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('魔术师把糖藏起来了，怎么全拿出来？', {
  stage: picture('stage', { y: -40 }),
  conjurer: picture('girl', { x: -60, y: -130 }),
  face: picture({ smug: 'expression1', laughing: 'expression2' }, { x: -60, y: -130 }),
  rabbit: picture({ hidden: 'rabbit', licking: 'rabbitLicking' }, { x: -43, y: 220 }),
  hat: picture('hair', { x: -43, y: 225 }),
  // The string of sweets shows only below her raised fist.
  belowFist: mask(
    { x: 147, y: -163, width: 140, height: 574 },
    {
      sweets: area(
        { y: 225, width: 140, height: 110, anchorY: 0, active: false },
        { candy: picture('candy', { y: 402 }) },
      ),
    },
  ),
  arm: picture({ lowered: 'hand1', raised: 'hand2', tickled: 'hand3' }, { x: -60, y: -130 }),
  belly: area({ x: -60, y: -90, width: 100, height: 130 }),
  hand: area({ x: 50, y: -105, width: 120, height: 210 }),
  tooLow: picture('tooLow', { x: 145, y: 275, active: false }),
  // What a shake of the phone brings out of her sleeve.
  stray: picture('stray', { x: 60, y: -190, active: false }),
  applause: picture({ all: 'applause', brush: 'brushNow' }, { x: 145, y: 275, active: false }),
});

/** How far the string of sweets must be pulled down, in units. */
const PULL = 240;
/** How far down it hangs once all of it is out, in units. */
const OUT = 485;
/** The length of what comes after the sweets, in units. */
const BRUSH = 240;
/** By how much a tap draws the string out, in units. */
const TUG = 140;

/**
 * "The conjurer has hidden sweets. How do you get them all out?" Swipe her hand up, and pull the string of sweets out
 * of her fist to its end. When she is tickled, she hides it again.
 */
export class LevelKa12_81 extends WriteLevel.on(scene) {
  openTouch() {
    const { conjurer, face, rabbit, hat, sweets, arm, belly, hand, tooLow, applause } = this;
    this.setAccelerometerEnabled(true);
    let pulled = 0;
    const mock = () => this.showBriefly(tooLow);

    this.clickError({ elementNode: conjurer, wrongCallback: mock });
    // Under the hat sits only the rabbit, as always.
    this.clickTarget({
      elementNode: hat,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'crashCallbackNotClick',
      moveCallback: () => {
        this.react(face, 'laughing', 1.2);
        rabbit.runIfIdle(bob(2, 14));
      },
      crashResultFun: () => {
        hat.run(wobble(2));
        return false;
      },
    });
    this.clickCallBack({
      elementNode: belly,
      endCallback: () => {
        if (arm.picture === 'tickled') return;
        sweets.active = false;
        arm.picture = 'tickled';
        face.picture = 'laughing';
        face.run(wobble(3));
        this.after(1, () => {
          if (this.gameOver) return;
          // The arm may have been raised again meanwhile.
          if (arm.picture === 'tickled') arm.picture = 'lowered';
          face.picture = 'smug';
        });
      },
    });
    this.clickCallBack({ elementNode: hand, endCallback: () => arm.picture === 'lowered' && mock() });
    this.slideTarget({
      elementNode: hand,
      direction: 'topY',
      winDis: 50,
      showLose: false,
      missCallback: mock,
      endCallback: () => {
        arm.picture = 'raised';
        sweets.active = true;
      },
    });
    // However it is pulled, the string comes out downwards. Only a push up puts some of it back.
    const pullOut = (by: number, seconds = 0) => {
      if (!sweets.active) return;
      pulled = Math.min(PULL + 5, Math.max(0, pulled + by));
      // All that hangs out of her fist can be pulled at.
      sweets.height = 110 + pulled;
      if (seconds > 0) sweets.runAs('pull', moveTo({ y: sweets.startPos.y - pulled }, seconds));
      else {
        sweets.stopRuns('pull');
        sweets.y = sweets.startPos.y - pulled;
      }
      if (pulled <= PULL) return;
      this.right(sweets, 2.6);
      // The last thing on the string is a toothbrush.
      sweets.runAs(
        'pull',
        moveTo({ y: sweets.startPos.y - OUT }, 0.2),
        wait(0.9),
        moveTo({ y: sweets.startPos.y - OUT - BRUSH }, 0.3),
        () => {
          applause.picture = 'brush';
        },
      );
      face.picture = 'laughing';
      applause.active = true;
      // The rabbit has kept one for himself.
      rabbit.picture = 'licking';
      hat.run(together(moveTo({ x: -160, y: 275 }, 0.4), turnTo(-40, 0.4)));
    };
    this.clickTarget({
      elementNode: sweets,
      singlePoint: true,
      limitedRange: 'callback',
      moveCallback: (event) => {
        const { x, y } = event.step;
        pullOut(Math.abs(x) > Math.abs(y) ? Math.abs(x) : -y);
      },
      endType: 'userCallback',
      endCallback: (event) => isTap(event) && pullOut(TUG, 0.15),
    });
  }

  /** A shake brings one sweet out of her sleeve, and no more. */
  override onAccelerometerChange(accEvent: Motion) {
    const { face, rabbit, candy, arm, stray } = this;
    this.onShake({
      accEvent,
      autoClose: false,
      progressCallback: () => {
        rabbit.runIfIdle(bob(1, 95));
        candy.runIfIdle(wobble(1, 3));
        if (stray.active || arm.picture !== 'lowered') return;
        this.showBriefly(stray);
        this.react(face, 'laughing');
        stray.position = stray.startPos;
        stray.run(hopTo({ x: 90, y: -365 }, 0.5, { height: 40 }));
      },
    });
  }
}
