import {
  bob,
  choices,
  hide,
  levelScene,
  moveTo,
  picture,
  place,
  SornLevel,
  scaleTo,
  spinAway,
  squash,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('照这速度，小美一口气吃20个苹果，要几分钟？', {
  restaurant: picture('restaurant', { y: 105 }),
  // He hopes for leftovers.
  pig: picture({ drooling: 'pig', stuffed: 'pigStuffed' }, { x: 175, y: -20, life: 'breathe' }),
  heap: picture('heap', { x: 95, y: -52 }),
  girl: picture({ doubtful: 'girl', aghast: 'girlAghast', full: 'girlFull' }, { x: -150, y: -30, life: 'breathe' }),
  topApples: picture('topApples', { x: 95, y: 48, life: 'sway' }),
  remark: picture(
    { none: null, tooMany: 'tooMany', full: 'full', pigOffers: 'pigOffers', leftovers: 'leftovers' },
    { x: 15, y: 136 },
  ),
  answers: choices('1分钟', '3分钟', '19分钟', '38分钟', '20分钟', '全错'),
});

/** Where the pig has room for all that it has eaten. */
const ROUND_X = 108;

/**
 * "At this pace, how long does Xiaomei need for 20 apples in one go?" Tap "全错": nobody can eat that many. Two fill her,
 * and the pig behind the heap gets the rest, which makes it as round as an apple.
 */
export class LevelSorn17_289 extends SornLevel.on(scene) {
  openTouch() {
    const { girl, pig, heap, topApples, remark, answers } = this;
    const allWrong = answers[5];
    // Fed, she shows how many apples she can eat.
    this.drag(topApples, {
      to: girl,
      tap: 'nothing',
      miss: 'home',
      hit: () => {
        topApples.active = false;
        this.react(girl, 'full');
        remark.runAs('talk', 'full', wait(2), 'none');
      },
    });
    this.touch(girl, { silent: true }, () => {
      girl.runIfIdle(wobble());
      this.react(girl, 'aghast');
    });
    this.touch(pig, { silent: true }, () => {
      pig.runIfIdle(wobble());
      remark.runAs('talk', 'pigOffers', wait(2), 'none');
    });
    this.decoy(answers.slice(0, -1), () => {
      this.react(girl, 'aghast');
      pig.runIfIdle(wait(1.4), bob(3));
      remark.runAs('talk', 'tooMany', wait(1.4), 'pigOffers', wait(2), 'none');
    });
    this.touch(allWrong, (touch) => {
      this.right(touch, 2.6);
      topApples.run(spinAway(girl.position, 0.4));
      heap.run(wait(0.9), together(scaleTo(0.1, 0.4), moveTo(pig, 0.4)), hide());
      girl.run(wait(0.4), 'full', wait(0.9), 'aghast');
      remark.runAs('talk', 'none', wait(0.4), 'full', wait(0.9), 'leftovers');
      pig.run(wait(1.3), 'stuffed', place({ x: ROUND_X }), together(squash(), wobble(3, 9)));
    });
  }
}
