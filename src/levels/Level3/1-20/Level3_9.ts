import {
  bob,
  FirstLevel,
  hide,
  hopTo,
  levelScene,
  moveTo,
  type Node,
  offer,
  type Point,
  picture,
  place,
  show,
  shuffled,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('三个鼠标，哪个最好用？', {
  office: picture('office', { y: -40 }),
  computer: picture({ calm: 'computer', doubting: 'computerDoubting', glad: 'computerGlad' }, { y: 110 }),
  mice: [-165, 0, 165].map((x) =>
    picture(
      { calm: 'mouse', proud: 'mouseProud', worn: 'mouseWorn', ashamed: 'mouseAshamed', scared: 'mouseScared' },
      { x, y: -330, life: 'breathe' },
    ),
  ),
  pointer: picture('arrow', { x: 120, y: 150, springy: false }),
  advice: picture('advice', { y: -175, active: false }),
  cat: picture({ hungry: 'cat', deleted: 'catDeleted' }, { x: -480, y: -195, active: false }),
  del: picture('del', { y: -225, active: false }),
  tastiest: picture('tastiest', { x: 122, y: -140, active: false }),
});

/** How the three mice steer the pointer; only one of them steers it both ways. */
const STEERINGS: readonly Point[] = [
  { x: 1, y: 1 },
  { x: 1, y: 0 },
  { x: 0, y: 1 },
];
/** Where the pointer's middle can go, so that all of it stays on the computer's screen. */
const POINTER = { left: -172, right: 172, bottom: 108, top: 248 };
/** The strip at the top of the game, in units, that the mice don't enter. */
const TOP_BAR = 88;

/**
 * "Three mice: which works best?" Try them all, then tap the one that moves the pointer up and down and sideways.
 * Somebody else has a question about mice, too.
 */
export class Level3_9 extends FirstLevel.on(scene) {
  openTouch() {
    const { del, advice, cat, tastiest, computer, mice, pointer } = this;
    const steerings = new Map<Node, Point>(shuffled(STEERINGS).map((steering, i) => [mice[i]!, steering]));
    const hasRoom = (thing: Node, place: Point) =>
      this.onScreen(thing, 'whole', place) && place.y + thing.height / 2 <= this.node.height / 2 - TOP_BAR;
    const tried = new Set<Node>();
    this.drag(mice, {
      oneFinger: true,
      within: (place, mouse) => hasRoom(mouse, place),
      miss: 'stay',
      moved: ({ step }, mouse) => {
        tried.add(mouse);
        const { x, y } = steerings.get(mouse)!;
        pointer.position = {
          x: Math.min(POINTER.right, Math.max(POINTER.left, pointer.x + x * step.x)),
          y: Math.min(POINTER.top, Math.max(POINTER.bottom, pointer.y + y * step.y)),
        };
        const [aside, upright] = [Math.abs(step.x), Math.abs(step.y)];
        const obeys = aside > upright ? x : y;
        if (!obeys) this.react(mouse, 'ashamed', 0.8);
      },
      tap: (touch, mouse) => {
        this.play('click');
        const { x, y } = steerings.get(mouse)!;
        if (tried.size > 0 && x && y) {
          this.right(touch, 3.5);
          // A cat asks its own question about mice. But together they have the pointer, and a bin.
          for (const one of mice) {
            this.put(one, one.startPos, 0.3);
            const best = one === mouse;
            one.run(best ? 'proud' : 'worn', wait(1), 'scared', wait(1.1), best ? 'proud' : 'calm');
          }
          mouse.run(bob());
          computer.run('glad', wait(1), 'doubting', wait(1.1), 'glad');
          cat.run(show(), wait(0.4), hopTo({ x: -70, y: -178 }, 0.6, { height: 60, hops: 2 }));
          cat.run(wait(2.1), 'deleted', hopTo({ x: -138, y: 165 }, 0.4, { height: 60 }));
          tastiest.run(wait(1), show(), wait(0.9), hide());
          pointer.run(moveTo({ x: 120, y: 150 }, 0.4), wait(1.45), moveTo({ x: -30, y: -190 }, 0.25));
          pointer.run(wait(2.1), moveTo({ x: 150, y: 130 }, 0.4));
          del.run(wait(2.1), place({ x: 0.87 * mouse.startPos.x }), show());
          return;
        }
        this.react(computer, 'doubting');
        this.wrong(touch);
        // Whoever clicks a mouse that hasn't been moved yet is only trying it.
        if (!tried.has(mouse)) {
          advice.x = 0.87 * mouse.x; // so that all of it stays on the card
          this.showBriefly(advice);
          pointer.runIfIdle(wobble());
          return offer(mouse);
        }
        mouse.runIfIdle(wobble());
      },
    });
  }
}
