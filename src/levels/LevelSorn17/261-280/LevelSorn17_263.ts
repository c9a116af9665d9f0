import {
  area,
  blink,
  bob,
  hide,
  hopTo,
  levelScene,
  meet,
  type Node,
  picture,
  place,
  SornLevel,
  show,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('馋猫就在她身后，快阻止它！', {
  village: picture('village', { y: -40 }),
  downpour: picture('downpour', { y: -60, active: false, life: 'shiver' }),
  lady: picture({ strolling: 'girl', sheltering: 'girlSheltering' }, { x: -150, y: -195, life: 'breathe' }),
  fish: picture(
    { calm: 'fish', onGuard: 'fishOnGuard' },
    { x: -52, y: -232, life: 'sway', anchorY: 1 },
    { fishAndBasket: [area({ y: -45, width: 76, height: 90 }), area({ y: -130, width: 116, height: 80 })] },
  ),
  rod: picture({ fishing: 'rod', dropped: 'rodDropped' }, { x: 14, y: -134 }),
  cat: picture(
    { sneaking: 'theif', innocent: 'catInnocent', thankful: 'catThankful', soaked: 'catSoaked' },
    { x: 140, y: -385, anchorY: 0, life: 'breathe' },
  ),
  yarn: picture('yarn', { x: -182, y: -396 }),
  drizzle: picture('drizzle', { x: 95, y: 130, active: false, life: 'shiver' }),
  bigCloud: picture({ grumpy: 'cloud', furious: 'cloudFurious' }, { x: 95, y: 260, scale: 1.85, life: 'breathe' }),
  smallCloud: picture({ grumpy: 'cloud', furious: 'cloudFurious' }, { x: -165, y: 200, life: 'float' }),
  bump: picture('light', { x: -15, y: 325, active: false }),
  fishing: picture('fishing', { x: 95, y: 70, active: false }),
  longLine: picture('longLine', { x: 95, y: 70, active: false }),
  moreLine: picture('moreLine', { x: 105, y: 70, active: false }),
  whatCat: picture('whatCat', { x: -110, y: 60, active: false }),
  invitation: picture('invitation', { x: -132, y: 190, active: false }),
});

/**
 * "A greedy cat is right behind her. Stop it!" It is angling for the fish in her basket. Push the small dark cloud into
 * the big one: no cat goes on fishing in a downpour, and there is room for two under her umbrella.
 */
export class LevelSorn17_263 extends SornLevel.on(scene) {
  openTouch() {
    const {
      downpour,
      lady,
      fish,
      fishAndBasket,
      rod,
      cat,
      bump,
      drizzle,
      bigCloud,
      smallCloud,
      fishing,
      longLine,
      yarn,
      moreLine,
      whatCat,
      invitation,
    } = this;
    const rain = () => {
      this.right(cat, 3);
      for (const cloud of [smallCloud, bigCloud]) cloud.picture = 'furious';
      this.put(smallCloud, { x: -68, y: 285 });
      bump.run(show(), blink(3, 0.5), hide());
      downpour.active = true;
      rod.run('dropped', place({ x: 112, y: -414 }));
      cat.run('soaked', hopTo({ x: 34, y: -385 }, 0.5, { height: 70, hops: 2 }), wobble(3, 4));
      lady.picture = 'sheltering';
      invitation.run(wait(0.5), show());
      fish.run(wait(1.9), 'onGuard', wobble());
    };

    // A cloud alone has no thunderstorm in it, only a drizzle.
    const rainFrom = ({ startPos }: Node, below: number) => {
      drizzle.position = { x: startPos.x, y: startPos.y - below };
      this.showBriefly(drizzle);
    };

    this.decoy(lady, () => {
      lady.run(bob(1));
      this.showBriefly(whatCat);
    });
    this.decoy(cat, () => {
      this.react(cat, 'innocent');
      this.showBriefly(fishing);
    });
    this.touch(fishAndBasket, { on: 'lift', silent: true }, () => {
      fish.runIfIdle(wobble());
      this.showBriefly(longLine);
    });
    // The very thing to distract a cat with, but this one is at work.
    this.drag(yarn, {
      tap: 'nothing',
      miss: 'home',
      missed: () => {
        if (!meet(yarn, cat)) return;
        this.react(cat, 'thankful');
        this.flash(yarn, { opacity: 0 }, 2);
        this.showBriefly(moreLine);
      },
    });
    this.decoy(bigCloud, () => rainFrom(bigCloud, 130));
    this.drag(smallCloud, { to: bigCloud, hit: rain, missed: () => rainFrom(smallCloud, 95) });
  }
}
