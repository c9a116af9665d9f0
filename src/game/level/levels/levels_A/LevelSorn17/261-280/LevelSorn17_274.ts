import { forever, hopBy, inTurn, levelScene, picture, SornLevel, scaleTo, together } from '#kit';

const scene = levelScene('小牛在哪里？', {
  meadow: picture('meadow', { y: -25 }),
  cow: picture('cow', { x: -140, y: 90 }, { love: picture('love', { x: 66, y: 104 }) }),
  ox: picture('ox', { x: 130, y: -210 }),
  heart: picture('heart', { active: false }),
  son: picture('son', { scale: 0 }),
});

/** It is not born yet: the cow and the ox have to meet. */
export class LevelSorn17_274 extends SornLevel.on(scene) {
  openTouch() {
    const { cow, ox, love, heart, son } = this;
    love.run(forever(inTurn(scaleTo(1.25, 0.4), scaleTo(1, 0.4))));
    const meets = {
      afterWin: false,
      miss: 'stay',
      hit: () => {
        const y = Math.max((cow.y + ox.y) / 2, -180);
        this.put(cow, { x: -105, y });
        this.put(ox, { x: 105, y });
        heart.position = { x: 0, y: y + 150 };
        heart.active = true;
        love.active = false;
        son.y = y;
        son.run(together(scaleTo(1, 0.7), hopBy({ y: -130 }, 0.7, { height: 50, hops: 1 })));
        this.right(cow);
      },
    } as const;
    this.drag(cow, { ...meets, to: ox });
    this.drag(ox, { ...meets, to: cow });
  }
}
