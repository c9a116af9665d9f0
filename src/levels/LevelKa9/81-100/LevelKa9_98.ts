import { area, fadeTo, KaLevel, levelScene, moveBy, picture, scaleTo, set, together, wait, wobble } from '#kit';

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
  valve: area({ x: -205, y: -124, width: 90, height: 70 }),
  pipe: area({ x: -150, y: -235, width: 180, height: 100 }),
  outlet: area({ x: -55, y: -165, width: 130, height: 110, emptyCorners: { upperLeft: [30, 30] } }),
  stream: area({ x: 25, y: -235, width: 70, height: 190 }),
  // It takes its shower under the stream that doesn't reach the flower.
  frog: picture({ showering: 'frogShowers', soapy: 'frogSoapy' }, { x: 22, y: -318, life: 'breathe' }),
  complaint: picture('complaint', { x: 76, y: -166, active: false }),
  plea: picture('plea', { x: 120, y: -75, active: false }),
  whoWasThat: picture('whoWasThat', { x: -25, y: -403, active: false }),
});

/** The seconds for which the outlet has to be held. */
const HOLD_SECONDS = 1.5;
/** The seconds between the stages of the flower's recovery. */
const STAGE_SECONDS = 0.2;

/**
 * "The hose is too short. How do you water the flower?" Hold a finger on the outlet: the pressure carries the water
 * further.
 */
export class LevelKa9_98 extends KaLevel.on(scene) {
  openTouch() {
    const { rainbow, flower, hose, bulge, valve, pipe, outlet, stream, plea, frog, complaint, whoWasThat } = this;
    let spraying = false;
    const untilSpraying = { when: () => !spraying };

    this.touch(frog, untilSpraying, () => {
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

    const ends = [pipe, outlet];
    this.touch(ends, untilSpraying, () => {
      hose.picture = 'blocked';
    });
    // Squeezed further back, the hose only runs dry, in the middle of the frog's shower.
    const interruptShower = () => {
      this.react(frog, 'soapy');
      this.showBriefly(whoWasThat);
    };
    this.touch(pipe, untilSpraying, interruptShower);
    // The valve can only be turned off: it was wide open.
    this.touch(valve, untilSpraying, () => {
      this.react(hose, 'blocked');
      interruptShower();
    });
    this.touch(ends, { ...untilSpraying, on: 'taken' }, () => {
      hose.picture = 'trickling';
    });
    this.touch(ends, { ...untilSpraying, on: 'lift' }, (touch, released) => {
      hose.picture = 'trickling';
      this.wrong(touch);
      if (released === pipe) return;
      // Let go too early, the pent-up water spurts halfway.
      this.react(hose, 'spurting', 0.4);
      strain();
    });
    const spray = () => {
      spraying = true;
      bulge.active = false;
      hose.picture = 'spraying';
      rainbow.run(fadeTo(255, 0.8));
      flower.run(wait(STAGE_SECONDS), 'refreshed', wait(STAGE_SECONDS), 'blooming', () => this.right(flower, 2.5));
      // It shoots up into the shower, before the drops.
      flower.run(wait(0.7), set({ z: 1 }), together(scaleTo(1.35, 0.5), moveBy({ x: -28, y: 40 }, 0.5)));
      // The frog's water is gone, and the soap isn't.
      frog.run(wait(1.3), 'soapy', together(scaleTo(1.7, 0.2), moveBy({ x: -38, y: 22 }, 0.2)), wobble(2, 6));
      complaint.run(wait(1.3), set({ z: 1, active: true }));
    };
    // The finger may slide off the outlet: only its lift ends the hold.
    this.touch(outlet, untilSpraying, () => bulge.runIfIdle(scaleTo(1.2, HOLD_SECONDS), spray));
    for (const on of ['lift', 'taken'] as const)
      this.touch(outlet, { ...untilSpraying, on }, () => {
        bulge.stopRuns();
        bulge.scale = 0;
      });
  }
}
