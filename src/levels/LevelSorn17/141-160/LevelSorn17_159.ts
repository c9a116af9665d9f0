import {
  area,
  bob,
  EarlySorn17Level,
  levelScene,
  meet,
  moveTo,
  picture,
  place,
  set,
  together,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('帮小车开到星星那里', {
  lake: picture('road', { y: -40 }),
  gap: area({ y: 20, width: 240, height: 100 }),
  duck: picture(
    { paddling: 'duck', shocked: 'duckShocked', amazed: 'duckAmazed', cashing: 'duckCashing' },
    { x: 195, y: 118, life: 'float' },
  ),
  rating: picture({ five: 'rating', paid: 'ratingPaid' }, { y: 272, active: false }),
  arrow: picture('arrow', { y: 280 }),
  car: picture('car', { x: -121, y: -300 }),
  star: picture({ waiting: 'star', glad: 'starGlad' }, { x: 121, y: -318, life: 'breathe' }),
  splash: picture('splash', { x: -121, y: 65, active: false }),
  remark: picture(
    { go: 'go', none: null, noSwimming: 'noSwimming', sideways: 'sideways', bridge: 'bridge', toll: 'toll' },
    { x: 20, y: 140 },
  ),
});

/** The car's way over the arrow. */
const ROUTE = [
  moveTo({ x: -121, y: -10 }, 0.4),
  together(turnTo(90, 0.4), moveTo({ x: 0, y: 62 }, 0.4)),
  together(turnTo(180, 0.4), moveTo({ x: 121, y: -10 }, 0.4)),
  moveTo({ x: 121, y: -152 }, 0.4),
];
/** Where the car ends without it. */
const IN_THE_LAKE = { x: -121, y: 65 };

/**
 * "Help the car reach the star." Drag the arrow off the map to bridge the water, then tap the car. The duck takes a
 * toll.
 */
export class LevelSorn17_159 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { gap, duck, rating, arrow, car, star, splash, remark } = this;
    const start = car.position;
    let bridged = false;
    const parked = () => !car.busy;
    const arrive = () => {
      this.right(car, 2.8);
      star.run('glad', bob(3));
      rating.active = true;
      rating.run(wait(1.1), 'paid');
      duck.run('amazed', wait(1.1), 'cashing', place({ x: 165, y: 150 }), set({ z: 1 }), bob(2, 20));
      remark.run('bridge', wait(1.1), 'toll', place({ x: -85, y: 148 }));
    };
    const plunge = () => {
      this.wrong(car);
      this.showBriefly(splash, 0.7);
      this.react(duck, 'shocked');
      duck.run(bob(1, 50));
      remark.picture = 'noSwimming';
    };

    this.touch(duck, { on: 'press', silent: true }, () => this.react(duck, 'shocked', 1));
    this.touch(star, { on: 'press', silent: true }, () => star.runIfIdle(bob()));
    this.drag(arrow, {
      to: gap,
      when: parked,
      picked: () => {
        bridged = false;
      },
      // A touch has loosened it, so it must not look like a bridge any more.
      tap: () => this.sendHome(arrow),
      hit: () => {
        bridged = true;
        arrow.stopRuns();
        arrow.position = gap.position;
        remark.picture = 'go';
      },
    });
    this.touch(arrow, 'taken', () => {
      bridged = meet(arrow, gap);
    });
    this.touch(car, { on: 'lift', silent: true, when: parked }, (touch) => {
      if (touch.over(star)) this.react(remark, 'sideways');
    });
    this.touch(car, { when: parked }, () => {
      if (bridged) {
        remark.picture = 'none';
        car.run(...ROUTE, arrive);
        return;
      }
      this.sendHome(arrow);
      car.run(moveTo(IN_THE_LAKE, 0.6), plunge, wait(0.2), () => {
        car.position = start;
      });
    });
  }
}
