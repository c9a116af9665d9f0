import {
  area,
  hide,
  levelScene,
  meet,
  middleOf,
  moveTo,
  picture,
  scaleTo,
  show,
  squash,
  together,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('长颈鹿叼走了钱，怎么拿回来？', {
  kitchen: picture('kitchen', { y: -40 }),
  window: picture({ dirty: 'window1', hungryCalf: 'window2', fedCalf: 'windowFed' }, { x: -130, y: 235 }),
  // Its picture leaves room for the open door.
  fridge: picture('boxBG', { x: -140, y: -180 }, { cupboard: area({ width: 200, height: 350 }) }),
  leaf: picture('leaf', { x: -140, y: -230 }),
  fridgeDoor: picture({ shut: 'box1', open: 'box2' }, { x: -140, y: -180, springy: false }),
  giraffe: picture(
    { smug: 'giraffe1', chewing: 'giraffe2' },
    { y: -130, life: 'breathe' },
    {
      head: area({ y: 170, width: 330, height: 220, emptyCorners: { upperLeft: [60, 45] } }),
      body: area({ x: 47, y: -110, width: 236, height: 340 }),
    },
  ),
  saucer: picture('saucer', { y: -195 }, { plate: area({ x: 45, y: 165, width: 270, height: 62 }) }),
  money: picture('money', { y: 15, active: false }),
  knocked: picture('knocked', { x: -110, y: 50, active: false }),
  remark: picture({ none: null, refusal: 'refusal', smells: 'smells', payment: 'payment' }, { x: 20, y: 215 }),
});

/** Where the giraffe's mouth is: units to the left of its middle, and height. */
const MOUTH = { left: 40, y: -37 };

/**
 * "The giraffe has run off with the money in its mouth. How do you get it back?" Open the fridge and serve the leaf:
 * whoever eats has to open their mouth. The giraffe then pays for the meal. Behind the dirty window waits its hungry
 * calf, which gets a leaf too.
 */
export class LevelSorn5_194 extends WriteLevel.on(scene) {
  openTouch() {
    const { window, cupboard, leaf, fridgeDoor, giraffe, head, body, saucer, plate, money, knocked, remark } = this;
    this.add_outside_the_window_right(giraffe, -0.62 * giraffe.width);
    saucer.x = money.x = giraffe.x - 150;
    remark.x = giraffe.x - 168;

    for (const thing of [saucer, plate, head, body])
      this.clickTarget({
        elementNode: thing,
        stopPropagation: true,
        endType: 'error',
        startCallback: () => {
          this.react(remark, 'refusal');
          giraffe.runIfIdle(wobble(1, 2));
        },
      });
    this.rubTarget({
      elementNode: window,
      stopPropagation: true,
      axis: 'any',
      rubCallback: () => {
        window.picture = 'hungryCalf';
      },
    });
    this.clickError({ elementNode: window });
    const openFridge = () => {
      if (fridgeDoor.picture === 'open') return;
      fridgeDoor.picture = 'open';
      this.clickTarget({
        elementNode: leaf,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meet(middleOf(leaf, 0.6), plate),
        wrongCallback: () => {
          this.react(remark, 'smells');
          giraffe.runIfIdle(wobble(2, 2));
        },
        endCallback: (event) => {
          this.right(event, 2);
          leaf.z = 1;
          leaf.run(together(moveTo({ x: giraffe.x - MOUTH.left, y: MOUTH.y }, 0.3), scaleTo(0.4, 0.3)), hide());
          giraffe.run(wait(0.3), 'chewing');
          money.run(wait(0.3), show(), squash());
          window.run(wait(0.3), 'fedCalf', squash());
          remark.run(wait(0.3), 'payment');
        },
      });
    };
    this.slideTarget({
      elementNode: cupboard,
      wrongCallback: () => {
        if (fridgeDoor.picture === 'shut') this.showBriefly(knocked);
      },
      endCallback: openFridge,
      missCallback: () => fridgeDoor.runIfIdle(wobble(1, 2)),
    });
  }
}
