import {
  bob,
  keypad,
  label,
  layer,
  levelScene,
  moveTo,
  picture,
  place,
  SornLevel,
  scaleTo,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('拨通纸条上的号码就过关', {
  desk: picture('desk', { y: -40 }),
  note: picture(
    'note',
    { x: 125, y: 255, rotation: 4, life: 'sway', anchorY: 1 },
    { tipsLabel: label('666888#', { y: -74, fontSize: 42 }) },
  ),
  dialler: layer({
    body: picture('dialler', { x: -70, y: -160 }),
    keys: keypad({ x: -70, y: -160, scale: 0.8, phone: true, longest: 11, keepsText: true }),
  }),
  phone: picture(
    { asleep: 'phone1', smug: 'phoneSmug', rings: 'phoneRings', calling: 'phone2', answered: 'phone3' },
    { x: -70, y: -185, life: 'breathe' },
  ),
  call: layer(
    { hangUpButton: picture('btNo', { x: -72, y: -160 }), answerButton: picture('btYes', { x: 72, y: -160 }) },
    { active: false },
  ),
  remark: picture(
    { none: null, tickles: 'tickles', tooHeavy: 'tooHeavy', dialIt: 'dialIt', hello: 'hello' },
    { x: -70, y: 80 },
  ),
});

const ANSWER = '666888#';
/** Numbers of mobile phones begin like this, and are 11 digits long. */
const MOBILE = /^1[358].{9}$/;

/**
 * "Dial the number on the note." The keys lie under a phone that is too heavy for one finger: push it aside with two,
 * then dial.
 */
export class LevelSorn5_58 extends SornLevel.on(scene) {
  openTouch() {
    const { note, dialler, keys, phone, call, hangUpButton, answerButton, remark } = this;
    const hangUp = () => {
      phone.picture = 'asleep';
      dialler.active = true;
    };
    const say = (words: 'tickles' | 'tooHeavy' | 'dialIt') => {
      this.react(phone, 'smug');
      if (phone.x === phone.startPos.x) this.react(remark, words);
    };

    this.touch(note, { on: 'press', silent: true, when: () => dialler.active }, () => {
      note.runIfIdle(wobble(2, 4));
      say('dialIt');
    });
    this.drag(phone, {
      fingers: 2,
      within: 'middle',
      when: () => dialler.active,
      tap: () => say('tickles'),
      miss: 'stay',
    });
    // It is too heavy for one finger.
    this.touch(phone, { on: 'move', when: () => dialler.active }, ({ event }) => {
      if (event.fingers.length === 1) say('tooHeavy');
    });
    keys.onOverflow = (event) => this.wrong(event, 'lose');
    keys.onOk = (event) => {
      this.play('lose');
      if (MOBILE.test(keys.value)) {
        dialler.active = false;
        call.active = true;
        phone.position = { x: 0, y: 0 };
        phone.picture = 'calling';
      } else if (keys.value === ANSWER) {
        this.right(event, 2.6);
        keys.locked = true;
        note.active = false;
        phone.run('rings', together(moveTo({ x: 182, y: -15 }, 0.3), scaleTo(0.44, 0.3)), bob());
        remark.run(place({ x: 108, y: 148 }), 'hello');
        // The keys have waited for this since they were lain upon.
        dialler.run(
          wait(0.9),
          () => {
            keys.value = '你压我半天了';
          },
          wobble(3, 2),
        );
      } else this.wrong(event);
    };
    this.touch(hangUpButton, (touch) => {
      call.active = false;
      this.wrong(touch);
      hangUp();
    });
    this.touch(answerButton, () => {
      call.active = false;
      phone.picture = 'answered';
      this.after(1.3, () => {
        this.wrong(phone);
        hangUp();
      });
    });
  }
}
