import { EarlySorn17Level, lengthOf, levelScene, picture, type Touch, wobble } from '#kit';

const scene = levelScene('找出图中不合常理的地方', {
  park: picture('park', { y: -40 }),
  ball: picture('ball', { y: -332 }),
  clown: picture(
    { waving: 'clown', honking: 'clownHonking', foundOut: 'clownFoundOut' },
    { y: -12, life: 'breathe', springy: false },
  ),
  hat: picture({ ears: 'hat', rabbit: 'hatRabbit' }, { x: -168, y: -298, life: 'breathe' }),
  mask: picture({ still: 'mask', winking: 'maskWinking' }, { x: 175, y: -422, anchorY: 0, life: 'sway' }),
  says: picture({ nothing: null, honk: 'honk', mySnack: 'mySnack' }, { x: -60, y: 280 }),
  circle: picture('circle', { x: 158, y: 93, opacity: 0 }),
});

/** A finger that has gone this far, in units, has pulled the sausage out. */
const PULLED_OUT = 60;

/** "Find what can't be right in the picture." Tap the clown's glove with six fingers, or pull at it: one of them hides a sausage. */
export class LevelSorn17_103 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { ball, clown, hat, mask, says, circle } = this;
    this.decoy(this.background, (touch) => touch.over(ball) && ball.runIfIdle(wobble()));
    this.decoy(clown, () => {
      this.react(clown, 'honking');
      clown.run(wobble(2, 4));
      this.react(says, 'honk');
    });
    this.decoy(hat, () => this.react(hat, 'rabbit'));
    this.decoy(mask, () => this.react(mask, 'winking'));
    const findOut = (touch: Touch) => {
      this.right(touch);
      circle.opacity = 255;
      clown.picture = 'foundOut';
      hat.picture = 'rabbit';
      says.picture = 'mySnack';
    };
    this.touch(circle, findOut);
    this.touch(circle, 'move', (touch) => {
      if (!this.gameOver && lengthOf(touch.way) >= PULLED_OUT) findOut(touch);
    });
  }
}
