import {
  fadeTo,
  forever,
  hide,
  hopBy,
  inTurn,
  levelScene,
  moveTo,
  picture,
  scaleTo,
  set,
  show,
  stir,
  WriteLevel,
  wait,
  wobble,
} from '#kit';

/** The magician alone, so that curtain and box are touched beside him, also while he speaks. */
const MAGICIAN = [
  [-70, -195],
  [-110, -70],
  [-110, 145],
  [-60, 195],
  [20, 195],
  [110, 60],
  [40, -195],
] as const;

const scene = levelScene('魔术失灵了，快把鸽子变出来！', {
  stage: picture('stage', { y: -40 }),
  curtain: picture({ closed: 'curtain1', lifted: 'curtain2', parted: 'curtain3' }, { x: -60, y: 130, springy: false }),
  rail: picture('rail', { x: -60, y: 322 }),
  box: picture({ shut: 'box1', peeping: 'boxPeeping', open: 'box2', occupied: 'boxOccupied' }, { x: -90, y: -290 }),
  magician: picture(
    { embarrassed: 'people', chanting: 'magicianChanting', bowing: 'magicianBowing' },
    { x: 130, y: -90, life: 'breathe', outline: MAGICIAN, exact: true },
  ),
  coo: picture({ asking: 'coo', urging: 'cooUrging' }, { x: -90, y: -120, active: false }),
  hat: picture({ still: 'hat', rabbit: 'hatRabbit', applauded: 'hatApplauded' }, { x: 170, y: -262, life: 'hop' }),
  nextDoor: picture('nextDoor', { x: 50, y: -112, active: false }),
  puff: picture('puff', { x: 130, y: -90, scale: 0, active: false }),
  bird: picture({ wingsUp: 'bird', wingsDown: 'birdWingsDown' }, { x: -90, y: 40, active: false }),
});

/**
 * "The trick has gone wrong. Quick, conjure up the dove!" Knock on the box five times, quickly, although its sign says
 * "Do not disturb". The curtain can be lifted with a swipe and parted with two fingers, but hides only the helpers. The
 * top hat, which everybody tries first, is the rabbit's: it sends the player next door. The dove then makes the
 * magician vanish, into the box.
 */
export class LevelSorn5_284 extends WriteLevel.on(scene) {
  openTouch() {
    const { curtain, magician, box, coo, hat, nextDoor, puff, bird } = this;
    stir(curtain);
    this.slideTarget({
      elementNode: curtain,
      direction: 'topY',
      endCallback: () => {
        if (curtain.picture !== 'parted') curtain.picture = 'lifted';
      },
    });
    this.splitTarget({
      elementNode: curtain,
      endCallback: () => {
        curtain.picture = 'parted';
      },
    });
    this.clickTarget({ elementNode: magician, endType: 'none', startCallback: () => this.react(magician, 'chanting') });
    this.clickTarget({
      elementNode: hat,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: () => {
        this.moveTargetTo(hat);
        this.react(hat, 'rabbit', 2.4);
        this.react(magician, 'chanting', 0.5);
        this.showBriefly(nextDoor, 2.4);
      },
    });
    // The lid can't be pulled open: it wants to be knocked on.
    box.on('move', () => {
      if (this.gameOver) return;
      coo.picture = 'asking';
      this.showBriefly(coo, 1);
    });
    this.tapMoreTarget({
      elementNode: box,
      progressCallback: (share) => {
        box.picture = share > 0.3 ? 'peeping' : 'shut';
        if (share === 0) return;
        box.runIfIdle(wobble(1, 5));
        coo.picture = 'asking';
        this.showBriefly(coo, 0.6);
      },
      errorCallback: () => {
        coo.picture = 'urging';
        this.showBriefly(coo);
      },
      endCallback: () => {
        this.right(box, 3);
        // It flies to and fro, and knows the trick as well.
        const [farthest, y] = [(this.node.width - bird.width) / 2, bird.y + 200];
        const across = (direction: 1 | -1) =>
          inTurn(set({ scaleX: -direction }), moveTo({ x: direction * farthest, y }, 1));
        bird.flip(['wingsUp', 'wingsDown'], { fps: 6, times: Infinity });
        bird.run(show(), moveTo({ x: -farthest, y }, 0.3), forever(inTurn(across(1), across(-1))));
        puff.run(wait(1.2), show(), scaleTo(1, 0.2), wait(0.5), fadeTo(0, 0.4));
        magician.run('bowing', wait(1.4), hide());
        box.run('open', wait(1.4), 'occupied', wobble(2));
        // The rabbit takes the applause for its own.
        hat.run('applauded', hopBy({}, 0.4, { height: 40 }));
      },
    });
  }
}
