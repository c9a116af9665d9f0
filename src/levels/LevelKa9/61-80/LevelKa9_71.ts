import { area, hopTo, KaLevel, levelScene, picture } from '#kit';

const scene = levelScene('怎样让大灰狼暖和起来？', {
  cave: picture('cave', { y: -40 }),
  sunshine: area({ x: 170, width: 200, height: 1000 }),
  wolf: picture(
    { freezing: 'role_2', sneezing: 'wolfSneezing', sunbathing: 'role_1' },
    { x: -110, y: -240, life: 'shiver' },
  ),
  cloud: picture('could', { x: -120, y: 235, life: 'float' }),
  sun: picture({ shining: 'sun', chilled: 'sunChilled' }, { x: 150, y: 180, life: 'breathe' }),
});

/** "How does the big grey wolf get warm?" Drag him out of the ice cave: the sun can't come in, but he can go out. */
export class LevelKa9_71 extends KaLevel.on(scene) {
  openTouch() {
    const { sunshine, wolf, cloud, sun } = this;
    this.drag([sun, cloud], {
      missed: () => {
        this.react(wolf, 'sneezing', 1);
        this.react(sun, 'chilled', 1);
      },
    });
    this.drag(wolf, {
      to: sunshine,
      hit: (touch) => {
        wolf.picture = 'sunbathing';
        wolf.life = 'breathe';
        wolf.run(hopTo({ x: 145, y: -255 }, 0.6, { height: 170 }));
        this.right(touch, 1.55);
      },
    });
  }
}
