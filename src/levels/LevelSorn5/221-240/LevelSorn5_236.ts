import { curveBy, levelScene, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('偷馅饼的狐狸赖着不走，它最怕痒', {
  house: picture('house', { y: -40 }),
  window: picture('window', { y: 135 }),
  glass: picture({ whole: 'glass1', cracked: 'glass2' }, { x: -84, y: 140 }),
  pie: picture('pie', { x: 92, y: 48, life: 'breathe' }),
  fox: picture({ hanging: 'man1', giggling: 'manGiggling', fallen: 'man2' }, { x: 75, y: -155, life: 'breathe' }),
  tickled: picture('tickled', { x: -85, y: -20, active: false }),
  bush: picture('bush', { y: -375, life: 'sway' }),
});

/** "The fox won't leave the pie alone, and it is ticklish." Tickle it until it lets go: rub it, or tap it five
 * times, quickly. */
export class LevelSorn5_236 extends WriteLevel.on(scene) {
  openTouch() {
    const { window, glass, fox, tickled } = this;
    const giggle = (share: number, wearsOff = false) => {
      const tickles = share > 0 && !wearsOff;
      fox.picture = tickles ? 'giggling' : 'hanging';
      if (tickles) fox.run(wobble(1, 3 + 6 * share));
    };
    const letGo = () => {
      fox.stopRuns();
      fox.rotation = 0;
      fox.picture = 'fallen';
      fox.run(curveBy({ x: -30, y: 60 }, { x: -50, y: -60 }, { x: -55, y: -95 }, 0.5));
    };
    this.clickError({ elementNode: window });
    this.rubTarget({
      elementNode: fox,
      axis: 'any',
      progressCallback: giggle,
      rubCallback: (event) => {
        this.right(event);
        letGo();
      },
    });
    this.tapMoreTarget({
      elementNode: fox,
      progressCallback: giggle,
      errorCallback: () => {
        this.react(fox, 'giggling');
        this.showBriefly(tickled);
      },
      endCallback: (event) => {
        this.right(event);
        letGo();
      },
    });
    this.tapMoreTarget({
      elementNode: glass,
      progressCallback: () => glass.runIfIdle(wobble(1, 2)),
      endCallback: () => {
        glass.picture = 'cracked';
      },
    });
  }
}
