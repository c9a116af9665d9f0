import { area, hopTo, levelScene, meetAlone, type Node, picture, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('天不怕地不怕的大狗熊，最怕什么？', {
  village: picture('village', { y: -40 }),
  bear: picture(
    { smug: 'wolf1', laughing: 'bearLaughing', fond: 'bearFond', scared: 'bearScared' },
    { y: 70, life: 'breathe' },
  ),
  rabbit: picture({ smiling: 'wolf2', shy: 'rabbitShy', sly: 'rabbitSly' }, { x: -76, y: -253, life: 'breathe' }),
  smallGhost: picture(
    { howling: 'sheep2', sulking: 'smallGhostSulking', scared: 'smallGhostScared' },
    { x: 168, y: 0, life: 'float' },
  ),
  ghost: picture(
    { howling: 'sheep1', sulking: 'ghostSulking', scared: 'ghostScared' },
    { x: 150, y: -190, life: 'float' },
  ),
  greasyPan: area({ x: 32, y: -345, width: 190, height: 120 }),
  again: picture('again', { y: 275, active: false }),
  remark: picture(
    { none: null, cute: 'cute', fond: 'fond', away: 'away', ticklish: 'ticklish', composed: 'composed' },
    { y: 275 },
  ),
});

/** Where the ghosts hide behind the bear. */
const BEHIND_HIM = [
  { x: -108, y: 40 },
  { x: 112, y: 30 },
];

/**
 * "What does the bear fear, who fears nothing?" Tap the greasy pan that the rabbit holds out, or bring it up to him,
 * not the ghosts nor the rabbit: it is his turn to wash it. The ghosts fear that as much, and hide behind him.
 */
export class LevelIP2_4 extends WriteLevel.on(scene) {
  openTouch() {
    const { bear, rabbit, ghost, smallGhost, greasyPan, again, remark } = this;
    /** Nobody here follows the finger, but who is pulled towards the bear gets his answer. */
    const answerPull = (thing: Node, callback: () => void) =>
      this.clickTarget({
        elementNode: thing,
        limitedRange: 'callback',
        endType: 'none',
        moveCallback: () => {
          callback();
        },
      });

    for (const one of [ghost, smallGhost]) {
      const laugh = () => {
        this.react(one, 'sulking');
        this.react(bear, 'laughing');
        this.react(remark, 'cute');
      };
      this.clickError({ elementNode: one, wrongCallback: laugh });
      answerPull(one, laugh);
    }
    const adore = () => {
      this.react(rabbit, 'shy');
      this.react(bear, 'fond');
      this.react(remark, 'fond');
    };
    this.clickError({ elementNode: rabbit, wrongCallback: adore });
    answerPull(rabbit, adore);
    this.clickError({ elementNode: bear, wrongCallback: () => this.react(bear, 'laughing') });
    // Tickled, he giggles, and pulls himself together.
    let compose = () => {};
    answerPull(bear, () => {
      compose();
      this.react(bear, 'laughing', 0.8);
      this.react(remark, 'ticklish', 0.8);
      bear.runIfIdle(wobble(2, 8));
      compose = this.after(0.8, () => {
        this.react(remark, 'composed');
      });
    });
    const dread = () => {
      bear.picture = 'scared';
      rabbit.picture = 'sly';
      remark.active = false;
      again.active = true;
      for (const inFront of [bear, rabbit, again]) inFront.z = 1;
      for (const [i, one] of [smallGhost, ghost].entries())
        one.run(
          wait(0.8),
          () => {
            one.picture = 'scared';
            one.life = 'shiver';
          },
          hopTo(BEHIND_HIM[i]!, 0.6, { height: 50 }),
        );
    };
    // The rabbit goes where its pan is pulled.
    this.clickTarget({
      elementNode: greasyPan,
      limitedRange: 'default',
      endType: 'crashCallbackNotClick',
      moveCallback: () => {
        rabbit.position = { x: greasyPan.x - 108, y: greasyPan.y + 92 };
        this.react(bear, 'scared');
        this.react(remark, 'away');
      },
      crashResultFun: () => meetAlone(greasyPan, bear),
      endCallback: () => {
        this.right(greasyPan, 2.4);
        dread();
      },
      crashOtherEndCallback: () => this.moveTargetTo(rabbit),
    });
    this.clickCallBack({
      elementNode: greasyPan,
      stopPropagation: true,
      endCallback: () => {
        this.play('click'); // The pan clangs.
        this.right(greasyPan, 2.4);
        dread();
      },
    });
  }
}
