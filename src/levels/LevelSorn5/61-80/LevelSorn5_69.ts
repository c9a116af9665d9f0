import { isTap, lengthOf, levelScene, picture, SornLevel, scaleTo, stir, type Touch, wait, wobble } from '#kit';

const scene = levelScene('两只企鹅，到底哪里不一样？', {
  snow: picture('snow', { y: -40 }),
  plates: [-125, 125].map((x) => picture('plate', { x, y: -168 })),
  penguins: [-122, 122].map((x) =>
    picture(
      { front: 'girl1', peeping: 'girl2', back: 'girl2', zipped: 'girl3', unzipped: 'penguinUnzipped' },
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
/** The seconds for which a tapped penguin shows its back, before the turntable springs to the front again. */
const PEEP = 0.5;

/**
 * "Two penguins: what is the difference?" Swipe across both, or touch their turntables, which show them from behind: one
 * has a zip. A tapped penguin only swings round and back.
 */
export class LevelSorn5_69 extends SornLevel.on(scene) {
  openTouch() {
    const { plates, penguins, bat, soap, towel, relief } = this;
    this.drag([bat, soap, towel], {
      tap: 'drop',
      missSound: 'click',
      missed: () => {
        for (const penguin of penguins) penguin.runIfIdle(wobble(2, 5));
      },
    });
    for (const penguin of penguins) stir(penguin);
    const isFront = ({ picture }: (typeof penguins)[number]) => picture === 'front' || picture === 'peeping';
    const canTurn = (touch: Touch, penguin: (typeof penguins)[number]) =>
      isFront(penguin) && lengthOf(touch.way) > STROKE;
    const turn = (touch: Touch, penguin: (typeof penguins)[number]) => {
      const isLast = penguins.every((one) => one === penguin || !isFront(one));
      // The zip shows last, whichever penguin that is: a player who saw it first would tap it.
      penguin.picture = isLast ? 'zipped' : 'back';
      if (!isLast) return;
      this.right(touch);
      this.after(0.4, () => {
        penguin.picture = 'unzipped';
        relief.x = penguin.x - 27;
        relief.active = true;
      });
    };
    this.touch(penguins, 'lift', (touch, penguin) => {
      if (canTurn(touch, penguin)) return turn(touch, penguin);
      if (!isFront(penguin)) {
        if (isTap(touch.event)) this.wrong(touch);
        else penguin.runIfIdle(wobble(1, 3));
        return;
      }
      if (penguin.picture !== 'front') return;
      this.react(penguin, 'peeping', PEEP);
      penguin.runIfIdle(
        scaleTo({ x: 0.5 }, 0.05),
        scaleTo({ x: 1 }, 0.15),
        wait(PEEP - 0.3),
        scaleTo({ x: 0.5 }, 0.15),
        scaleTo({ x: 1 }, 0.1),
      );
    });
    this.touch(plates, 'lift', (touch, plate) => {
      const penguin = penguins[plates.indexOf(plate)]!;
      if (isFront(penguin)) turn(touch, penguin);
      else plate.runIfIdle(wobble(1, 3));
    });
  }
}
