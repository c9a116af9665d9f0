/*
 * A tap on the mole wins or fails depending on whether the other hole is plugged. While that hole
 * is open, the tap is a mistake and the mole changes sides. Dropping the snowman on it sets a flag
 * that turns the same tap into the win and its closing scene.
 */
import {
  EarlySorn17Level,
  hopBy,
  levelScene,
  meet,
  moveBy,
  moveTo,
  picture,
  place,
  show,
  squash,
  type Touch,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

/**
 * Keep these symmetric about 0 and equal to the mole's possible x: a miss flips its sign, -125 to
 * 125, and the empty hole is found by exact comparison.
 */
const HOLES_X = [-125, 125];

const scene = levelScene('地鼠跑得太快了，快打中它！', {
  snow: picture('snow', { y: -40 }),
  house: picture('house', { x: -100, y: 185 }),
  holes: HOLES_X.map((x) => picture('hole1', { x, y: -205 })),
  snowman: picture({ smiling: 'snowman', tickled: 'snowmanTickled' }, { x: 135, y: 115, life: 'breathe' }),
  mole: picture(
    { cheeky: 'mouse1', worried: 'moleWorried', caught: 'moleCaught' },
    { x: -125, y: -220, anchorY: 0.08, life: 'breathe' },
  ),
  rims: HOLES_X.map((x) => picture('hole2', { x, y: -205 })),
  mallet: picture('mallet', { y: -345, active: false }),
  says: picture(
    { nothing: null, missedMe: 'missedMe', whoDidThat: 'whoDidThat', itTickles: 'itTickles' },
    { x: -70, y: 14 },
  ),
});

/** The y of the snowman when it sits in a hole. */
const IN_HOLE = -116;

/** "The mole is too quick. Whack it!" Drag the snowman into the empty hole, then tap the mole: it has no way out. */
export class LevelSorn17_113 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { house, holes, snowman, mole, mallet, says } = this;
    const emptyHole = () => holes.find(({ x }) => x !== mole.x)!;
    const oneAtATime = { oneFinger: true, picked: () => this.play('click') };
    let blocked = false;

    this.drag(snowman, {
      ...oneAtATime,
      picked: () => {
        this.play('click');
        this.react(snowman, 'tickled', 1);
      },
      // Each drop decides afresh, so dragging the snowman out of the hole again reopens the
      // escape.
      drop: () => {
        blocked = meet(snowman, emptyHole());
        mole.picture = blocked ? 'worried' : 'cheeky';
        if (blocked) this.put(snowman, { x: emptyHole().x, y: IN_HOLE }, 0);
        else this.sendHome(snowman);
      },
    });
    this.touch(house, { silent: true }, () => house.runIfIdle(wobble()));
    const whack = (touch: Touch) => {
      this.play('click');
      if (!blocked) {
        this.wrong(touch);
        mole.x = -mole.x;
        this.react(says, 'missedMe');
        return;
      }
      this.right(mole, 2.8);
      // The swing lasts 0.2 + 0.1 = 0.3 seconds, matching the mole's wait before it is caught.
      mallet.run(
        show(),
        together(moveTo({ x: mole.x - 36, y: 20 }, 0.2), turnTo(60, 0.2)),
        together(moveBy({ y: -50 }, 0.1), turnTo(100, 0.1)),
      );
      mole.run(wait(0.3), 'caught', squash());
      // It tries the back door, under the snowman.
      snowman.run(wait(1.4), 'tickled', hopBy({}, 0.6, { height: 26, hops: 3 }));
      // The second line comes after 0.3 + 1.1 = 1.4 seconds, just as the snowman starts hopping.
      says.run(
        place({ x: 0.6 * mole.x, y: 115 }),
        wait(0.3),
        'whoDidThat',
        wait(1.1),
        place({ x: 0.6 * snowman.x, y: 58 }),
        'itTickles',
      );
    };
    // The mole can't be dragged; a tap counts as a drop and so reaches the whack.
    this.drag(mole, { ...oneAtATime, movable: () => false, tap: 'drop', drop: whack });
  }
}
