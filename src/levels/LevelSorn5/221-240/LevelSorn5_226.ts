import {
  area,
  customNames,
  fadeTo,
  levelScene,
  meetAlone,
  moveTo,
  nameTag,
  near,
  picture,
  pulse,
  scaleTo,
  shield,
  together,
  WriteLevel,
  wait,
} from '#kit';

const scene = levelScene('他想安静吃碗面，怎样让情侣掉头走？', {
  park: picture('park', { y: -40 }),
  spot: picture('spot', { x: -52, y: -130 }),
  gap: picture('spot', { x: 52, y: -130 }),
  dropping: picture(
    'shit',
    { x: -165, y: -130 },
    {
      stink: picture('stink', { x: 30, y: 88, life: 'sway' }),
      copyButton: picture('bubble', { y: 78, active: false }),
    },
  ),
  secondDropping: picture('shit', { x: 52, y: -130, active: false }),
  couple: picture(
    { standing: 'couple1', walking: 'couple2', disgusted: 'coupleDisgusted' },
    { y: 50, anchorY: 0, scale: 0.8, life: 'breathe' },
    {
      hisName: nameTag('阿强', { x: -60, y: 302 }),
      herName: nameTag('小美', { x: 60, y: 272 }),
      detour: picture('detour', { y: 350, active: false }),
      boast: picture('boast', { y: 350, active: false }),
    },
  ),
  rightTree: picture('tree', { x: 160, y: -80 }),
  // Its crown hides the dropping, all but the smell. Whoever pulls at the smell pulls the tree.
  smellyTree: picture(
    'tree',
    { x: -150, y: -172 },
    {
      crown: area({ y: 42, width: 190, height: 136 }),
      smell: area({ x: 15, y: 130, width: 110, height: 90 }),
    },
  ),
  lowerTree: picture('tree', { x: 160, y: -325 }),
  man: picture(
    { eating: 'man1', fedUp: 'manFedUp', relieved: 'man2' },
    { x: -30, y: -325, life: 'breathe' },
    { loner: nameTag('老王', { x: -135 }) },
  ),
  holdMe: picture('holdMe', { x: -52, y: -30, active: false }),
  rooted: picture('rooted', { x: -90, y: 25, active: false }),
  names: customNames(3, { premise: '有对情侣最爱跑到\n单身朋友面前秀恩爱' }),
});

/** The seconds in which the couple comes down the path, and its scales at the far and the near end. */
const WALK = 5;
const SCALE = { far: 0.8, near: 1 };
/** How far from the middle of its spot the dropping may be let go, in units. */
const ON_SPOT = 50;

/**
 * "He wants to eat his noodles in peace. How do the lovebirds turn back?" Pull out the tree that smells, and slide the
 * dropping behind it into their way. It leaves them a gap, so copy it as on a phone: hold it, and tap "copy". Then call
 * the couple with a tap.
 */
export class LevelSorn5_226 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.hisName, this.herName, this.loner];
  }

  openTouch() {
    this.clickCouple();
    this.clickTrees();
    this.clickDroppings();
  }

  /** Whether the first dropping lies on its spot. */
  shifted = false;
  get pathBlocked() {
    return this.shifted && this.secondDropping.active;
  }

  /** A tap on the man or the couple brings the couple down the path. It is wrong as long as nothing stops them. */
  clickCouple() {
    const { secondDropping, couple, detour, boast, man } = this;
    const walkTo = (y: number, scale: number, seconds: number) =>
      together(moveTo({ y }, seconds), scaleTo(scale, seconds));
    const turnBack = () => {
      this.win(2);
      couple.picture = 'disgusted';
      boast.active = false;
      couple.run(walkTo(couple.startPos.y, SCALE.far, 1.3), fadeTo(0, 0.2), () => {
        man.picture = 'relieved';
        this.showTick({ x: 0, y: 0 });
      });
    };
    const arrive = () => {
      couple.stopFlip();
      if (this.pathBlocked) return turnBack();
      this.react(man, 'fedUp');
      if (this.shifted || secondDropping.active) this.showBriefly(detour);
      couple.run(wait(0.4), walkTo(couple.startPos.y, SCALE.far, 0.4));
    };
    for (const caller of [man, couple])
      this.clickCallBack({
        elementNode: caller,
        endCallback: (event) => {
          if (!this.pathBlocked) this.wrong(event);
          if (couple.busy) return;
          couple.flip(['standing', 'walking'], { fps: 5, times: Infinity });
          couple.run(walkTo(secondDropping.y, SCALE.near, WALK), arrive);
        },
      });
  }

  clickTrees() {
    const { dropping, rightTree, smellyTree, crown, smell, lowerTree, rooted } = this;
    for (const tree of [rightTree, lowerTree])
      this.clickTarget({
        elementNode: tree,
        limitedRange: 'default',
        moveX: false,
        endType: 'crashCallbackNotClick',
        crashResultFun: () => false,
      });
    this.clickTarget({
      elementNode: smellyTree,
      limitedRange: 'default',
      moveX: false,
      endType: 'crashCallback',
      crashResultFun: () => !meetAlone(crown, dropping),
      wrongCallback: () => this.showBriefly(rooted, 2),
      endCallback: () => {
        smellyTree.active = false;
        rooted.active = false;
      },
    });
    this.clickTarget({ elementNode: smell, endType: 'none' });
  }

  clickDroppings() {
    const { spot, dropping, copyButton, secondDropping, boast, holdMe } = this;
    const askForCopy = () => {
      holdMe.x = this.shifted ? spot.x : dropping.startPos.x + 75;
      this.showBriefly(holdMe, 2);
    };
    const settle = () => {
      dropping.isNotMove = this.pathBlocked;
      boast.active = this.pathBlocked;
    };
    let slid = false;
    this.clickError({ elementNode: secondDropping });
    this.clickTarget({
      elementNode: dropping,
      limitedRange: 'default',
      moveY: false,
      startCallback: () => {
        slid = false;
        holdMe.active = false;
      },
      moveCallback: () => {
        slid = true;
      },
      // Such a finger was no tap, which would be a mistake.
      takenCallback: () => {
        slid = true;
      },
      endType: 'userCallback',
      endCallback: () => {
        if (!slid || this.gameOver) return;
        this.shifted = near(dropping, spot, ON_SPOT);
        this.moveTargetTo(dropping, this.shifted ? spot.position : dropping.startPos);
        settle();
        if (this.shifted && !secondDropping.active) askForCopy();
      },
    });
    this.longPressTarget({
      elementNode: dropping,
      showLose: false, // a quick drag is no mistake, only a tap is
      progressCallback: (share) => {
        dropping.scale = 1 + 0.25 * share;
      },
      winCallback: () => {
        dropping.scale = 1;
        copyButton.active = !secondDropping.active;
      },
      endCallback: () => {
        if (slid || this.gameOver) return;
        this.wrong(dropping);
        if (!secondDropping.active) askForCopy();
      },
    });
    shield(copyButton); // or a tap on it would begin another long press
    this.clickCallBack({
      elementNode: copyButton,
      endCallback: () => {
        copyButton.active = false;
        secondDropping.active = true;
        secondDropping.run(pulse());
        settle();
      },
    });
  }
}
