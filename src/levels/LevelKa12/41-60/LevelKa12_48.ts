import {
  area,
  isTap,
  levelScene,
  meet,
  middleOf,
  type Node,
  offer,
  type Point,
  picture,
  Slots,
  WriteLevel,
  wobble,
} from '#kit';

/** Where the two halves of each creature meet. */
const FISH = { x: -125, y: 140 };
const PERSON = { x: 125, y: 140 };
const HORSE = { x: -50, y: -265 };
const WAND = { x: -185, y: -345 };
/** The heights of an upper and a lower half, in units. */
const UPPER = 190;
const LOWER = 150;
/** How far the horse's back rises above the place where the halves meet. */
const BACK = 60;

const upperHalf = ({ x, y }: Point) => ({ x, y: y + UPPER / 2 });
/**
 * A slot anchored where the upper half belongs. It reaches down over the lower half, where a head may be dropped too.
 */
const slot = (joint: Point) =>
  area({ ...upperHalf(joint), width: 200, height: UPPER + LOWER, anchorY: (LOWER + UPPER / 2) / (LOWER + UPPER) });

const scene = levelScene('魔术变砸了，怎样让大家变回原样？', {
  stage: picture('stage', { y: -40 }),
  slots: [slot(FISH), slot(PERSON), slot(HORSE)],
  tail: picture('fish_2', { x: FISH.x, y: FISH.y - LOWER / 2 }),
  legs: picture('people_1', { x: PERSON.x, y: PERSON.y - LOWER / 2 }),
  hooves: picture('horse_2', { x: HORSE.x, y: HORSE.y - (LOWER - BACK) / 2 }),
  fish: picture({ lost: 'fish_1', whole: 'fishWhole' }, upperHalf(PERSON)),
  horse: picture({ lost: 'horse_1', whole: 'horseWhole', wistful: 'horseWistful' }, upperHalf(FISH)),
  person: picture(
    { lost: 'people_2', mermaid: 'mermaid', whole: 'personWhole', neighing: 'personNeighing' },
    upperHalf(HORSE),
  ),
  wand: picture({ magic: 'wand', bouquet: 'bouquet' }, WAND),
  puffs: [FISH, PERSON, HORSE].map(({ x, y }) => picture('puff', { x, y: y + 30, active: false })),
  sparkle: picture('sparkle', { ...WAND, active: false }),
  usedUp: picture('usedUp', { x: -158, y: -262, active: false }),
  neigh: picture('neigh', { x: 130, y: -85, active: false }),
  regret: picture('regret', { x: -112, y: -70, active: false }),
});

/**
 * "The trick went wrong. How does everybody get back to normal?" Exchange the upper halves until each creature is
 * whole. The magic wand only mixes them up in another way, and is a bunch of flowers from then on. It takes two
 * exchanges; whoever is whole again after the first rejoices. A lower half may also be brought to its owner.
 */
export class LevelKa12_48 extends WriteLevel.on(scene) {
  openTouch() {
    const { tail, legs, hooves, fish, horse, person, wand, puffs, sparkle, usedUp, regret, neigh } = this;
    const owners = [fish, person, horse];
    const slots = new Slots<Node>(this.slots);
    for (const [i, half] of [horse, fish, person].entries()) slots.put(half, this.slots[i]);
    const isWhole = (owner: (typeof owners)[number]) => slots.things[owners.indexOf(owner)] === owner;
    /** Sets an upper half into a slot, and judges the exchange: it is a mistake unless one more is whole. */
    const dress = () => {
      for (const owner of owners) owner.picture = isWhole(owner) ? 'whole' : 'lost';
      // He rather likes the tail.
      if (slots.things[0] === person) person.picture = 'mermaid';
    };
    const exchange = (half: Node, slot: Node | undefined) => {
      const before = owners.filter(isWhole).length;
      slots.put(half, slot);
      dress();
      const after = owners.filter(isWhole).length;
      if (after === owners.length) {
        this.right(half, 2.9);
        horse.picture = 'wistful';
        regret.active = true;
        // He has been a horse for too long.
        this.after(1.3, () => {
          regret.active = false;
          wand.active = false;
          person.picture = 'neighing';
          neigh.active = true;
        });
      } else if (after <= before) this.wrong(half, 'click');
    };
    this.clickTarget({
      elementNode: wand,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: (event) => {
        this.moveTargetTo(wand);
        this.wrong(event, 'click');
        wand.runIfIdle(wobble());
        if (wand.picture === 'bouquet') return this.showBriefly(usedUp);
        wand.picture = 'bouquet';
        for (const puff of puffs) this.showBriefly(puff, 0.6);
        this.showBriefly(sparkle, 1.5);
        this.flash(wand, { scale: 1.2 }, 1);
        // Whoever is whole already stays so.
        if (owners.some(isWhole)) return;
        const mixed = slots.things[0] === horse ? [person, horse, fish] : [horse, fish, person];
        for (const [i, half] of mixed.entries()) slots.put(half, this.slots[i]);
        dress();
      },
    });
    for (const half of owners)
      this.clickTarget({
        elementNode: half,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'userCallback',
        endCallback: (event) => {
          if (isTap(event)) {
            this.wrong(event, 'click');
            offer(half);
          } else exchange(half, slots.under(half, middleOf(half, 0.5)) ?? slots.slotOf(half));
        },
      });
    for (const [i, lowerHalf] of [tail, legs, hooves].entries())
      this.clickTarget({
        elementNode: lowerHalf,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'userCallback',
        endCallback: (event) => {
          if (isTap(event)) {
            this.wrong(event, 'click');
            return offer(lowerHalf);
          }
          const half = owners.find((owner) => meet(middleOf(lowerHalf, 0.3), owner));
          this.moveTargetTo(lowerHalf);
          if (half) return exchange(half, this.slots[i]);
          this.wrong(event, 'click');
          lowerHalf.runIfIdle(wobble());
        },
      });
  }
}
