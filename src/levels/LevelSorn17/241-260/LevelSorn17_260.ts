import { eased, hopTo, levelScene, moveTo, picture, SornLevel, show, stir, wait } from '#kit';

const scene = levelScene('要约会了，帮他去掉牙上的污渍', {
  bathroom: picture('bathroom', { y: -40 }),
  man: picture(
    { worried: 'manWorried', wincing: 'manWincing', enjoying: 'manEnjoying', proud: 'manProud' },
    { y: -96, life: 'breathe' },
    {
      teeth: picture(
        { stained: 'mouth1', clean: 'mouth2' },
        { y: -95, anchorY: 0 },
        {
          foam: picture('foam', { y: 40, active: false, life: 'shiver' }),
          // In front of the foam, so that the player sees what is left. They come off in this order.
          stains: [
            picture('sauce', { x: -34, y: 26 }),
            picture('sauce', { x: 52, y: 58 }),
            picture('leaf', { x: -56, y: 60, rotation: 20 }),
            picture('leaf', { x: 44, y: 28, rotation: -25 }),
            picture('leaf', { y: 50, rotation: 70 }),
          ],
          sparkles: picture('sparkles', { x: 120, y: 70, active: false, life: 'flicker' }),
        },
      ),
    },
  ),
  buttonhole: picture('leaf', { x: 44, y: -140, rotation: -60, active: false }),
  date: picture('dateSick', { x: 165, y: 270, life: 'float' }),
  remark: picture({ none: null, ouch: 'ouch', goOn: 'goOn', tooSoon: 'tooSoon' }, { x: -100, y: 262 }),
  mineToo: picture('mineToo', { x: 22, y: -290, active: false }),
  lady: picture('lady', { x: 420, y: -333, scale: 0.6, active: false, life: 'breathe' }),
});

/** Where he wears a flower, or whatever there is. */
const LAPEL = { x: -108, y: -305 };
/** How many strokes clean the teeth. */
const STROKES = 13;

/** "He has a date. Get the stains off his teeth." Rub to and fro over them: a finger is a toothbrush too. */
export class LevelSorn17_260 extends SornLevel.on(scene) {
  openTouch() {
    const { man, teeth, stains, foam, sparkles, buttonhole, date, remark, mineToo, lady } = this;
    const lather = (share: number, wearsOff = false) => {
      for (const [i, stain] of stains.entries()) stain.active = share < (i + 1) / stains.length;
      foam.active = share > 0;
      foam.scale = 0.35 + 0.65 * share;
      if (!wearsOff) this.react(man, 'enjoying');
      this.react(remark, wearsOff ? 'tooSoon' : 'goOn');
    };
    const wince = () => {
      this.react(man, 'wincing');
      this.react(remark, 'ouch');
    };
    stir(teeth, 8);
    this.touch(man, { silent: true }, wince);
    this.decoy(teeth, 'tap', wince);
    this.rub(teeth, STROKES, { axis: 'x', progress: lather }, () => {
      this.right(teeth, 2.8);
      for (const thing of [...stains, foam, date]) thing.active = false;
      teeth.picture = 'clean';
      sparkles.active = true;
      // The last leaf of lunch still has a future.
      buttonhole.run(show(), hopTo(LAPEL, 0.5, { height: 60 }));
      lady.run(show(), wait(0.3), eased(moveTo({ x: 165 }, 0.5), 'out'));
      mineToo.run(wait(1.5), show());
      man.run('proud', wait(1.5), 'worried');
    });
  }
}
