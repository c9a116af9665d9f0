import {
  area,
  bob,
  KaLevel,
  layer,
  leaning,
  levelScene,
  moveTo,
  picture,
  scaleTo,
  together,
  turnTo,
  upsideDown,
  wobble,
} from '#kit';

const scene = levelScene('箱子里哪根线最短？', {
  study: picture('study', { y: -40 }),
  mouse: picture('mouse', { x: -115, y: -260, active: false, life: 'breathe' }),
  carton: layer(
    {
      boxBack: picture('boxBack'),
      cables: picture('line', { y: 13, springy: false }),
      boxFront: picture('boxFront'),
      boxWall: area({ y: -62, width: 350, height: 230 }),
    },
    { y: -263 },
  ),
  /** The cables on the floor, side by side. */
  poured: picture(
    'poured',
    { x: -20, y: -275, springy: false, active: false },
    { shortest: area({ y: -36, width: 236, height: 70 }) },
  ),
  cat: picture({ puzzled: 'cat', unsure: 'catUnsure', happy: 'catHappy' }, { x: -140, y: 197, life: 'breathe' }),
  remark: picture({ none: null, doubt: 'doubt', heavy: 'heavy' }, { x: -70, y: 328 }),
  confession: picture('confession', { x: -40, y: 42, active: false }),
});

/** A hand that pulls the box to the side for so many units tips it over. */
const PULL = 110;
/** A hand that pulls the cables up for so many units gets them all out. */
const PULL_OUT = 60;

/**
 * "Which cable in the box is the shortest?" Turn the phone over or on its side, tip the box to the side, or pull at the
 * cables: they fall out, and lie there stretched. The shortest is what a mouse in the box has left of it.
 */
export class LevelKa6_21 extends KaLevel.on(scene) {
  openTouch() {
    const { carton, cables, poured, shortest, boxBack, boxFront, boxWall, cat, remark, mouse, confession } = this;
    let tipped = false;
    let out = false;
    const guessWrong = () => {
      this.react(cat, 'unsure');
      if (!out) this.react(remark, 'doubt');
      (out ? poured : cables).runIfIdle(wobble(1));
    };
    const tipOver = () => {
      if (tipped) return;
      tipped = true;
      remark.picture = 'none';
      const tip = together(turnTo(90, 0.3), scaleTo(0.7, 0.3), moveTo({ x: -128, y: -275 }, 0.3));
      carton.run(tip, () => {
        out = true;
        cables.active = false;
        poured.active = true;
        poured.run(moveTo({ x: 124 }, 0.2));
      });
    };
    this.touch(boxWall, 'move', ({ way }) => {
      if (Math.abs(way.x) >= PULL) tipOver();
    });
    this.touch(boxWall, () => {
      for (const side of [boxBack, boxFront]) side.runIfIdle(wobble(1));
      if (!out) this.react(remark, 'heavy');
    });
    // Only a tap chooses a cable: a pull is about to take it out.
    this.decoy([cables, poured], 'tap', guessWrong);
    this.touch(cables, 'move', ({ way }) => {
      if (way.y >= PULL_OUT) tipOver();
      else cables.runIfIdle(wobble(1));
    });
    this.touch(shortest, (touch) => {
      this.right(touch, 2);
      cat.picture = 'happy';
      mouse.active = true;
      mouse.run(moveTo({ y: -85 }, 0.3), () => {
        confession.active = true;
        // So that was in the box all the time.
        cat.picture = 'unsure';
        cat.run(bob(2));
      });
    });
    for (const pose of [upsideDown, leaning('left'), leaning('right')]) this.tilt(pose, { silent: true }, tipOver);
  }
}
