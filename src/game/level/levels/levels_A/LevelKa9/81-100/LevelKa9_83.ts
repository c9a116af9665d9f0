import { area, hopBy, KaLevel, levelScene, meet, picture } from '#kit';

const scene = levelScene('怎样让丑小鸭火起来？', {
  meadow: picture('bg', { y: -20 }),
  swans: picture({ aloof: 'swansAloof', adoring: 'swansAdoring' }, { x: -88, y: 40 }),
  tree: picture('tree', { x: 155, y: 120 }),
  hearts: picture('hearts', { x: -88, y: 175, active: false }),
  fire: picture('fire', { x: 145, y: -215 }, { heat: area({ width: 190, height: 190 }) }),
  duckling: picture(
    { ugly: 'duck_1', famous: 'duck_2' },
    { x: -130, y: -205 },
    { feathers: area({ width: 100, height: 130 }) },
  ),
});

/**
 * "How does the ugly duckling become a hot star?" Drag it to the campfire: in Chinese, to become famous is to "catch
 * fire".
 */
export class LevelKa9_83 extends KaLevel.on(scene) {
  openTouch() {
    const { swans, hearts, fire, heat, duckling, feathers } = this;
    this.decoy(fire);
    this.drag(duckling, {
      moved: (touch) => {
        if (!meet(feathers, heat)) return;
        duckling.picture = 'famous';
        swans.picture = 'adoring';
        swans.run(hopBy({}, 0.8, { height: 20, hops: 3 }));
        hearts.active = true;
        duckling.run(hopBy({}, 0.8, { height: 40, hops: 2 }));
        this.right(touch, 1.5);
      },
    });
  }
}
