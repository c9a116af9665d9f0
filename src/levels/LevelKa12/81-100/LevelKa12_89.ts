import { bob, levelScene, meetAlone, moveTo, picture, pulse, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('小明不想上台唱歌，怎么办？', {
  garden: picture('garden', { y: -40 }),
  teacher: picture(
    { calling: 'teacher', clapping: 'teacherClapping', deafened: 'teacherDeafened' },
    { x: -122, y: 20, life: 'breathe' },
  ),
  boy: picture({ sitting: 'boy_sit', standing: 'boy_stand', relieved: 'boyRelieved' }, { x: 138, y: -5, anchorY: 1 }),
  table: picture('table', { x: 138, y: -225 }),
  excuse: picture('excuse', { x: 25, y: -70, active: false }),
  dog: picture({ waiting: 'dog_1', humming: 'dogHumming', singing: 'dog_2' }, { x: -120, y: -340, life: 'breathe' }),
  monkey: picture(
    { raising: 'monkey', itching: 'monkeyItching', deafened: 'monkeyDeafened' },
    { x: 165, y: -350, life: 'breathe' },
  ),
  itch: picture('itch', { x: 110, y: -215, active: false }),
  choice: picture('target', { x: -20, y: 265 }),
  offer: picture('offer', { x: 125, y: 62, active: false }),
  judge: picture('judge', { x: -158, y: 232, active: false }),
});

/**
 * "Xiao Ming doesn't want to sing on stage. What now?" The hand with "your turn" is on its way to him. Catch it, and
 * drag it to the dog, who hums already. The monkey who puts up its hand only itches. He howls so badly that the boy
 * would rather do it himself.
 */
export class LevelKa12_89 extends WriteLevel.on(scene) {
  openTouch() {
    const { teacher, boy, excuse, dog, monkey, itch, choice, offer, judge } = this;
    let caught = false;
    /** Whether the hand was last dropped on the teacher, or on the monkey. */
    let judged = false;
    let raised = false;
    /** Sends the hand on its way to the boy, again and again. */
    const targetMove = () => {
      caught = false;
      choice.stopRuns();
      choice.position = choice.startPos;
      choice.run(
        moveTo({ x: boy.x, y: boy.y + 100 }, 4),
        () => {
          boy.picture = 'standing';
          this.showBriefly(excuse);
          this.showCross(choice);
        },
        wait(0.5),
        () => {
          boy.picture = 'sitting';
          targetMove();
        },
      );
    };

    const sing = () => {
      this.right(choice, 2.6);
      choice.active = false;
      dog.picture = 'singing';
      boy.picture = 'relieved';
      teacher.picture = 'clapping';
      this.after(0.8, () => {
        teacher.picture = monkey.picture = 'deafened';
        dog.run(wobble(2));
        offer.active = true;
        offer.run(pulse());
      });
    };

    this.clickTarget({
      elementNode: teacher,
      singlePoint: true,
      limitedRange: 'visible',
      wrongCallback: () => teacher.runIfIdle(wobble(2)),
    });
    const scratch = () => {
      this.react(monkey, 'itching', 2.2);
      this.showBriefly(itch, 2.2);
      this.react(dog, 'humming', 2.2);
    };
    this.clickTarget({ elementNode: monkey, singlePoint: true, limitedRange: 'visible', wrongCallback: scratch });
    // The dog may also be taken to the hand, which waits meanwhile, or to where it is going.
    this.clickTarget({
      elementNode: dog,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'crashCallbackNotClick',
      startCallback: () => {
        choice.stopRuns();
        boy.picture = 'sitting';
      },
      crashResultFun: () => meetAlone(choice, dog) || meetAlone(boy, dog),
      endCallback: () => {
        this.moveTargetTo(dog);
        sing();
      },
      crashOtherEndCallback: () => {
        dog.runIfIdle(wobble(2));
        targetMove();
      },
      takenCallback: targetMove,
    });
    // Tapped, or pulled away from the hand.
    this.clickTarget({
      elementNode: boy,
      singlePoint: true,
      endType: 'userCallback',
      endCallback: (event) => {
        if (boy.picture === 'standing') return;
        this.play('click');
        this.react(boy, 'standing');
        this.showBriefly(excuse);
        this.showCross(event);
      },
    });
    this.clickTarget({
      elementNode: choice,
      singlePoint: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      moveCallback: () => {
        if (caught) return;
        caught = true;
        choice.stopRuns();
        boy.picture = 'sitting';
      },
      crashResultFun: () => {
        judged = meetAlone(choice, teacher);
        raised = meetAlone(choice, monkey);
        return meetAlone(choice, dog);
      },
      endCallback: sing,
      crashOtherEndCallback: (_event, tap) => {
        if (judged) this.showBriefly(judge);
        else if (raised) scratch();
        if (tap) {
          choice.stopRuns();
          boy.picture = 'sitting';
          choice.run(bob(), targetMove);
        } else if (caught) targetMove();
      },
      takenCallback: targetMove,
    });
    targetMove();
  }
}
