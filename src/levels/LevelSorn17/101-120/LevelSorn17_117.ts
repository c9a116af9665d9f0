import {
  area,
  bob,
  EarlySorn17Level,
  eased,
  fadeTo,
  inTurn,
  levelScene,
  moveBy,
  moveTo,
  on,
  picture,
  pulse,
  scaleTo,
  stir,
  together,
  turnTo,
  wait,
} from '#kit';

const scene = levelScene('危险！海里有大鲨鱼，快救小猪', {
  sea: picture('sea', { y: -40 }),
  shark: picture(
    { hungry: 'shark', gloating: 'sharkGloating', sick: 'sharkSick', eating: 'sharkEating', flying: 'sharkFlying' },
    { x: 95, y: -372, life: 'float' },
  ),
  water: picture('water', { y: -412 }),
  umbrella: picture('umbrella', { x: -22, y: 22, life: 'float' }),
  trail: picture('trail', { x: 0, y: 60, opacity: 0 }),
  fart: picture('fart', { x: 75, y: -215, active: false, life: 'breathe' }),
  pig: picture(
    { bloated: 'man', straining: 'pigStraining', flying: 'pigFlying' },
    { x: -45, y: -198, life: 'float' },
    {
      rumble: picture('rumble', { x: 150, y: 50, life: 'shiver' }),
      bottom: area({ x: 85, y: 0, width: 220, height: 180 }),
    },
  ),
  says: picture(
    { nothing: null, tooMany: 'tooMany', lostAppetite: 'lostAppetite', meToo: 'meToo' },
    { x: -90, y: -45 },
  ),
});

/** How far the pig shoots up, in units. */
const LIFT_OFF = 500;

/**
 * "Danger, a big shark in the sea! Save the pig." Tap its bottom: after all those sweet potatoes it is a rocket. The
 * shark then tries a sweet potato too.
 */
export class LevelSorn17_117 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { shark, water, umbrella, trail, fart, pig, rumble, bottom, says } = this;
    const showLostAppetite = () => {
      says.picture = 'lostAppetite';
    };

    const moan = () => {
      this.react(pig, 'straining');
      this.react(says, 'tooMany');
    };
    this.touch([pig, umbrella], { on: 'press', silent: true }, moan);
    this.touch(bottom, 'move', moan);
    this.decoy([pig, umbrella], 'tap', () => pig.run(pulse(2, 1.12)));
    this.decoy([water, shark], 'tap', () => this.react(shark, 'gloating'));
    stir(shark);
    this.touch([water, shark], 'move', () => this.react(shark, 'gloating'));
    this.touch(bottom, (touch) => {
      this.right(touch, 3.4);
      if (fart.active) return;
      fart.active = true;
      rumble.active = false;
      pig.picture = 'flying';
      shark.picture = 'sick';
      says.picture = 'nothing';
      says.position = { x: -100, y: -250 };
      this.after(0.7, showLostAppetite);
      this.after(1.5, () => {
        says.picture = 'nothing';
        shark.picture = 'eating';
        shark.run(bob(2, 12));
      });
      this.after(2.2, () => {
        shark.stopRuns();
        shark.picture = 'flying';
        fart.active = false;
        shark.z = 1;
        shark.run(eased(moveTo({ x: 20, y: -105 }, 0.5), 'out'), () => {
          says.z = 1;
          says.picture = 'meToo';
          says.position = { x: -90, y: 40 };
        });
      });
      pig.run(
        wait(0.3),
        together(moveBy({ y: LIFT_OFF }, 1), scaleTo(0.65, 1), on(trail, inTurn(wait(0.5), fadeTo(255, 0.5)))),
      );
      umbrella.run(wait(0.3), together(moveTo({ x: -170, y: -372 }, 0.8), turnTo(180, 0.8), scaleTo(0.4, 0.8)));
    });
  }
}
