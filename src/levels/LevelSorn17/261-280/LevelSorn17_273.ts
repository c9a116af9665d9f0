import { answerBox, levelScene, moveTo, picture, SornLevel, show, together, turnBy, wait } from '#kit';

const scene = levelScene('看图猜一个四字成语', {
  forest: picture({ summer: 'summer', autumn: 'autumn' }, { y: 75, springy: false }),
  bear: picture({ waiting: 'bear', grumpy: 'bearGrumpy', asleep: 'bearAsleep' }, { x: 158, y: -84, life: 'breathe' }),
  snore: picture('snore', { x: 188, y: 5, active: false, life: 'float' }),
  fallingLeaves: [168, 188, 208].map((x) => picture('smallLeaf', { x, y: 230, active: false })),
  leaf: picture({ knowing: 'icon', dizzy: 'leafDizzy', glad: 'leafGlad' }, { x: -75, y: -30, life: 'sway' }),
  thought: picture('thought', { x: 105, y: 215, life: 'float' }),
  onlyOne: picture('onlyOne', { x: -120, y: 190, active: false }),
  tuckedIn: picture('tuckedIn', { x: -110, y: 190, active: false }),
  idiom: picture('idiom', { x: -125, y: 290, rotation: -6, active: false }),
  input: answerBox({ hint: '请输入答案' }),
});

/** "Guess the idiom from the picture." Type 一叶知秋, "one leaf knows autumn": a single, learned leaf thinks of it.
 * A bear in a nightcap can't wait for autumn, sleeps at once, and gets a blanket of leaves. */
export class LevelSorn17_273 extends SornLevel.on(scene) {
  openTouch() {
    const { forest, bear, snore, fallingLeaves, leaf, onlyOne, tuckedIn, idiom, input } = this;
    const bringAutumn = () => {
      forest.picture = 'autumn';
      leaf.picture = 'glad';
      bear.picture = 'asleep';
      snore.active = true;
      idiom.active = true;
      for (const [i, falling] of fallingLeaves.entries()) {
        falling.run(wait(0.1 * i), show(), together(moveTo({ y: -148 }, 0.8), turnBy(360, 0.8)));
      }
      this.after(1, () => {
        tuckedIn.active = true;
      });
    };
    const twirl = () => {
      this.react(leaf, 'dizzy');
      this.react(bear, 'grumpy');
      leaf.run(turnBy(360, 0.5));
      if (input.value.endsWith('知秋')) this.showBriefly(onlyOne);
    };

    this.answer(input, '一叶知秋', { delay: 2.4, solved: bringAutumn, missed: twirl });
  }
}
