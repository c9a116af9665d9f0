import { bob, levelScene, moveTo, picture, scaleTo, together, WriteLevel, wobble } from '#kit';

const scene = levelScene('有一位公主是假的，快拆穿她', {
  palace: picture('palace', { y: -40 }),
  fox: picture({ smug: 'girl1', sly: 'foxSly', shocked: 'foxShocked' }, { x: -100, y: -160 }),
  princess: picture(
    { calm: 'girl2', angry: 'princessAngry', happy: 'princessHappy', startled: 'princessStartled' },
    { x: 126, y: -160, life: 'breathe' },
  ),
  wig: picture({ worn: 'hair', offended: 'hairOffended' }, { x: -100, y: -34 }),
  real: picture('real', { x: 14, y: -225, active: false }),
  claim: picture({ claiming: 'claim', askingForProof: 'proof' }, { x: -85, y: 225, life: 'float' }),
});

/** How far the wig has to be pulled to come off, in units. */
const OFF = 80;

/**
 * "One of the princesses is a fake: unmask her." Pull the wig off the fox. To point at her is not enough: she asks for
 * proof. The wig insists that it is real hair.
 */
export class LevelSorn5_128 extends WriteLevel.on(scene) {
  openTouch() {
    const { fox, princess, wig, claim, real } = this;
    const askForProof = () => {
      this.react(fox, 'sly');
      this.react(claim, 'askingForProof');
    };
    this.clickTarget({ elementNode: princess, wrongCallback: () => this.react(princess, 'angry') });
    this.clickTarget({ elementNode: fox, wrongCallback: askForProof });
    this.clickTarget({
      elementNode: wig,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      moveCallback: () => {
        this.react(fox, 'shocked', 0.6);
      },
      crashResultFun: () => Math.hypot(wig.x - wig.startPos.x, wig.y - wig.startPos.y) >= OFF,
      wrongCallback: askForProof,
      endCallback: () => {
        this.right(fox, 2.6);
        wig.run(together(moveTo({ x: 14, y: -355 }, 0.35), scaleTo(0.8, 0.35)));
        claim.active = false;
        fox.picture = 'shocked';
        fox.run(wobble(3));
        princess.picture = 'happy';
        // Enough has been called false today.
        this.after(1, () => {
          wig.picture = 'offended';
          wig.run(bob(2));
          real.active = true;
          princess.picture = 'startled';
        });
      },
    });
  }
}
