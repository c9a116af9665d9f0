import { bob, hopTo, levelScene, picture, SornLevel, show, wait } from '#kit';

const scene = levelScene('哪个小朋友收到的红包最多？', {
  dinner: picture(
    { merry: 'icon', amazed: 'iconAmazed' },
    { y: -40, springy: false },
    {
      smallBoy: picture({ glad: 'smallBoy', fanning: 'smallBoyFanning' }, { x: -168, y: -268, life: 'breathe' }),
      bigBoy: picture({ smug: 'bigBoy', crying: 'bigBoyCrying' }, { x: -12, y: -263, life: 'breathe' }),
    },
  ),
  lanterns: [-205, 205].map((x) => picture('lantern', { x, y: 368, anchorY: 1, life: 'sway' })),
  girl: picture({ modest: 'girl', cheering: 'girlCheering' }, { x: 152, y: -293, life: 'breathe' }),
  justFan: picture('justFan', { x: -130, y: -150, active: false }),
  coin: picture('coin', { x: -6, y: -310, active: false }),
  // Its low anchor keeps the tick off her face.
  ring: picture('circle', { x: 152, y: -412, anchorY: 0.1, opacity: 0 }),
  mumsHand: picture('mumsHand', { y: -40, active: false }),
  oneMore: picture('oneMore', { x: 18, y: -108, active: false }),
});

/**
 * "Which child got the most red envelopes?" Tap the girl: the bow in her hair is two of them. What looks like three in
 * the small boy's hand is a fan.
 */
export class LevelSorn17_262 extends SornLevel.on(scene) {
  openTouch() {
    const { dinner, smallBoy, bigBoy, girl, justFan, coin, ring, mumsHand, oneMore } = this;
    const spillOneCoin = () => {
      this.react(bigBoy, 'crying');
      if (coin.active) return;
      coin.run(show(), hopTo({ x: -84, y: -408 }, 0.6, { height: 110 }));
    };

    this.decoy(dinner, (touch) => {
      if (touch.over(bigBoy)) return spillOneCoin();
      if (!touch.over(smallBoy)) return this.react(dinner, 'amazed');
      this.react(smallBoy, 'fanning');
      this.showBriefly(justFan);
    });
    this.touch(ring, () => {
      this.right(ring, 2.4);
      ring.opacity = 255;
      smallBoy.picture = 'fanning';
      bigBoy.run('crying', wait(1.2), 'smug');
      girl.run('cheering', bob(), wait(0.6), bob());
      for (const thing of [mumsHand, oneMore]) thing.run(wait(1.2), show());
    });
  }
}
