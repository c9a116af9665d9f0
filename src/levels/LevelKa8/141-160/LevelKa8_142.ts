import { area, Balance, bob, KaLevel, levelScene, moveTo, type Node, picture, set, wait, wobble } from '#kit';

/**
 * A pan takes coins down to the beam, and sets them onto its anchor in the dish. If it reached any lower, a sunken pan
 * would touch the coins in the tray.
 */
const pan = (x: number) => area({ x, y: 92, width: 150, height: 91, anchorY: 1 });

const scene = levelScene('假金币比较轻，称一称把它点出来', {
  palace: picture('palace', { y: -40 }),
  fox: picture({ sly: 'fox', smug: 'foxSmug', caught: 'foxCaught', chewing: 'foxChewing' }, { y: 90, life: 'breathe' }),
  counter: picture('counter', { y: -240 }),
  stand: picture('scales_1', { y: -225 }),
  beam: picture('scales_2', { y: -170 }, { leftPan: pan(-150), rightPan: pan(150) }),
  coins: [-171, -57, 57, 171].map((x) =>
    picture({ gold: 'coin', chocolate: 'chocolate', bitten: 'bitten' }, { x, y: -360 }),
  ),
  remark: picture(
    { none: null, noProof: 'noProof', stacked: 'stacked', patience: 'patience', confession: 'confession' },
    { y: 300 },
  ),
});

/** How far coins on one pan lie apart, as a share of their width. */
const SIDE_BY_SIDE = 0.5;
/** Where the fox takes a bite. */
const SNOUT = { x: 56, y: 24 };
/** Where he puts the rest down: on the counter, beside him. */
const BESIDE_HIM = { x: 170, y: 18 };

/** The weights of the coins. The beam turns by one degree for each unit of difference. */
const WEIGHT = { real: 12, fake: 4 };

/**
 * "The fake coin is lighter. Weigh them and point it out." Weigh the third coin against one other, then touch it. The
 * fox accepts no guess, and no weighing of several at once.
 */
export class LevelKa8_142 extends KaLevel.on(scene) {
  openTouch() {
    const { fox, beam, leftPan, rightPan, coins, remark } = this;
    const fake = coins[2]!;
    const balance = new Balance(beam, leftPan, rightPan, (coin) => (coin === fake ? WEIGHT.fake : WEIGHT.real));
    const proven = () => balance.tilt !== 0 && [leftPan, rightPan].every((pan) => balance.loadsOn(pan).length === 1);
    const stacked = () => [leftPan, rightPan].some((pan) => balance.loadsOn(pan).length > 1);
    /** Coins that share a pan lie side by side. */
    const lay = (coin: Node) => {
      coin.anchorX = 0.5;
      balance.drop(coin);
      for (const pan of [leftPan, rightPan]) {
        const loads = balance.loadsOn(pan);
        for (const [i, load] of loads.entries()) load.anchorX = 0.5 - SIDE_BY_SIDE * (i - (loads.length - 1) / 2);
      }
    };
    const grin = () => {
      this.react(fox, 'smug');
      fox.runIfIdle(wobble(2, 3));
    };
    this.touch(fox, grin);
    this.touch(coins, { when: () => beam.busy }, () => this.react(remark, 'patience'));
    this.drag(coins, {
      when: () => !beam.busy,
      picked: (touch, coin) => {
        if (coin !== fake || !proven()) return;
        this.right(touch, 2.6);
        remark.picture = 'confession';
        // The fox gets rid of the evidence.
        fake.run(
          'chocolate',
          bob(2, 60),
          set({ rotation: 0 }),
          moveTo(SNOUT, 0.4),
          'bitten',
          wait(0.3),
          moveTo(BESIDE_HIM, 0.3),
        );
        fox.run('caught', wait(1), 'chewing');
      },
      tap: (_touch, coin) => {
        grin();
        if (!proven()) this.react(remark, stacked() ? 'stacked' : 'noProof');
        lay(coin);
      },
      drop: (_touch, coin) => lay(coin),
    });
  }
}
