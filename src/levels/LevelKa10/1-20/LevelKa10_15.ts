import { bob, KaLevel, levelScene, meet, middleOf, moveTo, picture, pulse, show, wait } from '#kit';

/** The middle of the cross of coins, and the distance from one coin to the next. */
const CROSS = { x: 0, y: -190, step: 125 };
/** How far the upper of two stacked coins lies above the lower. */
const STACKED = 10;

const coinAt = (column: number, line: number) =>
  picture('coin', { x: CROSS.x + column * CROSS.step, y: CROSS.y + line * CROSS.step });

const scene = levelScene('只动一枚硬币，让横竖都有4枚', {
  palace: picture('palace', { y: -40 }),
  emperor: picture(
    { smug: 'emperor', laughing: 'emperorLaughing', stunned: 'emperorStunned', innocent: 'emperorInnocent' },
    { x: -85, y: 128, life: 'breathe' },
  ),
  tally: picture(
    { three: 'tally', across: 'tallyAcross', down: 'tallyDown', four: 'tallySolved', secret: 'secret' },
    { x: 150, y: 235, life: 'float' },
  ),
  seventh: picture('coin', { x: -42, y: 116, scale: 0.7, active: false }),
  table: picture('table', { y: -40 }),
  coins: [coinAt(0, 0), coinAt(-1, 0), coinAt(1, 0), coinAt(0, 1), coinAt(0, -1), coinAt(1.3, -1.4)],
});

/**
 * "Move one coin so that there are four across and four down." Lay the spare coin on the middle one: it counts twice.
 * The emperor has kept a seventh up his sleeve, of which his wife knows nothing.
 */
export class LevelKa10_15 extends KaLevel.on(scene) {
  openTouch() {
    const { emperor, tally, seventh, coins } = this;
    const middle = coins[0]!;
    const spare = coins[5]!;
    this.touch(emperor, () => this.react(emperor, 'laughing'));
    this.drag(coins, {
      // Further away, it would rather lie on the next coin.
      fits: () => meet(middle, middleOf(spare, 0.3)),
      hit: (touch) => {
        this.right(touch, 2.6);
        spare.position = { x: middle.x, y: middle.y + STACKED };
        // If the middle coin was brought to the spare one, the pair glides back into the cross.
        middle.run(moveTo(CROSS, 0.3));
        spare.run(moveTo({ x: CROSS.x, y: CROSS.y + STACKED }, 0.3), bob(2, 40));
        tally.run('four', wait(1.5), 'secret');
        emperor.run('stunned', wait(1.5), 'innocent');
        seventh.run(wait(1.5), show(), pulse(2));
      },
      missed: (_touch, coin) => {
        this.react(emperor, 'laughing');
        if (coin !== spare) return;
        if (Math.abs(spare.y - CROSS.y) < CROSS.step / 2) this.react(tally, 'across');
        else if (Math.abs(spare.x - CROSS.x) < CROSS.step / 2) this.react(tally, 'down');
      },
    });
  }
}
