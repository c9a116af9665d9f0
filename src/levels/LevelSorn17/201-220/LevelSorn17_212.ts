import { bob, INK, levelScene, markFound, type Node, picture, SornLevel, type Touch, wobble } from '#kit';

const scene = levelScene('', {
  question: picture('text1', { y: 430 }),
  code: picture('text2', { x: -100, y: 430, tint: INK }),
  office: picture('office', { y: -40 }),
  boss: picture(
    { thinking: 'boss', shrugging: 'bossShrugging', blushing: 'bossBlushing', hugging: 'bossHugging' },
    { x: -130, y: -110, life: 'breathe' },
  ),
  safe: picture({ shut: 'safe', open: 'safeOpen', plundered: 'safePlundered' }, { x: 52, y: -258 }),
  note: picture('note', { x: 32, y: -138 }),
  forgotten: picture('forgotten', { x: -30, y: 185, active: false }),
  secret: picture('secret', { x: -30, y: 185, active: false }),
  missedYou: picture('missedYou', { x: -30, y: 185, active: false }),
});

/**
 * "Find the code of safe no. 808." Tap the number in the question, or drag it there: the forgetful boss has made it his
 * code.
 */
export class LevelSorn17_212 extends SornLevel.on(scene) {
  openTouch() {
    const { code, boss, safe, note, forgotten, secret, missedYou } = this;
    const shrug = () => {
      this.react(boss, 'shrugging');
      this.showBriefly(forgotten);
    };

    this.touch(boss, { silent: true }, shrug);
    const rattle = () => {
      safe.run(wobble(2, 3));
      shrug();
    };
    this.decoy(safe, 'tap', rattle);
    this.touch(safe, 'move', () => {
      safe.runIfIdle(wobble(2, 3));
      shrug();
    });
    // Under the note lies another, which is tired of being asked.
    this.drag(note, {
      miss: 'home',
      tap: (touch) => {
        this.wrong(touch, 'click');
        rattle();
      },
    });
    const unlock = (at: Touch | Node) => {
      this.right(at, 2.6);
      markFound(code);
      safe.picture = 'open';
      note.active = false;
      boss.picture = 'blushing';
      secret.active = true;
      this.after(1.2, () => {
        secret.active = false;
        safe.picture = 'plundered';
        boss.picture = 'hugging';
        boss.run(bob(2, 20));
        missedYou.active = true;
      });
    };
    this.touch(code, 'tap', unlock);
    code.z = 1;
    this.drag(code, {
      tap: 'nothing',
      drop: () => {
        this.sendHome(code);
        unlock(safe);
      },
    });
  }
}
