import {
  forever,
  hide,
  hopBy,
  hopTo,
  inTurn,
  KaLevel,
  levelScene,
  type Motion,
  meet,
  moveTo,
  on,
  picture,
  place,
  pulse,
  scaleTo,
  show,
  squash,
  times,
  together,
  turnBy,
  upsideDown,
  wait,
  wobble,
} from '#kit';

/** The pace from which the time of a crossing is worked out, in units a second. */
const PACE = 300;
/** The shark can be turned over only while it is nearer than this to the middle of the screen, in units. */
const MIDDLE = 20;
/** The pull to either side from which a tilted phone is answered, in g. */
const SIDEWAYS = 0.5;

/** Where the little fish lands on the upturned shark. */
const ON_HIS_BELLY = { x: -20, y: 155 };

const scene = levelScene('救救小鱼，让鲨鱼肚皮朝天！', {
  underwater: picture('underwater', { y: -40 }),
  bubbles: picture('bubbles', { x: -150, y: -130, life: 'float' }),
  tortoise: picture({ stuck: 'tortoise', glad: 'tortoiseGlad' }, { x: -110, y: -310, life: 'sway' }),
  crab: picture('crab', { x: 140, y: -340, life: 'breathe' }),
  shark: picture(
    { hunting: 'fish_2', tickled: 'sharkTickled', dizzy: 'fish_3', giggling: 'sharkGiggling' },
    { x: -140, y: 60, life: 'float' },
  ),
  fish: picture({ fleeing: 'fish_1', crying: 'fishCrying', teasing: 'fishTeasing' }, { x: 80, y: 45, life: 'float' }),
  stars: picture('star', { x: 50, y: 150, active: false, life: 'sway' }),
  groan: picture({ dizzy: 'groan', noTickling: 'noTickling' }, { x: 30, y: -90, active: false }),
});

/**
 * "Save the little fish: turn the shark belly up!" Hold the phone upside down until the shark passes the middle.
 * Whoever touches him only tickles him onto his side.
 */
export class LevelKa10_24 extends KaLevel.on(scene) {
  openTouch() {
    const { tortoise, crab, shark, fish, stars, groan } = this;
    const { width } = this.node;
    const outside = (width + shark.width) / 2;
    const crossing = inTurn(place({ x: -outside }), moveTo({ x: outside }, (width + shark.width / 2) / PACE));
    for (const swimmer of [shark, fish]) {
      swimmer.run(moveTo({ x: outside }, (width / 2 - swimmer.x) / PACE), forever(crossing));
    }

    const roll = () => {
      this.react(shark, 'tickled');
      shark.run(turnBy(60, 0.3), turnBy(-60, 0.4));
    };
    this.decoy(shark, roll);
    this.decoy(fish, () => this.react(fish, 'crying'));
    this.touch(tortoise, () => tortoise.runIfIdle(wobble()));
    // The crab's nippers only tickle the shark.
    this.drag(crab, {
      miss: 'home',
      tap: () => crab.runIfIdle(wobble()),
      moved: () => shark.picture === 'hunting' && meet(crab, shark) && roll(),
    });
    const turnOver = () => {
      this.right(shark, 2.4);
      shark.stopRuns();
      fish.stopRuns();
      shark.rotation = 0;
      fish.life = undefined;
      // A belly that lies so handy wants to be jumped on.
      shark.run('dizzy', together(scaleTo({ y: -1 }, 0.4), moveTo({ x: 0 }, 0.4)), wait(0.2), 'giggling');
      fish.run(
        'teasing',
        hopTo(ON_HIS_BELLY, 0.6, { height: 60 }),
        times(6, inTurn(hopBy({}, 0.4, { height: 45 }), on(shark, squash()))),
      );
      stars.run(show(), wait(0.6), hide());
      groan.run(show(), wait(0.6), 'noTickling', pulse());
      tortoise.run('glad', scaleTo({ y: -1 }, 0.4));
    };
    this.tilt(upsideDown, { when: () => Math.abs(shark.x) < MIDDLE }, turnOver);
  }

  /** Turned only sideways, the sea tickles the shark, and rocks the tortoise. */
  override onAccelerometerChange(reading: Motion) {
    super.onAccelerometerChange(reading);
    if (this.gameOver || Math.abs(reading.x) < SIDEWAYS) return;
    this.react(this.shark, 'tickled');
    this.tortoise.runIfIdle(wobble());
  }
}
