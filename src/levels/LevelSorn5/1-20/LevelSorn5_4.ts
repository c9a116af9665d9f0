import {
  bob,
  eased,
  fadeTo,
  levelScene,
  meet,
  middleOf,
  moveTo,
  type Node,
  picture,
  SornLevel,
  wait,
  wobble,
} from '#kit';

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
    taken: picture('taken', { x: 118, y: -105, active: false }),
    onGuard: picture('onGuard', { active: false }),
  },
);

/** How near the side of the screen the middle of the word has to come, in units. */
const EDGE = 100;
/** How long the woman or the crab stays on the towel, in seconds. */
const STAYS_FOR = 1.5;
/** Where she stands on it, in units from its middle: with her feet on its lower end. */
const ON_TOWEL = { x: -40, y: 85 };
/** How far her speech bubble is above her middle, and how far it may be from the middle of the screen, in units. */
const BUBBLE = { above: 260, maxX: 80, maxY: 320 };
/** Below this y the word lies on the beach. */
const ON_BEACH = 150;

/**
 * "Move the towel off the screen." Drag the word "towel" out of it: the towel itself gets no further than the edge. The
 * crab helps whoever only drags the word down to the beach. Whoever drags the woman onto her towel sees her guard it.
 */
export class LevelSorn5_4 extends SornLevel.on(scene) {
  openTouch() {
    const { towelWord, woman, crab, towel, complaint, taken, onGuard } = this;
    const complain = () => {
      this.react(woman, 'calling');
      this.showBriefly(complaint);
    };
    this.decoy(woman, 'tap', complain);
    this.drag(woman, {
      when: () => !woman.busy,
      within: 'middle',
      tap: 'nothing',
      picked: () => {
        woman.z = 1;
        complaint.active = false;
      },
      drop: () => {
        if (!meet(middleOf(woman, 0.4), towel)) {
          this.sendHome(woman);
          return;
        }
        // The towel lies where the player has left it.
        const spot = { x: towel.x + ON_TOWEL.x, y: towel.y + ON_TOWEL.y };
        onGuard.position = {
          x: Math.max(-BUBBLE.maxX, Math.min(BUBBLE.maxX, spot.x)),
          y: Math.min(BUBBLE.maxY, spot.y + BUBBLE.above),
        };
        this.react(woman, 'dozing', STAYS_FOR);
        this.showBriefly(onGuard, STAYS_FOR);
        woman.run(moveTo(spot, 0.2), wait(STAYS_FOR - 0.2), moveTo(woman.startPos, 0.3));
      },
    });
    this.drag(crab, {
      when: () => !crab.busy,
      within: 'middle',
      tap: () => crab.runIfIdle(wobble()),
      drop: () => {
        if (!meet(crab, towel)) {
          this.sendHome(crab);
          return;
        }
        complain();
        this.react(crab, 'sunbathing', STAYS_FOR);
        crab.run(wait(STAYS_FOR), moveTo(crab.startPos, 0.5));
      },
    });
    this.drag(towel, {
      within: 'middle',
      tap: 'drop',
      picked: () => {
        woman.z = 0;
      },
      miss: 'wrong',
      missSound: 'click',
      missed: complain,
    });

    const leave = (at: Node = towelWord) => {
      this.right(at, 2.6);
      towelWord.run(fadeTo(0, 0.4));
      this.sendHome(towel);
      woman.picture = 'dozing';
      // Now it's the crab's towel.
      crab.stopRuns();
      crab.picture = 'sunbathing';
      crab.run(moveTo({ x: 125, y: -230 }, 0.7), bob(1), () => {
        taken.active = true;
        woman.picture = 'calling';
      });
    };
    /** The word drops to the sand, and the crab carries it off the screen. */
    const carryOff = () => {
      const off = { x: -this.node.width / 2 - 120 };
      towelWord.run(eased(moveTo({ y: crab.y + 45 }, 0.4), 'in'));
      crab.stopRuns();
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
