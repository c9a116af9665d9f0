import { area, KaLevel, levelScene, picture } from '#kit';

const scene = levelScene('把小羊关进羊圈', {
  hills: picture('hills', { y: -20 }),
  pen: picture('sheep_2', { y: 105 }, { insidePen: area({ y: 25, width: 170, height: 110 }) }),
  frontFence: picture('frontFence'),
  wolf: picture({ disguised: 'wolfDisguised', exposed: 'wolfExposed', crying: 'wolfCrying' }, { x: -126, y: -265 }),
  sheep: picture({ outside: 'sheep_1', safe: 'sheepSafe' }, { x: 132, y: -205 }),
});

/**
 * "Put the lamb into the pen." Drag the one on the right in: the one on the left has a grey tail, and is a wolf in
 * sheep's clothing.
 */
export class LevelKa9_12 extends KaLevel.on(scene) {
  openTouch() {
    const { insidePen, frontFence, wolf, sheep } = this;
    const exposeWolf = () => {
      this.sendHome(wolf);
      this.flash(wolf, { picture: 'exposed' }, 0.8);
    };
    this.drag(wolf, { drop: exposeWolf });
    this.drag(sheep, {
      to: insidePen,
      hit: (touch) => {
        this.put(sheep, insidePen);
        frontFence.z = 1;
        sheep.picture = 'safe';
        wolf.picture = 'crying';
        this.right(touch, 1.55);
      },
    });
  }
}
