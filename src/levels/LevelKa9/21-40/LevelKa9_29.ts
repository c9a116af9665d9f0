import {
  bob,
  distance,
  eased,
  fadeTo,
  hide,
  hopTo,
  KaLevel,
  levelScene,
  moveBy,
  moveTo,
  type Node,
  type Point,
  picture,
  set,
  show,
  together,
  wait,
  wobble,
} from '#kit';

/** Where the wolf finds the lamb. */
const HIDING_PLACE = { x: 80, y: 20 };
/** How near a finger that rubs the snow wipes a footprint away, in units. */
const RUB = 50;

/** The wolf with his magnifying glass, without the snow beside his legs and ears. */
const WOLF = [
  [-75, 150],
  [85, 150],
  [95, 60],
  [120, 40],
  [120, -30],
  [90, -50],
  [50, -150],
  [-85, -150],
  [-120, -60],
  [-120, 10],
  [-110, 50],
  [-75, 75],
] as const;

const scene = levelScene('捉迷藏，别让狼找到小羊', {
  snow: picture('bg', { y: -40 }),
  footprints: [
    { x: 35, y: -380, rotation: 75 },
    { x: 140, y: -335, rotation: 40 },
    { x: 165, y: -240, rotation: -15 },
    { x: 105, y: -160, rotation: -30 },
    { x: 125, y: -78, rotation: 20 },
  ].map((place) => picture('foot', { ...place, emptyCorners: { upper: [30, 30], lower: [30, 30] } })),
  lamb: picture({ hiding: 'lamb', found: 'lambFound', giggling: 'lambGiggling' }, { x: 155, y: 90, life: 'shiver' }),
  bush: picture('bush', { x: 143, y: 20 }),
  woollyCloud: picture('woollyCloud', { x: -400, y: 275, active: false, life: 'float' }),
  gust: picture('wind', { x: -140, y: 170, life: 'float' }),
  wolf: picture(
    {
      tracking: 'woof',
      finding: 'wolfFinding',
      puzzled: 'wolfPuzzled',
      baffled: 'wolfBaffled',
      stargazing: 'wolfStargazing',
    },
    { x: -135, y: -285, life: 'breathe', outline: WOLF, exact: true },
  ),
  powder: picture('powder', { active: false }),
  weak: picture('weak', { x: -95, y: 255, active: false }),
  shout: picture('found', { x: -20, y: 205, active: false }),
  wonder: picture({ baffled: 'baffled', flown: 'flown' }, { x: -125, y: -95, active: false }),
});

/**
 * "Hide-and-seek: don't let the wolf find the lamb." Tap or rub the footprints away: they lead straight to the lamb. In
 * the end he finds it in the sky, as a cloud. A wolf that is touched sets off along them, and ends the level.
 */
export class LevelKa9_29 extends KaLevel.on(scene) {
  openTouch() {
    const { snow, lamb, bush, footprints, gust, powder, weak, wolf, shout, wonder, woollyCloud } = this;
    this.decoy([snow, bush], () => {
      this.react(lamb, 'found');
      lamb.runIfIdle(bob(1, 40));
    });
    this.decoy(gust, () => {
      gust.runIfIdle(moveBy({ x: 40 }, 0.3), moveBy({ x: -40 }, 0.5));
      this.showBriefly(weak);
    });
    const wipe = (footprint: Node) => {
      if (footprint.opacity === 0) return;
      // Unseen, it takes touches for another moment: a hand that rubs on there makes no mistake.
      footprint.opacity = 0;
      footprint.run(wait(0.5), hide());
      const puff = this.node.add(powder.copy());
      puff.active = true;
      puff.position = footprint.position;
      puff.run(together(moveBy({ x: 60 }, 0.4), fadeTo(0, 0.4)));
      if (footprints.some(({ opacity }) => opacity > 0)) {
        if (!wolf.busy) this.react(wolf, 'puzzled', 1.2);
        return;
      }
      this.right(wolf, 3.4);
      wolf.stopRuns();
      wolf.run('baffled', moveTo(wolf.startPos, 0.3), wobble(3, 5), wait(0.4), 'stargazing');
      wonder.run(show(), wait(2), 'flown');
      lamb.run('giggling', set({ life: 'breathe' }));
      woollyCloud.run(wait(0.8), show(), eased(moveTo({ x: -70 }, 1.4), 'out'));
    };
    this.touch(footprints, (_touch, footprint) => wipe(footprint));
    const wipeUnder = (touch: Point) => {
      for (const footprint of footprints) if (distance(footprint, touch) < RUB) wipe(footprint);
    };
    this.touch(footprints, 'move', wipeUnder);
    this.touch(wolf, (touch) => {
      // On his way he walks over the last footprints.
      if (wolf.busy) return wipeUnder(touch);
      wolf.run(moveTo(HIDING_PLACE, 1), 'finding', () => {
        lamb.run('found', hopTo({ x: 158, y: 140 }, 0.3, { height: 40 }));
        shout.active = true;
        this.oneChance();
        this.wrong(wolf);
      });
    });
  }
}
