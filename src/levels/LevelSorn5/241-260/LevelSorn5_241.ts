import { bob, fadeTo, isTap, levelScene, moveBy, type Node, picture, stir, WriteLevel, wobble } from '#kit';

const scene = levelScene('假海报真碍眼，快把它扔出去！', {
  room: picture('room', { y: -40 }),
  seaWindow: picture('seaWindow', { y: 160 }),
  poster: picture('poster', { y: 160, springy: false }),
  girl: picture(
    {
      bored: 'girl',
      shrugging: 'girlShrugging',
      tooWeak: 'girlTooWeak',
      complaining: 'girlComplaining',
      thrilled: 'girlThrilled',
    },
    { x: -120, y: -225, life: 'breathe' },
  ),
  table: picture('table', { x: 115, y: -372 }),
  fishTank: picture({ lonely: 'fishTank', amazed: 'fishTankAmazed' }, { x: 70, y: -240 }),
  cloth: picture('cloth', { x: 70, y: -238, springy: false }),
  handStatue: picture('finger', { x: 200, y: -245 }),
});

/** The share of a thing that must lie beyond an edge of the screen for it to fly off by itself. */
const SHARE_OUT = 0.4;
/** The units up or down after which a thing flies off by itself. */
const FLUNG = 170;

/**
 * "That fake poster is an eyesore. Throw it out!" Drag it off the screen with two fingers, to any side; one is too
 * weak, until it pulls again. Behind it is a window to the real sea. The cloth hides a fish tank.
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
      /** Whether two fingers have pulled since the last release. */
      let firmGrip = false;
      const grip = () => {
        firmGrip = true;
      };
      const farthest = (this.node.width + thing.width) / 2;
      this.clickTarget({
        elementNode: thing,
        twoFinger: true,
        orPulls: 2,
        limitedRange: 'custom',
        limitedCustomArr: { xMin: -farthest, xMax: farthest },
        staysOutOfReach: true,
        endType: 'userCallback',
        startCallback: () => thing.runIfIdle(wobble(1, 4)),
        moveCallback: grip,
        blockedCallback: grip,
        takenCallback: () => {
          firmGrip = false;
        },
        endCallback: (event) => {
          if (this.gameOver) return;
          // The last finger to lift may have rested while the other one pulled.
          const rise = thing.y - thing.startPos.y;
          const flung = Math.abs(rise) >= FLUNG;
          if (!flung && !isGone(thing)) {
            if (isTap(event)) this.play('click');
            this.react(girl, firmGrip ? 'complaining' : 'tooWeak');
            firmGrip = false;
            return;
          }
          const away = flung ? { y: Math.sign(rise) * this.node.height } : { x: Math.sign(thing.x) * thing.width };
          thing.run(moveBy(away, 0.25), fadeTo(0, 0));
          gone();
        },
      });
    };

    this.clickError({ elementNode: girl, wrongCallback: () => this.react(girl, 'shrugging') });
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
