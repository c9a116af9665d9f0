import { bob, INK, levelScene, picture, RED, show, stir, WriteLevel, wobble } from '#kit';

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

/** The y of the stone's claim once the monkey sits below it. */
const ABOVE_MONKEY = 120;

/**
 * "Who is heavier, the stone or the bubble?" Tap the question's last word, 泡泡: 重, heavy, also means "twice over", and
 * that word has its character twice. Then there are two bubbles as well.
 */
export class LevelSorn7_49 extends WriteLevel.on(scene) {
  openTouch() {
    const { questionStart, lastWord, bubbly, stone, monkey, stonesClaim, bubblesClaim, pun } = this;
    this.alignTitle({ elementArr: [questionStart, lastWord] });
    this.clickError({ elementNode: monkey, wrongCallback: () => monkey.runIfIdle(bob()) });
    this.clickError({ elementNode: stonesClaim, wrongCallback: () => this.react(stonesClaim, 'once') });
    for (const thing of [bubbly, bubblesClaim])
      this.clickError({
        elementNode: thing,
        wrongCallback: () => {
          this.react(bubbly, 'hinting');
          this.react(bubblesClaim, 'name');
        },
      });
    this.tapMoreTarget({
      elementNode: stone,
      progressCallback: (share) => {
        if (share === 0) return;
        this.react(stone, 'dizzy', 0.6);
        this.react(stonesClaim, 'once');
        stone.runIfIdle(wobble(1, 4));
      },
      endCallback: () => {
        stone.picture = 'split';
        stonesClaim.y = ABOVE_MONKEY;
        monkey.run(show(), bob());
      },
    });
    stir(lastWord);
    this.clickCallBack({
      elementNode: lastWord,
      endCallback: () => {
        this.right(lastWord, 2.2);
        lastWord.tint = RED;
        for (const thing of [monkey, stonesClaim, bubblesClaim]) thing.active = false;
        pun.run(show(), bob(3));
        bubbly.run('laughing', bob(3));
        // Its scales throw the stone up: it is there only once.
        stone.run('amazed', wobble(2, 4));
      },
    });
  }
}
