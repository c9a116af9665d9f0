import { forever, hopBy, levelScene, moveTo, picture, SornLevel } from '#kit';

const scene = levelScene('减肥的时候，什么最容易瘦？', {
  room: picture('room', { y: -10 }),
  girl: picture({ running: 'girl', shocked: 'girlShocked' }, { y: 90 }),
  basketball: picture('ball', { x: -190, y: -70 }),
  paddle: picture('balls', { x: 190, y: -60 }),
  barbell: picture('barbell', { x: 130, y: -290 }),
  baseball: picture('baseball', { x: 40, y: -170 }),
  banknotes: [0, 1].map(() => picture('wingedBanknote', { x: -110, y: -230, active: false })),
  wallet: picture({ full: 'wallet', empty: 'walletEmpty' }, { x: -110, y: -250 }),
});

/** "What gets thin fastest on a diet?" Tap the wallet: it pays for all the sports gear. */
export class LevelSorn17_272 extends SornLevel.on(scene) {
  openTouch() {
    const { girl, basketball, paddle, barbell, baseball, banknotes, wallet } = this;
    this.decoy([girl, basketball, paddle, barbell, baseball]);
    this.touch(wallet, (touch) => {
      this.right(touch);
      girl.picture = 'shocked';
      wallet.picture = 'empty';
      // One banknote flies to each side of the girl's head, and flutters there.
      for (const [i, banknote] of banknotes.entries()) {
        banknote.active = true;
        banknote.run(moveTo({ x: i ? 158 : -158, y: 225 }, 0.5), forever(hopBy({}, 0.4, { height: 24, hops: 1 })));
      }
    });
  }
}
