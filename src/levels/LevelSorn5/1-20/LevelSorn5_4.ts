import { bob, fadeTo, levelScene, moveTo, picture, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene(
  { take: '把', towelWord: '毛巾', offScreen: '移出屏幕' },
  {
    beach: picture('beach', { y: -40 }),
    towel: picture('tshirt', { x: 125, y: -270 }),
    woman: picture(
      { smiling: 'girl', calling: 'womanCalling', dozing: 'womanDozing' },
      { x: -110, y: -115, life: 'breathe' },
    ),
    crab: picture({ waiting: 'crab', sunbathing: 'crabSunbathing' }, { x: -165, y: -395, life: 'breathe' }),
    complaint: picture('complaint', { x: -65, y: 155, active: false }),
    taken: picture('taken', { x: 118, y: -105, active: false }),
  },
);

/** How long the crab stays on the towel, in seconds. */
const STAYS_FOR = 1.5;

/** "Move the towel off the screen." Drag the word "towel" out of it: the towel itself gets no further than the edge. */
export class LevelSorn5_4 extends SornLevel.on(scene) {
  openTouch() {
    const { towelWord, towel, woman, crab, complaint, taken } = this;
    const complain = () => {
      this.react(woman, 'calling');
      this.showBriefly(complaint);
    };
    this.decoy(woman, 'tap', complain);
    this.drag(crab, {
      within: 'middle',
      tap: (touch) => {
        crab.runIfIdle(wobble());
        // The towel may have been left under the crab.
        if (touch.over(towel)) this.wrong(touch, 'click');
      },
      to: towel,
      miss: 'home',
      hit: () => {
        this.react(crab, 'sunbathing', STAYS_FOR);
        crab.runUntouched(wait(STAYS_FOR), moveTo(crab.startPos, 0.5));
        complain();
      },
    });
    this.drag(towel, { within: 'middle', tap: 'drop', miss: 'wrong', missSound: 'click', missed: complain });
    towelWord.z = 1;
    this.drag(towelWord, {
      within: 'whole',
      tap: () => towelWord.runIfIdle(wobble()),
      miss: 'home',
      blocked: () => {
        this.right(towelWord, 2.6);
        towelWord.run(fadeTo(0, 0.4));
        this.sendHome(towel);
        // Now it's the crab's towel.
        crab.stopRuns();
        crab.run('sunbathing', moveTo({ x: 125, y: -230 }, 0.7), bob(1));
        taken.run(wait(1), show());
        woman.run('dozing', wait(1), 'calling');
      },
    });
  }
}
