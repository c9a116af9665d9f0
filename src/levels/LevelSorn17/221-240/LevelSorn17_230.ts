import { area, bob, levelScene, picture, SornLevel, stir, wobble } from '#kit';

const scene = levelScene('灰姑娘不想当王妃，怎么躲过试鞋？', {
  kitchen: picture('kitchen', { y: -40 }),
  table: picture('table', { x: 0, y: 10 }),
  girl: picture(
    { worried: 'girl', refusing: 'girlRefusing', pleased: 'girlPleased' },
    { x: -122, y: -410, anchorY: 0, life: 'breathe' },
  ),
  prince: picture(
    { offering: 'prince1', begging: 'princeBegging', baffled: 'prince2' },
    { x: 110, y: -250, life: 'breathe' },
  ),
  // Cinderella's foot, and the shoe before it.
  foot: area({ x: -55, y: -365, width: 130, height: 110 }),
  steam: picture('smoke', { x: -4, y: 125, life: 'float' }),
  remark: picture({ none: null, plea: 'plea', refusal: 'refusal', gone: 'gone' }, { x: 0, y: -40 }),
});

/**
 * "Cinderella doesn't want to marry the prince. How does she dodge the fitting?" Put the tea's steam on her foot: the
 * shoe is made of ice, and melts.
 */
export class LevelSorn17_230 extends SornLevel.on(scene) {
  openTouch() {
    const { table, girl, prince, foot, steam, remark } = this;
    stir(prince);
    this.decoy(table, () => table.run(wobble(1, 3)));
    this.decoy(girl, () => {
      this.react(girl, 'refusing');
      this.react(remark, 'refusal');
    });
    this.decoy(prince, () => {
      this.react(prince, 'begging');
      prince.run(bob(2, 16));
      this.react(remark, 'plea');
    });
    this.drag(steam, {
      to: foot,
      hit: () => {
        this.put(steam, { x: 0, y: -270 }, 0);
        prince.picture = 'baffled';
        girl.picture = 'pleased';
        remark.picture = 'gone';
        this.right(girl);
      },
    });
  }
}
