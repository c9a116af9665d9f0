import {
  area,
  distance,
  hopBy,
  levelScene,
  moveBy,
  picture,
  pointsAt,
  SornLevel,
  type Touch,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('百米赛跑总有人抢跑，你是裁判该怎么办？', {
  track: picture('playground', { y: -40 }),
  startLine: picture('startLine', { x: -105, y: -231 }),
  rabbit: picture(
    { ready: 'rabbit', waiting: 'rabbitWaiting', running: 'rabbitRunning' },
    { x: -180, y: 36, life: 'breathe' },
  ),
  tortoise: picture(
    { asleep: 'tortoise', sneaking: 'tortoiseSneaking', frozen: 'tortoiseFrozen' },
    { x: -166, y: -335, life: 'breathe' },
  ),
  fox: picture({ ready: 'fox', waiting: 'foxWaiting', running: 'foxRunning' }, { x: -122, y: -84, life: 'breathe' }),
  referee: picture(
    {
      worried: 'judge',
      angry: 'refereeAngry',
      pondering: 'refereePondering',
      smug: 'refereeSmug',
      blowing: 'refereeBlowing',
    },
    { x: 142, y: -233, springy: false },
  ),
  whistle: picture('whistle', { x: 150, y: -262, springy: false }),
  arm: picture(
    { lowered: 'hand', lit: 'handLit', green: 'handGreen' },
    { x: 96, y: -232, anchorX: 0.85, anchorY: 0.111, rotation: 250, springy: false },
    {
      light: area({ x: -53, y: 150, width: 120, height: 120 }),
      redLamp: area({ x: -43, y: 178, width: 30, height: 30 }),
      greenLamp: area({ x: -68, y: 111, width: 30, height: 30 }),
    },
  ),
  innocent: picture({ caught: 'innocent', walking: 'onlyWalking' }, { x: -95, y: -245, active: false }),
  remark: picture(
    { none: null, unseen: 'unseen', go: 'go', whistled: 'whistled', promise: 'promise', weToo: 'weToo' },
    { x: -70, y: 175 },
  ),
});

/** The rotation of the arm, in degrees, at which the light is between the runners. */
const ON_TARGET = 340;
/** The rotation of the arm, in degrees, at which the light shines on the tortoise, and the degrees it may be off. */
const ON_TORTOISE = { angle: 250, tolerance: 30 };
/** How far the tortoise gets while the others wait, in units. */
const STROLL = 150;
/** The degrees by which the arm may be off: then one of the two still has the light before him. */
const TOLERANCE = 18;

/**
 * "Somebody always jumps the start of the 100 metres. You are the referee: what do you do?" Raise the traffic light
 * from the ground to the runners, and let go, or bring a runner to the light, or switch on its red lamp: then the
 * referee raises it himself. His big whistle does the opposite: at a whistle runners run. At a red light everybody who
 * runs waits. The tortoise only walks. At the green one they are all off.
 */
export class LevelSorn17_206 extends SornLevel.on(scene) {
  openTouch() {
    const { track, startLine, rabbit, tortoise, fox, referee, whistle, arm, innocent, remark } = this;
    const { light, redLamp, greenLamp } = this;
    const aimed = () => pointsAt(arm, ON_TARGET, TOLERANCE);
    const showLight = () => {
      arm.picture = 'lit';
      for (const runner of [rabbit, fox]) runner.picture = aimed() ? 'waiting' : 'ready';
    };
    const jumpTheStart = (runner = fox, ahead = 70) => {
      if (runner.busy) return;
      this.react(runner, 'running', 0.9);
      runner.run(hopBy({ x: ahead }, 0.3, { height: 30 }), wait(0.2), moveBy({ x: -ahead }, 0.4));
      this.react(referee, 'angry', 0.9);
    };
    const stopAll = () => {
      this.right(arm, 3.5);
      arm.picture = 'lit';
      innocent.active = false;
      for (const runner of [rabbit, fox]) {
        runner.stopRuns();
        this.sendHome(runner);
        runner.picture = 'waiting';
      }
      referee.picture = 'smug';
      remark.picture = 'promise';
      // The tortoise strolls past them all.
      tortoise.stopRuns();
      this.sendHome(tortoise);
      this.after(0.8, () => {
        remark.picture = 'none';
        referee.picture = 'pondering';
        tortoise.picture = 'sneaking';
        tortoise.run(moveBy({ x: STROLL }, 1.6));
        innocent.picture = 'walking';
        innocent.active = true;
      });
      // What is allowed to one is allowed to all.
      this.after(2.3, () => {
        innocent.active = false;
        remark.picture = 'weToo';
        referee.picture = 'worried';
        for (const runner of [rabbit, fox]) {
          runner.picture = 'ready';
          runner.run(moveBy({ x: 50 }, 0.9));
        }
      });
    };

    const raiseLight = () => {
      stopAll();
      arm.run(turnTo(ON_TARGET, 0.3));
    };

    this.decoy(track, () => jumpTheStart());
    this.drag(startLine, {
      axis: 'x',
      within: ({ x }) => Math.abs(x - startLine.startPos.x) <= 110,
      missed: () => jumpTheStart(fox, 70 + Math.max(0, startLine.x - startLine.startPos.x)),
    });
    const sneakOff = () => {
      if (tortoise.busy) return;
      this.react(tortoise, 'sneaking', 1.6);
      tortoise.run(moveBy({ x: 40 }, 1), moveBy({ x: -40 }, 0.6));
      this.react(referee, 'angry', 1.6);
    };
    this.decoy(tortoise, sneakOff);
    const ponder = () => {
      this.react(referee, 'pondering');
      this.react(arm, 'lit', 0.5);
    };
    this.touch(referee, { silent: true }, ponder);
    this.drag([rabbit, fox], {
      to: light,
      when: (runner) => !runner.busy,
      moved: (_touch, runner) => {
        runner.picture = 'running';
      },
      hit: raiseLight,
      tap: (touch, runner) => {
        this.wrong(touch, 'click');
        jumpTheStart(runner);
      },
      missed: (_touch, runner) => {
        runner.picture = 'ready';
        this.react(referee, 'angry', 0.9);
      },
    });

    let turned = false;
    const onGreen = (touch: Touch) =>
      touch.over(light) && distance(touch, greenLamp.placeIn(this.node)) < distance(touch, redLamp.placeIn(this.node));
    this.touch(arm, { on: 'press', silent: true }, (touch) => {
      arm.picture = onGreen(touch) ? 'green' : 'lit';
    });
    this.turn(arm, {
      turned: () => {
        turned = true;
        showLight();
      },
    });
    const catchTortoise = () => {
      this.react(arm, 'lit', 1.5);
      this.react(tortoise, 'frozen', 1.5);
      tortoise.runIfIdle(wobble());
      this.showBriefly(innocent, 1.5);
    };
    const dashOff = (words: typeof remark.picture) => {
      this.react(remark, words, 1.6);
      jumpTheStart(fox, 110);
      jumpTheStart(rabbit, 150);
      sneakOff();
    };
    const startAll = () => {
      this.react(arm, 'green', 1.6);
      dashOff('go');
    };
    const blow = () => {
      this.flash(whistle, { active: false }, 1.6);
      dashOff('whistled');
      this.react(referee, 'blowing', 1.6);
    };
    this.touch(whistle, { on: 'lift', silent: true }, blow);
    this.touch(arm, 'lift', (touch) => {
      arm.picture = 'lowered';
      if (aimed()) return stopAll();
      if (!turned) {
        if (onGreen(touch)) startAll();
        else if (touch.over(light)) raiseLight();
        else ponder();
      } else if (pointsAt(arm, ON_TORTOISE.angle, ON_TORTOISE.tolerance)) catchTortoise();
      else {
        jumpTheStart();
        this.react(remark, 'unseen', 1.5);
      }
      turned = false;
    });
    this.touch(arm, 'taken', () => {
      arm.picture = 'lowered';
      turned = false;
    });
  }
}
