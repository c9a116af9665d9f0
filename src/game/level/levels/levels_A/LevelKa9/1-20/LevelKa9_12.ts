import { area, KaLevel, levelScene, picture } from '#kit';

const scene = levelScene('把小羊关进羊圈', {
  hill: picture('hill', { y: -20 }),
  wolf: picture(['wolf', 'wolf_2'], { x: -130, y: 190 }),
  sheep_2: picture('sheep_2', { x: 62, y: -40 }, { pen: area({ y: 25, width: 170, height: 110 }) }),
  rails: picture('rails', { x: 62, y: -145 }),
  sheep_1: picture(['sheep_1', 'safe'], { x: -160, y: -245 }),
});

/** Carry it in; whoever waited behind the bush goes hungry. */
export class LevelKa9_12 extends KaLevel.on(scene) {
  openTouch() {
    const { wolf, pen, rails, sheep_1 } = this;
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
