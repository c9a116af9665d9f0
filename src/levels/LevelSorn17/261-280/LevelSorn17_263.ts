import { blink, bob, hopTo, isTap, levelScene, type Node, picture, SornLevel, stir, wobble } from '#kit';

const scene = levelScene('馋猫就在她身后，快阻止它！', {
  village: picture('village', { y: -40 }),
  downpour: picture('downpour', { y: -60, active: false, life: 'shiver' }),
  lady: picture({ strolling: 'girl', sheltering: 'girlSheltering' }, { x: -150, y: -195, life: 'breathe' }),
  fish: picture('fish', { x: -52, y: -232, life: 'sway', anchorY: 1 }),
  rod: picture('rod', { x: 12, y: -72 }),
  cat: picture(
    { sneaking: 'theif', innocent: 'catInnocent', soaked: 'catSoaked' },
    { x: 140, y: -385, anchorY: 0, life: 'breathe' },
  ),
  lightning: picture('light', { x: -8, y: 130, active: false }),
  drizzle: picture('drizzle', { x: 95, y: 130, active: false, life: 'shiver' }),
  bigCloud: picture({ grumpy: 'cloud', furious: 'cloudFurious' }, { x: 95, y: 260, scale: 1.85, life: 'breathe' }),
  smallCloud: picture({ grumpy: 'cloud', furious: 'cloudFurious' }, { x: -165, y: 200, life: 'float' }),
  fishing: picture('fishing', { x: 95, y: 70, active: false }),
  invitation: picture('invitation', { x: -145, y: 235, active: false }),
});

/**
 * "A greedy cat is right behind her. Stop it!" It is angling for the fish in her basket. Push the small dark cloud into
 * the big one: no cat goes on fishing in a downpour, and there is room for two under her umbrella.
 */
export class LevelSorn17_263 extends SornLevel.on(scene) {
  openTouch() {
    const { downpour, lady, rod, cat, lightning, drizzle, bigCloud, smallCloud, fishing, invitation } = this;
    const rain = () => {
      this.right(cat);
      for (const cloud of [smallCloud, bigCloud]) cloud.picture = 'furious';
      this.put(smallCloud, { x: 0, y: 285 });
      lightning.active = true;
      lightning.run(blink(6, 0.5), () => {
        lightning.active = false;
        invitation.active = true;
      });
      downpour.active = true;
      rod.active = false;
      lady.picture = 'sheltering';
      cat.picture = 'soaked';
      cat.run(hopTo({ x: 34, y: -385 }, 0.5, { height: 70, hops: 2 }), wobble(3, 4));
    };

    // A cloud alone has no thunderstorm in it, only a drizzle.
    const rainFrom = ({ startPos }: Node, below: number) => {
      drizzle.position = { x: startPos.x, y: startPos.y - below };
      this.showBriefly(drizzle);
    };

    stir(bigCloud);
    this.decoy(lady, () => lady.run(bob(1)));
    this.decoy(cat, () => {
      this.react(cat, 'innocent');
      this.showBriefly(fishing);
    });
    this.decoy(bigCloud);
    // Whoever pulls the big cloud has the right idea: it is too heavy to move, and the small one hops.
    this.touch(bigCloud, { on: 'lift', silent: true }, (touch) => {
      rainFrom(bigCloud, 130);
      if (!isTap(touch.event)) smallCloud.run(bob());
    });
    this.drag(smallCloud, { to: bigCloud, hit: rain, missed: () => rainFrom(smallCloud, 95) });
  }
}
