import { area, hopTo, KaLevel, levelScene, meet, middleOf, picture, show, wait } from '#kit';

const scene = levelScene('怎样让大灰狼暖和起来？', {
  cave: picture('cave', { y: -40 }),
  sunshine: area({ x: 170, width: 200, height: 1000 }),
  beam: picture('beam', { y: -40 }),
  wolf: picture(
    { freezing: 'role_2', sneezing: 'wolfSneezing', sunbathing: 'role_1' },
    { x: -110, y: -240, life: 'shiver' },
  ),
  tenant: picture('tenant', { x: -110, y: -430, active: false, life: 'breathe' }),
  sun: picture({ shining: 'sun', chilled: 'sunChilled' }, { x: 150, y: 180, life: 'breathe' }),
  cloud: picture('could', { x: -120, y: 235, life: 'float' }),
  getOut: picture('getOut', { x: -95, y: -45, active: false }),
  mine: picture('mine', { x: -105, y: -40, active: false, life: 'float' }),
});

/**
 * "How does the big grey wolf get warm?" Drag him out of the ice cave: the sun can't come in, but he can go out. Then
 * drag away the cloud that slips in front of the sun.
 */
export class LevelKa9_71 extends KaLevel.on(scene) {
  openTouch() {
    const { sunshine, wolf, beam, tenant, sun, cloud, getOut, mine } = this;
    const sneeze = () => {
      this.react(wolf, 'sneezing', 1);
      this.react(sun, 'chilled', 1);
    };
    this.drag(wolf, {
      when: () => beam.active,
      to: sunshine,
      hit: () => {
        wolf.run(hopTo({ x: 145, y: -255 }, 0.6, { height: 170 }), sneeze);
        cloud.startPos = { x: 150, y: 165 };
        this.sendHome(cloud, 0.6);
        beam.active = false;
      },
    });
    this.drag([sun, cloud], {
      when: () => !wolf.busy,
      fits: () => !beam.active && !meet(middleOf(sun, 0.6), middleOf(cloud, 0.6)),
      missed: () => {
        sneeze();
        if (beam.active && meet(sun, wolf)) this.showBriefly(getOut);
      },
      hit: (touch) => {
        this.right(touch, 1.55);
        wolf.picture = 'sunbathing';
        wolf.life = 'breathe';
        beam.active = true;
        this.sendHome(sun, 0.3);
        this.put(cloud, { x: -120, y: 235 }, 0.3);
        // What is too cold for a wolf is just right for somebody else.
        tenant.run(wait(0.5), show(), hopTo({ x: -110, y: -265 }, 0.4, { height: 60 }));
        mine.run(wait(0.9), show());
      },
    });
  }
}
