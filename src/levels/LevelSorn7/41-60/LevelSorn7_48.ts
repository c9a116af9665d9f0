import { bob, levelScene, type Motion, moveTo, picture, show, together, turnBy, WriteLevel, wait, wobble } from '#kit';

/** The box of the present. What looks out of it stands in front of the veil, and leaves touches to that. */
const BOX = [
  [-60, 40],
  [60, 40],
  [60, -60],
  [-60, -60],
] as const;

const scene = levelScene('新郎不见了，翻个底朝天也要找到他', {
  garden: picture('garden', { y: -40 }),
  lanterns: [-200, 200].map((x) => picture('lantern', { x, y: 355, anchorY: 1, life: 'sway' })),
  bride: picture(
    { searching: 'girl1', tugging: 'brideTugging', amazed: 'girl2' },
    { y: -120, life: 'breathe' },
    { inLove: picture('brideHappy', { y: -9, active: false, springy: false }) },
  ),
  groom: picture({ caught: 'boy', happy: 'groomHappy' }, { x: -142, y: -160, active: false }),
  guest: picture({ shy: 'wang', full: 'guestFull' }, { x: 150, y: -165, active: false, life: 'breathe' }),
  present: picture(
    { shut: 'present', open: 'presentOpen', empty: 'presentEmpty' },
    { x: 168, y: -374, outline: BOX, exact: true },
  ),
  cat: picture('cat', { x: 168, y: -360, active: false }),
  heavy: picture('heavy', { y: 150, active: false }),
  guestsWords: picture({ none: null, notMe: 'notMe', tasted: 'tasted' }, { x: 145, y: 62 }),
  gotLost: picture('gotLost', { x: -160, y: 66, active: false }),
});

/** How far the middle of the bride's picture rises as her veil falls upwards, in units. She stays where she is. */
const VEIL_RISE = 106;
const AT_THE_LANTERN = { x: 200, y: 198 };

/**
 * "The groom has gone. Turn everything upside down to find him." Do so with the phone: the bride's veil falls the other
 * way and uncovers him; then tap him.
 */
export class LevelSorn7_48 extends WriteLevel.on(scene) {
  openTouch() {
    const { bride, inLove, groom, guest, present, heavy, guestsWords, gotLost } = this;
    this.setAccelerometerEnabled(true);
    const tug = () => {
      if (groom.active) return;
      this.react(bride, 'tugging', 0.8);
      this.showBriefly(heavy);
    };
    this.clickError({ elementNode: bride, wrongCallback: tug });
    guest.on('start', () => {
      this.react(guest, 'full');
      this.react(guestsWords, 'notMe');
    });
    present.on('start', () => present.picture === 'shut' && present.run('open'));
    this.clickCallBack({
      elementNode: groom,
      endCallback: (event) => {
        this.right(event, 2.6);
        inLove.active = true;
        bride.run(bob(3));
        groom.run('happy', bob(3));
        gotLost.run(show());
        // The other one had company in there.
        guest.run(wait(1), 'full', bob());
        guestsWords.run(wait(1), 'tasted');
      },
    });
  }

  override onAccelerometerChange(accEvent: Motion) {
    this.onGravity({ accEvent, type: 'down', winCallback: () => this.#turnOver() });
  }

  /** Lets the veil fall upwards, and the cat out of the present, as far as the lantern. */
  #turnOver() {
    const { bride, groom, guest, present, cat, heavy } = this;
    this.vibrate();
    this.setAccelerometerEnabled(false);
    heavy.active = false;
    bride.picture = 'amazed';
    bride.y += VEIL_RISE;
    for (const one of [groom, guest]) one.active = true;
    present.picture = 'empty';
    cat.active = true;
    cat.run(together(moveTo(AT_THE_LANTERN, 0.7), turnBy(360, 0.7)), wobble(3, 14));
  }
}
