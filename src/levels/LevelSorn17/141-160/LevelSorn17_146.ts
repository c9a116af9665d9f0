import {
  bob,
  button,
  EarlySorn17Level,
  hide,
  inOutline,
  label,
  levelScene,
  type Node,
  picture,
  place,
  pulse,
  scaleTo,
  show,
  wait,
} from '#kit';

const match = (x: number, y: number, rotation: number) =>
  picture({ lying: 'match', taken: 'trace' }, { x, y, rotation });

// A triangle of nine small ones. Rhombuses share no match only if they lie in its corners, so there is one solution.
const scene = levelScene('点掉6根火柴，只留下3个菱形', {
  cheeses: [
    picture('cheese', { y: 139, active: false }),
    picture('cheese', { x: -120, y: -69, rotation: 60, active: false }),
    picture('cheese', { x: 120, y: -69, rotation: -60, active: false }),
  ],
  sides: [
    match(-40, 208, 30),
    match(40, 208, 150),
    match(40, 69, 210),
    match(-40, 69, 330),
    match(-200, -69, 30),
    match(-80, 0, 90),
    match(-40, -69, 210),
    match(-160, -139, 270),
    match(80, 0, 90),
    match(200, -69, 150),
    match(160, -139, 270),
    match(40, -69, 330),
  ],
  spares: [
    match(0, 139, 90),
    match(-120, 69, 30),
    match(120, 69, 150),
    match(-120, -69, 330),
    match(120, -69, 210),
    match(0, -139, 270),
  ],
  mouse: picture(
    { waiting: 'mouse', dizzy: 'mouseDizzy', inLove: 'mouseInLove', full: 'mouseFull' },
    { x: -165, y: -360, life: 'breathe' },
  ),
  remark: picture(
    { wish: 'wish', notYet: 'notYet', tooMany: 'tooMany', feast: 'feast', toothpick: 'toothpick' },
    { x: 30, y: -250, life: 'float' },
  ),
  count: label('', { x: 120, y: -312, fontSize: 30 }),
  reset: button('重置', { x: 120, y: -385 }),
});

/** The shape of a match for the finger: its box without the tips of the corners. */
const OUTLINE = [
  [-20, 73],
  [20, 73],
  [35, 55],
  [35, -55],
  [20, -73],
  [-20, -73],
  [-35, -55],
  [-35, 55],
] as const;

/**
 * "Tap away six matches so that three rhombuses remain." Take the middle match of each side of the triangle, and the
 * three that cut off its corners. The mouse has a use for one of them.
 */
export class LevelSorn17_146 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { cheeses, sides, spares, mouse, remark, count, reset } = this;
    const matches = [...sides, ...spares];
    const taken = new Set<Node>();
    const showMatches = () => {
      for (const one of matches) one.picture = taken.has(one) ? 'taken' : 'lying';
      count.text = `点掉${taken.size}根`;
      const surplus = taken.size - spares.length;
      mouse.picture = surplus < 0 ? 'waiting' : 'dizzy';
      if (surplus < 0) remark.picture = 'wish';
      else remark.picture = surplus === 0 ? 'notYet' : 'tooMany';
    };
    const serveCheese = () => {
      this.right({ x: 0, y: 0 }, 3);
      for (const thing of [count, reset, ...spares]) thing.active = false;
      for (const cheese of cheeses) {
        cheese.run(show(), pulse());
        cheese.run(wait(1.1), scaleTo(0, 0.3), hide());
      }
      mouse.run('inLove', bob(3));
      mouse.run(wait(1.1), 'full', place({ x: -92, y: -335 }), pulse());
      remark.run('feast', wait(1.1), 'toothpick', place({ x: 128, y: -238 }));
    };

    this.touch(mouse, { on: 'press', silent: true }, () => this.react(mouse, 'inLove', 1));
    for (const one of matches) one.outline = OUTLINE;
    this.touch(matches, { on: 'press', silent: true }, (touch, one) => {
      if (!inOutline(one, touch)) return this.wrong(touch, 'click');
      if (!taken.delete(one)) taken.add(one);
      showMatches();
      if (taken.size === spares.length && spares.every((spare) => taken.has(spare))) serveCheese();
    });
    this.touch(reset, () => {
      taken.clear();
      showMatches();
    });
  }
}
