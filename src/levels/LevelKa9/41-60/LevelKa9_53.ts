import { area, eased, KaLevel, levelScene, meet, moveBy, picture, show, wait } from '#kit';

/** The grown-up at this place in the queue, counted from 1. */
const queuer = (place: number, x: number) =>
  picture(
    { waiting: `role_${place}`, glaring: `glaring${place}`, pleading: `pleading${place}` },
    { x, y: -280, life: 'breathe' },
  );

const scene = levelScene('不插队，怎么让男孩先打到饭？', {
  canteen: picture('bg', { y: -40 }),
  sign: picture({ oneLeft: 'role_text_1', soldOut: 'signSoldOut' }, { y: 322 }),
  endOfQueue: area({ x: 215, y: 50, width: 60, height: 200 }),
  cook: picture({ waiting: 'role_text_2', serving: 'cookServing' }, { x: -140, y: 80, life: 'breathe' }),
  adults: [queuer(1, -180), queuer(2, -65), queuer(3, 50)],
  boy: picture({ hungry: 'role_4', scolded: 'boyScolded', served: 'boyServed' }, { x: 175, y: -315, life: 'breathe' }),
  share: picture('share', { x: -40, y: -90, active: false }),
  scolding: picture('scolding', { x: 95, y: -90, active: false }),
});

/**
 * "How is the boy served first, without jumping the queue?" Roll the cook's trolley to the other end: the last in the
 * queue is then the first, and has the only helping.
 */
export class LevelKa9_53 extends KaLevel.on(scene) {
  openTouch() {
    const { sign, endOfQueue, cook, adults, boy, share, scolding } = this;
    this.drag([...adults, boy], {
      axis: 'x',
      missed: () => {
        for (const adult of adults) this.react(adult, 'glaring');
        this.react(boy, 'scolded');
        this.showBriefly(scolding);
      },
    });
    this.drag(cook, {
      axis: 'x',
      picked: () => {
        // Caught while it rolls, the trolley has as far to go as ever.
        if (!cook.busy) return;
        cook.stopRuns();
        this.sendHome(cook);
      },
      moved: (touch) => {
        if (!meet(cook, endOfQueue)) return;
        this.right(touch, 2.8);
        this.put(cook, { x: 145 }, 0.3);
        cook.picture = 'serving';
        sign.picture = 'soldOut';
        boy.picture = 'served';
        for (const adult of adults) adult.run('glaring', wait(1.4), 'pleading');
        share.run(wait(1.4), show());
      },
      // The trolley rolls a little way by itself.
      missed: () =>
        cook.runIfIdle(wait(0.1), eased(moveBy({ x: 40 }, 0.3), 'out'), eased(moveBy({ x: -40 }, 0.4), 'inOut')),
    });
  }
}
