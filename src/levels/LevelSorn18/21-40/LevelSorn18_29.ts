import { area, levelScene, meet, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('食堂阿姨手一抖，肉全没了。怎样吃到肉？', {
  canteen: picture('canteen', { y: -40 }),
  girl: picture({ smiling: 'girl', cross: 'girlCross', beaten: 'girlBeaten' }, { x: -50, y: 5, life: 'breathe' }),
  table: picture('table', { y: -270 }),
  // Narrower than it looks, so that full tongs at the plate's edge are clear of it.
  tray: area({ x: -145, y: -230, width: 160, height: 150 }),
  plate: area({ x: 135, y: -230, width: 190, height: 130 }),
  meat: picture('meat', { x: 135, y: -215, active: false }),
  tongs: picture({ empty: 'folder1', full: 'folder2' }, { x: 165, y: -20 }),
  excuse: picture('shake', { x: -60, y: 205, active: false }),
});

/** "The canteen lady's hand shakes, and the meat is gone. How to get some?" Take the tongs and serve yourself. */
export class LevelSorn18_29 extends SornLevel.on(scene) {
  openTouch() {
    const { girl, table, tray, plate, meat, tongs, excuse } = this;
    this.decoy([table, girl], 'tap', () => {
      girl.runIfIdle(wobble());
      this.showBriefly(excuse);
    });
    // Whoever reaches for the meat is shown the tongs.
    this.touch(table, 'move', () => tongs.runIfIdle(wobble()));
    this.drag(tongs, {
      within: 'middle',
      drop: (touch) => {
        if (meet(tongs, tray)) {
          tongs.picture = 'full';
          girl.picture = 'cross';
          return;
        }
        if (tongs.picture !== 'full' || !meet(tongs, plate)) {
          this.wrong(touch);
          return;
        }
        tongs.picture = 'empty';
        this.sendHome(tongs);
        meat.active = true;
        girl.picture = 'beaten';
        this.right(meat);
      },
    });
  }
}
