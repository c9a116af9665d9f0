import {
  area,
  bob,
  distance,
  eased,
  hide,
  hopTo,
  isTap,
  levelScene,
  meet,
  moveTo,
  picture,
  scaleTo,
  show,
  stir,
  together,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('她看3D电影头晕，少了什么？', {
  cinema: picture('cinema', { y: -40 }),
  projector: picture('projector', { y: 250 }),
  couple: picture(
    { amused: 'couple', protesting: 'coupleProtesting', startled: 'coupleStartled' },
    { x: -100, y: -118, life: 'breathe' },
    {
      couplesGlasses: area({ y: 71, width: 250, height: 188 }),
    },
  ),
  girl: picture(
    { dizzy: 'girl1', scared: 'girl2', thrilled: 'girlThrilled', inSunglasses: 'girlInSunglasses' },
    { x: 150, y: -118, life: 'breathe' },
    { face: area({ y: 90, width: 200, height: 210 }) },
  ),
  darkness: picture('darkness', { y: -40, active: false }),
  leftSeat: picture('chair1', { x: -125, y: -262 }),
  glasses: picture('glasses', { x: 78, y: -354, emptyCorners: { upperLeft: [30, 50] } }),
  rightSeat: picture('chair2', { x: 130, y: -262 }),
  // What peeps out of them, between the feet of the seat and below it.
  peeping: area({ x: 90, y: -385, width: 130, height: 46 }),
  sunglasses: picture('sunglasses', { x: -125, y: -396 }),
  blackout: picture('darkness', { y: -40, active: false }),
  powerCut: picture('powerCut', { x: 105, y: 132, active: false }),
  so3d: picture('so3d', { x: -162, y: 290, active: false }),
  popcorn: picture('popcorn', { x: -112, y: -60, active: false }),
  shark: picture({ open: 'shark', munching: 'sharkMunching' }, { x: 0, y: 240, scale: 0.2, active: false }),
});

/** Where the girl sits in the dark: closer to her friends. */
const CLOSER = { x: 44, y: -143 };
/** From how far on the seat goes behind everybody, so that it hides neither her nor the glasses. */
const ASIDE = 60;
/** Where the shark's jaws are when it has leapt out of the film. */
const JAWS = { x: -115, y: 138 };

/**
 * "The 3D film makes her dizzy. What is she missing?" Tap the 3D glasses that peep out from under the seat, or put them
 * on her; the seat can be dragged aside. In the sunglasses in full view she takes the film for a power cut; it is the
 * shark who looks good in them. Her friends need their own glasses, and five taps on the projector only turn the lights
 * out.
 */
export class LevelSorn5_255 extends WriteLevel.on(scene) {
  openTouch() {
    const {
      projector,
      couple,
      couplesGlasses,
      girl,
      face,
      darkness,
      glasses,
      peeping,
      rightSeat,
      sunglasses,
      popcorn,
      shark,
    } = this;
    const { blackout, powerCut, so3d } = this;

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
    this.clickTarget({
      elementNode: rightSeat,
      limitedRange: 'default',
      endType: 'error',
      moveCallback: () => {
        peeping.active = false;
        if (distance(rightSeat, rightSeat.startPos) < ASIDE || rightSeat.index < couple.index) return;
        this.setSiblingValue(rightSeat, couple);
      },
    });
    this.clickTarget({
      elementNode: sunglasses,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        this.moveTargetTo(sunglasses);
        this.react(girl, 'inSunglasses');
        this.showBriefly(blackout);
        this.showBriefly(powerCut);
        this.flash(sunglasses, { opacity: 0 }, 2);
      },
    });
    stir(girl);
    for (const part of [glasses, peeping])
      this.clickTarget({
        elementNode: part,
        limitedRange: 'callback',
        moveCallback: ({ step }) => {
          glasses.z = 1;
          glasses.x += step.x;
          glasses.y += step.y;
        },
        endType: 'userCallback',
        endCallback: (event) => {
          if (!isTap(event) && !meet(glasses, face)) return this.moveTargetTo(glasses);
          this.play('click');
          this.right(event, 2.8);
          glasses.active = sunglasses.active = darkness.active = false;
          girl.run('thrilled', bob(2));
          shark.run(show(), together(eased(moveTo({ x: -55, y: 158 }, 0.5), 'backOut'), scaleTo(1, 0.5)));
          so3d.run(wait(0.9), show());
          couple.run(wait(0.9), 'startled');
          // Up goes the popcorn, and the shark catches it.
          popcorn.run(wait(0.9), show(), hopTo(JAWS, 0.6, { height: 60 }), hide());
          shark.run(wait(1.5), 'munching', bob(2, 20));
        },
      });
  }
}
