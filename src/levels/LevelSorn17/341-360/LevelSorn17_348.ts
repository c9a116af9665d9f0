import { area, bob, held, hopTo, isTap, levelScene, meet, middleOf, picture, SornLevel, wait, wobble } from '#kit';

/** The middle of the board, and the distance from one square to the next. */
const BOARD = { x: 0, y: -180 };
const PITCH = 138;
/** The places of the nine squares, row by row from the upper left. */
const SQUARES = Array.from({ length: 9 }, (_, i) => ({
  x: BOARD.x + PITCH * ((i % 3) - 1),
  y: BOARD.y + PITCH * (1 - Math.floor(i / 3)),
}));
/** The squares that complete the crosses' left column, the circles' middle column and the crosses' bottom row. */
const [LEFT, MIDDLE, BOTTOM] = [3, 7, 8];

/** The turn of the loose cross, in degrees clockwise. It shows that this cross is only lying on the board. */
const ASKEW = 14;
/** Where the cross stands in the end: on the board's upper edge. */
const ON_BOARD = { x: 105, y: 118 };
/** The units by which a tap pushes the loose cross aside, before it glides back. */
const NUDGE = 34;

const scene = levelScene('轮到你画圈了，三个圈连成线就赢', {
  playground: picture('playground', { y: -40 }),
  fox: picture({ smug: 'fox', laughing: 'foxLaughing', shocked: 'foxShocked' }, { x: -105, y: 165, life: 'breathe' }),
  remark: picture(
    {
      yourTurn: 'yourTurn',
      worried: 'careful',
      scolding: 'putBack',
      onFox: 'notOnMe',
      outside: 'outside',
      won: 'foxWins',
      lost: 'foxLoses',
    },
    { x: 105, y: 215, life: 'float' },
  ),
  board: picture('bg', BOARD),
  squares: SQUARES.map((place) => area({ ...place, width: 124, height: 124 })),
  circles: [1, 4].map((index) => picture('iconRight', SQUARES[index]!)),
  crosses: [0, 6].map((index) => picture('iconError', SQUARES[index]!)),
  strayCircle: picture('iconRight', { active: false }),
  newCircle: picture('iconRight', { active: false }),
  newCross: picture('iconError', { active: false }),
  cross: picture({ lying: 'iconError', strolling: 'crossStrolling' }, { ...SQUARES[MIDDLE]!, rotation: ASKEW }),
});

/**
 * "Your turn: three circles in a line win." Push the cross out of the middle column, and put the third circle there: it
 * is only lying on the board.
 */
export class LevelSorn17_348 extends SornLevel.on(scene) {
  openTouch() {
    const { playground, fox, remark, squares, crosses, strayCircle, newCircle, newCross, cross } = this;
    const taken = new Set([0, 1, 4, 6].map((index) => squares[index]));
    /** The square on which the loose cross lies. */
    let under = squares[MIDDLE]!;
    let locked = false;
    const lose = () => {
      this.wrong();
      this.react(fox, 'laughing');
      this.react(remark, 'won');
      this.after(0.4, () => {
        under = squares[MIDDLE]!;
        cross.position = squares[MIDDLE]!.position;
        newCircle.active = false;
        newCross.active = false;
        locked = false;
      });
    };
    const reply = (circled: unknown) => {
      if (circled === squares[LEFT]) cross.position = squares[MIDDLE]!.position;
      newCross.position = squares[circled === squares[LEFT] ? BOTTOM : LEFT]!.position;
      newCross.active = true;
      lose();
    };

    for (const fixed of crosses) this.touch(fixed, { silent: true }, () => fixed.runIfIdle(wobble()));
    this.drag(cross, {
      when: () => !locked,
      oneFinger: true,
      tap: 'drop',
      picked: () => this.play('click'),
      drop: (touch) => {
        if (isTap(touch.event)) {
          cross.x += NUDGE;
          this.put(cross, under, 0.2);
          this.react(remark, 'worried');
          return;
        }
        const isFree = (square: (typeof squares)[number]) => square !== under && !taken.has(square);
        const target = squares.find((square) => isFree(square) && meet(middleOf(cross, 0.5), middleOf(square, 0.5)));
        if (target) under = target;
        else if (!meet(cross, under)) this.react(remark, 'scolding');
        this.put(cross, under, target ? 0 : 0.2);
        if (target !== squares[LEFT]) return;
        locked = true;
        lose();
      },
    });
    // He did say "wherever you like".
    this.touch([playground, fox], { on: 'tap', silent: true }, (touch, ground) => {
      strayCircle.position = touch;
      this.showBriefly(strayCircle, 1.5);
      this.react(remark, ground === fox ? 'onFox' : 'outside');
      fox.runIfIdle(wobble(2, 4));
    });
    this.touch(squares, { on: 'press', silent: true }, (_touch, square) => {
      if (locked || held(cross) || taken.has(square) || square === under) return;
      this.play('click');
      locked = true;
      newCircle.position = square.position;
      newCircle.active = true;
      if (square !== squares[MIDDLE]) {
        this.after(0.2, () => reply(square));
        return;
      }
      this.right(undefined, 2.6);
      // The cross has feet, and strolls off whistling.
      cross.stopRuns();
      cross.picture = 'strolling';
      cross.rotation = 0;
      cross.z = 1;
      cross.run(wait(0.3), hopTo(ON_BOARD, 1, { height: 26, hops: 5 }), wobble(3, 5));
      fox.picture = 'shocked';
      fox.run(bob());
      remark.picture = 'lost';
    });
  }
}
