import {
  area,
  eased,
  hide,
  hopTo,
  KaLevel,
  levelScene,
  moveTo,
  type Node,
  picture,
  set,
  shaken,
  show,
  squash,
  type Touch,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('科学家又睡着了，敲哪儿能叫醒他？', {
  hills: picture('hills', { y: -40 }),
  tree: picture(
    'tree_1',
    { y: 35 },
    {
      crown: area({ y: 117, width: 470, height: 375, emptyCorners: { upper: [110, 130], lower: [100, 60] } }),
      trunk: area({ y: -187, width: 180, height: 236, emptyCorners: { upper: [48, 236] } }),
    },
  ),
  sapling: picture('tree_2', { x: -171, y: -130, life: 'sway' }),
  apples: [
    { x: -165, y: 165 },
    { x: -75, y: 235 },
    { x: -25, y: 95 },
    { x: 168, y: 225 },
    { x: 114, y: 125 },
    { x: 118, y: -352, z: 1, active: false },
  ].map((place) => picture({ hanging: 'apple', relieved: 'appleRelieved' }, place)),
  scientist: picture(
    {
      asleep: 'role_1',
      mumbling: 'scientistMumbling',
      awake: 'role_2',
      bumped: 'scientistBumped',
      helmeted: 'scientistHelmeted',
    },
    { x: 118, y: -240, life: 'breathe' },
    // His hair, coat and legs: beside them the trunk is seen.
    {
      figure: [
        area({ x: 5, y: 101, width: 180, height: 132 }),
        area({ x: -4, y: 5, width: 110, height: 60 }),
        area({ y: -95, width: 204, height: 140 }),
      ],
    },
  ),
  zzz: picture('sleep', { x: 196, y: -60, life: 'float' }),
  second: picture({ falling: 'apple', hurt: 'appleHurt' }, { x: 118, y: 235, z: 1, active: false }),
  clock: picture({ quiet: 'clock', ringing: 'clockRinging' }, { x: -130, y: -345 }),
  idea: picture('effects', { x: 118, y: 0, active: false, life: 'flicker' }),
});

const TAPS = 5;
/**
 * The seconds after which a pause between two taps is a mistake, and the number of taps that may be followed by one.
 */
const PAUSE = 0.5;
const RESTS_AFTER = 3;
/** The units by which the loose apple slips at each tap. */
const SLIP = 14;
/** Where an apple hits the scientist's head. */
const HEAD = { x: 116, y: -125 };
/** Where the second one hits his helmet, and where it comes to lie. */
const HELMET = { x: 116, y: -70 };
const IN_THE_GRASS = { x: -12, y: -365 };

/**
 * "The scientist has dozed off again. What must be knocked on to wake him?" Tap the tree five times in a row, or shake
 * the phone, until an apple drops on his head. He sleeps through the alarm clock. After too few taps, the apple is
 * relieved. What he invents is a helmet.
 */
export class LevelKa5_122 extends KaLevel.on(scene) {
  openTouch() {
    const { sapling, tree, crown, trunk, apples, scientist, figure, zzz, clock, idea, second } = this;
    const loose = apples[4]!;
    const landed = apples[5]!;
    this.touch(figure, () => this.react(scientist, 'mumbling'));
    this.touch(clock, () => {
      this.react(clock, 'ringing', 1);
      this.react(scientist, 'mumbling');
    });
    this.touch(sapling, () => sapling.runIfIdle(wobble()));

    let falling = false;
    const drop = (touch: Touch | Node) => {
      falling = true;
      loose.stopRuns();
      loose.run('hanging', set({ z: 1 }), eased(moveTo(HEAD, 0.5), 'in'), hide(), () => {
        this.right(touch, 3);
        scientist.run('bumped', squash(), wait(0.3), 'awake', wait(0.5), 'helmeted', squash());
        zzz.active = false;
        idea.run(wait(0.5), show(), wait(0.5), hide());
        landed.run(set({ ...HEAD, active: true }), hopTo(landed.startPos, 0.5, { height: 70 }), wait(0.6), hide());
        second.run(
          wait(0.9),
          show(),
          eased(moveTo(HELMET, 0.5), 'in'),
          hopTo(IN_THE_GRASS, 0.4, { height: 90 }),
          'hurt',
        );
      });
    };

    let taps = 0;
    let stopWaiting = () => {};
    this.touch([crown, trunk], { when: () => !falling }, (touch) => {
      taps += 1;
      stopWaiting();
      tree.runIfIdle(wobble(1, 2));
      for (const apple of apples) apple.runIfIdle(wobble(1, 10 + 6 * taps));
      this.put(loose, { y: loose.startPos.y - SLIP * taps }, 0.1);
      if (taps === TAPS) return drop(touch);
      stopWaiting = this.after(PAUSE, () => {
        if (taps === RESTS_AFTER) return;
        taps = 0;
        this.sendHome(loose, 0.2);
        this.react(loose, 'relieved');
        this.wrong(touch);
      });
    });
    // Whoever shakes the phone shakes the tree.
    const sway = () => tree.runIfIdle(wobble(1, 2));
    this.tilt(shaken({ progress: sway }), { when: () => !falling }, () => drop(tree));
  }
}
