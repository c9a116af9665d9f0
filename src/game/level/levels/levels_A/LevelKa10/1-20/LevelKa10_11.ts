import { KaLevel, levelScene, moveBy, picture } from '#kit';

const scene = levelScene('让魔术帽消失', {
  stage: picture('stage', { y: -20 }),
  role: picture(['role', 'amazed'], { x: 56, y: -70 }),
  hat: picture('hat', { y: 140 }),
  puff: picture('puff', { x: 172, y: 80, active: false }),
});

/** What has left the screen is gone. */
export class LevelKa10_11 extends KaLevel.on(scene) {
  openTouch() {
    const { role, puff, hat } = this;
    let gone = false;
    this.touch(role, (touch) => {
      this.flash(puff, { active: true }, 0.9);
      this.wrong(touch);
    });
    this.drag(hat, {
      when: () => !gone,
      moved: () => {
        if (Math.abs(hat.x) <= (this.node.width - hat.width) / 2) return;
        gone = true;
        hat.run(moveBy({ x: Math.sign(hat.x) * hat.width }, 0.5), () => {
          role.picture = 'amazed';
          this.right(role, 1.5);
        });
      },
    });
  }
}
