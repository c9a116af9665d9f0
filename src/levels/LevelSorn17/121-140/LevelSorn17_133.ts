import {
  bob,
  EarlySorn17Level,
  fadeTo,
  levelScene,
  meet,
  middleOf,
  moveBy,
  moveTo,
  picture,
  scaleTo,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('蚊子追着他叮，找个帮手吧', {
  lake: picture('lake', { y: -40 }),
  man: picture(
    { bitten: 'boy', swatting: 'boySwatting', relieved: 'boyRelieved', robbed: 'boyRobbed' },
    { x: -125, y: -185, life: 'shiver' },
  ),
  mosquitoes: picture(
    { hungry: 'mosquito', mocking: 'mosquitoMocking', two: 'twoMosquitoes', one: 'oneMosquito', none: null },
    { x: 45, y: 85, life: 'float' },
  ),
  frog: picture(
    { asleep: 'frog', peeping: 'frogPeeping', full: 'frogFull', capped: 'frogCapped' },
    { x: 135, y: -335, life: 'breathe' },
  ),
  tongue: picture('tongue', { x: 135, y: -330, anchorY: 0, scaleY: 0 }),
  snore: picture('snore', { x: 200, y: -265, life: 'float' }),
  stone: picture('stone', { x: 135, y: -330 }),
  cap: picture('cap', { x: -125, y: -20, active: false }),
  burp: picture({ more: 'burp', dressed: 'dressed' }, { x: 120, y: -110, active: false }),
});

/** The seconds that the tongue takes each way. */
const LICK = 0.12;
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

/** The lowest place at which the stone still lies in the meadow. */
const LOWEST = -385;

/**
 * "Mosquitoes chase him. Find a helper." Drag the stone aside, and tap the frog that sleeps behind it. A knock at the
 * stone wakes it too. After three mosquitoes, it helps itself to his cap.
 */
export class LevelSorn17_133 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { lake, man, mosquitoes, frog, tongue, snore, stone, cap, burp } = this;
    const snatch = () => {
      tongue.rotation = SNATCH.degrees;
      tongue.run(
        scaleTo({ y: SNATCH.reach }, LICK),
        () => {
          man.picture = 'robbed';
          cap.active = true;
          cap.run(moveTo(ON_FROG, 2 * LICK), () => {
            frog.picture = 'capped';
            burp.picture = 'dressed';
          });
        },
        scaleTo({ y: 0 }, LICK),
      );
    };
    /** Each mosquito makes the frog rounder. */
    const swallow = (course: number) => {
      const mosquito = COURSES[course];
      if (!mosquito) {
        man.picture = 'relieved';
        man.life = 'breathe';
        burp.active = true;
        this.showTick(frog);
        this.after(0.8, snatch);
        return;
      }
      const { degrees, reach, left, scale } = mosquito;
      tongue.rotation = degrees;
      tongue.position = { x: frog.x, y: frog.y + 10 };
      tongue.run(
        scaleTo({ y: reach }, LICK),
        () => {
          mosquitoes.picture = left;
        },
        scaleTo({ y: 0 }, LICK),
        () =>
          frog.run(
            together(
              scaleTo({ x: scale * 1.1, y: scale }, 0.15),
              moveTo({ x: 122, y: FEET.y + FEET.below * scale }, 0.15),
            ),
          ),
        wait(0.25),
        () => swallow(course + 1),
      );
    };

    this.drag(stone, {
      within: 'middle',
      from: frog,
      by: () => middleOf(stone, 0.6),
      hit: () => {
        if (stone.y < LOWEST) this.put(stone, { x: -20, y: LOWEST });
      },
      tap: () => {
        stone.runIfIdle(wobble(2, 4));
        if (!meet(frog, stone)) return;
        // It looks out, and sees its supper.
        this.win(4.6);
        frog.picture = 'peeping';
        snore.active = false;
        frog.run(moveBy({ y: 85 }, 0.2), wait(0.5), feast);
      },
    });
    this.decoy(lake);
    this.decoy([man, mosquitoes], 'tap', () => {
      this.react(man, 'swatting', 1);
      mosquitoes.runIfIdle(bob(2, 50));
      this.react(mosquitoes, 'mocking', 1);
    });
    this.touch(man, 'move', () => {
      this.react(man, 'swatting', 1);
      this.react(mosquitoes, 'mocking', 1);
    });
    const lick = () => {
      this.win(3.9);
      feast();
    };
    const feast = () => {
      this.sendHome(frog, 0);
      frog.picture = 'full';
      snore.active = false;
      stone.run(fadeTo(0, 0.2));
      swallow(0);
    };
    // Whoever pulls the frog towards the mosquitoes wakes it too.
    this.touch(frog, 'lift', lick);
    this.drag(mosquitoes, {
      to: frog,
      fits: () => !meet(frog, middleOf(stone, 0.6)),
      tap: 'nothing',
      hit: () => {
        this.sendHome(mosquitoes, 0);
        lick();
      },
      missed: () => this.react(mosquitoes, 'mocking', 1),
    });
  }
}
