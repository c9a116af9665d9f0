import { bob, INK, isTap, levelScene, meetAlone, moveBy, picture, RED, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('', {
  // The question is two pictures, so that its last words can be touched.
  questionStart: picture('title1', { y: 430, tint: INK }),
  immortals: picture('title2', { y: 430, tint: INK }),
  clouds: picture('clouds', { y: 75 }),
  mountain: picture('mountain', { x: 78, y: -10 }),
  person: picture(
    { wondering: 'role', shrugging: 'roleShrugging', climbing: 'roleClimbing', immortal: 'roleImmortal' },
    { x: -165, y: -20, life: 'breathe' },
  ),
  sum: picture({ solved: 'sum', asked: 'sumAsked' }, { y: 300, active: false }),
  grumbler: picture('grumbler', { x: -165, y: -322, active: false }),
  woodcutter: picture('bt1', { x: -165, y: -330 }),
  hunter: picture('bt2', { y: -330 }),
  farmer: picture('bt3', { x: 165, y: -330 }),
  meToo: picture('meToo', { x: 58, y: -222, active: false }),
});

/**
 * "Who is the person beside the mountain? / Even immortals can hardly guess." Tap "immortals": the sign for one, 仙, is
 * written as a person, 亻, beside a mountain, 山.
 */
export class LevelSorn5_159 extends WriteLevel.on(scene) {
  openTouch() {
    const { questionStart, immortals, mountain, person, sum, grumbler, meToo, woodcutter, hunter, farmer } = this;
    this.alignTitle({ elementArr: [questionStart, immortals] });
    for (const thing of [woodcutter, hunter, farmer, mountain])
      this.clickTarget({
        elementNode: thing,
        endType: 'error',
        endCallback: () => {
          this.react(person, 'shrugging');
          mountain.runIfIdle(wobble(1, 2));
        },
      });
    // A person beside a mountain: the sum is right, but has yet to be solved.
    this.clickTarget({
      elementNode: person,
      limitedRange: 'visible',
      endType: 'crashCallback',
      crashResultFun: () => meetAlone(person, mountain),
      orBring: mountain,
      wrongCallback: () => this.react(person, 'shrugging'),
      endCallback: () => {
        sum.picture = 'asked';
        this.showBriefly(sum, 2.5);
        this.react(person, 'climbing', 1.5);
        mountain.runIfIdle(wobble(3, 3));
        this.after(1.5, () => this.moveTargetTo(person));
      },
    });
    const solve = () => {
      this.right(immortals, 2.6);
      // The woodcutter, who works beside the mountain, pops up behind his button.
      grumbler.run(wait(0.9), show(), moveBy({ y: 102 }, 0.2), () => {
        meToo.active = true;
        woodcutter.run(wobble());
      });
      immortals.tint = RED;
      sum.picture = 'solved';
      sum.active = true;
      person.picture = 'immortal';
      person.run(moveBy({ y: 35 }, 0.5), bob(2));
    };
    this.clickCallBack({ elementNode: immortals, endCallback: solve });
    // Whoever takes the word to the man has named him too.
    this.clickTarget({
      elementNode: immortals,
      limitedRange: 'default',
      endType: 'crashCallbackNotClick',
      crashResultFun: () => [person, mountain].some((one) => meetAlone(immortals, one)),
      endCallback: (event) => {
        if (isTap(event)) return;
        this.moveTargetTo(immortals);
        solve();
      },
    });
  }
}
