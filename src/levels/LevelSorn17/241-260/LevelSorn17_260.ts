import { eased, hopTo, lengthOf, levelScene, moveTo, type Node, picture, SornLevel, stir, wait } from '#kit';

const scene = levelScene('要约会了，帮他去掉牙上的污渍', {
  bathroom: picture('bathroom', { y: -40 }),
  man: picture(
    { worried: 'manWorried', wincing: 'manWincing', enjoying: 'manEnjoying', proud: 'manProud' },
    { y: -96, life: 'breathe' },
    {
      teeth: picture(
        { stained: 'mouth1', clean: 'mouth2' },
        { y: -135, anchorY: 0 },
        {
          foam: picture('foam', { y: 80, active: false, life: 'shiver' }),
          // In front of the foam, so that the player sees what is left. They come off in this order.
          stains: [
            picture('sauce', { x: -34, y: 66 }),
            picture('sauce', { x: 52, y: 98 }),
            picture('leaf', { x: -56, y: 100, rotation: 20 }),
            picture('leaf', { x: 44, y: 68, rotation: -25 }),
            picture('leaf', { y: 90, rotation: 70 }),
          ],
          sparkles: picture('sparkles', { x: 120, y: 110, active: false, life: 'flicker' }),
        },
      ),
    },
  ),
  buttonhole: picture('leaf', { x: 44, y: -140, rotation: -60, active: false }),
  date: picture('dateSick', { x: 165, y: 270, life: 'float' }),
  ouch: picture('ouch', { x: -110, y: 262, active: false }),
  goOn: picture('goOn', { x: -100, y: 262, active: false, life: 'float' }),
  tooSoon: picture('tooSoon', { x: -90, y: 262, active: false }),
  mineToo: picture('mineToo', { x: -72, y: -212, active: false }),
  lady: picture('lady', { x: 420, y: -294, scale: 0.8, active: false, life: 'breathe' }),
});

/** Where he wears a flower, or whatever there is. */
const LAPEL = { x: -108, y: -305 };
/** The least way of a finger that pulls a bit of food out, in units. */
const PLUCK = 45;
/** How many strokes clean the teeth. */
const STROKES = 13;

/**
 * "He has a date. Get the stains off his teeth." Rub to and fro over them: a finger is a toothbrush too. It can also
 * pluck the bits out, one by one.
 */
export class LevelSorn17_260 extends SornLevel.on(scene) {
  openTouch() {
    const { man, teeth, stains, foam, sparkles, buttonhole, date, ouch, goOn, tooSoon, mineToo, lady } = this;
    const plucked = new Set<Node>();
    const lather = (share: number, wearsOff = false) => {
      const brushing = !wearsOff;
      man.picture = brushing ? 'enjoying' : 'worried';
      for (const [i, stain] of stains.entries()) stain.active = !plucked.has(stain) && share < (i + 1) / stains.length;
      foam.active = share > 0;
      foam.scale = 0.35 + 0.65 * share;
      goOn.active = brushing;
      ouch.active = false;
      if (brushing) tooSoon.active = false;
      else this.showBriefly(tooSoon, 2);
    };
    const shine = () => {
      teeth.picture = 'clean';
      man.picture = 'proud';
      sparkles.active = true;
      // The last leaf of lunch still has a future.
      buttonhole.active = true;
      buttonhole.run(hopTo(LAPEL, 0.5, { height: 60 }));
      for (const thing of [...stains, foam, goOn, date]) thing.active = false;
      lady.active = true;
      lady.run(wait(0.3), eased(moveTo({ x: 146 }, 0.5), 'out'), wait(0.7), () => {
        mineToo.active = true;
        man.picture = 'worried';
      });
    };

    stir(teeth, 8);
    this.rub(teeth, STROKES, { progress: lather }, () => {
      this.right(teeth, 2.8);
      shine();
    });
    let grasped: Node | undefined;
    this.touch(teeth, { on: 'press', silent: true }, (touch) => {
      grasped = stains.find((stain) => stain.active && touch.over(stain));
    });
    this.touch(teeth, { on: 'lift', silent: true }, ({ way }) => {
      if (!grasped || lengthOf(way) < PLUCK) return;
      plucked.add(grasped);
      grasped.active = false;
      this.react(man, 'wincing', 0.8);
      if (plucked.size < stains.length) return;
      this.right(teeth, 2.8);
      shine();
    });
    this.touch(teeth, 'tap', () => {
      tooSoon.active = false;
      this.react(man, 'wincing');
      this.showBriefly(ouch);
    });
  }
}
