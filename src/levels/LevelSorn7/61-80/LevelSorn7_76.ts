import { area, bob, hide, levelScene, meet, moveBy, moveTo, picture, show, turnTo, WriteLevel, wait } from '#kit';

const scene = levelScene('双胞胎女巫，到底哪里不一样？', {
  cave: picture('cave', { y: -40 }),
  cauldron: picture('cauldron', { y: -370, life: 'flicker' }),
  witches: [
    picture(
      {
        smiling: 'girl1',
        winking: 'witchWinking',
        foundOut: 'witchStartled',
        vacant: 'witchVacant',
      },
      { x: -125, y: -130, life: 'breathe', springy: false },
    ),
    picture(
      { smiling: 'girl2', winking: 'nestWinking', foundOut: 'nestWitchProud' },
      { x: 125, y: -130, life: 'breathe', springy: false },
    ),
  ],
  // The second reaches up to the nest.
  heads: [area({ x: -125, y: 0, width: 150, height: 190 }), area({ x: 125, y: 15, width: 180, height: 220 })],
  feather: picture('feather', { x: 172, y: 118, active: false, life: 'sway' }),
  hats: [-125, 125].map((x) => picture('hat', { x, y: 106, springy: false })),
  bird: picture('bird', { x: 125, y: 110, active: false }),
  wand: picture('magic', { x: -180, y: -375 }),
  remark: picture(
    { alike: 'alike', oneMore: 'oneMore', pointAtIt: 'pointAtIt', flat: 'flat' },
    { y: 262, life: 'float' },
  ),
  foundOut: picture('foundOut', { x: -115, y: 130, active: false }),
  awake: picture('awake', { x: 120, y: 190, active: false }),
});

/**
 * "Where do the twin witches differ?" Pull both hats off, and tap a head: birds live on one of them. The other has a
 * vacancy.
 */
export class LevelSorn7_76 extends WriteLevel.on(scene) {
  openTouch() {
    const { witches, heads, hats, remark, foundOut, awake } = this;
    const [plainWitch, nestWitch] = witches;
    const insist = () => {
      remark.runIfIdle(bob());
      for (const witch of witches) this.react(witch, 'winking', 1);
    };
    for (const [i, witch] of witches.entries()) {
      this.clickError({ elementNode: witch, wrongCallback: insist });
      const hat = hats[i]!;
      this.clickTarget({
        elementNode: hat,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => !meet(hat, witch),
        wrongCallback: insist,
        endCallback: () => {
          hat.active = false;
          remark.picture = hats.some((other) => other.active) ? 'oneMore' : 'pointAtIt';
        },
      });
    }
    for (const head of heads)
      this.clickCallBack({
        elementNode: head,
        stopPropagation: true,
        endCallback: (event) => {
          if (hats.some((hat) => hat.active)) {
            this.wrong(event);
            return insist();
          }
          this.win(3);
          for (const one of heads) this.showTick(one);
          plainWitch.run('foundOut', wait(1.2), 'vacant');
          foundOut.run(show(), wait(1.2), hide());
          nestWitch.picture = 'foundOut';
          awake.active = true;
          remark.active = false;
        },
      });
    this.clickMagic();
  }

  /** The wand conjures a bird and its feather onto the nest, which helps nobody. */
  clickMagic() {
    const { heads, feather, hats, bird, wand, remark } = this;
    const nestHead = heads[1]!;
    this.clickTarget({
      elementNode: wand,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(wand, nestHead) && !hats[1]!.active && !feather.active,
      wrongCallback: () => this.react(remark, 'flat'),
      endCallback: () => {
        const conjure = () => {
          feather.active = true;
          bird.active = true;
          bird.run(moveBy({ x: -(this.node.width + bird.width) / 2 - bird.x, y: 200 }, 1.5));
        };
        const release = () => {
          wand.isNotMove = false;
        };
        wand.isNotMove = true;
        wand.position = { x: nestHead.x + 70, y: nestHead.y + 5 };
        wand.run(turnTo(-17, 0.3), conjure, turnTo(0, 0.1), moveTo(wand.startPos, 0.12), release);
      },
    });
  }
}
