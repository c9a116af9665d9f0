import { KaLevel, lengthOf, levelScene, meet, picture, type Touch, wobble } from '#kit';

const scene = levelScene('黑板上的小猫睡着了，怎么叫醒它？', {
  wall: picture('classroom', { y: -40 }),
  board: picture('blackboard', { y: -40 }),
  cat: picture(
    {
      asleep: 'role_1',
      grumbling: 'catGrumbling',
      smudged: 'catSmudged',
      blinking: 'catBlinking',
      awake: 'role_2',
      scolding: 'catScolding',
    },
    { x: -34, y: -12, springy: false },
  ),
  sleep: picture('sleep', { x: 145, y: 214, springy: false }),
  bell: picture('bell', { x: -165, y: -345, life: 'sway' }),
  pupil: picture(
    { puzzled: 'pupil', deafened: 'pupilDeafened', amazed: 'pupilAmazed', dozing: 'pupilDozing' },
    { x: 132, y: -310, life: 'breathe' },
  ),
  snore: picture('snore', { x: 40, y: -205, active: false, life: 'float' }),
  scolding: picture('scolding', { x: -30, y: 245, active: false }),
});

/** How far the letters have to be pulled, in units. */
const PULLED_OFF = 130;

/** "The kitten on the blackboard is asleep. Wake it." Rub out the chalk letters that say so, or pull them away. */
export class LevelKa5_149 extends KaLevel.on(scene) {
  openTouch() {
    const { cat, sleep, bell, pupil, snore, scolding } = this;
    this.decoy(cat, { on: 'tap' }, () => this.react(cat, 'grumbling'));
    // Whoever strokes the kitten has chalk on the finger.
    this.touch(cat, 'move', () => this.react(cat, 'smudged'));
    this.drag(bell, {
      miss: 'home',
      tap: 'nothing',
      picked: () => {
        bell.runIfIdle(wobble());
        this.react(pupil, 'deafened');
        cat.runIfIdle(wobble(1, 2));
      },
      moved: () => {
        if (!meet(bell, cat)) return;
        this.react(cat, 'grumbling');
        cat.runIfIdle(wobble(2, 3));
      },
    });
    const stirs = (worn: number) => {
      if (worn > 0.3) cat.picture = 'blinking';
    };
    const wake = (touch: Touch) => {
      this.right(touch, 2.4);
      sleep.active = false;
      cat.picture = 'awake';
      pupil.picture = 'amazed';
      // The sleep has to go somewhere.
      this.after(0.8, () => {
        pupil.picture = 'dozing';
        snore.active = true;
      });
      this.after(1.3, () => {
        cat.picture = 'scolding';
        cat.run(wobble(2, 3));
        scolding.active = true;
      });
    };
    this.rubAway(sleep, { progress: stirs }, wake);
    this.touch(sleep, 'tap', () => {
      sleep.runIfIdle(wobble(2, 5));
      this.react(cat, 'grumbling');
    });
    // The letters can also be pulled off the board.
    this.touch(sleep, 'move', (touch) => lengthOf(touch.way) > PULLED_OFF && wake(touch));
  }
}
