import {
  FirstLevel,
  hopTo,
  keypad,
  layer,
  levelScene,
  moveBy,
  moveTo,
  picture,
  pulse,
  stir,
  together,
  turnBy,
  turnTo,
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
      // Under the car. Only its tail peeps out, until the car is gone.
      cat: picture({ hidden: 'catTail', woken: 'catWoken', smug: 'catSmug' }, { x: -183, y: 21 }),
      car: picture('car', { x: -183, y: -18, life: 'breathe' }),
      arrow: picture('arrow', { x: 150, y: 105 }),
      miaow: picture('miaow', { x: -85, y: 105, active: false }),
    },
    { y: 220 },
  ),
  raceNumber: picture('raceNumber', { x: -15, y: 312, active: false }),
  complaint: picture({ roof: 'complaint', upstairs: 'upstairs' }, { x: 105, y: 265, active: false }),
});

/** The number that is painted on the car. */
const CAR_NUMBER = '7';
/** Where the car drives to, so that its space can be seen. */
const ROADWAY = { x: -28, y: 92 };

/** "In which space does the car stand?" 91: the numbers are written for drivers, who read them from the other side.
 * The number on the car's roof is its own. */
export class Level3_10 extends FirstLevel.on(scene) {
  openTouch() {
    const { pad, carPark, cat, car, miaow, complaint, raceNumber } = this;
    const showFromOtherSide = () => {
      pad.active = false;
      cat.picture = 'woken';
      car.run(moveTo({ y: ROADWAY.y }, 0.25), together(moveTo(ROADWAY, 0.3), turnTo(-90, 0.3)));
      carPark.run(moveTo({ y: 40 }, 0.25), turnBy(180, 0.6), () => {
        complaint.active = true;
        // If the roof won't stay on the cat, the cat stays on the roof.
        this.after(1, () => {
          complaint.active = false;
          cat.picture = 'smug';
          cat.z = 1;
          cat.run(hopTo({ x: ROADWAY.x, y: 62 }, 0.35, { height: -50 }), () => {
            complaint.picture = 'upstairs';
            complaint.position = { x: -20, y: -148 };
            complaint.active = true;
            for (const one of [car, cat]) one.run(moveBy({ x: 60 }, 0.5));
          });
        });
      });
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
