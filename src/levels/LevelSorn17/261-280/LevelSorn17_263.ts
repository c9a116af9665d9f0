import {
  blink,
  bob,
  isTap,
  levelScene,
  moveTo,
  type Node,
  picture,
  SornLevel,
  stir,
  together,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('坏人就在她身后，快阻止他！', {
  village: picture('village', { y: -40 }),
  lady: picture({ strolling: 'girl', amazed: 'girlAmazed' }, { x: -158, y: -195, life: 'breathe' }),
  rod: picture('rod', { x: 12, y: -72 }),
  bag: picture('bag', { x: -38, y: -222, life: 'sway', anchorY: 1 }),
  thief: picture(
    { sneaking: 'theif', innocent: 'thiefInnocent', frizzy: 'thiefFrizzy' },
    { x: 140, y: -385, anchorY: 0, life: 'breathe' },
  ),
  lightning: picture('light', { x: -8, y: 130, active: false }),
  drizzle: picture('drizzle', { x: 95, y: 130, active: false, life: 'shiver' }),
  bigCloud: picture({ grumpy: 'cloud', furious: 'cloudFurious' }, { x: 95, y: 260, scale: 1.85, life: 'breathe' }),
  smallCloud: picture({ grumpy: 'cloud', furious: 'cloudFurious' }, { x: -165, y: 200, life: 'float' }),
  fishing: picture('fishing', { x: 95, y: 70, active: false }),
  perm: picture('perm', { x: -85, y: 55, active: false }),
});

/**
 * "A bad man is right behind her. Stop him!" He is angling for her bag with a long metal rod. Push the small dark cloud
 * into the big one: lightning strikes the rod, and leaves him with a perm.
 */
export class LevelSorn17_263 extends SornLevel.on(scene) {
  openTouch() {
    const { lady, rod, bag, thief, lightning, drizzle, bigCloud, smallCloud, fishing, perm } = this;
    const strike = () => {
      this.right(thief);
      for (const cloud of [smallCloud, bigCloud]) cloud.picture = 'furious';
      this.put(smallCloud, { x: -70, y: 245 });
      lightning.active = true;
      lightning.run(blink(10, 2));
      thief.picture = 'frizzy';
      thief.run(wait(0.3), together(turnTo(90, 0.5), moveTo({ x: -138, y: -352 }, 0.5)), () => {
        perm.active = true;
      });
      rod.active = false;
      this.put(bag, { x: -88, y: -245 }, 0.3);
      lady.picture = 'amazed';
    };

    // A cloud alone has no lightning in it, only a drizzle.
    const rainFrom = ({ startPos }: Node, below: number) => {
      drizzle.position = { x: startPos.x, y: startPos.y - below };
      this.showBriefly(drizzle);
    };

    stir(bigCloud);
    this.decoy(lady, () => lady.run(bob(1)));
    this.decoy(thief, () => {
      this.react(thief, 'innocent');
      this.showBriefly(fishing);
    });
    this.decoy(bigCloud);
    // Whoever pulls the big cloud has the right idea: it is too heavy to move, and the small one hops.
    this.touch(bigCloud, { on: 'lift', silent: true }, (touch) => {
      rainFrom(bigCloud, 130);
      if (!isTap(touch.event)) smallCloud.run(bob());
    });
    this.drag(smallCloud, { to: bigCloud, hit: strike, missed: () => rainFrom(smallCloud, 95) });
  }
}
