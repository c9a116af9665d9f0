import { bob, layer, levelScene, type Motion, meetAlone, moveBy, picture, scaleTo, together, WriteLevel } from '#kit';

const scene = levelScene('他演第一次来做客，怎样才演得像？', {
  home: layer({
    room: picture('bg', { y: -40 }),
    camera: picture('camera', { x: 195, y: -320 }),
    director: picture({ doubting: 'girl', happy: 'directorHappy' }, { x: 150, y: -90, life: 'breathe' }),
    verdict: picture({ cut: 'bubbleGirl', passed: 'passed' }, { x: 150, y: 145, life: 'float' }),
    directorsSweat: picture('sweat', { x: 215, y: 55, active: false }),
    actor: picture({ worried: 'boy', curious: 'actorCurious' }, { x: -40, y: -95, life: 'breathe' }),
    actorsSweat: picture('sweat', { x: -142, y: 60, life: 'shiver' }),
    request: picture('bubbleBoy', { x: -75, y: 160, active: false }),
    cheatSheet: picture('card', { x: -65, y: -180, scale: 0 }),
    knownPhone: picture({ connected: 'phone1_1', off: 'phoneOff', locked: 'phone1_2' }, { x: 50, y: -335 }),
    connection: picture({ joined: 'phoneTips', rejoined: 'rejoined' }, { x: 50, y: -205, life: 'float' }),
    otherPhone: picture('phone2', { y: -320 }, { lead: picture('lead', { x: 168, y: -58 }) }),
  }),
});

/**
 * "He plays a guest on his first visit. How does he play it well?" After twenty takes his phone knows the Wi-Fi of the
 * set. Slide the room to the right, and drag the other phone, at the end of the cable, to him.
 */
export class LevelSorn7_50 extends WriteLevel.on(scene) {
  openTouch() {
    const { home, room, director, verdict, actor, knownPhone, connection, otherPhone } = this;
    this.setAccelerometerEnabled(true);
    this.add_outside_the_window_left(otherPhone, otherPhone.width);
    this.clickMainLayer(home);
    this.clickError({ elementNode: room });
    for (const one of [director, actor])
      this.clickTarget({
        elementNode: one,
        stopPropagation: true,
        endType: 'error',
        wrongCallback: () => verdict.runIfIdle(bob()),
      });
    // Switched off, it joins the Wi-Fi again at once.
    this.clickError({
      elementNode: knownPhone,
      wrongCallback: () => {
        this.react(knownPhone, 'off', 0.7);
        this.react(connection, 'rejoined', 2.5);
        connection.runIfIdle(bob());
      },
    });
    this.clickPhone();
  }

  clickPhone() {
    const { home, director, verdict, actor, knownPhone, connection, otherPhone, lead, request } = this;
    this.clickTarget({
      elementNode: otherPhone,
      stopPropagation: true,
      limitedRange: 'default',
      endType: 'crashCallback',
      moveCallback: () => {
        lead.active = false;
      },
      takenCallback: () => {
        lead.active = true;
      },
      crashResultFun: () => meetAlone(otherPhone, actor),
      wrongCallback: () => {
        lead.active = true;
      },
      endCallback: () => {
        this.right(undefined, 2);
        for (const stray of [otherPhone, connection, this.actorsSweat, this.directorsSweat]) stray.active = false;
        home.position = { x: 0, y: 0 };
        knownPhone.picture = 'locked';
        request.active = true;
        actor.run('curious', bob());
        director.run('happy', bob());
        verdict.picture = 'passed';
      },
    });
  }

  /** A shake drops the cheat sheet out of his pocket, and helps nobody. */
  override onAccelerometerChange(accEvent: Motion) {
    this.onShake({
      accEvent,
      winCallback: () => {
        this.directorsSweat.active = true;
        this.cheatSheet.run(together(scaleTo(1, 0.25), moveBy({ x: -50, y: -146 }, 0.4)));
      },
    });
  }
}
