import { area, hide, levelScene, meet, moveTo, picture, SornLevel, stir, together, turnTo, wait, wobble } from '#kit';

/** The sock, without the table beside it. */
const SOCK = [
  [-30, 67],
  [34, 67],
  [34, -67],
  [-30, -67],
] as const;

const scene = levelScene('灰姑娘不想当王妃，怎么躲过试鞋？', {
  kitchen: picture('kitchen', { y: -40 }),
  table: picture('table', { x: 0, y: 10 }),
  girl: picture(
    { worried: 'girl', refusing: 'girlRefusing', pleased: 'girlPleased' },
    { x: -122, y: -410, anchorY: 0, life: 'breathe' },
  ),
  prince: picture(
    { offering: 'prince1', begging: 'princeBegging', inLove: 'princeInLove', baffled: 'prince2', wooing: 'wooing' },
    { x: 134, y: -250, life: 'breathe' },
  ),
  // Her foot, and the lower half of the slipper before it.
  foot: area({ x: 5, y: -330, width: 100, height: 180 }),
  // The tea may reach all of the slipper but its heel, which the prince holds.
  slipper: picture('slipper', { x: 32, y: -270, life: 'shiver' }, { shoe: area({ width: 90, height: 130 }) }),
  tea: picture('smoke', { x: 44, y: 125 }),
  smellySock: picture('smellySock', { x: -52, y: 96, life: 'sway', outline: SOCK, exact: true }),
  remark: picture({ none: null, plea: 'plea', perfume: 'perfume', gone: 'gone', bride: 'bride' }, { x: 0, y: -40 }),
});

/** From where the tea is poured over the slipper. */
const ABOVE_SLIPPER = { x: 4, y: -160 };

/**
 * "Cinderella doesn't want to marry the prince. How does she dodge the fitting?" Bring the hot tea to the shoe: it is
 * made of ice, and melts.
 */
export class LevelSorn17_230 extends SornLevel.on(scene) {
  openTouch() {
    const { table, girl, prince, foot, slipper, shoe, tea, smellySock, remark } = this;
    const refuse = () => this.react(girl, 'refusing');
    const beg = () => {
      this.react(prince, 'begging');
      this.react(remark, 'plea');
    };
    stir(prince);
    this.decoy(table, () => table.run(wobble(1, 3)));
    this.decoy(girl, refuse);
    this.decoy(prince, beg);
    // It lies before both of them.
    this.touch(slipper, { on: 'lift', silent: true }, (touch) => {
      if ([girl, prince, slipper].some((thing) => thing.covers(touch.event.start) && touch.over(thing)))
        this.wrong(touch, 'click');
      beg();
    });
    // The smelliest sock of the house doesn't put him off: he is in love.
    this.drag(smellySock, {
      miss: 'home',
      missed: (touch) => {
        // Pushed about on the table, it is judged as the table.
        if (table.covers(touch.event.start) && touch.over(table)) this.wrong(touch, 'click');
        if (!meet(smellySock, prince) && !meet(smellySock, slipper)) return refuse();
        this.react(prince, 'inLove');
        this.react(remark, 'perfume');
      },
    });
    this.drag(tea, {
      to: [foot, shoe],
      hit: () => {
        this.right(girl, 3);
        this.put(tea, ABOVE_SLIPPER, 0.2);
        tea.run(wait(0.2), turnTo(-60, 0.3), wait(0.4), together(turnTo(0, 0.3), moveTo(tea.startPos, 0.4)));
        slipper.run(wait(0.7), hide());
        prince.run(wait(0.7), 'baffled', wait(1.3), 'wooing');
        girl.run(wait(0.7), 'pleased');
        smellySock.run(wait(1.6), moveTo(slipper, 0.4));
        remark.run(wait(0.7), 'gone', wait(1.3), 'bride');
      },
    });
  }
}
