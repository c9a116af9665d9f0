import {
  bob,
  customNames,
  hide,
  isTap,
  levelScene,
  moveTo,
  nameTag,
  picture,
  place,
  scaleTo,
  set,
  show,
  together,
  turnBy,
  WHITE,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** The crown and the trunk, without the meadow beside the trunk. */
const TREE = [
  [-100, -375],
  [-60, 70],
  [-205, 100],
  [-205, 270],
  [-100, 375],
  [100, 375],
  [205, 270],
  [205, 100],
  [60, 70],
  [100, -375],
] as const;

const scene = levelScene('他唱了一下午还不停，快帮她脱身', {
  meadow: picture('meadow', { y: -40 }),
  tree: picture('tree', { x: 15, y: -30, outline: TREE, exact: true }),
  listener: picture(
    { bored: 'girl', free: 'girlFree', waving: 'girlWaving' },
    { x: 170, y: -290, life: 'breathe' },
    {
      listenerName: nameTag('小美', { y: 150 }),
    },
  ),
  singer: picture(
    { singing: 'man1', flattered: 'man2', munching: 'man3' },
    { x: 15, y: -245, life: 'breathe', emptyCorners: { upperRight: [64, 120], lowerRight: [88, 110] } },
    {
      singerName: nameTag('大壮', { x: -14, y: -22, tint: WHITE }),
      encore: picture('encore', { active: false, springy: false }),
    },
  ),
  song: picture('song', { x: 100, y: -55, life: 'float' }),
  friend: picture(
    { weary: 'boy1', throwing: 'boy2' },
    { x: -165, y: -290, life: 'breathe' },
    {
      friendName: nameTag('阿强', { y: 150 }),
    },
  ),
  letter: picture('slipper', { x: -130, y: -250, opacity: 0 }),
  crunch: picture({ one: 'dizzy1', two: 'dizzy2' }, { x: -95, y: -100, opacity: 0 }),
  apple: picture('apple', { x: 15, y: 130, life: 'sway', anchorY: 1 }),
  headphones: picture('headphones', { x: 96, y: -398 }),
  remark: picture(
    { none: null, mine: 'mine', louder: 'louder', thanks: 'thanks', stillSinging: 'stillSinging', myTurn: 'myTurn' },
    { x: 20, y: 0 },
  ),
  soClose: picture('soClose', { x: -125, y: -75, active: false }),
  polite: picture('polite', { x: 140, y: -60, active: false }),
  names: customNames(3, { premise: '第一位朋友爱唱歌，\n另外两位已经听了三小时' }),
});

/** Where she wears the headphones. */
const ON_HER_HEAD = { x: 170, y: -188 };
/** Where the singer catches the apple. */
const IN_HAND = { x: 15, y: -215 };
/** Where his listener turns round and waves. */
const AT_A_DISTANCE = { x: 190, y: -105 };

/**
 * "He has been singing all afternoon. Help her get away." Five quick taps loosen the apple over his head: nobody sings
 * with his mouth full. The letter that his other listener sends is fan mail to him, and for a listener in headphones he
 * sings all the louder. The worm in the apple sings on.
 */
export class LevelSorn5_230 extends WriteLevel.on(scene) {
  override shouldDelayAutoStartRecord = true;

  get customLabel() {
    return [this.singerName, this.friendName, this.listenerName];
  }

  openTouch() {
    const { tree, listener, singer, song, friend, letter, crunch, apple } = this;
    const { headphones, remark, soClose, polite, encore } = this;
    crunch.flip(['one', 'two'], { fps: 6, times: Infinity });
    this.clickError({ elementNode: tree });
    this.clickError({ elementNode: listener, wrongCallback: () => this.showBriefly(polite) });
    this.clickError({ elementNode: singer, wrongCallback: () => this.react(remark, 'mine') });

    // He takes it that she can't hear him well, and the apple over his head begins to shake.
    this.clickTarget({
      elementNode: headphones,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: (event) => {
        if (isTap(event)) this.wrong(event, 'click');
        headphones.runUntouched(place(ON_HER_HEAD), wait(2), moveTo(headphones.startPos, 0.12));
        this.react(remark, 'louder');
        this.flash(song, { scale: 2 }, 2);
        if (!apple.busy) apple.run(wobble(4, 12));
      },
    });

    const thankForLetter = () => {
      friend.picture = 'weary';
      letter.opacity = 0;
      this.react(singer, 'flattered', 0.6);
      this.react(remark, 'thanks');
    };
    this.clickCallBack({
      elementNode: friend,
      endCallback: () => {
        if (letter.busy) return;
        letter.opacity = 255;
        friend.picture = 'throwing';
        letter.run(together(turnBy(720, 0.5), moveTo(singer, 0.5)), thankForLetter, place(letter.startPos), wait(0.6));
      },
    });

    const feedSinger = () => {
      this.right(singer, 2.9);
      apple.run(moveTo(IN_HAND, 0.4), hide());
      listener.run(wait(0.5), 'free', together(moveTo(AT_A_DISTANCE, 0.6), scaleTo(0.55, 0.6)), 'waving');
      headphones.run(wait(0.5), hide());
      // Somebody lives in the apple, and has listened all afternoon.
      singer.run(wait(0.4), 'munching', wait(1.2), bob());
      crunch.run(wait(0.4), set({ opacity: 255 }), wait(1.2), hide());
      encore.run(wait(1.6), show());
      remark.run(wait(1.6), 'myTurn');
      song.run(wait(0.4), hide(), wait(1.2), place({ x: 170, y: -240 }), show());
      friend.run(wait(0.4), 'throwing', wait(1.2), 'weary');
    };
    apple.on('cancel', ({ taken }) => {
      if (!this.gameOver && !taken) this.react(remark, 'stillSinging');
    });
    const stalk = apple.y;
    this.tapMoreTarget({
      elementNode: apple,
      stopPropagation: true,
      progressCallback: (share) => {
        // It hangs lower with each tap, and stays a little loose after a pause.
        apple.y = stalk - 10 - 25 * share;
        if (share > 0) apple.run(wobble(1, 10 + 20 * share));
      },
      errorCallback: () => this.showBriefly(soClose),
      endCallback: () => {
        if (letter.busy) {
          apple.tapIsWin = false; // the letter has all eyes, so these taps don't count
          return;
        }
        feedSinger();
      },
    });
  }
}
