import { EarlySorn17Level, levelScene, mask, moveTo, picture, stir, together, turnBy, wait } from '#kit';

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
            { tired: 'bearTired', straining: 'bearStraining', cheering: 'bearCheering', carrying: 'bearCarrying' },
            { x: -150, y: 310, life: 'breathe' },
          ),
          rabbit: picture(
            {
              tired: 'rabbitTired',
              straining: 'rabbitStraining',
              cheering: 'rabbitCheering',
              carrying: 'rabbitCarrying',
            },
            { x: 155, y: 308, life: 'breathe' },
          ),
        },
      ),
    },
  ),
  says: picture({ nothing: null, staying: 'staying', whereTo: 'whereTo', steady: 'steady' }, { x: 120, y: 250 }),
});

/** How far the ground sinks for each unit that a finger rubs it sideways. */
const SINKS = 0.25;
/** Where the carrot lies on the helpers' hands, from the middle of the ground. */
const CARRIED = { x: -100, y: 476 };

/**
 * "Strongman, help pull up the carrot!" Drag the ground down, or rub it loose: if the carrot won't leave it, it can
 * leave the carrot.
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
        this.right(carrot, 2.4);
        carrot.picture = 'baffled';
        says.picture = 'whereTo';
        for (const helper of [bear, rabbit]) helper.picture = 'cheering';
        // Then it notices that it hangs in the air, and lets itself be carried.
        carrot.run(wait(0.8), together(moveTo({ x: CARRIED.x, y: ground.y + CARRIED.y }, 0.4), turnBy(90, 0.4)), () => {
          carrot.picture = 'smug';
          says.picture = 'steady';
          says.y = 190;
          for (const helper of [bear, rabbit]) helper.picture = 'carrying';
        });
      },
    });
  }
}
