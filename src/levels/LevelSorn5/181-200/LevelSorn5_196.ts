import {
  area,
  eased,
  fadeTo,
  hide,
  hopBy,
  hopTo,
  isTap,
  levelScene,
  meetAlone,
  moveBy,
  moveTo,
  offer,
  picture,
  place,
  scaleTo,
  show,
  together,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** Where the cabin stands in the doll's house, and how far it is to the upper floor. */
const DOWNSTAIRS = { x: 30, y: -266 };
const STOREY = 276;
/** Where the ghost stands when it holds the cabin up. */
const UNDER_CABIN = -206;
/** How far a finger has to push the cabin up, in units. */
const PUSH = 150;
/** How far the balloon floats above the middle of the cabin, and how far it lifts that, in units. */
const ABOVE_CABIN = 165;
const LIFT = 90;
/** Where the teddy bear sits on its bed. */
const IN_BED = { x: -148, y: -18 };

const scene = levelScene('按钮全坏了，怎么让玩具电梯上楼？', {
  playroom: picture('playroom', { y: -40 }),
  house: picture({ downstairs: 'doorBG', upstairs: 'doorBGUpstairs' }, { x: -50, y: -30 }),
  buttons: area({ x: -100, y: -220, width: 76, height: 110 }),
  bear: picture('bear', { x: -160, y: -338, life: 'breathe', emptyCorners: { upper: [20, 110] } }),
  motor: picture('motor', { ...DOWNSTAIRS, scale: 0.75 }),
  cabin: picture('door', DOWNSTAIRS, {
    leaf: picture({ peeping: 'left', empty: 'right' }, { x: -42 }),
    otherLeaf: picture('right', { x: 42 }),
  }),
  balloon: picture(
    { whole: 'balloon', popped: 'balloonPopped' },
    { x: -172, y: -190, life: 'float', emptyCorners: { lowerRight: [50, 45] } },
  ),
  ghost: picture('ghost', { ...DOWNSTAIRS, scale: 0 }),
  dingDong: picture('dingDong', { x: -70, y: -115, active: false }),
  plea: picture('plea', { x: -75, y: -240, active: false }),
  onBreak: picture('onBreak', { x: DOWNSTAIRS.x, y: -50, active: false }),
  dog: picture({ worried: 'porter', happy: 'porterHappy' }, { x: 186, y: -342, life: 'breathe' }),
});

/**
 * "All the buttons are broken. How does the toy lift get upstairs?" Push it up with a finger: it belongs to a doll's
 * house. The teddy bear rides up to its bed. Under the cabin stands its motor, a ghost who was only having a break. Two
 * fingers open the doors early, and show the ghost. The balloon lifts it only a little, and bursts.
 */
export class LevelSorn5_196 extends WriteLevel.on(scene) {
  openTouch() {
    const { house, buttons, dingDong, bear, balloon, cabin, leaf, otherLeaf, ghost, motor, plea, onBreak, dog } = this;
    // The bear doesn't want to be carried: it hops against the shut door.
    this.clickTarget({
      elementNode: bear,
      endType: 'error',
      startCallback: () => {
        this.showBriefly(plea, 2);
        bear.runIfIdle(hopBy({ x: 80 }, 0.25, { height: 40 }), hopBy({ x: -80 }, 0.3, { height: 25 }));
      },
    });
    this.clickTarget({
      elementNode: dog,
      endType: 'userCallback',
      startCallback: () => dog.runIfIdle(wobble()),
      // It leans against the house.
      endCallback: (event) => isTap(event) && house.covers(event.point) && this.wrong(event, 'click'),
    });
    // The balloon lifts the cabin a little, and bursts.
    this.clickTarget({
      elementNode: balloon,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) {
          this.wrong(event, 'click');
          return offer(balloon);
        }
        if (!meetAlone(balloon, cabin)) return this.moveTargetTo(balloon);
        balloon.position = { x: cabin.x, y: cabin.y + ABOVE_CABIN };
        const up = moveBy({ y: LIFT }, 0.7);
        cabin.run(up, eased(moveBy({ y: -LIFT }, 0.3), 'in'), wobble(1, 4));
        balloon.runUntouched(
          up,
          () => {
            balloon.picture = 'popped';
          },
          wait(0.7),
          fadeTo(0, 0.2),
          () => {
            balloon.picture = 'whole';
          },
          place(balloon.startPos),
          fadeTo(255, 0.3),
        );
      },
    });
    let open = false;
    const openDoors = () => {
      if (open) return;
      open = true;
      // They fold up beside the frame.
      for (const [side, by] of [
        [leaf, -34],
        [otherLeaf, 34],
      ] as const)
        side.run(together(moveBy({ x: by }, 0.3), scaleTo({ x: 0.2 }, 0.3)));
      ghost.run(wait(0.3), scaleTo(1, 0.7), wait(1), fadeTo(0, 0.7));
    };
    this.clickError({ elementNode: house });
    // The buttons only ring, and the cabin gives a little hop.
    this.clickError({
      elementNode: buttons,
      stopPropagation: true,
      wrongCallback: () => {
        this.showBriefly(dingDong);
        cabin.runIfIdle(hopBy({}, 0.5, { height: 36 }));
      },
    });
    this.slideTarget({
      elementNode: cabin,
      direction: 'topY',
      winDis: PUSH,
      wrongCallback: () => cabin.runIfIdle(wobble(1, 4)),
      endCallback: () => {
        this.right(cabin, 2.2);
        ghost.active = false;
        leaf.picture = 'empty';
        bear.stopRuns();
        bear.run(hopTo({ x: cabin.x, y: cabin.y }, 0.25, { height: 40 }), hide());
        cabin.run(wait(0.25), moveTo({ y: DOWNSTAIRS.y + STOREY }, 0.4), () => {
          house.picture = 'upstairs';
          bear.z = 1;
          bear.position = { x: cabin.x - 30, y: cabin.y - 60 };
          bear.run(show(), hopTo(IN_BED, 0.5, { height: 50 }));
          for (const side of [leaf, otherLeaf]) side.run(fadeTo(0, 0.2));
        });
        motor.run(wait(0.25), together(moveTo({ y: UNDER_CABIN }, 0.4), scaleTo(1, 0.4)), wobble(3, 2));
        onBreak.run(wait(0.9), show());
        dog.picture = 'happy';
      },
    });
    // It follows the finger up the shaft, and sinks back if it is let go too early. After the slide, which has won by
    // then.
    this.clickTarget({
      elementNode: cabin,
      moveX: false,
      limitedRange: 'custom',
      limitedCustomArr: { yMin: DOWNSTAIRS.y, yMax: DOWNSTAIRS.y + STOREY },
      // The finger takes it over from the balloon.
      startCallback: () => {
        cabin.stopRuns();
        cabin.rotation = 0;
        this.react(leaf, 'empty');
      },
      endType: 'userCallback',
      endCallback: () => {
        this.moveTargetTo(cabin);
      },
    });
    this.splitTarget({ elementNode: cabin, endCallback: openDoors });
  }
}
