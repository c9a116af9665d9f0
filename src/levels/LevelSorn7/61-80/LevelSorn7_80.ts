import { bob, hopTo, layer, levelScene, moveTo, picture, WriteLevel, wobble } from '#kit';

const scene = levelScene('小李说有专职司机天天接送，他坐哪辆车？', {
  mainLayer: layer({
    street: picture('street', { y: -40 }),
    stop: picture('stop', { x: -190, y: 95, springy: false }),
    car: picture('car1', { x: 140, y: 30 }),
    racer: picture('car2', { x: 130, y: -95 }),
    scooter: picture('car3', { x: 170, y: -230 }),
    rider: picture(
      { boasting: 'boy', waving: 'riderWaving', ashamed: 'riderAshamed' },
      { x: -165, y: -265, life: 'breathe' },
    ),
    friend: picture({ amazed: 'girl', laughing: 'friendLaughing' }, { x: -25, y: -280, life: 'breathe' }),
    boast: picture('boast', { x: -120, y: -40, life: 'float' }),
    nobody: picture('nobody', { x: 110, y: 130, active: false }),
    honk: picture('honk', { x: -175, y: 205, active: false }),
    bus: picture('car4', { y: 70 }),
    greeting: picture({ hello: 'mine', mum: 'mum' }, { y: -45, active: false }),
  }),
});

/** The units by which the street moves aside to show the bus's nose. */
const PEEP = 130;
/** Where on the screen the whole bus is in sight. */
const BUS_STOPS_AT = -80;

/**
 * "Xiao Li says that a driver of his own takes him everywhere. Which one is his?" Slide the street to the right and
 * touch the bus, which waits beyond the stop: the others have nobody at the wheel.
 */
export class LevelSorn7_80 extends WriteLevel.on(scene) {
  openTouch() {
    const { mainLayer, stop, car, racer, scooter, rider, friend, boast, nobody, honk, bus, greeting } = this;
    this.add_outside_the_window_left(bus);
    this.clickMainLayer(mainLayer);
    for (const one of [rider, friend]) this.clickTarget({ elementNode: one, stopPropagation: true, endType: 'error' });
    for (const vehicle of [car, racer, scooter])
      this.clickTarget({
        elementNode: vehicle,
        stopPropagation: true,
        endType: 'error',
        wrongCallback: () => {
          nobody.position = { x: vehicle.x, y: vehicle.y + 80 };
          this.showBriefly(nobody);
          vehicle.runIfIdle(wobble(2, 3));
        },
      });
    // Whoever thinks of the bus hears it, and sees its nose.
    this.clickTarget({
      elementNode: stop,
      endType: 'none',
      startCallback: () => {
        this.showBriefly(honk);
        if (mainLayer.x < PEEP) mainLayer.runIfIdle(moveTo({ x: PEEP }, 0.4));
      },
    });
    this.clickTarget({
      elementNode: bus,
      stopPropagation: true,
      endType: 'userCallback',
      endCallback: (event) => {
        this.right(event, 2.6);
        boast.active = false;
        greeting.active = true;
        rider.picture = 'waving';
        friend.picture = 'laughing';
        mainLayer.run(moveTo({ x: BUS_STOPS_AT - bus.x }, 0.3));
        rider.run(hopTo({ x: bus.x + 145 }, 0.5, { height: 20, hops: 2 }));
        friend.run(hopTo({ x: bus.x + 262 }, 0.5, { height: 20, hops: 2 }));
        greeting.x = bus.x + 185;
        // He has told the truth: the driver is his own. She is his mother.
        this.after(1, () => {
          greeting.picture = 'mum';
          greeting.position = { x: bus.x - 20, y: 225 };
          rider.picture = 'ashamed';
          friend.run(bob(3));
        });
      },
    });
  }
}
