import {
  area,
  fadeTo,
  hide,
  hopTo,
  isTap,
  levelScene,
  meet,
  middleOf,
  moveTo,
  picture,
  pulse,
  scaleTo,
  set,
  stir,
  together,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('记者追着她拍个不停，怎样吓跑他？', {
  yard: picture('yard', { y: -40 }),
  tree: picture('tree', { y: -40 }),
  star: picture(
    { posing: 'girl1', greeting: 'girl2', snapping: 'girlSnaps', publishing: 'girlPublishes' },
    { x: 130, y: -190, life: 'breathe' },
  ),
  reporter: picture(
    { snapping: 'man1', startled: 'man2' },
    { x: -135, y: -125, life: 'breathe' },
    { aboveWall: area({ y: 35, width: 164, height: 284 }) },
  ),
  glare: picture('glare', { x: -70, y: -20, life: 'flicker' }),
  wall: picture('wall', { x: -106, y: -330 }),
  tiger: picture({ fierce: 'tiger', posing: 'tigerPosing' }, { x: -165, y: -365, life: 'breathe' }),
  // In front of everybody, on whom it may be dropped.
  lizard: picture('lizard', { x: -150, y: 215, life: 'breathe' }),
  frontPage: picture('frontPage', { x: -20, y: 100, active: false }),
  dodge: picture('dodge', { x: -60, y: 100, active: false }),
});

/** The x to which the reporter steps aside. */
const ASIDE = -49;
/** Where the reporter leaps up behind the wall, and where he is when he has run far enough. */
const TAKE_OFF = { x: -112, y: -58 };
const FAR_AWAY = { x: -32, y: -105 };

/**
 * "The reporter won't stop taking pictures of her. How do you scare him off?" Drop the lizard on him: it sits in the
 * tree, as green as the leaves. She takes his picture, and it makes the front page. He only takes one of the tiger.
 */
export class LevelSorn5_234 extends WriteLevel.on(scene) {
  openTouch() {
    const { lizard, star, reporter, aboveWall, glare, wall, tiger, frontPage, dodge } = this;
    stir(star);
    this.slideTarget({
      elementNode: star,
      direction: 'topY',
      endCallback: () => this.react(star, 'greeting', Infinity),
    });
    this.clickError({ elementNode: wall });
    let hasDodged = false;
    this.clickCallBack({
      elementNode: reporter,
      endCallback: (event) => {
        this.wrong(event);
        this.showBriefly(dodge);
        if (hasDodged) return;
        hasDodged = true;
        reporter.run(moveTo({ x: ASIDE }, 0.4));
        glare.run(moveTo({ x: glare.x + ASIDE - reporter.x }, 0.4));
      },
    });
    // The fiercer, the better for the front page. But who giggles in the tree?
    this.clickTarget({
      elementNode: tiger,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) this.wrong(event, 'click');
        this.moveTargetTo(tiger);
        this.react(tiger, 'posing');
        this.showBriefly(frontPage);
        this.flash(glare, { scale: 2.2 }, 0.4);
        lizard.runIfIdle(wobble(4));
      },
    });
    this.clickTarget({
      elementNode: lizard,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(middleOf(lizard, 0.7), aboveWall),
      endCallback: () => {
        this.right(reporter, 2.8);
        lizard.run(fadeTo(0, 0.1));
        const runAway = together(moveTo(FAR_AWAY, 0.8), scaleTo(0.45, 0.8));
        reporter.run('startled', hopTo(TAKE_OFF, 0.4, { height: 30 }), wait(0.3), runAway);
        // Now he is the front page.
        glare.run(set({ x: 28, y: -110 }), pulse(1, 2.2), hide());
        star.run('snapping', wait(1.2), 'publishing');
      },
    });
  }
}
