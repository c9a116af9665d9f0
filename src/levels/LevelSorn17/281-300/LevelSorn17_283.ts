import { choices, hopTo, levelScene, moveTo, picture, place, SornLevel, set, show, wait, wobble } from '#kit';

const scene = levelScene('他游过河要1小时，游回来要多久？', {
  river: picture('river', { y: 105 }),
  duck: picture('duck', { x: 170, y: -95, life: 'float' }),
  swimmer: picture({ calm: 'boy', offended: 'boyOffended', happy: 'boyHappy' }, { x: -10, y: 20, life: 'float' }),
  remark: picture(
    { sameSpeed: 'sameSpeed', tooFast: 'tooFast', tooSlow: 'tooSlow', unsure: 'unsure' },
    { x: -20, y: 180 },
  ),
  ahead: picture({ ahead: 'ahead', fare: 'fare' }, { x: -120, y: 146, active: false }),
  sum: picture('sum', { y: 270, active: false }),
  answers: choices('45分钟', '两个半小时', '1小时15分', '无法确定', '3个小时', '65分钟'),
});

/**
 * "He swims across the river in an hour. How long does the way back take?" Tap "两个半小时": it reads as two and a half
 * hours, but also as two half hours.
 */
export class LevelSorn17_283 extends SornLevel.on(scene) {
  openTouch() {
    const { duck, swimmer, remark, ahead, sum, answers } = this;
    const [shorter, twoHalfHours, , unsure] = answers;
    this.decoy(
      answers.filter((answer) => answer !== twoHalfHours),
      (_touch, answer) => {
        this.react(remark, answer === shorter ? 'tooFast' : answer === unsure ? 'unsure' : 'tooSlow');
        this.react(swimmer, 'offended');
      },
    );
    this.touch([swimmer, duck], { silent: true }, (_touch, one) => one.runIfIdle(wobble()));
    this.touch(twoHalfHours, (touch) => {
      this.right(touch, 2.8);
      remark.active = false;
      sum.active = true;
      swimmer.run('happy', set({ scaleX: -1 }), moveTo({ x: 20 }, 0.9));
      // The duck was faster, and takes a taxi back.
      duck.run(moveTo({ x: -165, y: -60 }, 0.6), wait(0.7), hopTo({ x: 85, y: 44 }, 0.4, { height: 60 }));
      ahead.run(wait(0.6), show(), wait(1.1), 'fare', place({ x: 85, y: 132 }));
    });
  }
}
