import {
  FirstLevel,
  hopTo,
  keypad,
  layer,
  levelScene,
  moveTo,
  picture,
  place,
  pulse,
  set,
  stir,
  together,
  turnBy,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('小车停在几号车位？', {
  pad: keypad({
    y: -215,
    longest: 3,
    prompt: '?',
    leadingZero: false,
    keepsText: true,
    faces: { digit: 'bt1', ok: 'bt2', clear: 'bt2' },
  }),
  carPark: layer(
    {
      bays: picture('bays', { springy: false }),
      arrow: picture('arrow', { x: 150, y: 105 }),
      // Under the car. Only its tail peeps out, until the car is gone.
      cat: picture({ hidden: 'catTail', woken: 'catWoken', smug: 'catSmug' }, { x: -183, y: -1 }),
      car: picture('car', { x: -183, y: -40, life: 'breathe' }),
      miaow: picture('miaow', { x: -85, y: 105, active: false }),
    },
    { y: 220 },
  ),
  raceNumber: picture('raceNumber', { x: -15, y: 312, active: false }),
  complaint: picture({ none: null, roof: 'complaint', upstairs: 'upstairs' }, { x: 105, y: 265 }),
});

/** The number that is painted on the car. */
const CAR_NUMBER = '7';
/** Where the car drives to, so that its space can be seen, and where its roof is then. */
const ROADWAY = { x: -28, y: 92 };
const ON_ROOF = { x: -28, y: 62 };
/** Where it parks in the end: in its space, with the number in sight. */
const PARKED = { x: -183, y: 38 };

/**
 * "In which space does the car stand?" 91: the numbers are written for drivers, who read them from the other side. The
 * number on the car's roof is its own.
 */
export class Level3_10 extends FirstLevel.on(scene) {
  openTouch() {
    const { pad, carPark, cat, car, miaow, complaint, raceNumber } = this;
    const showFromOtherSide = () => {
      pad.active = false;
      carPark.run(moveTo({ y: 40 }, 0.25), turnBy(180, 0.6));
      car.run(moveTo({ y: ROADWAY.y }, 0.25), together(moveTo(ROADWAY, 0.3), turnTo(-90, 0.3)));
      complaint.run(wait(0.85), 'roof', wait(1), 'none', wait(0.35), 'upstairs', place({ x: 150, y: -148 }));
      // If the roof won't stay on the cat, the cat stays on the roof.
      cat.run('woken', wait(1.85), 'smug', set({ z: 1 }), hopTo(ON_ROOF, 0.35, { height: -50 }));
      car.run(wait(2.2), together(moveTo(PARKED, 0.5), turnTo(0, 0.5)));
      cat.run(wait(2.2), moveTo(PARKED, 0.5));
    };
    // The cat under the car is the other way up, like the numbers.
    const honk = () => {
      car.runIfIdle(wobble());
      this.showBriefly(miaow);
    };
    stir(car);
    this.touch(car, honk);
    pad.onOverflow = () => pad.ok.runIfIdle(pulse(1, 0.8));
    pad.onKey = (caption) => {
      if (caption === 'OK') this.play('click');
    };
    this.answer(pad, 91, {
      delay: 3.2,
      solved: showFromOtherSide,
      missed: () => {
        if (pad.value !== CAR_NUMBER) return honk();
        car.runIfIdle(wobble());
        this.showBriefly(raceNumber, 2.5);
      },
    });
  }
}
