/*
 * Asks for a password with an answer box on a safe, but is won by dragging `password` onto the
 * safe. The check of typed answers returns false for every input, so typing always ends in
 * `refuse`, which also wobbles the draggable word as a hint. A hit turns the box off and starts
 * the word, safe and boss together, each with a wait of 1.1 s before its next change.
 */
import { answerBox, bob, hide, levelScene, picture, SornLevel, wait, wobble } from '#kit';

/**
 * The question is split into two pictures at the same height, 430, so that its last part can be
 * dragged by itself.
 */
const scene = levelScene('', {
  question: picture('title1', { x: -42, y: 430 }),
  office: picture('office', { y: -40 }),
  boss: picture(
    { worried: 'boss', furious: 'bossFurious', inLove: 'bossInLove', licking: 'bossLicking' },
    { x: -60, y: 185, life: 'breathe' },
  ),
  safe: picture({ hungry: 'box', disgusted: 'boxDisgusted', open: 'boxOpen', begging: 'boxBegging' }, { y: -175 }),
  input: answerBox({ hint: '请输入', y: -250, scale: 0.9 }),
  remark: picture({ nothing: null, yuck: 'yuck', fussy: 'fussy' }, { x: 120, y: 130 }),
  password: picture('title2', { x: 168, y: 430, springy: false }),
});

/**
 * Follows from the safe's place: it stands at y -175 and its picture has the mouth 80 higher,
 * which gives -95. Move the safe and this must move too.
 */
const MOUTH = { x: 0, y: -95 };

/**
 * "To open the safe, give it the password." Drag the word "password" from the question into its mouth: no code fits.
 */
export class LevelSorn17_270 extends SornLevel.on(scene) {
  openTouch() {
    const { boss, safe, input, remark, password } = this;
    const refuse = () => {
      this.react(safe, 'disgusted');
      this.react(remark, 'yuck');
      this.react(boss, 'furious');
      boss.run(bob(2, 16));
      password.runIfIdle(wobble(3, 6));
    };

    this.touch(boss, { silent: true }, () => this.react(boss, 'furious'));
    this.touch(safe, { silent: true }, () => {
      this.react(safe, 'disgusted', 1);
      this.react(remark, 'fussy');
      safe.runIfIdle(wobble(2, 3));
    });
    this.answer(input, () => false, { missed: refuse });
    this.drag(password, {
      to: safe,
      tap: 'nothing',
      miss: 'home',
      hit: () => {
        this.put(password, MOUTH, 0);
        this.right(MOUTH, 2.4);
        input.active = false;
        // The word was only the starter.
        password.run(wait(1.1), hide());
        safe.run('open', wait(1.1), 'begging', wobble(3, 2));
        boss.run('inLove', wait(1.1), 'licking', bob(2, 16));
      },
    });
  }
}
