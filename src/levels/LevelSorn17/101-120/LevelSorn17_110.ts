import { button, EarlySorn17Level, levelScene, moveTo, picture, wobble } from '#kit';

const scene = levelScene('地震了！待在哪里最安全？', {
  village: picture('village', { y: 75 }),
  trees: picture('trees', { x: 142, y: -55, life: 'shiver' }),
  house: picture({ shaking: 'house', dizzy: 'houseDizzy' }, { x: -85, y: -50, life: 'shiver' }),
  cloud2: picture('cloud2', { x: -150, y: 290, life: 'float' }),
  plane: picture({ cruising: 'plane', found: 'planeFound' }, { x: 95, y: 200, life: 'float' }),
  cloud1: picture('cloud1', { x: 95, y: 205, life: 'float' }),
  says: picture({ nothing: null, shakesToo: 'shakesToo', bestOnGround: 'bestOnGround' }, { x: -90, y: 125 }),
  whatQuake: picture('whatQuake', { x: 20, y: 318, active: false }),
  answers: [
    button('A 在家里面', { x: -125, y: -290 }),
    button('B 桌子底下', { x: 125, y: -290 }),
    button('C 小树林里', { x: -125, y: -395 }),
    button('D 卫生间里', { x: 125, y: -395 }),
  ],
});

/** "An earthquake! Where is it safest?" Push the big cloud aside and tap the plane: only the ground shakes. */
export class LevelSorn17_110 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { house, trees, plane, cloud1, cloud2, says, whatQuake, answers } = this;
    const underTable = answers[1]!;
    this.decoy(answers, (touch) => {
      this.react(house, 'dizzy');
      this.react(says, touch.over(underTable) ? 'bestOnGround' : 'shakesToo', 2.5);
      trees.runIfIdle(wobble());
    });
    this.drag(cloud1, {
      axis: 'x',
      within: 'middle',
      tap: () => cloud1.runIfIdle(wobble()),
      miss: 'stay',
    });
    this.touch(plane, (touch) => {
      this.right(touch);
      plane.picture = 'found';
      whatQuake.active = true;
      says.active = false;
      cloud2.active = false;
      cloud1.run(moveTo({ x: -110 }, 0.3));
      plane.z = 1;
    });
  }
}
