import { levelScene, moveBy, picture, pointsAt, SornLevel } from '#kit';

const scene = levelScene('百米赛跑总有人抢跑，你是裁判该怎么办？', {
  track: picture('playground', { y: -40 }),
  rabbit: picture({ ready: 'rabbit', posing: 'rabbitPosing' }, { x: -180, y: 36, life: 'breathe' }),
  tortoise: picture('tortoise', { x: -160, y: -335, life: 'breathe' }),
  fox: picture({ ready: 'fox', posing: 'foxPosing', running: 'foxRunning' }, { x: -122, y: -84, life: 'breathe' }),
  referee: picture(
    { worried: 'judge', angry: 'refereeAngry', smug: 'refereeSmug' },
    { x: 142, y: -233, springy: false },
  ),
  arm: picture(
    'hand',
    { x: 96, y: -232, anchorX: 0.85, anchorY: 0.12, rotation: 250, springy: false },
    { shine: picture('jet', { x: -152, y: 216, active: false }) },
  ),
  promise: picture('promise', { x: -70, y: 175, active: false }),
});

/** The rotation of the arm, in degrees, at which the camera points at the runners. */
const ON_TARGET = 340;
/** The degrees by which the arm may be off. */
const TOLERANCE = 10;

/**
 * "Somebody always jumps the start of the 100 metres. You are the referee: what do you do?" Turn the camera from the
 * ground to the runners, and let go. Whoever is photographed holds still.
 */
export class LevelSorn17_206 extends SornLevel.on(scene) {
  openTouch() {
    const { track, rabbit, fox, arm, shine, referee, promise } = this;
    const aimed = () => pointsAt(arm, ON_TARGET, TOLERANCE);
    const watchCamera = () => {
      shine.active = true;
      for (const runner of [rabbit, fox]) runner.picture = aimed() ? 'posing' : 'ready';
    };
    const jumpTheStart = () => {
      if (fox.busy) return;
      this.react(fox, 'running', 0.9);
      fox.run(moveBy({ x: 70 }, 0.3), moveBy({ x: -70 }, 0.6));
      this.react(referee, 'angry', 0.9);
    };

    this.decoy(track, jumpTheStart);
    this.turn(arm, { turned: watchCamera });
    this.touch(arm, 'lift', () => {
      shine.active = false;
      if (!aimed()) return jumpTheStart();
      this.right(arm);
      fox.stopRuns();
      this.sendHome(fox);
      fox.picture = 'posing';
      referee.picture = 'smug';
      promise.active = true;
    });
    this.touch(arm, 'taken', () => {
      shine.active = false;
    });
  }
}
