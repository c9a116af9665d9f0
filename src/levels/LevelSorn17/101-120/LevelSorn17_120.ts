import {
  area,
  distance,
  EarlySorn17Level,
  fingersOn,
  hopTo,
  inTurn,
  layer,
  levelScene,
  mask,
  meet,
  moveTo,
  picture,
  snapshot,
  turnBy,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('大雪球要滚下来了，别被砸到！', {
  mountain: picture('snowmountain', { y: -40 }),
  boy: picture(
    {
      panicking: 'man1',
      held: 'boyHeld',
      snowedUnder: 'man2',
      safe: 'boySafe',
      helping: 'boyHelping',
      sorry: 'boySorry',
    },
    { x: 120, y: -112, life: 'shiver' },
    { boyBody: area({ width: 100, height: 200 }) },
  ),
  view: mask(
    { width: 502, height: 740 },
    {
      snowball: layer(
        {
          ball: picture(
            { rolling: 'snowball', grinning: 'snowballGrinning', puzzled: 'snowballPuzzled' },
            { life: 'shiver' },
          ),
          ballCore: area({ width: 104, height: 104 }),
        },
        { x: 170, y: 245, width: 124, height: 124 },
      ),
    },
  ),
  snowman: picture(
    'snowman',
    { x: -115, y: -345, life: 'breathe' },
    { shoulders: area({ y: 90, width: 170, height: 150 }) },
  ),
  boySays: picture({ scared: 'scared', cold: 'cold' }, { x: 108, y: 66 }),
  snowmanSays: picture(
    { thanks: 'thanks', upsideDown: 'upsideDown', nobody: 'nobody' },
    { x: -78, y: -84, active: false },
  ),
});

/** The seconds that the snowball rolls, and that the boy needs for his whole way. */
const RUN_SECONDS = 2;
/** Where the snowball leaves the overhang, and where it ends. */
const BRINK = { x: -77, y: 50 };
const VALLEY = { x: -185, y: -74 };
/** Where it comes to rest after the win: it is the head that the snowman lacks. */
const NECK = { x: -115, y: -222 };
/** Where the boy stands to turn that head the right way up. */
const HELPER = { x: 45, y: -225 };
/** The snowman may also go to meet his head: so many units towards the slope, and he waits below the brink. */
const MEETS = 50;
const RIGHTMOST = -65;
/** A finger that has pulled the boy this far to the right, in units, has sent him back under the rock. */
const SENT_BACK = 40;
/** Where the boy flees to. */
const REFUGE = { x: -178.5, y: -112.3 };

/**
 * "The big snowball is coming. Don't get hit!" Hold the boy under the overhang, or pull him further in: if he flees, he
 * runs into its way. Or lift the snowball onto the snowman, which lacks a head, or take him to the slope. The boy turns
 * the head the right way up, and back to front.
 */
export class LevelSorn17_120 extends EarlySorn17Level.on(scene) {
  #rolling = false;
  #hit = false;

  openTouch() {
    const { boy, snowball, ball, snowman, shoulders, boySays, snowmanSays } = this;
    const putBack = snapshot(boy, snowball, ball, boySays);
    const speed = distance(boy, REFUGE) / RUN_SECONDS;
    let heldBack = false;
    /** Whether a finger has been on the boy since the snowball lay above: then it has only let go too early. */
    let touched = false;
    const flee = () => {
      if (!this.#rolling || this.#hit) return;
      boy.picture = 'panicking';
      boy.runAs('flee', wait(0.1), moveTo(REFUGE, distance(boy, REFUGE) / speed));
    };
    const startOver = () => {
      putBack();
      heldBack = fingersOn(boy) > 0;
      touched = heldBack;
      this.#rolling = false;
      this.#hit = false;
    };
    const becomeHead = (height: number, rollsFirst = false) => {
      this.right(undefined, 3.4);
      boy.stopRuns();
      boy.picture = 'safe';
      boy.life = 'breathe';
      boySays.active = false;
      ball.life = 'breathe';
      const { x, y } = snowman.startPos;
      const neck = { x: Math.min(Math.max(snowman.x, x), RIGHTMOST), y: NECK.y };
      snowman.run(moveTo({ x: neck.x, y }, 0.25));
      snowmanSays.x += neck.x - NECK.x;
      const land = hopTo(neck, 0.5, { height });
      snowball.run(rollsFirst ? inTurn(moveTo(BRINK, 0.4), land) : land, () => {
        // It has rolled home upside down.
        ball.stopRuns();
        ball.rotation = 180;
        ball.scale = 1.3;
        ball.y = 14;
        ball.picture = 'grinning';
        snowmanSays.active = true;
        this.after(0.7, () => {
          ball.picture = 'puzzled';
          snowmanSays.picture = 'upsideDown';
          boy.picture = 'helping';
          boy.run(wait(0.4), hopTo({ x: HELPER.x + neck.x - NECK.x, y: HELPER.y }, 0.4, { height: 30 }), () => {
            ball.run(turnTo(360, 0.3), () => {
              ball.picture = 'rolling';
              boy.picture = 'sorry';
              snowmanSays.picture = 'nobody';
            });
          });
        });
      });
    };
    const judge = () => {
      if (this.#hit) {
        if (!touched) this.wrong();
        this.after(0.2, startOver);
        return;
      }
      becomeHead(60);
    };

    this.touch(boy, { on: 'press', silent: true, pass: true }, () => {
      heldBack = true;
      touched = true;
      boy.stopRuns();
      if (!this.#hit) boy.picture = 'held';
    });
    for (const on of ['lift', 'taken'] as const)
      this.touch(boy, { on, silent: true, pass: true }, ({ way }) => {
        heldBack = way.x >= SENT_BACK;
        if (!heldBack) flee();
      });
    const roll = () => {
      if (this.#rolling) return;
      this.#rolling = true;
      ball.run(turnBy(-3600, RUN_SECONDS));
      snowball.run(moveTo(BRINK, RUN_SECONDS / 2), moveTo(VALLEY, RUN_SECONDS / 2), judge);
      if (!heldBack) flee();
    };
    this.touch(this.node, { on: 'press', silent: true }, roll);
    this.drag(snowball, {
      when: () => !this.#rolling,
      to: shoulders,
      tap: roll,
      hit: () => becomeHead(20),
      miss: 'stay',
      missed: () => {
        snowball.position = snowball.startPos;
        roll();
      },
    });
    this.drag(snowman, {
      when: () => !this.#rolling,
      tap: roll,
      drop: () => {
        const { x, y } = snowman.startPos;
        if (Math.max(snowman.x - x, snowman.y - y) < MEETS) {
          this.sendHome(snowman);
          return roll();
        }
        this.#rolling = true;
        becomeHead(60, true);
      },
    });
  }

  override update() {
    const { boy, boyBody, ball, ballCore, boySays } = this;
    if (!this.#rolling || this.#hit || this.gameOver || !meet(ballCore, boyBody)) return;
    this.#hit = true;
    boy.stopRuns();
    boy.picture = 'snowedUnder';
    boySays.picture = 'cold';
    boySays.x = boy.x + 40;
    // It has burst over him.
    ball.opacity = 0;
  }
}
