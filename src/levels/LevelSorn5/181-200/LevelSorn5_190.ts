import { area, fadeTo, hopTo, isTap, levelScene, picture, set, show, WriteLevel, wait, wobble } from '#kit';

const scene = levelScene('堵在路上热坏了，怎么让他凉快？', {
  desert: picture('desert', { y: -40 }),
  night: picture('night', { y: -40, opacity: 0 }),
  moon: picture('moon', { x: -150, y: 275, active: false, life: 'float' }),
  sun: picture({ smug: 'sun', gloating: 'sunGloating' }, { x: 10, y: 225, life: 'breathe' }),
  firstCar: picture('car1', { x: -135, y: -115 }),
  secondCar: picture('car2', { x: 135, y: -115 }),
  hotCar: picture(
    { sweating: 'car3', blownAt: 'carBlownAt', relieved: 'carRelieved', empty: 'carEmpty', abandoned: 'carAbandoned' },
    { x: -10, y: -300, life: 'breathe' },
  ),
  carWindow: picture('windowSpr', { x: 44, y: -258 }),
  iceCream: picture({ firm: 'iceCream', melted: 'iceCreamMelted' }, { x: -185, y: -25 }),
  complaint: picture(
    { hot: 'bubble', hotter: 'hotWind', melted: 'meltsFaster', none: null, abandoned: 'andMe' },
    { x: -80, y: -125, life: 'float' },
  ),
  sledge: picture('sledge', { x: 40, y: -220, active: false }),
  rubbedSide: area({
    x: -10,
    y: -300,
    width: 400,
    height: 270,
    emptyCorners: { upperLeft: [60, 130], upperRight: [85, 130] },
  }),
});

/** Where the sledge flies in the end. */
const ABOVE_THE_JAM = { x: 30, y: 118 };

/**
 * "Stuck in a traffic jam, and so hot! How does he cool off?" Drag the sun sideways off the screen, and night falls:
 * time for Father Christmas to go on by sledge. His car has to wait. Rubbing his car or pulling the window down opens
 * it, but the wind is even hotter, and the sun gloats. The ice cream melts before he can lick it.
 */
export class LevelSorn5_190 extends WriteLevel.on(scene) {
  openTouch() {
    const { night, moon, sun, firstCar, secondCar, hotCar, carWindow, iceCream, complaint, sledge, rubbedSide } = this;
    const openWindow = () => {
      carWindow.active = false;
      complaint.picture = 'hotter';
      hotCar.picture = 'blownAt';
      hotCar.runIfIdle(wobble(2, 2));
      this.react(sun, 'gloating');
    };
    for (const thing of [firstCar, secondCar])
      this.clickTarget({ elementNode: thing, endType: 'error', startCallback: () => thing.runIfIdle(wobble(2, 2)) });
    for (const thing of [complaint, rubbedSide])
      this.clickError({ elementNode: thing, wrongCallback: () => hotCar.runIfIdle(wobble(2, 2)) });
    this.rubTarget({
      elementNode: rubbedSide,
      stopPropagation: true,
      axis: 'any',
      progressCallback: () => hotCar.runIfIdle(wobble(1, 2)),
      rubCallback: openWindow,
    });
    this.slideTarget({ elementNode: rubbedSide, direction: 'bottomY', showLose: false, endCallback: openWindow });
    this.clickTarget({
      elementNode: iceCream,
      limitedRange: 'default',
      endType: 'userCallback',
      endCallback: (event) => {
        // It hangs before the first car.
        if (isTap(event) && firstCar.covers(event.point)) this.wrong(event, 'click');
        this.moveTargetTo(iceCream);
        this.react(iceCream, 'melted', 2.4);
        this.react(complaint, 'melted', 2.4);
        this.react(sun, 'gloating');
      },
    });
    this.clickTarget({
      elementNode: sun,
      limitedRange: 'default',
      moveY: false,
      endType: 'userCallback',
      endCallback: () => {
        if (!this.isOutScreen({ elementNode: sun })) return this.react(sun, 'gloating');
        this.right(hotCar, 2.8);
        sun.run(fadeTo(0, 0.2));
        night.run(fadeTo(255, 0.4));
        moon.active = true;
        carWindow.active = false;
        sledge.run(wait(0.6), show(), hopTo(ABOVE_THE_JAM, 0.7, { height: 60 }), set({ life: 'float' }));
        hotCar.run('relieved', wait(0.6), 'empty', wait(0.7), 'abandoned', wobble(2, 2));
        complaint.run('none', wait(1.3), 'abandoned');
      },
    });
  }
}
