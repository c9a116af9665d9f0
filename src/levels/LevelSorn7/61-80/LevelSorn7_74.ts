import { area, bob, covers, levelScene, mask, meet, moveTo, offer, picture, pulse, show, WriteLevel, wait } from '#kit';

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
      book: area({ x: 34, y: -188, width: 20, height: 20 }),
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
  tray: picture('tray', { x: 200, y: 165 }),
  remark: picture(
    { none: null, needed: 'needed', snack: 'snack', training: 'training', pupil: 'pupil' },
    { x: -60, y: 225 },
  ),
  scanner: picture('box', { x: -150, y: -290 }, { window: area({ y: 37, width: 120, height: 120 }) }),
});

/** What the boy says to the melon and to the barbell. */
const EXCUSES = ['snack', 'training'] as const;
/** Where the found things lie, from the first down, and the units between them. */
const FIRST_PLACE = { x: 200, y: 261 };
const ROW = 96;

/**
 * "The school bag is too heavy. Find the 3 things that don't belong in it." Move the scanner over it: among the books
 * are a melon, a barbell and a sleeping cat, which has a school bag of its own.
 */
export class LevelSorn7_74 extends WriteLevel.on(scene) {
  openTouch() {
    const { boy } = this;
    this.clickError({ elementNode: boy, wrongCallback: () => this.react(boy, 'puffing') });
    this.clickBox();
  }

  clickBox() {
    const { confetti, remark, boy, book, view, props, scanner, window } = this;
    const found = new Set<number>();
    const takeOut = (i: number) => {
      const prop = props[i]!;
      found.add(i);
      const excuse = EXCUSES[i];
      if (excuse) this.react(remark, excuse);
      // Out of the mask, so that it stays in sight.
      this.node.adopt(prop);
      prop.run(pulse(2), wait(0.3), moveTo({ x: FIRST_PLACE.x, y: FIRST_PLACE.y - ROW * i }, 0.4), 'found');
      if (found.size < props.length) return;
      this.right(boy, 3);
      view.clear();
      scanner.active = false;
      confetti.run(show());
      boy.run('relieved', bob(3));
      // The cat doesn't want to be left behind.
      props[2]!.run(wait(1.6), 'packed', bob(2));
      remark.run(wait(1.6), 'pupil');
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
      wrongCallback: () => {
        offer(scanner);
        this.react(boy, 'puffing');
        if (meet(window, book)) this.react(remark, 'needed');
      },
    });
  }
}
