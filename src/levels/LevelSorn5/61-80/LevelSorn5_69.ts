import { bob, hide, lengthOf, levelScene, offer, picture, SornLevel, scaleTo, show, stir, wait, wobble } from '#kit';

const scene = levelScene('两只企鹅，到底哪里不一样？', {
  snow: picture('snow', { y: -40 }),
  plates: [-125, 125].map((x) => picture('plate', { x, y: -168 })),
  penguins: [-122, 122].map((x) =>
    picture(
      { front: 'girl1', back: 'girl2', zipped: 'girl3', unzipped: 'penguinUnzipped', shocked: 'penguinShocked' },
      { x, y: -32, life: 'breathe' },
    ),
  ),
  bat: picture('bat', { x: -165, y: -340 }),
  soap: picture('soap', { y: -345 }),
  towel: picture('towel', { x: 165, y: -340 }),
  whoAteIt: picture('whoAteIt', { y: 205, active: false }),
  relief: picture('relief', { y: 190, active: false, life: 'float' }),
});

/** A stroke has to be longer than this to turn a penguin round, in units. */
const STROKE = 50;

/**
 * "Two penguins: what is the difference?" Swipe across both to see them from behind: one has a zip. The real one has
 * shared all its fish with him.
 */
export class LevelSorn5_69 extends SornLevel.on(scene) {
  openTouch() {
    const { whoAteIt, penguins, bat, soap, towel, relief } = this;
    this.drag([bat, soap, towel], {
      tap: 'drop',
      missSound: 'click',
      missed: () => {
        for (const penguin of penguins) penguin.runIfIdle(wobble(2, 5));
      },
    });
    for (const penguin of penguins) stir(penguin);
    this.touch(penguins, 'lift', (touch, penguin) => {
      const other = penguins.find((one) => one !== penguin)!;
      const hasTurned = penguin.picture !== 'front';
      if (hasTurned || lengthOf(touch.way) <= STROKE) {
        this.wrong(touch);
        // The one that has yet to turn round asks for its turn.
        return offer(hasTurned ? other : penguin);
      }
      penguin.runIfIdle(scaleTo({ x: 0.5 }, 0.05), scaleTo({ x: 1 }, 0.15));
      // The zip shows last, whichever penguin that is: a player who saw it first would tap it.
      const isLast = other.picture !== 'front';
      if (!isLast) {
        penguin.picture = 'back';
        return;
      }
      this.right(touch, 3);
      penguin.run('zipped', wait(0.4), 'unzipped');
      relief.x = penguin.x - 27;
      relief.run(wait(0.4), show(), wait(1.3), hide());
      other.run(wait(1.7), 'shocked', bob(1, 30));
      whoAteIt.x = Math.sign(other.x) * 95;
      whoAteIt.run(wait(1.7), show());
    });
  }
}
