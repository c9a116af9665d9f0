import { area, bob, EarlySorn17Level, hopBy, hopTo, levelScene, picture, place, set, wait, wobble } from '#kit';

const scene = levelScene('掉进了深坑，怎么帮他上来？', {
  meadow: picture('meadow', { y: -40 }),
  rain: picture({ first: 'rain1', second: 'rain2', third: 'rain3' }, { y: 90 }),
  cloud: picture('cloud', { y: 288, life: 'float' }),
  ground: picture('ground', { y: -243 }),
  man: picture(
    { waiting: 'man', gargling: 'manGargling', free: 'manFree', helpful: 'manHelpful' },
    { y: -258, life: 'breathe' },
  ),
  // Where he stands: a drop is judged there, also while he jumps.
  foothold: area({ y: -258, width: 206, height: 315 }),
  water: picture('water', { y: -302, fill: 'up', share: 0.5 }),
  crow: picture({ wise: 'crow', abashed: 'crowAbashed' }, { x: 180, y: 68, life: 'breathe' }),
  advice: picture(
    {
      stones: 'advice',
      none: null,
      oops: 'oops',
      slippery: 'slippery',
      heavy: 'heavy',
      floats: 'floats',
      anyStones: 'anyStones',
    },
    { x: 135, y: 195, life: 'float' },
  ),
  log: picture('wood', { x: 187, y: -12 }),
  stone: picture('stone', { x: -192, y: 10 }),
});

/** The share of the pit that the water fills, without and with the stone in it. */
const [LOW, HIGH] = [0.5, 0.7];
/** The seconds for which the stone stays in the pit. */
const SUNK = 0.7;

/**
 * "He fell into a deep pit. How does he get out?" Give him the log: it floats. The crow's stone only sinks. Then the
 * crow is down there, and gets its own advice.
 */
export class LevelSorn17_124 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { rain, cloud, ground, man, foothold, water, crow, advice, log, stone } = this;
    let splashing = false;
    const calm = () => !splashing;
    const sink = () => {
      splashing = true;
      water.share = HIGH;
      stone.position = { x: water.x, y: water.y - 58 };
      this.react(man, 'gargling', SUNK);
      this.react(crow, 'abashed', 2);
      this.react(advice, 'oops', 2);
      this.wrong(man);
      this.after(SUNK, () => {
        splashing = false;
        water.share = LOW;
        this.sendHome(stone, 0);
      });
    };
    const float = () => {
      this.win(3);
      log.position = { x: man.x, y: water.y + 4 };
      man.y += 120;
      stone.active = false;
      man.scale = 0.85;
      man.run('free', wait(0.3), hopTo({ x: 168, y: 80 }, 0.5, { height: 150 }), wait(1), 'helpful', bob(1, 16));
      this.after(0.8, () => this.showTick({ x: man.x, y: man.y - 70 }));
      crow.run(hopTo({ x: man.x, y: -222 }, 0.7, { height: 200 }), 'abashed', wait(1.1), set({ scale: 1.4, y: -202 }));
      advice.run(
        'none',
        wait(0.8),
        place({ x: 10, y: -110 }),
        'floats',
        wait(1),
        place({ x: 142, y: 262 }),
        'anyStones',
      );
    };

    rain.flip(['first', 'second', 'third'], { fps: 5, times: Infinity });
    this.decoy(ground);
    // For more rain.
    this.decoy(cloud, () => {
      cloud.runIfIdle(wobble());
      this.react(advice, 'heavy', 2);
    });
    // He jumps, and slides back. Only pulling him right out of the pit costs nothing.
    this.touch(man, { on: 'lift', silent: true }, (touch) => {
      if (touch.over(ground)) this.wrong(touch, 'click');
      man.runIfIdle(hopBy({ x: 0 }, 0.6, { height: 120 }));
      this.react(man, 'gargling', 1.6);
      this.react(advice, 'slippery', 2);
    });
    this.touch(crow, { silent: true }, () => crow.runIfIdle(bob()));
    this.drag(stone, { movable: calm, to: foothold, hit: sink });
    this.drag(log, { movable: calm, to: foothold, fits: calm, hit: float });
  }
}
