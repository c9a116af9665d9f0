import { hopTo, levelScene, picture, SornLevel, scaleTo, together, wobble } from '#kit';

const scene = levelScene('下面谁的品位最土？', {
  garden: picture('garden', { y: -40 }),
  butterfly: picture({ smug: 'butterfly', cross: 'butterflyCross' }, { x: -122, y: 40, life: 'breathe' }),
  bee: picture(
    { busy: 'bee', proud: 'beeProud' },
    { x: 122, y: 40, life: 'breathe' },
    { ring: picture('ring', { x: -32, y: -80, active: false }) },
  ),
  mosquitos: picture({ sly: 'mosquitos', cross: 'mosquitosCross' }, { x: -122, y: -282, life: 'breathe' }),
  dung: picture('shit', { x: 122, y: -283, life: 'breathe' }),
  crown: picture('crown', { x: 118, y: -172, life: 'sway' }),
  fashion: picture('fashion', { x: -90, y: 205, active: false }),
  classic: picture('classic', { x: -90, y: -125, active: false }),
  natural: picture('natural', { x: 70, y: -108, active: false }),
  rustic: picture('rustic', { x: 40, y: 240, active: false }),
});

/** "Whose taste is the most 土?" Tap the bee: 土 is slang for tasteless, and her stall sells 土蜂蜜, farm honey. */
export class LevelSorn17_288 extends SornLevel.on(scene) {
  openTouch() {
    const { butterfly, bee, ring, mosquitos, dung, crown, fashion, classic, natural, rustic } = this;

    this.decoy(butterfly, () => {
      this.react(butterfly, 'cross');
      this.showBriefly(fashion);
    });
    this.decoy(mosquitos, () => {
      this.react(mosquitos, 'cross');
      this.showBriefly(classic);
    });
    this.decoy(dung, () => {
      dung.run(wobble(2, 4));
      this.showBriefly(natural);
    });
    this.touch(bee, { afterWin: false }, (touch) => {
      this.right(touch);
      for (const thing of [ring, rustic]) thing.active = true;
      bee.picture = 'proud';
      crown.run(together(hopTo({ x: 80, y: 138 }, 0.6, { height: 120 }), scaleTo(1.3, 0.6)));
      for (const loser of [butterfly, mosquitos, dung]) loser.run(wobble(2, 4));
    });
  }
}
