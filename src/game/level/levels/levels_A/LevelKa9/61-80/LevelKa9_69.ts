import { area, KaLevel, levelScene, picture } from '#kit';

const scene = levelScene('怎样让鳄鱼流下眼泪？', {
  shore: picture('shore', { y: -20 }),
  crocodile: picture(
    { hungry: 'dinosaur_1', weeping: 'dinosaur_2' },
    { x: -15, y: 55 },
    { mouth: area({ x: 95, y: 80, width: 110, height: 100 }) },
  ),
  meat: picture('vegetable_4', { x: 150, y: -243 }),
  onion: picture('vegetable_1', { x: -170, y: -265 }),
  chilli: picture('vegetable_2', { x: -20, y: -265 }),
  cabbage: picture('vegetable_3', { x: 130, y: -265 }),
});

/**
 * "How do you make the crocodile cry?" Feed it the meat that lies behind the cabbage: crocodile tears come with a meal,
 * not from onion or chilli.
 */
export class LevelKa9_69 extends KaLevel.on(scene) {
  openTouch() {
    const { crocodile, mouth, meat, onion, chilli, cabbage } = this;
    this.decoy(crocodile);
    this.drag([onion, chilli, cabbage], { miss: 'stay' });
    this.drag(meat, {
      to: mouth,
      hit: (touch) => {
        meat.active = false;
        crocodile.picture = 'weeping';
        this.right(touch, 1.5);
      },
      miss: 'stay',
    });
  }
}
