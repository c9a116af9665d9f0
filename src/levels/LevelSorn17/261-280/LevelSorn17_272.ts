/*
 * Keeps a jogger running in an endless loop until the wallet is tapped. Tapping her swaps the loop
 * for a rest and then calls `jog` again, while tapping the gear only makes it bob. The winning tap
 * ends her runs and sends one banknote from the wallet to each piece of gear.
 */
import { bob, hide, hopTo, levelScene, picture, SornLevel, scaleTo, show, together, turnBy, wait } from '#kit';

const scene = levelScene('她爱上了运动，什么东西瘦得最快？', {
  gym: picture('gym', { y: -40 }),
  jogger: picture(
    {
      step0: 'girl',
      step1: 'stride1',
      step2: 'stride2',
      step3: 'stride3',
      panting: 'girlPanting',
      shocked: 'girlShocked',
    },
    { x: -10, y: 60 },
  ),
  protest: picture('protest', { x: 150, y: 225, active: false }),
  gear: [
    picture('ball', { x: -170, y: -215, life: 'breathe' }),
    picture('balls', { x: 20, y: -212, life: 'sway' }),
    picture('barbell', { x: -118, y: -396 }),
    picture('baseball', { x: 130, y: -398 }),
  ],
  wallet: picture(
    { full: 'wallet', empty: 'walletEmpty', pouting: 'walletPouting' },
    { x: 172, y: -200, life: 'breathe' },
  ),
  banknotes: [0, 1, 2, 3].map(() => picture('banknote', { x: 170, y: -220, active: false })),
  unfair: picture('unfair', { x: 166, y: -78, active: false }),
});

/** How long the jogger stops to catch her breath, in seconds. */
const REST_SECONDS = 2;

/** "She has fallen in love with sport. What gets thin fastest?" Tap the wallet: it pays for all the new gear. */
export class LevelSorn17_272 extends SornLevel.on(scene) {
  openTouch() {
    const { jogger, protest, gear, wallet, banknotes, unfair } = this;
    const jog = () => jogger.flip(['step0', 'step1', 'step2', 'step3'], { fps: 7, times: Infinity });
    const rest = () => {
      jogger.picture = 'panting';
      // `jog` is passed as the last step, not called here, so the strides start again only after
      // the rest.
      jogger.runAs('rest', wait(REST_SECONDS), jog);
      this.showBriefly(protest);
    };

    jog();
    this.decoy(jogger, rest);
    this.decoy(gear, (_touch, thing) => thing.run(bob(2, 40)));
    this.touch(wallet, (touch) => {
      this.right(touch, 2.4);
      // Must come before the new picture: the stride loop has no end, and a rest still under way
      // would call `jog`, so either could replace 'shocked'.
      jogger.stopRuns();
      jogger.picture = 'shocked';
      for (const [i, banknote] of banknotes.entries()) {
        // Banknote i flies to gear i, so there must be at least as many pieces of gear as
        // banknotes, now four of each. The last one leaves after 0.18 s and lands at 0.68 s,
        // before the wallet pouts at 1 s.
        const flight = hopTo(gear[i]!.startPos, 0.5, { height: 200 });
        banknote.run(wait(0.06 * i), show(), together(flight, turnBy(350, 0.5)), hide());
      }
      wallet.run('empty', wait(1), 'pouting', scaleTo(1.2, 0.3));
      unfair.run(wait(1), show());
    });
  }
}
