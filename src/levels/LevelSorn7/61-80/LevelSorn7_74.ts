import { area, covers, levelScene, mask, moveTo, picture, WriteLevel, wait } from '#kit';

/** A hidden thing, whose `core` must be in the scanner's window. */
const hidden = (key: 'prop1' | 'prop2' | 'prop3', x: number, y: number) =>
  picture(key, { x, y }, { core: area({ width: 30, height: 30 }) });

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
          props: [hidden('prop1', -44, -86), hidden('prop2', -28, -208), hidden('prop3', 50, -136)],
        },
      ),
    },
  ),
  tray: picture('tray', { x: 200, y: 165 }),
  scanner: picture('box', { x: -150, y: -290 }, { window: area({ y: 37, width: 120, height: 120 }) }),
});

/** Where the found things lie, from the first down, and the units between them. */
const FIRST_PLACE = { x: 200, y: 261 };
const ROW = 96;

/**
 * "The school bag is too heavy. Find the 3 things that don't belong in it." Move the scanner over it: among the books
 * are a melon, a barbell and a sleeping cat.
 */
export class LevelSorn7_74 extends WriteLevel.on(scene) {
  openTouch() {
    const { boy } = this;
    this.clickError({ elementNode: boy, wrongCallback: () => this.react(boy, 'puffing') });
    this.clickBox();
  }

  clickBox() {
    const { confetti, boy, view, props, scanner, window } = this;
    const found = new Set<number>();
    this.clickTarget({
      elementNode: scanner,
      stopPropagation: true,
      singlePoint: true,
      limitedRange: 'visible',
      endType: 'error',
      moveCallback: () => {
        this.drawRectInMask(view, window.toWorld({ x: 0, y: 0 }), window.width, window.height);
        for (const [i, prop] of props.entries()) {
          if (found.has(i) || !covers(window, prop.child('core')!)) continue;
          found.add(i);
          // Out of the mask, so that it stays in sight.
          this.node.adopt(prop);
          prop.run(wait(0.3), moveTo({ x: FIRST_PLACE.x, y: FIRST_PLACE.y - ROW * i }, 0.4));
        }
        if (found.size < props.length) return;
        this.right(boy, 2);
        view.clear();
        scanner.active = false;
        boy.picture = 'relieved';
        confetti.active = true;
      },
    });
  }
}
