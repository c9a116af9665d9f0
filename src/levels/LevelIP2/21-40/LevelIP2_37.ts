import { levelScene, meetAlone, moveTo, picture, WriteLevel, wait } from '#kit';

const scene = levelScene('怎样让懒洋洋的白马和棕马跑得一样快？', {
  track: picture('track', { y: -40 }),
  fastPony: picture(
    { ready: 'rainbowdash', puzzled: 'fastPuzzled', galloping: 'other', finished: 'finished' },
    { x: 0, y: 30, life: 'breathe' },
  ),
  slowPony: picture({ bored: 'fluttershy', yawning: 'slowYawning' }, { x: -70, y: -300, life: 'breathe' }),
  remark: picture({ none: null, heavy: 'heavy', setDown: 'setDown' }, { x: -20, y: -150 }),
});

/**
 * "How does the lazy white pony get as fast as the brown one?" Carry it onto the other's back with two fingers: it is
 * too heavy for one. Both get a cup.
 */
export class LevelIP2_37 extends WriteLevel.on(scene) {
  openTouch() {
    const { fastPony, slowPony, remark } = this;
    /** Whether two fingers have lifted the white pony since the last release. */
    let lifted = false;

    this.clickError({ elementNode: fastPony, wrongCallback: () => this.react(fastPony, 'puzzled') });
    this.clickTarget({
      elementNode: slowPony,
      limitedRange: 'default',
      twoFinger: true,
      endType: 'crashCallback',
      moveCallback: () => {
        lifted = true;
      },
      crashResultFun: () => meetAlone(slowPony, fastPony),
      endCallback: () => {
        this.right(fastPony, 2.6);
        slowPony.active = false;
        fastPony.run('galloping', moveTo({ x: 70, y: -30 }, 0.8), wait(0.4), 'finished');
      },
      wrongCallback: () => {
        this.react(slowPony, 'yawning');
        this.react(remark, lifted ? 'setDown' : 'heavy');
        lifted = false;
      },
    });
  }
}
