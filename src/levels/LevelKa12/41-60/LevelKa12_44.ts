/*
 * Builds a scrolling night scene, gives its pictures their touch handlers and plays the ending.
 * Everything but the names hangs in one layer, so a pan carries the whole stage along. A star
 * crosses the sky in an endless run while wrong touches bring up short speech bubbles. Once the
 * cannon meets the friend, one callback ends the star's loop and starts parallel runs on several
 * pictures, which keep in step only through their matching waits.
 */
import {
  area,
  customNames,
  forever,
  hide,
  hopTo,
  inTurn,
  layer,
  levelScene,
  meet,
  moveTo,
  nameTag,
  picture,
  place,
  set,
  show,
  WHITE,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('流星飞个没完，怎样才能去吃火锅？', {
  world: layer({
    hills: picture('bg', { y: -40 }),
    couple: picture(
      'couple',
      { x: 135, y: -210, life: 'breathe' },
      {
        puzzledFaces: picture('couplePuzzled', { y: 90, active: false, springy: false }),
        hisName: nameTag('阿强', { x: -62, y: -184, tint: WHITE }),
        herName: nameTag('小美', { x: 62, y: -184, tint: WHITE }),
      },
    ),
    star: picture(
      { flying: 'shootingstart', cheeky: 'starCheeky', falling: 'starFalling', eating: 'starEating' },
      { x: 290, y: 300 },
    ),
    hotpot: picture('hotpot', { x: 120, y: -270, active: false }),
    doubt: picture(
      { where: 'doubt', here: 'hungryStar', welcome: 'welcome' },
      { x: 135, y: 20, active: false, life: 'float' },
    ),
    wish: picture('wish', { x: 110, y: 20, active: false }),
    friend: picture(
      { hungry: 'man', picking: 'manPicking' },
      { x: -110, y: -255, life: 'breathe' },
      { friendName: nameTag('老王', { y: 174, tint: WHITE }), friendAlone: area({ width: 150, height: 300 }) },
    ),
    tooHeavy: picture('tooHeavy', { x: -215, y: -55, active: false }),
    cannon: picture(
      'artillery_2',
      { y: -320 },
      {
        shot: picture(
          { ball: 'fire', burst1: 'explode_1', burst2: 'explode_2', burst3: 'explode_3', burst4: 'explode_4' },
          { x: 70, y: 60, active: false },
        ),
      },
    ),
  }),
  names: customNames(3, { premise: '说好看完流星就去吃火锅，\n可情侣俩许愿许个没完' }),
});

/** Where the star ends, and where the friend then stands. */
const ON_THE_TABLE = { x: 214, y: -232 };
const AT_THE_POT = { x: -85 };
const ABOVE_FRIEND = { x: -70, y: 5 };
/** Where the shot meets the shooting star. */
const IN_THE_SKY = { x: -20, y: 190 };

/**
 * "One shooting star after the other: when do we get our hotpot?" Pan to the confetti cannon on the left and push it to
 * the hungry friend: he shoots the star down. It lands beside the hotpot, and gets chopsticks: it was only hungry too.
 */
export class LevelKa12_44 extends WriteLevel.on(scene) {
  get customLabel() {
    return [this.hisName, this.herName, this.friendName];
  }

  openTouch() {
    const { world, star, couple, puzzledFaces, hotpot, doubt, wish, friend, friendAlone, tooHeavy, cannon, shot } =
      this;
    this.add_outside_the_window_left(cannon);
    this.clickMainLayer(world);
    star.on('start', () => this.react(star, 'cheeky', 0.8));
    // Each pass takes 2 seconds, from (290, 300) to (-300, 100), before the star is put back. The
    // loop has no end of its own, so shootStarDown has to stop it.
    star.run(forever(inTurn(moveTo({ x: -300, y: 100 }, 2), place(star.position))));
    this.clickTarget({
      elementNode: couple,
      stopPropagation: true,
      singlePoint: true,
      wrongCallback: () => {
        this.showBriefly(wish);
        couple.runIfIdle(wobble(1, 3));
      },
    });
    // He won't leave his place, and calls for the cannon.
    this.clickTarget({
      elementNode: friend,
      stopPropagation: true,
      singlePoint: true,
      limitedRange: 'default',
      wrongCallback: () => this.showBriefly(tooHeavy),
    });
    // All waits count from the same moment: the shot hits at 1.2, the star lands at 1.4 + 0.5 =
    // 1.9, and at 2.4 it eats while the friend moves over. Change one delay and the others must
    // follow.
    const shootStarDown = () => {
      this.win(3.4);
      this.moveTargetTo(world);
      friend.run('picking', wait(2.4), place(AT_THE_POT));
      cannon.run(wait(2.4), hide());
      // The shot is a child of the cannon, so the point in the sky is converted to the cannon's
      // coordinates. With the cannon at (-100, -320), the target is (80, 510).
      shot.run(show(), moveTo({ x: IN_THE_SKY.x - cannon.x, y: IN_THE_SKY.y - cannon.y }, 1.2), () => {
        shot.flip(['burst1', 'burst2', 'burst3', 'burst4'], { seconds: 1, times: 2 });
        this.showTick(star);
      });
      star.stopRuns();
      // Starting again from startPos gives the star the same 1.2 seconds as the shot, wherever its
      // loop was cut off.
      star.run('flying', place(star.startPos), moveTo(IN_THE_SKY, 1.2), 'falling');
      star.run(wait(1.4), set({ z: 1 }), hopTo(ON_THE_TABLE, 0.5, { height: 40 }), wait(0.5), 'eating');
      hotpot.run(wait(1.2), show());
      puzzledFaces.run(wait(1.2), show(), wait(0.7), hide());
      // One bubble serves three speakers: the couple at 1.2, the star at 1.9 and, moved across,
      // the friend at 2.4.
      doubt.run(wait(1.2), show(), wait(0.7), 'here', wait(0.5), 'welcome', place(ABOVE_FRIEND));
    };
    this.clickTarget({
      elementNode: cannon,
      stopPropagation: true,
      singlePoint: true,
      moveY: false,
      limitedRange: 'default',
      endType: 'crashCallbackNotBack',
      crashResultFun: () => meet(cannon, friendAlone),
      wrongCallback: () => this.showBriefly(tooHeavy),
      endCallback: shootStarDown,
    });
  }
}
