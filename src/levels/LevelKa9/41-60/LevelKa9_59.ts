import {
  area,
  bob,
  KaLevel,
  lengthOf,
  levelScene,
  moveBy,
  type Point,
  picture,
  scaleTo,
  shaken,
  together,
  unlessBack,
  upsideDown,
  wait,
  wobble,
} from '#kit';

/** A step of the finger jolts the purse if it is longer than this, in units. */
const JOLT_LENGTH = 15;
const JOLTS = 30;
/** How far the money falls, in units. */
const FALL = 120;
/** How far the money has slipped out sideways by the last jolt, in units. */
const SLIP = 40;

const scene = levelScene('钱包太小气，怎么把钱弄出来？', {
  bedroom: picture('bedroom', { y: -40 }),
  saver: picture(
    { stumped: 'police', searched: 'saverSearched', pleased: 'saverPleased' },
    { x: -132, y: -200, life: 'breathe' },
  ),
  grip: area(
    { x: 110, y: -205, width: 250, height: 270 },
    {
      money: picture('money', { x: 20, y: -40, scale: 0.45 }),
      purse: picture(
        {
          innocent: 'thief',
          rattled: 'purseRattled',
          giggling: 'purseGiggling',
          caught: 'purseCaught',
          empty: 'purseEmpty',
        },
        { life: 'breathe' },
      ),
    },
  ),
  remark: picture(
    {
      denial: 'denial',
      phew: 'phew',
      notMe: 'notMe',
      clink: 'clink',
      none: null,
      enough: 'enough',
      grudging: 'grudging',
    },
    { y: 40 },
  ),
});

/**
 * "The purse is stingy. How do you get the money out?" Pick it up and shake it fast to and fro until the money drops,
 * or shake the phone.
 */
export class LevelKa9_59 extends KaLevel.on(scene) {
  openTouch() {
    const { saver, remark, grip, money, purse } = this;
    let jolts = 0;
    const closed = () => jolts < JOLTS;
    const isOpen = () => jolts >= JOLTS / 3;
    this.decoy(saver, () => {
      this.react(saver, 'searched');
      this.react(remark, 'notMe');
      saver.runIfIdle(bob(1, 40));
    });
    const spill = (at: Point) => {
      jolts = JOLTS;
      purse.picture = 'giggling';
      remark.picture = 'none';
      this.put(grip, { x: 125, y: grip.startPos.y }, 0.3);
      money.z = 1;
      money.run(together(moveBy({ x: -SLIP * 2, y: -FALL }, 0.5), scaleTo(1, 0.5)), () => {
        this.right(at, 2.8);
        saver.picture = 'pleased';
        remark.run('enough', wait(1.4), 'grudging');
        purse.run(wait(1.4), 'empty', bob());
      });
    };
    const rattle = () => {
      this.react(purse, 'rattled', 0.5);
      this.react(remark, 'clink');
      money.runIfIdle(wobble());
    };
    const shake = shaken({ progress: rattle });
    const shakenOut = (reading: Parameters<typeof shake>[0]) => {
      if (upsideDown(reading)) rattle();
      return shake(reading);
    };
    this.tilt(shakenOut, { when: closed }, () => spill(grip));
    this.drag(grip, {
      when: closed,
      tap: 'wrong',
      miss: 'stay',
      missed: (touch) =>
        unlessBack(this, grip, () => {
          this.wrong(touch);
          // It has nearly given in.
          purse.picture = isOpen() ? 'caught' : 'innocent';
          remark.picture = isOpen() ? 'phew' : 'denial';
        }),
      moved: (touch) => {
        if (lengthOf(touch.step) <= JOLT_LENGTH) return;
        jolts += 1;
        remark.picture = 'clink';
        purse.picture = isOpen() ? 'giggling' : 'rattled';
        money.x = money.startPos.x + (SLIP * jolts) / JOLTS;
        if (!closed()) spill(touch);
      },
    });
  }
}
