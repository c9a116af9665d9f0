import { bob, fadeTo, isTap, levelScene, type Node, picture, stir, WriteLevel, wobble } from '#kit';

const scene = levelScene('她想看真正的大海，怎么办？', {
  room: picture('room', { y: -40 }),
  seaWindow: picture('seaWindow', { y: 160 }),
  poster: picture('poster', { y: 160, springy: false }),
  girl: picture(
    { bored: 'girl', shrugging: 'girlShrugging', thrilled: 'girlThrilled' },
    { x: -145, y: -225, life: 'breathe' },
  ),
  table: picture('table', { x: 115, y: -372 }),
  fishTank: picture({ lonely: 'fishTank', amazed: 'fishTankAmazed' }, { x: 70, y: -240 }),
  cloth: picture('cloth', { x: 70, y: -238, springy: false }),
  handStatue: picture('finger', { x: 200, y: -245 }),
});

/** The share of a thing that must lie beyond an edge of the screen for it to be gone. */
const SHARE_OUT = 0.6;

/**
 * "She wants to see the real sea. What now?" Drag the poster of the sea off the screen, with two fingers: the window is
 * behind it. With one finger only one side comes off the wall. The cloth hides a fish tank.
 */
export class LevelSorn5_241 extends WriteLevel.on(scene) {
  openTouch() {
    const { poster, girl, fishTank, cloth, handStatue } = this;
    const isGone = (thing: Node) =>
      this.isOutScreen({
        elementNode: thing,
        extraArr: { xValue: SHARE_OUT * thing.width, yValue: SHARE_OUT * thing.height },
      });
    const removable = (thing: Node, gone: () => void) => {
      const farthest = (this.node.width + thing.width) / 2;
      this.clickTarget({
        elementNode: thing,
        twoFinger: true,
        limitedRange: 'custom',
        limitedCustomArr: { xMin: -farthest, xMax: farthest, yMax: thing.y },
        staysOutOfReach: true,
        endType: 'userCallback',
        startCallback: () => thing.runIfIdle(wobble(1, 4)),
        endCallback: (event) => {
          if (this.gameOver) return;
          if (isTap(event)) return this.wrong(event, 'click');
          if (!isGone(thing)) return;
          thing.run(fadeTo(0, 0.15));
          gone();
        },
      });
    };

    this.clickTarget({
      elementNode: girl,
      endType: 'error',
      startCallback: () => this.react(girl, 'shrugging'),
    });
    stir(handStatue);
    removable(cloth, () => {
      fishTank.picture = 'amazed';
    });
    removable(poster, () => {
      this.right(girl);
      girl.picture = 'thrilled';
      girl.run(bob(2));
    });
  }
}
