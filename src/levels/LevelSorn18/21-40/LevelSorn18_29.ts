import { area, hide, hopTo, levelScene, meet, middleOf, picture, place, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('食堂阿姨手一抖，肉全没了。怎样吃到肉？', {
  canteen: picture('canteen', { y: -40 }),
  girl: picture(
    {
      serving: 'girl',
      spilling: 'girlSpilling',
      cross: 'girlCross',
      scolding: 'girlScolding',
      snatching: 'girlSnatching',
      beaten: 'girlBeaten',
    },
    { x: -50, y: 5, life: 'breathe' },
  ),
  table: picture({ full: 'table', served: 'tableServed', bare: 'tableBare' }, { y: -270 }),
  // Narrower than it looks, so that full tongs at the plate's edge are clear of it.
  tray: area({ x: -145, y: -205, width: 160, height: 140 }),
  // All the meat in the tray, for bare fingers.
  pieces: area({ x: -118, y: -205, width: 220, height: 160 }),
  plate: area({ x: 135, y: -205, width: 190, height: 110 }),
  ladle: area({ x: 18, y: 45, width: 96, height: 80 }),
  meat: picture({ two: 'meat', one: 'oneMeat', all: 'allMeat' }, { x: 135, y: -215, active: false }),
  slip: picture('slip', { x: 135, y: -190, active: false }),
  tongs: picture({ empty: 'folder1', full: 'folder2' }, { x: 165, y: -20, life: 'sway' }),
  excuse: picture('shake', { x: -70, y: 252, active: false }),
  noFingers: picture('noFingers', { x: -70, y: 252, active: false }),
  gripFirst: picture('gripFirst', { x: -70, y: 272, active: false }),
  allGone: picture('allGone', { x: -70, y: 252, active: false }),
});

/** Where her ladle is. */
const LADLE = { x: 60, y: 40 };

/**
 * "The canteen lady's hand shakes, and the meat is gone. How to get some?" Serve yourself: take the tongs over the meat
 * to the plate. Whoever reaches for the meat itself gets a scolding. Then she takes a piece back, her hand shakes once
 * more, and all the rest flies onto the plate.
 */
export class LevelSorn18_29 extends SornLevel.on(scene) {
  openTouch() {
    const { girl, table, tray, pieces, plate, ladle, meat, slip, tongs, excuse, noFingers, gripFirst, allGone } = this;
    const shake = () => {
      girl.runIfIdle(wobble());
      this.showBriefly(excuse);
      // What lies in her ladle jumps back into the tray.
      if (girl.picture === 'serving') this.react(girl, 'spilling');
      slip.runIfIdle(place(LADLE), show(), hopTo({ x: -120, y: -200 }, 0.6, { height: 90 }), hide());
    };
    this.decoy([table, girl, pieces], 'tap', shake);
    this.drag(tongs, {
      within: 'middle',
      drop: (touch) => {
        if (meet(tongs, tray)) {
          tongs.picture = 'full';
          table.picture = 'served';
          girl.picture = 'cross';
          girl.runIfIdle(wobble());
          return;
        }
        if (tongs.picture === 'empty' || !meet(tongs, plate)) {
          if (tongs.picture === 'empty') {
            if (meet(middleOf(tongs, 0.5), ladle)) shake();
            else this.showBriefly(gripFirst, 2.5);
          }
          return this.wrong(touch);
        }
        this.right(meat, 3.4);
        tongs.picture = 'empty';
        this.sendHome(tongs);
        // She takes a piece back, and then her hand shakes in the player's favour.
        girl.run(wait(0.6), 'snatching', wait(0.7), 'beaten', wobble(3));
        meat.run(show(), wait(0.6), 'one', wait(1.2), 'all');
        table.run(wait(1.3), 'bare');
        slip.stopRuns();
        slip.run(hide(), wait(1.3), place(LADLE), show(), hopTo(slip.startPos, 0.5, { height: 150 }), hide());
        allGone.run(wait(1.8), show());
      },
    });
    this.touch(pieces, 'move', () => {
      this.react(girl, 'scolding');
      this.showBriefly(noFingers);
    });
  }
}
