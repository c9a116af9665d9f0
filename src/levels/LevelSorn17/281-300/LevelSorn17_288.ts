import { bob, hopTo, levelScene, picture, SornLevel, scaleTo, together, wobble } from '#kit';

const scene = levelScene('下面谁的品位最土？', {
  stage: picture('stage', { y: -40 }),
  butterfly: picture({ smug: 'butterfly', cross: 'butterflyCross' }, { x: -122, y: 83, life: 'breathe' }),
  mosquitos: picture({ sly: 'mosquitos', cross: 'mosquitosCross' }, { x: -120, y: -262, life: 'breathe' }),
  potato: picture('shit', { x: 122, y: -268, life: 'breathe' }),
  bee: picture({ calm: 'bee', exposed: 'beeExposed' }, { x: 112, y: 79, life: 'breathe' }),
  fashion: picture('fashion', { x: -90, y: 220, active: false }),
  couture: picture('couture', { x: -90, y: -128, active: false }),
  justAName: picture('justAName', { x: 70, y: -112, active: false }),
  born: picture('born', { x: 0, y: 215, active: false }),
});

/**
 * "Whose taste is the most 土?" Tap the bee. 土, "earth", is slang for tasteless, and her two stripes and her tie write the
 * very character.
 */
export class LevelSorn17_288 extends SornLevel.on(scene) {
  openTouch() {
    const { butterfly, bee, mosquitos, potato, fashion, couture, justAName, born } = this;

    this.decoy(butterfly, () => {
      this.react(butterfly, 'cross');
      this.showBriefly(fashion);
    });
    this.decoy(mosquitos, () => {
      this.react(mosquitos, 'cross');
      this.showBriefly(couture);
    });
    this.decoy(potato, () => {
      potato.run(wobble(2, 4));
      this.showBriefly(justAName);
    });
    this.touch(bee, (touch) => {
      this.right(touch);
      bee.picture = 'exposed';
      bee.z = 1;
      bee.run(together(hopTo({ x: 0, y: -5 }, 0.5, { height: 60 }), scaleTo(1.5, 0.5)), () => {
        born.active = true;
      });
      for (const loser of [butterfly, mosquitos, potato]) loser.run(bob(2));
    });
  }
}
