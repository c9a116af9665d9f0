import {
  area,
  fadeTo,
  KaLevel,
  levelScene,
  moveBy,
  type Node,
  picture,
  scaleTo,
  type Touch,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('水管太短，怎么浇到花？', {
  village: picture('village', { y: -40 }),
  rainbow: picture('rainbow', { x: 10, y: 190, opacity: 0 }),
  flower: picture(
    { thirsty: 'flower_1', refreshed: 'flower_2', blooming: 'flower_3' },
    { x: 148, y: -270, life: 'sway' },
  ),
  hose: picture(
    { trickling: 'water_pipe_3', blocked: 'water_pipe_1', spurting: 'hoseSpurts', spraying: 'water_pipe_2' },
    { y: -40, springy: false },
  ),
  bulge: picture('bulge', { x: -145, y: -240, scale: 0 }),
  pipe: area({ x: -155, y: -220, width: 170, height: 250 }),
  outlet: area({ x: -55, y: -155, width: 130, height: 130 }),
  stream: area({ x: 25, y: -235, width: 70, height: 190 }),
  // It takes its shower under the stream that doesn't reach the flower.
  frog: picture({ showering: 'frogShowers', soapy: 'frogSoapy' }, { x: 22, y: -318, life: 'breathe' }),
  complaint: picture('complaint', { x: 10, y: -168, active: false }),
  plea: picture('plea', { x: 120, y: -75, active: false }),
});

/**
 * The seconds for which the outlet has to be held, and for which it has to be held once more after a try that was too
 * short.
 */
const HOLD_SECONDS = { first: 1.5, again: 0.8 };
/** How much larger the flower gets in the end. */
const GROWN = 1.35;
/** The seconds between the stages of the flower's recovery. */
const STAGE_SECONDS = 0.2;

/**
 * "The hose is too short. How do you water the flower?" Hold a finger on the outlet: the pressure carries the water
 * further.
 */
export class LevelKa9_98 extends KaLevel.on(scene) {
  openTouch() {
    const { rainbow, flower, hose, bulge, pipe, outlet, stream, plea, frog, complaint } = this;
    let spraying = false;
    let seconds = HOLD_SECONDS.first;
    const untilSpraying = { when: () => !spraying };
    const deflate = () => {
      bulge.stopRuns();
      bulge.scale = 0;
    };
    const bloom = () => {
      flower.picture = 'blooming';
      this.right(flower, 2.5);
      // It shoots up into the shower, before the drops.
      flower.z = 1;
      flower.run(wait(0.3), together(scaleTo(GROWN, 0.5), moveBy({ x: -28, y: 40 }, 0.5)));
      // Its water is gone, and the soap isn't.
      this.after(0.9, () => {
        frog.picture = 'soapy';
        frog.run(together(scaleTo(1.7, 0.2), moveBy({ x: -38, y: 22 }, 0.2)), wobble(2, 6));
        complaint.z = 1;
        complaint.active = true;
      });
    };
    const refresh = () => {
      flower.picture = 'refreshed';
      this.after(STAGE_SECONDS, bloom);
    };
    const spray = () => {
      spraying = true;
      deflate();
      hose.picture = 'spraying';
      rainbow.run(fadeTo(255, 0.8));
      this.after(STAGE_SECONDS, refresh);
    };

    this.touch(frog, { when: () => !spraying }, () => {
      this.react(frog, 'soapy', 1);
      frog.runIfIdle(wobble(1, 6));
    });
    // Its roots hold it where it is.
    const strain = () => {
      flower.runIfIdle(wobble(3, 12));
      this.showBriefly(plea);
    };
    this.decoy(flower, strain);
    this.touch(stream, untilSpraying, strain);
    this.touch([pipe, outlet], untilSpraying, (_touch, pressed) => {
      hose.picture = 'blocked';
      if (pressed !== outlet || bulge.busy) return;
      bulge.run(scaleTo(1.2, seconds), spray);
    });
    const release = (_touch: Touch, released: Node) => {
      if (released === outlet) deflate();
      hose.picture = 'trickling';
    };
    this.touch([pipe, outlet], { ...untilSpraying, on: 'taken' }, release);
    this.touch([pipe, outlet], { ...untilSpraying, on: 'lift' }, (touch, released) => {
      release(touch, released);
      if (released !== outlet) {
        strain();
        return this.wrong(touch);
      }
      // Let go too early, the pent-up water spurts halfway, and the flower leans towards it.
      seconds = HOLD_SECONDS.again;
      this.react(hose, 'spurting', 0.4);
      flower.runIfIdle(wobble(2, 8));
      this.showBriefly(plea);
    });
  }
}
