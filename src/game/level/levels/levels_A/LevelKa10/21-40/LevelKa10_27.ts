import { KaLevel, levelScene, picture, pulse, turnTo, wobble } from '#kit';

/** The neck stays nearer than this to upright, in degrees. */
const WIDEST = 100;
/** The net turn, in degrees clockwise, that brings the head to the sand. */
const DUCKED = -90;
/** The rotation of the neck with the head buried. */
const BURIED = 224;

const scene = levelScene('狮子来了，帮鸵鸟躲过危险！', {
  desert: picture('desert', { y: -40 }),
  sun: picture('sun', { x: 165, y: 290, life: 'breathe' }),
  tree: picture('tree', { x: -140, y: 130, life: 'sway' }),
  lion: picture(
    { prowling: 'lion', licking: 'lionLicking', puzzled: 'lionPuzzled' },
    { x: 162, y: 35, life: 'breathe' },
  ),
  backHeap: picture('soil_1', { x: -60, y: -292 }),
  stone: picture('stone', { x: 195, y: -385 }),
  neck: picture(
    { scared: 'bird_1', ducking: 'neckDucking' },
    { x: 35, y: -135, anchorY: 0.06, rotation: -6, springy: false },
  ),
  body: picture('bird_2', { x: 118, y: -235, life: 'shiver' }),
  heap: picture('soil_2', { x: -122, y: -315 }),
  wonder: picture('wonder', { x: 70, y: 160, active: false }),
});

/** "The lion is coming: help the ostrich!" Bend its neck down to the sand: an ostrich hides only its head. */
export class LevelKa10_27 extends KaLevel.on(scene) {
  openTouch() {
    const { sun, tree, lion, stone, neck, heap, wonder } = this;
    this.decoy([tree, sun, stone, heap], 'lift', (_touch, thing) => {
      thing.runIfIdle(wobble(1));
      this.react(lion, 'licking');
      lion.runIfIdle(pulse());
    });
    this.touch(lion, () => this.react(lion, 'licking'));

    let totalAngle = 0;
    this.turn(neck, {
      within: (angle) => Math.abs(angle) < WIDEST,
      turned: (by, touch) => {
        totalAngle += by;
        neck.picture = totalAngle < DUCKED / 2 ? 'ducking' : 'scared';
        if (totalAngle > DUCKED) return;
        this.right(touch, 2);
        neck.run(turnTo(BURIED, 0.25), () => {
          heap.runIfIdle(pulse(1));
          lion.picture = 'puzzled';
          wonder.active = true;
        });
      },
    });
  }
}
