import { bob, covers, levelScene, picture, SornLevel, stir } from '#kit';

const scene = levelScene('鹦鹉快说穿皇帝的新装了，怎么挡住它？', {
  road: picture('road', { y: -40 }),
  emperor: picture(
    { posing: 'emperor', blushing: 'emperorBlushing', waving: 'emperorWaving' },
    { x: 40, y: 110, life: 'breathe' },
  ),
  parrot: picture(
    { staring: 'boy', squawking: 'parrotSquawking', puzzled: 'parrotPuzzled' },
    { x: -162, y: -295, life: 'breathe' },
  ),
  crowd: picture(
    { step0: 'crowd', step1: 'crowdStep1', step2: 'crowdStep2', step3: 'crowdStep3', whistling: 'crowdWhistling' },
    { x: 98, y: -285, life: 'breathe' },
  ),
  truth: picture('bubble', { x: -140, y: -115, life: 'float' }),
  squawk: picture('squawk', { x: -130, y: -115, active: false, life: 'shiver' }),
  wonder: picture('wonder', { x: -140, y: -40, active: false, life: 'float' }),
});

/** The crowd's looks while it walks, and the units that it covers with each. */
const STEPS = ['step0', 'step1', 'step2', 'step3'] as const;
const STEP_LENGTH = 20;

/**
 * "The parrot is about to give away the emperor's new clothes. How do you stop it?" Drag the passers-by in front of
 * the parrot: it can't tell what it can't see.
 */
export class LevelSorn17_257 extends SornLevel.on(scene) {
  openTouch() {
    const { road, emperor, parrot, crowd, truth, squawk, wonder } = this;
    const blurtOut = () => {
      this.flash(parrot, { picture: 'squawking' }, 0.9, { restart: true });
      this.flash(squawk, { active: true }, 0.9, { restart: true });
      this.flash(emperor, { picture: 'blushing' }, 0.9, { restart: true });
    };
    const walk = () => {
      crowd.picture = STEPS[Math.floor(Math.abs(crowd.x) / STEP_LENGTH) % STEPS.length]!;
    };
    const hushUp = () => {
      truth.active = false;
      squawk.active = false;
      wonder.active = true;
      parrot.picture = 'puzzled';
      parrot.run(bob(3, 110));
      this.put(crowd, { x: -94 });
      crowd.picture = 'whistling';
      emperor.picture = 'waving';
    };

    stir(emperor);
    stir(parrot);
    this.touch([emperor, parrot], { afterWin: false }, (touch) => {
      this.wrong(touch);
      blurtOut();
    });
    this.drag(crowd, {
      axis: 'x',
      within: 'middle',
      afterWin: false,
      moved: walk,
      fits: () => covers(crowd, parrot),
      miss: 'stay',
      hit: () => {
        this.right(road);
        hushUp();
      },
    });
  }
}
