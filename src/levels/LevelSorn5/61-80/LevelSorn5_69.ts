import { lengthOf, levelScene, picture, SornLevel, scaleTo, stir, wobble } from '#kit';

const scene = levelScene('两只企鹅，到底哪里不一样？', {
  snow: picture('snow', { y: -40 }),
  leftPlate: picture('plate', { x: -125, y: -168 }),
  rightPlate: picture('plate', { x: 125, y: -168 }),
  penguins: [-122, 122].map((x) =>
    picture(
      { front: 'girl1', back: 'girl2', zipped: 'girl3', unzipped: 'penguinUnzipped' },
      { x, y: -32, life: 'breathe' },
    ),
  ),
  bat: picture('bat', { x: -165, y: -340 }),
  soap: picture('soap', { y: -345 }),
  towel: picture('towel', { x: 165, y: -340 }),
  relief: picture('relief', { y: 190, active: false, life: 'float' }),
});

/** The units that a stroke must exceed to turn a penguin. */
const STROKE = 50;
/** The turntable starts to turn and springs back. */
const halfTurn = [scaleTo({ x: 0.6 }, 0.15), scaleTo({ x: 1 }, 0.15)];

/**
 * "Two penguins: what is the difference?" Swipe across both, and their turntables show them from behind: one has a zip.
 */
export class LevelSorn5_69 extends SornLevel.on(scene) {
  openTouch() {
    const { penguins, bat, soap, towel, relief } = this;
    this.drag([bat, soap, towel], {
      tap: 'drop',
      missSound: 'click',
      missed: () => {
        for (const penguin of penguins) penguin.runIfIdle(wobble(2, 5));
      },
    });
    for (const penguin of penguins) stir(penguin);
    this.touch(penguins, 'lift', (touch, penguin) => {
      if (penguin.picture !== 'front' || lengthOf(touch.way) <= STROKE) {
        this.wrong(touch);
        penguin.runIfIdle(...halfTurn);
        return;
      }
      const isLast = penguins.every((one) => one === penguin || one.picture !== 'front');
      // The zip shows last, whichever penguin that is: a player who saw it first would tap it.
      penguin.picture = isLast ? 'zipped' : 'back';
      if (!isLast) return;
      this.right(touch);
      this.after(0.4, () => {
        penguin.picture = 'unzipped';
        relief.x = penguin.x - 27;
        relief.active = true;
      });
    });
  }
}
