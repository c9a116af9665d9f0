import { hopTo, levelScene, meet, picture, SornLevel, scaleTo, type Touch, together, wait, wobble } from '#kit';

const scene = levelScene('老公叹气：“这bèi子太短了！”帮帮他', {
  floor: picture('floor', { y: -40 }),
  bed: picture('bed', { y: 40 }),
  husband: picture(
    {
      sighing: 'husband',
      sneezing: 'husbandSneezing',
      aged: 'husbandAged',
      ticklish: 'husbandTicklish',
      asleep: 'husbandAsleep',
    },
    { y: 74, springy: false },
  ),
  quilt: picture('quilt', { y: -6, springy: false }),
  cat: picture({ asleep: 'cat', playing: 'catPlaying' }, { x: -130, y: -350, life: 'breathe' }),
  noodles: picture('noodles', { x: 115, y: -335 }),
  beard: picture('beard', { x: 0, y: 26, active: false, springy: false }),
  stillCold: picture('stillCold', { x: 60, y: 330, active: false }),
  snore: picture('snore', { x: 150, y: 270, active: false, life: 'float' }),
});

/** The y between which the quilt can be pulled, and that from which it covers his feet. */
const PULL_Y = { min: -50, max: -6 };
const FEET_COVERED_Y = -45;
/** The scale to which two fingers have to stretch the quilt. */
const LONGER = 1.44;

/** Where the cat plays with his toes. */
const AT_HIS_FEET = { x: -62, y: -178 };
/** Where the cat lies in the end, and its scale: nearly as wide as the quilt. */
const ON_HIS_CHEST = { x: -8, y: 48 };
const STRETCHED = 1.65;

/**
 * "'This life is too short!' sighs her husband." It sounds like "this quilt": pull it down over his feet, or make it
 * longer. Noodles for a long life give him a long beard, and his feet are as cold as before.
 */
export class LevelSorn18_9 extends SornLevel.on(scene) {
  openTouch() {
    const { bed, husband, quilt, cat, noodles, beard, stillCold, snore } = this;
    const sneeze = () => this.react(husband, 'sneezing');
    this.touch(cat, { on: 'press', silent: true }, sneeze);
    const growOld = () => {
      this.react(husband, 'aged', 2.4);
      this.showBriefly(beard, 2.4);
      this.showBriefly(stillCold, 2.4);
    };
    this.drag(noodles, { tap: 'offer', miss: 'home', missed: () => (meet(noodles, bed) ? growOld() : sneeze()) });
    this.decoy(bed, sneeze);
    const cover = (touch: Touch) => {
      this.right(touch, 2.4);
      this.put(quilt, { y: PULL_Y.min }, 0.1);
      husband.picture = 'asleep';
      snore.active = true;
      // What the quilt now lacks at the top, the cat makes up for, at its full length.
      cat.stopRuns();
      cat.rotation = 0;
      cat.run(wait(0.4), together(hopTo(ON_HIS_CHEST, 0.6, { height: 90 }), scaleTo(STRETCHED, 0.6)));
    };
    this.drag(quilt, {
      axis: 'y',
      within: ({ y }) => y >= PULL_Y.min && y <= PULL_Y.max,
      fits: () => quilt.y <= FEET_COVERED_Y,
      hit: cover,
      // Bare toes are the cat's favourite toy.
      missed: () => {
        this.react(husband, 'ticklish', 1.8);
        husband.runIfIdle(wait(0.4), wobble(2, 4));
        if (!cat.busy) this.react(cat, 'playing', 1.8);
        cat.runIfIdle(hopTo(AT_HIS_FEET, 0.4, { height: 60 }), wobble(3, 3), hopTo(cat.startPos, 0.4, { height: 60 }));
      },
    });
    this.pinch(quilt, { min: 1, max: LONGER, axis: 'y', scaled: (scale, touch) => scale === LONGER && cover(touch) });
  }
}
