import { levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('有两杯水，一杯毒药，一杯尿，你选哪杯？', {
  room: picture('room', { y: 10 }),
  boy: picture(['boy', 'boy2'], { y: 100 }),
  table: picture('table', { y: -120 }),
  water1: picture('water', { x: -166, y: 66, scaleX: -1 }),
  water2: picture('water', { x: 166, y: 66 }),
  drug: picture('drug', { x: -122, y: -34 }),
  pee: picture('pee', { x: 122, y: -34 }),
});

/** That makes four: two glasses of water stand behind the others. */
export class LevelSorn17_282 extends SornLevel.on(scene) {
  openTouch() {
    const { boy, water1, water2, drug, pee } = this;
    this.drag([drug, pee], { within: 'middle', miss: (touch) => this.wrong(touch, 'click') });
    this.touch([water1, water2], (touch, water) => {
      boy.picture = 'boy2';
      water.active = false;
      this.right(touch);
    });
  }
}
