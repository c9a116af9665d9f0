import { answerBox, bob, levelScene, offer, picture, WriteLevel } from '#kit';

const scene = levelScene('男友发来短信，该怎么回复才算答应？', {
  room: picture('cafe', { y: 75 }),
  woman: picture(
    { pondering: 'girl', happy: 'womanHappy', stunned: 'womanStunned' },
    { x: -182, y: -50, life: 'breathe' },
  ),
  friend: picture(
    { calculating: 'people', dizzy: 'friendDizzy', smitten: 'friendSmitten' },
    { x: 162, y: -50, life: 'breathe' },
  ),
  phone: picture({ asking: 'phone', delighted: 'phoneDelighted' }, { y: 88 }),
  popUp: picture('windowSpr', { x: 0, y: 16 }),
  digits: picture('digits', { x: 165, y: 165, active: false }),
  exactly: picture('exactly', { x: -150, y: 140, active: false }),
  meToo: picture('meToo', { x: 178, y: 150, active: false }),
  reply: answerBox({ hint: '请输入答案' }),
});

/** Where the pop-up stops on its way down, just above the answer box. */
const LOWEST = -110;

/** How far to one side the pop-up goes for good, in units. */
const SWEPT_OFF = 190;

/** What the message asks for, word for word. */
const ANSWER = '圆周率最后四位';

/**
 * "Her boyfriend has sent a message. What must she reply to say yes?" Type "圆周率最后四位", the last four digits of pi, as
 * the message says: there are no such digits, only the words.
 */
export class LevelSorn7_81 extends WriteLevel.on(scene) {
  openTouch() {
    const { woman, friend, popUp, reply } = this;
    this.clickError({ elementNode: woman });
    this.clickError({ elementNode: friend, wrongCallback: () => this.calculate() });
    this.clickTarget({
      elementNode: popUp,
      limitedRange: 'custom',
      limitedCustomArr: { yMin: LOWEST },
      moveCallback: () => {
        if (Math.abs(popUp.x) > SWEPT_OFF) popUp.active = false;
      },
      endType: 'none',
    });
    this.clickError({ elementNode: popUp, wrongCallback: () => offer(popUp) });
    reply.onOk = () => this.clickOK();
  }

  /** Her friend tries to work the digits out. */
  calculate() {
    this.showBriefly(this.digits, 2);
    this.react(this.friend, 'dizzy', 2);
  }

  clickOK() {
    if (this.gameOver) return;
    const { woman, friend, phone, popUp, exactly, meToo, reply } = this;
    if (reply.value === ANSWER) {
      this.right(reply, 2.4);
      popUp.active = false;
      woman.picture = 'happy';
      friend.picture = 'dizzy';
      woman.run(bob(3));
      // His answer names the film, and it is just the thing for her friend.
      this.after(0.6, () => {
        phone.picture = 'delighted';
      });
      this.after(1.3, () => {
        woman.picture = 'stunned';
        friend.picture = 'smitten';
        friend.run(bob(2));
        meToo.active = true;
      });
      return;
    }
    this.wrong(reply);
    const nearly = reply.value.includes('四位') || reply.value.includes('圆周率');
    if (nearly) this.showBriefly(exactly, 2);
    else if (reply.value) this.calculate();
    this.after(0.3, () => reply.clear());
  }
}
