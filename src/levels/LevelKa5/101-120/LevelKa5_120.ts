import { area, hopTo, KaLevel, levelScene, meet, moveTo, picture, scaleTo, set, wait, widenGrip } from '#kit';

const scene = levelScene(
  { before: '下雨了，老王忘了带', umbrella: '伞', rest: '，帮帮他' },
  {
    village: picture('village', { y: -40 }),
    house: picture('house', { x: 108, y: -135 }),
    laoWang: picture(
      { wet: 'role', sorry: 'roleSorry', dry: 'roleDry', basking: 'roleBasks' },
      { x: -125, y: -250, life: 'shiver' },
    ),
    sun: picture('sun', { x: 0, y: 268, active: false, life: 'breathe' }),
    rain: picture({ first: 'rain', second: 'rain2', third: 'rain3' }, { y: -80 }),
    leftCloud: picture({ pushing: 'cloud_1', calm: 'cloud_3' }, { x: -102, y: 215, life: 'shiver' }),
    rightCloud: picture({ pushing: 'cloud_2', calm: 'cloud_4' }, { x: 97, y: 205, life: 'shiver' }),
    excuse: picture({ none: null, noKey: 'excuse', basking: 'basking', onlyAWord: 'onlyAWord' }, { x: 95, y: -15 }),
    overHead: area({ x: -125, y: -72, width: 10, height: 10 }),
  },
);

/** Where Lao Wang reaches the door of the house. */
const AT_THE_DOOR = { x: -66, y: -250 };

/**
 * "It rains and Lao Wang has no umbrella. Help him!" Pull the two clouds apart: it only rains because they jostle. The
 * house is no help, since he has forgotten his key too, and the word for an umbrella keeps nobody dry.
 */
export class LevelKa5_120 extends KaLevel.on(scene) {
  openTouch() {
    const { umbrella, house, laoWang, sun, rain, leftCloud, rightCloud, excuse, overHead } = this;
    rain.flip(['first', 'second', 'third'], { fps: 8, times: Infinity });
    umbrella.z = 1;
    widenGrip(umbrella, 70, 70);
    this.drag(umbrella, {
      to: laoWang,
      tap: 'nothing',
      miss: 'home',
      hit: () => {
        this.put(umbrella, overHead, 0.2);
        // It hangs before his ears.
        umbrella.runUntouched(scaleTo(2.4, 0.2), wait(1.3));
        this.react(laoWang, 'sorry', 1.5);
        this.react(excuse, 'onlyAWord', 1.5);
        this.after(1.5, () => {
          this.sendHome(umbrella);
          umbrella.run(scaleTo(1, 0.2));
        });
      },
    });
    this.drag([laoWang, house, rightCloud, leftCloud], {
      fits: () => !meet(leftCloud, rightCloud),
      missed: () => {
        if (!meet(laoWang, house)) return;
        this.react(laoWang, 'sorry');
        this.react(excuse, 'noKey');
      },
      hit: (touch) => {
        this.right(touch, 3.2);
        rain.active = false;
        // Off home, then! The door is locked, but no cat minds waiting in the sun.
        sun.active = true;
        laoWang.run('dry', set({ life: 'breathe' }), hopTo(AT_THE_DOOR, 1, { height: 30, hops: 3 }));
        laoWang.run(wait(1.1), 'sorry', wait(1), 'basking');
        excuse.run(wait(1.1), 'noKey', wait(1), 'basking', set({ y: -80 }));
        for (const cloud of [leftCloud, rightCloud]) {
          cloud.run('calm', set({ life: 'float' }), moveTo({ x: cloud === leftCloud ? -128 : 128, y: 205 }, 0.4));
        }
      },
    });
  }
}
