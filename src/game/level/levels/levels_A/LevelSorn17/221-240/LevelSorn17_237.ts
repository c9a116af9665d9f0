import { forever, inTurn, levelScene, moveBy, moveTo, picture, SornLevel, type Touch, turnTo, wait } from '#kit';

const scene = levelScene('手机的按键坏了，怎么关机？', {
  room: picture('room', { y: -20 }),
  boy: picture(['boy', 'boy2'], { x: -165, y: -150 }),
  line: picture('line', { x: 128, y: -205 }),
  plug: picture(['plug', 'pulled'], { x: 195, y: -200 }),
  hammer: picture('hammer', { x: -15, y: 175 }),
  phone: picture(
    ['phone1', 'scared', 'phone2'],
    { x: 60, y: 50 },
    { charged: picture('charged', { y: 100, active: false }) },
  ),
});

/** A hammer lies behind it. */
export class LevelSorn17_237 extends SornLevel.on(scene) {
  openTouch() {
    const { boy, line, plug, hammer, phone, charged } = this;
    const ringing = phone.run(forever(inTurn(turnTo(3, 0.05), turnTo(-3, 0.1), turnTo(0, 0.05), wait(0.3))));

    this.touch([line, plug], (touch) => {
      plug.picture = 'pulled';
      // The broken one says nothing more.
      if (!this.gameOver) this.flash(charged, { active: true }, 1.2);
      this.wrong(touch);
    });
    this.drag(phone, { afterWin: false, miss: (touch) => this.wrong(touch) });
    const spared = (touch: Touch, sound?: 'click') => {
      phone.picture = 'phone1';
      this.wrong(touch, sound);
    };
    this.drag(hammer, {
      afterWin: false,
      picked: () => {
        hammer.z = 1;
        phone.picture = 'scared';
      },
      to: phone,
      tap: (touch) => spared(touch, 'click'),
      miss: (touch) => spared(touch),
      hit: () => {
        this.win();
        hammer.run(
          moveTo({ x: phone.x - 60, y: phone.y + 80 }, 0.1),
          turnTo(-24, 0.2),
          turnTo(0, 0.2),
          () => {
            ringing.stop();
            charged.active = false;
            phone.picture = 'phone2';
            boy.picture = 'boy2';
            this.showRightSprite(phone.position);
          },
          moveBy({ x: -120, y: 50 }, 0.2),
        );
      },
    });
  }
}
