import { EarlySorn17Level, levelScene, picture, wait, wobble } from '#kit';

const scene = levelScene('找出图中不合常理的地方', {
  park: picture('park', { y: -40 }),
  ball: picture('ball', { y: -332 }),
  clown: picture(
    { laughing: 'clown', honking: 'clownHonking', foundOut: 'clownFoundOut', asleep: 'clownAsleep' },
    { y: -12, life: 'breathe', springy: false },
  ),
  hat: picture({ ears: 'hat', rabbit: 'hatRabbit' }, { x: -168, y: -298, life: 'breathe' }),
  mask: picture({ still: 'mask', winking: 'maskWinking' }, { x: 170, y: -422, anchorY: 0, life: 'sway' }),
  says: picture({ nothing: null, honk: 'honk', dozedOff: 'dozedOff', swap: 'swap' }, { x: -60, y: 280 }),
  circle: picture('circle', { x: 158, y: 130, opacity: 0, emptyCorners: { upperLeft: [70, 70], lowerLeft: [70, 70] } }),
});

/**
 * "Find what can't be right in the picture." Tap the clown's mirror: he laughs, and his reflection is asleep. Then they
 * change shifts.
 */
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
    // He won't let go of his mirror.
    this.touch(circle, 'move', () => clown.runIfIdle(wobble(1, 4)));
    this.touch(circle, (touch) => {
      this.right(touch, 2.8);
      circle.opacity = 255;
      hat.picture = 'rabbit';
      says.x = 60;
      clown.run('foundOut', wait(1.3), 'asleep');
      says.run('dozedOff', wait(1.3), 'swap');
    });
  }
}
