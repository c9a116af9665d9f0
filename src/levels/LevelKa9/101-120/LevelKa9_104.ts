import { area, bob, distance, hopTo, KaLevel, layer, levelScene, meet, middleOf, picture, wobble } from '#kit';

/** Where the lowest dwarf of the tower stands: beside the princess, so that the two can be compared. */
const FOOT = { x: -4, y: -364 };
/** The units by which each dwarf of the tower stands above the one before. */
const STOREY = 60;
/** This near to his own place a dwarf has hardly been moved. */
const HARDLY = 50;
/**
 * This far beside another's middle, and from this far below to this far above it, a dwarf is set on him or on his head.
 */
const ON_HIM = { x: 50, below: 50, above: 150 };
/**
 * This near to her middle, and this far above it, a dwarf stands on the princess's head. Above that he is up a tree.
 */
const HER_HEAD = { x: 90, low: 120, high: 320 };
/** As soon as so many stand in the tower, the others climb up by themselves. */
const ENOUGH = 4;
/** The seconds between two who climb up. */
const CLIMBS_EVERY = 0.3;

/** A dwarf, on his own or in the tower. */
const dwarfAt = (number: number, x: number, y: number, life: 'breathe' | 'sway') =>
  picture({ alone: `role_${number}`, stacked: `stacked_${number}` }, { x, y, life });

const scene = levelScene('小矮人想比白雪公主还高', {
  forest: picture('bg', { y: -40 }),
  princess: picture(
    { proud: 'princess', giggling: 'princessGiggling', amazed: 'princessAmazed' },
    { x: 152, y: -212, life: 'breathe' },
  ),
  // It reaches up to where the last dwarf is let go above the others.
  column: area({ x: FOOT.x, y: -160, width: 64, height: 560 }),
  crowd: layer({
    dwarfs: [
      dwarfAt(1, -206, -192, 'breathe'),
      dwarfAt(2, -128, -196, 'sway'),
      dwarfAt(3, -170, -278, 'sway'),
      dwarfAt(4, -92, -282, 'breathe'),
      dwarfAt(5, -208, -364, 'breathe'),
      dwarfAt(6, -142, -366, 'breathe'),
      dwarfAt(7, -76, -364, 'sway'),
    ],
    // On the nose of the lowest.
    peg: picture('peg', { x: FOOT.x - 11, y: FOOT.y - 5, active: false }),
  }),
  tease: picture('tease', { x: 130, y: 70, active: false }),
  notOnMe: picture('notOnMe', { x: 110, y: 70, active: false }),
  climbing: picture('climbing', { x: 60, y: 130, active: false }),
  overHere: picture({ here: 'overHere', more: 'more' }, { x: FOOT.x, active: false }),
  cheer: picture('cheer', { x: 40, y: 135, active: false }),
  smelly: picture('smelly', { x: -165, y: -285, active: false }),
});

/**
 * "The dwarfs want to be taller than Snow White." Stack them: together they are. The tower stands beside her, wherever
 * its first two met, and may begin with one who is set down there. Once there are four, the others can't wait.
 */
export class LevelKa9_104 extends KaLevel.on(scene) {
  openTouch() {
    const { princess, column, crowd, dwarfs, tease, notOnMe, climbing, overHere, cheer, smelly, peg } = this;
    type Dwarf = (typeof dwarfs)[number];
    const tower: Dwarf[] = [];
    const join = (dwarf: Dwarf) => {
      this.put(dwarf, { x: FOOT.x, y: FOOT.y + STOREY * tower.length });
      tower.push(dwarf);
      dwarf.picture = 'stacked';
      dwarf.z = -tower.length;
    };
    /** The dwarf whom another has been set on: the nearest, if there are several. */
    const carrierOf = (dwarf: Dwarf) =>
      dwarfs
        .filter((other) => {
          const rise = dwarf.y - other.y;
          const above = rise > -ON_HIM.below && rise < ON_HIM.above;
          return other !== dwarf && above && Math.abs(dwarf.x - other.x) < ON_HIM.x;
        })
        .sort((a, b) => distance(a, dwarf) - distance(b, dwarf))[0];

    const call = (words: 'here' | 'more') => {
      overHere.picture = words;
      overHere.y = FOOT.y + STOREY * tower.length + 70;
      this.showBriefly(overHere);
      for (const one of tower) one.runIfIdle(bob(2, 14));
    };
    const finishIfEnough = () => {
      if (tower.length < ENOUGH) {
        if (tower.length > 1) call('more');
        return;
      }
      const rest = dwarfs.filter((dwarf) => !tower.includes(dwarf));
      this.right(princess, 2 + CLIMBS_EVERY * rest.length);
      for (const [i, dwarf] of rest.entries())
        this.after(CLIMBS_EVERY * i, () => {
          const place = { x: FOOT.x, y: FOOT.y + STOREY * tower.length };
          tower.push(dwarf);
          dwarf.picture = 'stacked';
          dwarf.z = -tower.length;
          dwarf.run(hopTo(place, CLIMBS_EVERY, { height: 60 }));
        });
      this.after(CLIMBS_EVERY * rest.length, () => {
        princess.picture = 'amazed';
        this.put(crowd, { x: -30 }, 0.5);
        tower.at(-1)?.run(bob());
        cheer.active = true;
        // Whoever stands at the bottom has six pairs of feet above his nose.
        peg.active = true;
        smelly.active = true;
      });
    };

    this.touch(princess, () => this.react(princess, 'giggling'));
    // Who pulls the tower to another dwarf gets him on top as well.
    this.touch(dwarfs, { on: 'lift', silent: true, when: (dwarf) => tower.includes(dwarf) }, (touch) => {
      const next = dwarfs.find((dwarf) => !tower.includes(dwarf) && touch.over(dwarf));
      if (!next) return;
      join(next);
      finishIfEnough();
    });
    this.drag(dwarfs, {
      when: (dwarf) => !tower.includes(dwarf),
      drop: (touch, dwarf) => {
        // On her head he would be taller, but she shakes him off.
        if (Math.abs(dwarf.x - princess.x) < HER_HEAD.x && dwarf.y > princess.y + HER_HEAD.low) {
          if (dwarf.y > princess.y + HER_HEAD.high) this.showBriefly(climbing);
          else this.showBriefly(notOnMe);
          this.sendHome(dwarf, 0.2);
          this.react(princess, 'giggling');
          princess.runIfIdle(wobble(3));
          return;
        }
        const carried = distance(dwarf, dwarf.startPos) >= HARDLY;
        const carrier = carried ? carrierOf(dwarf) : undefined;
        const joins = carried && meet(middleOf(dwarf, 0.5, 1), column);
        if (!joins && carrier && tower.length > 0) {
          // There is only one tower, and it calls him.
          this.reject(touch, dwarf);
          call('here');
          return;
        }
        if (!joins && !carrier) {
          this.reject(touch, dwarf);
          this.react(princess, 'giggling');
          this.showBriefly(tease);
          princess.runIfIdle(wobble(1));
          return;
        }
        if (carrier && tower.length === 0) join(carrier);
        join(dwarf);
        finishIfEnough();
      },
    });
  }
}
