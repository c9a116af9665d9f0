import { bob, levelScene, type Motion, picture, SornLevel } from '#kit';

const scene = levelScene('不用手碰，怎么让气球爆掉？', {
  yard: picture('yard', { y: -40 }),
  nail: picture('nail', { x: 190, y: -128 }),
  balloon: picture('balloon', { x: -150, y: -205, anchorY: 0, life: 'sway' }),
  confetti: picture('confetti', { x: 20, y: 90, active: false, life: 'float' }),
  bang: picture({ full: 'explode1', fading: 'explode2' }, { x: 110, y: 10, active: false }),
  kid: picture({ bracing: 'kid', bored: 'kidBored', startled: 'kidStartled' }, { x: 20, y: -295, life: 'shiver' }),
  rebuke: picture('rebuke', { x: 20, y: -115, active: false }),
});

/** The degrees by which the balloon leans when the phone lies on its side. */
const FULL_LEAN = 90;
/** The degrees of lean at which the balloon meets the pin. */
const BURSTS_AT = 52;

/**
 * "How do you burst the balloon without touching it?" Tilt the phone to the left: the balloon always rises, and so
 * leans against the pin.
 */
export class LevelSorn17_183 extends SornLevel.on(scene) {
  openTouch() {
    const { balloon, nail, kid, rebuke } = this;
    const scold = () => {
      this.react(kid, 'bored');
      this.showBriefly(rebuke);
    };
    this.setAccelerometerEnabled(true);
    this.decoy([balloon, nail], 'tap', scold);
    this.touch([balloon, nail], 'move', scold);
  }

  override onAccelerometerChange({ x }: Motion) {
    const { balloon, bang, confetti, kid } = this;
    balloon.rotation = -FULL_LEAN * x;
    if (this.gameOver || balloon.rotation < BURSTS_AT) return;
    balloon.active = false;
    bang.active = true;
    bang.flip(['full', 'fading'], { fps: 10, times: 2 });
    confetti.active = true;
    kid.picture = 'startled';
    kid.run(bob(1, 90));
    this.right(bang);
  }
}
