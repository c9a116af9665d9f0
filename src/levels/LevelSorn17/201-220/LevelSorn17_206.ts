import { area, held, hopBy, levelScene, moveBy, picture, pointsAt, SornLevel, set, show, wait, wobble } from '#kit';

/** The referee, without the track beside his cap and his legs. */
const REFEREE = [
  [-96, 90],
  [-96, 145],
  [-72, 170],
  [-28, 195],
  [32, 195],
  [54, 170],
  [64, 134],
  [92, 124],
  [92, 92],
  [40, 40],
  [64, 15],
  [64, -69],
  [40, -72],
  [40, -195],
  [-66, -195],
  [-60, -90],
  [-84, -80],
  [-84, 5],
  [-50, 36],
] as const;

/** The arm and its traffic light, without the track beside them. */
const ARM = [
  [-105, 209],
  [-26, 200],
  [-40, 85],
  [37, 11],
  [18, -17],
  [-14, -18],
  [-112, 60],
  [-121, 85],
] as const;

const scene = levelScene('百米赛跑总有人抢跑，裁判该怎么办？', {
  track: picture('playground', { y: -40 }),
  startLine: picture('startLine', { x: -105, y: -231 }),
  rabbit: picture(
    { ready: 'rabbit', waiting: 'rabbitWaiting', running: 'rabbitRunning' },
    { x: -195, y: 4, life: 'breathe' },
  ),
  tortoise: picture(
    { asleep: 'tortoise', sneaking: 'tortoiseSneaking', frozen: 'tortoiseFrozen' },
    { x: -166, y: -335, life: 'breathe' },
  ),
  fox: picture({ ready: 'fox', waiting: 'foxWaiting', running: 'foxRunning' }, { x: -122, y: -70, life: 'breathe' }),
  referee: picture(
    {
      worried: 'judge',
      angry: 'refereeAngry',
      pondering: 'refereePondering',
      smug: 'refereeSmug',
      blowing: 'refereeBlowing',
    },
    { x: 142, y: -233, springy: false, outline: REFEREE, exact: true },
  ),
  whistle: picture('whistle', { x: 150, y: -262, springy: false }),
  arm: picture(
    { lowered: 'hand', lit: 'handLit', yellow: 'handYellow', green: 'handGreen' },
    { x: 96, y: -232, anchorX: 0.85, anchorY: 0.111, rotation: 259, springy: false, outline: ARM, exact: true },
    {
      greenLamp: area({ x: -82, y: 101, width: 60, height: 60 }),
      yellowLamp: area({ x: -74, y: 141, width: 60, height: 22 }),
    },
  ),
  innocent: picture('innocent', { x: -95, y: -245, active: false }),
  onlyWalking: picture('onlyWalking', { x: 36, y: -328, active: false }),
  remark: picture(
    {
      none: null,
      unseen: 'unseen',
      almost: 'almost',
      getSet: 'getSet',
      go: 'go',
      whistled: 'whistled',
      promise: 'promise',
    },
    { x: -70, y: 175 },
  ),
});

/** The rotation of the arm, in degrees, at which the runners see the light, and the degrees it may be off. */
const ON_TARGET = { angle: 340, tolerance: 10 };
/** Here the light is still beside the fox, but below or above its face. */
const NEAR_TARGET = { angle: 340, tolerance: 25 };
/** The rotation of the arm, in degrees, at which the light shines on the tortoise, and the degrees it may be off. */
const ON_TORTOISE = { angle: 259, tolerance: 30 };
/** The tortoise's way to the finish, in front of the referee's feet. */
const TO_THE_FINISH = { x: 330, y: -34 };

/**
 * "Somebody always jumps the start of the 100 metres. What can the referee do?" Raise his traffic light from the ground
 * to the runners, and let go. His big whistle does the opposite: at a whistle runners run. At a red light everybody who
 * runs waits, and the tortoise, who only walks, wins the race. At the yellow one they get set, and at the green one
 * they are all off.
 */
