import { bob, hopTo, KaLevel, levelScene, moveBy, picture, pulse, snapshot, wobble } from '#kit';

/** How far the monkey drops onto the trampoline, and onto the rock. */
const DROP = { trampoline: 240, rock: 180 };

const scene = levelScene('帮小猴安全地跳下来', {
  gorge: picture('gorge', { y: -40 }),
  cliff: picture('mountain_1', { y: -40 }),
  grass: picture('grass', { x: 175, y: -165, life: 'sway' }),
  trampoline: picture('bed', { x: -35, y: -360 }),
  rock: picture('mountain_2', { x: -10, y: -335 }),
  monkey: picture(
    { hanging: 'role', falling: 'monkeyFalling', bumped: 'monkeyBumped', bouncing: 'monkeyBouncing' },
    { x: -35, y: -65, anchorY: 0, life: 'breathe' },
  ),
});

/** "Help the monkey jump down safely." Push the rock off the trampoline, then touch the monkey. */
export class LevelKa10_2 extends KaLevel.on(scene) {
  openTouch() {
    const { grass, trampoline, rock, monkey } = this;
    const hangAgain = snapshot(monkey);
    let uncovered = false;
    this.touch(grass, () => grass.runIfIdle(wobble()));
    this.drag(rock, {
      axis: 'x',
      when: () => !uncovered && !monkey.busy,
      from: trampoline,
      hit: () => {
        uncovered = true;
        trampoline.run(pulse(2));
      },
    });
    this.touch(monkey, { when: () => !monkey.busy, afterWin: false }, (touch) => {
      monkey.picture = 'falling';
      if (!uncovered) {
        monkey.run(moveBy({ y: -DROP.rock }, 0.6), () => {
          hangAgain();
          this.wrong(touch);
          this.react(monkey, 'bumped');
        });
        return;
      }
      monkey.run(
        moveBy({ y: -DROP.trampoline }, 0.6),
        () => {
          monkey.picture = 'bouncing';
        },
        hopTo({ x: trampoline.x, y: trampoline.y + 50 }, 1.5, { height: 100, hops: 2 }),
        () => this.right(monkey, 1.5),
        bob(5, 50),
      );
    });
  }
}
