import { area, bob, KaLevel, levelScene, meet, moveBy, moveTo, picture, pulse, type Touch, wobble } from '#kit';

const scene = levelScene('麻雀太吵，怎样才能鸦雀无声？', {
  park: picture('park', { y: -40 }),
  grandpa: picture(
    { suffering: 'grandpa', deafened: 'grandpaDeafened', dozing: 'grandpaDozing', singing: 'grandpaSinging' },
    { x: -145, y: -75, life: 'breathe' },
  ),
  sparrow: picture(
    { singing: 'bird', belting: 'birdBelting', tuckedIn: 'birdTuckedIn', woken: 'birdWoken' },
    { x: 95, y: -10, life: 'breathe' },
    { back: area({ x: 54, y: 2, width: 10, height: 10 }) },
  ),
  song: picture('music', { x: 70, y: 175, life: 'float' }),
  thanks: picture('thanks', { x: 85, y: 135, active: false }),
  tooLoud: picture('tooLoud', { x: 120, y: 135, active: false }),
  tooBig: picture('tooBig', { x: -110, y: 160, active: false }),
  motto: picture('motto', { y: 305, active: false }),
  dream: picture('dream', { x: 110, y: 150, active: false, life: 'float' }),
  cup: picture('cup', { x: -60, y: -345 }),
  quilt: picture({ folded: 'stone', spread: 'quiltSpread' }, { x: 140, y: -360 }),
});

/** The seconds for which a finger has to rest on the sparrow. */
const RESTING = 0.8;

/**
 * "The sparrow is too loud. How do you get perfect silence?" Lay the little quilt on it. The idiom "not a crow or
 * sparrow is heard" sounds just like "put a weight on the sparrow, and it is silent".
 */
export class LevelKa9_55 extends KaLevel.on(scene) {
  openTouch() {
    const { grandpa, sparrow, back, song, thanks, tooBig, tooLoud, motto, dream, cup, quilt } = this;
    const singLouder = () => {
      this.react(sparrow, 'belting');
      this.react(grandpa, 'deafened');
      grandpa.runIfIdle(bob(2, 20));
      song.runIfIdle(pulse(2, 1.4));
    };
    this.decoy(song, singLouder);
    this.decoy(sparrow, 'tap', singLouder);
    this.touch(sparrow, 'move', singLouder);
    const tuckIn = (touch: Touch) => {
      this.right(touch, 3.2);
      quilt.picture = 'spread';
      quilt.run(moveTo(back.placeIn(this.node), 0.5));
      this.sendHome(cup);
      sparrow.picture = 'tuckedIn';
      grandpa.picture = 'dozing';
      song.active = false;
      motto.active = true;
      this.after(0.9, () => {
        dream.active = true;
      });
      // The tune has stuck in his head.
      this.after(2.1, () => {
        dream.active = false;
        grandpa.picture = 'singing';
        grandpa.run(bob(2, 15));
        song.position = { x: -125, y: 182 };
        song.active = true;
        sparrow.picture = 'woken';
        sparrow.run(wobble());
        quilt.run(moveBy({ x: 14 }, 0.2));
        tooLoud.active = true;
      });
    };
    // A finger that rests on the sparrow is a weight, too.
    this.hold(sparrow, RESTING, tuckIn);
    this.drag(quilt, {
      to: sparrow,
      orBring: sparrow,
      hit: tuckIn,
      missed: () => {
        if (!meet(quilt, grandpa)) return;
        this.showBriefly(tooBig);
        grandpa.runIfIdle(wobble(2, 3));
      },
    });
    this.drag(cup, {
      missed: () => {
        if (!meet(cup, sparrow)) return;
        singLouder();
        this.showBriefly(thanks);
      },
    });
  }
}
