import {
  area,
  fingersOn,
  hide,
  hopTo,
  inTurn,
  levelScene,
  meet,
  moveTo,
  picture,
  Sorn13Level,
  show,
  stir,
  type Touch,
  times,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

/** The x of the arrow's tip on the archer: at rest, and with the string drawn back. */
const READY_X = -119;
const DRAWN_X = -95;

const scene = levelScene('一箭射中靶心', {
  meadow: picture('meadow', { y: -40 }),
  cloud1: picture('cloud1', { x: -120, y: 290, life: 'float' }),
  cloud2: picture('cloud2', { x: 130, y: 250, life: 'float' }),
  target: picture('target', { x: -212, y: 12 }),
  step: picture('step', { x: 15, y: -127, springy: false }),
  // The stump and the air just above it: whoever is let go there lands on the stump.
  overStep: area({ x: 15, y: -75, width: 208, height: 200 }),
  archer: picture(
    { aiming: 'role', drawing: 'archerDrawing', puzzled: 'archerPuzzled', cheering: 'archerCheering' },
    { x: 170, y: 6, life: 'breathe' },
    {
      readyArrow: picture('arrow', { x: READY_X, y: -4, anchorX: 0 }),
      arrowGrip: area({ x: -75, y: -4, width: 110, height: 90 }),
      // His bow reaches over the stump from the start.
      body: area({ x: 18, y: 40, width: 50, height: 230 }),
    },
  ),
  rabbit: picture({ running: 'rabbit', dizzy: 'rabbitDizzy' }, { x: 340, y: -130, active: false }),
  fox: picture(
    { watching: 'fox', startled: 'foxStartled', teasing: 'foxTeasing', cheering: 'foxCheering' },
    { x: -70, y: -315, life: 'breathe' },
  ),
  remark: picture({ none: null, byHand: 'byHand', hare: 'remark' }, { x: 110, y: -378 }),
  // Anchored at its tip.
  arrow: picture('arrow', { anchorX: 0, active: false, springy: false }),
});

/** How far back a finger pulls before he draws his bow, in units. */
const PULL = 20;
/** Where the archer stands on the stump: higher up and nearer to the target. */
const ON_STEP = { x: 15, y: 42 };
/** From the archer's middle to the tip of an arrow that leaves his bow. */
const BOW = { x: -119, y: 25 };
const BULLSEYE = { x: -210, y: 63 };
/** Below the target, on one of its legs. */
const TOO_LOW = { x: -195, y: -80 };
/** Where a rabbit bumps into the stump. */
const AT_STUMP = { x: 178, y: -130 };
/** The height of an arrow that lies on the fox's head. */
const ON_FOX_Y = -205;
/** How an arrow that is shot too low dips, in degrees. */
const DIP = -22;

/** "Hit the bull's-eye." Drag the archer onto the tree stump, and tap him: from down there he shoots too low. */
export class LevelSorn13_12 extends Sorn13Level.on(scene) {
  openTouch() {
    const { cloud1, cloud2, target, step, overStep, archer, readyArrow, arrowGrip, body, rabbit, fox, remark, arrow } =
      this;
    let onStep = false;
    let shooting = false;
    const draw = (drawn: boolean) => {
      archer.picture = drawn ? 'drawing' : 'aiming';
      readyArrow.x = drawn ? DRAWN_X : READY_X;
    };
    const miss = () => {
      this.react(archer, 'puzzled', 1);
      // The blunt arrow slips off the leg and comes to lie on the fox's head.
      const toFox = together(hopTo({ x: fox.x - 55, y: ON_FOX_Y }, 0.4, { height: 130 }), turnTo(360, 0.4));
      const startle = () => this.react(fox, 'startled', 0.8);
      arrow.run(wait(0.15), toFox, startle, wait(0.8), hide());
      // Meanwhile he takes the next one.
      this.after(0.5, () => {
        readyArrow.active = true;
        shooting = false;
      });
    };
    const hit = () => {
      this.right(BULLSEYE, 2.4);
      archer.picture = 'cheering';
      fox.picture = 'cheering';
      target.run(wobble(2, 3));
      // As in the proverb of the man who waited by a stump, a hare runs into it.
      rabbit.run(show(), hopTo(AT_STUMP, 0.6, { height: 40, hops: 2 }), 'dizzy');
      step.run(wait(0.6), wobble(1, 3));
      remark.run(wait(0.6), 'hare');
    };
    const shoot = (missed: () => void) => {
      shooting = true;
      readyArrow.active = false;
      arrow.stopRuns();
      Object.assign(arrow, { x: archer.x + BOW.x, y: archer.y + BOW.y, rotation: onStep ? 0 : DIP, active: true });
      arrow.run(moveTo(onStep ? BULLSEYE : TOO_LOW, 0.2), onStep ? hit : missed);
    };

    this.drag([cloud1, cloud2], { axis: 'x', within: 'middle', tap: 'drop', miss: 'wrong' });
    for (const thing of [target, fox]) stir(thing);
    this.decoy(target, 'release');
    this.touch(fox, { silent: true }, () => this.react(fox, 'startled', 1));
    // The stump is rooted: whoever pulls it towards the archer sees that he is the one who can move.
    this.touch(step, 'move', () => archer.runIfIdle(wobble(1, 5)));
    // Whoever carries the arrow to the target takes the archer along.
    arrowGrip.on('start', () => {});
    const pull = ({ event }: Touch) => draw(!onStep && !shooting && event.point.x - event.start.x > PULL);
    this.drag(archer, {
      when: () => !archer.busy && !(shooting && onStep),
      to: overStep,
      by: body,
      // Pulled back, he stays where he is and draws his bow.
      within: ({ x }) => x <= archer.startPos.x,
      moved: pull,
      blocked: pull,
      tap: () => {
        // Of several fingers, the last one shoots. It still counts as it lifts.
        if (!shooting && fingersOn(archer) + fingersOn(arrowGrip) === 1) {
          this.play('click');
          shoot(() => {
            this.wrong(TOO_LOW);
            miss();
          });
        }
      },
      hit: () => {
        onStep = true;
        this.put(archer, ON_STEP);
        // The arrow strains at the string: all that is left is to let it fly.
        readyArrow.run(wait(0.2), times(3, inTurn(moveTo({ x: DRAWN_X }, 0.12), moveTo({ x: READY_X }, 0.06))));
      },
      missed: () => {
        onStep = false;
        if (archer.picture === 'drawing') {
          draw(false);
          return shoot(miss);
        }
        this.react(archer, 'puzzled', 1);
        if (!meet(arrowGrip, target)) return;
        this.react(fox, 'teasing');
        this.react(remark, 'byHand');
      },
    });
  }
}
