import { bob, hopTo, levelScene, picture, SornLevel, stir, wobble } from '#kit';

const scene = levelScene('鳄鱼的前男友躲在哪儿？', {
  beach: picture('beach', { y: -40 }),
  hippo: picture('hippo', { x: -150, y: 95, life: 'breathe' }),
  seal: picture('seal', { x: 150, y: 100, life: 'breathe' }),
  tortoise: picture({ peeping: 'tortoise', hiding: 'tortoiseHiding' }, { x: 115, y: -360, life: 'breathe' }),
  crocodile: picture(
    { calm: 'crocodile', cross: 'crocodileCross', shy: 'crocodileShy' },
    { x: 30, y: -85, life: 'breathe' },
  ),
  ex: picture('ex', { x: -110, y: -185, active: false, life: 'shiver' }),
  bag: picture({ shut: 'bag', open: 'bagOpen' }, { x: -110, y: -185, life: 'breathe' }),
  circle: picture('circle', { x: -110, y: -185, active: false }),
  excuse: picture('excuse', { x: -100, y: -312, active: false }),
  denial: picture('no', { x: -60, y: 60, active: false }),
});

/** "Where is the crocodile's ex-boyfriend hiding?" In her bag, which is made like him: a tail peeps out. */
export class LevelSorn18_3 extends SornLevel.on(scene) {
  openTouch() {
    const { hippo, seal, tortoise, crocodile, bag, circle, ex, excuse, denial } = this;
    this.decoy([hippo, seal, tortoise], (_touch, suitor) => {
      if (suitor === tortoise) this.react(tortoise, 'hiding');
      else suitor.runIfIdle(wobble());
      this.react(crocodile, 'cross');
      this.showBriefly(denial);
    });
    this.decoy(crocodile, () => this.react(crocodile, 'shy'));
    stir(bag);
    this.touch(bag, (touch) => {
      this.right(touch);
      bag.picture = 'open';
      circle.active = true;
      crocodile.picture = 'cross';
      ex.active = true;
      ex.run(hopTo({ x: -140, y: -395 }, 0.4, { height: 90 }), () => {
        excuse.active = true;
      });
      for (const guest of [hippo, seal]) guest.run(bob());
    });
  }
}
