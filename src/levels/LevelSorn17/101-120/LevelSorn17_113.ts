import {
  EarlySorn17Level,
  hopBy,
  levelScene,
  meet,
  middleOf,
  moveBy,
  picture,
  scaleTo,
  type Touch,
  together,
  wobble,
} from '#kit';

const HOLES_X = [-125, 125];

const scene = levelScene('地鼠跑得太快了，快打中它！', {
  snow: picture('snow', { y: -40 }),
  house: picture('house', { x: -100, y: 185 }),
  holes: HOLES_X.map((x) => picture('hole1', { x, y: -205 })),
  snowman: picture(
    { smiling: 'snowman', tickled: 'snowmanTickled', drilled: 'snowmanDrilled' },
    { x: 135, y: 115, life: 'breathe' },
  ),
  mole: picture(
    { cheeky: 'mouse1', worried: 'moleWorried', caught: 'moleCaught' },
    { x: -125, y: -220, anchorY: 0.08, life: 'breathe' },
  ),
  rims: HOLES_X.map((x) => picture('hole2', { x, y: -205 })),
  mallet: picture('mallet', { y: -345 }),
  says: picture(
    { nothing: null, missedMe: 'missedMe', whoDidThat: 'whoDidThat', newDoor: 'newDoor', window: 'window' },
    { x: -40, y: 0 },
  ),
});

/** The y of the snowman when it sits in a hole. */
const IN_HOLE = -116;

/**
 * "The mole is too quick. Whack it!" Drag the snowman into the empty hole, then tap the mole or use the mallet: it has
 * no way out.
 */
export class LevelSorn17_113 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { house, holes, snowman, mole, mallet, says } = this;
    const emptyHole = () => holes.find(({ x }) => x !== mole.x)!;
    const oneAtATime = { oneFinger: true, picked: () => this.play('click') };
    let blocked = false;

    this.drag(snowman, {
      ...oneAtATime,
      drop: () => {
        blocked = meet(snowman, emptyHole());
        mole.picture = blocked ? 'worried' : 'cheeky';
        if (blocked) this.put(snowman, { x: emptyHole().x, y: IN_HOLE }, 0);
        else this.sendHome(snowman);
      },
    });
    // A house has a door, so it blocks nothing.
    this.drag(house, {
      ...oneAtATime,
      miss: 'home',
      tap: () => house.runIfIdle(wobble()),
      missed: () => holes.some((hole) => meet(middleOf(house, 0.6), hole)) && this.react(says, 'newDoor'),
    });
    const whack = (touch: Touch) => {
      this.play('click');
      if (blocked) {
        this.right(mole, 2.4);
        mole.picture = 'caught';
        says.picture = 'whoDidThat';
        snowman.picture = 'tickled';
        snowman.run(hopBy({}, 0.5, { height: 26, hops: 2 }));
        // There is always another way out.
        this.after(1, () => {
          mole.active = false;
          snowman.picture = 'drilled';
          snowman.run(together(scaleTo(1.4, 0.25), moveBy({ y: 42 }, 0.25)), wobble(2));
          says.picture = 'window';
        });
        return;
      }
      this.wrong(touch);
      mole.x = -mole.x;
      this.react(says, 'missedMe');
    };
    this.drag(mole, { ...oneAtATime, movable: () => false, tap: 'drop', drop: whack });
    this.drag(mallet, {
      tap: whack,
      drop: (touch) => {
        if (meet(mallet, middleOf(mole, 0.7))) whack(touch);
        this.sendHome(mallet);
      },
    });
  }
}
