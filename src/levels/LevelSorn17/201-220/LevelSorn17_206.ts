import { levelScene, moveBy, picture, pointsAt, SornLevel } from '#kit';

const scene = levelScene('百米赛跑总有人抢跑，你是裁判该怎么办？', {
  track: picture('playground', { y: -40 }),
  rabbit: picture({ ready: 'rabbit', waiting: 'rabbitWaiting' }, { x: -180, y: 36, life: 'breathe' }),
  tortoise: picture('tortoise', { x: -166, y: -335, life: 'breathe' }),
  fox: picture({ ready: 'fox', waiting: 'foxWaiting', running: 'foxRunning' }, { x: -122, y: -84, life: 'breathe' }),
  referee: picture(
    { worried: 'judge', angry: 'refereeAngry', smug: 'refereeSmug' },
    { x: 142, y: -233, springy: false },
  ),
  arm: picture(
    { lowered: 'hand', lit: 'handLit' },
    { x: 96, y: -232, anchorX: 0.85, anchorY: 0.111, rotation: 250, springy: false },
  ),
  promise: picture('promise', { x: -70, y: 175, active: false }),
});

/** The rotation of the arm, in degrees, at which the runners see the red light. */
const ON_TARGET = 340;
/** The degrees by which the arm may be off. */
const TOLERANCE = 10;

/**
 * "Somebody always jumps the start of the 100 metres. You are the referee: what do you do?" Raise the traffic light
 * from the ground to the runners, and let go. At a red light everybody waits.
 */
export class LevelSorn17_206 extends SornLevel.on(scene) {
  openTouch() {
    const { track, rabbit, fox, arm, referee, promise } = this;
    const aimed = () => pointsAt(arm, ON_TARGET, TOLERANCE);
    const showLight = () => {
      arm.picture = 'lit';
      for (const runner of [rabbit, fox]) runner.picture = aimed() ? 'waiting' : 'ready';
    };
    const jumpTheStart = () => {
      if (fox.busy) return;
      this.react(fox, 'running', 0.9);
      fox.run(moveBy({ x: 70 }, 0.3), moveBy({ x: -70 }, 0.6));
      this.react(referee, 'angry', 0.9);
    };

    this.decoy(track, jumpTheStart);
    this.turn(arm, { turned: showLight });
    this.touch(arm, 'lift', () => {
      arm.picture = 'lowered';
      if (!aimed()) return jumpTheStart();
      arm.picture = 'lit';
      this.right(arm);
      fox.stopRuns();
      this.sendHome(fox);
      fox.picture = 'waiting';
      referee.picture = 'smug';
      promise.active = true;
    });
    this.touch(arm, 'taken', () => {
      arm.picture = 'lowered';
    });
  }
}
