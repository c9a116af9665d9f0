import {
  area,
  distance,
  eased,
  KaLevel,
  levelScene,
  meet,
  moveTo,
  picture,
  scaleTo,
  set,
  shield,
  type Touch,
  wait,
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
  dog: picture({ braced: 'dog', startled: 'dogStartled', unaware: 'dogUnaware' }, { x: 148, y: -270, life: 'breathe' }),
  popper: picture('bomb', { x: -90, y: -368 }, { belowHem: area({ y: -25, width: 120, height: 70 }) }),
  table: picture('table', { x: -85, y: -315 }),
  /** Keeps fingers from the popper behind the cloth, but for a little way above the hem. */
  tablecloth: area({ x: -85, y: -275, width: 300, height: 120 }),
  candle: picture({ lit: 'candle', out: 'candleOut' }, { x: -190, y: -145 }),
  feather: picture('feather', { x: -100, y: -135 }),
  banknote: picture('money', { x: 5, y: -186 }),
  sneeze: picture('popperSneezes', { x: -90, y: -280, active: false }),
  pop: picture('blow', { active: false }),
  raspberry: picture('raspberry', { active: false }),
  confettiRain: picture('confettiRain', { y: 130, active: false, life: 'breathe' }),
  remark: picture({ none: null, tooFar: 'tooFar', overYet: 'overYet' }, { x: 100, y: -85 }),
});

/** Where the rags of the balloons land: on the floor, and on the dog's head. */
const RAGS = [
  { x: -75, y: -412 },
  { x: 22, y: -404 },
  { x: -172, y: -404 },
  { x: 170, y: -415 },
  { x: 148, y: -160 },
];
/** The seconds after which a balloon that another thing has burst is whole again, and the thing goes home. */
const REFILL_SECONDS = 1;

/** "How do you burst all the balloons at once?" Drag the party popper from under the table onto them. */
export class LevelKa9_89 extends KaLevel.on(scene) {
  openTouch() {
    const { balloons, dog, popper, belowHem, tablecloth, candle, feather, banknote } = this;
    const { sneeze, pop, raspberry, confettiRain, remark } = this;
    shield(tablecloth);
    const burst = (balloon: (typeof balloons)[number]) => {
      this.react(dog, 'startled', REFILL_SECONDS);
      pop.position = balloon.position;
      this.showBriefly(pop, REFILL_SECONDS);
      this.flash(balloon, { active: false }, REFILL_SECONDS);
      // One on the other side blows a raspberry.
      const { x, y } = balloons[balloon.startPos.x < 0 ? 4 : 2];
      raspberry.position = { x, y: y - 110 };
      this.showBriefly(raspberry, REFILL_SECONDS);
    };
    this.touch([...balloons, dog], (_touch, thing) => {
      thing.runIfIdle(wobble(2, 12));
      this.react(dog, 'startled', 0.6);
    });
    const tools = [candle, banknote, feather];
    this.drag(tools, {
      when: () => !pop.active,
      miss: 'wrong',
      missed: (_touch, tool) => {
        const [nearest] = balloons
          .filter((balloon) => meet(tool, balloon))
          .sort((a, b) => distance(tool, a) - distance(tool, b));
        this.after(nearest ? REFILL_SECONDS : 0, () => this.sendHome(tool));
        if (nearest) return burst(nearest);
        if (!meet(tool, popper)) return;
        this.react(dog, 'startled', REFILL_SECONDS);
        // The popper has no fuse: it sneezes, and the candle is out.
        popper.runIfIdle(wobble(2, 14));
        this.showBriefly(sneeze, REFILL_SECONDS);
        if (tool === candle) this.react(candle, 'out');
      },
    });
    const fire = (touch: Touch) => {
      this.right(touch, 2.2);
      popper.active = false;
      for (const [i, balloon] of balloons.entries())
        balloon.run('torn', set({ life: undefined, z: 2 }), moveTo(RAGS[i]!, 0.9));
      confettiRain.run(set({ active: true, scale: 0.3 }), eased(scaleTo(1, 0.4), 'out'));
      // With his ears covered, he has missed it.
      dog.picture = 'unaware';
      remark.run(wait(1.1), 'overYet');
    };
    this.drag(popper, {
      when: () => !pop.active,
      picked: () => {
        popper.z = 1;
      },
      to: balloons,
      hit: fire,
      missed: () => {
        popper.z = 0;
        this.react(dog, 'startled', 1);
        this.react(remark, 'tooFar', 2);
      },
    });
    // The other way round, a balloon has to come down to the part of the popper that is seen.
    this.drag(balloons, {
      when: () => !pop.active,
      tap: 'nothing',
      to: belowHem,
      hit: fire,
      miss: 'home',
      missed: (_touch, balloon) => {
        if (tools.some((tool) => meet(tool, balloon))) burst(balloon);
      },
    });
  }
}
