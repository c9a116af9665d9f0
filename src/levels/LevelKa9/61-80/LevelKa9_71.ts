import { area, hopTo, KaLevel, levelScene, meet, moveTo, picture, set, show, wait } from '#kit';

const scene = levelScene('怎样让大灰狼暖和起来？', {
  cave: picture('cave', { y: -40 }),
  sunshine: area({ x: 170, width: 200, height: 1000 }),
  beam: picture('beam', { y: -40, active: false }),
  wolf: picture(
    { freezing: 'role_2', sneezing: 'wolfSneezing', sunbathing: 'role_1' },
    { x: -110, y: -240, life: 'shiver' },
  ),
  tenant: picture('tenant', { x: -110, y: -430, active: false, life: 'breathe' }),
  sun: picture({ shining: 'sun', chilled: 'sunChilled' }, { x: 150, y: 180, life: 'breathe' }),
  cloud: picture('could', { x: 45, y: 215, life: 'float' }),
  getOut: picture('getOut', { x: -95, y: -15, active: false }),
  mine: picture('mine', { x: -105, y: -40, active: false, life: 'float' }),
});

/** "How does the big grey wolf get warm?" Drag him out of the ice cave: the sun can't come in, but he can go out. */
export class LevelKa9_71 extends KaLevel.on(scene) {
  openTouch() {
    const { sunshine, beam, wolf, tenant, sun, cloud, getOut, mine } = this;
    this.drag([sun, cloud], {
      missed: () => {
        this.react(wolf, 'sneezing', 1);
        this.react(sun, 'chilled', 1);
        if (meet(sun, wolf)) this.showBriefly(getOut);
      },
    });
    this.drag(wolf, {
      to: sunshine,
      // A sneeze makes him wider, and he would reach the sun too soon.
      picked: () => {
        wolf.picture = 'freezing';
      },
      missed: () => this.react(wolf, 'sneezing', 1),
      hit: (touch) => {
        this.right(touch, 2.4);
        beam.active = true;
        cloud.run(moveTo({ x: -120, y: 235 }, 0.6));
        wolf.run('sunbathing', set({ life: 'breathe' }), hopTo({ x: 145, y: -255 }, 0.6, { height: 170 }));
        // What is too cold for a wolf is just right for somebody else.
        tenant.run(wait(0.8), show(), hopTo({ x: -110, y: -265 }, 0.4, { height: 60 }));
        mine.run(wait(1.2), show());
      },
    });
  }
}
