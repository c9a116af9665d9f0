import {
  area,
  bob,
  forever,
  hopTo,
  inTurn,
  isTap,
  KaLevel,
  layer,
  levelScene,
  meet,
  middleOf,
  moveTo,
  type Node,
  type Point,
  picture,
  together,
  turnBy,
  turnTo,
  upsideDown,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('熊要冬眠，怎样让闹钟再也不响？', {
  forest: picture('forest', { y: -40 }),
  pillow: picture('pillow', { x: -100, y: -360 }),
  bear: picture(
    { awake: 'bearAwake', furious: 'bearFurious', relieved: 'bearRelieved', asleep: 'bearAsleep' },
    { y: -305, life: 'breathe' },
  ),
  ringing: picture('ringing', { x: -165, y: 120, life: 'shiver' }),
  loose: layer({
    clock: picture(
      { ringing: 'watch_4', sleepless: 'watchSleepless' },
      { x: 60, y: 76 },
      {
        dial: area({ width: 170, height: 170 }),
        din: picture('watch_3', { y: 195, life: 'flicker' }),
        // Between the bells, where everybody hits an alarm clock in the morning.
        crown: area({ y: 135, width: 90, height: 80 }),
        leftBell: picture('watch_1', { x: -78, y: 116, rotation: -34 }),
        rightBell: picture('watch_2', { x: 78, y: 116, rotation: 34 }),
      },
    ),
  }),
  grumble: picture(
    {
      none: null,
      stillRinging: 'grumble',
      headRings: 'headRings',
      stillHeard: 'stillHeard',
      headSticksOut: 'headSticksOut',
      warmHead: 'warmHead',
      snoozed: 'snoozed',
      soundReturns: 'soundReturns',
      upsideDown: 'upsideDown',
      loosened: 'loosened',
      halfGone: 'halfGone',
    },
    { x: -110, y: -140 },
  ),
  snoring: picture('snoring', { x: -165, y: 120, active: false, life: 'shiver' }),
  snore: picture('snore', { x: -175, y: -130, active: false, life: 'float' }),
});

/** The degrees by which the ringing clock swings to each side, and the seconds that it takes to get there. */
const SWING = { degrees: 15, seconds: 0.5 };

/** How far above the middle of the clock the pillow lies on its bells, in units. */
const ON_BELLS = 60;
/** The seconds for which a blow between the bells quietens the clock. */
const DOZE = 1.2;

/**
 * "The bear wants to hibernate. How does the alarm never ring again?" Take both bells off, or knock them off with two
 * taps each: they make fine ear muffs. A blow between them only makes it doze for five minutes. Then the bear snores so
 * loudly that the clock can't sleep.
 */
export class LevelKa8_155 extends KaLevel.on(scene) {
  openTouch() {
    const { bear, pillow, ringing, loose, clock, dial, din, crown, leftBell, rightBell, grumble, snore, snoring } =
      this;
    const ears = new Map<Node, Point>([
      [leftBell, { x: -140, y: -232 }],
      [rightBell, { x: 5, y: -232 }],
    ]);
    const seats = new Map<Node, Pick<Node, 'position' | 'rotation'>>(
      [leftBell, rightBell].map((bell) => [bell, { position: bell.position, rotation: bell.rotation }]),
    );
    const takenOff = new Set<Node>();
    /** The bells that a blow has loosened: the next tap takes them off. */
    const loosened = new Set<Node>();
    const loosen = (bell: Node) => {
      loosened.add(bell);
      bell.life = 'shiver';
    };
    const mount = (bell: Node) => {
      takenOff.delete(bell);
      if (takenOff.size === 0) bear.picture = 'awake';
      clock.add(bell);
      Object.assign(bell, seats.get(bell));
    };
    const roar = (words: typeof grumble.picture = 'stillRinging') => {
      this.react(bear, 'furious');
      this.react(grumble, words);
      bear.runIfIdle(bob(2, 14));
    };

    const swing = (side: number) => turnBy(side * SWING.degrees, SWING.seconds);
    clock.run(forever(inTurn(swing(1), swing(-1), swing(-1), swing(1))));
    this.drag(clock, {
      missed: (touch) => {
        if (!isTap(touch.event)) roar('stillHeard');
        else roar(loosened.size > 0 ? 'headRings' : 'stillRinging');
        for (const bell of [leftBell, rightBell]) if (!takenOff.has(bell)) loosen(bell);
      },
    });
    let dozes = false;
    this.touch([din, crown], () => {
      if (dozes) return;
      dozes = true;
      this.react(bear, 'asleep', DOZE);
      this.flash(ringing, { opacity: 0 }, DOZE);
      this.flash(din, { opacity: 0 }, DOZE);
      this.after(DOZE, () => {
        dozes = false;
        if (!this.gameOver) roar('snoozed');
      });
    });
    this.tilt(upsideDown, () => roar('upsideDown'));
    this.drag(pillow, {
      when: () => !pillow.busy,
      tap: () => pillow.runIfIdle(wobble()),
      miss: 'stay',
      picked: () => {
        pillow.z = 1;
      },
      missed: () => {
        const smothers = meet(middleOf(pillow, 0.5), dial);
        const onBells = smothers && pillow.y > clock.y + ON_BELLS;
        if (onBells) roar('warmHead');
        else if (smothers) roar('headSticksOut');
        pillow.run(wait(smothers ? 1.5 : 0), moveTo(pillow.startPos, 0.3), () => {
          pillow.z = 0;
        });
      },
    });
    this.drag(ringing, {
      tap: () => roar(),
      miss: 'stay',
      missed: () => {
        roar('soundReturns');
        this.sendHome(ringing, 0.2);
      },
    });
    this.drag([leftBell, rightBell], {
      when: (bell) => !bell.busy,
      picked: (_touch, bell) => {
        loose.adopt(bell);
        bell.life = undefined;
      },
      moved: (touch, bell) => {
        // When the browser takes the finger away, there is no drop to put the bell back.
        if (touch.event.taken && !takenOff.has(bell)) mount(bell);
      },
      drop: (touch, bell) => {
        const seat = seats.get(bell)!;
        const knockedOff = isTap(touch.event) && loosened.has(bell) && !takenOff.has(bell);
        if (!knockedOff && meet(middleOf(bell, 0.5), dial)) {
          // It was only touched, and stays loose.
          const back = takenOff.has(bell);
          mount(bell);
          loosen(bell);
          if (back) this.wrong(touch);
          roar(back ? 'stillRinging' : 'loosened');
          return;
        }
        bell.run(together(hopTo(ears.get(bell)!, 0.5, { height: 60 }), turnTo(seat.rotation, 0.5)));
        if (takenOff.has(bell)) {
          this.wrong(touch);
          roar();
          return;
        }
        takenOff.add(bell);
        if (takenOff.size < ears.size) {
          bear.picture = 'relieved';
          this.react(grumble, 'halfGone');
          return;
        }
        this.right(clock, 3);
        clock.stopRuns();
        pillow.stopRuns();
        pillow.z = 0;
        this.sendHome(pillow, 0.2);
        clock.rotation = 0;
        ringing.active = false;
        din.active = false;
        snore.active = true;
        bear.picture = 'asleep';
        this.after(1.3, () => {
          snoring.active = true;
          clock.picture = 'sleepless';
          clock.run(wobble(4, 4));
        });
      },
    });
  }
}
