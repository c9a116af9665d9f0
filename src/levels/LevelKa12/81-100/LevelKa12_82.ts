import {
  hide,
  hopTo,
  layer,
  levelScene,
  moveTo,
  picture,
  set,
  show,
  stir,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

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
    confiscated: picture('confiscated', { x: 440, y: 115, active: false }),
    nobody: picture('nobody', { x: 590, y: 235, active: false }),
  }),
  tooLarge: picture('tooLarge', { x: -75, y: 165, active: false }),
});

/** The way of a single finger, in units, after which the teacher remarks how heavy the room is. */
const PUSH = 40;
/** The way of a finger to the left, in units, that pulls the curtain open. */
const PULL = 100;

/**
 * "Hide-and-seek: where is Xiao Ming?" He giggles beyond the right edge. Push the classroom to the left with two
 * fingers: it is too large for one. Then draw the curtain aside. His shoes stick out below. The teacher confiscates the
 * comic, and giggles behind the curtain herself.
 */
export class LevelKa12_82 extends WriteLevel.on(scene) {
  openTouch() {
    const { classroom, teacher, friends, comic, giggle, boy, curtain, confiscated, nobody, tooLarge } = this;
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
        if (!alone || Math.abs(point.x - start.x) < PUSH) return;
        this.showBriefly(tooLarge);
        this.react(teacher, 'helpless');
      },
    });
    for (const [person, grimace] of [
      [teacher, () => this.react(teacher, 'helpless')],
      [friends, () => this.react(friends, 'shocked')],
    ] as const)
      this.clickTarget({ elementNode: person, stopPropagation: true, singlePoint: true, wrongCallback: grimace });
    const find = () => {
      this.right({ x: 80, y: 60 }, 3.4); // on the window, once the room has moved
      classroom.run(moveTo({ x: -boy.x }, 0.3));
      // All come running. The teacher confiscates the comic, and has the best hiding place herself.
      friends.run(set({ z: 3 }), hopTo({ x: 745 }, 0.7, { height: 40, hops: 2 }), wait(1.6), 'shocked');
      comic.run(set({ z: 3 }), hopTo({ x: 745 }, 0.7, { height: 40, hops: 2 }), wait(0.3), hide());
      teacher.run('laughing', set({ z: 1 }), hopTo({ x: 415 }, 0.6, { height: 40, hops: 2 }), wait(0.4), 'strict');
      teacher.run(wait(1.9), hopTo({ x: 565 }, 0.4, { height: 20 }));
      confiscated.run(wait(1), show(), wait(0.9), hide());
      boy.run('found', wait(1.9), set({ z: 3 }), hopTo({ x: 430, y: -200 }, 0.4, { height: 40 }), 'stunned');
      curtain.run('open', wait(2.3), set({ z: 2 }), 'drawn');
      giggle.run(hide(), wait(2.3), set({ x: 560, y: 235 }), show());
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
    this.clickCallBack({ elementNode: boy, endCallback: deny });
  }
}
