import { area, bob, levelScene, picture, SornLevel, stir, wobble } from '#kit';

const scene = levelScene('灰姑娘不想理王子，怎么躲过试鞋？', {
  palace: picture('palace', { y: -40 }),
  table: picture('table', { x: 0, y: 10 }),
  girl: picture(
    { worried: 'girl', refusing: 'girlRefusing', pleased: 'girlPleased' },
    { x: -122, y: -410, anchorY: 0, life: 'breathe' },
  ),
  prince: picture(
    { smitten: 'prince1', begging: 'princeBegging', fainted: 'prince2' },
    { x: 110, y: -250, life: 'breathe' },
  ),
  foot: area({ x: -55, y: -365, width: 130, height: 110 }),
  smoke: picture({ steam: 'smoke', stink: 'stink' }, { x: -4, y: 125, life: 'float' }),
  remark: picture({ none: null, plea: 'plea', refusal: 'refusal', farewell: 'farewell' }, { x: 0, y: -40 }),
});

/**
 * "Cinderella wants nothing to do with the prince. How does she dodge the fitting?" Put the tea's steam on her
 * foot: it then looks smelly, and the prince gives up.
 */
export class LevelSorn17_230 extends SornLevel.on(scene) {
  openTouch() {
    const { table, girl, prince, foot, smoke, remark } = this;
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
    this.drag(smoke, {
      to: foot,
      hit: () => {
        this.put(smoke, foot, 0);
        smoke.picture = 'stink';
        prince.picture = 'fainted';
        girl.picture = 'pleased';
        remark.picture = 'farewell';
        this.right(girl);
      },
    });
  }
}
