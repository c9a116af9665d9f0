import {
  area,
  bob,
  hopTo,
  KaLevel,
  levelScene,
  middleOf,
  moveBy,
  type Node,
  picture,
  scaleTo,
  together,
  wobble,
} from '#kit';

const scene = levelScene('怎样让小明变得更萌？', {
  garden: picture('garden', { y: -40 }),
  ming: picture(
    {
      bored: 'role',
      gaming: 'mingGaming',
      toothache: 'mingToothache',
      rich: 'mingRich',
      cute: 'mingCute',
      robbed: 'mingRobbed',
    },
    { y: 12, life: 'breathe' },
    { crown: area({ y: 250, width: 220, height: 280 }), body: area({ y: -70, width: 130, height: 400 }) },
  ),
  sparkles: picture('sparkles', { x: 160, y: 220, active: false, life: 'flicker' }),
  game: picture('game', { x: -62, y: -322 }),
  lollipop: picture('sugar', { x: 55, y: -320 }),
  money: picture('money', { x: 170, y: -330 }),
  rabbit: picture({ hungry: 'rabbit', munching: 'rabbitMunching' }, { x: 205, y: -215, life: 'breathe' }),
  yummy: picture('yummy', { x: -150, y: 305, active: false }),
  sprout: picture('grass', { x: -188, y: -360, life: 'sway' }),
});

/**
 * "How does Xiao Ming get cuter?" Put the sprout on his head: grass (艹) on top of Ming (明) spells cute (萌), until the
 * rabbit has eaten it.
 */
export class LevelKa9_35 extends KaLevel.on(scene) {
  openTouch() {
    const { ming, crown, body, sparkles, game, lollipop, money, rabbit, yummy, sprout } = this;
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
      // The sprout finds its place by itself, wherever on him it is dropped.
      by: () => middleOf(sprout, 0.3),
      to: [crown, body],
      orBring: ming,
      hit: (touch) => {
        this.right(touch, 2.8);
        this.put(sprout, crown);
        sprout.run(wobble(4, 14));
        ming.picture = 'cute';
        sparkles.active = true;
        // It was the freshest grass in the garden.
        this.after(1.2, () =>
          rabbit.run(together(hopTo({ x: 0, y: 272 }, 0.5, { height: 60 }), scaleTo(1.35, 0.5)), () => {
            rabbit.picture = 'munching';
            sprout.active = false;
            sparkles.active = false;
            ming.picture = 'robbed';
            ming.run(moveBy({ y: -60 }, 0.1));
            yummy.active = true;
          }),
        );
      },
    });
  }
}
