import {
  fadeTo,
  KaLevel,
  levelScene,
  meet,
  moveBy,
  type Node,
  outlinesMeet,
  picture,
  show,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

/** The boy with his arms spread, without the corners, where the island is seen. */
const BOY = [
  [-60, -48],
  [-105, 40],
  [-105, 120],
  [-50, 192],
  [55, 192],
  [105, 120],
  [105, 40],
  [60, -48],
] as const;

/** The sun and its string, with a little room beside the string, but none where the sky is seen below the rays. */
const SUN = [
  [-40, 0],
  [-73, 101],
  [-103, 174],
  [-73, 247],
  [0, 277],
  [73, 247],
  [103, 174],
  [73, 101],
  [40, 0],
] as const;

const scene = levelScene('帮小明逃离荒岛', {
  sea: picture('bg', { y: -40 }),
  boat: picture('penetrate', { x: 135, y: -110, life: 'float' }),
  island: picture('island', { y: -230 }),
  dusk: picture('dusk', { y: -40, opacity: 0 }),
  tortoise: picture('tortoise', { x: 60, y: -345, active: false, life: 'breathe' }),
  lightsOut: picture('lightsOut', { x: 50, y: -245, active: false }),
  ropes: picture('ropes', { x: 105, y: -229, active: false }),
  basketBack: picture('basketBack', { x: 105, y: -335 }),
  boy: picture(
    { stranded: 'role', crying: 'boyCrying', eager: 'boyEager', waving: 'boyWaving' },
    { x: -105, y: -355, anchorY: 0.2, life: 'breathe', outline: BOY, exact: true },
  ),
  basket: picture('basket', { x: 105, y: -335 }),
  sandDrift: picture('sandDrift', { x: 104, y: -376 }),
  balloon: picture(
    { sunny: 'ball', straining: 'balloonStraining' },
    { x: 110, y: 70, anchorY: 0, scale: 0.92, life: 'float', emptyCorners: { lower: [85, 150] }, outline: SUN },
  ),
  gurgle: picture('bubbles', { x: 125, y: 15, active: false }),
  slippery: picture('slippery', { x: -85, y: -140, active: false }),
  cheer: picture('cheer', { x: -105, y: -140, active: false }),
});

/** How far above the basket the balloon is tied. */
const TETHER = 112;
/** How far the empty basket rises, and how much further it carries the boy. */
const HOVER = 50;
const FLIGHT = 288;

/**
 * "Help Xiao Ming off the desert island." Drag the sun to the basket, for it is only a balloon, and touch him to get
 * in. The boat has a hole. When the sun has left, whoever stays behind sits in the dark.
 */
export class LevelKa9_84 extends KaLevel.on(scene) {
  openTouch() {
    const { boat, ropes, boy, basketBack, basket, sandDrift, balloon, gurgle, slippery, cheer } = this;
    const { dusk, tortoise, lightsOut } = this;
    let tied = false;
    const rise = (things: readonly Node[], y: number, seconds: number) => {
      for (const thing of things) thing.run(moveBy({ y }, seconds));
    };

    this.drag(balloon, {
      when: () => !tied,
      to: basket,
      fits: () => outlinesMeet(balloon, basket),
      // The string is too thin to sit on.
      missed: () => {
        if (!meet(balloon, boy)) return;
        this.react(boy, 'crying');
        this.showBriefly(slippery);
      },
      hit: () => {
        tied = true;
        this.put(balloon, { x: basket.x, y: basket.y + TETHER });
        balloon.life = undefined;
        ropes.active = true;
        sandDrift.run(fadeTo(0, 0.3));
        boat.run(together(turnTo(-70, 0.8), fadeTo(0, 0.8)));
        boy.picture = 'eager';
        cheer.active = true;
        rise([basketBack, basket, ropes, balloon], HOVER, 0.5);
      },
    });
    this.drag(boat, {
      when: () => !tied,
      missed: () => {
        boat.runIfIdle(turnTo(-50, 0.4), wait(0.6), turnTo(0, 0.4));
        this.showBriefly(gurgle);
        this.react(boy, 'crying');
      },
    });
    this.decoy(basket, () => basket.runIfIdle(wobble(1, 4)));
    this.touch(boy, { when: () => !ropes.busy }, (touch) => {
      if (!tied) {
        this.wrong(touch);
        this.react(boy, 'crying');
        return;
      }
      this.put(boy, { x: basket.x, y: basket.y - 12 });
      this.right(boy, 3.2);
      cheer.active = false;
      boy.picture = 'waving';
      balloon.picture = 'straining';
      rise([basketBack, boy, basket, ropes, balloon], FLIGHT, 3);
      dusk.run(wait(0.5), fadeTo(255, 0.7));
      tortoise.run(wait(1.2), show());
      lightsOut.run(wait(1.2), show());
    });
  }
}
