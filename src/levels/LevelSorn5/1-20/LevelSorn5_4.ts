import { bob, eased, fadeTo, levelScene, moveTo, type Node, picture, SornLevel, stir, wait, wobble } from '#kit';

const scene = levelScene(
  { take: '把', towelWord: '毛巾', offScreen: '移出屏幕' },
  {
    beach: picture('beach', { y: -40 }),
    woman: picture(
      { smiling: 'girl', calling: 'womanCalling', dozing: 'womanDozing' },
      { x: -110, y: -115, life: 'breathe' },
    ),
    towel: picture('tshirt', { x: 125, y: -270 }),
    crab: picture({ waiting: 'crab', sunbathing: 'crabSunbathing' }, { x: -165, y: -395, life: 'breathe' }),
    complaint: picture('complaint', { x: -65, y: 155, active: false }),
  },
);

/** How near the side of the screen the middle of the word has to come, in units. */
const EDGE = 100;
/** Below this y the word lies on the beach. */
const ON_BEACH = 150;

/**
 * "Move the towel off the screen." Drag the word "towel" out of it: the towel itself gets no further than the edge. The
 * crab helps whoever only drags the word down to the beach.
 */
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

    const leave = (at: Node = towelWord) => {
      this.right(at, 1.8);
      towelWord.run(fadeTo(0, 0.4));
      this.sendHome(towel);
      woman.picture = 'dozing';
      // Now it's the crab's towel.
      crab.picture = 'sunbathing';
      crab.run(moveTo({ x: 125, y: -230 }, 0.7), bob(1));
    };
    /** The word drops to the sand, and the crab carries it off the screen. */
    const carryOff = () => {
      const off = { x: -this.node.width / 2 - 120 };
      towelWord.run(eased(moveTo({ y: crab.y + 45 }, 0.4), 'in'));
      this.playOut(crab, wait(0.3), moveTo({ x: towelWord.x }, 0.4), wait(0.2), () => {
        towelWord.run(moveTo(off, 0.7));
        crab.run(moveTo(off, 0.7), () => leave(towel));
      });
    };
    towelWord.z = 1;
    this.drag(towelWord, {
      within: 'whole',
      tap: () => towelWord.runIfIdle(wobble()),
      miss: 'stay',
      missed: () => (towelWord.y < ON_BEACH ? carryOff() : this.sendHome(towelWord)),
      moved: () => Math.abs(towelWord.x) > this.node.width / 2 - EDGE && leave(),
      blocked: () => leave(),
    });
  }
}
