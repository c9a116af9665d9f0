import {
  bob,
  eased,
  KaLevel,
  lengthOf,
  levelScene,
  moveTo,
  type Node,
  picture,
  scaleTo,
  type Touch,
  wobble,
} from '#kit';

const scene = levelScene('怎样一下弄破所有的气球？', {
  room: picture('bg', { y: -40 }),
  balloons: [
    picture({ whole: 'balloonBlue', torn: 'tornBlue' }, { x: -85, y: 110, life: 'float' }),
    picture({ whole: 'balloon', torn: 'torn' }, { x: 85, y: 110, life: 'float' }),
    picture({ whole: 'balloon', torn: 'torn' }, { x: -170, y: 235, life: 'float' }),
    picture({ whole: 'balloonYellow', torn: 'tornYellow' }, { y: 250, life: 'float' }),
    picture({ whole: 'balloonBlue', torn: 'tornBlue' }, { x: 170, y: 235, life: 'float' }),
  ],
  dog: picture(
    { braced: 'dog', startled: 'dogStartled', cheering: 'dogCheering' },
    { x: 152, y: -270, life: 'breathe' },
  ),
  popper: picture('bomb', { x: -90, y: -368 }),
  table: picture('table', { x: -85, y: -315 }),
  candle: picture({ lit: 'candle', out: 'candleOut' }, { x: -190, y: -145 }),
  feather: picture('feather', { x: -100, y: -135 }),
  banknote: picture('money', { x: 5, y: -186 }),
  sneeze: picture('popperSneezes', { active: false }),
  pop: picture('blow', { active: false }),
  confettiRain: picture('confettiRain', { y: 130, active: false, life: 'breathe' }),
});

/** Where the rags of the balloons land: on the floor, and on the dog's head. */
const RAGS = [
  { x: -75, y: -412 },
  { x: 22, y: -404 },
  { x: -172, y: -404 },
  { x: 170, y: -415 },
  { x: 152, y: -160 },
];
/** Where the party popper lies once it has been pulled out. */
const FLOOR_Y = -372;
/** The seconds after which a single burst balloon is whole again. */
const REFILL_SECONDS = 1;

/** From how many units a balloon feels a finger that sweeps past it. */
const BRUSH = 75;

/**
 * "How do you burst all the balloons at once?" Drag the party popper from under the table onto them. It may first be pulled
 * out and left on the floor, and a balloon may be carried to it.
 */
export class LevelKa9_89 extends KaLevel.on(scene) {
  openTouch() {
    const { balloons, dog, popper, candle, feather, banknote, sneeze, pop, confettiRain } = this;
    const burstAll = () => {
      popper.active = false;
      balloons.forEach((balloon, i) => {
        balloon.picture = 'torn';
        balloon.life = undefined;
        balloon.z = 2;
        balloon.run(moveTo(RAGS[i]!, 0.9));
      });
      confettiRain.active = true;
      confettiRain.scale = 0.3;
      confettiRain.run(eased(scaleTo(1, 0.4), 'out'));
      dog.picture = 'cheering';
      dog.run(bob(3));
    };
    const burstOne = (balloon: Node, tool: Node) => {
      this.put(pop, balloon);
      pop.active = true;
      balloon.active = false;
      this.react(dog, 'startled', REFILL_SECONDS);
      this.after(REFILL_SECONDS, () => {
        pop.active = false;
        balloon.active = true;
        this.sendHome(tool);
      });
    };

    // Balloons only bounce off a bare finger.
    const brush = (touch: Touch) => {
      for (const balloon of balloons) {
        if (balloon.busy || lengthOf({ x: touch.x - balloon.x, y: touch.y - balloon.y }) > BRUSH) continue;
        balloon.run(wobble(2, 18));
        this.react(dog, 'startled', 0.6);
      }
    };
    this.touch(this.node, 'press', brush);
    this.touch(this.node, 'move', brush);

    this.drag([candle, banknote, feather], {
      when: () => !pop.active,
      to: [...balloons, popper],
      hit: (touch, tool, balloon) => {
        // The popper has no fuse: it sneezes, and the candle is out.
        if (balloon === popper) {
          popper.runIfIdle(wobble(2, 14));
          this.react(dog, 'startled', 1);
          if (tool === candle) this.react(candle, 'out', 2);
          sneeze.position = { x: popper.x, y: popper.y + 90 };
          this.showBriefly(sneeze, 1);
          return this.sendHome(tool);
        }
        this.wrong(touch);
        burstOne(balloon, tool);
      },
    });
    this.drag(popper, {
      when: () => !pop.active && !popper.busy,
      picked: () => {
        popper.z = 1;
      },
      to: balloons,
      orBring: balloons,
      tap: () => {
        popper.z = 0;
        popper.runIfIdle(wobble(2, 8));
        this.react(dog, 'startled', 0.6);
      },
      miss: 'stay',
      // It falls to the floor, in front of the table.
      missed: () => {
        popper.run(moveTo({ x: Math.min(Math.max(popper.x, -190), 190), y: FLOOR_Y }, 0.25));
        this.react(dog, 'startled', 1);
      },
      hit: (touch) => {
        this.right(touch, 1.5);
        burstAll();
      },
    });
  }
}
