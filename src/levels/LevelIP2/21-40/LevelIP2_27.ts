import {
  hide,
  hopTo,
  layer,
  levelScene,
  moveTo,
  picture,
  place,
  pulse,
  show,
  squash,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('蛋糕不是公主偷吃的，快找出证据！', {
  world: layer({
    gallery: picture('gallery', { y: -40 }),
    painting: picture('painting', { y: 110 }, { proof: picture('boy2', { x: -60, y: -15 }) }),
    crumbs: picture('crumbs', { x: -390, y: -400 }),
    prince: picture(
      { accusing: 'boy1', ashamed: 'princeAshamed' },
      {
        x: 160,
        y: -140,
        scaleX: -1,
        life: 'breathe',
      },
      { cream: picture('cream', { x: -45, y: 46, active: false, springy: false }) },
    ),
    princess: picture(
      { worried: 'girl', proud: 'princessProud' },
      { x: -35, y: -175, life: 'breathe' },
      { tears: picture({ drops: 'tears1', spray: 'tears2' }, { y: 62, active: false }) },
    ),
    rabbit: picture(
      { chewing: 'rabbit', insulted: 'rabbitInsulted', round: 'rabbitRound' },
      // Crumbs lie on both sides of his feet.
      { x: -185, y: -250, life: 'breathe', emptyCorners: { lowerLeft: [28, 40], lowerRight: [50, 60] } },
    ),
    accusation: picture('bubble', { x: 80, y: 115, life: 'float' }),
    burp: picture('burp', { y: 125, active: false }),
    eaten: picture('eaten', { y: -92, active: false }),
  }),
});

/** How far the middle of the proof has to be inside the screen's edge, as a share of the proof's width. */
const IN_VIEW = 0.75;

/**
 * "The princess didn't eat the cake. Find the proof!" Pan the gallery to the painting on the left, where the crumbs
 * lead: the prince did it himself, in his sleep. Now he burps cream, and the rabbit has eaten all the crumbs.
 */
export class LevelIP2_27 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, painting, crumbs, proof, prince, princess, tears, rabbit, accusation, cream, burp, eaten } = this;
    const acquit = () => {
      this.right(painting, 3.5);
      for (const stray of [accusation, tears]) stray.active = false;
      // First the painting alone, then all who come to look at it.
      world.run(moveTo({ x: -painting.x }, 0.5));
      proof.run(wait(0.5), pulse());
      princess.run('proud', wait(0.9), hopTo({ x: painting.x - 170 }, 0.7, { height: 30, hops: 3 }));
      prince.run('ashamed', wait(0.9), hopTo({ x: painting.x + 130 }, 0.7, { height: 30, hops: 3 }));
      rabbit.run(wait(1.1), hopTo({ x: painting.x - 20, y: -290 }, 0.7, { height: 40, hops: 3 }));
      // A burp gives the prince away, and the rabbit has cleared up.
      cream.run(wait(1.9), show());
      prince.run(wait(1.9), squash());
      burp.run(place({ x: painting.x + 120 }), wait(1.9), show());
      rabbit.run(wait(2.4), 'round');
      crumbs.run(wait(2.4), hide());
      eaten.run(place({ x: painting.x - 20 }), wait(2.4), show());
    };

    // The proof is one screen away from the prince. On a phone, the edge of the painting shows from the start.
    painting.x = prince.x - this.node.width - proof.x;
    wobbleAtTouch(painting);
    // The trail leads to it.
    crumbs.on('start', () => painting.runIfIdle(wobble(2)));
    tears.flip(['drops', 'spray'], { fps: 7, times: Infinity });
    this.clickMainLayer(world);
    this.node.on(['end', 'cancel'], () => {
      const edge = -this.node.width / 2;
      if (!this.gameOver && proof.placeIn(this.node).x >= edge + IN_VIEW * proof.width) acquit();
    });
    const insist = () => accusation.runIfIdle(wobble(2));
    for (const [thing, answer] of [
      [prince, insist],
      [accusation, insist],
      [rabbit, () => this.react(rabbit, 'insulted')],
      [princess, () => tears.run(show())],
    ] as const)
      this.clickTarget({
        elementNode: thing,
        stopPropagation: true,
        limitedRange: 'callback',
        endType: 'error',
        moveCallback: answer,
        wrongCallback: answer,
      });
  }
}
