import { area, levelScene, meet, type Node, type Point, picture, Slots, show, WriteLevel, wait, wobble } from '#kit';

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
/** How far the middle of the horse's back and legs lies to the right of that place. */
const RUMP = 105;

const upperHalf = ({ x, y }: Point) => ({ x, y: y + UPPER / 2 });

const scene = levelScene('魔术变砸了，怎样让大家变回原样？', {
  stage: picture('stage', { y: -40 }),
  slots: [FISH, PERSON, HORSE].map((joint) => area({ ...upperHalf(joint), width: 200, height: UPPER })),
  tail: picture('fish_2', { x: FISH.x, y: FISH.y - LOWER / 2 }),
  legs: picture('people_1', { x: PERSON.x, y: PERSON.y - LOWER / 2 }),
  hooves: picture('horse_2', { x: HORSE.x + RUMP, y: HORSE.y - (LOWER - BACK) / 2 }),
  fish: picture({ lost: 'fish_1', whole: 'fishWhole' }, upperHalf(PERSON)),
  horse: picture({ lost: 'horse_1', whole: 'horseWhole' }, upperHalf(FISH)),
  person: picture({ lost: 'people_2', mermaid: 'mermaid', whole: 'personWhole' }, upperHalf(HORSE)),
  wand: picture({ magic: 'wand', bouquet: 'bouquet' }, WAND),
  puffs: [FISH, PERSON, HORSE].map(({ x, y }) => picture('puff', { x, y: y + 30, active: false })),
  usedUp: picture('usedUp', { x: -158, y: -262, active: false }),
  boast: picture('boast', { x: -112, y: -70, active: false }),
});

/**
 * "The trick went wrong. How does everybody get back to normal?" Exchange the upper halves until each creature is
 * whole. It takes two exchanges; whoever is whole again after the first rejoices. The magic wand only turns into a
 * bunch of flowers.
 */
export class LevelKa12_48 extends WriteLevel.on(scene) {
  openTouch() {
    const { tail, legs, hooves, fish, horse, person, wand, puffs, usedUp, boast } = this;
    const owners = [fish, person, horse];
    const slots = new Slots<Node>(this.slots);
    for (const [i, half] of [horse, fish, person].entries()) slots.put(half, this.slots[i]);
    const isWhole = (owner: (typeof owners)[number]) => slots.things[owners.indexOf(owner)] === owner;
    for (const lowerHalf of [tail, legs, hooves])
      this.clickTarget({
        elementNode: lowerHalf,
        singlePoint: true,
        wrongCallback: () => lowerHalf.runIfIdle(wobble()),
      });
    this.clickTarget({
      elementNode: wand,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'userCallback',
      endCallback: () => {
        this.moveTargetTo(wand);
        if (wand.picture === 'bouquet') return this.showBriefly(usedUp);
        wand.picture = 'bouquet';
        for (const puff of puffs) this.showBriefly(puff, 0.6);
        for (const owner of owners) owner.runIfIdle(wobble());
      },
    });
    for (const half of owners)
      this.clickTarget({
        elementNode: half,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => true,
        endCallback: () => {
          const before = owners.filter(isWhole).length;
          const met = [fish, horse, person].filter((other) => other !== half && meet(half, other));
          for (const other of met) slots.put(half, slots.slotOf(other));
          if (met.length === 0) slots.put(half);
          for (const owner of owners) owner.picture = isWhole(owner) ? 'whole' : 'lost';
          // He rather likes the tail.
          if (slots.things[0] === person) person.picture = 'mermaid';
          const after = owners.filter(isWhole).length;
          if (after <= before) return this.wrong(half, 'click');
          if (after < owners.length) return;
          this.right(half, 2.6);
          // The horse has been half a fish.
          boast.run(wait(0.6), show());
        },
      });
  }
}
