import { area, bob, levelScene, moveTo, picture, SornLevel, shield, show, wait, wobble } from '#kit';

/** The cat with its rod, without the bank under that. */
const CAT = [
  [-234, 130],
  [-35, 130],
  [0, 85],
  [120, 174],
  [235, 174],
  [235, 125],
  [25, 0],
  [-20, -174],
  [-234, -174],
] as const;

const scene = levelScene('小猫一条鱼也没钓到，怎么引鱼来？', {
  bank: picture('bank', { y: -40 }),
  water: picture('water', { y: -296 }),
  fishingLine: picture('fishingLine', { x: 190, y: -58 }, { hook: area({ x: -4, y: -235, width: 70, height: 100 }) }),
  cat: picture({ glum: 'cat', hungry: 'catHungry', glad: 'catGlad' }, { x: -8, y: 38, outline: CAT, exact: true }),
  fish: picture({ smug: 'fish', laughing: 'fishLaughing', inLove: 'fishInLove' }, { x: -140, y: -350, life: 'float' }),
  taunt: picture('taunt', { x: -70, y: -240, active: false }),
  apple: picture({ whole: 'apple2', cut: 'appleHalf' }, { x: 55, y: -60 }),
  otherHalf: picture('apple1', { x: 55, y: -60, active: false }),
  worm: picture({ woken: 'worm', shy: 'wormShy' }, { x: 78, y: -20, active: false, life: 'sway' }),
  lodger: picture('lodger', { x: 75, y: 62, active: false }),
  hearts: picture('hearts', { x: 130, y: -215, active: false, life: 'float' }),
  freeBait: picture('freeBait', { x: -30, y: 225, active: false }),
  appleSkin: area({ x: 55, y: -60, width: 200, height: 200 }),
});

/** How far the finger must travel to cut the apple, in units. */
const CUT = 80;

/**
 * "The cat has caught nothing. How can it lure the fish?" Slice the apple, and put the worm from inside on the hook.
 */
export class LevelSorn17_182 extends SornLevel.on(scene) {
  openTouch() {
    const { water, fishingLine, cat, fish, taunt, hook, apple, otherHalf, worm, lodger, hearts, freeBait, appleSkin } =
      this;
    this.decoy(cat, 'tap', () => this.react(cat, 'hungry'));
    this.decoy([water, fishingLine, fish], 'tap', () => {
      this.react(fish, 'laughing');
      fish.run(wobble(3, 14));
      this.showBriefly(taunt);
    });
    const cutOpen = () => {
      appleSkin.active = false;
      lodger.active = false;
      apple.picture = 'cut';
      otherHalf.x = apple.x + 50;
      otherHalf.active = true;
      worm.active = true;
    };
    // Its halves lie before the cat, and keep the touches from it.
    for (const half of [apple, otherHalf]) shield(half);
    this.swipe(appleSkin, 'any', CUT, cutOpen);
    this.touch(appleSkin, 'move', () => apple.runIfIdle(wobble(2, 5)));
    this.decoy(appleSkin, { on: 'tap', when: () => appleSkin.active }, () => {
      apple.runIfIdle(bob(2, 12));
      this.showBriefly(lodger);
    });
    this.drag(worm, {
      to: hook,
      missed: () => this.react(fish, 'laughing'),
      hit: () => {
        this.put(worm, hook, 0.1);
        this.right(hook, 2.2);
        worm.picture = 'shy';
        fish.run('inLove', moveTo({ x: 61, y: -300 }, 0.3));
        hearts.run(wait(0.3), show());
        freeBait.run(wait(0.3), show());
        cat.run(wait(0.3), 'glad', bob(1, 12));
      },
    });
  }
}
