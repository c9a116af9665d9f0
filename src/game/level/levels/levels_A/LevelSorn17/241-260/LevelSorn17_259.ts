import { counter, levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('下面一共有几个蛋？', {
  farm: picture('farm', { y: 45 }),
  backEggs: [-168, -56].map((x) => picture('egg2', { x, y: 22 })),
  baby: picture({ asleep: 'baby', cheering: 'babyCheering' }, { x: 56, y: -26 }),
  frontEggs: [-168, -56, 56, 168].map((x) => picture('egg1', { x, y: -48 })),
  basket: picture('basket', { y: -145 }),
  eggCount: counter(),
});

/** "How many eggs are there below?" Answer 6: the seventh, in the back row, is the bald head of a baby. */
export class LevelSorn17_259 extends SornLevel.on(scene) {
  openTouch() {
    const { backEggs, baby, frontEggs, eggCount } = this;
    const backRow = [...backEggs, baby];
    const showBackRow = () => {
      for (const egg of frontEggs) this.sendHome(egg);
      for (const thing of backRow) this.put(thing, { x: thing.startPos.x, y: thing.startPos.y + 100 });
      baby.picture = 'cheering';
    };
    this.drag([...backRow, ...frontEggs], { tap: 'nothing', miss: 'stay' });
    this.answer(eggCount, 6, { solved: showBackRow });
  }
}
