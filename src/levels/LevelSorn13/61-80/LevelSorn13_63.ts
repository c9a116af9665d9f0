import {
  area,
  borrowKey,
  eased,
  hopBy,
  levelScene,
  moveTo,
  type Node,
  picture,
  place,
  pulse,
  Sorn13Level,
  set,
  show,
  stir,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene(
  { before: '小伙子，给你个任务：收集', keyWord: '三把钥匙' },
  {
    library: picture('library', { y: -40 }),
    sage: picture(
      { asking: 'sage', cross: 'sageCross', atALoss: 'sageAtALoss', ready: 'sageReady' },
      { x: -20, y: -90, life: 'breathe' },
    ),
    desk: picture({ shut: 'desk', empty: 'deskOpen' }, { y: -290 }),
    gift: picture({ closed: 'gift1', opened: 'gift2', emptied: 'giftEmptied' }, { x: 10, y: -205 }),
    keys: [picture('key', { x: -145, y: -270 }), picture('key', { x: 150, y: -265 })],
    // It hangs on the wall behind the task panel, above which its nail and ribbon show.
    lastKey: picture('lastKey', { y: 345, anchorY: 1, life: 'sway' }),
    box: picture(
      'box',
      { y: 200 },
      {
        found: [-110, 0].map((x) => picture('key', { x, y: -26, scale: 0.8, active: false })),
        close: picture('close', { x: 210, y: 80, active: false }),
      },
    ),
    ribbon: area({ y: 322, width: 110, height: 66 }),
    speech: picture(
      {
        none: null,
        empty: 'emptyDrawers',
        gently: 'gently',
        yours: 'yours',
        deskFirst: 'deskFirst',
        onlyAWord: 'onlyAWord',
        wonder: 'wonder',
        foresight: 'foresight',
      },
      { x: 85, y: 60 },
    ),
  },
);

/** Where the top of the last key's ribbon is once it lies across the helmet. */
const ON_HIS_HEAD = { x: -116, y: 87 };

/**
 * "Young man, here's a task: collect three keys." There are only two, so close the task: the third key hangs behind its
 * panel. It drops on his head, but the present is a helmet.
 */
export class LevelSorn13_63 extends Sorn13Level.on(scene) {
  openTouch() {
    const { keyWord, sage, desk, gift, keys, lastKey, box, ribbon, found, close, speech } = this;
    let taken = 0;
    // Many a player looks for the third key in the top bar.
    let playersKey: Node | undefined;
    borrowKey(this, (key) => {
      playersKey = key;
      this.drag(key, { tap: 'nothing', miss: 'home', missed: () => this.react(speech, 'yours') });
    });
    this.touch(sage, { silent: true }, () => this.react(sage, 'cross'));
    this.decoy(desk, 'release', () => {
      this.react(sage, 'cross');
      this.react(desk, 'empty');
      this.react(speech, 'empty');
      desk.runIfIdle(wobble(1));
    });
    this.decoy(gift, { when: () => gift.picture === 'closed' }, () => this.react(gift, 'opened', 0.5));
    this.drag(keys, {
      tap: (_touch, key) => {
        this.play('click');
        key.active = false;
        found[taken]!.active = true;
        taken += 1;
        if (taken === keys.length) close.run(show(), pulse());
      },
      miss: 'home',
      missed: () => this.react(speech, 'gently'),
    });
    this.touch(close, (touch) => {
      this.right(touch, 3.2);
      box.active = false;
      // The photo of the ending has no top bar, above which it would hang.
      if (playersKey) playersKey.active = false;
      // All three are to be seen: two in his hands, and one on his helmet.
      lastKey.run(
        pulse(),
        wait(0.9),
        together(eased(moveTo(ON_HIS_HEAD, 0.3), 'in'), turnTo(-90, 0.3)),
        set({ life: undefined }),
        hopBy({}, 0.3, { height: 40 }),
      );
      sage.run('atALoss', wait(0.8), 'ready');
      speech.run(place({ y: 110 }), 'wonder', wait(0.8), place({ x: 135 }), 'foresight');
      gift.run(wait(0.8), 'emptied', pulse());
    });
    stir(box);
    this.touch([box, ribbon], { on: 'move', silent: true }, () => {
      lastKey.runIfIdle(wobble());
      if (!close.active) this.react(speech, 'deskFirst');
    });
    keyWord.z = 1;
    this.drag(keyWord, { tap: 'nothing', miss: 'home', missed: () => this.react(speech, 'onlyAWord') });
  }
}
