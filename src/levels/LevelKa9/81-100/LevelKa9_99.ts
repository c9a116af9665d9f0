import { eased, fadeTo, hide, KaLevel, levelScene, mask, meet, moveTo, picture, set, show, wait } from '#kit';

const scene = levelScene('路障不能撤走，怎么让蓝车通过？', {
  road: picture('bg', { y: -40 }),
  redCar: picture(
    { asleep: 'car_1', woken: 'redCarWoken' },
    { x: -102, y: -275, life: 'breathe' },
    { snore: picture('snore', { x: 40, y: 135, life: 'float' }) },
  ),
  dust: picture('dust', { x: 102, y: -220, opacity: 0 }),
  lanes: mask(
    { width: 506, height: 816, y: -40 },
    {
      blueCar: picture(
        { waiting: 'car_2', refusing: 'blueCarRefusing', happy: 'blueCarHappy', winking: 'blueCarWinking' },
        { x: 102, y: -235, life: 'shiver' },
      ),
    },
  ),
  trafficLight: picture('trafficLight', { y: 110 }),
  goSign: picture('symbol', { x: -102, y: 260 }),
  stopSign: picture('hinder', { x: 102, y: 10 }),
  refusal: picture('refusal', { x: 60, y: -100, active: false }),
  itIsMine: picture('itIsMine', { x: -95, y: -95, active: false }),
  thanks: picture('thanks', { x: -73, y: 95, active: false }),
  outcry: picture('outcry', { x: -95, y: -95, active: false }),
});

/** Where the blue car stops to hoot. */
const PAST_THE_SIGN = 260;

/**
 * "The barrier must not be taken away. How does the blue car get through?" Swap it with the blue sign: the red car
 * sleeps anyway.
 */
export class LevelKa9_99 extends KaLevel.on(scene) {
  openTouch() {
    const { redCar, snore, dust, blueCar, trafficLight, goSign, stopSign, refusal, itIsMine, thanks, outcry } = this;
    const refuse = () => {
      this.react(blueCar, 'refusing');
      this.showBriefly(refusal);
    };
    const wake = () => {
      this.react(redCar, 'woken');
      this.flash(snore, { opacity: 0 }, 2);
      this.showBriefly(itIsMine);
    };

    this.decoy(redCar, wake);
    this.decoy(blueCar, refuse);
    this.touch(trafficLight, refuse);
    this.drag([goSign, stopSign], {
      fits: () => meet(goSign, stopSign),
      missed: (_touch, sign) => (sign === goSign ? wake() : refuse()),
      hit: () => {
        this.put(goSign, stopSign.startPos);
        this.put(stopSign, goSign.startPos);
        this.right(goSign, 2.8);
        blueCar.run('happy', eased(moveTo({ y: PAST_THE_SIGN }, 1.4), 'inOut'), set({ life: 'breathe' }), 'winking');
        thanks.run(wait(1.4), show());
        // Its bubble needs the room.
        trafficLight.run(wait(1.4), hide());
        dust.run(wait(0.6), fadeTo(255, 0.4));
        redCar.picture = 'woken';
        snore.active = false;
        outcry.active = true;
      },
    });
  }
}
