import {
  area,
  bob,
  eased,
  hide,
  hopTo,
  isTap,
  levelScene,
  meet,
  moveBy,
  moveTo,
  offerLevelWife,
  picture,
  scaleTo,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('哪个太阳是真的？比一比就知道', {
  desert: picture('desert', { y: -40 }),
  archer: picture(
    {
      wondering: 'archer',
      puzzled: 'archerPuzzled',
      cheering: 'archerCheering',
      aiming: 'archerAiming',
      sorry: 'archerSorry',
    },
    { x: -180, y: -245, life: 'breathe' },
  ),
  rightSun: picture(
    { proud: 'sun', scared: 'sunScared', laughing: 'sunLaughing' },
    { x: 111.981, y: 227.961, life: 'float' },
  ),
  leftSun: picture(
    { proud: 'sun', laughing: 'sunLaughing', happy: 'sunHappy', hit: 'sunHit' },
    { x: -123.979, y: 227.961, life: 'float' },
  ),
  shreds: picture('shreds', { x: 150, y: 190, active: false }),
  leftClaim: picture('leftClaim', { x: -100, y: 95, active: false }),
  rightClaim: picture('rightClaim', { x: 110, y: 95, active: false }),
  refusal: picture('refusal', { x: 110, y: 95, active: false }),
  bow: picture({ slack: 'bow1', drawn: 'bow2' }, { y: -265.833 }),
  polish: picture('polish', { x: 30, y: -265, scale: 0 }),
  arrow: picture({ arrow: 'arrow', brush: 'brush' }, { x: 7.784, y: -235.603, springy: false }),
  bowGrip: area({ y: -265.833, width: 270, height: 190 }),
  offended: picture({ toTheLeft: 'offendedLeft', toTheRight: 'offendedRight' }, { y: 70, active: false }),
});

/** How high an arrow flies, in units: only the brush gets up to the suns. */
const FLIGHT = { arrow: 250, brush: 350 };
/** How far below the sun's middle the middle of what sticks to its chin hangs, in units. */
const BELOW_CHIN = { arrow: 140, brush: 172 };
/** How far beside that arrow the sun complains. */
const BESIDE_ARROW = 115;
const AT_THE_BOW = { x: -20, y: -235 };
const rise = (height: number) => eased(moveBy({ y: height }, 0.6), 'out');
const drop = eased(moveBy({ y: -400 }, 0.6), 'in');

/**
 * "Which sun is the real one? Compare them." Push one sun over to the other: the right one is a balloon and bursts. The
 * archer, who has always shot at suns, shoots at the one that is left. Another way: rub the bow until its arrow is a
 * toilet brush, and shoot that.
 */
export class LevelSorn5_153 extends WriteLevel.on(scene) {
  openTouch() {
    const { archer, rightSun, leftSun, shreds, leftClaim, rightClaim, refusal, bow, polish, arrow, bowGrip, offended } =
      this;
    const burst = () => {
      this.right(leftSun, 2);
      leftSun.picture = 'happy';
      rightSun.run(scaleTo(0, 0.3), () => {
        shreds.active = true;
        shreds.run(eased(moveTo({ x: 150, y: -345 }, 0.6), 'in'));
      });
      archer.picture = 'cheering';
      archer.run(bob(3));
    };
    /** What he has shot sticks to the real sun's chin. */
    const hitWinner = () =>
      arrow.run(
        moveTo({ x: leftSun.x, y: leftSun.y - BELOW_CHIN[arrow.picture === 'brush' ? 'brush' : 'arrow'] }, 0.2),
        () => {
          bow.picture = 'slack';
          leftSun.picture = 'hit';
          archer.picture = 'sorry';
          const side = leftSun.x > 0 ? -1 : 1;
          offended.picture = side < 0 ? 'toTheRight' : 'toTheLeft';
          offended.x = leftSun.x + side * BESIDE_ARROW;
          offended.active = true;
        },
      );
    /** The archer jumps to his bow. */
    const shootWinner = () => {
      archer.stopRuns();
      archer.run(hopTo(AT_THE_BOW, 0.35, { height: 70 }), () => {
        archer.picture = 'aiming';
        bow.picture = 'drawn';
      });
      // It may have been in flight.
      arrow.stopRuns();
      arrow.position = arrow.startPos;
      arrow.active = true;
      arrow.run(wait(0.75), hitWinner);
    };
    const shootBrush = () => {
      const hit = () => {
        burst();
        offerLevelWife(this, 'LevelCase5_FrictionToiletBrushAndAfterSunRadiation');
      };
      arrow.run(rise(FLIGHT.brush), wait(0.15), hit, wait(0.6), hitWinner);
    };
    const shootArrow = () => {
      const laugh = () => {
        for (const sun of [leftSun, rightSun]) this.react(sun, 'laughing', 1);
        this.react(archer, 'puzzled', 1);
      };
      const takeBack = () => {
        arrow.position = arrow.startPos;
        arrow.active = true;
      };
      arrow.run(rise(FLIGHT.arrow), wait(0.15), laugh, drop, hide(), wait(0.3), takeBack);
    };
    const shoot = () => {
      bow.runIfIdle(wobble(2));
      if (arrow.picture === 'brush') this.callResult(shootBrush);
      else shootArrow();
    };

    this.clickTarget({
      elementNode: leftSun,
      limitedRange: 'visible',
      moveY: false,
      endType: 'crashCallback',
      crashResultFun: () => meet(leftSun, rightSun),
      endCallback: () => {
        burst();
        shootWinner();
      },
      crashOtherEndCallback: () => this.showBriefly(leftClaim),
    });
    // The balloon would rather not come near the real sun: it protests all the way.
    this.clickTarget({
      elementNode: rightSun,
      limitedRange: 'visible',
      moveY: false,
      endType: 'crashCallbackNotClick',
      moveCallback: () => {
        this.react(rightSun, 'scared');
        refusal.x = rightSun.x;
        this.showBriefly(refusal);
      },
      crashResultFun: () => meet(leftSun, rightSun),
      endCallback: () => {
        shreds.position = rightSun.position;
        burst();
        shootWinner();
      },
      crashOtherEndCallback: (event) => {
        if (!isTap(event)) return;
        this.wrong(event, 'click');
        this.showBriefly(rightClaim);
      },
    });

    this.rubTarget({
      elementNode: bowGrip,
      progressCallback: (share) => {
        polish.scale = share;
      },
      rubCallback: () => {
        polish.scale = 0;
        // An arrow in flight can't change; the bow can then be rubbed again.
        if (arrow.busy) bowGrip.isRubOver = false;
        else arrow.picture = 'brush';
      },
    });
    this.clickCallBack({
      elementNode: bowGrip,
      endCallback: (event) => {
        if (arrow.busy) this.wrong(event, 'click');
        else shoot();
      },
    });
    // Drawing the bow, or flicking the arrow up, shoots too.
    for (const direction of ['topY', 'bottomY'] as const)
      this.slideTarget({
        elementNode: bowGrip,
        direction,
        showLose: false,
        endCallback: () => {
          if (!arrow.busy) shoot();
        },
      });
  }
}
