/*
 * Compares a typed idiom with one answer and plays either `bringAutumn` or `twirl`. The winning
 * scene consists of independent runs that start together and meet at 1.6 s, when the bear moves,
 * the large leaf takes off and the thought vanishes. Nothing else links these runs, so their waits
 * have to be changed together.
 */
import {
  answerBox,
  hide,
  hopTo,
  levelScene,
  moveTo,
  picture,
  place,
  SornLevel,
  scaleTo,
  set,
  show,
  together,
  turnBy,
  wait,
} from '#kit';

const scene = levelScene('看图猜一个四字成语', {
  forest: picture({ summer: 'summer', autumn: 'autumn' }, { y: 75, springy: false }),
  bear: picture({ waiting: 'bear', grumpy: 'bearGrumpy', asleep: 'bearAsleep' }, { x: 158, y: -84, life: 'breathe' }),
  snore: picture('snore', { x: 188, y: 5, active: false, life: 'float' }),
  fallingLeaves: [168, 188, 208].map((x) => picture('smallLeaf', { x, y: 230, active: false })),
  leaf: picture(
    { knowing: 'icon', dizzy: 'leafDizzy', glad: 'leafGlad', taken: 'leafTaken' },
    { x: -75, y: -30, life: 'sway' },
  ),
  thought: picture('thought', { x: 105, y: 215, life: 'float' }),
  onlyOne: picture('onlyOne', { x: -120, y: 190, active: false }),
  tuckedIn: picture({ delivered: 'tuckedIn', taken: 'noBlanket' }, { x: -110, y: 190, active: false }),
  idiom: picture('idiom', { x: -125, y: 290, rotation: -6, active: false }),
  input: answerBox({ hint: '请输入答案' }),
});

/**
 * "Guess the idiom from the picture." Type 一叶知秋, "one leaf knows autumn": a single, learned leaf thinks of it. A bear
 * in a nightcap can't wait for autumn, sleeps at once, and gets a blanket of leaves. The largest is the learned one.
 */
export class LevelSorn17_273 extends SornLevel.on(scene) {
  openTouch() {
    const { forest, bear, snore, fallingLeaves, leaf, thought, onlyOne, tuckedIn, idiom, input } = this;
    const bringAutumn = () => {
      const overBear = together(hopTo({ x: 85, y: -70 }, 0.5, { height: 90 }), turnBy(78, 0.5), scaleTo(0.8, 0.5));
      forest.picture = 'autumn';
      idiom.active = true;
      // Each leaf starts 0.1 s after the one before. The third starts at 0.2 s, lands at 1 s and
      // is hidden at 1.6 s, just as the large leaf sets off.
      for (const [i, falling] of fallingLeaves.entries())
        falling.run(wait(0.1 * i), show(), together(moveTo({ y: -148 }, 0.8), turnBy(360, 0.8)), wait(0.6), hide());
      bear.run('asleep', wait(1.6), together(moveTo({ x: 0, y: -55 }, 0.4), scaleTo(1.4, 0.4)));
      snore.run(show(), wait(1.6), place({ x: -170, y: 70 }));
      // The idle sway is switched off before the hop, so that the leaf can come to rest over the
      // bear at its new angle and size.
      leaf.run('glad', wait(1.6), 'taken', set({ life: undefined, z: 1 }), overBear);
      thought.run(wait(1.6), hide());
      // The bubble shows at 0.6 s and stays for 1 s, so its words change at 1.6 s, together with
      // the leaf's face.
      tuckedIn.run(wait(0.6), show(), wait(1), 'taken', place({ x: 60, y: 130 }));
    };
    const twirl = () => {
      this.react(leaf, 'dizzy');
      this.react(bear, 'grumpy');
      leaf.run(turnBy(360, 0.5));
      // The full idiom never gets here, as it counts as solved. An answer such as 二叶知秋, wrong only
      // in its number, is told that there is just one leaf.
      if (input.value.endsWith('知秋')) this.showBriefly(onlyOne);
    };

    this.touch(leaf, { silent: true }, () => this.react(leaf, 'dizzy'));
    this.touch(bear, { silent: true }, () => this.react(bear, 'grumpy'));
    this.answer(input, '一叶知秋', { delay: 3, solved: bringAutumn, missed: twirl });
  }
}
