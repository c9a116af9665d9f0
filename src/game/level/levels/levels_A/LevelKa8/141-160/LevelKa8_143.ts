import { fadeTo, hopBy, KaLevel, levelScene, moveBy, picture, together } from '#kit';

const scene = levelScene('怎样让他看起来更聪明？', {
  role: picture(['role', 'role_2'], { y: -20 }),
  hair: picture('hair', { y: 53 }),
});

/** 聪明绝顶 is very clever, and bald on top: sweep his hair off. */
export class LevelKa8_143 extends KaLevel.on(scene) {
  openTouch() {
    const { role, hair } = this;
    this.decoy(role);
    this.swipe(hair, 'up', 8, (touch) => {
      role.picture = 'role_2';
      hair.run(together(moveBy({ x: 60, y: 260 }, 0.5), fadeTo(0, 0.5)));
      this.right(touch, 1.5);
    });
    // Pulled slowly it only comes loose for a moment.
    this.touch(hair, 'move', ({ step }) => {
      if (step.y > 0 && !hair.busy) hair.run(hopBy({}, 0.35, { height: 40, hops: 1 }));
    });
  }
}
