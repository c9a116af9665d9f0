import { bob, hopTo, KaLevel, levelScene, moveBy, picture, pulse, show, snapshot, wobble } from '#kit';

/** How far the lamb drops onto the trampoline, and onto the rock. */
const DROP = { trampoline: 240, rock: 180 };
/** The leftmost and the rightmost x at which the rock comes to rest: wholly on the card. */
const RESTS = { from: -165, to: 150 };

const scene = levelScene('帮小羊安全地跳下来', {
  gorge: picture('gorge', { y: -40 }),
  cliff: picture('mountain_1', { y: -40 }),
  grass: picture({ soft: 'grass', prickly: 'hedgehog' }, { x: 175, y: -205, life: 'sway' }),
  trampoline: picture('bed', { x: -35, y: -360 }),
  rock: picture('mountain_2', { x: -10, y: -335 }),
  queue: picture('queue', { x: -22, y: 176, active: false, life: 'sway', anchorY: 1 }),
  lamb: picture(
    { hanging: 'role', falling: 'lambFalling', bumped: 'lambBumped', bouncing: 'lambBouncing' },
    { x: -35, y: -65, anchorY: 0, life: 'breathe' },
  ),
  prickles: picture('prickles', { x: 100, y: -107, active: false }),
  mayI: picture({ lamb: 'mayI', next: 'next' }, { x: -5, y: 288, life: 'float' }),
});

/**
 * "Help the lamb jump down safely." Push the rock off the trampoline, then touch the lamb. The soft bush would be a
 * cushion, if a hedgehog weren't asleep under it.
 */
export class LevelKa10_2 extends KaLevel.on(scene) {
  openTouch() {
    const { grass, trampoline, rock, lamb, mayI, prickles, queue } = this;
    const hangAgain = snapshot(lamb);
    let uncovered = false;
    this.touch(grass, () => {
      this.react(grass, 'prickly', 2);
      this.showBriefly(prickles, 2);
      grass.runIfIdle(wobble(2));
      // Something else down there is springier.
      trampoline.runIfIdle(pulse(2));
    });
    this.drag(rock, {
      axis: 'x',
      when: () => !uncovered && !lamb.busy,
      from: trampoline,
      hit: () => {
        uncovered = true;
        // At the left edge there isn't room for both, and the rock goes behind.
        for (const one of [trampoline, lamb]) one.z = 1;
        this.put(rock, { x: Math.max(RESTS.from, Math.min(rock.x, RESTS.to)) }, 0.2);
        trampoline.run(pulse(2));
      },
      // Something springy stirs behind the rock.
      missed: () => trampoline.runIfIdle(pulse(2)),
    });
    this.touch(lamb, { when: () => !lamb.busy }, (touch) => {
      mayI.active = false;
      if (!uncovered) {
        lamb.run('falling', moveBy({ y: -DROP.rock }, 0.6), () => {
          hangAgain();
          this.wrong(touch);
          this.react(lamb, 'bumped');
          // What lies behind the rock has felt it too.
          trampoline.runIfIdle(pulse(2));
        });
        return;
      }
      lamb.run(
        'falling',
        moveBy({ y: -DROP.trampoline }, 0.6),
        'bouncing',
        hopTo({ x: trampoline.x, y: trampoline.y + 50 }, 1.5, { height: 100, hops: 2 }),
        () => {
          this.right(lamb, 1.5);
          // The lamb was never in distress: it was the first in a queue.
          queue.active = true;
          mayI.run('next', show());
        },
        bob(5, 50),
      );
    });
  }
}
