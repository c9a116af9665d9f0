import { area, bob, fadeTo, levelScene, meet, picture, SornLevel, squash, wait } from '#kit';

const scene = levelScene('刚晾的床单怎么又脏了？', {
  yard: picture('yard', { y: -40 }),
  sheet: picture('pants', { x: -75, y: 45, life: 'sway' }, { cloth: area({ y: -30, width: 240, height: 250 }) }),
  washer: picture(
    { puzzled: 'girl', shocked: 'girlShocked', squinting: 'girlSquinting', glad: 'girlGlad' },
    { x: 158, y: -150, life: 'breathe' },
  ),
  remark: picture(
    { none: null, stays: 'stays', gone: 'gone', fades: 'fades', notThem: 'notThem', again: 'again' },
    { x: 146, y: 70 },
  ),
  sponge: picture('sponge', { x: -175, y: -350 }),
  brush: picture('brush', { x: -50, y: -350 }),
  scissors: picture('scissors', { x: 75, y: -355 }),
  // In front of all, and still while the sheet sways: the dirt is not on it.
  dirt: picture('dirt', { x: -62, y: 40, springy: false }),
  handprint: picture('handprint', { x: -70, y: 20, rotation: -12, active: false, springy: false }),
  sparkles: picture('sparkles', { x: -80, y: 40, active: false, life: 'flicker' }),
});

/**
 * "The sheet was only just washed. Why is it dirty again?" Rub the dirt away with a finger: it sticks to the screen, so
 * no tool in the picture gets at it. The jam is then on the finger, and soon on the screen again.
 */
export class LevelSorn5_53 extends SornLevel.on(scene) {
  openTouch() {
    const { sheet, cloth, washer, remark, sponge, brush, scissors, dirt, handprint, sparkles } = this;
    const noticeFading = (share: number) => {
      if (share > 0.3) this.react(remark, 'fades');
    };
    this.rubAway(dirt, { where: sheet, progress: noticeFading }, () => {
      this.right(washer, 2.6);
      sheet.run(fadeTo(255, 0.2));
      sparkles.active = true;
      washer.picture = 'glad';
      washer.run(bob(), wait(0.7), () => {
        sparkles.active = false;
        handprint.active = true;
        handprint.run(squash());
        washer.picture = 'shocked';
        remark.picture = 'again';
      });
    });
    this.decoy([washer, sheet], 'tap');
    // Are his glasses dirty? He takes them off, and the jam is still there.
    this.touch(washer, 'move', () => {
      this.react(washer, 'squinting');
      this.react(remark, 'notThem');
    });
    this.drag([sponge, brush, scissors], {
      missed: (_touch, tool) => {
        const cuts = tool === scissors && meet(scissors, cloth);
        if (cuts) sheet.opacity = 0;
        this.react(washer, cuts ? 'shocked' : 'puzzled');
        this.react(remark, cuts ? 'gone' : 'stays');
      },
    });
  }
}
