import { bob, fadeTo, levelScene, moveTo, picture, SornLevel, stir, wobble } from '#kit';

const scene = levelScene(
  { take: '把', towelWord: '毛巾', offScreen: '移出屏幕' },
  {
    beach: picture('beach', { y: -40 }),
    woman: picture(
      { smiling: 'girl', calling: 'womanCalling', dozing: 'womanDozing' },
      { x: -110, y: -115, life: 'breathe' },
    ),
    towel: picture('tshirt', { x: 125, y: -270 }),
    crab: picture('crab', { x: -165, y: -395, life: 'breathe' }),
    complaint: picture('complaint', { x: -65, y: 155, active: false }),
  },
);

/** How near the side of the screen the middle of the word has to come, in units. */
const EDGE = 100;

/** "Move the towel off the screen." Drag the word "towel" out of it: the towel itself gets no further than the edge. */
export class LevelSorn5_4 extends SornLevel.on(scene) {
  openTouch() {
    const { towelWord, woman, crab, towel, complaint } = this;
    const complain = () => {
      this.react(woman, 'calling');
      this.showBriefly(complaint);
    };
    stir(woman);
    this.decoy(woman, 'tap', complain);
    this.touch(crab, { silent: true }, () => crab.runIfIdle(wobble()));
    this.drag(towel, {
      within: 'middle',
      tap: 'drop',
      miss: 'wrong',
      missSound: 'click',
      missed: complain,
    });

    const leave = () => {
      this.right(towelWord);
      towelWord.run(fadeTo(0, 0.4));
      this.sendHome(towel);
      woman.picture = 'dozing';
      // Now it's the crab's towel.
      crab.run(moveTo({ x: 125, y: -230 }, 0.7), bob(1));
    };
    towelWord.z = 1;
    this.drag(towelWord, {
      within: 'whole',
      tap: () => towelWord.runIfIdle(wobble()),
      miss: 'home',
      missed: () => crab.runIfIdle(wobble()),
      moved: () => Math.abs(towelWord.x) > this.node.width / 2 - EDGE && leave(),
      blocked: leave,
    });
  }
}
