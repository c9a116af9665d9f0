import { levelScene, picture, SornLevel, stir } from '#kit';

const scene = levelScene('老公叹气：“这bèi子太短了！”帮帮他', {
  floor: picture('floor', { y: -40 }),
  bed: picture('bed', { y: 40 }),
  husband: picture(
    { sighing: 'husband', sneezing: 'husbandSneezing', asleep: 'husbandAsleep' },
    { y: 74, springy: false },
  ),
  quilt: picture('quilt', { y: -6, springy: false }),
  cat: picture('cat', { x: -130, y: -350, life: 'breathe' }),
  slippers: picture('slippers', { x: 110, y: -340 }),
  snore: picture('snore', { x: 150, y: 270, active: false, life: 'float' }),
});

/** The y between which the quilt can be pulled: over his feet, or up to his nose. */
const PULL_Y = { min: -50, max: 62 };
/** The y up to which the quilt covers his feet. */
const FEET_COVERED_Y = -45;

/** "'This life is too short!' sighs her husband." It sounds like "this quilt": pull it down over his feet. */
export class LevelSorn18_9 extends SornLevel.on(scene) {
  openTouch() {
    const { bed, husband, quilt, cat, slippers, snore } = this;
    for (const thing of [cat, slippers]) stir(thing);
    this.decoy(bed, () => this.react(husband, 'sneezing'));
    this.drag(quilt, {
      axis: 'y',
      within: ({ y }) => y >= PULL_Y.min && y <= PULL_Y.max,
      fits: () => quilt.y <= FEET_COVERED_Y,
      hit: (touch) => {
        this.right(touch);
        husband.picture = 'asleep';
        snore.active = true;
      },
      missed: () => this.react(husband, 'sneezing'),
    });
  }
}
