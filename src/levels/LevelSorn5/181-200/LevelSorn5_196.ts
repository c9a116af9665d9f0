import { fadeTo, levelScene, moveBy, moveTo, picture, scaleTo, stir, WriteLevel, wait } from '#kit';

/** Where the cabin stands in the doll's house, and how far it is to the upper floor. */
const DOWNSTAIRS = { x: 30, y: -266 };
const STOREY = 276;

const scene = levelScene('按钮全坏了，怎么让玩具电梯上楼？', {
  playroom: picture('playroom', { y: -40 }),
  house: picture({ downstairs: 'doorBG', upstairs: 'doorBGUpstairs' }, { x: -50, y: -30 }),
  cabin: picture('door', DOWNSTAIRS, { leaf: picture('left', { x: -42 }), otherLeaf: picture('right', { x: 42 }) }),
  ghost: picture('ghost', { ...DOWNSTAIRS, scale: 0 }),
  liftBoy: picture('ghost', { x: DOWNSTAIRS.x, y: DOWNSTAIRS.y + STOREY - 24, scale: 0 }),
  arrived: picture('arrived', { x: 78, y: 137, active: false }),
  dog: picture({ worried: 'porter', happy: 'porterHappy' }, { x: 186, y: -342, life: 'breathe' }),
});

/**
 * "All the buttons are broken. How does the toy lift get upstairs?" Push it up with a finger: it belongs to a doll's
 * house. Upstairs a ghost, who works the lift, wishes good night. Two fingers open the doors early, and show the ghost.
 */
export class LevelSorn5_196 extends WriteLevel.on(scene) {
  openTouch() {
    const { house, cabin, leaf, otherLeaf, ghost, liftBoy, arrived, dog } = this;
    stir(cabin);
    this.clickError({ elementNode: house });
    this.slideTarget({
      elementNode: cabin,
      direction: 'topY',
      winDis: 150,
      endCallback: () => {
        this.right(cabin, 1.8);
        ghost.active = false;
        cabin.run(moveTo({ y: DOWNSTAIRS.y + STOREY }, 0.4), () => {
          house.picture = 'upstairs';
          for (const side of [leaf, otherLeaf]) side.run(fadeTo(0, 0.2));
          liftBoy.run(scaleTo(0.82, 0.3), () => {
            arrived.active = true;
          });
        });
        dog.picture = 'happy';
      },
    });
    this.splitTarget({
      elementNode: cabin,
      endCallback: () => {
        leaf.run(moveBy({ x: -leaf.width }, 0.3));
        otherLeaf.run(moveBy({ x: otherLeaf.width }, 0.3));
        ghost.run(wait(0.3), scaleTo(1, 0.7), wait(1), fadeTo(0, 0.7));
      },
    });
  }
}
