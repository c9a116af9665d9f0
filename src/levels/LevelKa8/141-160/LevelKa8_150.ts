import {
  area,
  KaLevel,
  leaning,
  lengthOf,
  levelScene,
  moveBy,
  moveTo,
  type Node,
  picture,
  scaleTo,
  together,
  turnBy,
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
        { scared: 'pig_1', wailing: 'pigWailing', inLove: 'pigInLove', left: 'pigLeft' },
        { x: -122, y: 10, anchorY: 0, life: 'shiver' },
      ),
      toyPig: picture(
        { limp: 'pig_2', full: 'toyPigFull', leaking: 'toyPigLeaking' },
        { x: 120, y: 10, anchorY: 0, life: 'breathe' },
      ),
    },
  ),
  waves: picture('waves', { y: -295, life: 'float' }),
  remark: picture({ none: null, refusal: 'refusal', praise: 'praise', leak: 'leak' }, { x: -70, y: 115 }),
  onlyAir: picture('onlyAir', { x: 125, y: 20, active: false }),
  fingerRoom: area({ y: -80, width: 510, height: 620 }),
});

/** The scale at which the toy pig balances the raft, and how much of it one stroke or tap blows up. */
const FULL_SCALE = 1.5;
const STROKE = 0.125;
/** A finger that lifts less than this many units from where it came down has tapped, unless it has pumped. */
const TAP_WAY = 1;

/**
 * "One large, one small: how does the raft come level?" Make the blow-up pig as large as the real one: spread it with
 * two fingers, pump up and down at its valve, or tap it. Hugged, it flies off.
 */
export class LevelKa8_150 extends KaLevel.on(scene) {
  openTouch() {
    const { sea, raft, bigPig, toyPig, remark, onlyAir, fingerRoom } = this;
    const rock = () => {
      this.react(bigPig, 'wailing');
      this.react(remark, 'refusal');
      raft.runIfIdle(wobble(2, 3));
    };
    const showIfFull = () => {
      if (toyPig.scale === FULL_SCALE) toyPig.picture = 'full';
    };
    const blowUp = () => {
      toyPig.scale = Math.min(FULL_SCALE, toyPig.scale + STROKE);
      showIfFull();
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
      when: (touch) => touch.spread >= 1,
      scaled: showIfFull,
    });

    let grabbed: Node | undefined;
    let direction = 0;
    this.touch(fingerRoom, 'press', (touch) => {
      grabbed = [toyPig, bigPig].find((pig) => touch.over(pig));
      direction = 0;
    });
    this.touch(fingerRoom, 'move', ({ event, step }) => {
      if (event.fingers.length > 1) return;
      if (grabbed === bigPig && !raft.busy) rock();
      if (grabbed === toyPig && Math.abs(step.x) > Math.abs(step.y)) {
        this.showBriefly(onlyAir);
        return;
      }
      const turned = Math.sign(step.y);
      if (grabbed !== toyPig || turned === 0 || turned === direction) return;
      direction = turned;
      blowUp();
    });
    this.touch(fingerRoom, 'lift', (touch) => {
      if (lengthOf(touch.way) < TAP_WAY && direction === 0) {
        if (grabbed === toyPig) blowUp();
        else {
          this.wrong(touch);
          rock();
        }
      }
      if (toyPig.scale < FULL_SCALE) {
        toyPig.runIfIdle(wobble(1, 5));
        return;
      }
      this.right(touch, 3);
      raft.stopRuns();
      raft.run(turnTo(0, 0.5));
      bigPig.picture = 'inLove';
      bigPig.life = 'breathe';
      remark.picture = 'praise';
      // The embrace is too much for the valve.
      bigPig.run(wait(0.7), moveBy({ x: 50 }, 0.2), wait(0.5), () => {
        toyPig.stopRuns();
        toyPig.picture = 'leaking';
        toyPig.run(together(moveTo({ x: 105, y: 265 }, 0.7), turnBy(380, 0.7), scaleTo(1.15, 0.7)));
        raft.run(turnTo(-12, 0.4));
        bigPig.picture = 'left';
        remark.picture = 'leak';
        remark.position = { x: -105, y: 128 };
      });
    });
  }
}
