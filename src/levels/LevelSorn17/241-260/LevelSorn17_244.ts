import {
  area,
  hopTo,
  layer,
  levelScene,
  meet,
  moveTo,
  type Node,
  picture,
  SornLevel,
  type Touch,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('这颗鸡蛋硬得很，把它砸碎', {
  kitchen: picture('kitchen', { y: -40 }),
  things: layer({
    brick: picture('brick', { x: 145, y: -360 }),
    egg: picture(
      { smug: 'egg1', laughing: 'eggLaughing', worried: 'eggWorried', doomed: 'eggDoomed', hatched: 'egg2' },
      { x: -70, y: -78, life: 'breathe' },
      {
        // Reaches above the egg, for those who let the brick fall on it.
        target: area({ y: 70, width: 220, height: 400 }),
        outrage: picture('outrage', { x: 105, y: 225, active: false, life: 'float' }),
        dare: picture('dare', { x: 90, y: 195, life: 'float' }),
        tickles: picture('tickles', { x: 100, y: 195, active: false, life: 'shiver' }),
      },
    ),
  }),
  hammer: picture({ whole: 'hammer', squashed: 'hammerSquashed' }, { x: -150, y: -345 }),
  squeak: picture('squeak', { x: 75, y: 40, active: false }),
  toy: picture('toy', { x: 105, y: 165, active: false }),
  bang: picture('bang', { active: false }),
});

/**
 * "This egg is tough. Smash it." Drag the brick onto it, and a chick hatches: pokes and throws only tickle the egg. The
 * hammer is a toy, and squeaks.
 */
export class LevelSorn17_244 extends SornLevel.on(scene) {
  openTouch() {
    const { brick, egg, target, outrage, dare, tickles, hammer, squeak, toy, bang } = this;
    const bringToFront = (_: Touch, thing: Node) => {
      thing.index = 1;
    };
    const hatch = () => {
      egg.picture = 'hatched';
      outrage.active = true;
      this.put(bang, brick, 0);
      this.flash(bang, { active: true }, 0.2);
    };
    const smash = () => {
      hammer.active = false;
      const { x, y } = egg;
      egg.picture = 'doomed';
      dare.active = false;
      brick.run(
        moveTo({ x: x + 80, y: y + 60 }, 0.1),
        turnTo(28, 0.2),
        turnTo(0, 0.2),
        hatch,
        hopTo({ x: x > 0 ? x - 215 : x + 215, y: y - 110 }, 0.3, { height: 60 }),
      );
    };
    const carried = { oneFinger: true, tap: 'drop', picked: bringToFront, miss: 'wrong', missSound: 'click' } as const;

    const strike = () => {
      hammer.run(
        moveTo({ x: egg.x + 105, y: egg.y + 90 }, 0.15),
        turnTo(-50, 0.12),
        () => {
          hammer.picture = 'squashed';
          this.showBriefly(squeak, 0.9);
          this.react(egg, 'laughing');
          dare.active = false;
          this.showBriefly(toy);
        },
        wait(0.9),
        () => {
          hammer.picture = 'whole';
        },
        turnTo(0, 0.1),
        hopTo(hammer.startPos, 0.4, { height: 80 }),
      );
    };
    this.drag(hammer, {
      when: () => !hammer.busy,
      tap: () => {
        hammer.picture = 'squashed';
        hammer.run(wait(0.2), () => {
          hammer.picture = 'whole';
        });
      },
      miss: 'stay',
      missed: () => (meet(hammer, egg) ? strike() : this.sendHome(hammer)),
    });
    this.drag(egg, {
      ...carried,
      // Thrown at the brick, the egg cracks as well.
      to: brick,
      hit: () => {
        this.win(1.4);
        this.put(egg, egg.startPos, 0.15);
        this.after(0.15, smash);
      },
      missed: () => {
        this.react(egg, 'laughing');
        this.showBriefly(tickles);
      },
    });
    this.drag(brick, {
      ...carried,
      to: target,
      tap: () => this.react(egg, 'worried', 1),
      moved: () => {
        egg.picture = meet(brick, target) ? 'doomed' : 'worried';
      },
      missed: () => {
        brick.index = 0;
        egg.picture = 'smug';
      },
      hit: () => {
        this.win();
        smash();
      },
    });
    this.touch(brick, 'taken', () => {
      brick.index = 0;
      egg.picture = 'smug';
    });
  }
}
