import { hopBy, levelScene, moveBy, type Node, picture, SornLevel, scaleTo, stir, together, wait } from '#kit';

const scene = levelScene('小牛在哪里？', {
  farm: picture('farm', { y: -40 }),
  hen: picture('hen', { x: 146, y: 8, life: 'breathe' }),
  haystack: picture('haystack', { x: 146, y: 6, life: 'shiver' }),
  boxBack: picture('boxBack', { x: -155, y: -350 }),
  piglet: picture('piglet', { x: -155, y: -360, life: 'breathe' }),
  box: picture('box', { x: -155, y: -350 }),
  cow: picture(
    { waiting: 'cow', walking: 'cowWalking', mooing: 'cowMooing', inLove: 'cowInLove' },
    { x: -112, y: -20, life: 'breathe' },
  ),
  bull: picture(
    { waiting: 'ox', walking: 'oxWalking', mooing: 'oxMooing', inLove: 'oxInLove' },
    { x: 108, y: -290, life: 'breathe' },
  ),
  hearts: picture('hearts', { x: -10, y: 30, scale: 0, life: 'float' }),
  calf: picture('son', { x: -40, y: -290, scale: 0, life: 'breathe' }),
});

/** How far an animal rises out of its hideout, in units. */
const PEEP = 80;
/** How long the calf takes to grow and to make its first jump, in seconds. */
const BIRTH_SECONDS = 0.7;

/** "Where is the calf?" Drag the cow and the bull together: it hides nowhere, since it isn't born yet. */
export class LevelSorn17_274 extends SornLevel.on(scene) {
  openTouch() {
    const { hen, haystack, piglet, box, cow, bull, hearts, calf } = this;
    const parents = [cow, bull];
    const hideIn = (hideout: Node, animal: Node) =>
      this.touch(hideout, { on: 'press', silent: true }, () =>
        animal.runIfIdle(moveBy({ y: PEEP }, 0.12), wait(0.9), moveBy({ y: -PEEP }, 0.2)),
      );
    const startFamily = () => {
      this.right(cow);
      for (const parent of parents) parent.picture = 'inLove';
      this.put(cow, { x: -116, y: -140 });
      this.put(bull, { x: 116, y: -140 });
      hearts.run(scaleTo(1, 0.3));
      calf.run(together(scaleTo(1, BIRTH_SECONDS), hopBy({ x: 100, y: -30 }, BIRTH_SECONDS, { height: 50 })));
    };

    stir(haystack);
    hideIn(haystack, hen);
    hideIn(box, piglet);
    this.drag(parents, {
      to: parents,
      moved: (_touch, parent) => {
        parent.picture = 'walking';
      },
      hit: startFamily,
      miss: 'stay',
      missed: (_touch, parent) => {
        parent.picture = 'waiting';
      },
      tap: (touch, parent) => {
        this.wrong(touch, 'click');
        this.react(parent, 'mooing', 0.8);
      },
    });
    this.touch(parents, 'taken', (_touch, parent) => {
      parent.picture = 'waiting';
    });
  }
}
