import { area, levelScene, mask, meet, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('屋里好黑，快给台灯通上电', {
  room: picture('room', { y: -40 }),
  lamp: picture({ off: 'lamp', on: 'lampOn' }, { x: 122, y: -154 }),
  upperSocket: picture('socket', { x: -90, y: 200 }),
  lowerSocket: picture('socket', { x: -90, y: -190 }),
  // Only its holes: a phone that still lies over a corner is no longer in the way.
  socketNode2: area({ x: -90, y: -200, width: 60, height: 70 }),
  darkness: picture('darkness', { y: -40 }),
  // The cable runs out of the card at its lower edge.
  card: mask({ width: 506, height: 896 }, { line: picture('line', { x: -90, y: -465, springy: false }) }),
  phone: picture('phone', { x: -90, y: -150 }),
  knocked: picture('knocked', { active: false }),
});

/** The y between which the cable can be pushed. */
const CABLE_Y = { min: -465, max: -322 };

/**
 * "It's so dark. Get power to the lamp." The cable is too short for the socket that is seen: move the phone off the
 * other one, and plug it in there.
 */
export class LevelSorn1_83 extends SornLevel.on(scene) {
  openTouch() {
    const { lamp, upperSocket, socketNode2, darkness, line, phone, knocked } = this;
    this.decoy(upperSocket, 'press');
    const checkResult = () => {
      this.play('click');
      if (!meet(line, socketNode2)) return;
      if (meet(phone, socketNode2)) {
        // The plug knocks at it from behind.
        phone.runIfIdle(wobble());
        knocked.position = { x: phone.x, y: phone.y + 175 };
        this.showBriefly(knocked);
        return;
      }
      this.right(socketNode2);
      lamp.z = 1;
      lamp.picture = 'on';
      darkness.active = false;
      this.put(line, { y: CABLE_Y.max });
    };
    this.drag(phone, { within: 'whole', drop: checkResult });
    this.drag(line, {
      axis: 'y',
      within: ({ y }) => y >= CABLE_Y.min && y <= CABLE_Y.max,
      drop: checkResult,
    });
  }
}
