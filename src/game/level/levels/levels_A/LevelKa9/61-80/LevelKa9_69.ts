import { area, KaLevel, levelScene, picture } from '#kit';

const scene = levelScene('怎样让鳄鱼流下眼泪？', {
  shore: picture('shore', { y: -20 }),
  dinosaur: picture(
    ['dinosaur_1', 'dinosaur_2'],
    { x: -15, y: 55 },
    { mouth: area({ x: 95, y: 80, width: 110, height: 100 }) },
  ),
  vegetable_4: picture('vegetable_4', { x: 150, y: -243 }),
  vegetables: [1, 2, 3].map((n) => picture(`vegetable_${n}`, { x: 150 * n - 320, y: -265 })),
});

/** Crocodile tears: it weeps while it eats, but only meat. */
export class LevelKa9_69 extends KaLevel.on(scene) {
  openTouch() {
    const { dinosaur, mouth, vegetable_4: meat, vegetables } = this;
    this.decoy(dinosaur);
    this.drag(vegetables, { miss: 'stay' });
    this.drag(meat, {
      to: mouth,
      hit: (touch) => {
        meat.active = false;
        dinosaur.picture = 'dinosaur_2';
        this.right(touch, 1.5);
      },
      miss: 'stay',
    });
  }
}
