import { bob, isTap, levelScene, picture, SornLevel, stir } from '#kit';

const scene = levelScene('天太冷了，快让她暖和起来', {
  snow: picture('snow', { y: -40 }),
  rabbit: picture(
    { freezing: 'girl1', thawing: 'girlThawing', recovering: 'girlRecovering', warm: 'girl2' },
    { y: -22, scale: 1.25, life: 'shiver' },
  ),
  scarf: picture({ soft: 'scarf', frozen: 'scarfFrozen' }, { x: -170, y: -365 }),
  bottle: picture({ soft: 'hotwate', frozen: 'bottleFrozen' }, { y: -365 }),
  doughnut: picture({ soft: 'doughnut', frozen: 'doughnutFrozen' }, { x: 170, y: -365 }),
});

/** The movements of a finger on the rabbit that warm her up, in one touch or several. */
const MOVES = 85;

/**
 * "It's so cold. Warm the rabbit up." Rub her, as one rubs one's hands: all the things that look warm are frozen stiff.
 */
export class LevelSorn5_12 extends SornLevel.on(scene) {
  openTouch() {
    const { rabbit, scarf, bottle, doughnut } = this;
    let moves = 0;
    stir(rabbit);
    this.touch(rabbit, 'move', () => {
      moves += 1;
      if (moves >= MOVES / 6) rabbit.picture = 'thawing';
      if (moves >= MOVES * 0.8) rabbit.picture = 'recovering';
      if (moves < MOVES) return;
      this.right(rabbit, 1.6);
      rabbit.picture = 'warm';
      rabbit.life = 'breathe';
      rabbit.run(bob());
    });
    this.touch(rabbit, 'release', (touch) => isTap(touch.event) && this.wrong(touch));
    for (const thing of [scarf, bottle, doughnut]) {
      stir(thing);
      this.touch(thing, 'move', () => this.react(thing, 'frozen'));
      this.decoy(thing, () => this.react(thing, 'frozen'));
    }
  }
}
