import {
  area,
  bob,
  hopBy,
  KaLevel,
  levelScene,
  type Motion,
  moveTo,
  picture,
  show,
  upsideDown,
  wait,
  wobble,
} from '#kit';

/** The pull to either side from which a tilted phone is answered, in g. */
const SIDEWAYS = 0.5;

const scene = levelScene('帮小熊拿到气球', {
  beach: picture('beach', { y: -40 }),
  fish: picture('fish', { x: -165, y: -75, active: false }),
  protest: picture('protest', { x: -125, y: 312, active: false }),
  crate: picture({ silent: 'crate', right: 'crateRight' }, { x: -40, y: -342 }),
  balloon: picture(
    { smug: 'balloon', teasing: 'balloonTeasing', caught: 'balloonCaught' },
    { x: 92, y: 222, life: 'float' },
  ),
  bear: picture(
    { reaching: 'role', jumping: 'bearJumping', flying: 'bearFlying' },
    { x: -40, y: -155, life: 'breathe' },
    // Beside its feet the crate is seen.
    { figure: [area({ y: 12, width: 182, height: 270 }), area({ y: -135, width: 90, height: 24 })] },
  ),
});

/** Where the bear ends, just below the balloon. */
const AT_BALLOON = { x: -10, y: 70 };
/** Where the crate lands, below the bear. */
const UNDER_BEAR = { x: -10, y: -168 };
/** How high the fish drops out of the sea. */
const DROPPED = { y: 215 };

/**
 * "Get the bear its balloon." Turn the phone upside down, and the bear drops to where the balloon is. The crate
 * follows: it always said which way is up. And so does a fish out of the sea.
 */
export class LevelKa5_150 extends KaLevel.on(scene) {
  openTouch() {
    const { balloon, bear, figure, crate, fish, protest } = this;
    this.touch(crate, () => crate.runIfIdle(wobble()));
    this.decoy(balloon, () => {
      this.react(balloon, 'teasing');
      balloon.runIfIdle(bob(1, 30));
    });
    this.decoy(figure, () => {
      this.react(bear, 'jumping', 0.6);
      bear.runIfIdle(hopBy({}, 0.6, { height: 90 }));
    });
    this.tilt(upsideDown, { silent: true }, () => {
      this.win(3);
      bear.stopRuns();
      bear.run('flying', moveTo(AT_BALLOON, 1));
      balloon.run(wait(1), 'caught', () => this.showTick(balloon));
      crate.run(wait(0.7), moveTo(UNDER_BEAR, 0.5), 'right', bob());
      fish.run(wait(1.2), show(), moveTo(DROPPED, 0.5), bob());
      protest.run(wait(1.8), show());
    });
  }

  /** Turned only sideways, the bear totters on its crate, and the balloon mocks it. */
  override onAccelerometerChange(reading: Motion) {
    super.onAccelerometerChange(reading);
    if (this.gameOver || Math.abs(reading.x) < SIDEWAYS) return;
    this.react(this.balloon, 'teasing');
    for (const thing of [this.bear, this.crate]) thing.runIfIdle(wobble(2, 6));
  }
}
