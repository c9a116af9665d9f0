import { forever, inTurn, levelScene, moveBy, moveTo, picture, SornLevel, type Touch, turnTo, wait } from '#kit';

const scene = levelScene('手机的按键坏了，怎么关机？', {
  room: picture('room', { y: -20 }),
  boy: picture({ angry: 'boyAngry', asleep: 'boyAsleep' }, { x: -165, y: -150 }),
  cable: picture('line', { x: 128, y: -205 }),
  plug: picture({ in: 'plug', pulled: 'plugPulled' }, { x: 195, y: -200 }),
  hammer: picture('hammer', { x: -15, y: 175 }),
  phone: picture(
    { ringing: 'phone1', scared: 'phoneScared', broken: 'phone2' },
    { x: 60, y: 50 },
    { batteryNotice: picture('batteryNotice', { y: 100, active: false }) },
  ),
});

/**
 * "The phone's buttons are broken. How do you turn it off?" Take the hammer from behind it and drop it on the phone:
 * pulling the plug is no use, since the battery is still charged.
 */
export class LevelSorn17_237 extends SornLevel.on(scene) {
  openTouch() {
    const { boy, cable, plug, hammer, phone, batteryNotice } = this;
    const buzzing = phone.run(forever(inTurn(turnTo(3, 0.05), turnTo(-3, 0.1), turnTo(0, 0.05), wait(0.3))));
    const sparePhone = (touch: Touch, sound?: 'click') => {
      phone.picture = 'ringing';
      this.wrong(touch, sound);
    };
    const breakPhone = () => {
      buzzing.stop();
      batteryNotice.active = false;
      phone.picture = 'broken';
      boy.picture = 'asleep';
      this.showRightSprite(phone.position);
    };

    this.touch([cable, plug], (touch) => {
      plug.picture = 'pulled';
      // A broken phone shows no notice.
      if (!this.gameOver) this.flash(batteryNotice, { active: true }, 1.2);
      this.wrong(touch);
    });
    this.drag(phone, { afterWin: false, miss: (touch) => this.wrong(touch) });
    this.drag(hammer, {
      afterWin: false,
      picked: () => {
        hammer.z = 1;
        phone.picture = 'scared';
      },
      to: phone,
      tap: (touch) => sparePhone(touch, 'click'),
      miss: (touch) => sparePhone(touch),
      hit: () => {
        // The level is won at the drop, but the tick waits for the blow.
        this.win();
        hammer.run(
          moveTo({ x: phone.x - 60, y: phone.y + 80 }, 0.1),
          turnTo(-24, 0.2),
          turnTo(0, 0.2),
          breakPhone,
          moveBy({ x: -120, y: 50 }, 0.2),
        );
      },
    });
  }
}
