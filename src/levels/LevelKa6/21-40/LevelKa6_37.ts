import {
  area,
  beyondEdge,
  bob,
  button,
  hopBy,
  hopTo,
  KaLevel,
  layer,
  levelScene,
  meet,
  meetAlone,
  moveBy,
  moveTo,
  picture,
  place,
  scaleTo,
  set,
  wait,
  wobble,
} from '#kit';
import { backToStart, startRunning } from './race';

const scene = levelScene('龟兔又比一场，再让乌龟赢一次', {
  course: layer({
    playground: picture('playground', { y: -40 }),
    rabbitLane: area({ y: -90, width: 1180, height: 130 }),
    rabbit: picture(
      { ready: 'rabbit_1', running: 'rabbit_2', gloating: 'rabbitGloating', dizzy: 'rabbitDizzy' },
      { x: -190, y: -70, life: 'breathe' },
    ),
    tortoise: picture(
      { ready: 'tortoise_1', running: 'tortoise_2', sad: 'tortoiseSad', proud: 'tortoiseProud' },
      { x: -190, y: -250, life: 'breathe' },
    ),
    stone: picture(
      { asleep: 'stone', awake: 'stoneAwake' },
      { x: 400, y: 100 },
      // Heard at the edge of the screen, beyond which the stone lies.
      { snore: picture('snore', { x: -182, y: 136, life: 'float' }) },
    ),
    barrier: picture('barrier', { x: 214, y: 45 }),
    remark: picture(
      { none: null, gloat: 'gloat', blocked: 'blocked', tooLow: 'tooLow', myself: 'myself', grandpa: 'grandpa' },
      { x: 40, y: 90 },
    ),
  }),
  go: button('确定', { y: -395 }),
});

/** How far both run, and how long each takes. */
const WAY = 420;
const SECONDS = { rabbit: 3, tortoise: 5 };
/** The rabbit's speed towards a stone that lies in its lane before the start, and towards one that is laid later. */
const SPEED = { before: 140, during: 150 };

/** How far the course is panned in the end, and where on it the stone then says who it is. */
const FINISH = -90;
const GRANDPA = { x: 70, y: 122 };
/** Where the rabbit jumps the barrier. */
const HURDLE = { x: -60, y: -95 };

/**
 * "Another race. Let the tortoise win once more." Pan the course: beyond its right edge lies a stone for the rabbit's
 * lane. It is the tortoise's grandfather, asleep.
 */
export class LevelKa6_37 extends KaLevel.on(scene) {
  openTouch() {
    const { course, rabbitLane, rabbit, tortoise, stone, snore, barrier, remark, go } = this;
    let racing = false;
    let blocked = false;
    /** Lets the rabbit run until it bumps into the stone. */
    const runToStone = (speed: number) => {
      const gap = stone.x - rabbit.x - (stone.width + rabbit.width) / 2;
      const bump = () => {
        rabbit.picture = 'dizzy';
        remark.picture = 'blocked';
      };
      if (gap > 0) rabbit.run(moveBy({ x: gap }, gap / speed), bump);
      else bump();
    };
    const showStart = () => course.run(moveTo({ x: 0 }, 0.4));
    const lose = () => {
      racing = false;
      showStart();
      backToStart(rabbit, tortoise);
      this.wrong(tortoise);
      this.react(rabbit, 'gloating');
      this.react(tortoise, 'sad');
      this.react(remark, 'gloat');
    };
    const win = () => {
      this.right(tortoise, 2.4);
      course.run(moveTo({ x: FINISH }, 0.4));
      tortoise.run('proud', bob());
      stone.run(wait(0.5), 'awake', set({ z: 1 }), hopTo(GRANDPA, 0.4, { height: 60 }));
      stone.run(wait(0.5), scaleTo(1.3, 0.4));
      remark.run('none', wait(0.9), place({ x: GRANDPA.x, y: GRANDPA.y + 145 }), 'grandpa');
    };

    beyondEdge(stone, 'right');
    this.scroll(course, -stone.width, stone.width, { when: () => !racing });
    this.drag(stone, {
      tap: 'nothing',
      drop: () => {
        if (!meetAlone(stone, rabbitLane)) return;
        stone.y = rabbitLane.y;
        snore.active = false;
        if (racing) {
          rabbit.stopRuns();
          runToStone(SPEED.during);
        } else blocked = true;
      },
    });
    // Nobody is pushed to the finish.
    this.touch([rabbit, tortoise], { when: () => !racing, pass: true }, (_touch, runner) => {
      runner.runIfIdle(wobble(2, 6));
      remark.position = { x: runner.x + 195, y: runner.y + 95 };
      this.react(remark, 'myself', 1.6);
    });
    // The barrier is too low: the rabbit jumps it for fun.
    this.drag(barrier, {
      tap: 'nothing',
      when: () => !racing && !rabbit.busy,
      drop: () => {
        if (blocked || !meet(barrier, rabbitLane)) return this.sendHome(barrier);
        this.put(barrier, HURDLE, 0.15);
        this.react(remark, 'tooLow', 2.5);
        this.react(rabbit, 'gloating', 1.6);
        const leap = 2 * (HURDLE.x - rabbit.x);
        rabbit.runAs(
          'leap',
          wait(0.15),
          hopBy({ x: leap }, 0.6, { height: 130 }),
          wait(0.2),
          hopBy({ x: -leap }, 0.6, { height: 130 }),
          () => this.sendHome(barrier),
        );
      },
    });
    this.touch(go, { when: () => !racing }, () => {
      racing = true;
      remark.picture = 'none';
      // The start ends the fun with the barrier.
      rabbit.stopRuns('leap');
      rabbit.position = rabbit.startPos;
      this.sendHome(barrier);
      startRunning(rabbit, tortoise);
      if (blocked) {
        showStart();
        runToStone(SPEED.before);
      } else rabbit.run(moveBy({ x: WAY }, SECONDS.rabbit), lose);
      tortoise.run(moveBy({ x: WAY }, SECONDS.tortoise), win);
    });
  }
}
