import {
  area,
  bob,
  eased,
  hide,
  hopTo,
  levelScene,
  moveBy,
  moveTo,
  type Node,
  type Point,
  picture,
  SornLevel,
  show,
  stir,
  together,
  turnBy,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('大力士永远举不起什么？', {
  street: picture('street', { y: -40 }),
  house: picture('house', { x: -162, y: -85 }),
  strongman: picture(
    { proud: 'man', whistling: 'manWhistling', liftingHimself: 'manLiftingHimself', lifted: 'manLifted' },
    { x: 45, y: -68, life: 'breathe', emptyCorners: { lower: [65, 255] } },
  ),
  barbell: picture(
    'barbell',
    { x: 45, y: 116 },
    {
      weights: [-152, 152].map((x) => area({ x, width: 60, height: 140 })),
      // Between his hands.
      bar: area({ width: 140, height: 40 }),
    },
  ),
  bus: picture('bus', { x: 145, y: -362 }),
  elephant: picture(
    { standing: 'elephant', lifted: 'elephantLifted', laughing: 'elephantLaughing', carrying: 'elephantCarrying' },
    { x: -126, y: -356, life: 'breathe' },
  ),
  echo: picture('echo', { x: 174, y: -187, active: false }),
  boast: picture('boast', { x: -125, y: 10, active: false }),
});

/** How long the strongman shows off with a load, from the ground up and down again, in seconds. */
const SHOW_SECONDS = 2;
/** How long a load flies to the barbell or back, in seconds. */
const TOSS_SECONDS = 0.3;

/**
 * "What can the strongman never lift?" Tap the man himself: he lifts anything else that is tapped. The elephant then
 * does it with ease.
 */
export class LevelSorn17_261 extends SornLevel.on(scene) {
  openTouch() {
    const { house, strongman, barbell, weights, bar, bus, elephant, echo, boast } = this;
    const loads: readonly Node[] = [house, bus, elephant];
    const toss = (to: Point) => hopTo(to, TOSS_SECONDS, { height: 80 });
    const rollAway = together(moveBy({ x: 500 }, 0.6), turnBy(180, 0.6));
    const underHim = { x: strongman.x, y: -318 };
    const showOff = () => {
      this.react(strongman, 'whistling', SHOW_SECONDS);
      this.showBriefly(boast, SHOW_SECONDS);
    };
    const lift = (load: Node) => {
      if (load === elephant) this.react(elephant, 'lifted', SHOW_SECONDS);
      const onBar = { x: barbell.x, y: barbell.y + load.height / 2 };
      load.runAs('toss', toss(onBar), wait(SHOW_SECONDS - 2 * TOSS_SECONDS), toss(load.startPos));
    };

    for (const load of loads) stir(load);
    this.decoy([...loads, ...weights, bar], (_touch, thing) => {
      if (strongman.picture === 'whistling') return;
      showOff();
      if (loads.includes(thing)) lift(thing);
    });
    this.touch(strongman, () => {
      this.right(strongman, 2.6);
      for (const load of [house, bus]) load.runAs('toss', toss(load.startPos));
      // It makes way for the elephant.
      bus.run(wait(0.7), moveBy({ x: 500 }, 0.6));
      barbell.run(eased(moveTo({ y: -216 }, 0.25), 'in'), bob(1, 16), wait(0.45), rollAway, hide());
      strongman.run('liftingHimself', wobble(4, 2), 'lifted', moveTo({ y: -28 }, 0.4));
      elephant.runAs('toss', 'laughing', toss(elephant.startPos), wait(0.66), 'carrying', moveTo(underHim, 0.4));
      echo.run(wait(1.4), show());
    });
  }
}
