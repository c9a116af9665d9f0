import { bob, hopBy, KaLevel, keypad, levelScene, picture, place, wait, wobble } from '#kit';

const CODE = '479';
/** Where the lodger's bubble leaves the open door free. */
const ABOVE_SAFE = { y: 322 };

const scene = levelScene('输入密码，打开保险箱', {
  office: picture('office', { y: 225 }),
  safe: picture({ shut: 'safe', open: 'safeOpen' }, { x: -140, y: 190 }),
  remark: picture(
    { none: null, giggle: 'giggle', sneeze: 'sneeze', noMouse: 'noMouse', leak: 'leak' },
    { x: -135, y: 215 },
  ),
  note: picture({ dusty: 'secret_2', clean: 'secret_1' }, { x: 112, y: 225 }),
  dust: picture('dust', { x: 112, y: 205 }),
  casing: picture('button_machine', { y: -205 }),
  pad: keypad({ y: -205, prompt: '请输入密码', ok: '确定', clear: '清除', on: 'press' }),
});

/**
 * "Enter the code to open the safe." The note seems to read 111. Rub its dust off, and it reads 479: the dust makes
 * somebody in the safe sneeze.
 */
export class LevelKa9_58 extends KaLevel.on(scene) {
  openTouch() {
    const { safe, remark, note, dust, pad } = this;
    this.touch(safe, () => {
      this.react(remark, 'noMouse');
      safe.runIfIdle(wobble(1, 2));
    });
    this.rubAway(dust, () => {
      note.picture = 'clean';
      this.react(remark, 'sneeze', 1.2);
      safe.runIfIdle(hopBy({}, 0.3, { height: 14 }), wobble(1));
    });
    this.answer(pad, CODE, {
      delay: 2.6,
      solved: () => {
        pad.locked = true;
        safe.run('open', bob(1, 12));
        // Its lodger has hung up the code beside the door.
        remark.run('none', wait(1.2), place(ABOVE_SAFE), 'leak');
      },
      missed: () => {
        this.react(remark, 'giggle');
        safe.runIfIdle(wobble(2, 4));
      },
    });
  }
}
