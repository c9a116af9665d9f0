import { label, levelScene, picture, SornLevel, show, wait } from '#kit';

const KEYS = [...'123456789*0#'];
const NAME = [...'JACK'];
const NUMBER = '5225';
/** What is written on the note beside the telephone. */
const TAKEAWAY = '8888';

const scene = levelScene('JACK的电话号码，后四位是多少？', {
  phone: picture('phone', { y: -40 }),
  firstDigits: label('1682', { x: -120, y: 267, fontSize: 68 }),
  places: NAME.map((letter, i) => label(letter, { x: 20 + 54 * i, y: 267, fontSize: 68 })),
  keys: KEYS.map((_key, i) =>
    picture(`LevelSorn1_18.phoneNum.${i}`, { x: 150 * ((i % 3) - 1), y: 140 - 98 * Math.floor(i / 3) }),
  ),
  jack: picture(
    { waiting: 'jack', puzzled: 'jackPuzzled', waving: 'jackWaving', shocked: 'jackShocked' },
    { x: -160, y: -332, life: 'breathe' },
  ),
  telephone: picture({ silent: 'telephone', answered: 'telephoneAnswered' }, { x: 170, y: -355 }),
  // The number on the note is that of the takeaway.
  stranger: picture('stranger', { x: -10, y: -340, active: false }),
  wrongNumber: picture({ wrong: 'wrongNumber', takeaway: 'takeaway' }, { x: 135, y: -248, active: false }),
  hello: picture({ greeting: 'hello', leaked: 'leaked' }, { x: -10, y: -382, active: false }),
});

/**
 * "What are the last four digits of Jack's number?" 5225: the keys that bear the letters of his name. The 8888 on his
 * wall is a takeaway's.
 */
export class LevelSorn1_18 extends SornLevel.on(scene) {
  openTouch() {
    const { places, keys, jack, telephone, stranger, wrongNumber, hello } = this;
    let entered = '';
    const display = () => {
      for (const [i, place] of places.entries()) place.text = entered[i] ?? NAME[i]!;
    };
    jack.on('start', () => this.react(jack, 'puzzled', 1));
    this.touch(keys, { when: () => entered.length < NUMBER.length }, (_touch, key) => {
      entered += KEYS[keys.indexOf(key)]!;
      display();
      if (entered.length < NUMBER.length) return;
      const middle = { x: 50, y: 267 };
      if (entered === NUMBER) {
        this.right(middle, 2.8);
        telephone.picture = 'answered';
        // It dawns on him how the caller has found him.
        jack.run('waving', wait(1.3), 'shocked');
        hello.run(show(), wait(1.3), 'leaked');
        return;
      }
      this.wrong(middle);
      this.react(jack, 'puzzled');
      this.showBriefly(stranger);
      wrongNumber.picture = entered === TAKEAWAY ? 'takeaway' : 'wrong';
      this.showBriefly(wrongNumber);
      this.after(0.4, () => {
        entered = '';
        display();
      });
    });
  }
}
