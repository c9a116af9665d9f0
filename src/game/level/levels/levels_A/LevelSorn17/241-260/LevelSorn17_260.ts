import { levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('要约会了，帮他去掉牙上的污渍', {
  man: picture({ worried: 'manWorried', proud: 'manProud' }, { y: -20 }),
  teeth: picture({ stained: 'mouth1', clean: 'mouth2' }, { y: -190 }),
});

/** How many strokes, without lifting the finger, clean the teeth. */
const STROKES = 13;

/** "He has a date. Get the stains off his teeth." Rub to and fro over them: a finger is a toothbrush too. */
export class LevelSorn17_260 extends SornLevel.on(scene) {
  openTouch() {
    const { man, teeth } = this;
    this.decoy(teeth, 'tap');
    this.rub(teeth, STROKES, () => {
      teeth.picture = 'clean';
      man.picture = 'proud';
      this.right(teeth);
    });
  }
}
