import { counter, levelScene, picture, place, SornLevel, show, wait } from '#kit';

const scene = levelScene('下面一共有几个蛋？', {
  farm: picture('farm', { y: 60 }),
  hen: picture(
    {
      proud: 'henProud',
      puzzled: 'henPuzzled',
      shocked: 'henShocked',
      laughing: 'henLaughing',
      cheering: 'henCheering',
    },
    { x: 165, y: 215, life: 'breathe' },
  ),
  basketBack: picture('basketBack', { y: -135 }),
  backEggs: [-112, 112].map((x) => picture('egg2', { x, y: -8 })),
  baby: picture({ asleep: 'baby', awake: 'babyAwake', cheering: 'babyCheering' }, { y: -44, life: 'breathe' }),
  frontEggs: [-156, -52, 52, 156].map((x) => picture('egg1', { x, y: -46 })),
  basketFront: picture('basketFront', { y: -135 }),
  protest: picture({ tooMany: 'protest', proud: 'motherly' }, { x: -45, y: 225, active: false }),
  eggCount: counter(),
});

const EGGS = 6;
/** The units by which the back row rises at the end. */
const RISE = 120;

/** "How many eggs are there below?" Answer 6: the seventh, in the back row, is the bald head of a baby. */
export class LevelSorn17_259 extends SornLevel.on(scene) {
  openTouch() {
    const { hen, baby, backEggs, frontEggs, protest, eggCount } = this;
    const wakeBaby = () => {
      baby.picture = 'awake';
    };
    const showBackRow = () => {
      for (const egg of frontEggs) this.sendHome(egg);
      for (const thing of [...backEggs, baby]) this.put(thing, { x: thing.startPos.x, y: thing.startPos.y + RISE });
      baby.picture = 'cheering';
      hen.picture = 'cheering';
      // A mother loves them all.
      protest.run(wait(0.4), place({ x: -8, y: 318 }), 'proud', show());
    };
    const cluck = () => {
      const tooMany = Number(eggCount.value) > EGGS;
      this.react(hen, tooMany ? 'shocked' : 'puzzled');
      if (tooMany) this.showBriefly(protest);
    };

    this.drag([...backEggs, ...frontEggs], { tap: 'nothing', miss: 'stay' });
    this.drag(baby, { tap: wakeBaby, miss: 'stay', moved: wakeBaby });
    this.touch(hen, { silent: true }, () => this.react(hen, 'laughing', 0.8));
    this.answer(eggCount, EGGS, { delay: 1.6, solved: showBackRow, missed: cluck });
  }
}
