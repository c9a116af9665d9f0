import { area, bob, lengthOf, levelScene, middleOf, picture, SornLevel } from '#kit';

const scene = levelScene('停一下，帮圣诞老人擦擦前挡风玻璃', {
  night: picture('night', { y: -40 }),
  reindeer: picture({ dizzy: 'reindeer', unmasked: 'reindeerUnmasked' }, { x: -165, y: -95, life: 'breathe' }),
  presents: picture('sack', { x: 178, y: -120, life: 'sway' }),
  santa: picture(
    {
      worried: 'santa',
      sneezing: 'santaSneezing',
      cheered: 'santaCheered',
      glad: 'santaGlad',
    },
    { x: 30, y: 0, life: 'breathe' },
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
      glasses: area({ x: -16, y: 14, width: 270, height: 140 }),
    },
  ),
  windscreen: picture('windscreen', { x: 15, y: -178 }),
  // The part of the frame that the sleigh's box leaves free.
  opening: area({ x: 15, y: -142, width: 230, height: 76 }),
  wiper: picture('wiper', { x: 17, y: -165 }),
  sleigh: picture('sleigh', { y: -300 }),
  sparkles: picture('sparkles', { x: -150, y: 130, active: false, life: 'flicker' }),
  beard: picture('beard', { x: -90, y: 225, active: false }),
  blind: picture('blind', { x: -90, y: 225, active: false }),
  clear: picture('clear', { x: -100, y: 305, active: false }),
  standIn: picture('standIn', { x: -128, y: -222, active: false }),
});

/** How fast the snow goes: in some thirty steps of the finger. */
const WEAR = { by: 6, until: 75 };
/** The units that a finger must rub in the windscreen's frame to tickle. */
const TICKLE = 30;

/**
 * "Stop, and wipe Santa's windscreen." Rub the snow off his glasses, or put the wiper to them. The sleigh's frame is
 * empty: whoever rubs there tickles his beard. With clear glasses he sees whom he has harnessed.
 */
export class LevelSorn17_217 extends SornLevel.on(scene) {
  openTouch() {
    const { reindeer, presents, santa, snow, clumps, glasses, sleigh, sparkles, clear, standIn } = this;
    const { opening, blind, beard, wiper } = this;
    const sneeze = () => {
      this.react(santa, 'sneezing');
      this.showBriefly(blind);
      presents.run(bob(1, 90));
    };
    // The clumps go one by one, so that the glasses don't look clean before they are.
    const wipe = (share: number) => {
      santa.picture = 'cheered';
      for (const clump of clumps.slice(0, Math.ceil(share * clumps.length))) clump.active = false;
    };

    const tickle = () => {
      blind.active = false;
      this.react(santa, 'cheered');
      this.showBriefly(beard);
      presents.runIfIdle(bob(2, 60));
    };

    this.decoy([santa, glasses, opening], 'tap', sneeze);
    this.touch(opening, { on: 'move', when: () => !beard.active }, ({ way }) => {
      if (lengthOf(way) < TICKLE) return;
      tickle();
    });
    this.touch(sleigh, { on: 'lift', silent: true }, sneeze);
    const see = () => {
      this.right({ x: santa.x, y: -220 }, 2.9);
      santa.picture = 'glad';
      reindeer.picture = 'unmasked';
      reindeer.run(bob());
      sparkles.active = true;
      clear.active = true;
      this.after(1.2, () => {
        standIn.active = true;
        reindeer.run(bob(2, 30));
      });
    };
    this.rubAway(snow, { where: glasses, ...WEAR, progress: wipe }, see);
    // The wiper has had no glass to wipe until now.
    this.drag(wiper, {
      picked: () => {
        wiper.z = 1;
      },
      to: glasses,
      by: () => middleOf(wiper, 0.5),
      hit: () => {
        snow.active = false;
        wipe(1);
        this.put(wiper, wiper.startPos, 0.5);
        see();
      },
      miss: 'home',
      missed: tickle,
    });
  }
}
