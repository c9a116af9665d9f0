import { KaLevel, levelScene, meet, moveTo, picture } from '#kit';

const scene = levelScene('下雨了，老王忘了带伞，帮帮他', {
  village: picture('village', { y: -40 }),
  house: picture('house', { x: 108, y: -135 }),
  laoWang: picture({ wet: 'role', sorry: 'roleSorry', dry: 'roleDry' }, { x: -125, y: -250, life: 'shiver' }),
  rain: picture({ first: 'rain', second: 'rain2', third: 'rain3' }, { y: -80 }),
  leftCloud: picture({ pushing: 'cloud_1', calm: 'cloud_3' }, { x: -102, y: 215, life: 'shiver' }),
  rightCloud: picture({ pushing: 'cloud_2', calm: 'cloud_4' }, { x: 97, y: 205, life: 'shiver' }),
  excuse: picture('excuse', { x: 20, y: -40, active: false }),
});

/**
 * "It rains and Lao Wang has no umbrella. Help him!" Pull the two clouds apart: it only rains because they jostle. The
 * house is no help, since he has forgotten his key too.
 */
export class LevelKa5_120 extends KaLevel.on(scene) {
  openTouch() {
    const { house, laoWang, rain, leftCloud, rightCloud, excuse } = this;
    rain.flip(['first', 'second', 'third'], { fps: 8, times: Infinity });
    this.drag([laoWang, house, rightCloud, leftCloud], {
      fits: () => !meet(leftCloud, rightCloud),
      missed: () => {
        if (!meet(laoWang, house)) return;
        this.react(laoWang, 'sorry');
        this.showBriefly(excuse);
      },
      hit: (touch) => {
        this.right(touch);
        rain.active = false;
        laoWang.picture = 'dry';
        laoWang.life = 'breathe';
        for (const cloud of [leftCloud, rightCloud]) {
          cloud.picture = 'calm';
          cloud.life = 'float';
          cloud.run(moveTo({ x: cloud === leftCloud ? -128 : 128, y: 205 }, 0.4));
        }
      },
    });
  }
}
