import { area, bob, KaLevel, levelScene, type Node, picture, show, wait, wobble } from '#kit';

/** Where the middle of the sprout is when it stands on his head, in units above his own. */
const HEAD = 279;

const scene = levelScene('怎样让小明变得更萌？', {
  garden: picture('garden', { y: -40 }),
  ming: picture(
    {
      bored: 'role',
      gaming: 'mingGaming',
      toothache: 'mingToothache',
      rich: 'mingRich',
      cute: 'mingCute',
    },
    { y: 12, life: 'breathe' },
    // As wide as his legs: the sprout is wide enough to reach it from his arms and ears.
    { figure: area({ y: 4, width: 110, height: 528 }) },
  ),
  sparkles: picture('sparkles', { x: 160, y: 220, active: false, life: 'flicker' }),
  game: picture('game', { x: -62, y: -322 }),
  lollipop: picture('sugar', { x: 55, y: -320 }),
  money: picture('money', { x: 170, y: -330 }),
  rabbit: picture({ plain: 'rabbit', cute: 'rabbitCute' }, { x: 200, y: -215, life: 'breathe' }),
  meToo: picture('meToo', { x: 165, y: -55, active: false }),
  sprout: picture('grass', { x: -183, y: -303, life: 'sway' }),
});

/**
 * "How does Xiao Ming get cuter?" Put the sprout on his head: grass (艹) on top of Ming (明) spells cute (萌). The rabbit
 * wants a sprout too.
 */
export class LevelKa9_35 extends KaLevel.on(scene) {
  openTouch() {
    const { ming, figure, sparkles, game, lollipop, money, rabbit, meToo, sprout } = this;
    const tempt = (thing: Node, look: typeof ming.picture) =>
      this.decoy(thing, () => {
        this.react(ming, look);
        thing.runIfIdle(bob(1, 40));
      });
    tempt(game, 'gaming');
    tempt(lollipop, 'toothache');
    tempt(money, 'rich');
    this.touch(rabbit, () => rabbit.runIfIdle(bob(1, 30)));
    this.touch(ming, () => ming.runIfIdle(wobble(2, 4)));
    this.drag(sprout, {
      to: figure,
      orBring: ming,
      hit: (touch) => {
        this.right(touch, 2.8);
        // The sprout finds its place by itself, wherever on him it is dropped.
        this.put(sprout, { x: ming.x, y: ming.y + HEAD });
        sprout.run(wobble(4, 14));
        ming.picture = 'cute';
        sparkles.active = true;
        rabbit.run(wait(1.2), 'cute', bob(2, 40));
        meToo.run(wait(1.2), show());
      },
    });
  }
}
