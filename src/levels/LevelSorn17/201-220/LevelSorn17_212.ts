import { INK, levelScene, markFound, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('', {
  question: picture('text1', { y: 430 }),
  code: picture('text2', { x: -100, y: 430, tint: INK }),
  office: picture('office', { y: -40 }),
  boss: picture(
    { thinking: 'boss', shrugging: 'bossShrugging', blushing: 'bossBlushing' },
    { x: -130, y: -110, life: 'breathe' },
  ),
  safe: picture({ shut: 'safe', open: 'safeOpen' }, { x: 52, y: -258 }),
  forgotten: picture('forgotten', { x: -30, y: 185, active: false }),
  secret: picture('secret', { x: -30, y: 185, active: false }),
});

/** "Find the code of safe no. 808." Tap the number in the question: the forgetful boss has made it his code. */
export class LevelSorn17_212 extends SornLevel.on(scene) {
  openTouch() {
    const { code, boss, safe, forgotten, secret } = this;
    const shrug = () => {
      this.react(boss, 'shrugging');
      this.showBriefly(forgotten);
    };

    this.touch(boss, { silent: true }, shrug);
    this.decoy(safe, 'tap', () => {
      safe.run(wobble(2, 3));
      shrug();
    });
    this.touch(code, 'tap', (touch) => {
      this.right(touch);
      markFound(code);
      safe.picture = 'open';
      boss.picture = 'blushing';
      secret.active = true;
    });
  }
}
