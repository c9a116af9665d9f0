import {
  eased,
  hide,
  hopBy,
  hopTo,
  KaLevel,
  levelScene,
  type Motion,
  meet,
  picture,
  show,
  together,
  turnBy,
  turnTo,
  wait,
  wobble,
} from '#kit';

/** The lean of the Earth's axis, in degrees. */
const AXIS_LEAN = 23.5;
/**
 * The phone leans to the right with more than this pull to that side, and less than this along its length, in g. No
 * phone that only leans is pulled by more than 1 g.
 */
const PULL = { right: 0.3, along: 0.3, shaken: 1.3 };
/** How far the globe follows the phone before that, in degrees for a pull of 1 g. */
const FOLLOWS = 40;

const scene = levelScene('不用手，把地球仪调到正确角度', {
  classroom: picture('classroom', { y: -40 }),
  teacher: picture(
    { puzzled: 'teacher', stern: 'teacherStern', pleased: 'teacherPleased', startled: 'teacherStartled' },
    { x: -150, y: -230, life: 'breathe' },
  ),
  globe: picture('terrestrial_globe', { x: 70, y: -270, anchorY: 0 }),
  foot: picture('foot', { x: 70, y: -274, springy: false }),
  penguin: picture(
    { asleep: 'penguin', dizzy: 'penguinDizzy', sliding: 'penguinSliding', home: 'penguinHome' },
    { x: 70, y: 38, life: 'breathe' },
  ),
  pointer: picture('pointer', { x: 212, y: 190, life: 'sway', anchorY: 0.95 }),
  byHandToo: picture('byHandToo', { x: -112, y: 8, active: false }),
  upright: picture('upright', { x: -78, y: 22, active: false }),
  southPole: picture('southPole', { x: 112, y: -385, active: false }),
  warning: picture('warning', { x: -100, y: 5, active: false }),
  wrongWay: picture('wrongWay', { x: -100, y: 5, active: false }),
});

/**
 * "Without hands, set the globe to its proper angle." Lean the phone to the right, as the Earth leans on the board. The
 * teacher's pointer is no way round it: a hand has to hold it.
 */
export class LevelKa10_17 extends KaLevel.on(scene) {
  openTouch() {
    const { teacher, globe, foot, penguin, warning, wrongWay, upright, pointer, byHandToo, southPole } = this;
    this.decoy([globe, foot], () => {
      this.react(teacher, 'stern');
      this.showBriefly(warning);
    });
    // No hand may help, not even the penguin.
    this.touch([teacher, penguin], () => {
      this.react(teacher, 'stern');
      this.showBriefly(warning);
      penguin.runIfIdle(wobble(2, 6));
    });
    this.drag(pointer, {
      miss: 'home',
      tap: () => pointer.runIfIdle(wobble()),
      missed: () => {
        if (!meet(pointer, globe)) return;
        this.react(teacher, 'stern');
        this.react(penguin, 'dizzy', 2.2);
        penguin.runIfIdle(hopBy({}, 0.6, { height: 60 }));
        this.showBriefly(byHandToo, 2.2);
      },
    });
    const leaning = ({ x, y }: Motion) => {
      const lean = FOLLOWS * Math.max(-PULL.right, Math.min(PULL.right, x));
      globe.rotation = penguin.rotation = lean;
      penguin.x = globe.x + Math.sin((lean * Math.PI) / 180) * (penguin.y - globe.y);
      if (Math.abs(x) > PULL.shaken) this.react(penguin, 'dizzy');
      else if (x <= -PULL.right) this.showBriefly(wrongWay);
      return x > PULL.right && Math.abs(y) < PULL.along;
    };
    this.tilt(leaning, () => {
      this.right(globe, 2.8);
      globe.run(eased(turnTo(AXIS_LEAN, 0.6), 'backOut'));
      // The teacher tilts his head, too, and finds everything straight.
      teacher.run('pleased', wait(1.3), 'startled');
      upright.run(wait(0.6), show(), wait(0.7), hide());
      // Penguins live at the South Pole, and he had put it on the North Pole.
      const slide = together(hopTo({ x: 170, y: -264 }, 0.9, { height: 200 }), turnBy(360, 0.9));
      penguin.run('sliding', slide, wait(0.4), 'home');
      southPole.run(wait(1.3), show());
    });
  }
}
