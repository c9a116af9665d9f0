import { bob, layer, levelScene, type Motion, meetAlone, moveBy, picture, scaleTo, together, WriteLevel } from '#kit';

const scene = levelScene('老王偷偷来布置过惊喜，帮他装作第一次来', {
  home: layer({
    room: picture('bg', { y: -40 }),
    friend: picture({ doubting: 'girl', happy: 'friendHappy' }, { x: 150, y: -90, life: 'breathe' }),
    friendsDoubt: picture('bubbleGirl', { x: 150, y: 145, life: 'float' }),
    friendsSweat: picture('sweat', { x: 215, y: 55, active: false }),
    wang: picture({ worried: 'boy', whistling: 'wangWhistling' }, { x: -60, y: -95, life: 'breathe' }),
    wangsSweat: picture('sweat', { x: -120, y: 60, life: 'shiver' }),
    request: picture('bubbleBoy', { x: -75, y: 160, active: false }),
    invitation: picture('card', { x: -20, y: -180, scale: 0 }),
    knownPhone: picture({ connected: 'phone1_1', off: 'phoneOff', locked: 'phone1_2' }, { x: 50, y: -335 }),
    connection: picture({ joined: 'phoneTips', rejoined: 'rejoined' }, { x: 50, y: -205, life: 'float' }),
    otherPhone: picture('phone2', { y: -320 }, { lead: picture('lead', { x: 168, y: -58 }) }),
  }),
});

/**
 * "Lao Wang has secretly prepared a surprise here. Help him pretend that it's his first visit." His phone gives him away,
 * for it knows the Wi-Fi. Slide the room to the right, and drag the other phone, at the end of the cable, to him.
 */
export class LevelSorn7_50 extends WriteLevel.on(scene) {
  openTouch() {
    const { home, room, friend, friendsDoubt, wang, knownPhone, connection, otherPhone } = this;
    this.setAccelerometerEnabled(true);
    this.add_outside_the_window_left(otherPhone, otherPhone.width);
    this.clickMainLayer(home);
    this.clickError({ elementNode: room });
    for (const one of [friend, wang])
      this.clickTarget({
        elementNode: one,
        stopPropagation: true,
        endType: 'error',
        wrongCallback: () => friendsDoubt.runIfIdle(bob()),
      });
    // Switched off, it joins the Wi-Fi again at once.
    this.clickTarget({
      elementNode: knownPhone,
      endType: 'none',
      startCallback: () => {
        this.react(knownPhone, 'off', 0.7);
        this.react(connection, 'rejoined', 2.5);
        connection.runIfIdle(bob());
      },
    });
    this.clickPhone();
  }

  clickPhone() {
    const { home, friend, wang, knownPhone, connection, otherPhone, lead } = this;
    this.clickTarget({
      elementNode: otherPhone,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      startCallback: () => {
        lead.active = false;
      },
      takenCallback: () => {
        lead.active = true;
      },
      wrongCallback: () => {
        lead.active = true;
      },
      crashResultFun: () => meetAlone(otherPhone, wang),
      endCallback: () => {
        this.right(undefined, 2);
        for (const stray of [otherPhone, connection, this.wangsSweat, this.friendsDoubt, this.friendsSweat])
          stray.active = false;
        home.position = { x: 0, y: 0 };
        knownPhone.picture = 'locked';
        this.request.active = true;
        wang.picture = 'whistling';
        friend.picture = 'happy';
        for (const one of [wang, friend]) one.run(bob());
      },
    });
  }

  /** A shake drops the invitation to the party out of his pocket, and helps nobody. */
  override onAccelerometerChange(accEvent: Motion) {
    this.onShake({
      accEvent,
      winCallback: () => {
        if (this.gameOver) return;
        this.friendsSweat.active = true;
        this.invitation.run(together(scaleTo(1, 0.25), moveBy({ x: -50, y: -146 }, 0.4)));
      },
    });
  }
}
