import {
  area,
  bob,
  KaLevel,
  leaning,
  levelScene,
  type Motion,
  moveBy,
  picture,
  show,
  together,
  turnBy,
  wait,
} from '#kit';

/** The height at which the candle lies on the cake, and how far its foot sinks until it stands there. */
const LYING_Y = -200;
const FOOT = 14;

const scene = levelScene('不碰蛋糕，怎样让爷爷过百岁生日？', {
  livingRoom: picture('livingRoom', { y: -40 }),
  grandpa: picture(
    {
      puzzled: 'grandpa',
      startled: 'grandpaStartled',
      glad: 'grandpaGlad',
      planning: 'grandpaPlanning',
    },
    { x: 172, y: -40, life: 'breathe' },
  ),
  boy: picture(
    { puzzled: 'boy', caught: 'boyCaught', glad: 'boyGlad', amazed: 'boyAmazed' },
    { x: -170, y: -75, life: 'breathe' },
  ),
  table: picture('table', { y: -295 }),
  cake: picture('mark_paper', { y: -300 }),
  zeros: picture(
    'mark_2',
    { x: 64, y: -132 },
    {
      // The digits and their flames: beside these Grandpa is seen.
      figures: [area({ y: -26, width: 174, height: 118 }), area({ y: 59, width: 120, height: 52 })],
    },
  ),
  // It turns about its foot, which lies to the right.
  fallenCandle: picture(
    { out: 'mark_1', lit: 'candleLit' },
    { x: -58, y: LYING_Y, anchorX: 0.725 },
    { stick: area({ x: -53, width: 116, height: 40 }) },
  ),
  handsOff: picture('handsOff', { x: -80, y: 135, active: false }),
  nextYear: picture('nextYear', { x: 50, y: 205, active: false }),
  almost: picture('almost', { x: -80, y: 135, active: false }),
});

const wrongWay = leaning('left');

/**
 * "Without touching the cake, how does Grandpa get his hundredth birthday?" Turn the phone clockwise: the candle that
 * lies before the two zeros stands up as a 1. Grandpa has already bought the next candle: a 2.
 */
export class LevelKa9_77 extends KaLevel.on(scene) {
  openTouch() {
    const { grandpa, boy, cake, figures, fallenCandle, stick, handsOff, nextYear } = this;
    let turning = false;

    const untilTurned = { when: () => !turning };
    this.touch([grandpa, boy], untilTurned, (_touch, person) => person.runIfIdle(bob()));
    this.decoy([cake, ...figures, stick], untilTurned, (_touch, part) => {
      this.react(grandpa, 'startled');
      this.react(boy, 'caught');
      grandpa.runIfIdle(bob());
      if (part !== cake) this.showBriefly(handsOff);
    });
    this.tilt(leaning('right'), () => {
      turning = true;
      fallenCandle.run(together(turnBy(90, 0.5), moveBy({ y: -FOOT }, 0.5)), () => {
        this.right(grandpa, 3);
        fallenCandle.picture = 'lit';
        grandpa.run('glad', wait(1.3), 'planning', bob());
        boy.run('glad', bob(3), wait(0.6), 'amazed');
        nextYear.run(wait(1.3), show());
      });
    });
  }

  override onAccelerometerChange(reading: Motion) {
    if (wrongWay(reading)) {
      // The candle lifts its wick a little, and drops back onto the cake.
      this.fallenCandle.runIfIdle(turnBy(25, 0.2), turnBy(-25, 0.15), wait(0.5));
      this.showBriefly(this.almost);
    }
    super.onAccelerometerChange(reading);
  }
}
