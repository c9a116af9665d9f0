import {
  area,
  customNames,
  isTap,
  levelScene,
  meetAlone,
  moveTo,
  nameTag,
  picture,
  pulse,
  scaleTo,
  shield,
  show,
  together,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** A tree that is pulled at in vain giggles. */
const TREE = { still: 'tree', tickled: 'treeTickled' };

const scene = levelScene('他想睡个午觉，怎样让喇叭停一停？', {
  park: picture('park', { y: -40 }),
  // Reaches across the players' whole way. The ice cream then slides to its left end.
  spot: area({ x: -52, y: -130, anchorX: 0.1, width: 150, height: 40 }),
  iceCream: picture(
    'shit',
    { x: -165, y: -130 },
    {
      chill: picture('chill', { x: 30, y: 88, life: 'sway' }),
      copyButton: picture('bubble', { y: 78, active: false }),
    },
  ),
  secondIceCream: picture('shit', { x: 22, y: -130, active: false }),
  couple: picture(
    {
      blowing: 'couple1',
      walking: 'couple2',
      licking: 'coupleLicking',
      deafened: 'coupleDeafened',
    },
    { y: 50, anchorY: 0, scale: 0.8, life: 'breathe' },
    {
      hisName: nameTag('阿强', { x: -64, y: 262 }),
      herName: nameTag('小美', { x: 64, y: 262 }),
      remark: picture({ none: null, onlyOne: 'onlyOne', tooFar: 'tooFar' }, { y: 330 }),
      smellsSweet: picture('smellsSweet', { y: 330, active: false }),
    },
  ),
  rightTree: picture(TREE, { x: 160, y: -80 }),
  // It hides the ice cream, all but its chill. Whoever pulls at the chill pulls the tree.
  coolTree: picture(TREE, { x: -150, y: -172 }, { mist: area({ x: 15, y: 130, width: 110, height: 90 }) }),
  lowerTree: picture(TREE, { x: 163, y: -325 }),
  man: picture(
    { awake: 'man1', fedUp: 'manFedUp', asleep: 'man2' },
    { x: -50, y: -345, life: 'breathe' },
    { sleeper: nameTag('老王', { x: -50, y: 92 }) },
  ),
  snore: picture('snore', { x: -60, y: -190, active: false, life: 'shiver' }),
  holdMe: picture('holdMe', { x: -52, y: -30, active: false }),
  rooted: picture('rooted', { x: -90, y: 25, active: false }),
  names: customNames(3, { premise: '两个朋友新学了喇叭，\n走到哪儿吹到哪儿' }),
});

/** The seconds in which the couple comes down the path, and its scales at the far and the near end. */
const WALK = 5;
const SCALE = { far: 0.8, near: 1 };

/** Where the man's name stands while he is up. */
const BELOW_HIS_FEET = { x: 0, y: -82 };

const walkTo = (y: number, scale: number, seconds: number) => together(moveTo({ y }, seconds), scaleTo(scale, seconds));

/**
 * "He wants a nap. What makes the trumpets stop?" Whoever licks an ice cream can't blow. Pull out the tree that gives
 * off a chill, and slide the ice cream behind it into the players' way. It is one for two, so copy it as on a phone:
 * hold it, and tap "copy". Then call the players with a tap.
 */
export class LevelSorn5_226 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.hisName, this.herName, this.sleeper];
  }

  openTouch() {
    this.clickCouple();
    this.clickTrees();
    this.clickIceCream();
  }

  /** Whether the first ice cream stands on its spot. */
  shifted = false;
  get bothServed() {
    return this.shifted && this.secondIceCream.active;
  }

  /** Brings the players down the path, where they turn back with an ice cream each, or go on playing. */
  comeDown() {
    const { secondIceCream, couple, remark } = this;
    if (couple.busy || this.gameOver) return;
    couple.flip(['blowing', 'walking'], { fps: 5, times: Infinity });
    couple.run(walkTo(secondIceCream.y, SCALE.near, WALK), () => {
      couple.stopFlip();
      if (this.bothServed) return this.turnBack();
      this.annoy();
      if (secondIceCream.active) this.react(remark, 'tooFar');
      else if (this.shifted) this.react(remark, 'onlyOne');
      couple.run(wait(0.4), walkTo(couple.startPos.y, SCALE.far, 0.4));
    });
  }

  /** The man sits up and covers his ears. His name comes along. */
  annoy() {
    this.react(this.man, 'fedUp');
    this.flash(this.sleeper, BELOW_HIS_FEET, 2);
  }

  /** The players go home, licking, and the man falls asleep, and snores. */
  turnBack() {
    const { iceCream, secondIceCream, couple, smellsSweet, man, snore } = this;
    this.win(2.6);
    for (const thing of [smellsSweet, iceCream, secondIceCream]) thing.active = false;
    // He snores louder than any trumpet.
    couple.run('licking', walkTo(couple.startPos.y, SCALE.far, 1.3), wait(0.4), 'deafened');
    man.run(wait(1.3), 'asleep');
    snore.run(wait(1.3), show(), pulse(2, 1.2));
    this.after(1.3, () => this.showTick({ x: 0, y: 0 }));
  }

  /** A tap on the man or the players calls them, and is wrong until both ice creams stand ready. */
  clickCouple() {
    const { couple, man } = this;
    for (const caller of [man, couple])
      this.clickTarget({
        elementNode: caller,
        limitedRange: 'callback',
        endType: 'userCallback',
        endCallback: (event) => {
          if (isTap(event)) {
            this.play('click');
            if (!this.bothServed) this.wrong(event);
            return this.comeDown();
          }
          // Whoever is pulled at only blows the louder.
          this.annoy();
          couple.runIfIdle(wobble(2, 5));
        },
      });
  }

  clickTrees() {
    const { iceCream, rightTree, coolTree, mist, lowerTree, rooted } = this;
    for (const tree of [rightTree, lowerTree]) tree.on('start', () => this.react(tree, 'tickled', 1.2));
    this.clickTarget({
      elementNode: coolTree,
      limitedRange: 'default',
      moveX: false,
      endType: 'crashCallback',
      crashResultFun: () => !meetAlone(coolTree, iceCream),
      wrongCallback: () => {
        this.showBriefly(rooted, 2);
        this.react(coolTree, 'tickled');
      },
      endCallback: () => {
        coolTree.active = false;
        rooted.active = false;
      },
    });
    this.clickTarget({ elementNode: mist, endType: 'none' });
  }

  clickIceCream() {
    const { spot, iceCream, copyButton, secondIceCream, smellsSweet, holdMe } = this;
    const askForCopy = () => {
      holdMe.x = (this.shifted ? spot.x : iceCream.startPos.x) + 80;
      this.showBriefly(holdMe, 2);
    };
    const settle = () => {
      smellsSweet.active = this.bothServed;
    };
    let slid = false;
    this.clickError({ elementNode: secondIceCream });
    this.clickTarget({
      elementNode: iceCream,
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
      endCallback: (event) => {
        if (!slid) return;
        const arrives = meetAlone(iceCream, spot);
        if (!this.bothServed) this.shifted = arrives;
        // A slow miss is free: it has been held long enough for a copy.
        if (!arrives && iceCream.longPress_isWait) {
          this.wrong(event);
          if (!secondIceCream.active) askForCopy();
        }
        this.moveTargetTo(iceCream, this.shifted ? spot.position : iceCream.startPos);
        settle();
        if (this.shifted && !secondIceCream.active) askForCopy();
      },
    });
    this.longPressTarget({
      elementNode: iceCream,
      showLose: false, // sliding it to its spot is right, however quickly
      progressCallback: (share) => {
        iceCream.scale = 1 + 0.25 * share;
      },
      winCallback: () => {
        iceCream.scale = 1;
        copyButton.active = !secondIceCream.active;
      },
      endCallback: () => {
        if (slid) return;
        this.wrong(iceCream);
        if (!secondIceCream.active) askForCopy();
      },
    });
    shield(copyButton); // or a tap on it would begin another long press
    this.clickCallBack({
      elementNode: copyButton,
      endCallback: () => {
        copyButton.active = false;
        secondIceCream.active = true;
        secondIceCream.run(pulse());
        settle();
      },
    });
  }
}
