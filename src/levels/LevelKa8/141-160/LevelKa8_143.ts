import { area, KaLevel, levelScene, type Node, type Point, picture, scaleTo, stir, type Touch, wobble } from '#kit';

const scene = levelScene('怎样让他看起来更聪明？', {
  classroom: picture('classroom', { y: -40 }),
  sum: picture({ open: 'sum', botched: 'sumBotched', solved: 'sumSolved' }, { x: -20, y: 245 }),
  professor: picture(
    { calm: 'professor', surprised: 'professorSurprised', limp: 'professorLimp' },
    { x: 180, y: 190 },
    { title: picture('title', { y: -68 }) },
  ),
  man: picture(
    { puzzled: 'role', dizzy: 'manDizzy', asleep: 'manAsleep', proud: 'manProud' },
    { y: -114, life: 'breathe' },
  ),
  face: area({ y: -50, width: 240, height: 240 }),
  shine: picture('shine', { x: -178, y: 30, active: false, life: 'flicker' }),
  hair: picture('hair', { y: 42 }),
  plea: picture({ none: null, rubbed: 'pleaRubbed', lifted: 'pleaLifted' }, { x: -85, y: 215 }),
  desk: picture('desk', { y: -381 }),
  books: picture('books', { x: 180, y: -270 }),
  glasses: picture('glasses', { x: -140, y: -284 }),
});

/** An upward step of the finger sweeps the hair off if it is longer than this, in units. */
const SWIPE_STEP = 8;
/** A slow pull at it has to go so far up, in units. */
const SLOW_PULL = 45;
/** How long the man tries the glasses or the books, in seconds. */
const TRIAL_SECONDS = 1.2;
const UNDER_CHIN = { x: 30, y: -270 };
const EYES = { x: 0, y: -45 };

/**
 * "How can he look cleverer?" Swipe his limp hair up: now it stands like that of the professor on the wall, who can't
 * believe it.
 */
export class LevelKa8_143 extends KaLevel.on(scene) {
  openTouch() {
    const { sum, professor, man, face, shine, hair, plea, books, glasses } = this;
    this.decoy(man);
    this.touch(sum, () => this.react(sum, 'botched', 1.5));
    this.touch(professor, () => {
      this.react(professor, 'surprised', 1);
      professor.runIfIdle(wobble());
    });

    const standUp = (touch: Touch) => {
      man.picture = 'proud';
      hair.active = false;
      professor.picture = 'surprised';
      // There is only so much genius to go round.
      this.after(0.7, () => {
        professor.picture = 'limp';
        professor.position = { x: 155, y: 220 };
        professor.run(scaleTo(1.35, 0.2));
      });
      sum.picture = 'solved';
      shine.active = true;
      for (const thing of [books, glasses]) this.sendHome(thing, 0.2);
      this.right(touch, 1.5);
    };
    stir(hair, 60);
    // Whoever handles the hair has the idea, so the man lets slip which way it has to go, and how fast.
    this.touch(hair, 'move', (touch) => {
      const { way } = touch;
      if (way.y >= SLOW_PULL) return standUp(touch);
      this.react(plea, way.y > Math.abs(way.x) ? 'lifted' : 'rubbed', 2);
    });
    this.swipe(hair, 'up', SWIPE_STEP, standUp);

    // Trying the glasses or the books costs nothing: they only make him dizzy or sleepy.
    const offer = (thing: Node, place: Point, look: 'dizzy' | 'asleep') =>
      this.drag(thing, {
        to: face,
        when: () => man.picture !== 'dizzy' && man.picture !== 'asleep',
        miss: 'home',
        hit: () => {
          this.put(thing, place, 0.1);
          this.react(man, look, TRIAL_SECONDS);
          this.after(TRIAL_SECONDS, () => this.sendHome(thing, 0.2));
        },
      });
    offer(glasses, EYES, 'dizzy');
    offer(books, UNDER_CHIN, 'asleep');
  }
}
