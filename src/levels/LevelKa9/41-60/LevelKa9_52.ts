import {
  KaLevel,
  levelScene,
  mask,
  meet,
  moveBy,
  moveTo,
  picture,
  pulse,
  show,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('拿走什么，才能打开密室？', {
  library: picture('back_room_bg', { y: -40 }),
  secretRoom: picture('back_room_2', { x: 30, y: 50 }),
  fox: picture({ feasting: 'fox', caught: 'foxCaught', bribing: 'foxBribing' }, { x: 25, y: -40, life: 'breathe' }),
  insideCard: mask(
    { width: 506, height: 816, y: -40 },
    {
      bookcase: picture(
        'bookcase',
        { x: 30, y: 96 },
        {
          latch: picture('back_room_1', { x: 86, y: -10 }),
          vase: picture('vase', { x: 98, y: 148 }),
          manual: picture({ closed: 'manual', open: 'manualOpen' }, { x: 92, y: -217, rotation: -8 }),
        },
      ),
    },
  ),
  woman: picture(
    { searching: 'role', cross: 'womanCross', pointing: 'womanPointing' },
    { x: -160, y: -240, life: 'breathe' },
  ),
  denial: picture('denial', { x: -90, y: 200, active: false }),
  boast: picture('boast', { x: -90, y: 200, active: false }),
  hush: picture('hush', { x: 60, y: 235, active: false }),
  book: picture('book', { x: 116, y: 44, rotation: 10 }),
});

/**
 * "What must be taken away to open the secret room?" Pull the book "Open sesame" off its shelf: it holds down the
 * latch, and the bookcase slides aside. The manual of secret rooms beside it is a hoax of the fox who hides there.
 */
export class LevelKa9_52 extends KaLevel.on(scene) {
  openTouch() {
    const { library, fox, bookcase, latch, vase, manual, woman, denial, boast, hush, book } = this;
    this.decoy([library, vase], (_touch, thing) => {
      if (thing === vase) vase.runIfIdle(wobble());
      this.showBriefly(denial, 2);
      this.react(woman, 'cross', 2);
    });
    this.drag(manual, {
      missed: () => {
        this.react(manual, 'open', 2);
        this.react(woman, 'cross', 2);
        this.showBriefly(boast, 2);
      },
    });
    this.drag(book, {
      moved: () => {
        if (meet(book, latch)) return;
        this.right(latch, 2.4);
        woman.picture = 'pointing';
        book.run(together(moveTo({ x: 150, y: -345 }, 0.4), turnTo(0, 0.4)));
        bookcase.run(moveBy({ x: 330 }, 0.6));
        // Whoever is caught offers a lick.
        fox.run(wait(0.6), 'caught', wait(0.6), 'bribing');
        hush.run(wait(1.2), show(), pulse());
      },
    });
  }
}
