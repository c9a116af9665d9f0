import { answerBox, area, bob, levelScene, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('', {
  question: picture('title1', { x: -42, y: 430 }),
  office: picture('office', { y: -40 }),
  boss: picture(
    { worried: 'boss', furious: 'bossFurious', inLove: 'bossInLove', robbed: 'bossRobbed' },
    { x: -60, y: 185, life: 'breathe' },
  ),
  safe: picture({ hungry: 'box', disgusted: 'boxDisgusted', open: 'boxOpen', munching: 'boxMunching' }, { y: -175 }),
  // It reaches from the mouth, where its anchor is, down over the text field.
  lock: area({ y: -95, width: 340, height: 270, anchorY: 0.75 }),
  input: answerBox({ hint: '请输入', y: -250, scale: 0.9 }),
  yuck: picture('yuck', { x: 120, y: 130, active: false }),
  password: picture('title2', { x: 168, y: 430, springy: false }),
});

/**
 * "To open the safe, give it the password." Drag the word "password" from the question into its mouth: no code fits.
 */
export class LevelSorn17_270 extends SornLevel.on(scene) {
  openTouch() {
    const { boss, safe, lock, input, yuck, password } = this;
    const refuse = () => {
      this.react(safe, 'disgusted');
      this.showBriefly(yuck);
      this.react(boss, 'furious');
      boss.run(bob(2, 16));
      password.runIfIdle(wobble(3, 6));
    };

    this.touch(safe, { on: 'press', silent: true }, () => safe.runIfIdle(wobble(2, 3)));
    this.answer(input, () => false, { missed: refuse });
    this.drag(password, {
      to: lock,
      tap: 'nothing',
      miss: 'home',
      hit: () => {
        this.put(password, lock, 0);
        this.right(lock, 2.4);
        input.active = false;
        safe.picture = 'open';
        boss.picture = 'inLove';
        // The word was only the starter.
        this.after(1.1, () => {
          password.active = false;
          safe.picture = 'munching';
          safe.run(wobble(3, 2));
          boss.picture = 'robbed';
          boss.run(bob(2, 16));
        });
      },
    });
  }
}
