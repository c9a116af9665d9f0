import { area, KaLevel, levelScene, picture } from '#kit';

const scene = levelScene('怎样让老王暖和起来？', {
  cave: picture('cave', { y: -20 }),
  collider: area({ x: 155, y: -20, width: 200, height: 690 }),
  sun: picture('sun', { x: 160, y: 225 }),
  cloud: picture('could', { x: 20, y: 120 }),
  role: picture(['role_2', 'role_1'], { x: -110, y: -170 }),
});

/** The sun doesn't come in, but he can go out. */
export class LevelKa9_71 extends KaLevel.on(scene) {
  openTouch() {
    const { collider, sun, cloud, role } = this;
    this.drag([sun, cloud]);
    this.drag(role, {
      to: collider,
      hit: (touch) => {
        role.picture = 'role_1';
        this.put(role, { x: 138, y: -200 }, 0.2);
        this.right(touch, 1.55);
      },
    });
  }
}
