import { bob, hide, hopTo, levelScene, picture, SornLevel, show, wait, wobble } from '#kit';

/** The basket and what stands in it, without the gaps in which the crocodile is seen. */
const SHOPPING = [
  [-85, -95],
  [-85, 70],
  [-65, 84],
  [-50, 84],
  [-37, 70],
  [-22, 35],
  [20, 95],
  [22, 60],
  [38, 84],
  [62, 84],
  [73, 70],
  [66, 35],
  [85, 35],
  [85, -95],
] as const;

const scene = levelScene('小鳄鱼躲猫猫，躲在哪儿？', {
  beach: picture('beach', { y: -40 }),
  hippo: picture('hippo', { x: -150, y: 95, life: 'breathe' }),
  toy: picture({ hidden: 'toy', flat: 'toyFlat' }, { x: 93, y: 90, springy: false }),
  seal: picture('seal', { x: 150, y: 100, life: 'breathe' }),
  tortoise: picture({ peeping: 'tortoise', hiding: 'tortoiseHiding' }, { x: 115, y: -360, life: 'breathe' }),
  crocodile: picture(
    { searching: 'crocodile', no: 'crocodileNo', amused: 'crocodileAmused', happy: 'crocodileHappy' },
    { x: 30, y: -85, life: 'breathe' },
  ),
  baby: picture('baby', { x: -110, y: -185, active: false, life: 'breathe' }),
  bag: picture(
    { shut: 'bag', open: 'bagOpen', amazed: 'bagAmazed' },
    { x: -110, y: -185, life: 'breathe', outline: SHOPPING, exact: true },
  ),
  circle: picture('circle', { x: -110, y: -185, active: false }),
  excuse: picture('excuse', { x: -100, y: -312, active: false }),
  inflatable: picture('inflatable', { x: 60, y: 205, active: false }),
  denial: picture('no', { x: -60, y: 60, active: false }),
});

/**
 * "Where is the little crocodile hiding?" Among the cucumbers in the shopping basket: one of them is a tail. Nobody had
 * told the cucumbers. The tail behind the seal is only that of a swimming toy.
 */
export class LevelSorn18_3 extends SornLevel.on(scene) {
  openTouch() {
    const { hippo, toy, seal, inflatable, tortoise, crocodile, bag, circle, baby, excuse, denial } = this;
    this.decoy([hippo, seal, tortoise], (_touch, guest) => {
      if (guest === tortoise) this.react(tortoise, 'hiding');
      else guest.runIfIdle(wobble());
      this.react(crocodile, 'no');
      this.showBriefly(denial);
    });
    this.touch(toy, { silent: true }, () => {
      this.react(toy, 'flat', 2.4);
      this.showBriefly(inflatable, 2.4);
      this.react(crocodile, 'no', 2.4);
    });
    this.decoy(crocodile, () => this.react(crocodile, 'amused'));
    this.touch(bag, (touch) => {
      this.right(touch, 2.6);
      bag.run('open', wait(1.1), 'amazed', bob(2, 16));
      circle.run(show(), wait(1.1), hide());
      crocodile.picture = 'happy';
      baby.run(show(), hopTo({ x: -140, y: -395 }, 0.4, { height: 90 }));
      excuse.run(wait(0.4), show());
      // Its tail would look like a second little crocodile.
      toy.active = false;
      for (const guest of [hippo, seal]) guest.run(bob());
    });
  }
}
