import { bob, levelScene, meet, moveTo, picture, SornLevel, scaleTo, set, show, squash, wait, wobble } from '#kit';

const scene = levelScene(
  { laoWang: '老王', thirsty: '口渴了，想喝水' },
  {
    village: picture('village', { y: -40 }),
    man: picture(
      { calm: 'man', denying: 'manDenying', amazed: 'manAmazed', drinking: 'manDrinking' },
      { x: -130, y: -20, life: 'breathe' },
    ),
    woman: picture({ calm: 'girl1', sheltering: 'girl2', amazed: 'girlAmazed' }, { x: 115, y: -25, life: 'breathe' }),
    car: picture('car', { x: -122, y: -360 }),
    bench: picture('bench', { x: 130, y: -378 }),
    water: picture({ full: 'water', empty: 'waterEmpty' }, { x: 130, y: -292, springy: false }),
    carReply: picture('carReply', { x: -100, y: -255, active: false }),
    burp: picture('burp', { x: 165, y: 190, active: false }),
    wangToo: picture('wangToo', { x: -122, y: -62, active: false }),
    denial: picture('bubble', { x: -55, y: 225, active: false }),
  },
);

/** Where the name comes down to drink, above the heads of the two villagers, and where it holds the glass. */
const STAGE = { x: -45, y: 262 };
const AT_HIS_LIPS = { x: 107, y: 284 };

/** The colour of the name when it is full of water. */
const WATER = 0x2196f3;

/**
 * "Lao Wang is thirsty and wants water." Take the water to his name in the question, or the name to the water: the man
 * in the picture is a Li.
 */
export class LevelSorn5_17 extends SornLevel.on(scene) {
  openTouch() {
    const { laoWang, man, woman, car, bench, water, carReply, denial, burp, wangToo } = this;
    const deny = () => {
      this.react(man, 'denying');
      if (!denial.active) this.showBriefly(denial);
    };
    const honk = () => {
      car.runIfIdle(wobble(2, 3));
      this.showBriefly(carReply);
    };
    this.decoy(bench);
    this.decoy(woman, () => woman.runIfIdle(wobble(1, 3)));
    this.decoy(car, honk);
    this.decoy(man, deny);
    this.drag(water, {
      to: laoWang,
      orBring: laoWang,
      from: [man, woman],
      hit: () => {
        this.right(laoWang, 2.8);
        // The name swells, and turns as blue as the water.
        laoWang.run(
          set({ z: 1, scale: 2.4 }),
          moveTo(STAGE, 0.3),
          wait(0.2),
          set({ tint: WATER }),
          scaleTo(3, 0.4),
          squash(),
        );
        this.put(water, AT_HIS_LIPS);
        water.run(set({ rotation: -50 }), wait(0.5), 'empty');
        burp.run(wait(1.2), show());
        woman.picture = 'amazed';
        man.run('amazed', wait(1.7), 'drinking', bob(2));
        wangToo.run(wait(1.7), show());
      },
      missed: () => {
        if (meet(water, man)) deny();
        else if (meet(water, woman)) woman.picture = 'sheltering';
        else if (meet(water, car)) honk();
      },
    });
  }
}
