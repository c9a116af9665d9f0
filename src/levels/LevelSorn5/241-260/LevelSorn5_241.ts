import {
  bob,
  fadeTo,
  hide,
  isTap,
  levelScene,
  moveTo,
  type Node,
  picture,
  scaleTo,
  show,
  stir,
  together,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('假海报真碍眼，快把它扔出去！', {
  room: picture('room', { y: -40 }),
  seaWindow: picture('seaWindow', { y: 160 }),
  whale: picture(
    'whale',
    { x: 70, y: 90, scale: 0.28, springy: false },
    { returned: picture('poster', { x: -125, y: 40, scale: 0.4, rotation: -10, active: false }) },
  ),
  waves: picture('waves', { y: 68 }),
  poster: picture('poster', { y: 160, springy: false }),
  noLitter: picture('noLitter', { x: -40, y: 318, active: false }),
  girl: picture(
    { bored: 'girl', shrugging: 'girlShrugging', thrilled: 'girlThrilled', caught: 'girlCaught' },
    { x: -120, y: -225, life: 'breathe' },
  ),
  table: picture('table', { x: 115, y: -372 }),
  fishTank: picture({ lonely: 'fishTank', longing: 'fishTankLonging', amazed: 'fishTankAmazed' }, { x: 70, y: -240 }),
  cloth: picture('cloth', { x: 70, y: -238, springy: false }),
  handStatue: picture('finger', { x: 200, y: -245 }),
  girlSays: picture(
    { none: null, tooWeak: 'tooWeak', stillShows: 'stillShows', notOutside: 'notOutside' },
    { x: -60, y: 20 },
  ),
});

/** The share of a thing that must have left the screen for the rest to go too. */
const MOSTLY_OUT = 0.6;

/**
 * "That fake poster is an eyesore. Throw it out!" Drag it off the screen, to either side, with two fingers: for one it
 * is too heavy. Behind it is a window to the real sea, from which a whale brings it back. The cloth hides a fish that
 * longs for it.
 */
export class LevelSorn5_241 extends WriteLevel.on(scene) {
  openTouch() {
    const { whale, returned, noLitter, poster, girl, girlSays, fishTank, cloth, handStatue } = this;
    const removable = (thing: Node, gone: () => void) => {
      /** Whether two fingers have pulled since the last release. */
      let firmGrip = false;
      const pull = () => {
        firmGrip = true;
      };
      const farthest = (this.node.width + thing.width) / 2;
      this.clickTarget({
        elementNode: thing,
        twoFinger: true,
        limitedRange: 'custom',
        limitedCustomArr: { xMin: -farthest, xMax: farthest, yMax: thing.y },
        staysOutOfReach: true,
        endType: 'userCallback',
        startCallback: () => thing.runIfIdle(wobble(1, 4)),
        moveCallback: pull,
        blockedCallback: pull,
        takenCallback: () => {
          firmGrip = false;
        },
        endCallback: (event) => {
          // The last finger to lift may have rested while the other one pulled.
          const tap = isTap(event) && !firmGrip;
          const extraArr = { xValue: MOSTLY_OUT * thing.width, yValue: MOSTLY_OUT * thing.height };
          if (!tap && this.isOutScreen({ elementNode: thing, extraArr })) {
            thing.run(fadeTo(0, 0.15), hide());
            gone();
            return;
          }
          if (tap) this.wrong(event, 'click');
          if (firmGrip && thing === cloth) this.react(fishTank, 'longing');
          else {
            const onFloor = thing.y < thing.startPos.y - thing.height;
            this.react(girl, 'shrugging');
            this.react(girlSays, !firmGrip ? 'tooWeak' : onFloor ? 'notOutside' : 'stillShows');
          }
          firmGrip = false;
        },
      });
    };

    this.clickError({ elementNode: girl, wrongCallback: () => this.react(girl, 'shrugging') });
    stir(handStatue);
    wobbleAtTouch(fishTank);
    removable(cloth, () => this.react(fishTank, 'longing'));
    removable(poster, () => {
      this.right(girl, 2.8);
      fishTank.picture = 'amazed';
      girl.run('thrilled', bob(2), wait(0.9), 'caught');
      returned.run(wait(0.7), show());
      whale.run(wait(0.7), together(scaleTo(0.8, 0.5), moveTo({ x: 10, y: 150 }, 0.5)));
      noLitter.run(wait(1.3), show());
    });
  }
}
