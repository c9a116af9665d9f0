import {
  area,
  eased,
  hopTo,
  levelScene,
  meet,
  type Node,
  picture,
  SornLevel,
  scaleTo,
  together,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('怎样把小鸟救出来？', {
  room: picture('room', { y: -40 }),
  table: picture('table', { y: -245 }),
  cageBack: picture('cageBack', { y: 30 }),
  bird: picture(
    { sad: 'bird', scared: 'birdScared', hopeful: 'birdHopeful', free: 'birdFree' },
    { y: -160, anchorY: 0, life: 'breathe' },
  ),
  cage: picture({ straight: 'cage', bending: 'cageBending', bent: 'cageBent' }, { y: 30, springy: false }),
  aroundCage: area({ y: 10, width: 510, height: 520 }),
  confetti: picture('confetti', { y: 10, active: false }),
  remark: picture(
    {
      stuck: 'stuck',
      sturdy: 'sturdy',
      screwless: 'screwless',
      dud: 'dud',
      almost: 'almost',
      wider: 'wider',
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
/** The growth of the distance between two fingers that bends the bars a little, and wide enough for the bird. */
const SPREAD = { little: 1.15, enough: 1.5 };
/** How far one finger pulls sideways to bend a bar, in units. */
const PULL = 40;

/**
 * "How do you rescue the bird?" No tool breaks the cage, but the bars have gaps. Pinch the bird small with two fingers,
 * or spread the bars: with two fingers, or with one, first to one side and then to the other. It has held its breath
 * for that, and lets it go outside.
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
    const slipOut = () => {
      bird.picture = 'free';
      bird.z = 1;
      bird.run(
        together(scaleTo(Math.min(bird.scale, SLIM), 0.3), hopTo({ x: 122, y: 55 }, 0.6, { height: 60, hops: 2 })),
        wait(0.2),
        eased(scaleTo(0.95, 0.25), 'backOut'),
        () => {
          remark.picture = 'phew';
        },
      );
      remark.picture = 'free';
      remark.position = { x: 95, y: 320 };
    };

    const breakOut = (how: 'straight' | 'bent') => {
      this.right(bird, 2.2);
      cage.picture = how;
      slipOut();
    };

    let spread = 1;
    /** The sides to which one finger has bent the bars: -1 for left, 1 for right. */
    const bentTo = new Set<number>();
    this.pinch(bird, {
      where: aroundCage,
      min: SMALLEST,
      max: 1,
      scaled: (scale, touch) => {
        spread = scale < 1 ? 1 : Math.max(1, spread * touch.spread);
        if (scale <= SLIM || spread >= SPREAD.enough) {
          breakOut(spread > 1 ? 'bent' : 'straight');
          return;
        }
        const bending = spread >= SPREAD.little || bentTo.size > 0;
        cage.picture = bending ? 'bending' : 'straight';
        bird.picture = scale < 1 || bending ? 'hopeful' : 'sad';
        remark.picture = scale < 1 ? 'almost' : bending ? 'wider' : 'stuck';
      },
    });
    // Each touch bends the bars to one side only, so that shaking the cage doesn't open it.
    let mayBend = false;
    this.touch(aroundCage, { on: 'press', silent: true }, () => {
      mayBend = true;
    });
    this.touch(aroundCage, { on: 'move', silent: true }, ({ event, way }) => {
      if (event.fingers.length > 1) mayBend = false;
      if (!mayBend || Math.abs(way.x) < PULL) return;
      mayBend = false;
      bentTo.add(Math.sign(way.x));
      if (bentTo.size === 2) return breakOut('bent');
      cage.picture = 'bending';
      cage.runIfIdle(wobble(1, 1));
      bird.picture = 'hopeful';
      remark.picture = 'wider';
    });
    this.decoy(aroundCage, 'tap', () => batter(aroundCage));
    this.drag([bomb, hammer, wrench], { missed: (_touch, tool) => meet(tool, cage) && batter(tool) });
  }
}
