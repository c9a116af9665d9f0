import {
  area,
  bob,
  isTap,
  levelScene,
  mask,
  moveTo,
  picture,
  show,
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
  // Her face is drawn on a picture as tall as she is.
  head: area({ x: -60, y: 115, width: 220, height: 235 }),
  rabbit: picture({ hidden: 'rabbit', licking: 'rabbitLicking' }, { x: -43, y: 220 }),
  hat: picture('hair', { x: -43, y: 225 }),
  belly: area({ x: -60, y: -90, width: 100, height: 130 }),
  hand: area({ x: 50, y: -105, width: 120, height: 210, emptyCorners: { upperRight: [60, 130] } }),
  raisedArm: area({ x: 75, y: 10, width: 150, height: 100, active: false }),
  // The string of sweets shows only below her raised fist. The first sweet dangles there.
  belowFist: mask(
    { x: 147, y: -160, width: 140, height: 568 },
    {
      sweets: area(
        { y: 185, width: 140, height: 150, anchorY: 0, active: false },
        { candy: picture('candy', { y: 432 }) },
      ),
    },
  ),
  arm: picture({ lowered: 'hand1', raised: 'hand2', tickled: 'hand3' }, { x: -60, y: -130 }),
  /** Catches the end of the string, so that none of the sweets is out of sight. */
  basket: picture('basket', { x: 142, y: -379, active: false }),
  remark: picture(
    {
      none: null,
      tooLow: 'tooLow',
      onlyRabbit: 'onlyRabbit',
      more: 'more',
      dontTug: 'dontTug',
      applause: 'applause',
      brushNow: 'brushNow',
    },
    { x: 145, y: 275 },
  ),
});

/** How far down the string of sweets has to be pulled, in units. Then all of them hang out of her fist. */
const PULL = 500;
/** How far down it drops in the end, in units, to show what hangs behind the sweets. */
const DROP = 215;

/**
 * "The conjurer has hidden sweets. How do you get them all out?" Swipe her hand up, and pull the string of sweets out
 * of her fist to its end, where a toothbrush hangs. When she is tickled, she hides it again.
 */
export class LevelKa12_81 extends WriteLevel.on(scene) {
  openTouch() {
    const { conjurer, face, head, rabbit, hat, sweets, arm, belly, hand, raisedArm, basket, remark } = this;
    const raise = (raised: boolean) => {
      arm.picture = raised ? 'raised' : 'lowered';
      hand.active = !raised;
      raisedArm.active = sweets.active = raised;
    };
    // While her arm is raised, she fears only for the string.
    const mock = () => {
      if (raisedArm.active) this.react(face, 'laughing', 1);
      this.react(remark, raisedArm.active ? 'dontTug' : 'tooLow');
    };
    for (const part of [conjurer, head, raisedArm]) this.clickError({ elementNode: part });
    for (const part of [conjurer, head, raisedArm, belly])
      part.on(['end', 'cancel'], (event) => {
        if (part !== belly || !isTap(event)) mock();
      });
    // Under the hat sits only the rabbit, as always.
    this.clickTarget({
      elementNode: hat,
      singlePoint: true,
      limitedRange: 'default',
      moveCallback: () => {
        this.react(face, 'laughing', 1.2);
        rabbit.runIfIdle(bob(2, 14));
      },
      wrongCallback: () => this.react(remark, 'onlyRabbit'),
    });
    this.clickCallBack({
      elementNode: belly,
      endCallback: () => {
        if (arm.picture === 'tickled') return;
        raise(false);
        this.react(arm, 'tickled', 1);
        this.react(face, 'laughing', 1);
        face.run(wobble(3));
      },
    });
    this.slideTarget({
      elementNode: hand,
      direction: 'topY',
      winDis: 50,
      missCallback: mock,
      wrongCallback: mock,
      endCallback: () => {
        if (arm.picture !== 'tickled') raise(true);
      },
    });
    sweets.on('end', (event) => {
      if (!isTap(event)) this.react(remark, 'more');
    });
    const top = sweets.y;
    this.clickTarget({
      elementNode: sweets,
      singlePoint: true,
      moveX: false,
      limitedRange: 'custom',
      limitedCustomArr: { yMax: top },
      endType: 'crashCallback',
      wrongCallback: mock,
      moveCallback: () => {
        // All that hangs out of her fist can be pulled at.
        sweets.height = 150 + top - sweets.y;
        if (sweets.y >= top - PULL) return;
        this.right(sweets, 2.6);
        sweets.run(wait(0.9), moveTo({ y: top - PULL - DROP }, 0.3));
        basket.run(wait(0.9), show());
        remark.run('applause', wait(1.2), 'brushNow');
        face.run('laughing');
        // The rabbit has kept one for himself.
        rabbit.run('licking');
        hat.run(together(moveTo({ x: -160, y: 275 }, 0.4), turnTo(-40, 0.4)));
      },
    });
  }
}
