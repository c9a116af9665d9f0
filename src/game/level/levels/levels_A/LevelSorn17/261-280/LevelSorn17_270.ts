import { answerBox, area, bob, levelScene, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('', {
  question: picture('title1', { x: -40, y: 430 }),
  office: picture('office', { y: -40 }),
  boss: picture({ worried: 'boss', furious: 'bossFurious', inLove: 'bossInLove' }, { y: 150, life: 'breathe' }),
  safe: picture({ shut: 'box', open: 'boxOpen' }, { y: -190 }),
  // It reaches from the display, where its anchor is, down over the text field.
  lock: area({ y: -10, width: 320, height: 240, anchorY: 0.85 }),
  dial: picture('dial', { y: -318 }),
  input: answerBox({ hint: '请输入', y: -160, scale: 0.9 }),
  password: picture('title2', { x: 176, y: 430, springy: false }),
});

/** "To open the safe, enter the password." Drag the word "password" from the question into the lock: no code fits. */
export class LevelSorn17_270 extends SornLevel.on(scene) {
  openTouch() {
    const { boss, safe, lock, dial, input, password } = this;
    const refuse = () => {
      this.react(boss, 'furious');
      boss.run(bob(2, 16));
    };

    this.touch(dial, { on: 'press', silent: true }, () => {
      dial.run(wobble(2, 20));
      refuse();
    });
    this.answer(input, () => false, { missed: refuse });
    this.drag(password, {
      to: lock,
      tap: 'nothing',
      miss: 'home',
      afterWin: false,
      hit: () => {
        this.put(password, lock, 0);
        this.right(lock);
        for (const thing of [input, dial]) thing.active = false;
        safe.picture = 'open';
        boss.picture = 'inLove';
      },
    });
  }
}
