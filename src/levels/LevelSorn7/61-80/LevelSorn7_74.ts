import {
  area,
  bob,
  covers,
  distance,
  hopTo,
  levelScene,
  mask,
  moveTo,
  offer,
  picture,
  pulse,
  scaleTo,
  together,
  WriteLevel,
  wait,
} from '#kit';

/** A hidden thing, whose `core` must be in the scanner's window, and its look once it is out of the bag. */
const hidden = (inBag: 'prop1' | 'prop2' | 'prop3', found: 'prop1' | 'prop2' | 'catAwake', x: number, y: number) =>
  picture({ inBag, found, packed: 'catPupil' }, { x, y }, { core: area({ width: 64, height: 44 }) });

const scene = levelScene('书包重得走不动，找出3样不该带的', {
  playground: picture('stage', { y: -40 }),
  confetti: picture('confetti', { y: 200, active: false, life: 'float' }),
  boy: picture(
    { straining: 'girl', puffing: 'boyPuffing', relieved: 'boyRelieved' },
    { x: -35, y: -70, springy: false },
    {
      view: mask(
        {},
        {
          contents: picture('clothe'),
          props: [
            hidden('prop1', 'prop1', -44, -86),
            hidden('prop2', 'prop2', -28, -208),
            hidden('prop3', 'catAwake', 50, -136),
          ],
        },
      ),
    },
  ),
  pupil: picture('pupil', { x: -60, y: 325, active: false }),
  needed: picture('needed', { x: -60, y: 225, active: false }),
  excuse: picture({ none: null, snack: 'snack', training: 'training' }, { x: -60, y: 225 }),
  tray: picture('tray', { x: 200, y: 165 }),
  paw: picture('paw', { x: 200, y: 69, active: false }),
  scanner: picture('box', { x: -150, y: -290 }, { window: area({ y: 37, width: 120, height: 120 }) }),
});

/** What the boy says to the melon and to the barbell. */
const EXCUSES = ['snack', 'training'] as const;
/** Where the found things lie, from the first down, and the units between them. */
const FIRST_PLACE = { x: 200, y: 261 };
const ROW = 96;
/** Where the cat sits in the end. */
const ON_HIS_HEAD = { x: -35, y: 207 };
/** The school book in the bag, from the boy's middle. */
const BOOK = { x: 34, y: -188 };
const BOOK_REACH = 28;

/**
 * "The school bag is too heavy. Find the 3 things that don't belong in it." Move the scanner over it: among the books
 * are a melon, a barbell and a sleeping cat.
 */
export class LevelSorn7_74 extends WriteLevel.on(scene) {
  openTouch() {
    const { boy } = this;
    this.clickError({ elementNode: boy, wrongCallback: () => this.react(boy, 'puffing') });
    // Nobody gets the bag off his back.
    boy.on('move', () => {
      this.react(boy, 'puffing');
    });
    this.clickBox();
  }

  clickBox() {
    const { confetti, pupil, paw, needed, excuse, boy, view, props, scanner, window } = this;
    const found = new Set<number>();
    const takeOut = (i: number) => {
      const prop = props[i]!;
      found.add(i);
      const words = EXCUSES[i];
      if (words) this.react(excuse, words);
      // Out of the mask, so that it stays in sight.
      this.node.adopt(prop);
      prop.run(pulse(2), wait(0.3), moveTo({ x: FIRST_PLACE.x, y: FIRST_PLACE.y - ROW * i }, 0.4), () => {
        prop.picture = 'found';
      });
      if (found.size < props.length) return;
      this.right(boy, 3);
      view.clear();
      scanner.active = false;
      boy.picture = 'relieved';
      boy.run(bob(3));
      confetti.active = true;
      // The cat doesn't want to be left behind.
      const cat = props[2]!;
      this.after(1.5, () => {
        cat.picture = 'found';
        paw.active = true;
        cat.run(together(hopTo(ON_HIS_HEAD, 0.6, { height: 80 }), scaleTo(2, 0.6)), () => {
          // With a bag of its own.
          cat.picture = 'packed';
          pupil.active = true;
        });
      });
    };
    this.clickTarget({
      elementNode: scanner,
      stopPropagation: true,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'error',
      moveCallback: () => {
        this.drawRectInMask(view, window.toWorld({ x: 0, y: 0 }), window.width, window.height);
        for (const [i, prop] of props.entries()) if (!found.has(i) && covers(window, prop.child('core')!)) takeOut(i);
      },
      wrongCallback: ({ point }) => {
        if (distance(boy.toWorld(BOOK), point) >= BOOK_REACH) return offer(scanner);
        this.react(boy, 'puffing');
        this.showBriefly(needed);
      },
    });
  }
}
