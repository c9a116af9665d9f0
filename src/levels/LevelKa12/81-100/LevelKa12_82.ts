import { area, hopTo, layer, levelScene, moveTo, picture, stir, WriteLevel, wobble, wobbleAtTouch } from '#kit';

const scene = levelScene('捉迷藏，小明躲到哪儿去了？', {
  classroom: layer({
    backdrop: picture('classroom', { y: -40 }),
    teacher: picture(
      { puzzled: 'teacher', helpless: 'teacherHelpless', laughing: 'teacherLaughing', strict: 'teacherStrict' },
      { x: -165, y: -130, life: 'breathe' },
    ),
    friends: picture({ reading: 'boygirl', shocked: 'friendsShocked' }, { x: 85, y: -270, life: 'breathe' }),
    comic: picture('book', { x: 85, y: -325 }),
    giggle: picture('giggle', { x: 190, y: 70, life: 'float' }),
    window: picture('window', { x: 590, y: 60 }),
    boy: picture({ hiding: 'boy', found: 'boyFound', stunned: 'boyStunned' }, { x: 600, y: -110 }),
    curtain: picture({ drawn: 'curtain_1', open: 'curtain_2' }, { x: 590, y: -20 }),
    shoes: area({ x: 600, y: -240, width: 150, height: 80 }),
    confiscated: picture('confiscated', { x: 440, y: 115, active: false }),
    nobody: picture('nobody', { x: 590, y: 235, active: false }),
  }),
  tooLarge: picture('tooLarge', { x: -75, y: 265, active: false }),
});

/** The way of a single finger, in units, after which the teacher remarks how heavy the room is. */
const PUSH = 40;
/** The way of a finger to the left, in units, that pulls the curtain open. */
const PULL = 100;

/**
 * "Hide-and-seek: where is Xiao Ming?" He giggles beyond the right edge. Push the classroom to the left with two
 * fingers: it is too large for one. Then draw the curtain to the left. His shoes stick out below: who touches them has
 * found him too. The teacher confiscates the comic, and giggles behind the curtain herself.
 */
export class LevelKa12_82 extends WriteLevel.on(scene) {
  openTouch() {
    const { classroom, teacher, friends, comic, giggle, boy, curtain, shoes, confiscated, nobody, tooLarge } = this;
    this.clickMainLayer(classroom, true);
    wobbleAtTouch(giggle);
    let alone = true;
    this.clickTarget({
      limitedRange: 'callback',
      endType: 'none',
      startCallback: () => {
        alone = true;
      },
      moveCallback: (event) => {
        const { start, point, fingers } = event;
        if (fingers.length > 1) alone = false;
        if (alone && Math.abs(point.x - start.x) >= PUSH) this.showBriefly(tooLarge);
      },
    });
    // A push that begins on a person moves the room too.
    this.clickTarget({
      elementNode: teacher,
      endType: 'error',
      wrongCallback: () => this.react(teacher, 'helpless'),
    });
    this.clickTarget({
      elementNode: friends,
      endType: 'error',
      wrongCallback: () => this.react(friends, 'shocked'),
    });
    const find = () => {
      this.right({ x: 80, y: 60 }, 3.4); // on the window, once the room has moved
      giggle.active = false;
      curtain.picture = 'open';
      boy.picture = 'found';
      // All come running, the comic too.
      teacher.picture = 'laughing';
      teacher.z = 1;
      teacher.run(hopTo({ x: 415 }, 0.6, { height: 40, hops: 2 }));
      for (const runner of [friends, comic]) runner.run(hopTo({ x: 745 }, 0.7, { height: 40, hops: 2 }));
      classroom.run(moveTo({ x: -boy.x }, 0.3));
      this.after(1, () => {
        comic.active = false;
        teacher.picture = 'strict';
        confiscated.active = true;
      });
      // Now she has the best hiding place, and the comic.
      this.after(1.9, () => {
        confiscated.active = false;
        boy.z = 1;
        boy.run(hopTo({ x: 430, y: -200 }, 0.4, { height: 40 }));
        teacher.run(hopTo({ x: 565 }, 0.4, { height: 20 }), () => {
          curtain.z = 2;
          curtain.picture = 'drawn';
          friends.z = 3;
          friends.picture = 'shocked';
          boy.z = 3;
          boy.picture = 'stunned';
          giggle.position = { x: 560, y: 235 };
          giggle.active = true;
        });
      });
    };
    stir(curtain);
    /** He denies it, and shuffles his feet. */
    const deny = () => {
      this.showBriefly(nobody);
      boy.runIfIdle(wobble());
    };
    this.slideTarget({
      elementNode: curtain,
      stopPropagation: true,
      direction: 'leftX',
      winDis: PULL,
      endCallback: find,
      missCallback: deny,
      wrongCallback: deny,
    });
    this.clickTarget({
      elementNode: shoes,
      stopPropagation: true,
      endType: 'userCallback',
      endCallback: () => {
        find();
      },
    });
  }
}
