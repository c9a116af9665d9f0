import {
  bob,
  INK,
  isTap,
  levelScene,
  meetAlone,
  moveBy,
  moveTo,
  picture,
  RED,
  show,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('', {
  // The question is two pictures, so that its last words can be touched.
  questionStart: picture('title1', { y: 430, tint: INK }),
  immortals: picture('title2', { y: 430, tint: INK }),
  clouds: picture('clouds', { y: 75 }),
  woodcutter: picture('woodcutter', { x: 90, y: -25, active: false }),
  mountain: picture('mountain', { x: 78, y: -10, emptyCorners: { upperLeft: [110, 180], upperRight: [100, 140] } }),
  person: picture(
    { wondering: 'role', shrugging: 'roleShrugging', climbing: 'roleClimbing', immortal: 'roleImmortal' },
    { x: -165, y: -20, life: 'breathe' },
  ),
  sum: picture({ solved: 'sum', asked: 'sumAsked' }, { y: 300, active: false }),
  meToo: picture('meToo', { x: 110, y: 185, active: false }),
  answers: [picture('bt1', { x: -165, y: -330 }), picture('bt2', { y: -330 }), picture('bt3', { x: 165, y: -330 })],
});

/**
 * "Who is the person beside the mountain? / Even immortals can hardly guess." Tap "immortals": the sign for one, 仙, is
 * written as a person, 亻, beside a mountain, 山.
 */
export class LevelSorn5_159 extends WriteLevel.on(scene) {
  openTouch() {
    const { questionStart, immortals, woodcutter, mountain, person, sum, meToo, answers } = this;
    const shrug = () => {
      this.react(person, 'shrugging');
      mountain.runIfIdle(wobble(1, 2));
    };
    this.alignTitle({ elementArr: [questionStart, immortals] });
    for (const thing of [...answers, mountain]) this.clickError({ elementNode: thing, wrongCallback: shrug });
    // A person beside a mountain: the sum is right, but has yet to be solved.
    this.clickTarget({
      elementNode: person,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) {
          this.wrong(event, 'click');
          shrug();
        } else if (meetAlone(person, mountain)) {
          sum.picture = 'asked';
          this.showBriefly(sum, 2.5);
          this.react(person, 'climbing');
        }
        this.moveTargetTo(person);
      },
    });
    const solve = () => {
      this.right(immortals, 2.6);
      immortals.tint = RED;
      sum.run('solved', show());
      person.run('immortal', moveBy({ y: 35 }, 0.5), bob(2));
      // The woodcutter works beside the mountain, too.
      woodcutter.run(wait(0.9), show(), moveTo({ x: 198 }, 0.3));
      meToo.run(wait(1.3), show());
    };
    this.clickCallBack({ elementNode: immortals, endCallback: solve });
    // They won't come down to him.
    this.clickTarget({
      elementNode: immortals,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => this.react(person, 'shrugging'),
    });
  }
}
