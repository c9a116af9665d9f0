import {
  area,
  counter,
  hopTo,
  KaLevel,
  lengthOf,
  levelScene,
  meet,
  picture,
  scaleTo,
  together,
  turnBy,
  wobble,
} from '#kit';

const scene = levelScene('羊毛剪完了，小羊身上还剩几根毛？', {
  farm: picture('farm', { y: 75 }),
  farmer: picture(
    { proud: 'role', puzzled: 'farmerPuzzled', sorry: 'farmerSorry' },
    { x: 62, y: 212, life: 'breathe' },
  ),
  sheep: picture(
    {
      snug: 'sheep_1',
      blushing: 'sheepBlushing',
      offended: 'sheepOffended',
      counted: 'sheepCounted',
      sneezing: 'sheepSneezes',
    },
    { x: -50, y: -35, springy: false },
  ),
  flank: area({ x: 15, y: -70, width: 160, height: 110 }),
  fleece: picture(
    { pinned: 'sheep_2', open: 'fleeceOpen' },
    { x: 28, y: -55, life: 'breathe' },
    {
      lining: area({ width: 130, height: 100 }),
      pin: area({ x: -52, y: 20, width: 90, height: 90 }),
    },
  ),
  remark: picture('remark', { x: -105, y: 205, active: false }),
  alreadyShorn: picture('alreadyShorn', { x: -105, y: 325, active: false }),
  lostHair: picture('lostHair', { x: -165, y: 145, active: false }),
  sneeze: picture('sneeze', { x: -130, y: 205, active: false }),
  hairCount: counter(),
});

const HAIRS = 3;
/** Where the fleece lies in the grass once it is off. */
const HEAP = { x: 165, y: -145 };
/** Where the hair lands that the sheep loses when it sneezes. */
const FALLEN = { x: -205, y: -165 };

/**
 * "The shearing is done: how many hairs has the sheep left?" Answer 3: one on its head, and two under the shorn fleece
 * that it wears as a blanket. The fleece can be dragged off: the sheep blushes, and asks for the number. Counted, it
 * sneezes, and then there are two.
 */
export class LevelKa9_63 extends KaLevel.on(scene) {
  openTouch() {
    const { farmer, sheep, flank, fleece, lining, pin, remark, alreadyShorn, lostHair, sneeze, hairCount } = this;
    let uncovered = false;

    const takeOff = () => {
      uncovered = true;
      this.put(fleece, HEAP, 0.4);
      fleece.run(scaleTo(0.6, 0.4));
    };

    const bare = () => {
      takeOff();
      sheep.picture = 'blushing';
      sheep.life = 'shiver';
      alreadyShorn.active = false;
      this.showBriefly(remark);
    };
    this.drag(fleece, {
      when: () => !uncovered,
      drop: (touch) => {
        // The pin springs open, and nothing holds the fleece any longer.
        if (touch.over(pin) && lengthOf(touch.way) === 0) {
          fleece.picture = 'open';
          bare();
        } else if (meet(flank, lining)) fleece.runIfIdle(wobble(2, 4));
        else bare();
      },
    });
    this.touch(sheep, 'lift', () => this.react(sheep, 'offended', 1));
    const shrug = () => {
      this.react(farmer, 'sorry');
      this.showBriefly(alreadyShorn);
    };
    this.drag(farmer, { tap: shrug, miss: 'home', missed: shrug });
    this.answer(hairCount, HAIRS, {
      delay: 3,
      solved: () => {
        if (!uncovered) takeOff();
        sheep.picture = 'counted';
        farmer.picture = 'sorry';
        // Without its fleece it catches a cold, and the sum is wrong again.
        sheep.life = 'shiver';
        this.after(1.4, () => {
          sheep.picture = 'sneezing';
          sheep.run(wobble(2, 6));
          sneeze.active = true;
          lostHair.active = true;
          lostHair.run(together(hopTo(FALLEN, 0.7, { height: 60 }), turnBy(450, 0.7)));
        });
      },
      missed: () => {
        this.react(sheep, 'offended');
        this.react(farmer, 'puzzled');
        fleece.runIfIdle(wobble(2, 4));
      },
    });
  }
}
