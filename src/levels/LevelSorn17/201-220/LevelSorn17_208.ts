import { levelScene, moveTo, picture, pulse, SornLevel, scaleTo, together, turnTo, wobble } from '#kit';

const scene = levelScene('下面这道题，哪里能白拿1分？', {
  office: picture('office', { y: -40 }),
  blackboard: picture('blackboard', { y: 130 }),
  ring: picture('circle', { x: -162, y: 196, scale: 0.7, opacity: 0 }),
  mark: picture('mark', { x: -175, y: 105, rotation: -12, active: false }),
  pupil: picture(
    { worried: 'pupil', crying: 'pupilCrying', proud: 'pupilProud' },
    { x: -135, y: -450, anchorY: 0, life: 'breathe' },
  ),
  teacher: picture(
    { bored: 'teacher', dizzy: 'teacherDizzy', givingIn: 'teacherGivingIn' },
    { x: 140, y: -450, anchorY: 0, life: 'breathe' },
  ),
  noPoints: picture('noPoints', { x: 30, y: -62, active: false }),
  onePoint: picture('onePoint', { x: 40, y: -62, active: false }),
});

/** Where the pupil wears his point like a crown. */
const ON_HIS_HEAD = { x: -135, y: -150 };

/** "Which part of this sum earns a point for free?" Tap the character 解, "solution": teachers give a point for it. */
export class LevelSorn17_208 extends SornLevel.on(scene) {
  openTouch() {
    const { blackboard, ring, mark, pupil, teacher, noPoints, onePoint } = this;
    this.decoy(blackboard, () => {
      this.react(teacher, 'dizzy');
      this.react(pupil, 'crying');
      this.showBriefly(noPoints);
      teacher.run(wobble(3, 5));
    });
    this.touch(ring, (touch) => {
      this.right(touch);
      ring.opacity = 255;
      mark.active = true;
      mark.run(pulse(), together(moveTo(ON_HIS_HEAD, 0.4), scaleTo(2.2, 0.4), turnTo(0, 0.4)));
      onePoint.active = true;
      teacher.picture = 'givingIn';
      pupil.picture = 'proud';
    });
  }
}
