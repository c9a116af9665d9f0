import { area, bob, hopTo, levelScene, meet, middleOf, picture, SornLevel, stir, wait, wobble } from '#kit';

const scene = levelScene('灰姑娘不想当王妃，怎么躲过试鞋？', {
  kitchen: picture('kitchen', { y: -40 }),
  table: picture('table', { x: 0, y: 10 }),
  girl: picture(
    { worried: 'girl', refusing: 'girlRefusing', pleased: 'girlPleased' },
    { x: -122, y: -410, anchorY: 0, life: 'breathe' },
  ),
  prince: picture(
    { offering: 'prince1', begging: 'princeBegging', inLove: 'princeInLove', baffled: 'prince2' },
    { x: 134, y: -250, life: 'breathe' },
  ),
  foot: area({ x: -40, y: -365, width: 130, height: 110 }),
  // Where a player holds the cup to pour.
  aboveSlipper: area({ x: 28, y: -180, width: 100, height: 90 }),
  slipper: picture('slipper', { x: 32, y: -270, life: 'shiver' }),
  tea: picture('smoke', { x: 44, y: 125 }),
  smellySock: picture('smellySock', { x: -52, y: 96, life: 'sway' }),
  remark: picture(
    { none: null, plea: 'plea', refusal: 'refusal', perfume: 'perfume', gone: 'gone', sock: 'tryTheSock' },
    { x: 0, y: -40 },
  ),
});

/**
 * "Cinderella doesn't want to marry the prince. How does she dodge the fitting?" Bring the hot tea and the shoe
 * together, either to the other: the shoe is made of ice, and melts. The prince takes a smelly sock for perfume, and
 * tries that next.
 */
export class LevelSorn17_230 extends SornLevel.on(scene) {
  openTouch() {
    const { table, girl, prince, foot, aboveSlipper, slipper, tea, smellySock, remark } = this;
    const refuse = () => {
      this.react(girl, 'refusing');
      this.react(remark, 'refusal');
    };
    const beg = () => {
      this.react(prince, 'begging');
      prince.runIfIdle(bob(2, 16));
      this.react(remark, 'plea');
    };
    stir(prince);
    this.decoy(table, () => table.run(wobble(1, 3)));
    this.decoy(girl, 'tap', refuse);
    this.decoy(prince, 'tap', beg);
    this.touch(girl, 'move', refuse);
    this.touch(prince, 'move', beg);
    this.decoy(slipper, 'tap', beg);
    this.touch(slipper, { on: 'lift', silent: true }, () => (meet(slipper, foot) ? refuse() : beg()));
    // The smelliest sock of the house doesn't put him off: he is in love, and his shoe drips.
    const sniff = () => {
      this.react(prince, 'inLove', 2.4);
      this.react(remark, 'perfume', 2.4);
      slipper.runIfIdle(bob(2, 14));
    };
    this.drag(smellySock, {
      tap: () => smellySock.runIfIdle(wobble()),
      miss: 'home',
      missed: () => {
        if (meet(smellySock, prince) || meet(smellySock, slipper) || meet(smellySock, foot)) sniff();
        else this.react(girl, 'refusing');
      },
    });
    this.drag(tea, {
      by: () => middleOf(tea, 0.7),
      to: [slipper, foot, aboveSlipper],
      orBring: slipper,
      hit: () => {
        this.right(girl, 2.8);
        this.put(tea, { x: 12, y: -315 }, 0.2);
        slipper.active = false;
        prince.picture = 'baffled';
        girl.picture = 'pleased';
        remark.picture = 'gone';
        smellySock.run(wait(1.2), hopTo({ x: 30, y: -215 }, 0.4, { height: 60 }), () => {
          prince.picture = 'inLove';
          girl.picture = 'refusing';
          remark.picture = 'sock';
        });
      },
    });
  }
}
