import {
  area,
  bob,
  hopTo,
  levelScene,
  middleOf,
  type Node,
  picture,
  row,
  SornLevel,
  show,
  spinAway,
  wait,
  widenGrip,
} from '#kit';

const scene = levelScene('', {
  hall: picture('hall', { y: -40 }),
  giraffe: picture(
    { calm: 'girl', cold: 'girlCold', warm: 'girlWarm' },
    { x: -68, y: -118, life: 'breathe' },
    {
      // All of it but the tail, which reaches to where the boots stand.
      head: area({ x: -44, y: 160, width: 264, height: 206 }),
      front: area({ x: -40, width: 104, height: 612 }),
      belly: area({ x: 43, y: -99, width: 270, height: 170 }),
      hindLeg: area({ x: 96, y: -243, width: 64, height: 120 }),
      bootsOn: picture('shoes2', { x: 26, y: -262, active: false }),
      warmersOn: picture('stockings2', { x: 26, y: -196, active: false }),
      blanket: picture('towel', { x: 36, y: -104 }),
      coatOn: picture('dress', { x: 36, y: -104, active: false }),
      scarf: picture('scarf', { x: -20, y: -42, active: false }),
      hatOn: picture('hat', { x: -43, y: 262, active: false }),
    },
  ),
  coat: picture('dress', { x: 136, y: 62, scale: 0.85 }),
  hat: picture('hat', { x: 178, y: 205 }),
  warmers: picture('stockings1', { x: 48, y: 212 }),
  boots: picture('shoes1', { x: 165, y: -360 }),
  draught: picture('draught', { x: 120, y: 120, active: false }),
  friend: picture('friend', { x: 380, y: -315, active: false }),
  iceCream: picture('iceCream', { x: 110, y: -125, active: false }),
  question: picture('title1', { y: 430 }),
  scarfWord: picture('title2', { y: 430 }),
});

/** How many things the giraffe needs: the four in the hall, and the scarf. */
const NEEDED = 5;

/**
 * "Wrap up warm before you go out, and remember the scarf." Drag everything onto the giraffe, and the word "围巾" (scarf)
 * of the question too: there is no other scarf. Then the penguin calls for it, with ice cream: now it is warm enough.
 */
export class LevelSorn5_47 extends SornLevel.on(scene) {
  openTouch() {
    const { giraffe, head, front, belly, hindLeg, bootsOn, warmersOn, blanket, coatOn, scarf, hatOn } = this;
    const { coat, hat, warmers, boots, draught, friend, iceCream, question, scarfWord } = this;
    row([question, scarfWord]);
    const wornAs = new Map<Node, Node>([
      [coat, coatOn],
      [hat, hatOn],
      [warmers, warmersOn],
      [boots, bootsOn],
      [scarfWord, scarf],
    ]);
    let worn = 0;
    const shiver = () => {
      this.react(giraffe, 'cold');
      if (worn === NEEDED - 1 && !scarf.active) this.showBriefly(draught, 3);
    };
    const putOn = (thing: Node) => {
      wornAs.get(thing)!.active = true;
      if (thing === coat) blanket.active = false;
      worn += 1;
      if (worn < NEEDED) return shiver();
      this.right(giraffe, 2.8);
      giraffe.run('warm', bob());
      friend.run(show(), wait(0.7), hopTo({ x: 116, y: -315 }, 0.7, { height: 50, hops: 2 }));
      iceCream.run(wait(1.4), show());
    };

    // The hall is so narrow that all but the hat hang or stand close beside the giraffe: their edges don't count.
    const by = (thing: Node) => (thing === hat ? hat : middleOf(thing, 0.7));
    const body = [head, front, belly, hindLeg];

    this.touch(giraffe, { on: 'press', silent: true }, shiver);
    this.drag([coat, hat, warmers, boots], {
      by,
      to: body,
      hit: (_touch, thing) => {
        thing.active = false;
        putOn(thing);
      },
      missed: shiver,
    });
    scarfWord.z = 1;
    widenGrip(scarfWord, 130, 100);
    this.drag(scarfWord, {
      when: () => !scarfWord.busy,
      by,
      to: body,
      orBring: giraffe,
      tap: 'offer',
      hit: () => {
        scarfWord.run(spinAway({ x: giraffe.x + scarf.x, y: giraffe.y + scarf.y }, 0.8, { degrees: 720 }));
        putOn(scarfWord);
      },
      miss: 'home',
    });
  }
}
