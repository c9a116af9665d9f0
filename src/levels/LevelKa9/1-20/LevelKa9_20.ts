/*
 * Runs a level in which two stranded animals are dragged onto a whale. Their picture names record
 * the progress: a drop accepts a castaway that is still 'stranded' and makes it 'safe', and the
 * drop that leaves both 'safe' wins. The ending is a set of separate runs, one for each actor,
 * which keep in step only through their waiting times.
 */
import {
  area,
  bob,
  fadeTo,
  KaLevel,
  levelScene,
  meet,
  moveBy,
  moveTo,
  picture,
  set,
  show,
  squash,
  together,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('涨潮了，快救救大家！', {
  sea: picture('sea', { y: -40 }),

  whale: picture(
    { asleep: 'role_2', cross: 'whaleCross', awake: 'whaleAwake', sneezing: 'whaleSneezing' },
    { x: -5, y: 10 },
  ),
  spout: picture('spout', { x: -22, y: 190, active: false, life: 'shiver' }),
  snore: picture('snore', { x: -185, y: 75, life: 'float' }),
  catsSeat: area({ x: -118, y: 128, width: 10, height: 10 }),
  pigsSeat: area({ x: 80, y: 126, width: 10, height: 10 }),
  paperBoat: picture('paperBoat', { x: -12, y: -215, life: 'float' }),
  cat: picture({ stranded: 'role_1', safe: 'catSafe' }, { x: -165, y: -295, life: 'shiver' }),
  pig: picture({ stranded: 'role_3', safe: 'pigSafe', thrilled: 'pigThrilled' }, { x: 158, y: -297, life: 'shiver' }),
  remark: picture({ none: null, paper: 'paper', whale: 'call', nostril: 'nostril' }, { x: 40, y: -98 }),
});

/**
 * "The tide is rising. Save everybody!" Seat the cat and the pig on the reef, which is a sleeping whale. The boat is of
 * paper. Then it sneezes: they sit on its nostril.
 */
export class LevelKa9_20 extends KaLevel.on(scene) {
  openTouch() {
    const { spout, whale, snore, catsSeat, pigsSeat, paperBoat, cat, pig, remark } = this;
    // The last step undoes the first, 40 down and 40 up, so the boat ends where it began, after
    // 0.4 + 0.6 + 0.3 = 1.3 seconds. Both a touch and a castaway dropped on the boat lead here.
    const capsize = () => {
      this.react(remark, 'paper');
      paperBoat.runIfIdle(
        together(turnTo(70, 0.4), moveBy({ y: -40 }, 0.4), fadeTo(60, 0.4)),
        wait(0.6),
        together(turnTo(0, 0.3), moveBy({ y: 40 }, 0.3), fadeTo(255, 0.3)),
      );
    };
    this.touch(paperBoat, capsize);
    this.decoy(whale, () => this.react(whale, 'cross', 0.7));
    this.drag([cat, pig], {
      to: whale,
      alone: true,
      fits: ({ picture }) => picture === 'stranded',
      missed: (_touch, castaway) => meet(castaway, paperBoat) && capsize(),
      hit: (touch, castaway) => {
        castaway.picture = 'safe';
        castaway.life = 'breathe';
        // The seat must become the start position before sendHome, or the castaway would go back
        // to its rock.
        castaway.startPos = (castaway === cat ? catsSeat : pigsSeat).position;
        this.sendHome(castaway);
        if (cat.picture !== 'safe' || pig.picture !== 'safe') return;
        this.right(touch, 2.6);
        snore.active = false;
        // The sneeze comes after wait(1.2) here and for the spout and the boat, but after bob()
        // and wait(0.6) for the whale and its riders. Change one of these times and the others
        // must follow.
        remark.run('whale', wait(1.2), 'nostril', moveBy({ y: -70 }, 0.15));
        // They sit on both sides of its nose.
        whale.run('awake', bob(), wait(0.6), 'sneezing', moveTo({ x: -5, y: -60 }, 0.15), squash());
        spout.run(show(), wait(1.2), set({ z: 1 }), moveTo({ x: -22, y: 115 }, 0.15));
        // The jet's two arms end about 98 to either side of its middle at x -22, near -120 and 76,
        // so the cat at -112 and the pig at 78 ride on their tips.
        cat.run(bob(), wait(0.6), set({ z: 1 }), moveTo({ x: -112, y: 255 }, 0.2), bob(2, 14));
        pig.run(bob(), wait(0.6), set({ z: 1 }), 'thrilled', moveTo({ x: 78, y: 255 }, 0.2), bob(2, 14));
        paperBoat.run(wait(1.2), moveTo({ y: -275 }, 0.2));
      },
    });
  }
}
