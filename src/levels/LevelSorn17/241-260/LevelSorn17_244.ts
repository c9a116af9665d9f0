/*
 * Lets the player drag an egg, a brick and a toy hammer, where dropping the brick on the egg's
 * target wins. Egg and brick share their drag options and a layer of their own, and the hammer
 * follows separate rules. The egg may have moved before the win, so the later motions start from
 * its current place.
 */
import {
  area,
  hide,
  hopTo,
  layer,
  levelScene,
  meet,
  moveTo,
  type Node,
  picture,
  place,
  SornLevel,
  show,
  type Touch,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('这个鸡蛋硬得很，把它砸碎', {
  kitchen: picture('kitchen', { y: -40 }),
  things: layer({
    brick: picture('brick', { x: 135, y: -360 }),
    egg: picture(
      { smug: 'egg1', laughing: 'eggLaughing', worried: 'eggWorried', doomed: 'eggDoomed', hatched: 'egg2' },
      { x: -70, y: -78, life: 'breathe' },
      {
        target: area({ width: 180, height: 250 }),
        says: picture(
          { dare: 'dare', tickled: 'tickles', seated: 'seated', squeaked: 'toy', homeless: 'outrage' },
          { x: -45, y: 195, life: 'float' },
        ),
      },
    ),
  }),
  hammer: picture({ whole: 'hammer', squashed: 'hammerSquashed' }, { x: -150, y: -345 }),
  squeak: picture('squeak', { active: false }),
  bang: picture('bang', { active: false }),
});

/**
 * "This egg is tough. Smash it." Drag the brick onto it, and a chick hatches: pokes only tickle the egg, and it takes
 * the brick for a stool. The hammer is a toy, and squeaks.
 */
export class LevelSorn17_244 extends SornLevel.on(scene) {
  openTouch() {
    const { brick, egg, target, says, hammer, squeak, bang } = this;
    const carried = {
      oneFinger: true,
      tap: 'drop',
      // The layer holds just the brick and the egg, so index 1 puts whichever is carried in front
      // of the other.
      picked: (_: Touch, thing: Node) => {
        thing.index = 1;
      },
      miss: 'wrong',
      missSound: 'click',
    } as const;
    const laugh = (answer: 'tickled' | 'seated' | 'squeaked') => {
      this.react(egg, 'laughing');
      this.react(says, answer);
    };
    // The egg's centre goes 185 above the brick's, so that it sits on top.
    const sitDown = () => {
      egg.run(moveTo({ x: brick.x, y: brick.y + 185 }, 0.15));
      laugh('seated');
    };

    this.drag(egg, { ...carried, missed: () => (meet(egg, brick) ? sitDown() : laugh('tickled')) });
    this.drag(brick, {
      ...carried,
      to: target,
      moved: () => this.react(egg, meet(brick, target) ? 'doomed' : 'worried', 1),
      missed: () => {
        // Back behind the egg, as at the start, because picking the brick up had brought it
        // forward.
        brick.index = 0;
        this.react(egg, 'laughing');
      },
      hit: () => {
        this.win(1.9);
        const above = { x: egg.x + 80, y: egg.y + 60 };
        // The brick lands on the side with more room: an egg at x -70 sends it to 145, one at x
        // 100 to -115.
        const beside = { x: egg.x + (egg.x > 0 ? -215 : 215), y: egg.y - 110 };
        brick.run(moveTo(above, 0.1), turnTo(28, 0.2), turnTo(0, 0.2), hopTo(beside, 0.3, { height: 60 }));
        bang.position = above;
        // Half a second is the brick's blow and its two turns, 0.1 + 0.2 + 0.2, so the bang, the
        // hatching and the outcry start together as it hops away.
        bang.run(wait(0.5), show(), wait(0.2), hide());
        egg.run('doomed', wait(0.5), 'hatched');
        says.run(wait(0.5), place({ y: 250 }), 'homeless');
        hammer.active = false;
      },
    });
    this.drag(hammer, {
      tap: 'offer',
      miss: 'stay',
      missed: () => {
        if (!meet(hammer, egg)) return this.sendHome(hammer);
        // The cap keeps the squeak from going too far right: an egg at x -70 gives 75, but from x
        // 35 on it stays at 180.
        squeak.position = { x: Math.min(egg.x + 145, 180), y: egg.y + 118 };
        const strike = () => {
          this.showBriefly(squeak, 0.9);
          laugh('squeaked');
        };
        const raised = moveTo({ x: egg.x + 105, y: egg.y + 90 }, 0.15);
        const back = hopTo(hammer.startPos, 0.4, { height: 80 });
        // Until it is back, a tap there pokes the egg.
        hammer.runUntouched(raised, turnTo(-50, 0.12), 'squashed', strike, wait(0.9), 'whole', turnTo(0, 0.1), back);
      },
    });
  }
}
