import { bob, KaLevel, levelScene, picture, place, show, wait, wobble } from '#kit';

/** The ring round the bear, without the tail of the grey cat beside it. */
const RING = [
  [-80, 95],
  [80, 95],
  [80, -95],
  [-80, -95],
  [-80, -78],
  [-36, -70],
  [-36, 0],
  [-80, 10],
] as const;

const scene = levelScene('猫咪合唱团混进一只熊，快把它找出来！', {
  hall: picture('hall', { y: -40 }),
  bear: picture({ disguised: 'bearDisguised', found: 'bearFound' }, { x: 172, y: 120, life: 'breathe' }),
  choir: picture('bear', { y: -105, life: 'breathe', springy: false }),
  spy: picture({ singing: 'spy', barking: 'spyBarking' }, { x: -160, y: -324, life: 'breathe' }),
  impostor: picture({ licking: 'impostor', hissing: 'impostorHissing' }, { x: 20, y: -285, life: 'breathe' }),
  miaow: picture('miaow', { y: -90, active: false }),
  offence: picture('offence', { active: false }),
  slip: picture('slip', { x: -172, y: -172, active: false }),
  ring: picture('verb', { x: 174, y: 118, opacity: 0, outline: RING, exact: true }),
  confession: picture('confession', { x: 110, y: 262, active: false }),
});

/**
 * "A bear has slipped into the cats' choir. Find it!" Touch the ginger singer in the back row, with paper ears over its
 * round ones. The brown one with the honey is a cat in costume.
 */
export class LevelKa8_151 extends KaLevel.on(scene) {
  openTouch() {
    const { bear, choir, spy, offence, slip, impostor, miaow, ring, confession } = this;
    this.decoy([choir, spy], (touch) => {
      choir.runIfIdle(bob(1, 10));
      // Above whoever was touched, and inside the card.
      offence.position = { x: 0.8 * touch.x, y: touch.y + 95 };
      this.showBriefly(offence);
    });
    this.decoy(impostor, () => {
      this.react(impostor, 'hissing');
      this.showBriefly(miaow);
      impostor.runIfIdle(wobble());
    });
    this.touch(ring, (touch) => {
      this.right(touch, 2.2);
      ring.opacity = 255;
      bear.picture = 'found';
      confession.active = true;
      // Somebody else gets nervous.
      spy.run(wait(0.8), 'barking', place({ x: -150 }), bob(2, 20));
      slip.run(wait(0.8), show());
    });
  }
}
