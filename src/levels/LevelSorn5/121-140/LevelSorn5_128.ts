import { levelScene, meet, middleOf, moveTo, picture, scaleTo, show, together, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('有一位公主是假的，快拆穿她', {
  palace: picture('palace', { y: -40 }),
  fox: picture({ smug: 'girl1', sly: 'foxSly', shocked: 'foxShocked' }, { x: -100, y: -160 }),
  princess: picture(
    { calm: 'girl2', angry: 'princessAngry', happy: 'princessHappy', startled: 'princessStartled' },
    { x: 126, y: -160, life: 'breathe' },
  ),
  wig: picture({ worn: 'hair', offended: 'hairOffended' }, { x: -100, y: -34 }),
  real: picture('real', { x: 14, y: -225, active: false }),
  claim: picture(
    { claiming: 'claim', askingForProof: 'proof', denying: 'stillOn', begging: 'giveBack' },
    { x: -85, y: 225, life: 'float' },
  ),
});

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
    // The picture of the fox has wide margins.
    const isOff = () => !meet(wig, middleOf(fox, 0.75, 1));
    this.clickTarget({ elementNode: princess, wrongCallback: () => this.react(princess, 'angry') });
    this.clickTarget({ elementNode: fox, wrongCallback: askForProof });
    this.clickTarget({
      elementNode: wig,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      moveCallback: () => {
        this.react(fox, 'shocked', 0.6);
        this.react(claim, isOff() ? 'begging' : 'denying');
      },
      crashResultFun: isOff,
      wrongCallback: () => this.react(claim, 'denying'),
      endCallback: () => {
        this.right(fox, 2.6);
        claim.active = false;
        fox.run('shocked', wobble(3));
        // Enough has been called false today.
        wig.run(together(moveTo({ x: 14, y: -350 }, 0.35), scaleTo(0.7, 0.35)), wait(0.65), 'offended', wobble(2));
        real.run(wait(1), show());
        princess.run('happy', wait(1), 'startled');
      },
    });
  }
}
