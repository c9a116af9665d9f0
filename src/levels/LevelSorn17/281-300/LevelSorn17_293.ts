/*
 * Runs a puzzle in which a match, a pumpkin and a shell are dragged into hollows of their own
 * shape. Two locals of `openTouch` hold its state: tilting or shaking sets a flag that lets the
 * match fit, and hits and misses update a set of placed things. The hit that fills the set wins
 * and starts the closing animation.
 */
import { hopTo, levelScene, meet, type Node, onSide, picture, place, SornLevel, shaken, show, wait } from '#kit';

const scene = levelScene('把东西都放回各自的位置', {
  table: picture('table', { y: -40 }),
  cat: picture(
    { watching: 'cat', puzzled: 'catPuzzled', startled: 'catStartled' },
    { x: -140, y: 88, anchorY: 0, life: 'breathe' },
  ),
  remark: picture({ none: null, tottering: 'tottering', quake: 'quake', tidy: 'tidy' }, { x: 120, y: 200 }),
  shellHollow: picture('shell2', { x: -110, y: -20 }),
  pumpkinHollow: picture('pumpkin2', { x: 105, y: -20 }),
  matchHollow: picture('match2', { y: -130 }),
  pumpkin: picture('pumpkin1', { x: -172, y: -335 }),
  shell: picture('shell1', { x: 175, y: -335 }),
  napper: picture({ leaping: 'napper', settled: 'napperSettled' }, { x: -115, y: 130, active: false, life: 'breathe' }),
  match: picture('match1', { y: -315, life: 'sway' }),
  sparkles: picture('sparkles', { x: -195, y: -180, active: false, life: 'flicker' }),
});

/**
 * "Put everything back in its place." The match stands upright and its hollow lies flat: tip or shake the phone until
 * it falls over, and drag all three things into the tray.
 */
export class LevelSorn17_293 extends SornLevel.on(scene) {
  openTouch() {
    const { cat, remark, match, matchHollow, pumpkin, pumpkinHollow, shell, shellHollow, napper, sparkles } = this;
    let fallen = false;
    const fell = () => {
      fallen = true;
      match.life = undefined;
      // The picture of the hollow is the match turned by -90, so this angle makes the two line up.
      match.rotation = -90;
      this.react(cat, 'startled');
      this.react(remark, 'quake');
    };
    for (const pose of [onSide('left'), onSide('right'), shaken()]) this.tilt(pose, fell);

    this.touch(cat, { silent: true }, () => this.react(cat, 'puzzled'));
    const pairs = [
      [match, matchHollow],
      [pumpkin, pumpkinHollow],
      [shell, shellHollow],
    ] as const;
    const placed = new Set<Node>();
    for (const [thing, hollow] of pairs) {
      this.drag(thing, {
        oneFinger: true,
        to: hollow,
        fits: () => thing !== match || fallen,
        hit: () => {
          this.put(thing, hollow);
          placed.add(thing);
          // The set counts a thing once, however often it is dropped in its hollow: match, match,
          // pumpkin gives 2 of 3, and play goes on.
          if (placed.size < pairs.length) return;
          this.right(matchHollow, 2.2);
          // A cleared table is the cat's own place.
          cat.active = false;
          napper.run(show(), hopTo({ x: -110, y: -322 }, 0.5, { height: 90 }), 'settled');
          remark.run('none', wait(0.5), place({ x: 95, y: -236 }), 'tidy');
          sparkles.run(wait(0.5), show());
        },
        missed: () => {
          // Without this, a thing dragged out again would still count, and the level could be won
          // with its hollow empty.
          placed.delete(thing);
          this.react(cat, 'puzzled');
          // The match can miss even over its hollow, because `fits` refuses it until it has
          // fallen.
          if (thing === match && meet(match, hollow)) this.react(remark, 'tottering');
        },
      });
    }
  }
}
