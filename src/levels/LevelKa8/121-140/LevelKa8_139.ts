import { KaLevel, levelScene, mask, moveBy, moveTo, picture, turnBy, wait, wobble } from '#kit';

/** The rotation of a car that goes the right way on the road to the lower right, and on the road to the left. */
const HEADING = { down: 31, left: 168.7 };

const scene = levelScene('只挪一辆车，让道路恢复畅通', {
  crossing: picture('bg', { y: -40 }),
  traffic: mask(
    { width: 502, height: 740 },
    {
      firstQueue: [
        picture('car_1', { x: -132, y: 95, rotation: HEADING.down, life: 'shiver' }),
        picture('car_2', { x: -240, y: 160, rotation: HEADING.down }),
      ],
      crookedCar: picture('car_4', { x: 45, y: 272, rotation: 55, life: 'breathe' }),
      parkedCar: picture('car_5', { x: 175, y: 275, rotation: 90 }),
      secondQueue: [
        picture('car_6', { x: 118, y: 52, rotation: HEADING.left, life: 'shiver' }),
        picture('car_7', { x: 242, y: 77, rotation: HEADING.left }),
      ],
      wrongWayCar: picture('car_3', { x: -15, y: 25, rotation: HEADING.left - 180 }),
    },
  ),
  officer: picture(
    { stumped: 'officer', deafened: 'officerDeafened', glad: 'officerGlad' },
    { x: -115, y: -275, life: 'breathe' },
  ),
  honking: picture('honking', { x: 40, y: 125, active: false, life: 'shiver' }),
  lesson: picture('lesson', { x: -105, y: 90, active: false }),
  puzzlement: picture('puzzlement', { x: 62, y: 114, active: false }),
});

/** The units that one step of the finger must exceed sideways to turn the car round. */
const SWIPE_STEP = 5;

/** "Move one car only to clear the roads." Swipe the yellow one sideways: it is driving against the arrows. */
export class LevelKa8_139 extends KaLevel.on(scene) {
  openTouch() {
    const { crossing, firstQueue, secondQueue, crookedCar, parkedCar, wrongWayCar, officer } = this;
    const { honking, lesson, puzzlement } = this;
    let clearing = false;
    const shake = () => {
      for (const car of [...firstQueue, ...secondQueue, crookedCar, parkedCar]) car.runIfIdle(wobble(2, 5));
      this.react(officer, 'deafened');
    };
    this.decoy(crossing, () => {
      if (clearing) return;
      shake();
      this.showBriefly(honking);
    });
    this.decoy(wrongWayCar, { on: 'lift', when: () => !clearing }, () => {
      wrongWayCar.runIfIdle(wobble(1, 12));
      shake();
      this.showBriefly(puzzlement);
    });
    this.swipe(wrongWayCar, 'x', SWIPE_STEP, (touch) => {
      if (clearing) return;
      clearing = true;
      wrongWayCar.run(turnBy(180, 1), moveTo({ x: -190, y: -10 }, 1));
      for (const car of firstQueue) car.run(wait(2), moveBy({ x: 400, y: -240 }, 0.8));
      for (const car of secondQueue) car.run(wait(2.6), moveBy({ x: -178, y: -36 }, 0.6));
      this.after(2.6, () => {
        this.right(touch, 2);
        lesson.active = true;
        officer.picture = 'glad';
      });
    });
  }
}
