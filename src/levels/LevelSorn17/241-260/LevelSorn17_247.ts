import {
  area,
  eased,
  hopBy,
  inTurn,
  layer,
  levelScene,
  type Motion,
  moveBy,
  onSide,
  picture,
  pulse,
  SornLevel,
  times,
  turnTo,
  upsideDown,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('不动火柴，把平房变两层，让小猪住到楼上', {
  house: layer(
    {
      walls: picture({ bungalow: 'bungalow', tower: 'tower' }, { springy: false }),
      pig: picture(
        { wishing: 'pig', scared: 'pigScared', cheering: 'pigCheering' },
        { x: -105, y: -102, life: 'breathe' },
      ),
      cat: picture(
        { calm: 'cat', scared: 'catScared', annoyed: 'catAnnoyed', cheering: 'catCheering' },
        { x: 105, y: -102, life: 'breathe' },
      ),
      rooms: area({ width: 420, height: 390 }),
      matches: [
        picture('match', { x: -105, y: -196 }),
        picture('match', { x: 105, y: -196 }),
        picture('match', { x: -210, y: -91, rotation: -90 }),
        picture('match', { y: -91, rotation: -90 }),
        picture('match', { x: 210, y: -91, rotation: -90 }),
        picture('match', { x: -105, y: 14 }),
        picture('match', { x: 105, y: 14 }),
        picture('match', { x: -157, y: 105, rotation: -60 }),
        picture('match', { y: 196 }),
        picture('match', { x: 157, y: 105, rotation: 60 }),
      ],
    },
    { y: -90 },
  ),
  remark: picture(
    { wish: 'wish', stop: 'stop', downstairs: 'downstairs', overturned: 'overturned', upstairs: 'upstairs' },
    { x: -20, y: 200, life: 'float' },
  ),
  stopJumping: picture('stopJumping', { x: -40, y: -345, active: false }),
});

const pigBelow = onSide('left');
/** The degrees by which a finger has to go round the house to turn it onto its side. */
const TURNED = 60;
/** A finger nearer to the middle of the house than this, in units, turns nothing: it pulls at the pig or the cat. */
const HUB = 130;
/** How high the pig jumps on the first floor, in units. */
const CEILING = 22;
/** How far the house leans for each degree that the finger goes round. */
const LEAN = 0.3;

/**
 * "Without moving a match, make the bungalow two storeys high, with the pig upstairs." Turn the phone clockwise, or the
 * whole house with a finger in its rooms.
 */
export class LevelSorn17_247 extends SornLevel.on(scene) {
  openTouch() {
    const { house, walls, pig, cat, rooms, matches, remark, stopJumping } = this;
    const panic = () => {
      this.react(pig, 'scared');
      this.react(cat, 'scared');
      this.react(remark, 'stop');
      house.run(wobble(2, 2));
    };

    this.drag(matches, {
      tap: (touch) => {
        this.wrong(touch, 'click');
        panic();
      },
      missed: panic,
    });
    const setUpright = (delay: number) => {
      this.right(undefined, delay + 2.3);
      for (const match of matches) this.sendHome(match);
      walls.picture = 'tower';
      pig.picture = 'cheering';
      cat.picture = 'annoyed';
      remark.picture = 'upstairs';
      for (const lodger of [pig, cat]) Object.assign(lodger, { rotation: -90, x: lodger.x + 11, y: -91 });
      // His joy goes through the floor.
      pig.run(wait(delay + 0.5), times(12, inTurn(moveBy({ x: -CEILING }, 0.12), moveBy({ x: CEILING }, 0.12))));
      this.after(delay + 1.1, () => {
        stopJumping.active = true;
        stopJumping.run(pulse());
      });
      // The house turns after the player has seen it, to stand upright when the phone is turned back.
      house.run(wait(delay), eased(turnTo(90, 0.4), 'out'));
    };
    this.tilt(onSide('right'), () => setUpright(0.7));

    let swept = 0;
    let atHub = false;
    this.touch(rooms, { on: 'press', silent: true }, () => {
      swept = 0;
    });
    this.touch(rooms, 'move', ({ x, y }) => {
      atHub = Math.hypot(x - house.x, y - house.y) < HUB;
    });
    this.turn(rooms, {
      when: () => !atHub && !this.gameOver,
      turned: (by) => {
        swept += by;
        house.rotation = LEAN * swept;
        if (swept >= TURNED) setUpright(0);
        else if (swept <= -TURNED) this.#endUpBelow();
      },
    });
    for (const on of ['lift', 'taken'] as const)
      this.touch(rooms, { on, silent: true }, () => {
        house.run(turnTo(0, 0.2));
        if (Math.abs(swept) >= TURNED / 2) return;
        // The pig jumps at the ceiling, and the cat has to listen to it.
        pig.runIfIdle(hopBy({}, 0.6, { height: 30, hops: 2 }));
        this.react(cat, 'annoyed');
      });
  }

  #endUpBelow() {
    this.react(this.pig, 'scared');
    this.react(this.cat, 'cheering');
    this.react(this.remark, 'downstairs');
  }

  override onAccelerometerChange(reading: Motion) {
    if (pigBelow(reading)) this.#endUpBelow();
    if (upsideDown(reading)) {
      this.react(this.pig, 'scared');
      this.react(this.cat, 'scared');
      this.react(this.remark, 'overturned');
    }
    super.onAccelerometerChange(reading);
  }
}
