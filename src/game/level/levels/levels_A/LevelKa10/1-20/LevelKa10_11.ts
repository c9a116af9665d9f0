import { KaLevel, levelScene, moveBy, picture } from '#kit';

const scene = levelScene('让魔术帽消失', {
  stage: picture('stage', { y: -20 }),
  magician: picture({ conjuring: 'role', amazed: 'magicianAmazed' }, { x: 56, y: -70 }),
  hat: picture('hat', { y: 140 }),
  puff: picture('puff', { x: 172, y: 80, active: false }),
});

/**
 * "Make the magic hat disappear." Drag it off the screen, to the left or the right: the magician's wand does nothing,
 * but what has left the screen is gone.
 */
export class LevelKa10_11 extends KaLevel.on(scene) {
  openTouch() {
    const { magician, puff, hat } = this;
    let leaving = false;
    const hatCrossesEdge = () => Math.abs(hat.x) > (this.node.width - hat.width) / 2;
    this.touch(magician, (touch) => {
      this.flash(puff, { active: true }, 0.9);
      this.wrong(touch);
    });
    this.drag(hat, {
      when: () => !leaving,
      moved: () => {
        if (!hatCrossesEdge()) return;
        leaving = true;
        hat.run(moveBy({ x: Math.sign(hat.x) * hat.width }, 0.5), () => {
          magician.picture = 'amazed';
          this.right(magician, 1.5);
        });
      },
    });
  }
}
