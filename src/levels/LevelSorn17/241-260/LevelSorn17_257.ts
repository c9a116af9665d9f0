import { bob, covers, levelScene, meet, moveTo, picture, place, SornLevel, set, wait } from '#kit';

const scene = levelScene('鹦鹉要揭穿皇帝的新装，快想办法挡住它', {
  road: picture('road', { y: -40 }),
  emperor: picture(
    { posing: 'emperor', blushing: 'emperorBlushing', waving: 'emperorWaving' },
    { x: 40, y: 110, life: 'breathe' },
  ),
  perch: picture(
    'perch',
    { x: -166, y: -372 },
    {
      parrot: picture(
        { staring: 'boy', gagged: 'parrotGagged', squawking: 'parrotSquawking', puzzled: 'parrotPuzzled' },
        { x: 4, y: 102, life: 'breathe' },
      ),
    },
  ),
  crowd: picture(
    { walking: 'crowd', striding: 'crowdStriding', dressedUp: 'crowdDressedUp' },
    { x: 98, y: -285, life: 'breathe' },
  ),
  remark: picture(
    { hinting: 'bubble', squawk: 'squawk', gap: 'gap', mumble: 'mumble', wonder: 'wonder', envious: 'envious' },
    { x: -130, y: -115, life: 'float' },
  ),
});

/** The crowd's looks while it walks, and the units that it covers with each. */
const STEPS = ['walking', 'striding'] as const;
const STEP_LENGTH = 30;

/**
 * "The parrot is about to give away the emperor's new clothes. Block it, quick." Drag the passers-by in front of the
 * parrot: it can't tell what it can't see.
 */
export class LevelSorn17_257 extends SornLevel.on(scene) {
  openTouch() {
    const { road, emperor, parrot, crowd, remark } = this;
    const blurtOut = () => {
      this.react(emperor, 'blushing');
      this.react(parrot, 'squawking');
      this.react(remark, 'squawk');
    };
    this.decoy([emperor, parrot], blurtOut);
    // A beak stays shut only as long as it is held.
    this.touch(parrot, { on: 'press', silent: true }, () => {
      this.react(parrot, 'gagged');
      this.react(remark, 'mumble');
    });
    this.drag(crowd, {
      axis: 'x',
      within: 'middle',
      moved: () => {
        crowd.picture = STEPS[Math.floor(Math.abs(crowd.x) / STEP_LENGTH) % STEPS.length]!;
      },
      fits: () => covers(crowd, parrot),
      miss: 'stay',
      missed: () => {
        blurtOut();
        if (meet(crowd, parrot)) this.react(remark, 'gap');
      },
      hit: () => {
        this.right(road, 2);
        emperor.picture = 'waving';
        // It flutters up, but only its crest clears the heads.
        parrot.run('puzzled', set({ life: 'float' }), moveTo({ y: 172 }, 0.2));
        // What nobody dares to laugh at becomes the fashion.
        crowd.run('walking', moveTo({ x: -94 }, 0.2), wait(0.8), 'dressedUp', bob());
        remark.run(place({ x: -140, y: -30 }), 'wonder', wait(1), place({ x: -121 }), 'envious');
      },
    });
  }
}
