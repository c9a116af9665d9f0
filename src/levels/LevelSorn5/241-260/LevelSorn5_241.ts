import {
  bob,
  distance,
  fadeTo,
  isTap,
  levelScene,
  moveBy,
  moveTo,
  type Node,
  picture,
  scaleTo,
  stir,
  together,
  WriteLevel,
  wobble,
} from '#kit';

const scene = levelScene('假海报真碍眼，快把它扔出去！', {
  room: picture('room', { y: -40 }),
  seaWindow: picture('seaWindow', { y: 160 }),
  poster: picture('poster', { y: 160, springy: false }),
  whale: picture('whale', { y: -60, active: false, springy: false }),
  noLitter: picture('noLitter', { x: -60, y: 330, active: false }),
  girl: picture(
    {
      bored: 'girl',
      shrugging: 'girlShrugging',
      tooWeak: 'girlTooWeak',
      complaining: 'girlComplaining',
      thrilled: 'girlThrilled',
      ashamed: 'girlAshamed',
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
/** The units by which an earlier pull has to have moved a thing for it to hang loose. */
const LOOSE = 60;

/**
 * "That fake poster is an eyesore. Throw it out!" Drag it off the screen, to any side: for one finger it is heavy.
 * Behind it is a window to the real sea, where a whale hands it back. The cloth hides a fish tank.
 */
export class LevelSorn5_241 extends WriteLevel.on(scene) {
  openTouch() {
    const { whale, noLitter, poster, girl, fishTank, cloth, handStatue } = this;
    const isGone = (thing: Node) =>
      this.isOutScreen({
        elementNode: thing,
        extraArr: { xValue: SHARE_OUT * thing.width, yValue: SHARE_OUT * thing.height },
      });
    const removable = (thing: Node, gone: () => void) => {
      /** Whether two fingers have pulled since the last release. */
      let firmGrip = false;
      const grip = (fingers: number) => {
        firmGrip ||= fingers > 1;
        if (!firmGrip) this.react(girl, 'tooWeak');
      };
      /** Whether an earlier pull had moved it. Then it comes off at the next pull of a single finger. */
      let hangsLoose = false;
      const farthest = (this.node.width + thing.width) / 2;
      this.clickTarget({
        elementNode: thing,
        twoFinger: true,
        heavy: true,
        limitedRange: 'custom',
        limitedCustomArr: { xMin: -farthest, xMax: farthest },
        staysOutOfReach: true,
        endType: 'userCallback',
        startCallback: () => {
          hangsLoose = distance(thing, thing.startPos) >= LOOSE;
          thing.runIfIdle(wobble(1, 4));
        },
        moveCallback: ({ fingers }) => grip(fingers.length),
        blockedCallback: ({ fingers }) => grip(fingers.length),
        takenCallback: () => {
          firmGrip = false;
        },
        endCallback: (event) => {
          if (this.gameOver) return;
          // The last finger to lift may have rested while the other one pulled.
          const rise = thing.y - thing.startPos.y;
          const flung = Math.abs(rise) >= FLUNG || (hangsLoose && !firmGrip && !isTap(event));
          if (!flung && !isGone(thing)) {
            if (isTap(event)) this.play('click');
            this.react(girl, firmGrip ? 'complaining' : 'tooWeak');
            firmGrip = false;
            return;
          }
          const away = flung ? { y: Math.sign(rise || 1) * this.node.height } : { x: Math.sign(thing.x) * thing.width };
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
      this.right(girl, 3);
      girl.picture = 'thrilled';
      girl.run(bob(2));
      // It has landed in the sea, and comes back.
      this.after(1, () => {
        whale.active = true;
        whale.scale = 0.4;
        whale.y = 130;
        whale.run(together(scaleTo(1, 0.5), moveTo({ y: 150 }, 0.5)), () => {
          noLitter.active = true;
          girl.picture = 'ashamed';
        });
      });
    });
  }
}
