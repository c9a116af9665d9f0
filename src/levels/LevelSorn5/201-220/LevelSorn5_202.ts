import { keypad, levelScene, moveTo, picture, shield, together, turnTo, WriteLevel, wobbleAtTouch } from '#kit';

const scene = levelScene('蝙蝠的手机密码是多少？', {
  cave: picture('cave', { y: -40 }),
  bat: picture(
    { asleep: 'bat', annoyed: 'batAnnoyed', awake: 'batAwake' },
    { x: -110, y: 356, anchorY: 1, life: 'sway' },
  ),
  note: picture('note', { x: 138, y: 330, anchorY: 1, life: 'sway' }),
  phone: picture('phoneBG', { y: -180 }),
  pad: keypad({ y: -180, scale: 0.75, phone: true, ok: false, prompt: '请输入密码', faces: { clear: 'bt' } }),
  screen: picture({ ghost: 'ghost', unlocked: 'screen' }, { y: -180, active: false }),
});

/** The number on the note, as the bat reads it. */
const CODE = '869908';
/** The same number as the player reads it. */
const CODE_UPSIDE_DOWN = '806698';

/**
 * "What's the code of the bat's phone?" Read its note upside down, as a bat does that hangs from the ceiling. The
 * number as it seems to stand there calls a ghost, which hangs upside down too. In the end the bat turns the whole cave
 * round.
 */
export class LevelSorn5_202 extends WriteLevel.on(scene) {
  openTouch() {
    const { cave, bat, note, phone, pad, screen } = this;
    const startAnew = () => {
      screen.active = false;
      pad.clear();
      pad.locked = false;
    };
    const showOnPhone = (view: typeof screen.picture) => {
      screen.picture = view;
      screen.active = true;
    };
    const judge = () => {
      if (pad.value === CODE) {
        this.right(phone, 2.8);
        showOnPhone('unlocked');
        bat.picture = 'awake';
        // Now that it is awake, it sets the world right.
        this.after(0.9, () => {
          pad.active = false;
          for (const part of [cave, bat, note, phone, screen]) {
            const opposite = { x: -part.x, y: 2 * cave.y - part.y };
            part.run(together(moveTo(opposite, 0.7), turnTo(180, 0.7)));
          }
        });
        return;
      }
      this.wrong(phone);
      this.react(bat, 'annoyed');
      if (pad.value !== CODE_UPSIDE_DOWN) return startAnew();
      showOnPhone('ghost');
      this.after(1.5, startAnew);
    };

    shield(screen);
    pad.onKey = () => this.play('click');
    pad.onOk = () => {
      pad.locked = true;
      this.after(0.4, judge);
    };
    wobbleAtTouch(bat, note);
    bat.on('start', () => this.react(bat, 'annoyed', 1));
  }
}
