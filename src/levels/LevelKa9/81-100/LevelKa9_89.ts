import {
  bob,
  curveBy,
  eased,
  held,
  KaLevel,
  lengthOf,
  levelScene,
  meet,
  middleOf,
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
  raspberry: picture('raspberry', { active: false }),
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
/** The seconds after which balloons that other things have burst are whole again. */
const REFILL_SECONDS = 1;

/** From how many units a balloon feels a finger that sweeps past it. */
const BRUSH = 75;

/**
 * "How do you burst all the balloons at once?" Drag the party popper from under the table onto them. It may first be
 * pulled out and left on the floor, a balloon may be carried to it, and a tap sends it up.
 */
export class LevelKa9_89 extends KaLevel.on(scene) {
  openTouch() {
    const { balloons, dog, popper, candle, feather, banknote, sneeze, pop, raspberry, confettiRain } = this;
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
    const popped = new Set<Node>();
    /** Each balloon that a tool sweeps over bursts. The last one gets away. */
    const sweep = (tool: Node) => {
      for (const balloon of balloons) {
        if (popped.has(balloon) || balloon.busy || !meet(middleOf(tool, 0.5), middleOf(balloon, 0.8))) continue;
        this.react(dog, 'startled', REFILL_SECONDS);
        if (popped.size === balloons.length - 1) {
          balloon.run(
            curveBy({ x: -60, y: 90 }, { x: 120, y: -330 }, { x: 30, y: -120 }, 0.9),
            moveTo(balloon.startPos, 0.2),
          );
          raspberry.position = { x: balloon.x, y: balloon.y - 110 };
          this.showBriefly(raspberry, 1);
          continue;
        }
        popped.add(balloon);
        pop.position = balloon.position;
        pop.active = true;
        balloon.active = false;
      }
    };
    const refill = () =>
      this.after(REFILL_SECONDS, () => {
        pop.active = false;
        for (const balloon of popped) balloon.active = true;
        popped.clear();
      });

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
      when: () => popped.size === 0 || held(candle) || held(banknote) || held(feather),
      moved: (_touch, tool) => sweep(tool),
      to: popper,
      missed: refill,
      // The popper has no fuse: it sneezes, and the candle is out.
      hit: (_touch, tool) => {
        refill();
        popper.runIfIdle(wobble(2, 14));
        this.react(dog, 'startled', 1);
        if (tool === candle) this.react(candle, 'out', 2);
        sneeze.position = { x: popper.x, y: popper.y + 90 };
        this.showBriefly(sneeze, 1);
        this.sendHome(tool);
      },
    });
    const bang = (touch: Touch) => {
      this.right(touch, 1.5);
      burstAll();
    };
    this.drag(popper, {
      when: () => !pop.active && !popper.busy,
      picked: () => {
        popper.z = 1;
      },
      to: balloons,
      orBring: balloons,
      // A tap sends it up there.
      tap: (touch) => {
        popper.run(moveTo({ x: 0, y: 90 }, 0.3), () => bang(touch));
        this.react(dog, 'startled', 0.6);
      },
      miss: 'stay',
      // It falls to the floor, in front of the table.
      missed: () => {
        popper.run(moveTo({ x: Math.min(Math.max(popper.x, -190), 190), y: FLOOR_Y }, 0.25));
        this.react(dog, 'startled', 1);
      },
      hit: bang,
    });
  }
}
