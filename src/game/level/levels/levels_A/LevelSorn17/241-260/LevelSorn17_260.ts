import { levelScene, picture, SornLevel, stir } from '#kit';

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
          stains: picture('stains', { y: 88 }),
          foam: picture('foam', { y: 92, active: false, life: 'shiver' }),
          sparkles: picture('sparkles', { x: 120, y: 110, active: false, life: 'flicker' }),
        },
      ),
    },
  ),
  date: picture({ sick: 'dateSick', inLove: 'dateInLove' }, { x: 165, y: 270, life: 'float' }),
  ouch: picture('ouch', { x: -110, y: 262, active: false }),
  goOn: picture('goOn', { x: -100, y: 262, active: false }),
});

/** How many strokes, without lifting the finger, clean the teeth. */
const STROKES = 13;

/** "He has a date. Get the stains off his teeth." Rub to and fro over them: a finger is a toothbrush too. */
export class LevelSorn17_260 extends SornLevel.on(scene) {
  openTouch() {
    const { man, teeth, stains, foam, sparkles, date, ouch, goOn } = this;
    const lather = (share: number) => {
      const brushing = share > 0;
      man.picture = brushing ? 'enjoying' : 'worried';
      stains.opacity = 255 * (1 - share);
      foam.active = brushing;
      foam.scale = 0.35 + 0.65 * share;
      if (!brushing) this.flash(goOn, { active: true }, 1.5, { restart: true });
    };
    const shine = () => {
      teeth.picture = 'clean';
      man.picture = 'proud';
      date.picture = 'inLove';
      sparkles.active = true;
      for (const thing of [foam, ouch, goOn]) thing.active = false;
    };

    stir(teeth, 8);
    this.rub(teeth, STROKES, { progress: lather }, () => {
      this.right(teeth);
      shine();
    });
    this.touch(teeth, { on: 'tap', afterWin: false }, (touch) => {
      this.wrong(touch);
      goOn.active = false;
      this.flash(man, { picture: 'wincing' }, 0.9, { restart: true });
      this.flash(ouch, { active: true }, 0.9, { restart: true });
    });
  }
}
