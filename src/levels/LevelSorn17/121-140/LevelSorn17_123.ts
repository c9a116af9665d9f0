import { area, EarlySorn17Level, hopBy, hopTo, levelScene, moveBy, moveTo, picture, wobble } from '#kit';

const scene = levelScene('没有指南针，点出指向南方的路牌', {
  riverbank: picture('riverbank', { y: -40 }),
  northSign: picture({ leafy: 'signLeafy', read: 'signNorth' }, { x: -160, y: -20 }),
  southSign: picture({ leafy: 'signHidden', read: 'signSouth' }, { x: 150, y: -40 }),
  // The part of the sign that the astronaut must leave clear.
  south: area({ x: 180, y: -30, width: 80, height: 210 }),
  stump: picture('stump', { x: 72, y: -315 }),
  owl: picture({ dozing: 'owl', teaching: 'owlTeaching' }, { x: -170, y: 125, life: 'breathe' }),
  astronaut: picture({ lost: 'boy', startled: 'boyStartled', glad: 'boyGlad' }, { x: 104, y: -10, life: 'breathe' }),
  // The tip of its sign, which looks out from behind him.
  tip: area({ x: 230, y: 20, width: 50, height: 90 }),
  penguin: picture(
    { lost: 'penguin', glad: 'penguinGlad', left: 'penguinLeft', right: 'penguinRight' },
    { x: -146, y: -355, life: 'breathe' },
  ),
  rings: picture('rings', { x: -20, y: 235, active: false }),
  fright: picture('fright', { y: 225, active: false }),
  notMine: picture('notMine', { x: -110, y: -222, active: false }),
  goingHome: picture('goingHome', { x: 70, y: -222, active: false }),
  swallows: picture('swallows', { x: -60, y: 320, active: false, life: 'float' }),
});

/** Where the astronaut is out of the way. */
const ASIDE = { x: -30, y: -10 };
/** How far the penguin gets on its way home, as an x. */
const GOES_TO = 145;

/**
 * "No compass: tap the sign that points south." The stump's rings are wide on the right, and that sign is behind the
 * astronaut. Drag him away and tap it, or tap the tip that looks out behind him. A penguin with a suitcase has waited
 * for the way home.
 */
export class LevelSorn17_123 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const {
      northSign,
      southSign,
      south,
      stump,
      owl,
      astronaut,
      tip,
      penguin,
      rings,
      fright,
      notMine,
      goingHome,
      swallows,
    } = this;
    const teach = () => {
      fright.active = false;
      this.react(owl, 'teaching', 2.5);
      this.showBriefly(rings, 2.5);
    };

    const startle = () => {
      this.react(astronaut, 'startled');
      rings.active = false;
      this.showBriefly(fright);
    };
    this.touch([southSign, south, tip], (touch) => {
      rings.active = false;
      fright.active = false;
      this.right(touch, 2.6);
      astronaut.picture = 'glad';
      astronaut.run(hopTo(ASIDE, 0.4, { height: 50 }));
      southSign.picture = 'read';
      southSign.z = 1;
      penguin.picture = 'glad';
      // Off it waddles, the way the sign points, with its suitcase in tow.
      penguin.z = 1;
      const waddle = () => penguin.flip(['left', 'right'], { fps: 7, times: Number.POSITIVE_INFINITY });
      penguin.run(hopBy({}, 0.4, { height: 50 }), waddle, moveTo({ x: GOES_TO }, 1.5), () => {
        penguin.picture = 'glad';
        goingHome.active = true;
      });
      swallows.active = true;
      swallows.run(moveBy({ x: 190 }, 1));
    });
    this.touch(northSign, { silent: true }, () => {
      northSign.picture = 'read';
      this.showBriefly(notMine);
      penguin.runIfIdle(wobble());
    });
    this.touch(owl, { silent: true }, teach);
    this.decoy(stump, teach);
    this.touch(penguin, { silent: true }, () => penguin.runIfIdle(wobble()));
    this.drag(astronaut, {
      within: 'middle',
      tap: startle,
      drop: startle,
    });
  }
}
