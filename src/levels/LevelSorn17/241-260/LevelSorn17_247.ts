import {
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
  show,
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
    {
      wish: 'wish',
      attic: 'attic',
      stop: 'stop',
      downstairs: 'downstairs',
      overturned: 'overturned',
      upstairs: 'upstairs',
    },
    { x: -20, y: 200, life: 'float' },
  ),
  stopJumping: picture('stopJumping', { x: -40, y: -345, active: false }),
});

const pigBelow = onSide('left');
/** How high the pig jumps on the first floor, in units. */
const CEILING = 22;

/** "Without moving a match, make the bungalow two storeys high, with the pig upstairs." Turn the phone clockwise. */
export class LevelSorn17_247 extends SornLevel.on(scene) {
  openTouch() {
    const { house, walls, pig, cat, matches, remark, stopJumping } = this;
    const panic = () => {
      this.react(pig, 'scared');
      this.react(cat, 'scared');
      this.react(remark, 'stop');
      house.run(wobble(2, 2));
    };
    this.drag(matches, { missed: panic });
    this.touch(matches, { on: 'tap', silent: true }, panic);
    // The pig jumps at the ceiling, and the cat has to listen to it.
    this.touch([pig, cat], { silent: true }, () => {
      pig.runIfIdle(hopBy({}, 0.6, { height: 30, hops: 2 }));
      this.react(cat, 'annoyed');
    });
    this.touch(pig, 'move', () => this.react(remark, 'attic'));
    this.tilt(onSide('right'), () => {
      this.right(undefined, 3);
      for (const match of matches) this.sendHome(match);
      for (const lodger of [pig, cat]) Object.assign(lodger, { rotation: -90, x: lodger.x + 11, y: -91 });
      walls.picture = 'tower';
      // The house turns after the player has seen it, to stand upright when the phone is turned back.
      house.run(wait(0.7), eased(turnTo(90, 0.4), 'out'));
      remark.picture = 'upstairs';
      // His joy goes through the floor.
      pig.run('cheering', wait(1.2), times(12, inTurn(moveBy({ x: -CEILING }, 0.12), moveBy({ x: CEILING }, 0.12))));
      cat.picture = 'annoyed';
      stopJumping.run(wait(1.8), show(), pulse());
    });
  }

  override onAccelerometerChange(reading: Motion) {
    if (pigBelow(reading)) {
      this.react(this.pig, 'scared');
      this.react(this.cat, 'cheering');
      this.react(this.remark, 'downstairs');
    }
    if (upsideDown(reading)) {
      this.react(this.pig, 'scared');
      this.react(this.cat, 'scared');
      this.react(this.remark, 'overturned');
    }
    super.onAccelerometerChange(reading);
  }
}
