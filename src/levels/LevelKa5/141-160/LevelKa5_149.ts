import { KaLevel, levelScene, picture, wobble } from '#kit';

const scene = levelScene('黑板上的小猫睡着了，怎么叫醒它？', {
  wall: picture('classroom', { y: -40 }),
  board: picture('blackboard', { y: -40 }),
  cat: picture(
    { asleep: 'role_1', grumbling: 'catGrumbling', smudged: 'catSmudged', blinking: 'catBlinking', awake: 'role_2' },
    { x: -34, y: -12, springy: false },
  ),
  sleep: picture('sleep', { x: 145, y: 214, springy: false }),
  bell: picture('bell', { x: -165, y: -345, life: 'sway' }),
  pupil: picture(
    { puzzled: 'pupil', deafened: 'pupilDeafened', amazed: 'pupilAmazed' },
    { x: 132, y: -310, life: 'breathe' },
  ),
});

/** "The kitten on the blackboard is asleep. Wake it." Rub out the chalk letters that say so. */
export class LevelKa5_149 extends KaLevel.on(scene) {
  openTouch() {
    const { cat, sleep, bell, pupil } = this;
    this.decoy(cat, { on: 'tap' }, () => this.react(cat, 'grumbling'));
    // Whoever strokes the kitten has chalk on the finger.
    this.touch(cat, 'move', () => this.react(cat, 'smudged'));
    this.touch(bell, () => {
      bell.runIfIdle(wobble());
      this.react(pupil, 'deafened');
    });
    const stirs = (worn: number) => {
      if (worn > 0.3) cat.picture = 'blinking';
    };
    this.rubAway(sleep, { progress: stirs }, (touch) => {
      this.right(touch);
      cat.picture = 'awake';
      pupil.picture = 'amazed';
    });
  }
}
