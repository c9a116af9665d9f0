import { area, INK, levelScene, meet, moveTo, picture, RED, WriteLevel } from '#kit';

const scene = levelScene('', {
  title1: picture('title1', { y: 430 }),
  title2: picture('title2', { y: 430, tint: INK }),
  sky: picture('sky', { y: 55 }),
  sun: picture('sun', { x: -170, y: 255 }),
  moon: picture('moon', { x: 170, y: 255 }),
  girl: picture(['girl1', 'girl2'], { y: 40 }, { girlCheckNode: area({ y: 60, width: 140, height: 140 }) }),
  rabbit: picture('rabbit', { x: 180, y: -110 }),
  stove: picture('stove', { x: -180, y: -110 }),
  cake1: picture('cake1', { x: -150, y: -350 }),
  cake2: picture('cake2', { y: -350 }),
  cake3: picture('cake3', { x: 150, y: -350 }),
});

/** The sun and the moon meet in the question: 日 and 月 make 明. */
export class LevelSorn7_36 extends WriteLevel.on(scene) {
  openTouch() {
    const { title1, title2, sun, moon, girl, girlCheckNode, stove, cake1, cake2, cake3 } = this;
    let eaten = 0;
    this.alignTitle({ elementArr: [title1, title2], offsetX: 18 });
    this.clickCallBack({
      elementNode: title2,
      endCallback: (event) => {
        title2.tint = RED;
        sun.run(moveTo({ x: -56, y: 276 }, 0.4));
        moon.run(moveTo({ x: 56, y: 276 }, 0.4));
        this.right(event);
      },
    });
    this.clickError({ elementNode: girl });
    for (const elementNode of [sun, moon, stove]) this.clickTarget({ elementNode, limitedRange: 'default' });
    for (const cake of [cake1, cake2, cake3])
      this.clickTarget({
        elementNode: cake,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meet(cake, girlCheckNode),
        endCallback: () => {
          if (cake.isNotMove) return;
          cake.isNotMove = true;
          eaten += 1;
          this.absorbAction({ elementNode: cake, movePos: girl });
          if (eaten === 3) girl.picture = 'girl2';
        },
      });
  }
}
