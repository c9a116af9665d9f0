import {
  hide,
  hopTo,
  isTap,
  levelScene,
  meet,
  moveBy,
  moveTo,
  picture,
  show,
  stir,
  turnTo,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('好久不见，可他们中间隔着一堵墙', {
  snow: picture('snow', { y: -40 }),
  penguin: picture({ settled: 'penguin', movingOut: 'penguinMovingOut' }, { y: -290, active: false }),
  wall: picture({ whole: 'wall1', cracked: 'wallCracked', crumbling: 'wallCrumbling', broken: 'wall2' }, { y: -115 }),
  man: picture({ longing: 'man', leaping: 'manLeaping', hugging: 'kiss' }, { x: -160, y: -165, life: 'breathe' }),
  girl: picture({ longing: 'girl', amazed: 'girlAmazed' }, { x: 160, y: -165, life: 'breathe' }),
  movingIn: picture('movingIn', { x: -95, y: -206, active: false }),
  ladder: picture({ whole: 'ladder', broken: 'ladderBroken' }, { x: 165, y: -372, rotation: 90 }),
  remark: picture({ none: null, tooHigh: 'tooHigh', snapped: 'snapped' }, { x: -100, y: 130 }),
  knock: picture('knock', { x: 105, y: 130, active: false }),
});

/**
 * "They have missed each other, but there is a wall between them." Five quick taps break the wall of snow down, until
 * he can jump it. The ladder only cracks it. A penguin has lived in the wall, and moves in with them.
 */
export class LevelSorn5_240 extends WriteLevel.on(scene) {
  openTouch() {
    const { man, girl, wall, penguin, movingIn, ladder, remark, knock } = this;
    for (const one of [man, girl]) {
      stir(one);
      this.clickError({ elementNode: one });
      this.clickTarget({
        elementNode: one,
        limitedRange: 'callback',
        endType: 'none',
        moveCallback: () => this.react(remark, 'tooHigh'),
      });
    }

    const atWall = { x: wall.x - man.width / 2 };
    const atHer = { x: girl.x - (girl.width + man.width) / 2 };
    const reach = man.width / 2;
    const crumble = (share: number) => {
      wall.picture = share > 0.4 ? 'crumbling' : 'cracked'; // a crack stays when the taps pause
      if (share > 0) wall.runIfIdle(wobble(1, 2));
    };
    const breakDown = () => {
      this.win(3.2);
      wall.picture = 'broken';
      ladder.active = false;
      const leap = [moveTo(atWall, 0.5), hopTo(atHer, 0.8, { height: 150 }), wait(0.3)] as const;
      man.run('leaping', ...leap, moveBy({ x: reach }, 0.1), 'hugging', () =>
        this.showTick({ x: man.x, y: man.y + 150 }),
      );
      girl.run('amazed', wait(1.7), hide());
      // Who lived in the wall has to live somewhere.
      penguin.run(show(), wait(1.1), hopTo({ x: -160, y: -320 }, 0.6, { height: 120 }), wait(0.3), 'movingOut');
      movingIn.run(wait(2), show());
    };
    this.clickTarget({
      elementNode: wall,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => this.showBriefly(knock),
    });
    this.clickTarget({
      elementNode: ladder,
      limitedRange: 'visible',
      endType: 'userCallback',
      startCallback: () => ladder.run(turnTo(0, 0.15)),
      endCallback: (event) => {
        this.moveTargetTo(ladder);
        ladder.run(turnTo(90, 0.15));
        if (isTap(event)) return this.wrong(event, 'click');
        if (!meet(ladder, wall)) return;
        // Both give way, and only his bare hands are left.
        this.offTouchEvent({ elementNode: ladder });
        ladder.picture = 'broken';
        crumble(0.1);
        this.react(remark, 'snapped');
      },
    });
    this.tapMoreTarget({
      elementNode: wall,
      progressCallback: crumble,
      errorCallback: () => this.showBriefly(knock),
      endCallback: breakDown,
    });
  }
}
