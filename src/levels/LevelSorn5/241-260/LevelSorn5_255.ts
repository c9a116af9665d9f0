import { area, bob, eased, levelScene, moveTo, picture, scaleTo, stir, together, WriteLevel, wobble } from '#kit';

const scene = levelScene('她看3D电影头晕，少了什么？', {
  cinema: picture('cinema', { y: -40 }),
  projector: picture('projector', { y: 250 }),
  couple: picture(
    { amused: 'couple', protesting: 'coupleProtesting' },
    { x: -112, y: -95, life: 'breathe' },
    {
      couplesGlasses: area({ width: 250, height: 330 }),
    },
  ),
  girl: picture(
    { dizzy: 'girl1', scared: 'girl2', thrilled: 'girlThrilled', inSunglasses: 'girlInSunglasses' },
    { x: 150, y: -95, life: 'breathe' },
  ),
  darkness: picture('darkness', { y: -40, active: false }),
  leftSeat: picture('chair1', { x: -125, y: -262 }),
  glasses: picture('glasses', { x: 70, y: -362 }),
  rightSeat: picture('chair2', { x: 130, y: -262 }),
  sunglasses: picture('sunglasses', { x: -125, y: -396 }),
  shark: picture('shark', { x: 0, y: 240, scale: 0.2, active: false }),
});

/** Where the girl sits in the dark: closer to her friends. */
const CLOSER = { x: 20, y: -143 };

/**
 * "The 3D film makes her dizzy. What is she missing?" Tap the 3D glasses that peep out from under the seat, which can be
 * dragged aside. The sunglasses in full view make the film black, her friends need their own glasses, and five taps on
 * the projector only turn the lights out.
 */
export class LevelSorn5_255 extends WriteLevel.on(scene) {
  openTouch() {
    const { projector, couple, couplesGlasses, girl, darkness, glasses, rightSeat, sunglasses, shark } = this;

    stir(girl);
    this.clickTarget({
      elementNode: couplesGlasses,
      endType: 'error',
      startCallback: () => this.react(couple, 'protesting'),
    });
    this.tapMoreTarget({
      elementNode: projector,
      progressCallback: (share) => share > 0 && projector.runIfIdle(wobble(1, 4)),
      endCallback: () => {
        darkness.active = true;
        girl.picture = 'scared';
        girl.position = CLOSER;
        this.setSiblingValue(girl, couple);
      },
    });
    this.clickTarget({ elementNode: rightSeat, limitedRange: 'default', endType: 'error' });
    this.clickTarget({
      elementNode: sunglasses,
      limitedRange: 'default',
      endType: 'errorBack',
      wrongCallback: () => {
        this.react(girl, 'inSunglasses');
        this.flash(sunglasses, { opacity: 0 }, 2);
      },
    });
    // A player who carries them to her has found them too.
    this.clickTarget({
      elementNode: glasses,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        if (this.gameOver) return;
        this.play('click');
        this.right(event);
        // It may have been left before her face.
        this.moveTargetTo(rightSeat);
        glasses.active = false;
        darkness.active = false;
        girl.picture = 'thrilled';
        girl.run(bob(2));
        shark.active = true;
        shark.run(together(eased(moveTo({ x: -10, y: 150 }, 0.5), 'backOut'), scaleTo(1, 0.5)));
      },
    });
  }
}
