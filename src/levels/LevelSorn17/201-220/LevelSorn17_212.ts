import { bob, hide, INK, levelScene, markFound, type Node, picture, SornLevel, type Touch, wait, wobble } from '#kit';

const scene = levelScene('', {
  question: picture('text1', { y: 430 }),
  code: picture('text2', { x: -100, y: 430, tint: INK }),
  office: picture('office', { y: -40 }),
  boss: picture(
    { thinking: 'boss', blank: 'bossBlank', blushing: 'bossBlushing', hugging: 'bossHugging' },
    { x: -130, y: -110, life: 'breathe' },
  ),
  safe: picture({ shut: 'safe', open: 'safeOpen', plundered: 'safePlundered' }, { x: 52, y: -258 }),
  note: picture('note', { x: 32, y: -138 }),
  remark: picture({ none: null, forgotten: 'forgotten', secret: 'secret', missedYou: 'missedYou' }, { x: -30, y: 185 }),
});

/**
 * "Find the code of safe no. 808." Tap the number in the question, or drag it to the safe: the forgetful boss has made
 * it his code.
 */
export class LevelSorn17_212 extends SornLevel.on(scene) {
  openTouch() {
    const { code, boss, safe, note, remark } = this;
    const admit = () => {
      this.react(boss, 'blank');
      this.react(remark, 'forgotten');
    };
    const unlock = (at: Touch | Node) => {
      this.right(at, 2.6);
      markFound(code);
      note.run(hide());
      safe.run('open', wait(1.2), 'plundered');
      boss.run('blushing', wait(1.2), 'hugging', bob(2, 20));
      remark.run('secret', wait(1.2), 'missedYou');
    };

    this.touch(boss, { silent: true }, admit);
    this.decoy(safe, 'tap', () => {
      safe.runIfIdle(wobble(2, 3));
      admit();
    });
    // Under the note lies another, which is tired of being asked.
    this.drag(note, { miss: 'home' });
    this.touch(code, 'tap', unlock);
    code.z = 1;
    this.drag(code, {
      to: safe,
      tap: 'nothing',
      miss: 'home',
      hit: () => {
        this.sendHome(code);
        unlock(safe);
      },
    });
  }
}
