import {
  area,
  distance,
  EarlySorn17Level,
  fingersOn,
  hopTo,
  layer,
  levelScene,
  mask,
  meetAlone,
  moveTo,
  picture,
  set,
  show,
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
    { boyBody: area({ width: 140, height: 200 }) },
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
        },
        { x: 170, y: 245, width: 124, height: 124 },
      ),
    },
  ),
  snowman: picture('snowman', { x: -115, y: -345, life: 'breathe' }),
  boySays: picture({ scared: 'scared', cold: 'cold', letGo: 'letGo' }, { x: 108, y: 66 }),
  snowmanSays: picture(
    { thanks: 'thanks', upsideDown: 'upsideDown', nobody: 'nobody' },
    { x: -78, y: -84, active: false },
  ),
});

/** The seconds that the snowball rolls, and that the boy needs for his whole way. */
const RUN_SECONDS = 2;
/** Where the snowball leaves the overhang, and where it ends. */
const BRINK = { x: -77, y: 50 };
const VALLEY = { x: -281, y: -74 };
/** Where it comes to rest after the win: it is the head that the snowman lacks. */
const NECK = { x: -115, y: -222 };
/** Where the boy stands to turn that head the right way up. */
const HELPER = { x: 45, y: -225 };
/** Where the boy flees to. */
const REFUGE = { x: -178.5, y: -112.3 };

/**
 * "The big snowball is coming. Don't get hit!" Hold the boy under the overhang: if he flees, he runs into its way. It
 * lands on the snowman, who lacks a head. The boy turns that the right way up, and back to front.
 */
export class LevelSorn17_120 extends EarlySorn17Level.on(scene) {
  #rolling = false;
  #hit = false;
  /** Whether the boy was last held, and let go. */
  #letGo = false;

  openTouch() {
    const { boy, snowball, ball, boySays, snowmanSays } = this;
    const putBack = snapshot(boy, snowball, ball, boySays);
    const speed = distance(boy, REFUGE) / RUN_SECONDS;
    let held = false;
    const flee = () => {
      this.#letGo = held;
      held = false;
      if (!this.#rolling || this.#hit) return;
      boy.picture = 'panicking';
      boy.runAs('flee', wait(0.1), moveTo(REFUGE, distance(boy, REFUGE) / speed));
    };
    const judge = () => {
      if (this.#hit) {
        this.wrong();
        this.after(0.2, () => {
          putBack();
          this.#rolling = false;
          this.#hit = false;
        });
        return;
      }
      this.right(undefined, 3.4);
      boySays.active = false;
      snowball.run(hopTo(NECK, 0.5, { height: 60 }));
      // It has rolled home upside down.
      ball.run(
        wait(0.5),
        set({ rotation: 180, scale: 1.3, y: 14, life: 'breathe' }),
        'grinning',
        wait(0.7),
        'puzzled',
        wait(0.8),
        turnTo(360, 0.3),
        'rolling',
      );
      snowmanSays.run(wait(0.5), show(), wait(0.7), 'upsideDown', wait(1.1), 'nobody');
      boy.stopRuns();
      boy.run(
        'safe',
        set({ life: 'breathe' }),
        wait(1.2),
        'helping',
        wait(0.4),
        hopTo(HELPER, 0.4, { height: 30 }),
        wait(0.3),
        'sorry',
      );
    };

    this.touch(boy, { on: 'press', silent: true, pass: true }, () => {
      held = true;
      boy.stopRuns();
      if (!this.#hit) boy.picture = 'held';
    });
    // A second finger on him may come and go.
    for (const on of ['lift', 'taken'] as const)
      this.touch(boy, { on, silent: true, pass: true }, () => fingersOn(boy) === 1 && flee());
    this.touch(this.node, { on: 'press', silent: true }, () => {
      if (this.#rolling) return;
      this.#rolling = true;
      ball.run(turnBy(-3600, RUN_SECONDS));
      snowball.run(moveTo(BRINK, RUN_SECONDS / 2), moveTo(VALLEY, RUN_SECONDS / 2), judge);
      if (!held) flee();
    });
  }

  override update() {
    const { boy, boyBody, snowball, ball, boySays } = this;
    if (!this.#rolling || this.#hit || this.gameOver || !meetAlone(snowball, boyBody)) return;
    this.#hit = true;
    boy.stopRuns();
    boy.picture = 'snowedUnder';
    boySays.picture = this.#letGo ? 'letGo' : 'cold';
    boySays.x = boy.x + 40;
    // It has burst over him.
    ball.opacity = 0;
  }
}
