import { bob, levelScene, meet, middleOf, type Node, picture, row, SornLevel, spinAway } from '#kit';

const scene = levelScene('', {
  hall: picture('hall', { y: -40 }),
  girl: picture(
    { calm: 'girl', cold: 'girlCold', warm: 'girlWarm' },
    { x: -68, y: -118, life: 'breathe' },
    {
      shoesOn: picture('shoes2', { x: 26, y: -262, active: false }),
      stockingsOn: picture('stockings2', { x: 26, y: -196, active: false }),
      towel: picture('towel', { x: 36, y: -104 }),
      dressOn: picture('dress', { x: 36, y: -104, active: false }),
      scarf: picture('scarf', { x: -26, y: 20, active: false }),
      hatOn: picture('hat', { x: -43, y: 262, active: false }),
    },
  ),
  dress: picture('dress', { x: 136, y: 62, scale: 0.85 }),
  hat: picture('hat', { x: 178, y: 205 }),
  stockings: picture('stockings1', { x: 48, y: 212 }),
  shoes: picture('shoes1', { x: 165, y: -360 }),
  title1: picture('title1', { y: 430 }),
  title2: picture('title2', { y: 430 }),
});

/** How many things the giraffe needs: the four in the hall, and the scarf. */
const NEEDED = 5;

/**
 * "Wrap up warm before you go out, and remember the scarf." Put everything on the giraffe, and the word "围巾" (scarf)
 * of the question too: there is no other scarf.
 */
export class LevelSorn5_47 extends SornLevel.on(scene) {
  openTouch() {
    const { girl, shoesOn, stockingsOn, towel, dressOn, scarf, hatOn } = this;
    const { dress, hat, stockings, shoes, title1, title2 } = this;
    row([title1, title2]);
    const wornAs = new Map<Node, Node>([
      [dress, dressOn],
      [hat, hatOn],
      [stockings, stockingsOn],
      [shoes, shoesOn],
      [title2, scarf],
    ]);
    let worn = 0;
    const isOnGirl = (thing: Node) => meet(middleOf(thing, 0.3), girl);
    const putOn = (thing: Node) => {
      const garment = wornAs.get(thing)!;
      garment.active = true;
      if (thing === dress) towel.active = false;
      worn += 1;
      if (worn < NEEDED) return;
      girl.picture = 'warm';
      girl.run(bob());
      this.right(girl);
    };
    const shiver = () => this.react(girl, 'cold');

    this.drag([dress, hat, stockings, shoes], {
      fits: isOnGirl,
      hit: (_touch, thing) => {
        thing.active = false;
        putOn(thing);
      },
      missed: shiver,
    });
    title2.z = 1;
    this.drag(title2, {
      when: () => !title2.busy,
      tap: 'nothing',
      fits: isOnGirl,
      hit: () => {
        title2.run(spinAway({ x: girl.x + scarf.x, y: girl.y + scarf.y }, 0.8, { degrees: 720 }));
        putOn(title2);
      },
      miss: 'home',
    });
  }
}
