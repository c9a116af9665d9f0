import { bob, FirstLevel, levelScene, type Node, type Point, picture, shuffled, wobble } from '#kit';

const scene = levelScene('三个鼠标，哪个最好用？', {
  office: picture('office', { y: -40 }),
  computer: picture({ calm: 'computer', doubting: 'computerDoubting', glad: 'computerGlad' }, { y: 110 }),
  mice: [-165, 0, 165].map((x) =>
    picture({ calm: 'mouse', proud: 'mouseProud', worn: 'mouseWorn' }, { x, y: -330, life: 'breathe' }),
  ),
  pointer: picture('arrow', { x: 120, y: 150, springy: false }),
});

/** How the three mice steer the pointer; only one of them steers it both ways. */
const STEERINGS: readonly Point[] = [
  { x: 1, y: 1 },
  { x: 1, y: 0 },
  { x: 0, y: 1 },
];
/** The strip at the top of the screen, in units, that neither the mice nor the pointer enter. */
const TOP_BAR = 88;

/** "Three mice: which works best?" Try them all, then tap the one that moves the pointer up and down and sideways. */
export class Level3_9 extends FirstLevel.on(scene) {
  openTouch() {
    const { computer, mice, pointer } = this;
    const steerings = new Map<Node, Point>(shuffled(STEERINGS).map((steering, i) => [mice[i]!, steering]));
    const hasRoom = (thing: Node, place: Point) =>
      this.onScreen(thing, 'whole', place) && place.y + thing.height / 2 <= this.node.height / 2 - TOP_BAR;
    let haveTried = false;

    this.drag(mice, {
      oneFinger: true,
      within: (place, mouse) => hasRoom(mouse, place),
      miss: 'stay',
      moved: ({ step }, mouse) => {
        haveTried = true;
        const { x, y } = steerings.get(mouse)!;
        const place = { x: pointer.x + x * step.x, y: pointer.y + y * step.y };
        if (hasRoom(pointer, place)) pointer.position = place;
      },
      tap: (touch, mouse) => {
        this.play('click');
        const { x, y } = steerings.get(mouse)!;
        if (haveTried && x && y) {
          this.right(touch);
          computer.picture = 'glad';
          for (const one of mice) {
            one.picture = one === mouse ? 'proud' : 'worn';
            this.put(one, one.startPos, 0.3);
          }
          mouse.run(bob());
          this.put(pointer, { x: 120, y: 150 }, 0.4);
          return;
        }
        this.wrong(touch);
        this.react(computer, 'doubting');
        mouse.runIfIdle(wobble());
      },
    });
  }
}
