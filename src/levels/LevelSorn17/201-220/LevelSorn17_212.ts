import { area, bob, hide, INK, lengthOf, levelScene, markFound, picture, SornLevel, stir, wait, wobble } from '#kit';

const scene = levelScene('', {
  question: picture('text1', { y: 430 }),
  code: picture('text2', { x: -100, y: 430, tint: INK }),
  office: picture('office', { y: -40 }),
  boss: picture(
    { thinking: 'boss', blank: 'bossBlank', blushing: 'bossBlushing', hugging: 'bossHugging' },
    { x: -130, y: -110, life: 'breathe' },
  ),
  safe: picture({ shut: 'safe', open: 'safeOpen', plundered: 'safePlundered' }, { x: 52, y: -258 }),
  // What is seen of the boss beside the safe, whose box is as wide as its open door.
  bossBesideSafe: area({ x: -115, y: -258, width: 36, height: 342 }),
  note: picture('note', { x: 32, y: -138 }),
  remark: picture(
    { none: null, forgotten: 'forgotten', familiar: 'familiar', secret: 'secret', missedYou: 'missedYou' },
    { x: -30, y: 185 },
  ),
});

/** "Find the code of safe no. 808." Tap the number in the question: the forgetful boss has made it his code. */
export class LevelSorn17_212 extends SornLevel.on(scene) {
  openTouch() {
    const { code, boss, bossBesideSafe, safe, note, remark } = this;
    const admit = () => {
      this.react(boss, 'blank');
      this.react(remark, 'forgotten');
    };

    this.touch([boss, bossBesideSafe], { silent: true }, admit);
    this.decoy(safe, 'tap', () => {
      safe.runIfIdle(wobble(2, 3));
      admit();
    });
    // Under the note lies another, which is tired of being asked.
    this.drag(note, { miss: 'home' });
    // Who takes it to the safe has all but found it.
    stir(code);
    this.touch(code, { on: 'lift', silent: true }, ({ way }) => {
      if (lengthOf(way) > 0) this.react(remark, 'familiar');
    });
    this.touch(code, 'tap', (touch) => {
      this.right(touch, 2.6);
      markFound(code);
      note.run(hide());
      safe.run('open', wait(1.2), 'plundered');
      boss.run('blushing', wait(1.2), 'hugging', bob(2, 20));
      remark.run('secret', wait(1.2), 'missedYou');
    });
  }
}
