import { hopTo, levelScene, meet, type Node, onSide, picture, SornLevel, shaken, together, turnBy, wait } from '#kit';

const scene = levelScene('把东西都放回各自的位置', {
  table: picture('table', { y: -40 }),
  cat: picture(
    { watching: 'cat', puzzled: 'catPuzzled', startled: 'catStartled' },
    { x: -115, y: 88, anchorY: 0, life: 'breathe' },
  ),
  remark: picture(
    { none: null, tottering: 'tottering', quake: 'quake', tidy: 'tidy', slipped: 'slipped' },
    { x: 120, y: 200 },
  ),
  shellHollow: picture('shell2', { x: -110, y: -20 }),
  pumpkinHollow: picture('pumpkin2', { x: 105, y: -20 }),
  matchHollow: picture('match2', { y: -130 }),
  pumpkin: picture('pumpkin1', { x: -172, y: -335 }),
  shell: picture('shell1', { x: 175, y: -335 }),
  napper: picture(
    { leaping: 'napper', settled: 'napperSettled', innocent: 'napperInnocent' },
    { x: -115, y: 130, active: false, life: 'breathe' },
  ),
  match: picture('match1', { y: -315, life: 'sway' }),
  sparkles: picture('sparkles', { x: -195, y: -180, active: false, life: 'flicker' }),
});

/** How often the match has to go to and fro in the player's hand before it falls over. */
const STROKES = 4;
/**
 * A finger that comes down this high on the match has its head, and lays it down by these ways to the side and down.
 */
const LAY_DOWN = { head: 40, aside: 45, down: 25 };
/** The ways of a finger that swings the match round by any other spot: as far to the side as up or down, about. */
const SWING = { aside: 60, upright: 50 };

/**
 * "Put everything back in its place." The match stands upright and its hollow lies flat: tip or shake the phone, or
 * shake the match, swing it round or lay it down by its head, until it falls over, and drag all three things into the
 * tray.
 */
export class LevelSorn17_293 extends SornLevel.on(scene) {
  openTouch() {
    const { cat, remark, match, matchHollow, pumpkin, pumpkinHollow, shell, shellHollow, napper, sparkles } = this;
    const hollows = new Map<Node, Node>([
      [match, matchHollow],
      [pumpkin, pumpkinHollow],
      [shell, shellHollow],
    ]);
    const placed = new Set<Node>();
    let fallen = false;
    /** Whether the finger that has made the match fall still holds it. */
    let toppling = false;
    const fell = () => {
      if (fallen) return;
      fallen = true;
      match.life = undefined;
      match.rotation = -90;
      this.react(cat, 'startled');
      this.react(remark, 'quake');
    };

    const topple = () => {
      toppling = true;
      fell();
      this.sendHome(match);
    };
    for (const pose of [onSide('left'), onSide('right'), shaken()]) this.tilt(pose, fell);
    this.touch(match, { on: 'press', silent: true }, () => {
      toppling = false;
    });
    for (const [thing, hollow] of hollows) {
      this.drag(thing, {
        when: () => thing !== match || !toppling,
        to: hollow,
        fits: () => thing !== match || fallen,
        hit: () => {
          this.put(thing, hollow);
          placed.add(thing);
          if (placed.size < hollows.size) return;
          // Another finger may be holding a thing that it has lifted out again.
          for (const [one, itsHollow] of hollows) this.put(one, itsHollow);
          this.right(matchHollow, 2.8);
          sparkles.active = true;
          // A cleared table is the cat's own place.
          cat.active = false;
          napper.active = true;
          napper.run(
            hopTo({ x: -110, y: -322 }, 0.5, { height: 90 }),
            () => {
              napper.picture = 'settled';
              remark.position = { x: 95, y: -236 };
              remark.picture = 'tidy';
            },
            wait(0.8),
            // No cat can leave a thing where it stands.
            () => {
              napper.picture = 'innocent';
              remark.picture = 'slipped';
              sparkles.active = false;
              pumpkin.run(together(hopTo({ x: 150, y: -365 }, 0.5, { height: 60 }), turnBy(200, 0.5)));
            },
          );
        },
        missed: () => {
          if (thing === match && meet(match, hollow)) this.react(remark, 'tottering', 2);
          this.react(cat, 'puzzled');
          placed.delete(thing);
        },
      });
    }
    this.rub(match, STROKES, { longer: 1.5, when: () => !fallen, silent: true }, topple);
    this.touch(match, { on: 'move', silent: true, when: () => !fallen }, ({ y, way }) => {
      const [aside, upright] = [Math.abs(way.x), Math.abs(way.y)];
      const byHead = y - way.y > match.startPos.y + LAY_DOWN.head;
      const isLaidDown = byHead && aside >= LAY_DOWN.aside && way.y <= -LAY_DOWN.down;
      const isSwung = aside >= SWING.aside && upright >= SWING.upright && aside >= 0.8 * upright;
      if (isLaidDown || isSwung) topple();
    });
  }
}
