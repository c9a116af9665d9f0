import { hide, hopBy, hopTo, levelScene, picture, SornLevel, scaleTo, show, together, wait, wobble } from '#kit';

const scene = levelScene('要上网课了，按哪个按钮开电脑？', {
  room: picture('room', { y: -40 }),
  cables: picture('cables', { y: -20 }),
  computer: picture({ off: 'computer1', on: 'computer2', startled: 'teacherStartled' }, { x: -165, y: 190 }),
  toast: picture('toast', { x: 0, y: 190 }),
  toaster: picture('toaster', { x: 0, y: 175 }),
  tv: picture('tv', { x: 165, y: 190 }),
  monster: picture('demon', { x: 165, y: 190, active: false, life: 'shiver' }),
  whoIsThis: picture('whoIsThis', { x: -85, y: 318, active: false }),
  breakfast: picture('breakfast', { x: -110, y: 318, active: false }),
  mixedUp: picture('mixedUp', { x: 50, y: -318, active: false }),
  rightButton: picture({ up: 'bt1_1', pressed: 'bt1_2' }, { x: 165, y: -190 }),
  middleButton: picture({ up: 'bt3_1', pressed: 'bt3_2' }, { x: 0, y: -190 }),
  leftButton: picture({ up: 'bt2_1', pressed: 'bt2_2' }, { x: -165, y: -190 }),
  pupil: picture({ waiting: 'boy', scared: 'boyScared', glad: 'boyGlad' }, { x: -130, y: -350, life: 'breathe' }),
  newcomer: picture('newcomer', { x: 165, y: 190, scale: 0.5, active: false, life: 'breathe' }),
});

/**
 * "The online lesson begins. Which button starts the computer?" Press the right one: the cables cross, and no button
 * belongs to what its label says. The left one starts a monster film, and the middle one the toaster.
 */
export class LevelSorn5_78 extends SornLevel.on(scene) {
  openTouch() {
    const { computer, toast, toaster, tv, monster, newcomer, whoIsThis, breakfast, mixedUp, pupil } = this;
    const { rightButton, middleButton, leftButton } = this;
    this.decoy(pupil, 'tap', () => this.react(pupil, 'scared', 1));
    this.decoy([computer, tv], 'tap', (_touch, thing) => thing.runIfIdle(wobble(2, 3)));
    this.touch(rightButton, 'lift', (touch) => {
      if (![rightButton, computer].some(touch.over)) return;
      this.right(touch, 2.8);
      rightButton.picture = 'pressed';
      pupil.picture = 'glad';
      // The monster comes out of its film, with a schoolbag, and joins the lesson.
      monster.run(wait(0.5), show(), wait(0.6), hide());
      newcomer.run(wait(1.1), show(), together(hopTo({ x: 115, y: -355 }, 0.7, { height: 90 }), scaleTo(1, 0.7)));
      computer.run('on', wait(1.8), 'startled', wobble(2));
      whoIsThis.run(wait(1.9), show());
    });
    this.decoy(leftButton, () => {
      if (monster.active) return;
      this.showBriefly(monster, 0.7);
      this.react(leftButton, 'pressed', 0.7);
      this.react(pupil, 'scared', 0.7);
      this.showBriefly(mixedUp, 2.4);
    });
    // Breakfast is no mistake.
    this.touch(toaster, { silent: true }, () => toaster.runIfIdle(wobble(2, 3)));
    this.touch(middleButton, () => {
      this.react(middleButton, 'pressed', 0.7);
      this.showBriefly(breakfast, 2);
      toast.runIfIdle(hopBy({}, 0.9, { height: 85 }));
    });
  }
}
