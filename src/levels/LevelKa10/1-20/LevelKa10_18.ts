import { area, bob, hopTo, KaLevel, levelScene, picture, scaleTo, show, together, turnTo, wait, wobble } from '#kit';

const scene = levelScene('游戏女侠吃素却不吃植物，她最爱吃什么？', {
  shop: picture('shop', { y: -40 }),
  hero: picture(
    { hungry: 'hero', sick: 'heroSick', onFire: 'heroOnFire', fed: 'heroFed' },
    { x: -110, y: 0, life: 'breathe' },
  ),
  lives: picture({ low: 'livesLow', full: 'livesFull' }, { x: -125, y: 235, life: 'float' }),
  mushroom: picture({ whole: 'mushroom', bitten: 'mushroomBitten' }, { x: 158, y: 25, rotation: 8 }),
  crate: picture('crate', { x: 145, y: -155 }),
  keeper: picture(
    { shaded: 'keeper', hot: 'keeperHot', nibbling: 'keeperNibbling' },
    { x: 130, y: -42, life: 'breathe' },
  ),
  belowParasol: area({ x: 115, y: -44, width: 80, height: 152 }),
  potion: picture('potion', { x: 22, y: -165, life: 'breathe' }),
  spicy: picture('spicy', { x: 75, y: 178, active: false }),
  tastier: picture('tastier', { x: 142, y: -154, active: false }),
  stall: picture('stall', { y: -378 }),
  vegetables: [
    picture('vegetables_1', { x: -175, y: -268, life: 'breathe' }),
    picture('vegetables_2', { x: -58, y: -270 }),
    picture('vegetables_3', { x: 58, y: -268, life: 'breathe' }),
    picture('vegetables_4', { x: 175, y: -270 }),
  ],
});

/**
 * "The game's heroine eats neither meat nor plants. What is her favourite food?" The rabbit's parasol: a mushroom is no
 * plant. The rabbit then takes the broccoli. The potion that would fill up her lives is chilli sauce, so it is a plant
 * too.
 */
export class LevelKa10_18 extends KaLevel.on(scene) {
  openTouch() {
    const { hero, lives, mushroom, keeper, belowParasol, vegetables, potion, spicy, tastier } = this;
    const broccoli = vegetables[0]!;
    this.decoy(vegetables, (_touch, vegetable) => {
      vegetable.runIfIdle(bob(1, 40));
      this.react(hero, 'sick');
    });
    this.drag(potion, {
      miss: 'home',
      missed: () => {
        this.react(hero, 'onFire', 2.2);
        this.showBriefly(spicy, 2.2);
        lives.runIfIdle(wobble(3));
      },
    });
    this.touch(mushroom, (touch) => {
      this.right(touch, 2.9);
      hero.picture = 'fed';
      lives.picture = 'full';
      const toHer = together(hopTo({ x: 40, y: 125 }, 0.5, { height: 120 }), scaleTo(1.1, 0.5), turnTo(15, 0.5));
      mushroom.run(toHer, wait(0.1), 'bitten');
      // The rabbit helps itself to another parasol.
      const toRabbit = together(hopTo({ x: 166, y: 8 }, 0.5, { height: 90 }), turnTo(-18, 0.5));
      keeper.z = 1;
      broccoli.run(wait(0.6), toRabbit);
      keeper.run('hot', wait(1.1), 'shaded', wait(0.6), 'nibbling');
      tastier.run(wait(1.7), show());
    });
    this.touch([hero, lives], () => lives.runIfIdle(wobble()));
    // The rabbit hides under its parasol.
    this.touch(belowParasol, () => {
      this.react(keeper, 'hot', 1);
      keeper.runIfIdle(wobble());
      mushroom.runIfIdle(wobble(2, 5));
    });
  }
}
