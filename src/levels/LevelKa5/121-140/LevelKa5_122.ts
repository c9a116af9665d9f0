import {
  eased,
  hide,
  hopTo,
  KaLevel,
  lengthOf,
  levelScene,
  moveTo,
  type Node,
  type Point,
  picture,
  Strokes,
  set,
  shaken,
  show,
  squash,
  type Touch,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('科学家又睡着了，敲哪儿能叫醒他？', {
  hills: picture('hills', { y: -40 }),
  sapling: picture('tree_2', { x: -171, y: -130, life: 'sway' }),
  tree: picture('tree_1', { y: 35 }),
  apples: [
    { x: -165, y: 165 },
    { x: -75, y: 235 },
    { x: -25, y: 95 },
    { x: 168, y: 225 },
    { x: 114, y: 125 },
    { x: 118, y: -352, z: 1, active: false },
  ].map((place) => picture('apple', place)),
  again: picture('again', { x: 40, y: 205, z: 1, active: false }),
  scientist: picture(
    {
      asleep: 'role_1',
      mumbling: 'scientistMumbling',
      awake: 'role_2',
      bumped: 'scientistBumped',
      eating: 'scientistEats',
      helmeted: 'scientistHelmeted',
    },
    { x: 118, y: -240, life: 'breathe' },
  ),
  zzz: picture('sleep', { x: 196, y: -60, life: 'float' }),
  second: picture({ falling: 'apple', hurt: 'appleHurt' }, { x: 118, y: 235, z: 1, active: false }),
  clock: picture({ quiet: 'clock', ringing: 'clockRinging' }, { x: -130, y: -345 }),
  idea: picture('effects', { x: 118, y: 0, active: false, life: 'flicker' }),
});

const TAPS = 5;
/** The units by which the loose apple slips at each tap. */
const SLIP = 14;
/** Where an apple hits the scientist's head. */
const HEAD = { x: 116, y: -125 };
/** Where the second one hits his helmet, and where it comes to lie. */
const HELMET = { x: 116, y: -70 };
const IN_THE_GRASS = { x: -12, y: -365 };
/** How far an apple has to be pulled down to come off, and from how near its middle, in units. */
const PULL = 45;
const GRIP = 45;

/**
 * "The scientist has dozed off again. What must be knocked on to wake him?" Tap the tree five times, at any pace, or
 * shake it, until an apple drops; one that is pulled down, or the one above his head, drops at once. He sleeps through
 * the alarm clock, and through the second apple, which is hurt worse than he.
 */
export class LevelKa5_122 extends KaLevel.on(scene) {
  openTouch() {
    const { sapling, tree, apples, again, scientist, zzz, clock, idea, second } = this;
    const [loose, landed] = apples.slice(-2);
    this.touch(scientist, () => this.react(scientist, 'mumbling'));
    this.touch(clock, () => {
      this.react(clock, 'ringing', 1);
      this.react(scientist, 'mumbling');
    });
    this.touch(sapling, () => sapling.runIfIdle(wobble()));

    let taps = 0;
    const shake = (touch: Touch | Node) => {
      if (taps >= TAPS) return;
      taps += 1;
      tree.runIfIdle(wobble(1, 2));
      for (const apple of apples) apple.runIfIdle(wobble(1, 10 + 6 * taps));
      if (loose) loose.y -= SLIP;
      if (taps < TAPS) {
        this.showBriefly(again, 1);
        return;
      }
      if (loose) drop(loose, touch);
    };
    const fallOn = (target: Point) => eased(moveTo(target, 0.5), 'in');
    const drop = (apple: Node, touch: Touch | Node) => {
      taps = TAPS;
      apple.z = 1;
      apple.stopRuns();
      apple.run(fallOn(HEAD), hide(), () => {
        this.right(touch, 4);
        // He makes a great discovery: it is edible. Then a greater one: next time he wears a helmet.
        scientist.run('bumped', squash(), wait(0.6), 'awake', wait(0.6), 'eating', wait(0.6), 'helmeted', squash());
        idea.run(wait(0.9), show(), wait(1.2), hide());
        zzz.run(hide(), wait(2.1), show());
        landed?.run(set({ ...HEAD, active: true }), hopTo(landed.startPos, 0.5, { height: 70 }), wait(1), hide());
        second.run(wait(2.1), show(), fallOn(HELMET), hopTo(IN_THE_GRASS, 0.5, { height: 90 }), 'hurt');
      });
    };
    // Whoever shakes the phone shakes the tree.
    this.tilt(shaken({ progress: () => shake(tree) }), () => {});
    // Of a finger that rubs the tree to and fro, each stroke counts.
    const strokes = new Strokes('both');
    this.touch(tree, { when: () => taps < TAPS }, (touch) => {
      strokes.reset();
      if (loose && lengthOf({ x: touch.x - loose.x, y: touch.y - loose.y }) < GRIP) return drop(loose, touch);
      shake(touch);
    });
    this.touch(tree, 'move', (touch) => {
      if (taps >= TAPS) return;
      const start = { x: touch.x - touch.way.x, y: touch.y - touch.way.y };
      const pulled = apples.find(
        (apple) => apple.active && lengthOf({ x: apple.x - start.x, y: apple.y - start.y }) < GRIP,
      );
      if (pulled && touch.way.y < -PULL) return drop(pulled, touch);
      if (strokes.add(touch.event) && strokes.count > 1) shake(touch);
    });
  }
}
