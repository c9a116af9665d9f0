import {
  area,
  distance,
  EarlySorn17Level,
  fingersOn,
  hopTo,
  layer,
  levelScene,
  mask,
  meet,
  moveTo,
  picture,
  snapshot,
  turnBy,
  wait,
} from '#kit';

const scene = levelScene('大雪球要滚下来了，别被砸到！', {
  mountain: picture('snowmountain', { y: -40 }),
  boy: picture(
    { panicking: 'man1', held: 'boyHeld', snowedUnder: 'man2', safe: 'boySafe' },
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
  snowmanSays: picture({ thanks: 'thanks', upsideDown: 'upsideDown' }, { x: -78, y: -84, active: false }),
});

/** The seconds that the snowball rolls, and that the boy needs for his whole way. */
const RUN_SECONDS = 2;
/** Where the snowball leaves the overhang, and where it ends. */
const BRINK = { x: -77, y: 50 };
const VALLEY = { x: -281, y: -74 };
/** Where it comes to rest after the win: it is the head that the snowman lacks. */
const NECK = { x: -115, y: -222 };
/** A finger that has pulled the boy this far to the right, in units, has sent him back under the rock. */
const SENT_BACK = 40;
/** Where the boy flees to. */
const REFUGE = { x: -178.5, y: -112.3 };

/**
 * "The big snowball is coming. Don't get hit!" Hold the boy under the overhang, or pull him further in: if he flees, he
 * runs into its way. Or lift the snowball onto the snowman, which lacks a head.
 */
export class LevelSorn17_120 extends EarlySorn17Level.on(scene) {
  #rolling = false;
  #hit = false;

  openTouch() {
    const { boy, snowball, ball, shoulders, boySays, snowmanSays } = this;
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
    const becomeHead = (height: number) => {
      this.right(undefined, 2.8);
      boy.stopRuns();
      boy.picture = 'safe';
      boy.life = 'breathe';
      boySays.active = false;
      ball.life = 'breathe';
      snowball.run(hopTo(NECK, 0.5, { height }), () => {
        // It has rolled home upside down.
        ball.stopRuns();
        ball.rotation = 180;
        ball.scale = 1.3;
        ball.y = 14;
        ball.picture = 'grinning';
        snowmanSays.active = true;
        this.after(1, () => {
          ball.picture = 'puzzled';
          snowmanSays.picture = 'upsideDown';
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
  }

  override update() {
    const { boy, boyBody, ballCore, boySays } = this;
    if (!this.#rolling || this.#hit || this.gameOver || !meet(ballCore, boyBody)) return;
    this.#hit = true;
    boy.stopRuns();
    boy.picture = 'snowedUnder';
    boySays.picture = 'cold';
    boySays.x = boy.x + 40;
  }
}
