import {
  area,
  bob,
  button,
  fadeTo,
  hopBy,
  levelScene,
  mask,
  moveTo,
  picture,
  Sorn13Level,
  show,
  stir,
  wait,
  widenGrip,
  wobble,
} from '#kit';

/** How far the floors of the staircase lie apart. */
const FLOOR = { x: 120, y: -148 };
const TOP = { x: -130, y: 140 };
const floors = [0, 1, 2].map((floor) => ({ x: TOP.x + floor * FLOOR.x, y: TOP.y + floor * FLOOR.y }));

const scene = levelScene(
  { task: '跳台阶：下1', zeros: '00', unit: '层' },
  {
    wall: picture('wall', { y: -40 }),
    // Where the rabbit's feet are, in front of its middle.
    planks: floors.map(({ x, y }) => picture('wood', { x, y: y - 150 })),
    cat: picture(
      { watching: 'cat', laughing: 'catLaughing', amazed: 'catAmazed', burdened: 'catBurdened' },
      { x: 160, y: 150, life: 'breathe' },
    ),
    // The card's window, so that nobody is seen beyond its edges.
    card: mask(
      { y: -40, width: 502, height: 812 },
      {
        rabbit: picture(
          { standing: 'boy1', jumping: 'boy2', cheering: 'manCheering' },
          { x: TOP.x, y: TOP.y + 40, life: 'breathe' },
          // Its picture is as wide as its leap.
          { body: area({ x: 4, y: 12, width: 136, height: 320 }) },
        ),
      },
    ),
    jump: button('跳跃', { x: -135, y: -385 }),
    yours: picture('yours', { x: -75, y: 165, active: false }),
    // What is rubbed off the zeros, just under them.
    crumbs: picture('crumbs', { opacity: 0, springy: false }),
  },
);

/** The colour of ink that has been smeared. */
const SMEARED = 0x9c8a90;

/** "Jump down the steps: 1/00/floors." There are only three: rub out the two zeros, and go down one. */
export class LevelSorn13_49 extends Sorn13Level.on(scene) {
  openTouch() {
    const { task, zeros, unit, planks, cat, rabbit, body, jump, yours, crumbs } = this;
    let jumps = 0;
    let jumping = false;
    let rubbed = false;
    const win = () => {
      this.right({ x: 0, y: 0 }, 2.6);
      rabbit.picture = 'cheering';
      // Somebody has to go down the floors that are left.
      cat.run('amazed', bob(), wait(0.6), 'burdened', wobble(2, 4));
      yours.run(wait(1.2), show());
    };
    const land = () => {
      rabbit.picture = 'standing';
      if (rubbed && jumps === 1) return win();
      this.wrong(rabbit);
      this.react(cat, 'laughing');
      if (jumps < planks.length) {
        jumping = false;
        return;
      }
      this.after(0.4, () => {
        rabbit.position = rabbit.startPos;
        jumps = 0;
        jumping = false;
      });
    };
    const jumpDown = () => {
      if (jumping) return;
      jumping = true;
      jumps += 1;
      const falls = jumps === planks.length;
      rabbit.run(
        'jumping',
        hopBy({ x: FLOOR.x, y: falls ? -1000 : FLOOR.y }, 0.6, { height: falls ? 500 : 100 }),
        land,
      );
    };

    widenGrip(zeros, 110);
    const { x, y } = zeros.placeIn(this.node);
    crumbs.position = { x, y: y - 37 };
    // The first strokes show already that the zeros come off.
    const crumble = (share: number) => {
      crumbs.opacity = 255 * Math.min(1, 6 * share);
      crumbs.scaleX = 0.5 + share / 2;
      zeros.tint = SMEARED;
    };
    this.rubAway(zeros, { progress: crumble }, () => {
      rubbed = true;
      crumbs.run(fadeTo(0, 0.3));
      // What is left of the question closes up, still in the middle.
      task.run(moveTo({ x: task.x + zeros.width / 2 }, 0.3));
      unit.run(moveTo({ x: unit.x - zeros.width / 2 }, 0.3));
      if (jumps === 1 && !jumping) win();
    });
    this.touch(jump, 'release', jumpDown);
    this.touch(cat, { silent: true }, () => this.react(cat, 'laughing'));
    stir(rabbit);
    this.decoy(body, () => this.react(cat, 'laughing'));
  }
}
