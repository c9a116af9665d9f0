import { levelScene, meetAlone, moveTo, picture, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('小明不想上台唱歌，怎么办？', {
  garden: picture('garden', { y: -40 }),
  teacher: picture(
    { calling: 'teacher', clapping: 'teacherClapping', deafened: 'teacherDeafened' },
    { x: -122, y: 20, life: 'breathe' },
  ),
  boy: picture(
    { sitting: 'boy_sit', standing: 'boy_stand', relieved: 'boyRelieved', prepared: 'boyPrepared' },
    { x: 138, y: -5, anchorY: 1 },
  ),
  table: picture('table', { x: 138, y: -225 }),
  excuse: picture('excuse', { x: 25, y: -70, active: false }),
  dog: picture({ waiting: 'dog_1', humming: 'dogHumming', singing: 'dog_2' }, { x: -120, y: -340, life: 'breathe' }),
  monkey: picture(
    { raising: 'monkey', itching: 'monkeyItching', deafened: 'monkeyDeafened' },
    { x: 165, y: -350, life: 'breathe' },
  ),
  itch: picture('itch', { x: 110, y: -215, active: false }),
  choice: picture('target', { x: -20, y: 265 }),
  judge: picture('judge', { x: -158, y: 232, active: false }),
});

/**
 * "Xiao Ming doesn't want to sing on stage. What now?" The hand with "your turn" is on its way to him. Catch it, and
 * drag it to the dog. The monkey who puts up its hand only itches. The dog howls so badly that all cover their ears,
 * and the boy knew it.
 */
export class LevelKa12_89 extends WriteLevel.on(scene) {
  openTouch() {
    const { teacher, boy, excuse, dog, monkey, itch, choice, judge } = this;
    let caught = false;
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

    const scratch = () => {
      this.react(monkey, 'itching', 2.2);
      this.showBriefly(itch, 2.2);
    };
    for (const [one, joke] of [
      [teacher, () => teacher.runIfIdle(wobble(2))],
      [dog, () => this.react(dog, 'humming')],
    ] as const)
      this.clickTarget({ elementNode: one, singlePoint: true, limitedRange: 'visible', wrongCallback: joke });
    monkey.on('start', scratch);
    let startled = false;
    this.clickCallBack({
      elementNode: boy,
      endCallback: (event) => {
        if (startled) return;
        startled = true;
        this.after(1, () => {
          startled = false;
        });
        this.react(boy, 'standing', 1);
        this.showBriefly(excuse, 1);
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
      crashResultFun: () => meetAlone(choice, dog),
      endCallback: () => {
        this.right(choice, 2.6);
        choice.active = false;
        dog.run('singing', wait(0.8), wobble(2));
        teacher.run('clapping', wait(0.8), 'deafened');
        monkey.run(wait(0.8), 'deafened');
        boy.run('relieved', wait(1.4), 'prepared');
      },
      wrongCallback: () => {
        if (meetAlone(choice, teacher)) this.showBriefly(judge);
        else if (meetAlone(choice, monkey)) scratch();
      },
      crashOtherEndCallback: () => {
        if (caught) targetMove();
      },
      takenCallback: targetMove,
    });
    targetMove();
  }
}
