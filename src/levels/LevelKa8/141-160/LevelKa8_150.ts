import {
  area,
  fingersOn,
  isTap,
  KaLevel,
  leaning,
  levelScene,
  moveBy,
  picture,
  place,
  set,
  show,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('一头大一头小，怎样让木筏平衡？', {
  sea: picture('bg', { y: -40 }),
  raft: picture(
    'boat',
    { y: -205, rotation: -12 },
    {
      bigPig: picture(
        { scared: 'pig_1', wailing: 'pigWailing', inLove: 'pigInLove' },
        { x: -122, y: 10, anchorY: 0, life: 'shiver' },
      ),
      toyPig: picture(
        { limp: 'pig_2', full: 'toyPigFull', squeezed: 'toyPigSqueezed' },
        { x: 120, y: 10, anchorY: 0, life: 'breathe' },
      ),
    },
  ),
  waves: picture('waves', { y: -295, life: 'float' }),
  remark: picture({ none: null, refusal: 'refusal', praise: 'praise', leak: 'leak' }, { x: -70, y: 115 }),
  puff: picture('puff', { x: 100, y: 95, active: false, life: 'float' }),
  notFatter: picture('notFatter', { x: 125, y: 80, active: false }),
  // The toy pig, with some room for two fingers.
  fingerRoom: area({ x: 110, y: -60, width: 270, height: 280 }),
});

/** The scale at which the toy pig balances the raft. */
const FULL_SCALE = 1.5;
/** How far each pig slides to the middle, in units. */
const HUG = 22;

/**
 * "One large, one small: how does the raft come level?" Spread the blow-up pig with two fingers, until it is as large
 * as the real one. The two meet in the middle, so the raft stays level.
 */
export class LevelKa8_150 extends KaLevel.on(scene) {
  openTouch() {
    const { sea, raft, bigPig, toyPig, remark, notFatter, puff, fingerRoom } = this;
    const rock = () => {
      this.react(bigPig, 'wailing');
      this.react(remark, 'refusal');
      raft.runIfIdle(wobble(2, 3));
    };
    this.decoy(sea, rock);
    // A tilted phone only rocks the raft.
    const awaitTilt = () => {
      for (const side of ['left', 'right'] as const) {
        this.tilt(leaning(side), { silent: true, when: () => !raft.busy }, () => {
          rock();
          awaitTilt();
        });
      }
    };
    awaitTilt();
    this.pinch(toyPig, {
      where: fingerRoom,
      min: 1,
      max: FULL_SCALE,
      when: (touch) => touch.spread >= 1 && fingersOn(fingerRoom) > 1,
      scaled: (scale) => {
        if (scale === FULL_SCALE) toyPig.picture = 'full';
      },
    });
    this.touch(fingerRoom, 'move', (touch) => {
      if (touch.event.fingers.length === 1) this.showBriefly(notFatter);
    });
    this.touch(fingerRoom, 'lift', (touch) => {
      if (toyPig.scale < FULL_SCALE) {
        toyPig.runIfIdle(wobble(1, 5));
        if (!isTap(touch.event)) return;
        this.wrong(touch);
        this.showBriefly(notFatter);
        return;
      }
      this.right(touch, 3);
      raft.stopRuns();
      raft.run(turnTo(0, 0.5));
      bigPig.run('inLove', set({ life: 'breathe' }), wait(0.9), moveBy({ x: HUG }, 0.2));
      // The embrace is a little too much for the valve.
      toyPig.run(wait(0.9), moveBy({ x: -HUG }, 0.2), wait(0.3), 'squeezed');
      puff.run(wait(1.4), show());
      remark.run('praise', wait(1.4), 'leak', place({ x: 25, y: 185 }));
    });
  }
}
