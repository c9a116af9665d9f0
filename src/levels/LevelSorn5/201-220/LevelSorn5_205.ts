import {
  area,
  bob,
  fadeTo,
  hopBy,
  hopTo,
  levelScene,
  mask,
  moveTo,
  picture,
  place,
  stir,
  WriteLevel,
  wait,
  wobble,
  wobbleAtTouch,
} from '#kit';

const scene = levelScene('怎么才能拿到对岸的金币？', {
  // Whoever falls into the gorge is gone at the card's lower edge.
  card: mask(
    { y: -40, width: 1000, height: 820 },
    {
      gorge: picture('ground'),
      ground: [-292, 292].map((x) => area({ x, y: -285, width: 414, height: 250 })),
      ghost: picture('ghost', { x: 200, y: 75, opacity: 0, life: 'float' }),
      box: picture({ shut: 'box1', open: 'box2' }, { x: 205, y: -105 }),
      coin: picture('coin', { x: 125, y: -60, life: 'float' }),
      splash: picture('splash', { x: -20, y: -350, active: false }),
      man: picture(
        {
          waiting: 'man1',
          falling: 'man2',
          afraid: 'manAfraid',
          reaching: 'manReaches',
          run1: 'manRuns1',
          run2: 'manRuns2',
          run3: 'manRuns3',
          run4: 'manRuns4',
          glad: 'manGlad',
        },
        { x: -135, y: -10, life: 'breathe' },
      ),
      globe: picture('globe', { x: -205, y: -62 }),
      followed: picture('followed', { x: 145, y: 205, active: false }),
      follower: picture('follower', { x: 600, y: 20 }),
      tooFar: picture('tooFar', { x: -70, y: 195, active: false }),
    },
  ),
});

/** Units per second. */
const RUNNING_SPEED = 350;
/** Seconds from the swipe to the result: enough for the way round the widest screen. */
const RUN_SECONDS = 3.5;

/**
 * "How does he get the coin on the other side?" Swipe him to the left, away from it: he runs round the world and comes
 * back from the right, with a penguin behind him. Jumping ends in the river.
 */
export class LevelSorn5_205 extends WriteLevel.on(scene) {
  openTouch() {
    const { follower, followed, ground, globe, ghost, box, coin, splash, man, tooFar } = this;
    const home = man.position;
    let falling = false;

    const runRoundTheWorld = () => {
      const beyondEdge = (this.node.width + man.width) / 2;
      const runTo = (x: number, from: number) => moveTo({ x }, (from - x) / RUNNING_SPEED);
      man.scaleX = -1;
      man.flip(['run1', 'run2', 'run3', 'run4'], { fps: 12, times: Infinity });
      man.run(
        runTo(-beyondEdge, home.x),
        place({ x: beyondEdge }),
        runTo(coin.x, beyondEdge),
        () => {
          man.picture = 'glad';
          this.showTick({ x: 0, y: 0 });
          coin.run(fadeTo(0, 0.3));
          // Somebody has run along since the South Pole.
          follower.x = beyondEdge;
          follower.run(wait(0.4), hopTo({ x: 203, y: 6 }, 0.6, { height: 90 }), () => {
            followed.active = true;
          });
        },
        bob(2),
      );
      this.win(RUN_SECONDS);
    };
    const fall = () => {
      falling = true;
      man.picture = 'falling';
      this.after(1.05, () => this.showBriefly(splash, 0.5));
      man.run(hopBy({ x: 150, y: -500 }, 1.3, { height: 350 }), wait(0.4), () => {
        man.picture = 'waiting';
        man.position = home;
        falling = false;
      });
    };

    wobbleAtTouch(globe);
    for (const bank of ground) this.clickError({ elementNode: bank });
    this.clickTarget({
      elementNode: coin,
      endType: 'none',
      startCallback: () => {
        if (falling) return;
        this.react(man, 'reaching');
        this.showBriefly(tooFar);
      },
    });
    this.tapMoreTarget({
      elementNode: box,
      progressCallback: () => box.runIfIdle(wobble(1)),
      endCallback: () => {
        box.picture = 'open';
        ghost.run(fadeTo(255, 0.5));
      },
    });
    this.slideTarget({
      elementNode: man,
      direction: 'leftX',
      endCallback: () => {
        if (!falling) runRoundTheWorld();
      },
      missCallback: () => {
        if (!falling) this.react(man, 'afraid');
      },
    });
    this.clickCallBack({
      elementNode: man,
      stopPropagation: true,
      endCallback: () => {
        if (!falling) fall();
      },
    });
    stir(man);
  }
}
