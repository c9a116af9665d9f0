import {
  area,
  EarlySorn17Level,
  fadeTo,
  inTurn,
  levelScene,
  moveBy,
  moveTo,
  on,
  picture,
  pulse,
  scaleTo,
  together,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('危险！海里有大鲨鱼，快救小猪', {
  sea: picture('sea', { y: -40 }),
  shark: picture({ hungry: 'shark', gloating: 'sharkGloating', sick: 'sharkSick' }, { x: 85, y: -358, life: 'float' }),
  water: picture('water', { y: -412 }),
  umbrella: picture('umbrella', { x: -8, y: 4, life: 'float' }),
  trail: picture('trail', { x: 20, y: 40, opacity: 0 }),
  fart: picture('fart', { x: 75, y: -215, active: false, life: 'breathe' }),
  pig: picture(
    { bloated: 'man', straining: 'pigStraining', flying: 'pigFlying' },
    { x: -45, y: -208, life: 'float' },
    {
      rumble: picture('rumble', { x: 150, y: 50, life: 'shiver' }),
      bottom: area({ x: 105, y: 15, width: 190, height: 170 }),
    },
  ),
  says: picture({ nothing: null, tooMany: 'tooMany', lostAppetite: 'lostAppetite' }, { x: -90, y: -45 }),
});

/** How far the pig shoots up, in units. */
const LIFT_OFF = 500;

/** "Danger, a big shark in the sea! Save the pig." Tap its bottom: after all those sweet potatoes it is a rocket. */
export class LevelSorn17_117 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { shark, water, umbrella, trail, fart, pig, rumble, bottom, says } = this;
    this.decoy([pig, umbrella], 'tap', () => {
      this.react(pig, 'straining', 1.8);
      pig.run(pulse(2, 1.12));
      this.react(says, 'tooMany', 1.8);
    });
    this.decoy([water, shark], 'tap', () => this.react(shark, 'gloating'));
    this.touch(bottom, { afterWin: false }, (touch) => {
      this.right(touch);
      fart.active = true;
      rumble.active = false;
      pig.picture = 'flying';
      shark.picture = 'sick';
      says.picture = 'lostAppetite';
      says.position = { x: -105, y: -235 };
      pig.run(wait(0.3), together(moveBy({ y: LIFT_OFF }, 1), on(trail, inTurn(wait(0.5), fadeTo(255, 0.5)))));
      umbrella.run(wait(0.3), together(moveTo({ x: -150, y: -20 }, 0.8), turnTo(-12, 0.8), scaleTo(0.5, 0.8)));
    });
  }
}
