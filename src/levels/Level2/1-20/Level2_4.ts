import {
  area,
  bob,
  distance,
  eased,
  FirstLevel,
  held,
  isTap,
  label,
  levelScene,
  meet,
  moveBy,
  moveTo,
  type Node,
  picture,
  set,
  show,
  stir,
  type Touch,
  wait,
  wobble,
} from '#kit';

/** What the scales show under the bear. */
const WEIGHT = '55';

const scene = levelScene('怎样让秤上的数字变小？', {
  gym: picture('gym', { y: -40 }),
  scales: picture('weigh', { x: 60, y: -271, springy: false }),
  reading: label(WEIGHT, { x: 60, y: -274, fontSize: 34 }),
  bear: picture(
    { wishing: 'girl', lifting: 'bearLifting', stubborn: 'bearStubborn', floating: 'bearFloating' },
    { x: 60, y: -108, life: 'breathe' },
    {
      seat: area({ y: -66.5, width: 90, height: 107 }),
      trunk: area({ y: 56, width: 167, height: 138 }),
      cap: picture('cap', { y: 150, springy: false }),
    },
  ),
  barbell: picture('barbell', { x: -95, y: -385 }),
  dumbbell: picture('dumbbell', { x: 160, y: -385 }),
  // So high that only a clear pull brings a loose string to the bear.
  balloons: (['balloonYellow', 'balloonGreen', 'balloon', 'balloonBlue', 'balloonPink'] as const).map((colour, i) =>
    picture(
      { tied: colour, loose: `${colour}Loose` },
      { x: 102 * (i - 2), y: i % 2 ? 272 : 286, life: 'sway' },
      { body: area({ y: 15, width: 91, height: 112 }), string: area({ y: -117, width: 10, height: 156 }) },
    ),
  ),
  sigh: picture({ relieved: 'sigh', flying: 'scalesFly' }, { x: -110, y: -183, active: false }),
  groan: picture('groan', { x: -110, y: -183, active: false }),
  pullsUp: picture('pullsUp', { x: 40, y: 167, active: false }),
  refusal: picture('refusal', { x: 60, y: 80, active: false }),
});

/** The balloon's place when its string is in the bear's paw. */
const IN_PAW = { x: 157, y: 121 };
/** How far the balloon lifts the bear off the scales, in units. */
const HEIGHT = 58;
/** Where the balloon of the scales is when they catch its string, and how far it lifts them, in units. */
const AT_SCALES = { x: -40, y: -105 };
const LIFT = 42;
/** What the scales show under the bear and a finger. */
const PRESSED = '58';
/** What the scales show while the cap with the propeller is off the bear's head. */
const WITHOUT_CAP = '56';
/** How near to a balloon a pull at the bear may end, in units. */
const NEAR_BALLOON = 75;
/** Where the bear holds up a weight. */
const OVER_HEAD = { x: 60, y: 53 };
/** The seconds for which the bear holds up a weight, and takes no other. */
const LIFTING = 1.4;

/**
 * "How can the scales show less?" Give the bear one of the balloons that decorate the gym: it lifts it right off them,
 * and they are glad of it, and take another for themselves. Taking off the cap makes the bear heavier: its propeller
 * has been pulling upwards.
 */
export class Level2_4 extends FirstLevel.on(scene) {
  openTouch() {
    const { cap, pullsUp, sigh, groan, refusal, scales, reading, bear, seat, trunk, barbell, dumbbell, balloons } =
      this;
    stir(bear);
    // A finger on the scales weighs something, too.
    this.touch(scales, 'press', () => {
      if (bear.picture === 'lifting') return;
      this.flash(reading, { text: PRESSED }, 1);
      this.showBriefly(groan);
      scales.runIfIdle(bob(2, -6));
    });
    this.touch(bear, 'press', () => {
      this.showBriefly(refusal);
      if (bear.picture !== 'lifting') this.react(bear, 'stubborn');
    });
    const putOnAgain = () => {
      this.react(bear, 'stubborn', 1.6);
      this.showBriefly(pullsUp);
      this.after(0.3, () => {
        if (!this.gameOver && !held(cap)) reading.text = WEIGHT;
      });
    };
    this.drag(cap, {
      tap: putOnAgain,
      miss: 'home',
      picked: () => {
        reading.text = WITHOUT_CAP;
        scales.runIfIdle(wobble(2, 2));
      },
      missed: putOnAgain,
    });
    for (const [weight, heavier] of [
      [barbell, '95'],
      [dumbbell, '60'],
    ] as const)
      this.decoy(weight, () => {
        // While the bear holds up one weight, it won't take another.
        if (bear.picture === 'lifting') return;
        this.react(bear, 'lifting', LIFTING);
        this.flash(weight, { position: OVER_HEAD }, LIFTING);
        this.flash(reading, { text: heavier }, LIFTING);
        scales.runIfIdle(wobble(2, 2));
      });
    const fly = (touch: Touch, balloon: Node) => {
      const rise = (y: number) => eased(moveBy({ y }, 0.6), 'out');
      const other = balloons.find((one) => one !== balloon)!;
      this.right(touch, 3.4);
      this.put(balloon, IN_PAW, 0.3);
      // In front of the other balloons.
      bear.run('floating', set({ z: 1, life: 'float' }));
      balloon.run(set({ z: 2, life: 'float' }));
      for (const flier of [bear, balloon]) flier.run(wait(0.4), rise(HEIGHT), wait(0.9), rise(16));
      // The scales are relieved, and take a balloon for themselves.
      sigh.run(wait(0.9), show(), wait(1), set({ x: -148 }), 'flying');
      other.run(wait(1.4), 'loose', moveTo(AT_SCALES, 0.5));
      for (const flier of [scales, reading, other]) flier.run(wait(1.9), rise(LIFT));
      reading.text = '45';
      this.after(0.4, () => {
        reading.text = '0';
      });
      this.after(1.9, () => {
        reading.text = '-5';
      });
    };
    // Whoever pulls the bear over to the balloon means the same. It doesn't leave the scales: the balloon comes to it.
    this.touch(bear, 'lift', (touch) => {
      const balloon = balloons.find((one) => distance(touch, one) < NEAR_BALLOON);
      if (!balloon || isTap(touch.event)) return;
      balloon.picture = 'loose';
      fly(touch, balloon);
    });
    this.drag(balloons, {
      within: 'whole',
      picked: (_touch, balloon) => {
        balloon.picture = 'loose';
      },
      // Only its body and its string count: there is much air in its picture.
      fits: (balloon) => balloon.children.some((part) => meet(part, seat) || meet(part, trunk)),
      hit: fly,
      miss: 'stay',
    });
  }
}
