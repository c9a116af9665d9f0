import {
  area,
  bob,
  engine,
  hide,
  hopTo,
  levelScene,
  meet,
  moveTo,
  near,
  picture,
  place,
  SornLevel,
  set,
  show,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('门上有块污渍，管家浑身难受！', {
  porch: picture('porch', { y: -40 }),
  doorway: picture('doorBG', { x: -66, y: 20 }),
  ghost: picture('ghost', { x: -66, y: -10, active: false, life: 'float' }),
  door: picture({ shut: 'door1', open: 'door2' }, { x: -66, y: 20, springy: false }),
  smudge: picture({ small: 'smudge', spread: 'smudgeSpread' }, { x: -66, y: -50, springy: false }),
  shine: picture('shine', { x: -66, y: -40, active: false, life: 'flicker' }),
  knocker: area({ x: -66, y: 120, width: 110, height: 120 }),
  butler: picture(
    { suffering: 'butler', shocked: 'butlerShocked', blissful: 'butlerBlissful' },
    { x: 150, y: -200, life: 'breathe' },
  ),
  goOn: picture('goOn', { x: 95, y: 50, active: false }),
  eraser: picture({ handy: 'eraser', muddy: 'eraserMuddy' }, { x: -170, y: -365 }),
  puppy: picture('puppy', { x: -20, y: -330, active: false, life: 'breathe' }),
  bucket: picture(
    { clean: 'bucket', brown: 'bucketBrown', occupied: 'bucketOccupied', scrubbing: 'bucketScrubbing' },
    { x: -20, y: -358 },
  ),
});

/** The strokes that clean the door. */
const STROKES = 7;
/** Where the puppy ends up that had hidden in the bucket. */
const AT_HIS_FEET = { x: 82, y: -350 };
/** How near to the bucket the brush is dipped into it, in units between their middles. */
const DIPPED = 120;
/** The quick knocks that call the ghost. */
const KNOCKS = 3;
/** A knock during the ghost's flight is answered if the ghost is still there so many seconds later. */
const HEARD = 0.22;
/** The seconds that are then left for another knock, before the unanswered one is a mistake. */
const PATIENCE = 0.13;

/**
 * "There is a smudge on the door, and the butler can't bear it." Rub it off with the bare finger: the brush is muddy
 * underneath, and in the bucket bathes a puppy, who scrubs his back with a brush that is dipped in. No sooner is the
 * door clean than the culprit jumps out of the bucket, just as clean.
 */
export class LevelSorn5_105 extends SornLevel.on(scene) {
  openTouch() {
    const { doorway, ghost, door, smudge, shine, knocker, butler, eraser, puppy, bucket, goOn } = this;
    let haunted = false;
    let knockedBefore = false;
    const callGhost = () => {
      haunted = true;
      door.picture = 'open';
      smudge.active = false;
      ghost.active = true;
      this.react(butler, 'shocked', 0.7);
      ghost.run(moveTo({ x: -(engine.stage.width + ghost.width) / 2 }, 0.7), place(ghost.startPos), () => {
        haunted = false;
        door.picture = 'shut';
        smudge.active = true;
        ghost.active = false;
      });
    };

    this.touch(butler, { on: 'press', silent: true }, () => this.react(butler, 'shocked'));
    // His arm is in front of the door.
    this.touch(butler, { on: 'tap', silent: true }, (touch) => {
      if (touch.over(doorway)) this.wrong(touch, 'click');
    });
    this.drag([eraser, bucket], {
      tap: 'drop',
      missSound: 'click',
      missed: (_touch, tool) => {
        if (near(eraser, bucket, DIPPED)) {
          // Somebody in there was longing for a brush.
          eraser.picture = 'muddy';
          bucket.picture = 'brown';
          this.flash(eraser, { opacity: 0 }, 2);
          this.react(bucket, 'scrubbing');
          return;
        }
        if (!haunted && meet(tool, smudge)) this.react(smudge, 'spread');
        if (tool === eraser) eraser.picture = 'muddy';
        else {
          bucket.picture = 'brown';
          this.react(bucket, 'occupied', 1.6);
        }
        this.react(butler, 'shocked');
      },
    });
    let forgetKnock = () => {};
    // Once called, the ghost comes at a single knock. One that it leaves unanswered is a mistake.
    this.touch(knocker, { on: 'release', when: () => knockedBefore }, (touch) => {
      forgetKnock();
      if (!haunted) return callGhost();
      forgetKnock = this.after(HEARD, () => {
        if (haunted) return;
        forgetKnock = this.after(PATIENCE, () => {
          if (this.gameOver) return;
          knockedBefore = false;
          awaitKnocks();
          this.wrong(touch);
        });
      });
    });
    const awaitKnocks = () =>
      this.quickTaps(knocker, KNOCKS, { progress: () => door.runIfIdle(wobble(1, 1)) }, () => {
        knockedBefore = true;
        callGhost();
      });
    awaitKnocks();
    // A finger does take some of it off.
    this.decoy(doorway, 'tap', () => this.flash(smudge, { opacity: 90 }, 0.5));
    this.touch(doorway, 'move', () => smudge.runIfIdle(wobble(1, 4)));
    // Given up halfway, the smudge stays a little paler: a sign that it comes off.
    const wipe = (share: number, wearsOff?: boolean) => {
      smudge.opacity = 255 * (0.75 - 0.5 * share);
      if (wearsOff) this.showBriefly(goOn);
    };
    this.rub(doorway, STROKES, { progress: wipe }, () => {
      // Whoever rubs where the smudge has gone has to begin anew.
      if (haunted) return;
      this.right(door, 2.8);
      smudge.run(hide());
      shine.run(show());
      butler.run('blissful', bob());
      bucket.run(wait(0.9), 'brown');
      puppy.run(wait(0.9), show(), hopTo(AT_HIS_FEET, 0.5, { height: 170 }), set({ z: 1 }));
    });
  }
}
