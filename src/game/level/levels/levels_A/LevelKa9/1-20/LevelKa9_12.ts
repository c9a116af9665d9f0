import { area, KaLevel, levelScene, picture } from '#kit';

const scene = levelScene('把小羊关进羊圈', {
  hill: picture('hill', { y: -20 }),
  sheep_2: picture('sheep_2', { y: 105 }, { pen: area({ y: 25, width: 170, height: 110 }) }),
  rails: picture('rails'),
  wolf: picture(['wolf', 'caught', 'wolf_2'], { x: -126, y: -265 }),
  sheep_1: picture(['sheep_1', 'safe'], { x: 132, y: -205 }),
});

/** Only one of them is a sheep: the other one's tail is grey. */
export class LevelKa9_12 extends KaLevel.on(scene) {
  openTouch() {
    const { wolf, pen, rails, sheep_1 } = this;
    this.drag(wolf, {
      drop: () => {
        this.sendHome(wolf);
        this.flash(wolf, { picture: 'caught' }, 0.8);
      },
    });
    this.drag(sheep_1, {
      to: pen,
      hit: (touch) => {
        this.put(sheep_1, pen);
        rails.z = 1;
        sheep_1.picture = 'safe';
        wolf.picture = 'wolf_2';
        this.right(touch, 1.55);
      },
    });
  }
}
