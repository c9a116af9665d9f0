import { area, levelScene, mask, meet, moveTo, picture, SornLevel, wobble } from '#kit';

const scene = levelScene('花儿渴坏了，快给水管接上水', {
  garden: picture('room', { y: -40 }),
  flower: picture({ thirsty: 'lamp', happy: 'lampOn' }, { x: 130, y: -258, life: 'sway' }),
  upperTap: picture('socket', { x: -90, y: 200 }),
  lowerTap: picture('socket', { x: -90, y: -190 }),
  // Only its mouth: a gnome who still stands before a corner is no longer in the way.
  socketNode2: area({ x: -90, y: -200, width: 60, height: 70 }),
  // The hose runs out of the card at its lower edge.
  card: mask({ width: 506, height: 896 }, { hose: picture('line', { x: -90, y: -465, springy: false }) }),
  gnome: picture('phone', { x: -90, y: -165 }),
  knocked: picture('knocked', { active: false }),
});

/** The y between which the hose can be pushed. */
const HOSE_Y = { min: -465, max: -322 };

/**
 * "The flower is parched. Connect the hose." It is too short for the tap that is seen: move the garden gnome away from
 * the other one, and push the hose onto that.
 */
export class LevelSorn1_83 extends SornLevel.on(scene) {
  openTouch() {
    const { flower, upperTap, socketNode2, hose, gnome, knocked } = this;
    this.decoy(upperTap, 'press');
    const checkResult = () => {
      this.play('click');
      if (!meet(hose, socketNode2)) return;
      if (meet(gnome, socketNode2)) {
        // The hose prods him in the back.
        gnome.runIfIdle(wobble());
        knocked.position = { x: gnome.x, y: gnome.y + 175 };
        this.showBriefly(knocked);
        return;
      }
      this.right(socketNode2);
      flower.z = 1;
      flower.picture = 'happy';
      this.put(hose, { y: HOSE_Y.max });
      // He steps between the tap and the flower, wherever he was left.
      gnome.run(moveTo({ x: 14, y: -165 }, 0.3));
    };
    this.drag(gnome, { within: 'whole', drop: checkResult });
    this.drag(hose, {
      axis: 'y',
      within: ({ y }) => y >= HOSE_Y.min && y <= HOSE_Y.max,
      drop: checkResult,
    });
  }
}
