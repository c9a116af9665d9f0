import { area, KaLevel, levelScene, moveTo, type Node, type Point, picture, set, stir, wait, wobble } from '#kit';

/** The hair as it is seen, without the eyes that its picture's box covers. */
const HAIR = [
  [-170, 130],
  [170, 130],
  [170, -60],
  [146, -130],
  [120, -92],
  [-120, -92],
  [-146, -130],
  [-170, -60],
] as const;

const scene = levelScene('怎样让他看起来更聪明？', {
  classroom: picture('classroom', { y: -40 }),
  sum: picture({ open: 'sum', botched: 'sumBotched', solved: 'sumSolved' }, { x: -20, y: 245 }),
  professor: picture(
    { calm: 'professor', surprised: 'professorSurprised', limp: 'professorLimp' },
    { x: 180, y: 190 },
    { title: picture('title', { y: 100 }) },
  ),
  man: picture(
    { puzzled: 'role', dizzy: 'manDizzy', asleep: 'manAsleep', proud: 'manProud' },
    { y: -114, life: 'breathe' },
  ),
  face: area({ y: -50, width: 240, height: 240 }),
  shine: picture('shine', { x: -178, y: 30, active: false, life: 'flicker' }),
  hair: picture('hair', { y: 42, outline: HAIR, exact: true }),
  plea: picture({ none: null, rubbed: 'pleaRubbed', lifted: 'pleaLifted' }, { x: -85, y: 215 }),
  desk: picture('desk', { y: -381 }),
  books: picture('books', { x: 198, y: -283, scale: 0.75 }),
  glasses: picture('glasses', { x: -193, y: -301, scale: 0.52 }),
});

/** An upward step of the finger sweeps the hair off if it is longer than this, in units. */
const SWIPE_STEP = 8;
/** How long the man tries the glasses or the books, in seconds. */
const TRIAL_SECONDS = 1.2;
const UNDER_CHIN = { x: 30, y: -270 };
const EYES = { x: 0, y: -68 };

/**
 * "How can he look cleverer?" Swipe his limp hair up: now it stands like that of the professor on the wall, who can't
 * believe it.
 */
export class LevelKa8_143 extends KaLevel.on(scene) {
  openTouch() {
    const { sum, professor, man, face, shine, hair, plea, books, glasses } = this;
    this.decoy(man, () => this.react(man, 'dizzy', 1));
    this.touch(sum, () => this.react(sum, 'botched', 1.5));
    this.touch(professor, () => {
      this.react(professor, 'surprised', 1);
      professor.runIfIdle(wobble());
    });

    stir(hair, 60);
    // Whoever handles the hair has the idea, so the man lets slip which way it has to go, and how fast.
    this.touch(hair, 'move', ({ way }) => this.react(plea, way.y > Math.abs(way.x) ? 'lifted' : 'rubbed', 2));
    this.swipe(hair, 'up', SWIPE_STEP, (touch) => {
      this.right(touch, 2);
      hair.active = false;
      man.picture = 'proud';
      shine.active = true;
      sum.picture = 'solved';
      // There is only so much genius to go round.
      professor.run('surprised', wait(0.7), 'limp', set({ x: 160, y: 206, scale: 1.2 }));
      for (const thing of [books, glasses]) this.sendHome(thing, 0.2);
    });

    // The glasses only make him dizzy, and the books sleepy.
    const offer = (thing: Node, spot: Point, look: 'dizzy' | 'asleep') =>
      this.drag(thing, {
        to: face,
        when: () => !thing.busy,
        miss: 'home',
        tap: 'nothing',
        hit: () => {
          this.react(man, look, TRIAL_SECONDS);
          thing.runUntouched(moveTo(spot, 0.1), wait(TRIAL_SECONDS), moveTo(thing.startPos, 0.2));
        },
      });
    offer(glasses, EYES, 'dizzy');
    offer(books, UNDER_CHIN, 'asleep');
  }
}
