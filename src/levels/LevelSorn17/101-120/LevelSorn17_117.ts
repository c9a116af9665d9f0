import {
  area,
  EarlySorn17Level,
  fadeTo,
  hide,
  levelScene,
  moveBy,
  moveTo,
  picture,
  pulse,
  scaleTo,
  set,
  show,
  stir,
  together,
  turnTo,
  wait,
} from '#kit';

/** The umbrella, without the air on both sides of its pole. */
const UMBRELLA = [
  [-155, 190],
  [155, 190],
  [155, 25],
  [35, 25],
  [35, -190],
  [-35, -190],
  [-35, 25],
  [-155, 25],
] as const;

const scene = levelScene('危险！海里有大鲨鱼，快救小猪', {
  sea: picture('sea', { y: -40 }),
  waves: area({ y: -382, width: 510, height: 140 }),
  shark: picture(
    { hungry: 'shark', gloating: 'sharkGloating', sick: 'sharkSick', eating: 'sharkEating', bathing: 'sharkBathing' },
    { x: 95, y: -372, life: 'float', emptyCorners: { upperLeft: [110, 55], upperRight: [80, 90] } },
  ),
  water: picture('water', { y: -412 }),
  umbrella: picture('umbrella', { x: -22, y: 22, life: 'float', outline: UMBRELLA, exact: true }),
  trail: picture('trail', { x: 0, y: 60, opacity: 0 }),
  fart: picture('fart', { x: 75, y: -215, active: false, life: 'breathe' }),
  pig: picture(
    { bloated: 'man', straining: 'pigStraining', flying: 'pigFlying' },
    { x: -45, y: -198, life: 'float', emptyCorners: { upperRight: [75, 50], lowerRight: [150, 45] } },
    {
      rumble: picture('rumble', { x: 150, y: 50, life: 'shiver' }),
      bottom: area({ x: 97, y: -6, width: 110, height: 128 }),
    },
  ),
  says: picture(
    { nothing: null, tooMany: 'tooMany', lostAppetite: 'lostAppetite', bubbleBath: 'bubbleBath' },
    { x: -90, y: -45 },
  ),
});

/** How far the pig shoots up, in units. */
const LIFT_OFF = 500;

/**
 * "Danger, a big shark in the sea! Save the pig." Tap its bottom: after all those sweet potatoes it is a rocket. The
 * shark then tries a sweet potato too, but under water that only makes a bubble bath.
 */
export class LevelSorn17_117 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { waves, shark, umbrella, trail, fart, pig, rumble, bottom, says } = this;
    const moan = () => {
      this.react(pig, 'straining');
      this.react(says, 'tooMany');
    };

    stir(shark);
    this.decoy([waves, shark], 'tap', () => this.react(shark, 'gloating'));
    this.decoy([pig, umbrella], 'tap', () => {
      moan();
      pig.run(pulse(2, 1.12));
    });
    this.touch(rumble, { silent: true }, moan);
    this.touch(bottom, 'move', moan);
    this.touch(bottom, (touch) => {
      this.right(touch, 3.4);
      rumble.active = false;
      fart.run(show(), wait(2.2), hide());
      pig.run('flying', wait(0.3), together(moveBy({ y: LIFT_OFF }, 1), scaleTo(0.55, 1)));
      trail.run(wait(0.8), fadeTo(255, 0.5));
      umbrella.run(wait(0.3), together(moveTo({ x: -170, y: -372 }, 0.8), turnTo(180, 0.8), scaleTo(0.4, 0.8)));
      // The shark tries what the pig has left.
      shark.run('sick', wait(1.5), 'eating', wait(0.7), 'bathing', set({ x: 108, y: -328 }));
      says.run(
        'nothing',
        set({ x: -100, y: -250, z: 1 }),
        wait(0.7),
        'lostAppetite',
        wait(0.8),
        'nothing',
        wait(0.9),
        'bubbleBath',
      );
    });
  }
}
