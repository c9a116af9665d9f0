import { area, INK, levelScene, meet, moveTo, picture, RED, WriteLevel } from '#kit';

const scene = levelScene('', {
  // The question is two pictures, so that its last character can be touched.
  questionStart: picture('title1', { y: 430 }),
  lastCharacter: picture('title2', { y: 430, tint: INK }),
  sky: picture('sky', { y: 55 }),
  sun: picture('sun', { x: -170, y: 255 }),
  moon: picture('moon', { x: 170, y: 255 }),
  fairy: picture({ slim: 'girl1', full: 'girl2' }, { y: 40 }, { face: area({ y: 60, width: 140, height: 140 }) }),
  rabbit: picture('rabbit', { x: 180, y: -110 }),
  stove: picture('stove', { x: -180, y: -110 }),
  mooncakes: [
    picture('cake1', { x: -150, y: -350 }),
    picture('cake2', { y: -350 }),
    picture('cake3', { x: 150, y: -350 }),
  ],
});

/**
 * "Where do the sun and the moon meet? Point it out." Tap the question's last character, 明: it is written as the sign
 * for sun, 日, beside the sign for moon, 月.
 */
export class LevelSorn7_36 extends WriteLevel.on(scene) {
  openTouch() {
    const { questionStart, lastCharacter, sun, moon, fairy, face, stove, mooncakes } = this;
    this.alignTitle({ elementArr: [questionStart, lastCharacter], offsetX: 18 });
    this.clickCallBack({
      elementNode: lastCharacter,
      endCallback: (event) => {
        lastCharacter.tint = RED;
        sun.run(moveTo({ x: -56, y: 276 }, 0.4));
        moon.run(moveTo({ x: 56, y: 276 }, 0.4));
        this.right(event);
      },
    });
    this.clickError({ elementNode: fairy });
    for (const thing of [sun, moon, stove]) this.clickTarget({ elementNode: thing, limitedRange: 'default' });

    // Feeding the fairy is no mistake, but wins nothing.
    let eaten = 0;
    for (const cake of mooncakes)
      this.clickTarget({
        elementNode: cake,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meet(cake, face),
        endCallback: () => {
          if (cake.isNotMove) return;
          cake.isNotMove = true;
          eaten += 1;
          this.absorbAction({ elementNode: cake, movePos: fairy });
          if (eaten === mooncakes.length) fairy.picture = 'full';
        },
      });
  }
}
