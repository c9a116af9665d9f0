import { area, bob, KaLevel, lengthOf, levelScene, moveBy, picture, scaleTo, together, wobble } from '#kit';

/** A step of the finger jolts the thief if it is longer than this, in units. */
const JOLT_LENGTH = 15;
const JOLTS = 30;
/** The way after which a thief who was carried without a jolt feels rocked, in units. */
const LULLING_WAY = 400;
/** How far the money falls, in units. */
const FALL = 120;
/** How far the money has slipped out sideways by the last jolt, in units. */
const SLIP = 40;

const scene = levelScene('用手拎起小偷，把钱弄出来', {
  street: picture('street', { y: -40 }),
  officer: picture(
    { stumped: 'police', searched: 'policeSearched', pleased: 'policePleased' },
    { x: -135, y: -165, life: 'breathe' },
  ),
  remark: picture({ denial: 'denial', notMe: 'notMe', cosy: 'cosy', none: null, excuse: 'excuse' }, { y: 150 }),
  suspect: area(
    { x: 105, y: -165, width: 210, height: 440 },
    {
      money: picture('money', { x: 26, y: -80, scale: 0.45 }),
      thief: picture(
        { innocent: 'thief', lulled: 'thiefLulled', rattled: 'thiefRattled', dizzy: 'thiefDizzy' },
        { life: 'breathe' },
      ),
    },
  ),
});

/** "Pick the thief up by hand, and get the money out." Shake him fast to and fro until it drops. */
export class LevelKa9_59 extends KaLevel.on(scene) {
  openTouch() {
    const { officer, remark, suspect, money, thief } = this;
    let jolts = 0;
    let gentleWay = 0;
    this.decoy(officer, () => {
      this.react(officer, 'searched');
      this.react(remark, 'notMe');
      officer.runIfIdle(bob(1, 40));
    });
    this.drag(suspect, {
      when: () => jolts < JOLTS,
      miss: 'wrong',
      missed: () => money.runIfIdle(wobble()),
      moved: (touch) => {
        const length = lengthOf(touch.step);
        if (length <= JOLT_LENGTH) {
          gentleWay += length;
          if (gentleWay < LULLING_WAY) return;
          thief.picture = 'lulled';
          remark.picture = 'cosy';
          return;
        }
        gentleWay = 0;
        jolts += 1;
        remark.picture = 'none';
        thief.picture = jolts < JOLTS / 2 ? 'rattled' : 'dizzy';
        money.x = money.startPos.x + (SLIP * jolts) / JOLTS;
        if (jolts < JOLTS) return;
        this.sendHome(suspect, 0.3);
        money.z = 1;
        money.run(together(moveBy({ x: -SLIP * 2, y: -FALL }, 0.5), scaleTo(1, 0.5)), () => {
          this.right(touch, 1.5);
          officer.picture = 'pleased';
          remark.picture = 'excuse';
        });
      },
    });
  }
}
