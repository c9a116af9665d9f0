import { area, levelScene, meetAlone, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('有一位公主是假的，快拆穿她', {
  palace: picture('palace', { y: -40 }),
  fox: picture(
    { smug: 'girl1', sly: 'foxSly', shocked: 'foxShocked' },
    { x: -106, y: -152 },
    { face: area({ y: 69, width: 138, height: 120 }) },
  ),
  princess: picture(
    { calm: 'girl2', angry: 'princessAngry', happy: 'princessHappy' },
    { x: 128, y: -152, life: 'breathe' },
  ),
  wig: picture('hair', { x: -106, y: -21 }),
  claim: picture({ claiming: 'claim', askingForProof: 'proof' }, { x: -90, y: 200, life: 'float' }),
});

/**
 * "One of the princesses is a fake: unmask her." Pull the wig off the fox. To point at her is not enough: she asks for
 * proof.
 */
export class LevelSorn5_128 extends WriteLevel.on(scene) {
  openTouch() {
    const { fox, face, princess, wig, claim } = this;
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
        if (!this.gameOver) this.react(fox, 'shocked', 0.6);
      },
      crashResultFun: () => !meetAlone(wig, face),
      wrongCallback: askForProof,
      endCallback: () => {
        this.right(fox);
        wig.active = false;
        claim.active = false;
        fox.picture = 'shocked';
        fox.run(wobble(3));
        princess.picture = 'happy';
      },
    });
  }
}
