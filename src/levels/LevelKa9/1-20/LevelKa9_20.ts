import {
  area,
  bob,
  fadeTo,
  KaLevel,
  levelScene,
  meet,
  moveBy,
  moveTo,
  picture,
  squash,
  type Touch,
  together,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('涨潮了，快救救大家！', {
  sea: picture('sea', { y: -40 }),

  whale: picture(
    { asleep: 'role_2', cross: 'whaleCross', awake: 'whaleAwake', sneezing: 'whaleSneezing' },
    { x: -5, y: 10 },
  ),
  spout: picture('spout', { x: -22, y: 190, active: false, life: 'shiver' }),
  snore: picture('snore', { x: -185, y: 75, life: 'float' }),
  catsSeat: area({ x: -118, y: 128, width: 10, height: 10 }),
  pigsSeat: area({ x: 80, y: 126, width: 10, height: 10 }),
  paperBoat: picture('paperBoat', { y: -175, life: 'float' }),
  cat: picture({ stranded: 'role_1', safe: 'catSafe', amazed: 'catAmazed' }, { x: -165, y: -295, life: 'shiver' }),
  pig: picture({ stranded: 'role_3', safe: 'pigSafe', amazed: 'pigAmazed' }, { x: 158, y: -297, life: 'shiver' }),
  call: picture('call', { x: 168, y: 315, active: false }),
  nostril: picture('nostril', { x: 40, y: -168, active: false }),
});

/**
 * "The tide is rising. Save everybody!" Seat the cat and the pig on the reef, which is a sleeping whale. The boat is of
 * paper. Then it sneezes: they sit on its nostril.
 */
export class LevelKa9_20 extends KaLevel.on(scene) {
  openTouch() {
    const { spout, whale, snore, catsSeat, pigsSeat, paperBoat, cat, pig, call, nostril } = this;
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
      this.right(touch, 2.6);
      whale.picture = 'awake';
      snore.active = false;
      spout.active = call.active = true;
      for (const rider of [whale, cat, pig]) rider.run(bob());
      // They sit on both sides of its nose.
      this.after(1.2, () => {
        call.active = false;
        whale.picture = 'sneezing';
        whale.run(moveTo({ x: -5, y: -60 }, 0.15), squash());
        spout.z = cat.z = pig.z = 1;
        spout.run(moveTo({ x: -22, y: 115 }, 0.15));
        cat.picture = 'amazed';
        pig.picture = 'amazed';
        cat.run(moveTo({ x: -112, y: 255 }, 0.2), bob(2, 14));
        pig.run(moveTo({ x: 78, y: 255 }, 0.2), bob(2, 14));
        paperBoat.run(moveTo({ y: -275 }, 0.2));
        nostril.active = true;
      });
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
    // The reef may come to them, too. Whoever sits on it rides along.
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
