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
  wobble,
} from '#kit';

/** A step of the finger jolts the purse if it is longer than this, in units. */
const JOLT_LENGTH = 15;
const JOLTS = 30;
/** The jolts for which a change of direction counts, at any pace. */
const TURN = 3;
/** The least way between two changes of direction, in units. */
const STROKE = 25;
/** The way after which a purse that was carried without a jolt feels rocked, in units. */
const LULLING_WAY = 250;
/** How far the money falls, in units. */
const FALL = 120;
/** How far the money has slipped out sideways by the last jolt, in units. */
const SLIP = 40;

const scene = levelScene('钱包太小气，怎么把钱弄出来？', {
  bedroom: picture('bedroom', { y: -40 }),
  saver: picture(
    { stumped: 'police', searched: 'saverSearched', pleased: 'saverPleased', caught: 'saverCaught' },
    { x: -132, y: -200, life: 'breathe' },
  ),
  grip: area(
    { x: 110, y: -205, width: 250, height: 270 },
    {
      money: picture('money', { x: 20, y: -40, scale: 0.45 }),
      purse: picture(
        {
          innocent: 'thief',
          lulled: 'purseLulled',
          rattled: 'purseRattled',
          giggling: 'purseGiggling',
          sly: 'purseSly',
        },
        { life: 'breathe' },
      ),
    },
  ),
  remark: picture(
    { denial: 'denial', notMe: 'notMe', cosy: 'cosy', clink: 'clink', none: null, enough: 'enough', mums: 'mums' },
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
    let gentleWay = 0;
    let stroke: Point = { x: 0, y: 0 };
    this.decoy(saver, () => {
      this.react(saver, 'searched');
      this.react(remark, 'notMe');
      saver.runIfIdle(bob(1, 40));
    });
    const spill = (at: Point) => {
      purse.picture = 'giggling';
      remark.picture = 'none';
      this.put(grip, { x: 125, y: grip.startPos.y }, 0.3);
      money.z = 1;
      money.run(together(moveBy({ x: -SLIP * 2, y: -FALL }, 0.5), scaleTo(1, 0.5)), () => {
        this.right(at, 2.8);
        saver.picture = 'pleased';
        saver.x = -150;
        remark.picture = 'enough';
        // Whose money is it?
        this.after(1.4, () => {
          saver.picture = 'caught';
          purse.picture = 'sly';
          purse.run(bob());
          remark.picture = 'mums';
        });
      });
    };
    const rattle = () => {
      this.react(purse, 'rattled', 0.5);
      money.runIfIdle(wobble());
    };
    this.tilt(shaken({ progress: rattle }), { when: () => jolts < JOLTS }, () => {
      jolts = JOLTS;
      money.x = money.startPos.x + SLIP;
      spill(grip);
    });
    this.drag(grip, {
      when: () => jolts < JOLTS,
      tap: 'wrong',
      miss: 'stay',
      picked: () => {
        if (remark.picture !== 'denial') return;
        remark.picture = 'clink';
        money.runIfIdle(wobble());
      },
      missed: () => {
        money.runIfIdle(wobble());
        if (remark.picture === 'clink') remark.picture = 'denial';
        if (purse.picture !== 'rattled') return;
        purse.picture = 'innocent';
        remark.picture = 'denial';
      },
      moved: (touch) => {
        const { step } = touch;
        const length = lengthOf(step);
        const turnsBack = step.x * stroke.x + step.y * stroke.y < 0 && lengthOf(stroke) >= STROKE;
        stroke = turnsBack ? step : { x: stroke.x + step.x, y: stroke.y + step.y };
        if (length <= JOLT_LENGTH && !turnsBack) {
          gentleWay += length;
          if (gentleWay < LULLING_WAY) return;
          purse.picture = 'lulled';
          remark.picture = 'cosy';
          return;
        }
        gentleWay = 0;
        jolts = Math.min(JOLTS, jolts + (turnsBack ? TURN : 1));
        remark.picture = 'none';
        purse.picture = jolts < JOLTS / 2 ? 'rattled' : 'giggling';
        money.x = money.startPos.x + (SLIP * jolts) / JOLTS;
        if (jolts < JOLTS) return;
        spill(touch);
      },
    });
  }
}
