import { answerBox, bob, levelScene, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('这家店的WiFi密码是什么？', {
  restaurant: picture('restaurant', { y: 75 }),
  note: picture('icon', { y: 235, rotation: -2 }),
  guest: picture(
    { puzzled: 'guest', crying: 'guestCrying', online: 'guestOnline' },
    { x: -150, y: -70, life: 'breathe' },
  ),
  cook: picture(
    { whistling: 'cook', laughing: 'cookLaughing', answering: 'cookAnswering', winking: 'cookWinking' },
    { x: 165, y: -55, life: 'breathe' },
  ),
  signal: picture(
    { none: 'noSignal', refused: 'refused', booking: 'booking', online: 'online' },
    { x: 10, y: 20, life: 'float' },
  ),
  input: answerBox({ hint: '请输入答案' }),
});

/** The password in wide asterisks, which some keyboards type, and which are easier to see. */
const WIDE = '＊＊＊＊＊＊＊＊';

/** The number for orders, which is on the note too. */
const PHONE_NUMBER = '66668888';

/** "What is this restaurant's Wi-Fi password?" Type eight asterisks: the note hides nothing. */
export class LevelSorn17_276 extends SornLevel.on(scene) {
  openTouch() {
    const { guest, cook, signal, input } = this;
    const connect = () => {
      input.value = WIDE;
      signal.picture = 'online';
      signal.position = { x: 20, y: 15 };
      cook.picture = 'winking';
      cook.x = 150;
      guest.picture = 'online';
      guest.run(bob());
    };
    const refuse = () => {
      const called = input.value === PHONE_NUMBER;
      this.react(signal, called ? 'booking' : 'refused');
      this.react(guest, 'crying');
      this.react(cook, called ? 'answering' : 'laughing');
      signal.run(wobble());
    };

    this.answer(input, ['********', WIDE], { solved: connect, missed: refuse });
  }
}
