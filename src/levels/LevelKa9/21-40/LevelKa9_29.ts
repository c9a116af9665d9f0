import {
  bob,
  distance,
  fadeTo,
  hopTo,
  KaLevel,
  levelScene,
  meet,
  middleOf,
  moveBy,
  moveTo,
  type Node,
  type Point,
  picture,
  together,
  wobble,
} from '#kit';

/** Where the wolf finds the lamb. */
const HIDING_PLACE = { x: 80, y: 20 };
/** How near a finger that rubs the snow wipes a footprint away, and how large the clean place is, in units. */
const RUB = 50;
const WIPED = 110;
/** Where the lamb sneaks past the wolf. */
const BEHIND_HIS_BACK = { x: 55, y: -345 };

const scene = levelScene('捉迷藏，别让狼找到小羊', {
  snow: picture('bg', { y: -40 }),
  lamb: picture(
    { hiding: 'lamb', found: 'lambFound', giggling: 'lambGiggling', sneaking: 'lambSneaking' },
    { x: 155, y: 90, life: 'shiver' },
  ),
  bush: picture('bush', { x: 143, y: 20 }),
  footprints: [
    { x: 35, y: -380, rotation: 75 },
    { x: 140, y: -335, rotation: 40 },
    { x: 165, y: -240, rotation: -15 },
    { x: 105, y: -160, rotation: -30 },
    { x: 125, y: -78, rotation: 20 },
  ].map((place) => picture('foot', place)),
  gust: picture('wind', { x: -140, y: 170, life: 'float' }),
  wolf: picture(
    {
      tracking: 'woof',
      finding: 'wolfFinding',
      puzzled: 'wolfPuzzled',
      baffled: 'wolfBaffled',
      stargazing: 'wolfStargazing',
    },
    { x: -135, y: -285, life: 'breathe' },
  ),
  shout: picture('found', { x: -20, y: 205, active: false }),
  wonder: picture('baffled', { x: -125, y: -95, active: false }),
});

/**
 * "Hide-and-seek: don't let the wolf find the lamb." Tap or rub the footprints away, or blow them away with the wind:
 * they lead straight to the lamb. A wolf that is touched sets off along them, and ends the level.
 */
export class LevelKa9_29 extends KaLevel.on(scene) {
  openTouch() {
    const { snow, lamb, footprints, gust, wolf, shout, wonder } = this;
    // A finger that rubs the snow, or taps where a footprint was, costs nothing.
    const wiped = (at: Point) => footprints.some((footprint) => !footprint.active && distance(footprint, at) < WIPED);
    this.touch(snow, { on: 'tap', silent: true }, (touch) => {
      if (wiped(touch)) return;
      this.wrong(touch);
      this.react(lamb, 'found');
      lamb.runIfIdle(bob(1, 40));
    });
    const blowAway = (footprint: Node) => {
      footprint.active = false;
      const puff = this.node.add(gust.copy());
      puff.position = footprint.position;
      puff.opacity = 255;
      puff.run(together(moveBy({ x: 60 }, 0.4), fadeTo(0, 0.4)));
      if (footprints.some(({ active }) => active)) {
        if (!wolf.busy) this.react(wolf, 'puzzled', 1.2);
        return;
      }
      this.right(wolf, 3.4);
      wolf.picture = 'baffled';
      wolf.run(wobble(3, 5));
      wonder.active = true;
      lamb.picture = 'giggling';
      lamb.life = 'breathe';
      this.sendHome(gust, 0.3);
      // While he searches the sky, the lamb tiptoes past.
      this.after(1, () => {
        wolf.picture = 'stargazing';
        lamb.picture = 'sneaking';
        lamb.z = 1;
        lamb.run(hopTo(BEHIND_HIS_BACK, 1.3, { height: 24, hops: 5 }), () => {
          lamb.picture = 'giggling';
        });
      });
    };
    this.touch(footprints, (_touch, footprint) => blowAway(footprint));
    this.touch([snow, ...footprints], 'move', (touch) => {
      for (const footprint of footprints) if (footprint.active && distance(footprint, touch) < RUB) blowAway(footprint);
    });
    this.drag(gust, {
      tap: 'nothing',
      miss: 'home',
      moved: () => {
        for (const footprint of footprints)
          if (footprint.active && meet(middleOf(footprint, 0.5), gust)) blowAway(footprint);
      },
    });
    this.touch(wolf, { when: () => !wolf.busy }, () => {
      wolf.run(moveTo(HIDING_PLACE, 1), () => {
        if (!this.gameOver) {
          wolf.picture = 'finding';
          lamb.picture = 'found';
          lamb.run(hopTo({ x: 158, y: 140 }, 0.3, { height: 40 }));
          shout.active = true;
        }
        this.oneChance();
        this.wrong(wolf);
      });
    });
  }
}
