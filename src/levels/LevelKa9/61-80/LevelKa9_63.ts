import { area, counter, KaLevel, levelScene, meet, picture, scaleTo, set, show, wait, wobble } from '#kit';

const scene = levelScene('羊毛剪完了，小羊身上还剩几根毛？', {
  farm: picture('farm', { y: 75 }),
  farmer: picture(
    { proud: 'role', puzzled: 'farmerPuzzled', sorry: 'farmerSorry' },
    { x: 62, y: 212, life: 'breathe' },
  ),
  sheep: picture(
    {
      snug: 'sheep_1',
      blushing: 'sheepBlushing',
      offended: 'sheepOffended',
      counted: 'sheepCounted',
      sneezing: 'sheepSneezes',
    },
    { x: -50, y: -35, springy: false },
  ),
  flank: area({ x: 15, y: -70, width: 160, height: 110 }),
  fleece: picture(
    { pinned: 'sheep_2', open: 'fleeceOpen' },
    { x: 28, y: -55, life: 'breathe', emptyCorners: { upper: [75, 70], lower: [75, 70] } },
    { lining: area({ width: 130, height: 100 }) },
  ),
  remark: picture('remark', { x: -105, y: 205, active: false }),
  alreadyShorn: picture('alreadyShorn', { x: -105, y: 325, active: false }),
  sneeze: picture('sneeze', { x: -118, y: 205, active: false }),
  hairCount: counter(),
});

const HAIRS = 3;
/** The lowest place of the fleece, above the keys. */
const LOWEST = -118;
/** Where the fleece lies in the grass once the hairs are counted. */
const HEAP = { x: 165, y: -145 };

/**
 * "The shearing is done: how many hairs has the sheep left?" Answer 3: one on its head, and two under the shorn fleece
 * that it wears as a blanket. Whoever takes that off to look loses, and makes the sheep blush.
 */
export class LevelKa9_63 extends KaLevel.on(scene) {
  openTouch() {
    const { farmer, sheep, flank, fleece, lining, remark, alreadyShorn, sneeze, hairCount } = this;

    this.drag(fleece, {
      within: ({ y }) => y >= LOWEST,
      miss: 'wrong',
      missed: () => {
        // Its pin springs open.
        fleece.picture = 'open';
        this.react(sheep, 'blushing');
        if (meet(flank, lining)) fleece.runIfIdle(wobble(2, 4));
        else this.showBriefly(remark);
      },
    });
    this.touch(sheep, () => this.react(sheep, 'offended', 1));
    this.touch(farmer, () => {
      this.react(farmer, 'sorry');
      this.showBriefly(alreadyShorn);
    });
    this.answer(hairCount, HAIRS, {
      delay: 3,
      solved: () => {
        this.put(fleece, HEAP, 0.4);
        fleece.run(scaleTo(0.6, 0.4));
        farmer.picture = 'sorry';
        // Without its fleece it catches a cold. Its hairs stand firm.
        sheep.run('counted', set({ life: 'shiver' }), wait(1.4), 'sneezing', wobble(2, 6));
        sneeze.run(wait(1.4), show());
      },
      missed: () => {
        this.react(sheep, 'offended');
        this.react(farmer, 'puzzled');
        fleece.runIfIdle(wobble(2, 4));
      },
    });
  }
}
