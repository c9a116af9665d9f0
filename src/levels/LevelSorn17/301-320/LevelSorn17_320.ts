/*
 * Asks for a name out of eight choices and lets the machine turn out the answer. A wrong choice
 * makes the father scowl and changes his remark. The right one starts the machine, then the son,
 * the brothers, the father and the remark on timelines of their own.
 */
import { bob, choices, levelScene, moveTo, picture, SornLevel, show, wait, wobble } from '#kit';

const scene = levelScene('袁健的儿子叫什么？', {
  office: picture('office', { y: 158 }),
  brothers: [62, 198].map((x) => picture('son', { x, y: 10, scale: 0.9, active: false })),
  son: picture('son', { x: 130, y: 10, active: false }),
  machine: picture({ idle: 'machine', working: 'machineWorking' }, { x: 130, y: 24 }),
  dad: picture(
    { proud: 'dad', scowling: 'dadScowling', beaming: 'dadBeaming', broke: 'dadBroke' },
    { x: -120, y: 102, life: 'breathe' },
  ),
  remark: picture(
    { proud: 'handsome', hinting: 'likeMe', no: 'notHim', yes: 'thatsHim', pocketMoney: 'pocketMoney' },
    { x: 95, y: 235, life: 'float' },
  ),
  answers: choices('袁袁', '健健', '小袁健', '键盘', '大头', '淘气包', '复印件', '不知道'),
});

/** "What is the name of Yuan Jian's son?" Tap "复印件": his own name sounds like "the original", so the son is a copy. */
export class LevelSorn17_320 extends SornLevel.on(scene) {
  openTouch() {
    const { brothers, son, machine, dad, remark, answers } = this;
    // The index follows the order in choices(), where '复印件' is the seventh entry, so reordering
    // the answers means changing it.
    const copy = answers[6];
    this.touch([dad, machine], { silent: true }, (_touch, thing) => thing.runIfIdle(wobble(1, 3)));
    this.touch(answers, (touch, answer) => {
      if (answer !== copy) {
        this.wrong(touch);
        this.react(dad, 'scowling');
        remark.picture = 'hinting';
        this.react(remark, 'no');
        dad.runIfIdle(wobble(2, 3));
        return;
      }
      this.right(touch, 2.6);
      // The machine doesn't stop at one.
      machine.picture = 'working';
      son.run(show(), moveTo({ y: 112 }, 0.5), bob());
      // This wait of 1.2 s matches the ones for 'broke' and 'pocketMoney' below, so the father's
      // shock comes as the brothers appear.
      for (const brother of brothers) brother.run(wait(1.2), show(), moveTo({ y: 108 }, 0.3));
      dad.run('beaming', wait(1.2), 'broke');
      remark.run('yes', wait(1.2), 'pocketMoney');
    });
  }
}
