import { bob, KaLevel, levelScene, meet, moveTo, picture, scaleTo, together } from '#kit';

/** The middle of the cross of coins, and the distance from one coin to the next. */
const CROSS = { x: 0, y: -190, step: 125 };
/** How far the upper of two stacked coins lies above the lower. */
const STACKED = 10;
/** Where a coin sticks out of the emperor's sleeve. */
const IN_SLEEVE = { x: -42, y: 116 };

const coinAt = (column: number, line: number) =>
  picture('coin', { x: CROSS.x + column * CROSS.step, y: CROSS.y + line * CROSS.step });

const scene = levelScene('只动一枚硬币，让横竖都有4枚', {
  palace: picture('palace', { y: -40 }),
  emperor: picture(
    { smug: 'emperor', laughing: 'emperorLaughing', stunned: 'emperorStunned', innocent: 'emperorInnocent' },
    { x: -85, y: 128, life: 'breathe' },
  ),
  tally: picture(
    { three: 'tally', across: 'tallyAcross', down: 'tallyDown', four: 'tallySolved', again: 'tallyAgain' },
    { x: 150, y: 235, life: 'float' },
  ),
  table: picture('table', { y: -40 }),
  coins: [coinAt(0, 0), coinAt(-1, 0), coinAt(1, 0), coinAt(0, 1), coinAt(0, -1), coinAt(1.3, -1.4)],
});

/**
 * "Move one coin so that there are four across and four down." Lay the spare coin on the middle one: it counts twice.
 * Then the emperor can't resist it.
 */
export class LevelKa10_15 extends KaLevel.on(scene) {
  openTouch() {
    const { emperor, tally, coins } = this;
    const middle = coins[0]!;
    const spare = coins[5]!;
    this.drag(coins, {
      fits: () => meet(middle, spare),
      hit: (touch) => {
        this.right(touch, 3.4);
        spare.position = { x: middle.x, y: middle.y + STACKED };
        // If the middle coin was brought to the spare one, the pair glides back into the cross.
        middle.run(moveTo(CROSS, 0.3));
        spare.run(moveTo({ x: CROSS.x, y: CROSS.y + STACKED }, 0.3), bob(2, 40));
        emperor.picture = 'stunned';
        tally.picture = 'four';
        this.after(1.7, () => {
          emperor.picture = 'innocent';
          spare.run(together(moveTo(IN_SLEEVE, 0.5), scaleTo(0.7, 0.5)), () => {
            tally.picture = 'again';
          });
        });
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
