/*
 * Keeps a swarm of bees jumping about until the player enters how many there are. The bees are
 * made from STRAW_TIPS, so the bee at index i has the straw at index i to fly to. A repeating
 * timer moves the bees, and the right answer stops it before sending each bee to its straw as the
 * proof of the count.
 */
import {
  area,
  bob,
  counter,
  EarlySorn17Level,
  engine,
  hide,
  layer,
  levelScene,
  type Node,
  picture,
  place,
  pulse,
  show,
  wait,
  wobble,
} from '#kit';
import { STRAW_TIPS } from './strawTips';

const scene = levelScene('下面一共有几只蜜蜂？', {
  garden: picture('garden', { y: 75 }),
  honey: picture('honey', { y: -60 }),
  bear: picture(
    { dizzy: 'bearDizzy', crying: 'bearCrying', slurping: 'bearSlurping' },
    { x: 170, y: -126, life: 'breathe' },
  ),
  ownRule: picture('ownRule', { y: -152, rotation: -4, active: false }),
  swarm: layer(
    { bees: STRAW_TIPS.map(({ x }, i) => picture('bee', { x: 0.85 * x, y: i % 2 ? 50 : -50 })) },
    { y: 235 },
  ),
  swarmed: area({ y: 235, width: 440, height: 240 }),
  buzz: picture('buzz', { y: 235, active: false }),
  numbers: picture('numbers', { y: 40, active: false }),
  beeCount: counter(),
});

/**
 * Must equal the length of STRAW_TIPS, since one bee is made for each tip.
 */
const BEES = 11;
const SECONDS_BETWEEN_JUMPS = 0.05;
/** The places that a bee tries before it gives up and stays where it is. */
const MOST_TRIES = 50;

/**
 * "How many bees are there below?" Answer 11: they are too quick to count, but each has a straw in the honey. The bear
 * makes a rule of its own.
 */
export class LevelSorn17_105 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { honey, bear, ownRule, swarm, bees, swarmed, buzz, numbers, beeCount } = this;
    // Draws random spots until one is clear of the bees. With random values from 0 to 1, x lies
    // between -197 and 204 and y between -106 and 97. The check includes the bee itself, so a jump
    // also clears its old place.
    const jump = (bee: Node) => {
      for (let tries = 0; tries < MOST_TRIES; tries++) {
        const x = 401 * engine.random() - 197;
        const y = 203 * engine.random() - 106;
        if (bees.some((other) => Math.abs(other.x - x) <= bee.width && Math.abs(other.y - y) <= bee.height)) continue;
        bee.position = { x, y };
        return;
      }
    };
    const stopJumping = this.every(SECONDS_BETWEEN_JUMPS, () => {
      for (const bee of bees) jump(bee);
    });

    this.touch(bear, { silent: true }, () => {
      this.react(bear, 'crying', 1);
      bear.runIfIdle(wobble());
    });
    this.touch(swarmed, { on: 'press', silent: true }, () => this.showBriefly(buzz, 1));
    this.touch(honey, { silent: true }, () => honey.runIfIdle(wobble(2, 3)));
    this.answer(beeCount, BEES, {
      delay: 2.8,
      solved: () => {
        // This comes first, or the next tick would scatter the bees on their way to the straws.
        stopJumping();
        // Bees are positioned inside the swarm, so its y is taken off. With the swarm at 235, a
        // tip at y 80 gives 80 + 16 - 235 = -139, just above the straw.
        for (const [i, { x, y }] of STRAW_TIPS.entries()) this.put(bees[i]!, { x, y: y + 16 - swarm.y }, 0.4);
        numbers.run(show(), wait(1.2), hide());
        // The wait of 1.2 seconds is shared with the numbers and the sign, so the bear starts
        // drinking as the count disappears.
        bear.run('crying', wait(1.2), 'slurping', place({ x: 128, y: -112 }), bob(3, 10));
        ownRule.run(wait(1.2), show(), pulse());
      },
      missed: () => bear.run(wobble(3, 12)),
    });
  }
}
