import { choices, levelScene, picture, SornLevel, spinAway } from '#kit';

const scene = levelScene('照这速度，小美一口气吃20个苹果，要几分钟？', {
  restaurant: picture('restaurant', { y: 105 }),
  heap: picture('heap', { x: 95, y: -52 }),
  girl: picture({ doubtful: 'girl', aghast: 'girlAghast', full: 'girlFull' }, { x: -150, y: -30, life: 'breathe' }),
  topApples: picture('topApples', { x: 95, y: 48, life: 'sway' }),
  remark: picture({ none: null, tooMany: 'tooMany', starving: 'starving', full: 'full' }, { x: -40, y: 130 }),
  answers: choices('1分钟', '3分钟', '20分钟', '38分钟', '看她多饿', '全错'),
});

/** "At this pace, how long does Xiaomei need for 20 apples in one go?" Tap "全错": nobody can eat that many. */
export class LevelSorn17_289 extends SornLevel.on(scene) {
  openTouch() {
    const { girl, topApples, remark, answers } = this;
    const allWrong = answers[5];
    // Fed, she shows how many apples she can eat.
    this.drag(topApples, {
      to: girl,
      tap: 'nothing',
      miss: 'home',
      hit: () => {
        topApples.active = false;
        this.react(girl, 'full');
        this.react(remark, 'full');
      },
    });
    this.decoy(answers.slice(0, -1), (_touch, answer) => {
      this.react(girl, 'aghast');
      this.react(remark, answer === answers[4] ? 'starving' : 'tooMany');
    });
    this.touch(allWrong, (touch) => {
      this.right(touch);
      topApples.run(spinAway(girl.position, 0.4), () => {
        girl.picture = 'full';
        remark.picture = 'full';
      });
    });
  }
}
