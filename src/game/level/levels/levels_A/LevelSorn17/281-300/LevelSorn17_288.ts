import { bob, levelScene, type Node, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('下面谁的品位最土？', {
  garden: picture('garden', { y: -40 }),
  butterfly: picture({ smug: 'butterfly', cross: 'butterflyCross' }, { x: -122, y: 40, life: 'breathe' }),
  bee: picture(
    { busy: 'bee', proud: 'beeProud' },
    { x: 122, y: 40, life: 'breathe' },
    { ring: picture('ring', { x: -32, y: -80, active: false }) },
  ),
  mosquitos: picture({ sly: 'mosquitos', cross: 'mosquitosCross' }, { x: -122, y: -282, life: 'breathe' }),
  dung: picture('shit', { x: 122, y: -274, life: 'breathe' }),
  fashion: picture('fashion', { x: -90, y: 205, active: false }),
  classic: picture('classic', { x: -90, y: -125, active: false }),
  natural: picture('natural', { x: 90, y: -118, active: false }),
  rustic: picture('rustic', { x: 55, y: 220, active: false }),
});

/** "Whose taste is the most 土?" Tap the bee: 土 is slang for tasteless, and her stall sells 土蜂蜜, farm honey. */
export class LevelSorn17_288 extends SornLevel.on(scene) {
  openTouch() {
    const { butterfly, bee, ring, mosquitos, dung, fashion, classic, natural, rustic } = this;
    const say = (retort: Node) => this.flash(retort, { active: true }, 1.3, { restart: true });

    this.decoy(butterfly, () => {
      this.flash(butterfly, { picture: 'cross' }, 1.3, { restart: true });
      say(fashion);
    });
    this.decoy(mosquitos, () => {
      this.flash(mosquitos, { picture: 'cross' }, 1.3, { restart: true });
      say(classic);
    });
    this.decoy(dung, () => {
      dung.run(wobble(2, 4));
      say(natural);
    });
    this.touch(bee, { afterWin: false }, (touch) => {
      this.right(touch);
      for (const retort of [fashion, classic, natural]) retort.active = false;
      for (const thing of [ring, rustic]) thing.active = true;
      bee.picture = 'proud';
      bee.run(bob());
    });
  }
}
