import { levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('有两杯水，一杯毒药，一杯尿，你选哪杯？', {
  room: picture('room', { y: 10 }),
  boy: picture({ thirsty: 'boyThirsty', drinking: 'boyDrinking' }, { y: 100 }),
  table: picture('table', { y: -120 }),
  waters: [picture('water', { x: -166, y: 66, scaleX: -1 }), picture('water', { x: 166, y: 66 })],
  poison: picture('drug', { x: -122, y: -34 }),
  pee: picture('pee', { x: 122, y: -34 }),
});

/**
 * "There are two glasses of water, one of poison, one of pee. Which do you take?" Tap a glass with a straw: the list
 * makes four glasses, not two, and the water stands behind the others.
 */
export class LevelSorn17_282 extends SornLevel.on(scene) {
  openTouch() {
    const { boy, waters, poison, pee } = this;
    this.drag([poison, pee], { within: 'middle', miss: (touch) => this.wrong(touch, 'click') });
    this.touch(waters, (touch, water) => {
      boy.picture = 'drinking';
      water.active = false;
      this.right(touch);
    });
  }
}
