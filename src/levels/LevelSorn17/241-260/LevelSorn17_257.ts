import { area, bob, covers, levelScene, meet, middleOf, picture, SornLevel, stir } from '#kit';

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
  sightLine: area({ x: -65, y: -60, width: 210, height: 130 }),
  crowd: picture(
    { walking: 'crowd', striding: 'crowdStriding', dressedUp: 'crowdDressedUp' },
    { x: 98, y: -285, life: 'breathe' },
  ),
  truth: picture({ blurted: 'bubble', unsaid: null }, { x: -140, y: -115, life: 'float' }),
  squawk: picture('squawk', { x: -120, y: -115, active: false, life: 'shiver' }),
  mumble: picture('mumble', { x: -126, y: -115, active: false, life: 'shiver' }),
  wonder: picture({ lost: 'wonder', amazed: 'wonderAmazed' }, { x: -150, y: -30, active: false, life: 'float' }),
});

/** The crowd's looks while it walks, and the units that it covers with each. */
const STEPS = ['walking', 'striding'] as const;
const STEP_LENGTH = 30;
/** How far the crowd can go up the road, in units. */
const UP_THE_ROAD = 190;

/**
 * "The parrot is about to give away the emperor's new clothes. Block it, quick." Drag the passers-by in front of the
 * parrot, or between the two, or pull one of the two behind them: it can't tell what it can't see.
 */
export class LevelSorn17_257 extends SornLevel.on(scene) {
  openTouch() {
    const { road, emperor, parrot, sightLine, crowd, truth, squawk, mumble, wonder } = this;
    let held = false;
    const blurtOut = () => {
      this.react(emperor, 'blushing');
      if (held) return;
      this.react(parrot, 'squawking');
      this.react(truth, 'unsaid');
      this.showBriefly(squawk);
    };
    const holdBeak = () => {
      held = true;
      squawk.active = false;
      mumble.active = true;
      this.react(parrot, 'gagged', Number.POSITIVE_INFINITY);
      this.react(truth, 'unsaid', Number.POSITIVE_INFINITY);
    };
    const freeBeak = () => {
      held = false;
      mumble.active = false;
      blurtOut();
    };
    const walk = () => {
      crowd.picture = STEPS[Math.floor(Math.abs(crowd.x - crowd.y) / STEP_LENGTH) % STEPS.length]!;
    };
    const hushUp = () => {
      truth.active = false;
      mumble.active = false;
      wonder.active = true;
      parrot.picture = 'puzzled';
      // It flutters up, but only its crest clears the heads.
      this.put(parrot, { y: 172 });
      parrot.life = 'float';
      this.put(crowd, { x: -94, y: crowd.startPos.y });
      crowd.picture = 'walking';
      emperor.picture = 'waving';
      // What nobody dares to laugh at becomes the fashion.
      this.after(1, () => {
        crowd.picture = 'dressedUp';
        crowd.run(bob());
        wonder.picture = 'amazed';
        wonder.x = -125;
      });
    };

    const hide = () => {
      this.right(road, 2);
      hushUp();
    };
    for (const thing of [emperor, parrot, truth]) stir(thing);
    // Pulled behind the passers-by, the parrot or the emperor makes them close up.
    this.touch([parrot, emperor], { on: 'lift', silent: true }, (touch) => touch.over(crowd) && hide());
    // A beak that is held shut opens again as soon as the finger lifts.
    this.touch(parrot, { on: 'press', silent: true }, holdBeak);
    this.touch(parrot, { on: 'lift', silent: true }, freeBeak);
    this.touch(parrot, 'taken', freeBeak);
    this.decoy(parrot);
    this.decoy(emperor, blurtOut);
    this.drag(crowd, {
      within: ({ x, y }) =>
        Math.abs(x) <= this.node.width / 2 && y >= crowd.startPos.y && y <= crowd.startPos.y + UP_THE_ROAD,
      moved: walk,
      fits: () => covers(crowd, parrot) || meet(middleOf(crowd, 0.6), sightLine),
      miss: 'stay',
      missed: () => {
        if (crowd.x > crowd.startPos.x) blurtOut();
      },
      hit: hide,
    });
  }
}
