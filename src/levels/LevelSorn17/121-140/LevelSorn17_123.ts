import {
  area,
  EarlySorn17Level,
  hopBy,
  hopTo,
  levelScene,
  meet,
  moveBy,
  moveTo,
  picture,
  place,
  set,
  show,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('没有指南针，点出指向南方的路牌', {
  riverbank: picture('riverbank', { y: -40 }),
  northSign: picture({ leafy: 'signLeafy', read: 'signNorth' }, { x: -160, y: -20 }),
  southSign: picture({ leafy: 'signHidden', read: 'signSouth' }, { x: 150, y: -40 }),
  /** The middle of the south sign. As soon as this is seen, the sign is free. */
  board: area({ x: 140, y: 20, width: 60, height: 60 }),
  stump: picture('stump', { x: 72, y: -315 }),
  owl: picture({ dozing: 'owl', teaching: 'owlTeaching' }, { x: -170, y: 125, life: 'breathe' }),
  astronaut: picture(
    { lost: 'boy', startled: 'boyStartled', glad: 'boyGlad' },
    { x: 104, y: -10, life: 'breathe', emptyCorners: { lowerLeft: [130, 130] } },
  ),
  // The tip of its sign, which looks out from behind him.
  tip: area({ x: 230, y: 5, width: 50, height: 60 }),
  penguin: picture(
    { lost: 'penguin', glad: 'penguinGlad', awed: 'penguinAwed', left: 'penguinLeft', right: 'penguinRight' },
    { x: -146, y: -355, life: 'breathe', emptyCorners: { upperRight: [50, 115] } },
  ),
  remark: picture({ none: null, rings: 'rings', fright: 'fright' }, { x: -10, y: 230 }),
  penguinSays: picture({ nothing: null, notMine: 'notMine', soFar: 'soFar' }, { x: -110, y: -222 }),
  swallows: picture('swallows', { x: -60, y: 320, active: false, life: 'float' }),
});

/** Where the astronaut is out of the way. */
const ASIDE = { x: -30, y: -10 };
/** How far the penguin gets on its way home, as an x. */
const GOES_TO = 145;

/**
 * "No compass: tap the sign that points south." The stump's rings are wide on the right, and that sign is behind the
 * astronaut. Drag him away and tap it. A penguin with a suitcase has waited for the way home, and then reads how long
 * it is.
 */
export class LevelSorn17_123 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { northSign, southSign, board, stump, owl, astronaut, tip, penguin, remark, penguinSays, swallows } = this;
    const teach = () => {
      this.react(owl, 'teaching', 2.5);
      this.react(remark, 'rings', 2.5);
    };
    const startle = () => {
      this.react(astronaut, 'startled');
      this.react(remark, 'fright');
    };

    this.touch([southSign, tip], (touch) => {
      if (meet(astronaut, board)) return startle();
      this.right(touch, 2.6);
      southSign.run('read', set({ z: 1 }));
      astronaut.run('glad', hopTo(ASIDE, 0.4, { height: 50 }));
      // Off it waddles, the way the sign points, with its suitcase in tow.
      const waddle = () => penguin.flip(['left', 'right'], { fps: 7, times: Number.POSITIVE_INFINITY });
      penguin.run('glad', set({ z: 1 }), hopBy({}, 0.4, { height: 50 }), waddle, moveTo({ x: GOES_TO }, 1.5), 'awed');
      penguinSays.run(wait(1.9), place({ x: 168, y: -205 }), 'soFar');
      swallows.run(show(), moveBy({ x: 190 }, 1));
    });
    this.touch(northSign, { silent: true }, () => {
      northSign.picture = 'read';
      this.react(penguinSays, 'notMine');
      penguin.runIfIdle(wobble());
    });
    this.touch(owl, { silent: true }, teach);
    this.decoy(stump, teach);
    this.touch(penguin, { silent: true }, () => penguin.runIfIdle(wobble()));
    this.decoy(astronaut, 'tap', startle);
    this.drag(astronaut, {
      within: 'middle',
      from: board,
      tap: 'nothing',
      miss: 'wrong',
      missSound: 'click',
      missed: startle,
    });
  }
}
