import {
  bob,
  lengthOf,
  levelScene,
  type Motion,
  moveTo,
  type Point,
  picture,
  together,
  turnBy,
  WriteLevel,
  wobble,
} from '#kit';

const scene = levelScene('新郎不见了，翻个底朝天也要找到他', {
  garden: picture('garden', { y: -40 }),
  lanterns: [-200, 200].map((x) => picture('lantern', { x, y: 355, anchorY: 1, life: 'sway' })),
  bride: picture(
    { searching: 'girl1', tugging: 'brideTugging', amazed: 'girl2' },
    { y: -120, life: 'breathe' },
    { inLove: picture('brideHappy', { y: -9, active: false, springy: false }) },
  ),
  groom: picture({ caught: 'boy', happy: 'groomHappy' }, { x: -142, y: -160, active: false }),
  wang: picture({ shy: 'wang', full: 'guestFull' }, { x: 150, y: -165, active: false, life: 'breathe' }),
  present: picture({ shut: 'present', open: 'presentOpen', empty: 'presentEmpty' }, { x: 168, y: -374 }),
  cat: picture('cat', { x: 168, y: -360, active: false }),
  heavy: picture('heavy', { y: 150, active: false }),
  notMe: picture('notMe', { x: 130, y: 60, active: false }),
  tasted: picture('tasted', { x: 152, y: 66, active: false }),
  gotLost: picture('gotLost', { x: -160, y: 66, active: false }),
});

/** How far the middle of the bride's picture rises as her veil falls upwards, in units. She stays where she is. */
const VEIL_RISE = 106;
const AT_THE_LANTERN = { x: 200, y: 225 };
/** How far a finger has to circle round the bride to turn everything over, in degrees. */
const TURNED = 150;
/** A finger nearer than this to her middle, in units, pulls at her and doesn't circle. */
const PULLING = 70;

/**
 * "The groom has gone. Turn everything upside down to find him." Do so with the phone: the bride's veil falls the other
 * way and uncovers him; then tap him. A finger that circles round her turns things over, too.
 */
export class LevelSorn7_48 extends WriteLevel.on(scene) {
  openTouch() {
    const { bride, inLove, groom, wang, present, heavy, notMe, gotLost, tasted } = this;
    this.setAccelerometerEnabled(true);
    this.clickTarget({
      elementNode: bride,
      limitedRange: 'callback',
      endType: 'error',
      moveCallback: () => {
        if (groom.active) return;
        this.react(bride, 'tugging', 0.8);
        this.showBriefly(heavy);
      },
    });
    let angle = 0;
    const bearing = ({ x, y }: Point) => (Math.atan2(x, y) * 180) / Math.PI;
    bride.on('start', () => {
      angle = 0;
    });
    bride.on('move', ({ point, previous }) => {
      const [to, from] = [bride.fromWorld(point), bride.fromWorld(previous)];
      if (groom.active || lengthOf(to) < PULLING) return;
      const by = bearing(to) - bearing(from);
      angle += by > 180 ? by - 360 : by < -180 ? by + 360 : by;
      if (Math.abs(angle) >= TURNED) this.#turnOver();
    });
    this.clickTarget({
      elementNode: wang,
      endType: 'none',
      startCallback: () => {
        wang.picture = 'full';
        this.showBriefly(notMe);
      },
    });
    this.clickTarget({
      elementNode: present,
      endType: 'none',
      startCallback: () => {
        if (present.picture === 'shut') present.picture = 'open';
      },
    });
    this.clickCallBack({
      elementNode: groom,
      endCallback: (event) => {
        this.right(event, 2.6);
        groom.picture = 'happy';
        inLove.active = true;
        gotLost.active = true;
        for (const one of [groom, bride]) one.run(bob(3));
        // The other one had company in there.
        this.after(1, () => {
          wang.picture = 'full';
          wang.run(bob());
          tasted.active = true;
        });
      },
    });
  }

  override onAccelerometerChange(accEvent: Motion) {
    this.onGravity({ accEvent, type: 'down', winCallback: () => this.#turnOver() });
  }

  /** Lets the veil fall upwards, and the cat out of the present, as far as the lantern. */
  #turnOver() {
    const { bride, groom, wang, present, cat, heavy } = this;
    this.vibrate();
    this.setAccelerometerEnabled(false);
    heavy.active = false;
    bride.picture = 'amazed';
    bride.y += VEIL_RISE;
    for (const one of [groom, wang]) one.active = true;
    present.picture = 'empty';
    cat.active = true;
    cat.run(together(moveTo(AT_THE_LANTERN, 0.7), turnBy(360, 0.7)), wobble(3, 14));
  }
}