export class LevelSorn17_206 extends SornLevel.on(scene) {
  openTouch() {
    const { track, startLine, rabbit, tortoise, fox, referee, whistle, arm, greenLamp, yellowLamp } = this;
    const { innocent, onlyWalking, remark } = this;
    const runners = [rabbit, fox];
    const aimedAt = ({ angle, tolerance }: typeof ON_TARGET) => pointsAt(arm, angle, tolerance);
    const jumpTheStart = (runner = fox, ahead = 70) => {
      if (runner.busy || held(runner)) return;
      this.react(runner, 'running', 0.9);
      runner.run(hopBy({ x: ahead }, 0.3, { height: 30 }), wait(0.2), moveBy({ x: -ahead }, 0.4));
      this.react(referee, 'angry', 0.9);
    };
    const sneakOff = () => {
      if (tortoise.busy) return;
      this.react(tortoise, 'sneaking', 1.6);
      tortoise.run(moveBy({ x: 40 }, 1), moveBy({ x: -40 }, 0.6));
      this.react(referee, 'angry', 1.6);
    };
    const dashOff = (words: typeof remark.picture) => {
      this.react(remark, words, 1.6);
      jumpTheStart(fox, 110);
      jumpTheStart(rabbit, 150);
      sneakOff();
    };

    this.decoy(track, () => jumpTheStart());
    this.decoy(tortoise, 'lift', sneakOff);
    this.drag(startLine, {
      axis: 'x',
      within: ({ x }) => Math.abs(x - startLine.startPos.x) <= 110,
      missed: () => jumpTheStart(fox, 70 + Math.max(0, startLine.x - startLine.startPos.x)),
    });
    // A touch costs while they run, too.
    this.decoy(runners, { on: 'lift', when: (runner) => runner.busy });
    this.drag(runners, {
      when: (runner) => !runner.busy,
      picked: (_touch, runner) => this.react(runner, 'running', 0.9),
      missed: () => this.react(referee, 'angry', 0.9),
    });
    this.touch(referee, { silent: true }, () => this.react(referee, 'pondering'));
    this.touch(whistle, { on: 'lift', silent: true }, () => {
      this.flash(whistle, { active: false }, 1.6);
      dashOff('whistled');
      this.react(referee, 'blowing', 1.6);
    });

    const stopAll = () => {
      this.right(arm, 3.5);
      arm.picture = 'lit';
      for (const runner of runners) {
        runner.stopRuns();
        this.sendHome(runner);
        runner.picture = 'waiting';
      }
      remark.run('promise', wait(1.2), 'none');
      referee.run('smug', wait(2.3), 'worried');
      tortoise.stopRuns();
      this.sendHome(tortoise);
      tortoise.run(wait(0.6), 'sneaking', set({ z: 1 }), moveBy(TO_THE_FINISH, 1.7));
      onlyWalking.run(wait(2.3), show());
    };
    this.touch(arm, { on: 'press', silent: true }, (touch) => {
      arm.picture = touch.over(greenLamp) ? 'green' : touch.over(yellowLamp) ? 'yellow' : 'lit';
    });
    this.turn(arm, {
      turned: () => {
        arm.picture = 'lit';
        for (const runner of runners) runner.picture = aimedAt(ON_TARGET) ? 'waiting' : 'ready';
      },
    });
    this.touch(arm, 'lift', () => {
      if (aimedAt(ON_TARGET)) return stopAll();
      const light = arm.picture;
      arm.picture = 'lowered';
      this.react(arm, light, 1.5);
      if (light === 'green') dashOff('go');
      else if (light === 'yellow') this.react(remark, 'getSet', 1.5);
      else if (aimedAt(ON_TORTOISE)) {
        this.react(tortoise, 'frozen', 1.5);
        tortoise.runIfIdle(wobble());
        this.showBriefly(innocent, 1.5);
      } else {
        jumpTheStart();
        this.react(remark, aimedAt(NEAR_TARGET) ? 'almost' : 'unseen', 1.5);
      }
    });
    this.touch(arm, 'taken', () => {
      arm.picture = 'lowered';
    });
  }
}
