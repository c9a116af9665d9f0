import {
  area,
  eased,
  hide,
  hopTo,
  levelScene,
  meet,
  moveBy,
  moveTo,
  offerLevelWife,
  picture,
  place,
  scaleTo,
  set,
  show,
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
      sparing: 'archerSparing',
    },
    { x: -180, y: -245, life: 'breathe' },
  ),
  rightSun: picture(
    { proud: 'sun', scared: 'sunScared', laughing: 'sunLaughing' },
    { x: 111.981, y: 227.961, life: 'float' },
  ),
  leftSun: picture(
    { proud: 'sun', laughing: 'sunLaughing', happy: 'sunHappy', scared: 'sunScared' },
    { x: -123.979, y: 227.961, life: 'float' },
  ),
  shreds: picture('shreds', { active: false }),
  leftClaim: picture('leftClaim', { x: -100, y: 95, active: false }),
  rightSays: picture({ none: null, claim: 'rightClaim', refusal: 'refusal', leaking: 'leaking' }, { x: 104, y: 95 }),
  bow: picture({ slack: 'bow1', drawn: 'bow2' }, { y: -265.833 }),
  polish: picture('polish', { x: 30, y: -265, scale: 0 }),
  arrow: picture({ arrow: 'arrow', brush: 'brush' }, { x: 7.784, y: -235.603, springy: false }),
  bowGrip: area({ y: -265.833, width: 270, height: 190, emptyCorners: { upper: [100, 65], lower: [100, 65] } }),
  spared: picture('spared', { x: 55, y: -35, active: false }),
});

/** How high an arrow flies, in units: only the brush gets up to the suns. */
const FLIGHT = { arrow: 250, brush: 350 };
const AT_THE_BOW = { x: 0, y: -235 };
/** He lifts the bow above his head to aim. */
const lift = moveBy({ y: 172 }, 0.15);
const rise = (height: number) => eased(moveBy({ y: height }, 0.6), 'out');
const drop = eased(moveBy({ y: -400 }, 0.6), 'in');

/**
 * "Which sun is the real one? Compare them." Push the left sun over to the other, a balloon that bursts. The archer,
 * who has always shot at suns, spares the last one. Another way: rub the bow until its arrow is a toilet brush, and
 * shoot that.
 */
export class LevelSorn5_153 extends WriteLevel.on(scene) {
  openTouch() {
    const { archer, rightSun, leftSun, shreds, leftClaim, rightSays, bow, polish, arrow, bowGrip, spared } = this;
    const burst = () => {
      this.right(leftSun, 2.2);
      leftSun.run('happy', moveTo(leftSun.startPos, 0.3), wait(0.1), 'scared', wait(0.6), 'laughing');
      rightSun.run('scared', wait(0.5), scaleTo(0, 0.3));
      rightSays.run(set({ z: 1 }), 'leaking', wait(1), 'none');
      shreds.run(place(rightSun), wait(0.8), show(), eased(moveTo({ x: 150, y: -345 }, 0.6), 'in'));
      archer.run('cheering', hopTo(AT_THE_BOW, 0.35, { height: 70 }), 'aiming', wait(0.65), 'sparing');
      bow.run(wait(0.35), 'drawn', lift, wait(0.5), hide());
      // It may have been in flight.
      arrow.stopRuns();
      arrow.run(show(), moveTo(arrow.startPos, 0.3), wait(0.05), lift, wait(0.5), hide());
      spared.run(wait(1), show());
    };
    const shootBrush = () =>
      arrow.run(rise(FLIGHT.brush), wait(0.15), () => {
        burst();
        offerLevelWife(this, 'LevelCase5_FrictionToiletBrushAndAfterSunRadiation');
      });
    const shootArrow = () => {
      const laugh = () => {
        for (const sun of [leftSun, rightSun]) this.react(sun, 'laughing', 1);
        this.react(archer, 'puzzled', 1);
      };
      arrow.run(rise(FLIGHT.arrow), wait(0.15), laugh, drop, hide(), wait(0.3), place(arrow.startPos), show());
    };
    const shoot = () => {
      bow.runIfIdle(wobble(2));
      if (arrow.picture === 'brush') this.callResult(shootBrush);
      else shootArrow();
    };

    archer.on('start', () => this.react(archer, 'puzzled', 1));
    this.clickTarget({
      elementNode: leftSun,
      limitedRange: 'visible',
      moveY: false,
      endType: 'crashCallback',
      crashResultFun: () => meet(leftSun, rightSun),
      endCallback: burst,
      wrongCallback: () => this.showBriefly(leftClaim),
    });
    // The balloon would rather not come near the real sun: it stays where it is, and protests.
    this.clickTarget({
      elementNode: rightSun,
      limitedRange: 'callback',
      endType: 'error',
      moveCallback: () => {
        this.react(rightSun, 'scared');
        this.react(rightSays, 'refusal');
      },
      wrongCallback: () => this.react(rightSays, 'claim'),
    });

    this.rubTarget({
      elementNode: bowGrip,
      axis: 'any',
      progressCallback: (share) => {
        polish.scale = share;
        this.react(archer, 'puzzled', 1);
      },
      rubCallback: () => {
        polish.scale = 0;
        // An arrow in flight can't change.
        if (!arrow.busy) arrow.picture = 'brush';
      },
    });
    this.clickCallBack({
      elementNode: bowGrip,
      endCallback: (event) => {
        if (arrow.busy) this.wrong(event, 'click');
        else shoot();
      },
    });
  }
}
