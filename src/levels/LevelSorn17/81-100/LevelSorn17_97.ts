import { area, bob, EarlySorn17Level, inOutline, levelScene, meet, picture, show, wait, wobble } from '#kit';

/** The emperor, without the air on both sides of his neck. */
const EMPEROR = [
  [-210, 510],
  [210, 510],
  [210, 175],
  [135, 110],
  [135, 65],
  [210, -85],
  [-210, -85],
  [-135, 65],
  [-135, 110],
  [-210, 175],
] as const;

const scene = levelScene('皇上板着脸，给他一个笑容吧', {
  palace: picture('palace', { y: -40 }),
  // The anchor lies on his chest, so that the tick leaves his smile free.
  emperor: picture(
    {
      glum: 'face',
      cross: 'faceCross',
      sneezing: 'faceSneezing',
      beaming: 'faceBeaming',
      winking: 'faceWinking',
    },
    { y: -173, anchorY: 0.17, outline: EMPEROR, exact: true },
  ),
  mouth: area({ y: -26, width: 130, height: 60 }),
  table: picture('table', { y: -352 }),
  feather: picture('feather', {
    x: -115,
    y: -285,
    life: 'sway',
    emptyCorners: { upperLeft: [85, 70], lowerRight: [90, 165] },
  }),
  melon: picture({ whole: 'smile', bitten: 'smileBitten' }, { x: 115, y: -315 }),
  oneBite: picture('oneBite', { x: 75, y: -285, active: false }),
  sparkles: picture('sparkles', { x: 175, y: 40, active: false, life: 'flicker' }),
});

/**
 * "The emperor is glum. Give him a smile." Drag the slice of melon onto his mouth: it is a smile already, even when he
 * can't resist it.
 */
export class LevelSorn17_97 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { emperor, mouth, feather, melon, oneBite, sparkles } = this;
    const scowl = () => this.react(emperor, 'cross');
    this.decoy(emperor, scowl);
    this.drag(feather, {
      tap: 'drop',
      drop: (touch) => {
        // It tickles him through his robe.
        if (emperor.covers(touch.event.start) && inOutline(emperor, touch)) {
          this.wrong(touch, 'click');
          scowl();
        }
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
        this.right(emperor, 2.6);
        this.put(melon, mouth);
        this.sendHome(feather);
        sparkles.active = true;
        emperor.run('beaming', wait(1.2), 'winking', bob(1, 8));
        melon.run(wait(1.2), 'bitten');
        oneBite.run(wait(1.4), show());
      },
    });
  }
}
