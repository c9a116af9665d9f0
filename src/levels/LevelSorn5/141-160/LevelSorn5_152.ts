import {
  area,
  distance,
  fadeTo,
  hide,
  hopBy,
  isTap,
  levelScene,
  meet,
  moveTo,
  offerLevelWife,
  picture,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('对手这么高大，怎样才能赢？', {
  gym: picture('gym', { y: -40 }),
  score: picture('score', { x: 172, y: 88, active: false }),
  bear: picture(
    { boasting: 'girl1', laughing: 'bearLaughing', bare: 'bearBare', startled: 'girl2' },
    { x: 105, y: -150, life: 'breathe' },
  ),
  gloveSpot: area({ x: 10, y: -155, width: 30, height: 30 }),
  mouse: picture(
    { small: 'man1', trembling: 'mouseTrembling', flat: 'mouseFlat', boxing: 'mouseBoxing', huge: 'man2' },
    { x: -155, y: -400, anchorY: 0, life: 'breathe' },
  ),
  glove: picture('glove', { x: 10, y: -155 }),
  barbell: picture('barbell', { x: -30, y: -405 }),
  potion: picture('syringe', { x: -140, y: 172 }),
  challenge: picture('bubble', { x: -85, y: 238, life: 'float' }),
  // The end of the potion that shows below the speech bubble.
  potionEnd: area({ x: -140, y: 132, width: 90, height: 50 }),
});

/** How far the glove has to be pulled to come off the bear's hand, in units. */
const OFF_HIS_HAND = 35;

/**
 * "The opponent is so big. How do you win?" Take the bear's only boxing glove away, or let the mouse fetch it; or move
 * his speech bubble aside and give the mouse the potion of growth that it hides. Training doesn't help: the barbell
 * flattens the mouse, and the bear laughs until his glove slips.
 */
export class LevelSorn5_152 extends WriteLevel.on(scene) {
  openTouch() {
    const { bear, gloveSpot, glove, mouse, barbell, potion, potionEnd, challenge, score } = this;
    const loose = { limitedRange: 'default', endType: 'crashCallback' } as const;
    const laugh = () => {
      if (this.gameOver) return;
      this.react(bear, 'laughing');
      this.react(mouse, 'trembling');
      bear.runIfIdle(wobble(2, 3));
    };
    // The bear laughs until his glove slips.
    const train = () => {
      if (mouse.picture === 'flat') return;
      this.flash(barbell, { active: false }, 2);
      this.react(mouse, 'flat', 2);
      this.react(bear, 'laughing', 2);
      bear.runIfIdle(wobble(3, 3));
      glove.runIfIdle(wobble(4, 16));
    };
    const runAway = (gone = () => {}) => {
      challenge.active = false;
      const complains = glove.active;
      bear.picture = complains ? 'bare' : 'startled';
      bear.run(
        wait(complains ? 1.2 : 0.7),
        () => {
          bear.picture = 'startled';
        },
        moveTo({ x: (this.node.width + bear.width) / 2 }, 0.5),
        () => {
          score.active = true;
        },
        gone,
      );
    };

    const takeGlove = () => {
      this.right(undefined, 2.3);
      for (const stray of [potion, barbell]) stray.active = false;
      // The mouse puts the glove on, and has a go at the bear.
      glove.run(moveTo({ x: -95, y: -325 }, 0.25), hide());
      mouse.run(
        moveTo(mouse.startPos, 0.25),
        () => {
          mouse.picture = 'boxing';
        },
        hopBy({ x: 75 }, 0.45, { height: 90 }),
        wait(0.3),
        moveTo({ x: 0 }, 0.4),
      );
      runAway();
    };

    this.clickTarget({ elementNode: bear, endType: 'error', endCallback: laugh });
    bear.on('move', laugh);
    // The mouse may come for the glove itself.
    this.clickTarget({
      elementNode: mouse,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) this.wrong(event, 'click');
        else if (meet(mouse, gloveSpot)) return takeGlove();
        this.moveTargetTo(mouse);
        if (!isTap(event) && meet(mouse, barbell)) return train();
        laugh();
      },
    });
    this.clickTarget({
      elementNode: barbell,
      limitedRange: 'default',
      endType: 'errorBack',
      wrongCallback: train,
    });
    this.clickTarget({
      elementNode: glove,
      ...loose,
      crashResultFun: () => distance(glove, glove.startPos) > OFF_HIS_HAND,
      endCallback: takeGlove,
      crashOtherEndCallback: laugh,
    });
    this.clickTarget({
      elementNode: challenge,
      ...loose,
      crashResultFun: () => !meet(challenge, potion),
      endCallback: () => challenge.run(fadeTo(0, 0.1), hide()),
      crashOtherEndCallback: laugh,
    });
    const grow = () => {
      this.right(undefined, 2.3);
      for (const stray of [glove, potion, barbell]) stray.active = false;
      mouse.picture = 'huge';
      mouse.run(moveTo({ x: 0 }, 0.3), wait(0.3), () =>
        runAway(() => offerLevelWife(this, 'LevelCase9_NeedleLittleSister')),
      );
    };
    for (const grip of [potion, potionEnd])
      this.clickTarget({
        elementNode: grip,
        ...loose,
        moveCallback: () => {
          if (grip === potion) return;
          potion.z = 1;
          potion.position = {
            x: potion.startPos.x + grip.x - grip.startPos.x,
            y: potion.startPos.y + grip.y - grip.startPos.y,
          };
        },
        crashResultFun: () => meet(potion, mouse),
        endCallback: grow,
        crashOtherEndCallback: () => {
          if (grip === potionEnd) {
            this.moveTargetTo(potion);
            // Back behind the speech bubble.
            potion.z = 0;
          }
          laugh();
        },
      });
  }
}
