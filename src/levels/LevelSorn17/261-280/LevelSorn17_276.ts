import { answerBox, bob, levelScene, picture, place, SornLevel, scaleTo, wait, wobble } from '#kit';

/** The height at which the note is pinned. */
const NOTE_TOP = 345;

const scene = levelScene('这家店的WiFi密码是什么？', {
  restaurant: picture('restaurant', { y: 75 }),
  behind: picture('behind', { y: 235 }),
  note: picture('icon', { y: NOTE_TOP, anchorY: 1, rotation: -2 }),
  guest: picture(
    { puzzled: 'guest', crying: 'guestCrying', online: 'guestOnline' },
    { x: -150, y: -70, life: 'breathe' },
  ),
  cook: picture(
    { whistling: 'cook', laughing: 'cookLaughing', answering: 'cookAnswering', winking: 'cookWinking' },
    { x: 165, y: -55, life: 'breathe' },
  ),
  signal: picture(
    { none: 'noSignal', refused: 'refused', booking: 'booking', order: 'order', online: 'online' },
    { x: 10, y: 20, life: 'float' },
  ),
  bill: picture('bill', { x: 5, y: 142, rotation: 2, scale: 0 }),
  input: answerBox({ hint: '请输入答案' }),
});

/** The password in wide asterisks, which some keyboards type, and which are easier to see. */
const WIDE = '＊＊＊＊＊＊＊＊';

/** The number for orders, which is on the note too. */
const PHONE_NUMBER = '66668888';

/** "What is this restaurant's Wi-Fi password?" Type eight asterisks: the note hides nothing. */
export class LevelSorn17_276 extends SornLevel.on(scene) {
  openTouch() {
    const { note, guest, cook, signal, bill, input } = this;
    const connect = () => {
      input.value = WIDE;
      signal.run('online', place({ x: 20, y: 15 }));
      guest.run('online', bob());
      // The Wi-Fi is free, but the chairs aren't.
      cook.run('winking', place({ x: 150 }), wait(0.6), 'laughing');
      bill.run(wait(0.6), scaleTo(1.15, 0.2), scaleTo(1, 0.1));
    };
    const refuse = () => {
      const called = input.value === PHONE_NUMBER;
      this.react(signal, called ? 'booking' : 'refused');
      this.react(guest, 'crying');
      this.react(cook, called ? 'answering' : 'laughing');
      signal.run(wobble());
    };

    // Its pin holds, but whoever looks behind it finds an answer there.
    const lift = () => {
      note.runIfIdle(scaleTo({ y: 0.14 }, 0.25), wait(1.8), scaleTo({ y: 1 }, 0.2));
      this.react(cook, 'laughing');
    };
    this.touch(note, { silent: true }, lift);
    this.touch(note, 'move', lift);

    this.touch(guest, { silent: true }, () => this.react(guest, 'crying'));
    this.touch(cook, { silent: true }, () => {
      this.react(cook, 'laughing');
      this.react(signal, 'order');
    });
    this.answer(input, ['********', WIDE], { delay: 2.6, solved: connect, missed: refuse });
  }
}
