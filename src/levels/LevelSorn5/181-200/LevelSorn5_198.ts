import { levelScene, meet, picture, scaleTo, show, WriteLevel, wobble } from '#kit';

const scene = levelScene('把井盖擦得干干净净', {
  street: picture('street', { y: -40 }),
  drain: picture('sewer', { x: 150, y: -130 }),
  hair: picture({ tuft: 'hair', washed: 'ghost' }, { x: 150, y: -80, life: 'sway' }),
  cover: picture(
    'wellcover',
    { x: -75, y: 130 },
    { reflection: picture('reflection', { active: false }), stain: picture('paint2') },
  ),
  cleaner: picture({ waiting: 'cleaner', happy: 'cleanerHappy' }, { x: -128, y: -260, life: 'breathe' }),
  paint: picture('paint', { x: 25, y: -350 }),
  shampoo: picture('shampoo', { x: 165, y: -345 }),
  onlyHair: picture('onlyHair', { x: 90, y: -220, active: false }),
  messier: picture('messier', { x: 20, y: -220, active: false }),
});

/**
 * "Get the manhole cover spotless." Rub the paint off with a finger. The shampoo is for hair only: in the drain it finds
 * some, with a ghost below it.
 */
export class LevelSorn5_198 extends WriteLevel.on(scene) {
  openTouch() {
    const { drain, hair, cover, reflection, stain, cleaner, paint, shampoo, onlyHair, messier } = this;
    this.clickTarget({
      elementNode: paint,
      limitedRange: 'default',
      endCallback: () => this.showBriefly(messier),
    });
    this.clickTarget({ elementNode: drain, endType: 'error', startCallback: () => hair.runIfIdle(wobble()) });
    this.clickTarget({ elementNode: cover, twoFinger: true, limitedRange: 'visible', endType: 'error' });
    this.rubTarget({
      elementNode: cover,
      rubType: 'opacity',
      opacityTarget: stain,
      rubCallback: () => {
        this.right(cover);
        cleaner.picture = 'happy';
        reflection.run(show());
      },
    });
    this.clickTarget({
      elementNode: shampoo,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(shampoo, drain),
      endCallback: () => {
        if (shampoo.isNotMove) return;
        shampoo.isNotMove = true;
        this.absorbAction({ elementNode: shampoo, movePos: drain });
        hair.picture = 'washed';
        hair.scale = 0.5;
        hair.run(scaleTo(1, 1));
      },
      crashOtherEndCallback: () => this.showBriefly(onlyHair),
    });
  }
}
