import { area, bob, hide, hopTo, levelScene, type Motion, picture, SornLevel, show, upsideDown, wait } from '#kit';

/** The balloon, without the wall on both sides of its string. */
const BALLOON = [
  [-90, 438],
  [90, 438],
  [90, 255],
  [30, 180],
  [30, 0],
  [-30, 0],
  [-30, 180],
  [-90, 255],
] as const;

const scene = levelScene('不用手碰，怎么让气球爆掉？', {
  yard: picture('yard', { y: -40 }),
  stone: area({ x: -165, y: -245, width: 90, height: 100 }),
  cactus: picture({ hopeful: 'nail', sorry: 'nailSorry', hugged: 'nailHugged' }, { x: 148, y: -262, life: 'breathe' }),
  confetti: picture('confetti', { x: 20, y: 130, active: false, life: 'float' }),
  scrap: picture('scrap', { x: 148, y: -128, active: false }),
  hedgehog: picture('hedgehog', { x: 300, y: -400, active: false }),
  plea: picture({ hugMe: 'hugMe', sorry: 'sorry', hugged: 'hugged' }, { x: 112, y: -10, life: 'float' }),
  balloon: picture('balloon', { x: -150, y: -205, anchorY: 0, life: 'sway', outline: BALLOON, exact: true }),
  bang: picture({ full: 'explode1', fading: 'explode2' }, { x: 110, y: 10, active: false }),
  kid: picture({ bracing: 'kid', bored: 'kidBored', startled: 'kidStartled' }, { x: -42, y: -295, life: 'shiver' }),
  rebuke: picture('rebuke', { x: -60, y: -115, active: false }),
  uphill: picture('uphill', { x: -60, y: -115, active: false }),
});

/** The degrees by which the balloon leans when the phone lies on its side. */
const FULL_LEAN = 90;
/** The degrees of lean at which the balloon meets the cactus. */
const BURSTS_AT = 52;
/** The degrees to which the balloon can lean away from the cactus: most of it stays in the picture. */
const FARTHEST_AWAY = -14;
/** Where the hedgehog lies in the arms of the cactus. */
const IN_ARMS = { x: 146, y: -292 };

/**
 * "How do you burst the balloon without touching it?" Tilt the phone to the left: the balloon always rises, and so
 * leans into the arms of the cactus. A hedgehog doesn't mind its spines.
 */
export class LevelSorn17_183 extends SornLevel.on(scene) {
  openTouch() {
    const { stone, balloon, cactus, kid, rebuke } = this;
    const scold = () => {
      this.react(kid, 'bored');
      this.showBriefly(rebuke);
    };
    this.setAccelerometerEnabled(true);
    this.decoy([balloon, cactus], 'tap', scold);
    this.touch([balloon, cactus], 'move', scold);
    this.touch([kid, stone], { on: 'press', silent: true }, scold);
  }

  override onAccelerometerChange(reading: Motion) {
    const { balloon, cactus, bang, confetti, scrap, kid, plea, uphill, hedgehog } = this;
    balloon.rotation = Math.max(FARTHEST_AWAY, -FULL_LEAN * reading.x);
    if (balloon.rotation === FARTHEST_AWAY || upsideDown(reading)) this.showBriefly(uphill);
    if (this.gameOver || balloon.rotation < BURSTS_AT) return;
    balloon.active = false;
    bang.active = true;
    bang.flip(['full', 'fading'], { fps: 10, times: 2 });
    bang.run(wait(0.4), hide());
    confetti.active = true;
    kid.run('startled', bob(1, 90));
    this.right(bang, 2.8);
    scrap.run(show(), wait(1.8), hide());
    hedgehog.run(wait(1.2), show(), hopTo(IN_ARMS, 0.6, { height: 90 }));
    cactus.run('sorry', wait(1.8), 'hugged');
    plea.run('sorry', wait(1.8), 'hugged');
  }
}
