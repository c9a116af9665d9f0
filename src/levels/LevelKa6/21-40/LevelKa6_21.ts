import {
  area,
  bob,
  hide,
  KaLevel,
  layer,
  levelScene,
  moveTo,
  picture,
  scaleTo,
  show,
  together,
  turnTo,
  upsideDown,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('箱子里哪根线最短？', {
  study: picture('study', { y: -40 }),
  mouse: picture('mouse', { x: -115, y: -260, active: false, life: 'breathe' }),
  carton: layer(
    {
      boxBack: picture('boxBack'),
      cables: picture('line', { y: 119, springy: false }),
      boxFront: picture('boxFront'),
      boxWall: area({ y: -72, width: 350, height: 210 }),
    },
    { y: -263 },
  ),
  /** The cables on the floor, side by side. */
  poured: picture(
    'poured',
    { x: -20, y: -275, springy: false, active: false },
    { shortest: area({ x: -51, y: -36, width: 150, height: 70 }) },
  ),
  cat: picture({ puzzled: 'cat', unsure: 'catUnsure', happy: 'catHappy' }, { x: -140, y: 197, life: 'breathe' }),
  remark: picture({ none: null, doubt: 'doubt', heavy: 'heavy' }, { x: -70, y: 328 }),
  confession: picture('confession', { x: -40, y: 42, active: false }),
});

/**
 * "Which cable in the box is the shortest?" Turn the phone upside down: the cables fall out, and lie there stretched.
 * The shortest is what a mouse in the box has left of it.
 */
export class LevelKa6_21 extends KaLevel.on(scene) {
  openTouch() {
    const { carton, cables, poured, shortest, boxBack, boxFront, boxWall, cat, remark, mouse, confession } = this;
    let tipped = false;
    this.tilt(upsideDown, { silent: true }, () => {
      tipped = true;
      remark.picture = 'none';
      carton.run(together(turnTo(90, 0.5), scaleTo(0.7, 0.5), moveTo({ x: -128, y: -275 }, 0.5)));
      cables.run(wait(0.5), hide());
      poured.run(wait(0.5), show(), moveTo({ x: 124 }, 0.2));
    });
    this.touch(boxWall, () => {
      for (const side of [boxBack, boxFront]) side.runIfIdle(wobble(1));
      if (!tipped) this.react(remark, 'heavy');
    });
    this.touch(cat, () => this.react(cat, 'unsure', 1));
    this.decoy([cables, poured], (_touch, bundle) => {
      this.react(cat, 'unsure');
      if (!tipped) this.react(remark, 'doubt');
      bundle.runIfIdle(wobble(1));
    });
    this.touch(shortest, (touch) => {
      this.right(touch, 2);
      mouse.run(show(), moveTo({ y: -85 }, 0.3));
      confession.run(wait(0.3), show());
      // So that was in the box all the time.
      cat.run('happy', wait(0.3), 'unsure', bob(2));
    });
  }
}
