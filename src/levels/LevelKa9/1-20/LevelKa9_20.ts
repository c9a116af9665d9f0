import {
  area,
  bob,
  fadeTo,
  KaLevel,
  levelScene,
  meet,
  moveBy,
  picture,
  type Touch,
  together,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('涨潮了，快救救大家！', {
  sea: picture('sea', { y: -40 }),

  whale: picture({ asleep: 'role_2', cross: 'whaleCross', awake: 'whaleAwake' }, { x: -5, y: 10 }),
  spout: picture('spout', { x: -22, y: 190, active: false, life: 'shiver' }),
  snore: picture('snore', { x: -185, y: 75, life: 'float' }),
  catsSeat: area({ x: -118, y: 128, width: 10, height: 10 }),
  pigsSeat: area({ x: 80, y: 126, width: 10, height: 10 }),
  paperBoat: picture('paperBoat', { y: -175, life: 'float' }),
  cat: picture({ stranded: 'role_1', safe: 'catSafe' }, { x: -165, y: -295, life: 'shiver' }),
  pig: picture({ stranded: 'role_3', safe: 'pigSafe' }, { x: 158, y: -297, life: 'shiver' }),
  call: picture('call', { x: 168, y: 315, active: false }),
});

/** "The tide is rising. Save everybody!" Seat the cat and the pig on the reef, which is a sleeping whale. The boat is of paper. */
export class LevelKa9_20 extends KaLevel.on(scene) {
  openTouch() {
    const { spout, whale, snore, catsSeat, pigsSeat, paperBoat, cat, pig, call } = this;
    const capsize = () =>
      paperBoat.runIfIdle(
        together(turnTo(70, 0.4), moveBy({ y: -40 }, 0.4), fadeTo(60, 0.4)),
        wait(0.6),
        together(turnTo(0, 0.3), moveBy({ y: 40 }, 0.3), fadeTo(255, 0.3)),
      );
    const board = (castaway: typeof cat, touch: Touch) => {
      castaway.picture = 'safe';
      castaway.life = 'breathe';
      castaway.startPos = (castaway === cat ? catsSeat : pigsSeat).position;
      this.sendHome(castaway);
      if (cat.picture !== 'safe' || pig.picture !== 'safe') return;
      this.right(touch, 1.55);
      whale.picture = 'awake';
      snore.active = false;
      spout.active = call.active = true;
      for (const rider of [whale, cat, pig]) rider.run(bob());
    };
    const isWaiting = (castaway: typeof cat) => castaway.picture === 'stranded';

    for (const castaway of [cat, pig])
      this.drag(castaway, {
        to: whale,
        alone: true,
        fits: () => isWaiting(castaway),
        missed: () => meet(castaway, paperBoat) && capsize(),
        hit: (touch) => board(castaway, touch),
      });
    this.touch(paperBoat, capsize);
    // The reef may come to them, too.
    // Whoever sits on it rides along.
    const carryRiders = () => {
      for (const rider of [cat, pig])
        if (!isWaiting(rider))
          this.put(
            rider,
            {
              x: rider.startPos.x + whale.x - whale.startPos.x,
              y: rider.startPos.y + whale.y - whale.startPos.y,
            },
            0,
          );
    };
    this.drag(whale, {
      moved: carryRiders,
      fits: () => [cat, pig].some((one) => isWaiting(one) && meet(one, whale)),
      hit: (touch) => {
        const next = [cat, pig].find((one) => isWaiting(one) && meet(one, whale));
        this.sendHome(whale);
        for (const rider of [cat, pig]) if (!isWaiting(rider)) this.sendHome(rider);
        if (next) board(next, touch);
      },
      missed: () => {
        this.react(whale, 'cross', 0.7);
        for (const rider of [cat, pig]) if (!isWaiting(rider)) this.sendHome(rider);
      },
    });
  }
}
