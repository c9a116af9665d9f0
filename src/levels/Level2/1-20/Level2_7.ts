import {
  eased,
  FirstLevel,
  fingersOn,
  hopTo,
  isTap,
  levelScene,
  moveTo,
  picture,
  place,
  set,
  squash,
  together,
  turnBy,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('猴子被压在五指山下，快救它出来', {
  desert: picture('desert', { y: -40 }),
  body: picture('body', { x: 50, y: -164 }),
  tail: picture('tail', { x: 165, y: -195, life: 'sway', anchorY: 1 }),
  mountain: picture(
    { smug: 'mountain', startled: 'mountainStartled', squashed: 'mountainSquashed' },
    { x: 10, y: -20, springy: false },
  ),
  monkey: picture(
    { stuck: 'head', straining: 'headStraining', free: 'monkeyFree', enthroned: 'monkeyEnthroned' },
    { x: -35, y: -200, life: 'breathe' },
  ),
  remark: picture({ none: null, mocking: 'mocking', shaken: 'shaken', myTurn: 'myTurn' }, { x: 10, y: 215 }),
});

/** The mountain is lifted off once it is let go beyond one of these. */
const LIFTED_OFF = { left: -218, right: 238, up: 173 };

/** "The monkey lies under Five Finger Mountain. Free it." Lift the mountain with two fingers: one is too weak. */
export class Level2_7 extends FirstLevel.on(scene) {
  openTouch() {
    const { body, tail, mountain, monkey, remark } = this;
    const home = mountain.position;
    /** Where the fingers have the mountain by now. */
    let pulledTo = home;
    const setFree = () => {
      this.win(2.4);
      body.active = false;
      tail.active = false;
      // The mountain comes down again, and now it is the monkey who sits on top.
      mountain.run(
        'startled',
        together(eased(moveTo({ x: 0, y: 700 }, 0.6), 'out'), turnBy(360, 0.6)),
        eased(moveTo({ x: 0, y: -225 }, 0.5), 'in'),
        'squashed',
        squash(0.1),
      );
      monkey.run(
        'free',
        set({ z: 1 }),
        together(hopTo({ x: 0, y: -140 }, 0.6, { height: 120 }), turnBy(360, 0.6)),
        hopTo({ x: 0, y: 75 }, 0.6, { height: 200 }),
        'enthroned',
      );
      remark.run('none', wait(1.2), 'myTurn', place({ x: 0, y: 290 }));
    };

    this.touch(this.node, 'move', ({ step }) => {
      const fingers = fingersOn(this.node);
      this.react(monkey, 'straining', 1);
      if (fingers === 1) return this.react(remark, 'mocking');
      this.react(mountain, 'startled', 0.5);
      // Each finger reports its own step, so together they carry the mountain as far as one of them goes.
      pulledTo = { x: pulledTo.x + step.x / fingers, y: Math.max(home.y, pulledTo.y + step.y / fingers) };
      mountain.position = pulledTo;
    });
    this.node.on(['end', 'cancel'], (event) => {
      if (this.gameOver || fingersOn(this.node) > 1) return;
      const { x, y } = pulledTo;
      pulledTo = home;
      if (x <= LIFTED_OFF.left || x >= LIFTED_OFF.right || y >= LIFTED_OFF.up) {
        setFree();
        return;
      }
      if (x !== home.x || y !== home.y) {
        mountain.position = home;
        mountain.run(squash(0.05));
        this.react(remark, 'shaken');
      } else if (isTap(event) && !event.taken) {
        this.wrong(event);
        const touch = this.touchOf(event);
        if (touch.over(mountain) && !touch.over(monkey)) {
          mountain.runIfIdle(wobble(1, 2));
          this.react(remark, 'mocking');
        } else this.react(monkey, 'straining', 1);
      }
    });
  }
}
