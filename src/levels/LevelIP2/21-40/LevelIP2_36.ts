import { fadeTo, isTap, levelScene, moveBy, picture, stir, turnTo, WriteLevel } from '#kit';

const scene = levelScene('把小马的皇冠藏到谁也看不见的地方', {
  farm: picture('farm', { y: -40 }),
  pony: picture(
    { worried: 'twilightsparkle', straining: 'ponyStraining', pouting: 'ponyPouting', relieved: 'ponyRelieved' },
    { x: 25, y: -150, life: 'breathe' },
  ),
  crown: picture('crown', { x: -95, y: 85, springy: false }),
  remark: picture({ none: null, stuck: 'stuck', tight: 'tight' }, { x: -60, y: 215 }),
  inView: picture('inView', { x: -60, y: 130, active: false }),
});

/** How far the crown falls from the pony's head to the ground, in units. */
const FALL = 400;
/** How far five taps tilt the crown before it falls, in degrees. */
const LOOSE = 30;

/**
 * "Hide the pony's crown where nobody sees it." Loosen it with five quick taps, then drag it off the screen: there is
 * nothing on the farm to hide it behind.
 */
export class LevelIP2_36 extends WriteLevel.on(scene) {
  openTouch() {
    const { pony, crown, remark } = this;
    stir(crown);
    this.clickTarget({
      elementNode: crown,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => {
        this.react(pony, 'straining', 0.6);
        this.react(remark, 'tight');
      },
    });
    this.clickError({ elementNode: pony, wrongCallback: () => this.react(pony, 'pouting') });
    this.tapMoreTarget({
      elementNode: crown,
      progressCallback: (share) => {
        crown.run(turnTo(-LOOSE * share, 0.05));
        this.react(pony, 'straining', 0.6);
      },
      errorCallback: () => this.react(remark, 'stuck'),
      endCallback: () => crown.run(moveBy({ y: -FALL }, 0.2), () => this.clickCrown()),
    });
  }

  /** Lets the fallen crown be dragged away. */
  clickCrown() {
    const { pony, crown, inView } = this;
    this.offTouchEvent({ elementNode: crown });
    this.clickTarget({
      elementNode: crown,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (this.gameOver) return;
        if (isTap(event)) {
          this.wrong(event, 'click');
        } else if (this.isOutScreen({ elementNode: crown })) {
          this.right(pony);
          crown.run(fadeTo(0, 0.2));
          pony.picture = 'relieved';
        } else {
          this.moveTargetTo(crown);
          this.showBriefly(inView);
        }
      },
    });
  }
}
