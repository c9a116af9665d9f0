import { levelScene, meetAlone, moveBy, moveTo, picture, set, show, squash, WriteLevel, wait } from '#kit';

const scene = levelScene('怎样让每张桌子都坐一男一女？', {
  canteen: picture('canteen', { y: -40 }),
  teacher: picture(
    { strict: 'teacher', speechless: 'teacherSpeechless', paying: 'teacherPaying' },
    { x: 80, y: 175, life: 'breathe' },
  ),
  boy1: picture({ bored: 'boy1', clinging: 'boy1Clings', quarrelling: 'boy1Quarrels' }, { x: -75, y: -25 }),
  boy2: picture({ bored: 'boy2', clinging: 'boy2Clings', quarrelling: 'boy2Quarrels' }, { x: 75, y: -25 }),
  girl1: picture({ bored: 'girl1', clinging: 'girl1Clings', quarrelling: 'girl1Quarrels' }, { x: -75, y: -285 }),
  girl2: picture({ bored: 'girl2', clinging: 'girl2Clings', quarrelling: 'girl2Quarrels' }, { x: 75, y: -285 }),
  boysTable: picture('table', { y: -115 }),
  highFive: picture('kiss', { x: 0, y: -180, active: false }),
  girlsTable: picture('table', { y: -375 }),
  walls: [-26, -286].map((y) => picture('wall', { y, active: false })),
  // On top of the upper wall.
  borderGuard: picture('guard', { x: 0, y: 68, active: false, life: 'breathe' }),
  warning: picture({ stop: 'warning', toll: 'toll' }, { x: 0, y: 165, active: false }),
});

/**
 * "How do you seat a boy and a girl at each table?" Drag any child to one of the other table, and the two swap seats.
 * While the teacher is out, two of them slap hands. Friends don't like to part, and new neighbours first build a wall
 * of books across their table, which the cat of the canteen guards.
 */
export class LevelKa12_90 extends WriteLevel.on(scene) {
  openTouch() {
    const { teacher, boy1, boy2, girl1, girl2, highFive, walls, borderGuard, warning } = this;
    const boys = [boy1, boy2];
    const pupils = [boy1, boy2, girl1, girl2];
    let teacherOut = false;

    for (const pupil of pupils)
      this.clickTarget<typeof pupil>({
        elementNode: pupil,
        singlePoint: true,
        limitedRange: 'visible',
        endType: 'crashCallback',
        moveCallback: () => {
          const friend = pupils.find((one) => one !== pupil && boys.includes(one) === boys.includes(pupil));
          if (friend?.picture === 'bored') this.react(friend, 'clinging', 1.2);
        },
        crashFunReturnArr: () => {
          const partner = pupils.find((one) => boys.includes(one) !== boys.includes(pupil) && meetAlone(pupil, one));
          return [!teacherOut && partner !== undefined, partner];
        },
        endCallback: (event, partner) => {
          if (!partner) return;
          this.right(event, 2.9);
          this.moveTargetTo(pupil, partner.startPos);
          this.moveTargetTo(partner, pupil.startPos);
          for (const one of pupils) one.picture = 'quarrelling';
          for (const wall of walls) wall.run(wait(0.3), show(), squash());
          // Where there is a border, somebody guards it.
          for (const thing of [borderGuard, warning]) thing.run(wait(0.7), show(), squash());
          // And who guards it wants to be paid.
          warning.run(wait(1.8), 'toll', set({ x: -78 }));
          teacher.run('speechless', wait(1.8), 'paying', moveTo({ x: 136 }, 0.2));
        },
      });

    this.clickTarget({
      elementNode: teacher,
      singlePoint: true,
      limitedRange: 'default',
      moveY: false,
      endType: 'crashCallback',
      moveCallback: () => {
        if (teacherOut || Math.abs(teacher.x) <= this.node.width / 2) return;
        teacherOut = true;
        teacher.isNotMove = true;
        teacher.run(
          moveBy({ x: 100 * Math.sign(teacher.x) }, 0.5),
          () => {
            for (const one of [boy2, girl1]) one.active = false;
            highFive.active = true;
          },
          wait(1),
          () => {
            for (const one of [boy2, girl1]) one.active = true;
            highFive.active = false;
            teacher.position = teacher.startPos;
            teacher.isNotMove = false;
            teacherOut = false;
          },
        );
      },
    });
  }
}
