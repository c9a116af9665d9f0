import { area, hopTo, levelScene, moveBy, type Node, picture, SornLevel, scaleTo, stir, together, wait } from '#kit';

/** The door of the barn in the background. */
const BARN = { x: -182, y: 85 };

const scene = levelScene('小牛在哪里？', {
  farm: picture('farm', { y: -40 }),
  barn: area({ x: -182, y: 140, width: 130, height: 140 }),
  faintMoo: picture('faintMoo', { x: -120, y: 205, active: false }),
  hen: picture('hen', { x: 146, y: 8, life: 'breathe' }),
  haystack: picture('haystack', { x: 146, y: 6, life: 'shiver' }),
  boxBack: picture('boxBack', { x: -155, y: -350 }),
  piglet: picture('piglet', { x: -155, y: -360, life: 'breathe' }),
  box: picture('box', { x: -155, y: -350 }),
  cow: picture(
    { waiting: 'cow', walking: 'cowWalking', mooing: 'cowMooing', calling: 'cowCalling' },
    { x: -112, y: -5, life: 'breathe' },
  ),
  bull: picture(
    { waiting: 'ox', walking: 'oxWalking', mooing: 'oxMooing', calling: 'oxCalling' },
    { x: 112, y: -322, life: 'breathe' },
  ),
  call: picture({ moo: 'call', question: 'callQuestion' }, { x: 0, y: 40, scale: 0, life: 'float' }),
  calf: picture({ hiding: 'son', caught: 'calfCaught' }, { ...BARN, scale: 0, life: 'breathe' }),
});

/** How far an animal rises out of its hideout, in units. */
const PEEP = 80;
/** Where the calf stops, and how long it takes to come from the barn, in seconds. */
const BETWEEN_PARENTS = { x: 80, y: -300 };
const RUN_SECONDS = 0.9;

/**
 * "Where is the calf?" Drag the cow and the bull together: when both parents call, it comes running out of the barn.
 */
export class LevelSorn17_274 extends SornLevel.on(scene) {
  openTouch() {
    const { barn, faintMoo, hen, haystack, piglet, box, cow, bull, call, calf } = this;
    const parents = [cow, bull];
    const hideIn = (hideout: Node, animal: Node) =>
      this.touch(hideout, { on: 'press', silent: true }, () =>
        animal.runIfIdle(moveBy({ y: PEEP }, 0.12), wait(0.9), moveBy({ y: -PEEP }, 0.2)),
      );

    this.touch(barn, { silent: true }, () => this.showBriefly(faintMoo));
    stir(haystack);
    hideIn(haystack, hen);
    hideIn(box, piglet);
    this.drag(parents, {
      to: parents,
      tap: (touch, parent) => {
        this.wrong(touch, 'click');
        this.react(parent, 'mooing');
      },
      moved: (_touch, parent) => {
        parent.picture = 'walking';
      },
      miss: 'stay',
      missed: (_touch, parent) => {
        parent.picture = 'waiting';
      },
      hit: () => {
        this.right(cow, 2);
        this.put(cow, { x: -116, y: -140 });
        this.put(bull, { x: 116, y: -140 });
        for (const parent of parents) parent.run('calling', wait(RUN_SECONDS), 'mooing');
        call.run(scaleTo(1, 0.2), wait(RUN_SECONDS - 0.2), 'question');
        // Why it was hiding.
        const run = hopTo(BETWEEN_PARENTS, RUN_SECONDS, { height: 40, hops: 3 });
        calf.run(together(scaleTo(1, RUN_SECONDS), run), 'caught');
      },
    });
  }
}
