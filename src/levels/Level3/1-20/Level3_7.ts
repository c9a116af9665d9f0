import {
  area,
  curveBy,
  FirstLevel,
  fadeTo,
  hide,
  levelScene,
  meet,
  moveTo,
  offer,
  picture,
  place,
  scaleTo,
  set,
  show,
  stir,
  type Touch,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('停车场快满了，停在哪个车位才对？', {
  carPark: picture('asphalt', { y: -40 }),
  fireLane: picture('item1', { x: 170, y: -116, springy: false }),
  busBay: picture('item2', { y: -116, springy: false }),
  freeBay: picture('item3', { x: -170, y: -116, springy: false }),
  wetBay: area({ x: 64, y: -356, width: 112, height: 146 }),
  bucket: picture('bucket', { x: 96, y: -404 }),
  parked: [-190, -64, 190].map((x, i) => picture(`parked${i + 1}`, { x, y: -358, life: 'breathe' })),
  tapes: [
    picture('line1', { x: -170, y: -50, springy: false }),
    picture('line2', { x: -170, y: -180, springy: false }),
  ],
  car: picture({ clean: 'car', striped: 'carStriped' }, { x: 128, y: 150, life: 'breathe' }),
  refusal: picture('refusal', { x: 60, y: 275, active: false }),
  firstCome: picture('firstCome', { y: -235, active: false }),
  wetPaint: picture('wetPaint', { x: 30, y: 275, active: false }),
  request: picture('request', { x: 60, y: 275, active: false }),
  driver: picture({ relieved: 'driver', startled: 'driverStartled' }, { x: 35, y: 130, scale: 0, springy: false }),
  thanks: picture('thanks', { x: -60, y: 322, active: false }),
  chauffeur: picture('chauffeur', { x: -170, y: -85, scale: 0, springy: false }),
  fiveStars: picture('fiveStars', { x: -112, y: 18, active: false }),
});

/**
 * "Which parking space is right?" The third: it is only taped off. Pull both tapes away, then tap it. An elephant gets
 * out, and then the mouse who drove it. The gap between the sleeping cars is freshly painted, and turns the car into a
 * zebra.
 */
export class Level3_7 extends FirstLevel.on(scene) {
  openTouch() {
    const {
      wetBay,
      bucket,
      wetPaint,
      fireLane,
      busBay,
      freeBay,
      parked,
      firstCome,
      tapes,
      car,
      refusal,
      request,
      driver,
      thanks,
      chauffeur,
      fiveStars,
    } = this;
    const refuse = () => {
      this.showBriefly(refusal);
      car.runIfIdle(wobble());
    };
    const isTaped = () => tapes.some((tape) => meet(tape, freeBay));
    const driveIn = together(
      curveBy({ x: -170, y: 0 }, { x: -298, y: -40 }, { x: -298, y: -158 }, 0.7),
      turnTo(90, 0.5),
    );
    const park = (touch: Touch) => {
      this.play('click');
      this.right(touch, 3.4);
      for (const tape of tapes) tape.run(fadeTo(0, 0.3));
      car.stopRuns();
      car.run(place(car.startPos), set({ rotation: 0, scale: 1 }), driveIn, moveTo({ x: -170, y: -116 }, 0.3));
      // It was a taxi: out comes the passenger, and then who drove it.
      driver.run(wait(1), scaleTo(1, 0.35), wait(0.75), 'startled');
      thanks.run(wait(1.35), show(), wait(0.75), hide());
      chauffeur.run(wait(2.1), scaleTo(1, 0.25));
      fiveStars.run(wait(2.35), show());
    };

    const getStriped = () => {
      if (car.busy) return;
      car.runUntouched(
        together(moveTo(wetBay, 0.6), turnTo(90, 0.6), scaleTo(0.66, 0.6)),
        'striped',
        wobble(3, 6),
        together(moveTo(car.startPos, 0.6), turnTo(0, 0.6), scaleTo(1, 0.6)),
        () => this.showBriefly(wetPaint, 2.5),
      );
    };

    // It has a driver, who only wants to be told.
    this.touch(car, 'lift', () => this.showBriefly(request));
    for (const one of [car, ...parked]) stir(one);
    this.touch(parked, (_touch, sleeper) => {
      this.showBriefly(firstCome);
      sleeper.runIfIdle(wobble(2, 5));
    });
    this.decoy([fireLane, busBay], 'tap', refuse);
    this.touch([wetBay, bucket], 'tap', getStriped);
    this.touch(freeBay, 'tap', (touch) => {
      if (!isTaped()) return park(touch);
      this.wrong(touch);
      refuse();
    });
    this.drag(tapes, {
      from: freeBay,
      tap: (touch, tape) => {
        offer(tape);
        if (![fireLane, busBay, freeBay].some(touch.over)) return;
        this.wrong(touch);
        refuse();
      },
    });
  }
}
