import { area, levelScene, middleOf, type Node, type Point, picture, Slots, WriteLevel, wobble } from '#kit';

/** Where the two halves of each creature meet. */
const FISH = { x: -125, y: 140 };
const PERSON = { x: 125, y: 140 };
const HORSE = { x: -50, y: -265 };
/** The heights of an upper and a lower half, in units. */
const UPPER = 190;
const LOWER = 150;
/** How far the horse's back rises above the place where the halves meet. */
const BACK = 60;

const upperHalf = ({ x, y }: Point) => ({ x, y: y + UPPER / 2 });
/** A slot anchored where the upper half belongs. It reaches down over the lower half, where a head may be dropped too. */
const slot = (joint: Point) =>
  area({ ...upperHalf(joint), width: 200, height: UPPER + LOWER, anchorY: (LOWER + UPPER / 2) / (LOWER + UPPER) });

const scene = levelScene('魔术变砸了，怎样让大家变回原样？', {
  stage: picture('stage', { y: -40 }),
  slots: [slot(FISH), slot(PERSON), slot(HORSE)],
  tail: picture('fish_2', { x: FISH.x, y: FISH.y - LOWER / 2 }),
  legs: picture('people_1', { x: PERSON.x, y: PERSON.y - LOWER / 2 }),
  hooves: picture('horse_2', { x: HORSE.x, y: HORSE.y - (LOWER - BACK) / 2 }),
  fish: picture({ lost: 'fish_1', whole: 'fishWhole' }, upperHalf(PERSON)),
  horse: picture({ lost: 'horse_1', whole: 'horseWhole' }, upperHalf(FISH)),
  person: picture({ lost: 'people_2', whole: 'personWhole' }, upperHalf(HORSE)),
});

/**
 * "The trick went wrong. How does everybody get back to normal?" Exchange the upper halves until each creature is whole.
 * It takes two exchanges; the first counts as a mistake, but stays, and whoever is whole again rejoices.
 */
export class LevelKa12_48 extends WriteLevel.on(scene) {
  openTouch() {
    const { tail, legs, hooves, fish, horse, person } = this;
    for (const lowerHalf of [tail, legs, hooves])
      this.clickTarget({
        elementNode: lowerHalf,
        singlePoint: true,
        wrongCallback: () => lowerHalf.runIfIdle(wobble()),
      });

    const owners = [fish, person, horse];
    const slots = new Slots<Node>(this.slots);
    for (const [i, half] of [horse, fish, person].entries()) slots.put(half, this.slots[i]);
    for (const half of owners)
      this.clickTarget({
        elementNode: half,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => {
          slots.put(half, slots.under(half, middleOf(half, 0.5)));
          half.startPos = slots.slotOf(half)?.position ?? half.startPos;
          for (const [i, owner] of owners.entries()) owner.picture = slots.things[i] === owner ? 'whole' : 'lost';
          return slots.hold(owners);
        },
        endCallback: (event) => this.right(event, 1.5),
      });
  }
}
