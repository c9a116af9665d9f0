import { bob, hopTo, layer, levelScene, moveTo, type Node, picture, place, show, WriteLevel, wait, wobble } from '#kit';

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
    const standing = (thing: Node, wrongCallback: () => void) =>
      this.clickTarget({ elementNode: thing, stopPropagation: true, endType: 'error', wrongCallback });
    standing(rider, () => this.react(rider, 'waving'));
    standing(friend, () => this.react(friend, 'laughing'));
    for (const vehicle of [car, racer, scooter])
      standing(vehicle, () => {
        nobody.position = { x: vehicle.x, y: vehicle.y + 80 };
        this.showBriefly(nobody);
        vehicle.runIfIdle(wobble(2, 3));
      });
    // Whoever thinks of the bus hears it.
    stop.on('start', () => this.showBriefly(honk));
    this.clickTarget({
      elementNode: bus,
      stopPropagation: true,
      endType: 'userCallback',
      endCallback: (event) => {
        this.right(event, 2.6);
        boast.active = false;
        mainLayer.run(moveTo({ x: BUS_STOPS_AT - bus.x }, 0.3));
        // He has told the truth: the driver is his own. She is his mother.
        rider.run('waving', hopTo({ x: bus.x + 145 }, 0.5, { height: 20, hops: 2 }), wait(0.5), 'ashamed');
        friend.run('laughing', hopTo({ x: bus.x + 262 }, 0.5, { height: 20, hops: 2 }), wait(0.5), bob(3));
        greeting.run(place({ x: bus.x + 185 }), show(), wait(1), place({ x: bus.x - 20, y: 225 }), 'mum');
      },
    });
  }
}
