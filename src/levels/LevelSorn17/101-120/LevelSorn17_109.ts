import { EarlySorn17Level, levelScene, mask, picture, stir } from '#kit';

const scene = levelScene('大力士，快来帮忙拔萝卜！', {
  hills: picture('hills', { y: -40 }),
  view: mask(
    { y: -40, width: 502, height: 812 },
    {
      carrot: picture({ smug: 'carrot', baffled: 'carrotBaffled' }, { y: -47, anchorY: 0.27, springy: false }),
      ground: picture(
        'ground',
        { y: -225, springy: false },
        {
          bear: picture(
            { tired: 'bearTired', straining: 'bearStraining', cheering: 'bearCheering' },
            { x: -150, y: 310, life: 'breathe' },
          ),
          rabbit: picture(
            { tired: 'rabbitTired', straining: 'rabbitStraining', cheering: 'rabbitCheering' },
            { x: 155, y: 308, life: 'breathe' },
          ),
        },
      ),
    },
  ),
  says: picture({ nothing: null, staying: 'staying', whereTo: 'whereTo' }, { x: 120, y: 250 }),
});

/** How far the ground sinks for each unit that a finger rubs it sideways. */
const SINKS = 0.25;

/**
 * "Strongman, help pull up the carrot!" Drag the ground down, or rub it loose: if the carrot won't leave it, it can leave
 * the carrot.
 */
export class LevelSorn17_109 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { view, carrot, ground, bear, rabbit, says } = this;
    const lowest = -this.node.height / 2 - view.y;

    stir(carrot);
    this.touch(carrot, { on: 'press', silent: true }, () => {
      for (const helper of [bear, rabbit]) this.react(helper, 'straining');
      this.react(says, 'staying');
    });
    this.decoy(carrot);
    this.touch(ground, 'move', ({ step }) => {
      ground.y = Math.max(lowest, ground.y - SINKS * Math.abs(step.x));
    });
    this.drag(ground, {
      axis: 'y',
      within: ({ y }) => y >= lowest && y <= ground.startPos.y,
      staysOutOfReach: true,
      from: carrot,
      alone: true,
      miss: 'stay',
      missed: () => this.react(carrot, 'baffled', 1),
      hit: () => {
        this.right(carrot);
        carrot.picture = 'baffled';
        says.picture = 'whereTo';
        for (const helper of [bear, rabbit]) helper.picture = 'cheering';
      },
    });
  }
}
