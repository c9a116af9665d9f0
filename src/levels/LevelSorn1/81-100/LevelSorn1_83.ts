import {
  area,
  bob,
  held,
  hopTo,
  inTurn,
  levelScene,
  mask,
  meet,
  moveBy,
  moveTo,
  picture,
  SornLevel,
  scaleTo,
  show,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('花儿渴坏了，快给水管接上水', {
  garden: picture('room', { y: -40 }),
  flower: picture({ thirsty: 'lamp', happy: 'lampOn' }, { x: 157, y: -258, life: 'sway' }),
  upperTap: picture('socket', { x: -90, y: 200 }),
  lowerTap: picture('socket', { x: -90, y: -190 }),
  // Only its mouth: a gnome who still stands before a corner is no longer in the way.
  socketNode2: area({ x: -90, y: -200, width: 40, height: 70 }),
  // The hose runs out of the card at its lower edge.
  card: mask({ width: 506, height: 896 }, { hose: picture('line', { x: -90, y: -465, springy: false }) }),
  gnome: picture({ whistling: 'phone', amazed: 'gnomeGrown' }, { x: -90, y: -165 }),
  nozzle: area({ x: 195, y: -355, width: 90, height: 130 }),
  taller: picture('taller', { x: 15, y: 168, active: false }),
  knocked: picture('knocked', { active: false }),
  otherEnd: picture('otherEnd', { x: 118, y: -225, active: false }),
});

/** The y between which the hose can be pushed. */
const HOSE_Y = { min: -465, max: -322 };
/** How much taller the water makes the gnome. */
const GROWN = 1.25;
/** The x at which the gnome stands clear of the lower tap, beside the flower. */
const BESIDE_FLOWER = 32;

/**
 * "The flower is parched. Connect the hose." It is too short for the tap that is seen: move the garden gnome away from
 * the other one, and push the hose onto that.
 */
export class LevelSorn1_83 extends SornLevel.on(scene) {
  openTouch() {
    const { flower, upperTap, socketNode2, card, hose, gnome, nozzle, knocked, otherEnd, taller } = this;
    card.clips = true; // Below its edge, the hose can't be touched.
    // The hose stretches, but is too short for this one.
    const stretchUp = inTurn(moveBy({ y: 45 }, 0.15), moveBy({ y: -45 }, 0.2));
    this.decoy(upperTap, 'press', () => !held(hose) && hose.runIfIdle(stretchUp));
    // The end that is seen looks as if it wanted a tap.
    for (const moment of ['move', 'tap'] as const) {
      this.touch(nozzle, moment, () => {
        flower.runIfIdle(wobble());
        this.showBriefly(otherEnd);
      });
    }
    const rise = ((GROWN - 1) * gnome.height) / 2;
    const grow = together(scaleTo(GROWN, 0.4), moveBy({ y: rise }, 0.4));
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
      this.right(socketNode2, 2.7);
      flower.z = 1;
      flower.picture = 'happy';
      this.put(hose, { y: HOSE_Y.max });
      // He steps between the tap and the flower, wherever he was left. Whatever is watered there grows.
      gnome.run(moveTo({ x: BESIDE_FLOWER, y: gnome.startPos.y }, 0.3), wait(0.8), 'amazed', grow);
      taller.run(wait(1.5), show());
    };
    this.drag(gnome, {
      within: 'whole',
      tap: (touch) => {
        this.wrong(touch, 'click');
        this.react(gnome, 'amazed', 1);
        gnome.runIfIdle(bob());
      },
      drop: () => {
        const aside = !meet(gnome, socketNode2);
        checkResult();
        if (this.gameOver) return;
        // He drops to the grass, and if he was taken off the tap, out of its way.
        flower.z = 1;
        const x = aside ? BESIDE_FLOWER : gnome.x;
        gnome.run(hopTo({ x, y: gnome.startPos.y }, 0.25, { height: 20 }));
      },
    });
    this.drag(hose, {
      axis: 'y',
      within: ({ y }) => y >= HOSE_Y.min && y <= HOSE_Y.max,
      drop: checkResult,
    });
  }
}
