import { bob, counter, fadeTo, KaLevel, label, levelScene, moveBy, picture, stir, together, wobble } from '#kit';

const scene = levelScene('5只黄鼠狼和小鸡同笼，今早各剩几只？', {
  farm: picture('farm', { y: 100 }),
  cage: picture({ covered: 'cageCovered', grumbling: 'cageGrumbling', revealed: 'cageRevealed' }, { x: -15, y: 100 }),
  cloth: picture('cloth', { x: -20, y: 25, life: 'breathe' }),
  chicks: picture('chicks', { y: -112, active: false, life: 'breathe' }),
  taunt: picture('taunt', { x: 62, y: -38, active: false }),
  outcry: picture('outcry', { y: 305, active: false }),
  weaselLabel: label('黄鼠狼：', { x: -178, y: -228, fontSize: 38 }),
  chickLabel: label('小鸡：', { x: -159, y: -320, fontSize: 38 }),
  weaselCount: counter({ x: 72, y: -228, scale: 0.84, ok: false, clear: false }),
  chickCount: counter({ x: 72, y: -320, scale: 0.84 }),
});

const WEASELS = 5;

/**
 * "Five weasels share a cage with chicks. How many of each are left this morning?" Five and none: heads and legs make
 * five chicks last night, but no chick stays with a weasel. Their tracks lead away from a gap in the bars.
 */
export class LevelKa9_95 extends KaLevel.on(scene) {
  openTouch() {
    const { cage, cloth, chicks, taunt, outcry, weaselCount, chickCount } = this;
    this.answer(chickCount, 0, {
      delay: 2,
      fits: () => Number(weaselCount.value) === WEASELS,
      solved: () => {
        cage.picture = 'revealed';
        cloth.run(together(moveBy({ y: -60 }, 0.4), fadeTo(0, 0.4)));
        chicks.active = true;
        chicks.run(bob(3));
        outcry.active = true;
        this.after(0.8, () => {
          taunt.active = true;
        });
      },
      missed: () => {
        cloth.runIfIdle(wobble(2, 2));
        this.react(cage, 'grumbling');
      },
    });
    // The cloth is pinned to the cage: whoever pulls at it only wakes the weasels.
    stir(cloth, 30);
    this.touch([cloth, cage], () => this.react(cage, 'grumbling', 1.2));
    chickCount.onClear = () => {
      this.play('click');
      weaselCount.clear();
    };
  }
}
