import { area, hopTo, layer, levelScene, moveTo, type Node, picture, SornLevel, type Touch, turnTo } from '#kit';

const scene = levelScene('把鸡蛋砸碎', {
  kitchen: picture('kitchen', { y: -20 }),
  things: layer({
    brick: picture('brick', { x: 130, y: -290 }),
    egg: picture(
      { smug: 'egg1', laughing: 'eggLaughing', hatched: 'egg2' },
      { x: -80, y: 130 },
      { shell: area({ width: 110, height: 150 }) },
    ),
  }),
});

/** "Smash the egg." Drag the brick to the egg, and a chick hatches: an egg that is thrown at the brick only laughs. */
export class LevelSorn17_244 extends SornLevel.on(scene) {
  openTouch() {
    const { brick, egg, shell } = this;
    const bringToFront = (_: Touch, thing: Node) => {
      thing.index = 1;
    };
    const hatch = () => {
      egg.picture = 'hatched';
    };
    const oneAtATime = { oneFinger: true, afterWin: false, tap: 'drop', picked: bringToFront } as const;

    this.drag(egg, {
      ...oneAtATime,
      miss: (touch) => {
        this.wrong(touch, 'click');
        this.flash(egg, { picture: 'laughing' }, 0.6);
      },
    });
    this.drag(brick, {
      ...oneAtATime,
      to: shell,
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
          hatch,
          hopTo({ x: x + 200, y: -290 }, 0.3, { height: 40, hops: 1 }),
        );
      },
    });
  }
}
