import { area, EarlySorn17Level, fadeTo, levelScene, picture, wait, wobble } from '#kit';

const scene = levelScene('沙漠里找水，点出真正有水的地方', {
  desert: picture('desert', { y: -40 }),
  sun: picture('sun', { x: 150, y: 270, life: 'breathe' }),
  mirage: picture('mirage', { x: 110, y: 60, life: 'float' }),
  cactus: picture({ plump: 'cactus', cross: 'cactusCross' }, { x: 160, y: -230, life: 'sway' }),
  man: picture({ parched: 'boy1', glad: 'boy2' }, { x: -115, y: -190, life: 'breathe' }),
  drops: picture('drops', { x: -115, y: -72 }),
  brow: area({ x: -115, y: -65, width: 220, height: 130 }),
  shower: picture('shower', { x: -5, y: -215, active: false, life: 'shiver' }),
  bowl: picture({ empty: 'bowl1', full: 'bowl2' }, { x: 22, y: -378 }),
  dryToo: picture('dryToo', { x: 120, y: -40, active: false }),
  dontWipe: picture('dontWipe', { x: -70, y: 90, active: false }),
  salty: picture('salty', { x: -90, y: 90, active: false }),
});

/** "Tap where there is really water in the desert." It is the sweat on the man's brow: the oasis is a mirage. */
export class LevelSorn17_122 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { desert, mirage, cactus, man, drops, brow, shower, bowl, dryToo, dontWipe, salty } = this;
    this.decoy(desert, 'tap', (touch) => {
      if (mirage.busy) return;
      if (touch.over(mirage)) mirage.run(fadeTo(0, 0.3), wait(1.2), fadeTo(255, 0.6));
    });
    this.decoy(cactus, 'tap', () => {
      this.react(cactus, 'cross');
      this.showBriefly(dryToo);
    });
    this.decoy(man, 'tap');
    this.touch(brow, { on: 'move', silent: true }, () => {
      drops.runIfIdle(wobble(2, 6));
      this.showBriefly(dontWipe, 2);
    });
    this.touch(brow, 'tap', (touch) => {
      this.right(touch);
      man.picture = 'glad';
      shower.active = true;
      mirage.stopRuns();
      mirage.run(fadeTo(0, 0.3));
      this.after(0.2, () => {
        bowl.picture = 'full';
        salty.active = true;
      });
    });
  }
}
