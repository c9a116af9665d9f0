import { KaLevel, levelScene, meet, picture, shaken, show, wait, wobble } from '#kit';

const scene = levelScene('黑板上的小猫睡着了，怎么叫醒它？', {
  wall: picture('classroom', { y: -40 }),
  board: picture('blackboard', { y: -40 }),
  cat: picture(
    {
      asleep: 'role_1',
      grumbling: 'catGrumbling',
      tickled: 'catTickled',
      blinking: 'catBlinking',
      awake: 'role_2',
      scolding: 'catScolding',
    },
    { x: -34, y: -12, springy: false },
  ),
  smudge: picture('smudge', { active: false, springy: false }),
  sleep: picture('sleep', { x: 145, y: 214, springy: false }),
  bell: picture('bell', { x: -165, y: -345, life: 'sway' }),
  pupil: picture(
    { puzzled: 'pupil', deafened: 'pupilDeafened', amazed: 'pupilAmazed', dozing: 'pupilDozing' },
    { x: 132, y: -310, life: 'breathe' },
  ),
  snore: picture('snore', { x: 40, y: -205, active: false, life: 'float' }),
  remark: picture({ rocked: 'rocked', scolding: 'scolding' }, { x: -60, y: 245, active: false }),
});

/** "The kitten on the blackboard is asleep. Wake it." Rub out the chalk letters that say so. */
export class LevelKa5_149 extends KaLevel.on(scene) {
  openTouch() {
    const { cat, smudge, sleep, bell, pupil, snore, remark } = this;
    this.touch(pupil, () => this.react(pupil, 'amazed'));
    this.decoy(cat, () => this.react(cat, 'grumbling'));
    // Whoever strokes the kitten has chalk on the finger.
    this.touch(cat, 'move', ({ x, y }) => {
      smudge.position = { x, y };
      this.showBriefly(smudge);
      this.react(cat, 'tickled');
    });
    const answerShaking = () =>
      this.tilt(shaken({ progress: () => cat.runIfIdle(wobble(1, 4)) }), { silent: true }, () => {
        this.react(cat, 'tickled');
        this.showBriefly(remark);
        answerShaking();
      });
    answerShaking();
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
    this.rubAway(sleep, { progress: stirs }, (touch) => {
      this.right(touch, 2.4);
      sleep.active = false;
      cat.run('awake', wait(1.3), 'scolding', wobble(2, 3));
      remark.run(wait(1.3), 'scolding', show());
      // The sleep has to go somewhere.
      pupil.run('amazed', wait(0.8), 'dozing');
      snore.run(wait(0.8), show());
    });
    this.touch(sleep, 'tap', () => {
      sleep.runIfIdle(wobble(2, 5));
      this.react(cat, 'grumbling');
    });
  }
}
