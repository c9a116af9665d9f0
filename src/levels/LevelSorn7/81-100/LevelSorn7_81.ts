import { answerBox, bob, levelScene, mask, offer, picture, WriteLevel, wait } from '#kit';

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
  card: mask({ y: 75, width: 506, height: 586, cornerRadius: 26 }, { popUp: picture('windowSpr', { y: -59 }) }),
  friendsWords: picture({ none: null, digits: 'digits', meToo: 'meToo' }, { x: 170, y: 158 }),
  exactly: picture('exactly', { x: -150, y: 140, active: false }),
  reply: answerBox({ hint: '请输入答案' }),
});

/** What the message asks for, word for word. */
const ANSWER = '圆周率最后四位';

/**
 * "Her boyfriend has sent a message. What must she reply to say yes?" Type "圆周率最后四位", the last four digits of pi, as
 * the message says: there are no such digits, only the words.
 */
export class LevelSorn7_81 extends WriteLevel.on(scene) {
  openTouch() {
    const { woman, friend, popUp, reply } = this;
    this.card.clips = true; // Beyond its edge, the pop-up can't be touched.
    this.clickError({ elementNode: woman, wrongCallback: () => this.react(woman, 'stunned') });
    this.clickError({ elementNode: friend, wrongCallback: () => this.calculate() });
    this.clickTarget({
      elementNode: popUp,
      limitedRange: 'default',
      endType: 'error',
      wrongCallback: () => offer(popUp),
    });
    reply.onOk = () => this.clickOK();
  }

  /** Her friend tries to work the digits out. */
  calculate() {
    this.react(this.friendsWords, 'digits');
    this.react(this.friend, 'dizzy');
  }

  clickOK() {
    if (this.gameOver) return;
    const { woman, friend, phone, popUp, exactly, friendsWords, reply } = this;
    if (reply.value === ANSWER) {
      this.right(reply, 2.4);
      popUp.active = false;
      // His answer names the film, and it is just the thing for her friend.
      phone.run(wait(0.6), 'delighted');
      woman.run('happy', bob(3), wait(0.4), 'stunned');
      friend.run('dizzy', wait(1.3), 'smitten', bob(2));
      friendsWords.run(wait(1.3), 'meToo');
      return;
    }
    this.wrong(reply);
    if (reply.value.includes('四位') || reply.value.includes('圆周率')) this.showBriefly(exactly);
    else if (reply.value) this.calculate();
    this.after(0.3, () => reply.clear());
  }
}
