import { INK, isTap, levelScene, meet, near, picture, WriteLevel } from '#kit';

const scene = levelScene('', {
  country: picture({ winter: 'winter', spring: 'spring' }, { y: -40, springy: false }),
  snowfall: picture('snowfall', { y: 90, life: 'float' }),
  woman: picture(
    { wrapped: 'girl', freezing: 'womanFreezing', happy: 'womanHappy' },
    { x: -50, y: -160, life: 'breathe' },
  ),
  coat: picture('coat1', { x: -50, y: -160, springy: false }),
  scarf: picture('coat2', { x: -50, y: -160, springy: false }),
  summerHat: picture('bikini', { x: 150, y: -345 }),
  stillHere: picture('stillHere', { x: 55, y: 95, active: false }),
  // The question is two pictures, so that its last word can be dragged.
  questionStart: picture('text1', { y: 430, tint: INK }),
  winterWord: picture('text2', { y: 430, tint: INK }),
});

/**
 * "How do you chase away / winter?" Drag the word "winter" off the screen. Taking off her coat, or putting on a summer hat,
 * only makes the woman shiver.
 */
export class LevelSorn5_143 extends WriteLevel.on(scene) {
  openTouch() {
    const { country, snowfall, woman, coat, scarf, summerHat, stillHere, questionStart, winterWord } = this;
    const loose = { limitedRange: 'default', endType: 'error' } as const;
    const feelCold = () => {
      const wrapped = near(coat, woman, 70) && !meet(summerHat, woman);
      woman.picture = wrapped ? 'wrapped' : 'freezing';
      woman.life = wrapped ? 'breathe' : 'shiver';
    };
    this.alignTitle({ elementArr: [questionStart, winterWord] });
    this.clickTarget({ elementNode: summerHat, ...loose, moveCallback: feelCold });
    this.clickTarget({
      elementNode: coat,
      ...loose,
      moveCallback: () => {
        scarf.position = coat.position;
        feelCold();
      },
    });
    this.clickTarget({
      elementNode: winterWord,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (this.gameOver) return;
        if (!this.isOutScreen({ elementNode: winterWord })) {
          this.moveTargetTo(winterWord);
          if (isTap(event)) return;
          this.react(woman, 'freezing');
          this.showBriefly(stillHere);
          return;
        }
        this.right(winterWord);
        for (const gone of [winterWord, snowfall, coat, scarf, summerHat]) gone.active = false;
        country.picture = 'spring';
        woman.picture = 'happy';
        woman.life = 'breathe';
      },
    });
  }
}
