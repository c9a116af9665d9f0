import {
  area,
  bob,
  EarlySorn17Level,
  levelScene,
  meet,
  moveTo,
  picture,
  scaleTo,
  set,
  show,
  together,
  wait,
} from '#kit';

const scene = levelScene('蚊子追着他叮，找个帮手吧', {
  meadow: picture('lake', { y: -40 }),
  lake: area({ x: 108, y: -62, width: 280, height: 60 }),
  man: picture(
    { bitten: 'boy', swatting: 'boySwatting', relieved: 'boyRelieved', robbed: 'boyRobbed' },
    { x: -117, y: -185, life: 'shiver' },
  ),
  mosquitoes: picture(
    { hungry: 'mosquito', mocking: 'mosquitoMocking', two: 'twoMosquitoes', one: 'oneMosquito', none: null },
    { x: 45, y: 85, life: 'float' },
  ),
  frog: picture({ asleep: 'frog', full: 'frogFull', capped: 'frogCapped' }, { x: 135, y: -335, life: 'breathe' }),
  tongue: picture('tongue', { x: 135, y: -330, anchorY: 0, scaleY: 0 }),
  snore: picture('snore', { x: 200, y: -265, life: 'float' }),
  stone: picture('stone', { x: 135, y: -330 }),
  nobody: picture('nobody', { x: 110, y: -200, active: false }),
  cap: picture('cap', { x: -117, y: -20, active: false }),
  burp: picture({ more: 'burp', dressed: 'dressed' }, { x: 120, y: -110, active: false }),
});

/** The seconds that the tongue takes each way, and from one mosquito to the next. */
const LICK = 0.12;
const COURSE = 0.5;
/** The mosquitoes one after another: how the tongue has to lie, and how round the frog is afterwards. */
const COURSES = [
  { degrees: -10, reach: 0.95, left: 'two', scale: 1 },
  { degrees: 1, reach: 1.12, left: 'one', scale: 1.3 },
  { degrees: -21, reach: 1.15, left: 'none', scale: 1.65 },
] as const;
/** Where the frog's feet stand, and how high they are below its middle at scale 1. */
const FEET = { y: -402, below: 67 };

/** How the tongue lies when it takes the cap, and where that ends. */
const SNATCH = { degrees: -42, reach: 0.95 };
const ON_FROG = { x: 122, y: -165 };

/** The lowest and the highest place at which the stone still lies in the meadow. */
const LOWEST = -385;
const HIGHEST = -60;

/**
 * "Mosquitoes chase him. Find a helper." Drag the stone aside, and tap the frog that sleeps behind it. After three
 * mosquitoes, it helps itself to his cap.
 */
export class LevelSorn17_133 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { lake, man, mosquitoes, frog, tongue, snore, stone, nobody, cap, burp } = this;
    const lick = (start: number, degrees: number, reach: number) => {
      const aim = () => Object.assign(tongue, { x: frog.x, y: frog.y + 10, rotation: degrees });
      tongue.run(wait(start), aim, scaleTo({ y: reach }, LICK), scaleTo({ y: 0 }, LICK));
    };

    this.drag(stone, {
      within: 'middle',
      from: frog,
      hit: () => {
        if (stone.y < LOWEST) this.put(stone, { x: -20, y: LOWEST });
        if (stone.y > HIGHEST) this.put(stone, { y: HIGHEST });
      },
    });
    this.touch(stone, { on: 'tap', silent: true }, () => this.showBriefly(nobody));
    this.decoy(lake);
    this.decoy([man, mosquitoes], () => {
      this.react(man, 'swatting', 1);
      mosquitoes.runIfIdle(bob(2, 50));
      this.react(mosquitoes, 'mocking', 1);
    });
    const awake = () => !meet(frog, stone);
    this.touch(frog, { on: 'lift', when: awake }, () => {
      this.win(3.5);
      snore.active = false;
      // The stone stays behind all that happens now.
      for (const one of [man, mosquitoes, frog, tongue, cap, burp]) one.z = 1;
      // Each mosquito makes the frog rounder.
      COURSES.forEach(({ degrees, reach, left, scale }, i) => {
        const start = i * COURSE;
        lick(start, degrees, reach);
        mosquitoes.run(wait(start + LICK), left);
        const rounder = scaleTo({ x: scale * 1.1, y: scale }, 0.15);
        frog.run(wait(start + 2 * LICK), together(rounder, moveTo({ x: 122, y: FEET.y + FEET.below * scale }, 0.15)));
      });
      this.after(1.5, () => this.showTick(frog));
      lick(2.1, SNATCH.degrees, SNATCH.reach);
      frog.run('full', wait(2.45), 'capped');
      man.run(wait(1.5), 'relieved', set({ life: 'breathe' }), wait(0.7), 'robbed');
      cap.run(wait(2.2), show(), moveTo(ON_FROG, 2 * LICK));
      burp.run(wait(1.5), show(), wait(0.95), 'dressed');
    });
  }
}
