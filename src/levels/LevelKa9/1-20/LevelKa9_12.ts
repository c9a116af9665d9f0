import { area, bob, hopTo, KaLevel, levelScene, moveTo, picture, scaleTo, set, show, wait, wobble } from '#kit';

const scene = levelScene('把小羊送回羊圈', {
  meadow: picture('meadow', { y: -40 }),
  pen: picture('sheep_2', { y: 20 }, { insidePen: area({ x: 70, y: 5, width: 400, height: 100 }) }),
  ewe: picture({ waiting: 'ewe', scared: 'eweScared', glad: 'eweGlad' }, { x: -105, y: 50, life: 'breathe' }),
  frontFence: picture('frontFence', { y: -62 }),
  lamb: picture({ outside: 'sheep_1', scared: 'lambScared', safe: 'lambSafe' }, { x: 115, y: -330, life: 'breathe' }),
  wolf: picture(
    { disguised: 'wolfDisguised', exposed: 'wolfExposed', crying: 'wolfCrying' },
    { x: -120, y: -235, life: 'breathe' },
  ),
  wolfMum: picture('wolfMum', { x: 420, y: -283, active: false, life: 'breathe' }),
  dinner: picture('dinner', { x: 100, y: -114, active: false }),
  hearts: picture('hearts', { x: -5, y: 170, life: 'float', active: false }),
});

/**
 * "Bring the lamb back to the pen." Drag the one on the right in: the one that stands nearer has a grey tail, and is a
 * wolf in sheep's clothing.
 */
export class LevelKa9_12 extends KaLevel.on(scene) {
  openTouch() {
    const { pen, insidePen, frontFence, ewe, lamb, wolf, wolfMum, dinner, hearts } = this;
    this.touch(ewe, () => ewe.runIfIdle(bob(1)));
    // The fence is firm, and she hopes that somebody is at the gate.
    this.touch([pen, frontFence], () => {
      frontFence.runIfIdle(wobble(1, 2));
      ewe.runIfIdle(bob(2));
    });
    this.drag(wolf, {
      miss: 'stay',
      missed: () => {
        this.react(wolf, 'exposed');
        for (const sheep of [ewe, lamb]) this.react(sheep, 'scared');
        // Until he is back, a tap there touches the lamb.
        wolf.runUntouched(wait(0.6), hopTo(wolf.startPos, 0.5, { height: 50, hops: 2 }));
      },
    });
    this.drag(lamb, {
      to: insidePen,
      hit: (touch) => {
        this.right(touch, 1.55);
        this.put(lamb, insidePen);
        frontFence.z = 1;
        lamb.picture = 'safe';
        lamb.run(scaleTo(0.85, 0.15), bob(3));
        ewe.picture = 'glad';
        hearts.active = true;
        // He has a mother of his own.
        wolf.picture = 'crying';
        wolfMum.run(wait(0.4), show(), moveTo({ x: 125 }, 0.5));
        dinner.run(wait(0.9), set({ z: 2 }), show());
      },
      missed: () => this.react(lamb, 'scared', 0.8),
    });
  }
}
