import { bob, fadeTo, hopTo, levelScene, offer, picture, SornLevel, set, show, wait } from '#kit';

const scene = levelScene('小兔的爪子冻僵了，快帮它暖和起来', {
  snow: picture('snow', { y: -40 }),
  rabbit: picture(
    { freezing: 'girl1', thawing: 'girlThawing', recovering: 'girlRecovering', warm: 'girl2' },
    { y: 0, scale: 1.25, life: 'shiver' },
  ),
  steam: picture('steam', { y: 30, active: false, life: 'float' }),
  paws: picture('paws', { y: -108, life: 'shiver' }, { warmth: picture('pawsWarm', { opacity: 0 }) }),
  snowman: picture('snowman', { x: 400, y: -340, active: false }),
  rubMe: picture('rubMe', { x: 110, y: -208, active: false }),
  scarf: picture({ soft: 'scarf', frozen: 'scarfFrozen' }, { x: -170, y: -365 }),
  bottle: picture({ soft: 'hotwate', frozen: 'bottleFrozen' }, { y: -365 }),
  doughnut: picture({ soft: 'doughnut', frozen: 'doughnutFrozen' }, { x: 170, y: -365 }),
});

/** The movements of a finger on the paws that warm them up, in one touch or several. */
const MOVES = 85;

/**
 * "The rabbit's paws are frozen. Warm them up." Rub them: all the things that look warm are frozen stiff. A snowman
 * asks to be next.
 */
export class LevelSorn5_12 extends SornLevel.on(scene) {
  openTouch() {
    const { snowman, rubMe, rabbit, steam, paws, warmth, scarf, bottle, doughnut } = this;
    const body = [rabbit, paws];
    const comforts = [scarf, bottle, doughnut];
    let moves = 0;
    this.touch(body, 'move', () => {
      moves += 1;
      // The first strokes show the most.
      const share = Math.min(1, Math.sqrt(moves / MOVES));
      // Until the last stroke the paws stay bluish, and so ask for more.
      warmth.opacity = share === 1 ? 255 : 200 * share;
      rabbit.picture = share === 1 ? 'warm' : share > 0.8 ? 'recovering' : share > 0.3 ? 'thawing' : 'freezing';
      if (moves < MOVES) return;
      this.right(rabbit, 3);
      for (const part of body) part.run(set({ life: 'breathe' }), bob());
      steam.active = true;
      // Somebody else would like that, and shouldn't.
      for (const thing of comforts) thing.run(fadeTo(0, 0.3));
      snowman.run(wait(0.8), show(), hopTo({ x: 160, y: -340 }, 0.7, { height: 50, hops: 2 }));
      rubMe.run(wait(1.5), show());
    });
    // Each lift from the rabbit clicks, also after rubbing.
    this.touch(body, () => {});
    this.decoy(body, { on: 'tap', silent: true }, () => {
      for (const part of body) offer(part);
    });
    this.decoy(comforts, (_touch, thing) => this.react(thing, 'frozen'));
  }
}
