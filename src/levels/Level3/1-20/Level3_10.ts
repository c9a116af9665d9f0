import { FirstLevel, keypad, layer, levelScene, moveBy, moveTo, picture, pulse, stir, turnBy, wobble } from '#kit';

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
      car: picture('car', { x: -183, y: -18, life: 'breathe' }),
      arrow: picture('arrow', { x: 150, y: 105 }),
    },
    { y: 220 },
  ),
});

/** "In which space does the car stand?" 91: the numbers are written for drivers, who read them from the other side. */
export class Level3_10 extends FirstLevel.on(scene) {
  openTouch() {
    const { pad, carPark, car } = this;
    const showFromOtherSide = () => {
      pad.active = false;
      car.run(moveBy({ y: 95 }, 0.3));
      carPark.run(moveTo({ y: 40 }, 0.25), turnBy(180, 0.6));
    };
    stir(car);
    pad.onOverflow = () => pad.ok.runIfIdle(pulse(1, 0.8));
    pad.onKey = (caption) => {
      if (caption === 'OK') this.play('click');
    };
    this.answer(pad, 91, { solved: showFromOtherSide, missed: () => car.runIfIdle(wobble()) });
  }
}
