import {
  bob,
  keypad,
  label,
  layer,
  lengthOf,
  levelScene,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  together,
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
  remark: picture({ none: null, tickles: 'tickles', goes: 'goes', hello: 'hello' }),
});

const ANSWER = '666888#';
/** Numbers of mobile phones begin like this, and are 11 digits long. */
const MOBILE = /^1[358].{9}$/;

/** How far the phone has to be pushed, in units, until it gives up and stands beside the keys by itself. */
const PUSHED = 110;
const BESIDE_THE_KEYS = { x: 182, y: -15 };
const SMALL = 0.44;

/**
 * "Dial the number on the note." The keys lie under a phone that is too heavy for one finger: push it aside with two,
 * then dial.
 */
export class LevelSorn5_58 extends SornLevel.on(scene) {
  openTouch() {
    const { note, dialler, keys, phone, call, hangUpButton, answerButton, remark } = this;
    let isInCall = false;
    let aside = false;
    const refuse = () => {
      this.react(phone, 'smug');
      remark.position = { x: Math.min(95, Math.max(-95, phone.x)), y: Math.min(230, phone.y + 265) };
      this.react(remark, 'tickles');
    };
    const stepAside = () => {
      if (!aside && lengthOf({ x: phone.x - phone.startPos.x, y: phone.y - phone.startPos.y }) < PUSHED) return;
      phone.run(together(moveTo(BESIDE_THE_KEYS, 0.3), scaleTo(SMALL, 0.3)));
      if (aside) return;
      aside = true;
      remark.position = { x: -105, y: 190 };
      this.react(remark, 'goes');
    };
    const hangUp = () => {
      phone.picture = 'asleep';
      dialler.active = true;
      isInCall = false;
    };

    this.drag(phone, {
      fingers: 2,
      within: 'middle',
      when: () => !isInCall,
      tap: () => {
        phone.runIfIdle(wobble(2, 2));
        if (!aside) refuse();
      },
      miss: 'stay',
      missed: stepAside,
    });
    // One finger only tickles it.
    this.touch(phone, 'move', ({ event }) => {
      if (!aside && !isInCall && event.fingers.length === 1) refuse();
    });
    keys.onOverflow = (event) => this.wrong(event, 'lose');
    keys.onOk = (event) => {
      this.play('lose');
      if (MOBILE.test(keys.value)) {
        isInCall = true;
        dialler.active = false;
        call.active = true;
        aside = false;
        phone.scale = 1;
        phone.position = { x: 0, y: 0 };
        phone.picture = 'calling';
      } else if (keys.value === ANSWER) {
        this.right(event, 2.6);
        keys.locked = true;
        note.active = false;
        phone.picture = 'rings';
        phone.run(together(moveTo(BESIDE_THE_KEYS, 0.3), scaleTo(SMALL, 0.3)), bob());
        // The keys have waited for this since they were lain upon.
        this.after(0.9, () => {
          keys.value = '你压我半天了';
          dialler.run(wobble(3, 2));
        });
        remark.picture = 'hello';
        remark.position = { x: 108, y: 148 };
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
