import { area, bob, EarlySorn17Level, levelScene, meet, picture, pulse, scaleTo, wait, wobble } from '#kit';

const scene = levelScene('皇上板着脸，给他一个笑容吧', {
  palace: picture('palace', { y: -40 }),
  // The anchor lies on his chest, so that the tick leaves his smile free.
  emperor: picture(
    {
      glum: 'face',
      cross: 'faceCross',
      sneezing: 'faceSneezing',
      beaming: 'faceBeaming',

      sad: 'faceSad',
    },
    { y: -173, anchorY: 0.17 },
  ),
  mouth: area({ y: -26, width: 190, height: 130 }),
  table: picture('table', { y: -352 }),
  feather: picture('feather', { x: -115, y: -285, life: 'sway' }),
  melon: picture('smile', { x: 115, y: -315 }),
  rind: picture('rind', { y: -46, scale: 1.1, active: false }),
  more: picture('more', { x: 62, y: -285, active: false }),
  sparkles: picture('sparkles', { x: 175, y: 40, active: false, life: 'flicker' }),
});

/**
 * "The emperor is glum. Give him a smile." Drag the slice of melon onto his mouth: it is a smile already, as long as he
 * doesn't eat it.
 */
export class LevelSorn17_97 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { emperor, mouth, feather, melon, rind, more, sparkles } = this;
    this.decoy(emperor, () => this.react(emperor, 'cross'));
    this.drag(feather, {
      tap: () => feather.run(wobble()),
      drop: () => {
        if (meet(feather, mouth)) {
          this.react(emperor, 'sneezing');
          emperor.run(wobble(1, 3));
          feather.run(wobble(3, 30));
        }
        this.sendHome(feather, 0.5);
      },
    });
    this.drag(melon, {
      to: mouth,
      miss: 'lose',
      hit: () => {
        this.put(melon, mouth);
        this.sendHome(feather);
        emperor.picture = 'beaming';
        sparkles.active = true;
        this.right(emperor, 3);
        this.after(0.9, () => {
          emperor.run(bob(3, 8));
          sparkles.active = false;
          // Bite by bite.
          melon.run(scaleTo(0.8, 0.2), wait(0.1), scaleTo(0.55, 0.2), wait(0.1), scaleTo(0.3, 0.2));
        });
        this.after(1.7, () => {
          melon.active = false;
          emperor.picture = 'sad';
          feather.active = false;
          rind.active = true;
          rind.run(pulse());
          more.active = true;
        });
      },
    });
  }
}
