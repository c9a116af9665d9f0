import { forever, hopBy, levelScene, moveTo, picture, SornLevel } from '#kit';

const scene = levelScene('减肥的时候，什么最容易瘦？', {
  room: picture('room', { y: -10 }),
  girl: picture(['girl', 'girl2'], { y: 90 }),
  ball: picture('ball', { x: -190, y: -70 }),
  balls: picture('balls', { x: 190, y: -60 }),
  barbell: picture('barbell', { x: 130, y: -290 }),
  baseball: picture('baseball', { x: 40, y: -170 }),
  notes: [0, 1].map(() => picture('money', { x: -110, y: -230, active: false })),
  wallet: picture(['wallet', 'wallet2'], { x: -110, y: -250 }),
});

/** The wallet. */
export class LevelSorn17_272 extends SornLevel.on(scene) {
  openTouch() {
    const { girl, ball, balls, barbell, baseball, notes, wallet } = this;
    this.decoy([girl, ball, balls, barbell, baseball]);
    this.touch(wallet, (touch) => {
      this.right(touch);
      girl.picture = 'girl2';
      wallet.picture = 'wallet2';
      for (const [i, note] of notes.entries()) {
        note.active = true;
        note.run(moveTo({ x: i ? 158 : -158, y: 225 }, 0.5), forever(hopBy({}, 0.4, { height: 24, hops: 1 })));
      }
    });
  }
}
