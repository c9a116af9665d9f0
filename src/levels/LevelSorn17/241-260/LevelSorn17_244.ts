import {
  area,
  hide,
  hopTo,
  layer,
  levelScene,
  meet,
  moveTo,
  type Node,
  on,
  picture,
  SornLevel,
  show,
  type Touch,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('这个鸡蛋硬得很，把它砸碎', {
  kitchen: picture('kitchen', { y: -40 }),
  things: layer({
    brick: picture('brick', { x: 145, y: -360 }),
    egg: picture(
      { smug: 'egg1', laughing: 'eggLaughing', worried: 'eggWorried', doomed: 'eggDoomed', hatched: 'egg2' },
      { x: -70, y: -78, life: 'breathe' },
      {
        target: area({ width: 180, height: 250 }),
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
    const carried = {
      oneFinger: true,
      tap: 'drop',
      picked: (_: Touch, thing: Node) => {
        thing.index = 1;
      },
      miss: 'wrong',
      missSound: 'click',
    } as const;
    const laugh = (answer: Node) => {
      dare.active = false;
      this.react(egg, 'laughing');
      this.showBriefly(answer);
    };

    this.drag(egg, { ...carried, missed: () => laugh(tickles) });
    this.drag(brick, {
      ...carried,
      to: target,
      moved: () => this.react(egg, meet(brick, target) ? 'doomed' : 'worried', 1),
      missed: () => {
        brick.index = 0;
        this.react(egg, 'laughing');
      },
      hit: () => {
        this.win(1.9);
        const { x, y } = egg;
        const [above, beside] = [
          { x: x + 80, y: y + 60 },
          { x: x > 0 ? x - 215 : x + 215, y: y - 110 },
        ];
        brick.run(moveTo(above, 0.1), turnTo(28, 0.2), turnTo(0, 0.2), hopTo(beside, 0.3, { height: 60 }));
        bang.position = above;
        bang.run(wait(0.5), show(), wait(0.2), hide());
        egg.run('doomed', wait(0.5), 'hatched', on(outrage, show()));
        for (const thing of [dare, hammer]) thing.active = false;
      },
    });
    this.drag(hammer, {
      when: () => !hammer.busy,
      tap: 'offer',
      miss: 'stay',
      missed: () => {
        if (!meet(hammer, egg)) return this.sendHome(hammer);
        const strike = () => {
          this.showBriefly(squeak, 0.9);
          laugh(toy);
        };
        const raised = moveTo({ x: egg.x + 105, y: egg.y + 90 }, 0.15);
        const back = hopTo(hammer.startPos, 0.4, { height: 80 });
        hammer.run(raised, turnTo(-50, 0.12), 'squashed', strike, wait(0.9), 'whole', turnTo(0, 0.1), back);
      },
    });
  }
}
