import { counter, levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('下面一共有几个蛋？', {
  farm: picture('farm', { y: 45 }),
  behind: [
    picture('egg2', { x: -168, y: 22 }),
    picture('egg2', { x: -56, y: 22 }),
    picture(['baby', 'baby2'], { x: 56, y: -26 }),
  ],
  eggs: [-168, -56, 56, 168].map((x) => picture('egg1', { x, y: -48 })),
  basket: picture('basket', { y: -145 }),
  numLabel: counter(),
});

/** One of them is the head of a baby. */
export class LevelSorn17_259 extends SornLevel.on(scene) {
  openTouch() {
    const { behind, eggs, numLabel } = this;
    this.drag([...behind, ...eggs], { tap: 'nothing', miss: 'stay' });
    this.answer(numLabel, 6, {
      solved: () => {
        for (const egg of eggs) this.sendHome(egg);
        for (const one of behind) this.put(one, { x: one.startPos.x, y: one.startPos.y + 100 });
        behind[2].picture = 'baby2';
      },
    });
  }
}
