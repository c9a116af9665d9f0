import {
  area,
  bob,
  forever,
  hopTo,
  inOutline,
  inTurn,
  isTap,
  KaLevel,
  layer,
  levelScene,
  meet,
  moveTo,
  type Node,
  type Point,
  picture,
  place,
  set,
  show,
  together,
  turnBy,
  turnTo,
  upsideDown,
  wait,
  wobble,
} from '#kit';

/** The clock without its bells, and without the corners where the forest is seen. */
const CLOCK = [
  [-75, -120],
  [75, -120],
  [112, -50],
  [112, 50],
  [50, 115],
  [-50, 115],
  [-112, 50],
  [-112, -50],
] as const;

/** A bell, without the corners beside its knob, where the forest is seen. */
const BELL = [
  [-65, -47],
  [-65, -15],
  [-35, 24],
  [-14, 47],
  [14, 47],
  [35, 24],
  [65, -15],
  [65, -47],
] as const;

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
      { x: 60, y: 76, outline: CLOCK, exact: true },
      {
        dial: area({ width: 140, height: 140 }),
        din: picture('watch_3', { y: 195, life: 'flicker' }),
        // Between the bells, where everybody hits an alarm clock in the morning.
        crown: area({ y: 135, width: 90, height: 40 }),
        leftBell: picture('watch_1', { x: -78, y: 116, rotation: -34, outline: BELL }),
        rightBell: picture('watch_2', { x: 78, y: 116, rotation: 34, outline: BELL }),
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
      halfGone: 'halfGone',
      tooLate: 'tooLate',
    },
    { x: -86, y: -140 },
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
 * "The bear wants to hibernate. How does the alarm never ring again?" Take both bells off: they make fine ear muffs. A
 * blow between them only makes it doze for five minutes. Then the bear snores so loudly that the clock can't sleep.
 */
export class LevelKa8_155 extends KaLevel.on(scene) {
  openTouch() {
    const { forest, bear, pillow, ringing, loose, clock, dial, din, crown, leftBell, rightBell, grumble } = this;
    const { snore, snoring } = this;
    const bells: Node[] = [leftBell, rightBell];
    const ears = new Map<Node, Point>([
      [leftBell, { x: -140, y: -232 }],
      [rightBell, { x: 5, y: -232 }],
    ]);
    const seats = new Map(bells.map((bell) => [bell, { position: bell.position, rotation: bell.rotation }]));
    const takenOff = new Set<Node>();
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
      tap: (touch) => {
        this.wrong(touch);
        roar('headRings');
      },
      missed: () => roar('stillHeard'),
    });
    const doze = () => {
      this.react(bear, 'asleep', DOZE);
      for (const noise of [ringing, din]) this.flash(noise, { opacity: 0 }, DOZE);
      this.after(DOZE, () => roar('snoozed'));
    };
    this.decoy(crown, doze);
    // The noise above the clock is only air, so a blow there costs nothing.
    this.touch(din, doze);
    // The bear lies on the pillow, and lets its touches through. Whoever just misses the clock means it.
    this.touch(forest, (touch) => (touch.over(bear) || touch.over(clock)) && roar());
    this.tilt(upsideDown, () => roar('upsideDown'));
    this.drag(ringing, { miss: 'home', tap: () => roar(), missed: () => roar('soundReturns') });
    this.drag(pillow, {
      when: () => !pillow.busy,
      miss: 'stay',
      picked: () => {
        pillow.z = 1;
      },
      missed: () => {
        const smothers = meet(pillow, dial);
        if (!smothers) roar();
        else roar(pillow.y > clock.y + ON_BELLS ? 'warmHead' : 'headSticksOut');
        pillow.runUntouched(wait(smothers ? 1.5 : 0), moveTo(pillow.startPos, 0.3), set({ z: 0 }));
      },
    });

    this.drag(bells, {
      when: (bell) => !bell.busy,
      picked: (_touch, bell) => loose.adopt(bell),
      moved: (touch, bell) => {
        // When the browser takes the finger away, there is no drop to put the bell back.
        if (touch.event.taken && !takenOff.has(bell)) mount(bell);
      },
      drop: (touch, bell) => {
        const wasOff = takenOff.has(bell);
        const isOff = !meet(bell, dial);
        if (isOff) {
          takenOff.add(bell);
          bell.run(together(hopTo(ears.get(bell)!, 0.5, { height: 60 }), turnTo(seats.get(bell)!.rotation, 0.5)));
        } else mount(bell);
        if (isTap(touch.event) && !inOutline(bell, touch)) return roar();
        if (wasOff || !isOff) {
          this.wrong(touch);
          return roar();
        }
        if (takenOff.size < bells.length) {
          bear.picture = 'relieved';
          this.react(grumble, 'halfGone');
          return;
        }
        this.right(clock, 3);
        for (const noise of [ringing, din]) noise.active = false;
        pillow.stopRuns();
        pillow.run(set({ z: 0 }), moveTo(pillow.startPos, 0.2));
        bear.picture = 'asleep';
        snore.active = true;
        snoring.run(wait(1.3), show());
        clock.stopRuns();
        clock.run(set({ rotation: 0 }), wait(1.3), 'sleepless', wobble(4, 4));
        grumble.run('none', wait(1.3), 'tooLate', place({ x: clock.startPos.x, y: 240 }));
      },
    });
  }
}
