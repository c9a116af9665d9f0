import { area, KaLevel, levelScene, picture } from '#kit';

const scene = levelScene('怎样让老王暖和起来？', {
  cave: picture('cave', { y: -20 }),
  sunshine: area({ x: 155, y: -20, width: 200, height: 690 }),
  sun: picture('sun', { x: 160, y: 225 }),
  cloud: picture('could', { x: 20, y: 120 }),
  man: picture({ freezing: 'role_2', sunbathing: 'role_1' }, { x: -110, y: -170 }),
});

/** "How does Lao Wang get warm?" Drag him out of the ice cave: the sun can't come in, but he can go out. */
export class LevelKa9_71 extends KaLevel.on(scene) {
  openTouch() {
    const { sunshine, sun, cloud, man } = this;
    this.drag([sun, cloud]);
    this.drag(man, {
      to: sunshine,
      hit: (touch) => {
        man.picture = 'sunbathing';
        this.put(man, { x: 138, y: -200 }, 0.2);
        this.right(touch, 1.55);
      },
    });
  }
}
