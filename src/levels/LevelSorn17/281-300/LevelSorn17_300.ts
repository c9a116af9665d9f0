import {
  eased,
  hopTo,
  layer,
  levelScene,
  meet,
  type Node,
  picture,
  place,
  SornLevel,
  scaleTo,
  set,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('怎样把小鸟救出来？', {
  room: picture('room', { y: -40 }),
  table: picture('table', { y: -245 }),
  // With room for two fingers beside the cage.
  aroundCage: layer(
    {
      cageBack: picture('cageBack', { y: 30, springy: false }),
      bird: picture(
        { sad: 'bird', scared: 'birdScared', hopeful: 'birdHopeful', free: 'birdFree' },
        { y: -160, anchorY: 0, life: 'breathe' },
      ),
      cage: picture('cage', { y: 30, springy: false, emptyCorners: { upper: [140, 130] } }),
    },
    { width: 510, height: 560 },
  ),
  confetti: picture('confetti', { y: 10, active: false }),
  remark: picture(
    {
      stuck: 'stuck',
      plump: 'plump',
      sturdy: 'sturdy',
      screwless: 'screwless',
      dud: 'dud',
      almost: 'almost',
      free: 'free',
      phew: 'phew',
    },
    { y: 165 },
  ),
  bomb: picture('bomb', { x: -160, y: -370 }),
  hammer: picture('hammer', { y: -372 }),
  wrench: picture('wrench', { x: 160, y: -372 }),
});

const SMALLEST = 0.3;
/** At this scale or less the bird fits between the bars. */
const SLIM = 0.47;

/**
 * "How do you rescue the bird?" No tool breaks the cage, but the bars have gaps. Pinch the bird small with two fingers:
 * it holds its breath for that, and lets it go outside.
 */
export class LevelSorn17_300 extends SornLevel.on(scene) {
  openTouch() {
    const { bird, cage, aroundCage, confetti, remark, bomb, hammer, wrench } = this;
    const batter = (tool: Node) => {
      this.react(bird, 'scared');
      this.react(remark, tool === bomb ? 'dud' : tool === wrench ? 'screwless' : 'sturdy');
      if (tool === bomb) this.showBriefly(confetti);
      else cage.runIfIdle(wobble(2, 1));
    };

    this.pinch(bird, {
      where: aroundCage,
      min: SMALLEST,
      max: 1,
      scaled: (scale) => {
        bird.picture = scale < 1 ? 'hopeful' : 'sad';
        remark.picture = scale < 1 ? 'almost' : 'stuck';
        if (scale === 1) this.react(remark, 'plump');
        if (scale > SLIM) return;
        this.right(bird, 2.2);
        const slipOut = hopTo({ x: 122, y: 55 }, 0.6, { height: 60, hops: 2 });
        bird.run('free', set({ z: 1 }), slipOut, wait(0.2), eased(scaleTo(0.95, 0.25), 'backOut'));
        remark.run('free', place({ x: 95, y: 320 }), wait(1.05), 'phew');
      },
    });
    this.decoy(cage, { pass: true }, () => bird.scale === 1 && remark.picture !== 'plump' && batter(cage));
    this.drag([bomb, hammer, wrench], { missed: (_touch, tool) => meet(tool, cage) && batter(tool) });
  }
}
