import { area, covers, levelScene, mask, moveTo, picture, WriteLevel, wait } from '#kit';

/** A hidden thing, whose `core` must be in the scanner's window. */
const hidden = (key: 'prop1' | 'prop2' | 'prop3', x: number, y: number) =>
  picture(key, { x, y }, { core: area({ width: 30, height: 30 }) });

const scene = levelScene('上台走秀先过安检，找出她身上3件危险品', {
  stage: picture('stage', { y: -40 }),
  spotlight: picture('spotlight', { x: -40, y: -20, life: 'flicker' }),
  confetti: picture('confetti', { y: 200, active: false, life: 'float' }),
  model: picture(
    { smug: 'girl', winking: 'modelWinking', caught: 'modelCaught' },
    { x: -35, y: -70, springy: false },
    {
      view: mask(
        {},
        {
          outline: picture('clothe'),
          props: [hidden('prop1', -42, -58), hidden('prop2', 8, 168), hidden('prop3', 112, -108)],
        },
      ),
    },
  ),
  tray: picture('tray', { x: 200, y: 165 }),
  scanner: picture('box', { x: -150, y: -290 }, { window: area({ width: 150, height: 150 }) }),
});

/** Where the found things lie, from the first down, and the units between them. */
const FIRST_PLACE = { x: 200, y: 261 };
const ROW = 96;

/**
 * "Security first, then the catwalk. Find the 3 dangerous things that she carries." Move the scanner over her: in her
 * hair, in a pocket and in the handbag.
 */
export class LevelSorn7_74 extends WriteLevel.on(scene) {
  openTouch() {
    const { model } = this;
    this.clickError({ elementNode: model, wrongCallback: () => this.react(model, 'winking') });
    this.clickBox();
  }

  clickBox() {
    const { confetti, model, view, props, scanner, window } = this;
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
        this.right(model, 2);
        view.clear();
        scanner.active = false;
        model.picture = 'caught';
        confetti.active = true;
      },
    });
  }
}
