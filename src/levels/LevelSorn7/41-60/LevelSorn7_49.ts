import { bob, INK, levelScene, picture, RED, WriteLevel, wobble } from '#kit';

const scene = levelScene('', {
  // The question is two pictures, so that its last word can be touched.
  questionStart: picture('title1', { y: 430 }),
  lastWord: picture('title2', { y: 430, tint: INK }),
  hills: picture('hills', { y: -40 }),
  bubbly: picture(
    { smiling: 'girl', laughing: 'bubbleLaughing', hinting: 'bubbleHinting' },
    { x: 125, y: -160, life: 'float' },
  ),
  stone: picture(
    { smug: 'stone1', dizzy: 'stoneDizzy', split: 'stone2', amazed: 'stoneAmazed' },
    { x: -125, y: -200, life: 'breathe' },
  ),
  monkey: picture('monkey', { x: -125, y: -70, active: false, life: 'sway' }),
  stonesClaim: picture({ heavy: 'textStone', once: 'textOnce' }, { x: -130, y: 20, life: 'float' }),
  bubblesClaim: picture({ light: 'textGirl', name: 'textName' }, { x: 115, y: 20, life: 'float' }),
  pun: picture('pun', { y: 250, active: false }),
});

/**
 * "Who is heavier, the stone or the bubble?" Tap or drag the question's last word, 泡泡: 重, heavy, also means "twice
 * over", and that word has its character twice. Then there are two bubbles as well. Whoever taps the bubble twice says
 * its name too.
 */
export class LevelSorn7_49 extends WriteLevel.on(scene) {
  openTouch() {
    const { questionStart, lastWord, bubbly, stone, monkey, stonesClaim, bubblesClaim, pun } = this;
    this.alignTitle({ elementArr: [questionStart, lastWord] });
    const solve = () => {
      lastWord.tint = RED;
      this.right(lastWord, 2.2);
      pun.active = true;
      bubbly.picture = 'laughing';
      // Its scales throw the stone up: it is there only once.
      stone.picture = 'amazed';
      monkey.active = false;
      stonesClaim.active = false;
      bubblesClaim.active = false;
      for (const one of [pun, bubbly]) one.run(bob(3));
      stone.run(wobble(2, 4));
    };
    for (const one of [stonesClaim, monkey]) this.clickError({ elementNode: one });
    for (const one of [bubbly, bubblesClaim])
      this.clickCallBack({
        elementNode: one,
        endCallback: () => {
          if (bubbly.picture === 'hinting') return solve();
          // She is light, but her name isn't: it hops in the question.
          this.react(bubbly, 'hinting', 4);
          this.react(bubblesClaim, 'name', 4);
          lastWord.runIfIdle(bob(2));
        },
      });
    this.tapMoreTarget({
      elementNode: stone,
      progressCallback: (share) => {
        if (share === 0) return;
        this.react(stone, 'dizzy', 0.6);
        this.react(stonesClaim, 'once', 2.5);
        stone.runIfIdle(wobble(1, 4));
      },
      endCallback: () => {
        stone.picture = 'split';
        stonesClaim.active = false;
        monkey.active = true;
        monkey.run(bob());
      },
    });
    lastWord.z = 1;
    const inQuestion = lastWord.position;
    this.clickTarget({
      elementNode: lastWord,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        this.play('click');
        this.moveTargetTo(lastWord, inQuestion);
        solve();
      },
    });
  }
}
