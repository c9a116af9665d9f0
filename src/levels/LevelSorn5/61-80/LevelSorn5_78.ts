import { levelScene, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('要上网课了，按哪个按钮开电脑？', {
  room: picture('room', { y: -40 }),
  cables: picture('cables', { y: -110 }),
  computer: picture({ off: 'computer1', on: 'computer2' }, { x: -122, y: 150 }),
  tv: picture('tv', { x: 128, y: 150 }),
  monster: picture('demon', { x: 128, y: 150, active: false, life: 'shiver' }),
  present: picture('present', { x: 100, y: 305, active: false }),
  mixedUp: picture('mixedUp', { y: -160, active: false }),
  pupil: picture({ waiting: 'boy', scared: 'boyScared', glad: 'boyGlad' }, { y: -318, life: 'breathe' }),
  rightButton: picture({ up: 'bt1_1', pressed: 'bt1_2' }, { x: 165, y: -330 }),
  leftButton: picture({ up: 'bt2_1', pressed: 'bt2_2' }, { x: -165, y: -330 }),
});

/**
 * "The online lesson begins. Which button starts the computer?" Press the right one: the cables cross, and the button
 * below the computer, whatever its label says, belongs to the television.
 */
export class LevelSorn5_78 extends SornLevel.on(scene) {
  openTouch() {
    const { computer, tv, monster, present, mixedUp, pupil, rightButton, leftButton } = this;
    for (const thing of [pupil, computer, tv]) this.decoy(thing, 'tap', () => thing.runIfIdle(wobble(2, 3)));
    this.touch([pupil, computer, tv], 'move', (_touch, thing) => thing.runIfIdle(wobble(2, 3)));
    this.touch(rightButton, 'lift', (touch) => {
      this.right(touch, 1.8);
      rightButton.picture = 'pressed';
      computer.picture = 'on';
      pupil.picture = 'glad';
      // The teacher calls the roll, and somebody else is present, too.
      this.after(0.6, () => {
        monster.active = true;
        present.active = true;
      });
    });
    this.decoy(leftButton, 'lift', () => {
      if (monster.active) return;
      this.showBriefly(monster, 0.7);
      this.react(leftButton, 'pressed', 0.7);
      this.react(pupil, 'scared', 0.7);
      this.showBriefly(mixedUp, 2.4);
    });
  }
}
