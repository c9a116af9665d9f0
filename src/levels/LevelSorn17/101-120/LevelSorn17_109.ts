/*
 * Lets the player drag the ground away from the carrot instead of the carrot out of the ground.
 * The worm and both helpers are children of the ground and sink with it, while the carrot is its
 * sibling inside the mask and stays where it is. Once the ground is clear of the carrot, the
 * carrot turns on its side and is lowered onto the helpers' hands.
 */
import { EarlySorn17Level, levelScene, mask, moveTo, picture, place, stir, together, turnBy, wait, wobble } from '#kit';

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
          worm: picture('worm', { x: 24, y: -30 }),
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

/** Where the carrot lies on the helpers' hands, from the middle of the ground. */
const CARRIED = { x: -100, y: 407 };

/**
 * "Strongman, help pull up the carrot!" Drag the ground down: if the carrot won't leave it, it can leave the carrot.
 */
export class LevelSorn17_109 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { view, carrot, ground, worm, bear, rabbit, says } = this;
    // The bottom edge of the level, converted to the mask's coordinates. With a height of 1000 and
    // the mask at -40, this is -500 + 40 = -460.
    const lowest = -this.node.height / 2 - view.y;

    stir(carrot);
    // Pulling at the carrot itself only makes the helpers strain.
    this.touch(carrot, { on: 'press', silent: true }, () => {
      for (const helper of [bear, rabbit]) this.react(helper, 'straining');
      this.react(says, 'staying');
    });
    this.decoy(carrot);
    for (const helper of [bear, rabbit]) this.touch(helper, { silent: true }, () => this.react(helper, 'straining', 1));
    this.drag(ground, {
      axis: 'y',
      // The ground can sink from its starting height but never rise above it.
      within: ({ y }) => y >= lowest && y <= ground.startPos.y,
      staysOutOfReach: true,
      from: carrot,
      alone: true,
      miss: 'wrong',
      missSound: 'click',
      missed: () => {
        this.react(carrot, 'baffled', 1);
        worm.runIfIdle(wobble(6, 20));
      },
      hit: () => {
        // Ground and carrot share a parent, so the ground's current y can be added to CARRIED
        // directly: with the ground at -460 the carrot ends at -460 + 407 = -53.
        this.right(carrot, 2.4);
        // It notices that it hangs in the air, and lets itself be carried.
        carrot.run(
          'baffled',
          wait(0.8),
          together(moveTo({ x: CARRIED.x, y: ground.y + CARRIED.y }, 0.4), turnBy(90, 0.4)),
          'smug',
        );
        // The carrot hangs for 0.8 seconds and moves for 0.4, so after 1.2 it reaches the hands
        // just as both helpers change to carrying and the last bubble appears.
        bear.run('cheering', wait(1.2), 'carrying');
        rabbit.run('cheering', wait(1.2), 'carrying');
        says.run('whereTo', wait(1.2), place({ y: 125 }), 'steady');
      },
    });
  }
}
