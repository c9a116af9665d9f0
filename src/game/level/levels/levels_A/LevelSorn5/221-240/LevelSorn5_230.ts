import {
  customNames,
  levelScene,
  moveTo,
  picture,
  place,
  stir,
  together,
  turnBy,
  WriteLevel,
  wait,
  wobble,
} from '#kit';
import { nameTag } from './nameTag';

const scene = levelScene('他唱了一下午还不停，快帮她脱身', {
  meadow: picture('meadow', { y: -40 }),
  tree: picture('tree', { x: 15, y: -30 }),
  girl: picture(
    { bored: 'girl', free: 'girlFree' },
    { x: 170, y: -290, life: 'breathe' },
    {
      herName: nameTag('小美', { y: 150 }),
    },
  ),
  man: picture(
    { singing: 'man1', flattered: 'man2', dazed: 'man3' },
    { x: 15, y: -245, life: 'breathe' },
    { singer: nameTag('大壮', { y: -186 }) },
  ),
  song: picture('song', { x: 100, y: -55, life: 'float' }),
  boy: picture(
    { cross: 'boy1', throwing: 'boy2' },
    { x: -165, y: -290, life: 'breathe' },
    {
      friendName: nameTag('阿强', { y: 150 }),
    },
  ),
  slipper: picture('slipper', { x: -130, y: -250, opacity: 0 }),
  dizzy: picture({ one: 'dizzy1', two: 'dizzy2' }, { x: 15, y: -65, opacity: 0 }),
  apple: picture('apple', { x: 15, y: 130, life: 'sway', anchorY: 1 }),
  thanks: picture('thanks', { x: 20, y: 0, active: false }),
  polite: picture('polite', { x: 140, y: -60, active: false }),
  names: customNames(3, { premise: '第一位朋友爱唱歌，\n另外两位已经听了三小时' }),
});

/** Where an apple lies on the singer's head. */
const ON_HEAD = { x: 15, y: -12 };

/**
 * "He has been singing all afternoon. Help her get away." Five quick taps loosen the apple over his head. The slipper
 * that his other listener throws is only applause to him.
 */
export class LevelSorn5_230 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.singer, this.friendName, this.herName];
  }

  openTouch() {
    const { tree, girl, herName, man, song, boy, slipper, dizzy, apple, thanks, polite } = this;
    dizzy.flip(['one', 'two'], { fps: 6, times: Infinity });
    stir(girl);
    for (const thing of [tree, girl, man])
      this.clickCallBack({ elementNode: thing, endCallback: (event) => this.wrong(event) });
    this.clickTarget({
      elementNode: girl,
      limitedRange: 'callback',
      endType: 'none',
      moveCallback: () => this.showBriefly(polite),
    });

    const thankForSlipper = () => {
      boy.picture = 'cross';
      slipper.opacity = 0;
      this.react(man, 'flattered', 0.6);
      this.showBriefly(thanks, 1);
    };
    this.clickCallBack({
      elementNode: boy,
      endCallback: () => {
        if (slipper.busy) return;
        slipper.opacity = 255;
        boy.picture = 'throwing';
        slipper.run(together(turnBy(720, 0.5), moveTo(man, 0.5)), thankForSlipper, place(slipper.startPos), wait(0.6));
      },
    });

    const runAway = () => {
      girl.picture = 'free';
      girl.scaleX = herName.scaleX = -1;
      girl.run(moveTo({ x: this.node.width / 2 + girl.width }, 0.6));
    };
    this.tapMoreTarget({
      elementNode: apple,
      stopPropagation: true,
      progressCallback: (share) => {
        if (share > 0) apple.run(wobble(1, 10 + 20 * share));
      },
      endCallback: () => {
        if (slipper.busy) {
          apple.tapIsWin = false; // he is looking up, so it doesn't count
          return;
        }
        this.right(man);
        apple.run(moveTo(ON_HEAD, 0.4), () => {
          man.picture = 'dazed';
          song.active = false;
          dizzy.opacity = 255;
        });
        girl.run(wait(0.5), runAway);
      },
    });
  }
}
