import { counter, levelScene, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('买了只公鸡，说好每天下3个蛋。一周后一共有几个蛋？', {
  farm: picture('farm', { y: 75 }),
  nest: picture('nest', { x: 125, y: -155 }),
  rooster: picture(
    { proud: 'icon', straining: 'roosterStraining', crowing: 'roosterCrowing' },
    { x: -50, y: -15, life: 'breathe' },
  ),
  strain: picture('strain', { x: 60, y: 205, active: false }),
  crow: picture('crow', { x: 60, y: 215, active: false, life: 'float' }),
  input: counter({ unit: '个' }),
});

/** "A rooster was bought to lay three eggs a day. How many after a week?" None: roosters don't lay eggs. */
export class LevelSorn18_14 extends SornLevel.on(scene) {
  openTouch() {
    const { rooster, strain, crow, input } = this;
    this.answer(input, 0, {
      solved: () => {
        rooster.picture = 'crowing';
        crow.active = true;
      },
      missed: () => {
        this.react(rooster, 'straining');
        this.showBriefly(strain);
        rooster.runIfIdle(wobble());
      },
    });
  }
}
