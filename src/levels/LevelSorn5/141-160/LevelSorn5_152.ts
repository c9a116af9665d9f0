import {
  area,
  fadeTo,
  hide,
  hopBy,
  levelScene,
  meet,
  moveTo,
  offerLevelWife,
  picture,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('对手这么高大，怎样才能赢？', {
  gym: picture('gym', { y: -40 }),
  score: picture('score', { x: 172, y: 88, active: false }),
  bear: picture(
    { boasting: 'girl1', laughing: 'bearLaughing', taller: 'bearTaller', bare: 'bearBare', startled: 'girl2' },
    { x: 105, y: -150, life: 'breathe' },
  ),
  gloveSpot: area({ x: 10, y: -155, width: 30, height: 30 }),
  mouse: picture(
    { small: 'man1', trembling: 'mouseTrembling', flat: 'mouseFlat', boxing: 'mouseBoxing', huge: 'man2' },
    { x: -155, y: -400, anchorY: 0, life: 'breathe' },
  ),
  glove: picture('glove', { x: 10, y: -155 }),
  barbell: picture('barbell', { x: -30, y: -405 }),
  potion: picture('syringe', { x: -140, y: 142 }),
  challenge: picture('bubble', { x: -85, y: 238, life: 'float' }),
});

/**
 * "The opponent is so big. How do you win?" Take the bear's only boxing glove away, or move his speech bubble aside and
 * give the mouse the potion of growth that it hides. Training doesn't help: the barbell flattens the mouse, and the
 * bear laughs until his glove slips.
 */
export class LevelSorn5_152 extends WriteLevel.on(scene) {
  openTouch() {
    const { bear, gloveSpot, glove, mouse, barbell, potion, challenge, score } = this;
    const loose = { limitedRange: 'default', endType: 'crashCallback' } as const;
    const laugh = () => {
      this.react(bear, 'laughing');
      this.react(mouse, 'trembling');
      bear.runIfIdle(wobble(2, 3));
    };
    // The bear laughs until his glove slips.
    const train = () => {
      this.moveTargetTo(barbell);
      this.flash(barbell, { active: false }, 2);
      this.react(mouse, 'flat', 2);
      this.react(bear, 'laughing', 2);
      glove.runIfIdle(wobble(4, 16));
    };
    // The potion works on him, too.
    const grow = () => {
      for (const part of [glove, challenge]) this.flash(part, { opacity: 0 }, 2);
      this.react(bear, 'taller', 2);
      this.react(mouse, 'trembling', 2);
    };
    const runAway = () => {
      bear.picture = 'startled';
      bear.run(moveTo({ x: (this.node.width + bear.width) / 2 }, 0.5));
      score.run(wait(0.5), show());
    };
    const takeGlove = () => {
      this.right(undefined, 2.3);
      for (const stray of [challenge, potion, barbell]) stray.active = false;
      // The mouse puts the glove on, and has a go at the bear.
      glove.run(moveTo({ x: -95, y: -325 }, 0.25), hide());
      mouse.run(wait(0.25), 'boxing', hopBy({ x: 75 }, 0.45, { height: 90 }), wait(0.3), moveTo({ x: 0 }, 0.4));
      bear.run('bare', wait(1.2), runAway);
    };
    const drinkPotion = () => {
      this.right(undefined, 2.3);
      for (const stray of [challenge, glove, potion, barbell]) stray.active = false;
      mouse.run('huge', moveTo({ x: 0 }, 0.3));
      bear.run(wait(0.6), 'startled', wait(0.7), runAway, wait(0.5), () =>
        offerLevelWife(this, 'LevelCase9_NeedleLittleSister'),
      );
    };
    for (const boxer of [bear, mouse]) this.clickError({ elementNode: boxer, wrongCallback: laugh });
    this.clickTarget({ elementNode: barbell, limitedRange: 'default', endType: 'userCallback', endCallback: train });
    this.clickTarget({
      elementNode: glove,
      ...loose,
      crashResultFun: () => !meet(glove, gloveSpot),
      endCallback: takeGlove,
      wrongCallback: laugh,
    });
    this.clickTarget({
      elementNode: challenge,
      ...loose,
      crashResultFun: () => !meet(challenge, potion),
      endCallback: () => challenge.run(fadeTo(0, 0.1), hide()),
      wrongCallback: laugh,
    });
    this.clickTarget({
      elementNode: potion,
      ...loose,
      crashResultFun: () => meet(potion, mouse),
      endCallback: drinkPotion,
      wrongCallback: () => (meet(potion, bear) ? grow() : laugh()),
    });
  }
}
