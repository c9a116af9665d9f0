import {
  area,
  bob,
  distance,
  hopTo,
  KaLevel,
  levelScene,
  line,
  moveBy,
  picture,
  set,
  show,
  stretch,
  wait,
  wobble,
} from '#kit';

/** The tip of the cat's rod, from the middle of the cat's picture. */
const ROD_TIP = { x: 132, y: -35 };
/** Where the hook hangs in the river. */
const HOOK = { x: 132, y: -232 };
/** Below this a fish is in the river, however near the cat. */
const SHORE = -220;

const swimmer = (x: number, y: number) =>
  picture({ swimming: 'fish', teasing: 'fishTeasing', begging: 'fishBegging' }, { x, y, life: 'float' });

const scene = levelScene('小猫想要一条鱼，帮帮它', {
  river: picture('river', { y: -40 }),
  swimmers: [swimmer(-130, -290), swimmer(150, -285), swimmer(15, -385)],
  angler: picture(
    { bored: 'cat', splashed: 'catSplashed', inLove: 'catInLove' },
    { x: -100, y: -49, life: 'breathe' },
    {
      fishingLine: line(ROD_TIP, HOOK, { thickness: 3 }),
      hook: picture('hook', HOOK),
      cat: area({ x: -25, y: -21, width: 230, height: 250, emptyCorners: { lowerRight: [60, 200] } }),
    },
  ),
  fishBowl: picture('fishBowl', { x: 35, y: -130, active: false }),
  strayFish: picture({ stranded: 'fish', happy: 'fishHappy' }, { x: 148, y: 16, rotation: -80, life: 'sway' }),
  flowerBed: picture('flowerBed', { x: 143, y: -6 }),
  splash: picture('splash', { x: -130, y: 30, active: false }),
  slippery: picture('slippery', { x: -70, y: 130, active: false }),
  meToo: picture('meToo', { x: 10, y: -243, active: false, life: 'float' }),
  pet: picture('pet', { x: -70, y: 130, active: false }),
});

/**
 * "The cat would like a fish. Help it." Bring it the fish that has landed head first among the flowers: those in the
 * river dodge, and laugh at the hook.
 */
export class LevelKa9_93 extends KaLevel.on(scene) {
  openTouch() {
    const { swimmers, angler, fishingLine, hook, cat, fishBowl, strayFish, splash, slippery, pet, meToo } = this;
    this.decoy(cat, () => angler.runIfIdle(wobble(1, 3)));
    const dodge = (fish: (typeof swimmers)[number]) => {
      if (!fish.busy) fish.run(moveBy({ x: -50 }, 0.5), moveBy({ x: 50 }, 0.5));
      this.react(fish, 'teasing', 1);
      this.react(angler, 'splashed', 1);
      this.showBriefly(splash, 1);
      this.showBriefly(slippery, 1.6);
    };
    for (const fish of swimmers)
      this.touch(fish, { when: () => !fish.busy }, (touch) => {
        this.wrong(touch);
        dodge(fish);
      });
    this.drag(hook, {
      miss: 'home',
      moved: () => stretch(fishingLine, ROD_TIP, hook),
      // The nearest fish laughs at the hook, wherever in the river it is dropped.
      missed: () => {
        const [nearest] = [...swimmers].sort((a, b) => distance(a, hook) - distance(b, hook));
        if (nearest) dodge(nearest);
        stretch(fishingLine, ROD_TIP, HOOK);
      },
    });
    this.drag(strayFish, {
      to: cat,
      fits: () => strayFish.y > SHORE,
      hit: (touch) => {
        this.right(touch, 2.2);
        angler.picture = 'inLove';
        for (const thing of [fishingLine, hook]) thing.active = false;
        fishBowl.active = true;
        pet.active = true;
        strayFish.run('happy', set({ rotation: 0 }), hopTo({ x: fishBowl.x, y: fishBowl.y - 12 }, 0.5, { height: 90 }));
        // Now the others come of their own accord.
        for (const fish of swimmers) fish.run(wait(0.8), 'begging', bob(3, 40));
        meToo.run(wait(0.8), show());
      },
    });
  }
}
