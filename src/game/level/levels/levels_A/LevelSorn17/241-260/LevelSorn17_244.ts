import { area, hopTo, layer, levelScene, moveTo, type Node, picture, SornLevel, type Touch, turnTo } from '#kit';

const scene = levelScene('把鸡蛋砸碎', {
  kitchen: picture('kitchen', { y: -20 }),
  things: layer({
    brick: picture('brick', { x: 130, y: -290 }),
    egg: picture(['egg1', 'unhurt', 'egg2'], { x: -80, y: 130 }, { checkNode: area({ width: 110, height: 150 }) }),
  }),
});

/** Bring the brick to the egg; an egg thrown at a brick only laughs. */
export class LevelSorn17_244 extends SornLevel.on(scene) {
  openTouch() {
    const { brick, egg, checkNode } = this;
    const options = {
      oneFinger: true,
      afterWin: false,
      tap: 'drop',
      picked: (_: Touch, thing: Node) => {
        thing.index = 1;
      },
    } as const;

    this.drag<Node>(egg, {
      ...options,
      miss: (touch) => {
        this.wrong(touch, 'click');
        this.flash(egg, { picture: 'unhurt' }, 0.6);
      },
    });
    this.drag<Node>(brick, {
      ...options,
      to: checkNode,
      miss: (touch) => {
        this.wrong(touch, 'click');
        brick.index = 0;
      },
      hit: () => {
        this.win();
        const { x, y } = egg;
        brick.run(
          moveTo({ x: x + 80, y: y + 60 }, 0.1),
          turnTo(28, 0.2),
          turnTo(0, 0.2),
          () => {
            egg.picture = 'egg2';
          },
          hopTo({ x: x + 200, y: -290 }, 0.3, { height: 40, hops: 1 }),
        );
      },
    });
  }
}
