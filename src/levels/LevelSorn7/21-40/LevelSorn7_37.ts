/*
 * Runs a level that is won by laying two rows of three sausages on a bear's belly. Both drop
 * handlers of a row keep one shared set of the rows that lie there, and the win comes once it
 * holds them all. The other props only make the bear pant or, for the scales, show its weight.
 */
import { area, levelScene, meet, middleOf, moveTo, picture, show, WriteLevel, wait } from '#kit';

const scene = levelScene('怎样让小熊马上有六块腹肌？', {
  gym: picture('gym', { y: -40 }),
  weighing: picture({ unused: 'weighing1', used: 'weighing2' }, { x: -165, y: -390 }),
  bear: picture(
    { wishing: 'girl1', proud: 'girl2', panting: 'bearPanting', tempted: 'bearTempted' },
    { y: -15, life: 'breathe' },
    { belly: area({ y: -62, width: 120, height: 90 }), feet: area({ y: -225, width: 140, height: 70 }) },
  ),
  complaint: picture('complaint', { x: 140, y: 212, active: false }),
  soTasty: picture('soTasty', { x: 130, y: 250, active: false }),
  dumbbell: picture('dumbbell', { x: -2, y: -400 }),
  cola: picture({ still: 'coke', charmed: 'cokeCharmed' }, { x: -200, y: -200 }),
  egg: picture({ still: 'egg', charmed: 'eggCharmed' }, { x: 200, y: -210 }),
  sausages: [122, 192].map((x) => picture('ham', { x, y: -365 })),
});

/** How far each row of sausages lies from the middle of the belly, in units. */
const BESIDE = 33;

/**
 * "The bear wants a six-pack at once." Put both rows of three sausages on its belly: three and three make six. Whatever
 * needs training takes far too long.
 */
export class LevelSorn7_37 extends WriteLevel.on(scene) {
  openTouch() {
    const { weighing, bear, belly, feet, complaint, soTasty, dumbbell, cola, egg, sausages } = this;
    for (const thing of [dumbbell, cola, egg])
      this.clickTarget({
        elementNode: thing,
        limitedRange: 'default',
        // Training tires the bear and brings a complaint, but doesn't touch the count of sausages.
        endCallback: () => {
          this.react(bear, 'panting');
          this.showBriefly(complaint);
        },
      });
    this.clickTarget({
      elementNode: weighing,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(weighing, feet),
      endCallback: () => {
        // Once under the feet, the scales stay there: they can't be dragged away before the
        // reading changes.
        this.offTouchEvent({ elementNode: weighing });
        weighing.run(moveTo(feet.placeIn(this.node), 0.1), wait(0.2), () => {
          weighing.picture = 'used';
        });
      },
    });

    // Holds indices, not a tally, so dropping the same row on the belly twice still counts as one.
    const onBelly = new Set<number>();
    sausages.forEach((row, i) => {
      this.clickTarget({
        elementNode: row,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meet(middleOf(row, 0.5), belly),
        // A row that is dropped elsewhere no longer counts, but a mere tap takes nothing away.
        crashOtherEndCallback: (_event, tap) => {
          if (!tap) onBelly.delete(i);
        },
        endCallback: () => {
          const { x, y } = belly.placeIn(this.node);
          // Row 0 goes to the left and row 1 to the right, wherever they were dropped. With the
          // belly at x 0 they lie at -33 and 33, so they don't cover each other.
          row.position = { x: x + (i === 0 ? -BESIDE : BESIDE), y };
          onBelly.add(i);
          if (onBelly.size < sausages.length) return;
          this.right({ x: 150, y: 150 }, 2.4);
          bear.picture = 'proud';
          cola.picture = 'charmed';
          egg.picture = 'charmed';
          // No other six-pack smells so good.
          bear.run(wait(1.1), 'tempted');
          // Waits as long as the bear does, so the words appear together with its tempted face.
          soTasty.run(wait(1.1), show());
        },
      });
    });
  }
}
