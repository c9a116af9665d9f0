import { fadeTo, levelScene, moveBy, moveTo, picture, scaleTo, stir, WriteLevel, wait } from '#kit';

const scene = levelScene('按钮全坏了，怎么让电梯上楼？', {
  lobby: picture('lobby', { y: -40 }),
  shaft: picture({ downstairs: 'doorBG', upstairs: 'doorBGUpstairs' }, { x: 29, y: -40 }),
  cabin: picture('door', { y: -95 }, { leaf: picture('left', { x: -60 }), otherLeaf: picture('right', { x: 60 }) }),
  ghost: picture('ghost', { y: -95, scale: 0 }),
  porter: picture({ worried: 'porter', happy: 'porterHappy' }, { x: 172, y: -300, life: 'breathe' }),
});

/**
 * "All the buttons are broken. How does the lift get upstairs?" Push it up with a finger. Two fingers open its doors, and
 * a ghost that has been waiting for ages says hello.
 */
export class LevelSorn5_196 extends WriteLevel.on(scene) {
  openTouch() {
    const { shaft, cabin, leaf, otherLeaf, ghost, porter } = this;
    stir(cabin);
    this.clickError({ elementNode: shaft });
    this.slideTarget({
      elementNode: cabin,
      direction: 'topY',
      winDis: 150,
      endCallback: () => {
        this.right(shaft);
        ghost.active = false;
        cabin.run(moveTo({ y: (this.node.height + cabin.height) / 2 }, 0.5));
        shaft.picture = 'upstairs';
        porter.picture = 'happy';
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
