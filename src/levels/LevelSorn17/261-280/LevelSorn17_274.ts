import { hopTo, levelScene, moveBy, type Node, picture, SornLevel, scaleTo, stir, together, wait } from '#kit';

/** The door of the barn in the background. */
const BARN = { x: -182, y: 85 };

const scene = levelScene('小牛在哪里？', {
  farm: picture('farm', { y: -40 }),
  hen: picture('hen', { x: 146, y: 8, life: 'breathe' }),
  haystack: picture('haystack', { x: 146, y: 6, life: 'shiver' }),
  boxBack: picture('boxBack', { x: -155, y: -350 }),
  piglet: picture('piglet', { x: -155, y: -360, life: 'breathe' }),
  box: picture('box', { x: -155, y: -350 }),
  cow: picture(
    { waiting: 'cow', walking: 'cowWalking', mooing: 'cowMooing', calling: 'cowCalling' },
    { x: -112, y: -20, life: 'breathe' },
  ),
  bull: picture(
    { waiting: 'ox', walking: 'oxWalking', mooing: 'oxMooing', calling: 'oxCalling' },
    { x: 108, y: -290, life: 'breathe' },
  ),
  call: picture({ moo: 'call', question: 'callQuestion' }, { x: 0, y: 40, scale: 0, life: 'float' }),
  calf: picture({ hiding: 'son', caught: 'calfCaught' }, { ...BARN, scale: 0, life: 'breathe' }),
});

/** How far an animal rises out of its hideout, in units. */
const PEEP = 80;
/** Where the calf stops, and how long it takes to come from the barn, in seconds. */
const BETWEEN_PARENTS = { x: 62, y: -300 };
const RUN_SECONDS = 0.9;
/** How long a tapped parent calls, in seconds. If the other one joins in meanwhile, the calf hears them. */
const MOO_SECONDS = 2;

/**
 * "Where is the calf?" Drag the cow and the bull together, press both, or tap one right after the other: when both
 * parents call, it comes running out of the barn.
 */
export class LevelSorn17_274 extends SornLevel.on(scene) {
  openTouch() {
    const { hen, haystack, piglet, box, cow, bull, call, calf } = this;
    const parents = [cow, bull];
    const hideIn = (hideout: Node, animal: Node) =>
      this.touch(hideout, { on: 'press', silent: true }, () =>
        animal.runIfIdle(moveBy({ y: PEEP }, 0.12), wait(0.9), moveBy({ y: -PEEP }, 0.2)),
      );
    const pressed = new Set<Node>();
    const callCalf = () => {
      this.right(cow, 2);
      for (const parent of parents) parent.picture = 'calling';
      this.put(cow, { x: -116, y: -140 });
      this.put(bull, { x: 116, y: -140 });
      call.run(scaleTo(1, 0.2));
      calf.run(together(scaleTo(1, RUN_SECONDS), hopTo(BETWEEN_PARENTS, RUN_SECONDS, { height: 40, hops: 3 })), () => {
        // Why it was hiding.
        calf.picture = 'caught';
        call.picture = 'question';
        for (const parent of parents) parent.picture = 'mooing';
      });
    };

    stir(haystack);
    hideIn(haystack, hen);
    hideIn(box, piglet);
    this.drag(parents, {
      to: parents,
      picked: (_touch, parent) => {
        pressed.add(parent);
        if (pressed.size === parents.length) callCalf();
      },
      moved: (_touch, parent) => {
        parent.picture = 'walking';
      },
      hit: callCalf,
      miss: 'stay',
      missed: (_touch, parent) => {
        parent.picture = 'waiting';
      },
      tap: (_touch, parent) => {
        if (parents.some((other) => other !== parent && other.picture === 'mooing')) return callCalf();
        this.play('click');
        this.react(parent, 'mooing', MOO_SECONDS);
      },
    });
    this.touch(parents, { on: 'lift', silent: true }, (_touch, parent) => pressed.delete(parent));
    this.touch(parents, 'taken', (_touch, parent) => {
      pressed.delete(parent);
      parent.picture = 'waiting';
    });
  }
}
