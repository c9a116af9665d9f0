import { fadeTo, levelScene, moveBy, picture, SornLevel, scaleTo } from '#kit';

const scene = levelScene('减肥的时候，什么最容易瘦？', {
  room: picture('room', { y: -10 }),
  girl: picture(['girl', 'girl2'], { y: 90 }),
  ball: picture('ball', { x: -190, y: -70 }),
  balls: picture('balls', { x: 190, y: -60 }),
  barbell: picture('barbell', { x: 130, y: -290 }),
  baseball: picture('baseball', { x: 40, y: -170 }),
  money: picture('money', { x: -120, y: -270, active: false }),
  wallet: picture('wallet', { x: -110, y: -260 }),
});

/** The wallet. */
export class LevelSorn17_272 extends SornLevel.on(scene) {
  openTouch() {
    const { girl, ball, balls, barbell, baseball, money, wallet } = this;
    this.decoy([girl, ball, balls, barbell, baseball]);
    this.touch(wallet, (touch) => {
      this.right(touch);
      girl.picture = 'girl2';
      wallet.run(scaleTo({ y: 0.35 }, 0.3));
      money.active = true;
      money.run(moveBy({ x: -60, y: 560 }, 1.2), fadeTo(0, 0.2));
    });
  }
}
