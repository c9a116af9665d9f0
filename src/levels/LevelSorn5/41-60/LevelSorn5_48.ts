import {
  area,
  bob,
  borrowKey,
  hide,
  INK,
  keypad,
  layer,
  levelScene,
  moveTo,
  picture,
  plate,
  SornLevel,
  scaleTo,
  shield,
  show,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('怎么拿到保险箱里的秘籍？', {
  office: picture('office', { y: -40 }),
  safe: picture({ shut: 'box1', open: 'box2' }, { x: 30, y: 55 }, { front: area({ width: 364, height: 382 }) }),
  book: picture('book', { x: 12, y: 22, active: false }),
  pad: picture('pad', { x: 52, y: 68 }),
  overlay: layer(
    {
      shadow: plate({ width: 852, height: 1136, tint: INK, opacity: 130 }),
      sheet: picture('password', { y: 40 }),
      keys: keypad({ y: 40, scale: 0.8, longest: 5, prompt: '0', leadingZero: false, keepsText: true }),
    },
    { active: false },
  ),
  owner: picture(
    { puzzled: 'owner', sulking: 'ownerSulks', cheering: 'ownerCheers', speechless: 'ownerSpeechless' },
    { x: 140, y: -300, life: 'breathe' },
  ),
  firstPage: picture('firstPage', { x: 12, y: 22, scale: 0.3, active: false, springy: false }),
  remark: picture('notThat', { x: -40, y: -250, active: false }),
});

/** The safe's keyhole, to which the key flies. */
const LOCK = { x: -84, y: 47 };
/** The speed of the key on its way to the lock, in units a second. */
const KEY_SPEED = 500;

/**
 * "How does the monkey get at the secret book in the safe?" Drag the key of the top bar to the safe: it has a keyhole
 * too, and no code is right. The book begins with what he has just done.
 */
export class LevelSorn5_48 extends SornLevel.on(scene) {
  openTouch() {
    const { firstPage, safe, front, book, pad, overlay, shadow, sheet, keys, owner, remark } = this;
    const open = () => {
      this.right(LOCK, 3);
      safe.picture = 'open';
      book.run(show(), bob());
      // He knows its first page already.
      book.run(wait(1), hide());
      firstPage.run(wait(1), show(), together(moveTo({ x: -80, y: -318 }, 0.4), scaleTo(1, 0.4)));
      owner.run('cheering', wait(1.4), 'speechless');
    };

    const sulk = () => this.react(owner, 'sulking');
    this.decoy(front, 'tap', sulk);
    this.touch(owner, { on: 'press', silent: true }, sulk);
    this.touch(pad, { silent: true }, () => {
      overlay.active = true;
    });
    this.touch(shadow, { silent: true }, () => {
      overlay.active = false;
    });
    shield(sheet);
    keys.onOk = (event) => {
      this.wrong(event, 'lose');
      keys.runIfIdle(wobble());
      sulk();
      this.showBriefly(remark);
    };
    borrowKey(this, (key) => {
      let isUsed = false;
      this.drag(key, {
        tap: 'drop',
        when: () => !isUsed,
        drop: () => {
          isUsed = true;
          overlay.active = false;
          pad.active = false;
          key.run(moveTo(LOCK, Math.hypot(LOCK.x - key.x, LOCK.y - key.y) / KEY_SPEED), hide(), open);
        },
      });
    });
  }
}
