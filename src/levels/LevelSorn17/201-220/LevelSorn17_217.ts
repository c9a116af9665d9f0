import { area, bob, lengthOf, levelScene, meet, offer, picture, SornLevel, show, wait } from '#kit';

/** Santa, without the night round his cap, and without the reindeer and the presents beside him. */
const SANTA = [
  [-90, 262],
  [110, 262],
  [200, 120],
  [200, 45],
  [130, 40],
  [115, -262],
  [-150, -262],
  [-165, 120],
] as const;

const scene = levelScene('停一下，帮圣诞老人擦擦前挡风玻璃', {
  night: picture('night', { y: -40 }),
  reindeer: picture({ dizzy: 'reindeer', unmasked: 'reindeerUnmasked' }, { x: -143, y: -95, life: 'breathe' }),
  presents: picture('sack', { x: 178, y: -120, life: 'sway' }),
  santa: picture(
    {
      worried: 'santa',
      sneezing: 'santaSneezing',
      cheered: 'santaCheered',
      glad: 'santaGlad',
    },
    { x: 30, y: 0, life: 'breathe', outline: SANTA, exact: true },
    {
      snow: picture('snow', { x: -16, y: 14 }),
      clumps: [
        picture('clump', { x: -88, y: 30 }),
        picture('clump', { x: 56, y: -2 }),
        picture('clump', { x: -48, y: -4 }),
        picture('clump', { x: 18, y: 32 }),
        picture('clump', { x: -66, y: 16 }),
        picture('clump', { x: 34, y: 14 }),
      ],
      glasses: area({ x: -16, y: 14, width: 220, height: 116 }),
    },
  ),
  windscreen: picture('windscreen', { x: 15, y: -178 }),
  sleigh: picture('sleigh', { y: -300 }),
  // Santa's coat in the empty frame, which the sleigh's box covers.
  opening: area({ x: 15, y: -173, width: 250, height: 138 }),
  wiper: picture('wiper', { x: 17, y: -165 }),
  sparkles: picture('sparkles', { x: -150, y: 130, active: false, life: 'flicker' }),
  remark: picture({ none: null, beard: 'beard', blind: 'blind', brighter: 'brighter' }, { x: -90, y: 225 }),
  clear: picture('clear', { x: -100, y: 305, active: false }),
  standIn: picture('standIn', { x: -95, y: -222, active: false }),
});

/** The units that a finger must rub in the windscreen's frame to tickle. */
const TICKLE = 30;

/**
 * "Stop, and wipe Santa's windscreen." Rub the snow off his glasses, with the finger or the wiper. The sleigh's frame
 * is empty: whoever rubs there tickles his beard. With clear glasses he sees whom he has harnessed.
 */
export class LevelSorn17_217 extends SornLevel.on(scene) {
  openTouch() {
    const { reindeer, presents, santa, snow, clumps, glasses, opening, wiper, sleigh } = this;
    const { sparkles, remark, clear, standIn } = this;
    const sneeze = () => {
      this.react(santa, 'sneezing');
      this.react(remark, 'blind');
      presents.runIfIdle(bob(1, 90));
    };
    const tickle = () => {
      this.react(santa, 'cheered');
      this.react(remark, 'beard');
      presents.runIfIdle(bob(2, 60));
    };
    this.decoy([santa, glasses, opening], 'tap', sneeze);
    this.touch(sleigh, { on: 'lift', silent: true }, sneeze);
    this.touch(opening, 'move', ({ way }) => lengthOf(way) >= TICKLE && tickle());
    // Its antlers slip.
    this.touch(reindeer, { silent: true }, () => this.react(reindeer, 'unmasked'));
    this.touch(presents, { silent: true }, () => presents.runIfIdle(bob(1, 40)));

    // The clumps go one by one, so that the glasses don't look clean before they are.
    const wipe = (share: number) => {
      santa.picture = 'cheered';
      this.react(remark, 'brighter');
      for (const clump of clumps.slice(0, Math.ceil(share * clumps.length))) clump.active = false;
    };
    const see = () => {
      this.right({ x: santa.x, y: -220 }, 2.9);
      this.sendHome(wiper);
      santa.picture = 'glad';
      sparkles.active = true;
      clear.active = true;
      reindeer.run('unmasked', bob(), wait(0.6), bob(2, 30));
      standIn.run(wait(1.2), show());
    };
    this.rubAway(snow, { where: glasses, progress: wipe }, see);
    // The wiper has had no glass to wipe until now.
    this.drag(wiper, {
      picked: () => {
        wiper.z = 1;
      },
      tap: (touch) => {
        this.wrong(touch, 'click');
        offer(wiper);
        sneeze();
      },
      miss: 'home',
      missed: () => !meet(wiper, glasses) && tickle(),
    });
    this.rubAway(snow, { tool: wiper, progress: wipe }, see);
  }
}
