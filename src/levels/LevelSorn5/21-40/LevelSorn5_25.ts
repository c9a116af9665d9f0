import { area, hide, label, levelScene, meet, picture, SornLevel, set, show, wait, wobble } from '#kit';

const scene = levelScene('颜料弹要炸了，快保住她的白裙子！', {
  garden: picture('garden', { y: -40 }),
  bench: picture('bench', { x: -135, y: -185 }),
  lady: picture(
    {
      scared: 'girl1',
      splashed: 'girl2',
      inHelmet: 'girlInHelmet',
      behindShield: 'girlBehindShield',
      glad: 'girlGlad',
    },
    { x: -125, y: -30, life: 'shiver' },
  ),
  bomb: picture(
    { burning: 'bomb1', cut: 'bomb2', tidied: 'bombTidied' },
    { x: 122, y: -70, life: 'breathe' },
    {
      countdown: label('8', { x: -86, y: 34, fontSize: 60 }),
      fuse: area({ x: 73, y: 115, width: 84, height: 78 }),
      belly: area({ y: -33, width: 194, height: 174 }),
    },
  ),
  remark: picture({ clingy: 'clingy', justPermed: 'justPermed' }, { x: 95, y: 175, active: false }),
  blast: picture({ small: 'fire1', large: 'fire2' }, { x: 92, y: -80, active: false, springy: false }),
  helmet: picture('helmet', { x: -165, y: -350 }),
  scissors: picture('scissor', { y: -350 }),
  shield: picture('shield', { x: 165, y: -350 }),
});

/** The seconds from a new fuse to the blast, and those that the blast lasts. */
const FUSE = 8;
const BLAST = 1;

/**
 * "The paint bomb is about to burst. Save her white dress!" Cut the fuse with the scissors: a helmet and a shield are
 * too small for a whole dress. To the bomb, the fuse was its new hairdo.
 */
export class LevelSorn5_25 extends SornLevel.on(scene) {
  openTouch() {
    const { bench, lady, bomb, countdown, fuse, belly, blast, helmet, scissors, shield, remark } = this;
    let secondsLeft = FUSE;
    let putOut = () => {};
    const lightFuse = () => {
      secondsLeft = FUSE;
      countdown.text = String(secondsLeft);
      putOut = this.every(1, () => {
        secondsLeft -= 1;
        countdown.text = String(secondsLeft);
        if (secondsLeft === 0) burst();
      });
    };
    const burst = () => {
      putOut();
      bomb.active = false;
      blast.active = true;
      lady.picture = 'splashed';
      this.after(BLAST, () => {
        bomb.active = true;
        blast.active = false;
        lady.picture = 'scared';
        lightFuse();
      });
    };

    blast.flip(['small', 'large'], { fps: 10, times: Infinity });
    lightFuse();
    this.decoy([lady, bomb, bench], 'tap', (_touch, thing) => thing.runIfIdle(wobble()));
    // It can't be carried off either: it is fond of her dress.
    this.touch(bomb, { on: 'lift', silent: true }, () => this.showBriefly(remark));
    this.drag([helmet, shield], {
      missed: (_touch, thing) => {
        if (!bomb.active || !meet(thing, lady)) return;
        this.react(lady, thing === helmet ? 'inHelmet' : 'behindShield');
        this.flash(thing, { opacity: 0 });
      },
    });
    this.drag(scissors, {
      to: [fuse, belly],
      fits: () => bomb.active,
      hit: () => {
        putOut();
        this.right(bomb, 2.6);
        this.sendHome(scissors);
        lady.run('glad', set({ life: 'breathe' }));
        bomb.run('cut', wobble(2), wait(0.6), 'tidied', wobble(2));
        countdown.run(wait(0.8), hide());
        remark.run('justPermed', wait(0.8), show());
      },
    });
  }
}
