import {
  area,
  bob,
  hopTo,
  isTap,
  levelScene,
  meet,
  moveBy,
  moveTo,
  type Node,
  picture,
  turnTo,
  WriteLevel,
} from '#kit';

const scene = levelScene('双胞胎女巫，到底哪里不一样？', {
  cave: picture('cave', { y: -40 }),
  cauldron: picture('cauldron', { y: -370, life: 'flicker' }),
  plainWitch: picture(
    { smiling: 'girl1', tickled: 'witchTickled', happy: 'witchHappy', adopting: 'witchAdopting' },
    { x: -125, y: -130, life: 'breathe' },
  ),
  nestWitch: picture(
    { smiling: 'girl2', proud: 'witchProud', sharing: 'witchSharing' },
    { x: 125, y: -130, life: 'breathe' },
  ),
  heads: [-125, 125].map((x) => area({ x, y: -20, width: 150, height: 150 })),
  chicks: area({ x: 125, y: 100, width: 150, height: 90 }),
  feather: picture('feather', { x: 172, y: 118, active: false, life: 'sway' }),
  hats: [-125, 125].map((x) => picture('hat', { x, y: 106, springy: false })),
  bird: picture('bird', { x: 125, y: 110, active: false }),
  wand: picture('magic', { x: -180, y: -375 }),
  remark: picture({ alike: 'alike', oneMore: 'oneMore' }, { y: 262, life: 'float' }),
  chick: picture('chick', { x: 108, y: 112, active: false }),
  foundOut: picture({ caught: 'foundOut', alikeAgain: 'alikeAgain' }, { x: -115, y: 130, active: false }),
  awake: picture('awake', { x: 120, y: 190, active: false }),
});

/** How far a hat has to be pulled to come off, in units. */
const OFF = 80;
/** Where the second chick sits on the other twin's head. */
const NEW_HOME = { x: -125, y: 84 };

/**
 * "Where do the twin witches differ?" Pull or tap off both hats: birds live on one of the heads. Then one moves over to
 * the other, and the twins are alike again.
 */
export class LevelSorn7_76 extends WriteLevel.on(scene) {
  openTouch() {
    const { plainWitch, nestWitch, heads, chicks, feather, hats, remark, chick, foundOut, awake } = this;
    const found = () => {
      this.win(3);
      for (const one of heads) this.showTick(one);
      plainWitch.picture = 'happy';
      nestWitch.picture = 'proud';
      remark.active = false;
      foundOut.active = true;
      awake.active = true;
      this.after(1.2, () => {
        chick.active = true;
        nestWitch.picture = 'sharing';
        awake.active = false;
        foundOut.active = false;
        chick.run(hopTo(NEW_HOME, 0.6, { height: 90 }), () => {
          plainWitch.picture = 'adopting';
          foundOut.picture = 'alikeAgain';
          foundOut.x = 0;
          foundOut.y = 215;
          foundOut.active = true;
        });
      });
    };
    for (const witch of [plainWitch, nestWitch])
      this.clickError({ elementNode: witch, wrongCallback: () => remark.runIfIdle(bob()) });
    for (const hat of hats)
      this.clickTarget({
        elementNode: hat,
        limitedRange: 'default',
        endType: 'userCallback',
        endCallback: (event) => {
          if (!isTap(event) && Math.hypot(hat.x - hat.startPos.x, hat.y - hat.startPos.y) < OFF) {
            this.moveTargetTo(hat);
            remark.runIfIdle(bob());
            return;
          }
          hat.active = false;
          if (hats.some((other) => other.active)) remark.picture = 'oneMore';
          else found();
        },
      });
    for (const head of heads)
      this.clickCallBack({
        elementNode: head,
        stopPropagation: true,
        endCallback: (event) => {
          remark.runIfIdle(bob());
          this.wrong(event);
        },
      });
    // Whoever reaches for the nest has seen the difference, but must compare the other head too.
    chicks.on(['end', 'cancel'], (event) => {
      event.stop();
      if (this.gameOver || event.taken) return;
      this.play('click');
      remark.runIfIdle(bob());
    });
    this.clickTarget({
      elementNode: feather,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        if (meet(feather, heads[0]!)) this.react(plainWitch, 'tickled');
        else this.react(nestWitch, 'proud');
        this.moveTargetTo(feather);
      },
    });
    this.clickMagic();
  }

  /** The wand conjures a bird and its feather onto the nest, which helps nobody. */
  clickMagic() {
    const { heads, feather, hats, bird, wand } = this;
    const [, nestHead] = heads as [Node, Node];
    this.clickTarget({
      elementNode: wand,
      limitedRange: 'default',
      endType: 'crashCallback',
      crashResultFun: () => meet(wand, nestHead) && !hats[1]!.active && !feather.active,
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
        wand.position = { x: nestHead.x + 70, y: nestHead.y + 40 };
        wand.run(turnTo(-17, 0.3), conjure, turnTo(0, 0.1), moveTo(wand.startPos, 0.12), release);
      },
    });
  }
}
