import { area, bob, fadeTo, levelScene, meet, picture, SornLevel, show, squash, wait } from '#kit';

const scene = levelScene('刚晾的床单又脏了，快弄干净！', {
  yard: picture('yard', { y: -40 }),
  sheet: picture('pants', { x: -75, y: 45, life: 'sway' }, { cloth: area({ y: -30, width: 240, height: 250 }) }),
  washer: picture(
    { puzzled: 'girl', shocked: 'girlShocked', squinting: 'girlSquinting', glad: 'girlGlad' },
    { x: 158, y: -150, life: 'breathe' },
  ),
  remark: picture({ none: null, paler: 'paler', again: 'again' }, { x: 150, y: 82 }),
  sponge: picture('sponge', { x: -175, y: -350 }),
  brush: picture('brush', { x: -50, y: -350 }),
  scissors: picture('scissors', { x: 75, y: -355 }),
  // In front of all, and still while the sheet sways: the dirt is not on it.
  dirt: picture('dirt', { x: -62, y: 40, springy: false }),
  handprint: picture('handprint', { x: -178, y: -350, scale: 0.3, rotation: -12, active: false, springy: false }),
  sparkles: picture('sparkles', { x: -80, y: 40, active: false, life: 'flicker' }),
});

/**
 * "The sheet was only just washed, and is dirty again. Clean it!" Rub the dirt away with a finger: it sticks to the
 * screen, so no tool in the picture gets at it. The jam is then on the finger, and soon on the sponge.
 */
export class LevelSorn5_53 extends SornLevel.on(scene) {
  openTouch() {
    const { sheet, cloth, washer, remark, sponge, brush, scissors, dirt, handprint, sparkles } = this;
    this.rubAway(dirt, { where: sheet, progress: () => this.react(remark, 'paler') }, () => {
      this.right(washer, 2.6);
      sheet.run(fadeTo(255, 0.2));
      sparkles.run(show());
      washer.run('glad', bob());
      washer.run(wait(1.3), 'shocked');
      handprint.run(wait(1.3), show(), squash());
      remark.run(wait(1.3), 'again');
    });
    this.decoy(sheet, 'tap');
    // Are his glasses dirty? He takes them off, and the jam is still there.
    this.decoy(washer, 'tap', () => this.react(washer, 'squinting'));
    this.drag([sponge, brush, scissors], {
      missed: (_touch, tool) => {
        if (tool !== scissors || !meet(scissors, cloth)) return;
        sheet.opacity = 0;
        this.react(washer, 'shocked');
      },
    });
  }
}
