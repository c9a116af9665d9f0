import { area, KaLevel, levelScene, meet, picture } from '#kit';

const scene = levelScene('怎样让小男孩最快打到饭？', {
  canteen: picture('bg', { y: -20 }),
  cook: picture({ asking: 'role_text_2', serving: 'cookServing' }, { x: -140, y: 165 }),
  endOfCounter: area({ x: 195, y: 130, width: 20, height: 100 }),
  counter: picture('counter', { y: -36 }),
  sign: picture({ oneLeft: 'role_text_1', soldOut: 'signSoldOut' }, { y: -46 }),
  adults: [
    picture({ waiting: 'role_1', shocked: 'uncleShocked' }, { x: -180, y: -215 }),
    picture({ waiting: 'role_2', shocked: 'bossShocked' }, { x: -60, y: -215 }),
    picture({ waiting: 'role_3', shocked: 'womanShocked' }, { x: 60, y: -215 }),
  ],
  boy: picture({ waiting: 'role_4', served: 'boyServed' }, { x: 180, y: -235 }),
});

/**
 * "How does the boy get his meal soonest?" Drag the cook along the counter to him: nobody may jump the queue, but she
 * can start at its other end.
 */
export class LevelKa9_53 extends KaLevel.on(scene) {
  openTouch() {
    const { cook, endOfCounter, sign, adults, boy } = this;
    this.drag([...adults, boy, cook], {
      axis: 'x',
      moved: (touch) => {
        if (!meet(cook, endOfCounter)) return;
        this.put(cook, { x: 115 });
        cook.picture = 'serving';
        sign.picture = 'soldOut';
        for (const adult of adults) adult.picture = 'shocked';
        boy.picture = 'served';
        this.right(touch, 1.5);
      },
    });
  }
}
