import {
  area,
  EarlySorn17Level,
  eased,
  hide,
  hopTo,
  levelScene,
  meet,
  moveTo,
  picture,
  scaleTo,
  show,
  together,
  turnTo,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('公主被坏人关起来了，帮她逃出去', {
  cellar: picture('cellar', { y: -40 }),
  wall: picture('wall', { y: 98 }),
  door: area({ x: -125, y: 20, width: 190, height: 380 }),
  jailer: picture(
    {
      dozing: 'jailerDozing',
      gloating: 'jailerGloating',
      washed: 'jailerWashed',
      baffled: 'jailerBaffled',
      drenched: 'jailerDrenched',
    },
    { x: -125, y: 115 },
  ),
  crack: picture({ thin: 'crack', open: 'hole' }, { x: 140, y: 70 }),
  portrait: picture({ smug: 'portrait', aghast: 'portraitAghast' }, { x: 134, y: 92, springy: false }),
  chip: picture('chip', { x: 5, y: -215, active: false }),
  princess: picture(
    { sad: 'princessSad', reading: 'princessReading', free: 'princessFree', squirting: 'princessSquirts' },
    { x: 55, y: -145, life: 'breathe' },
  ),
  says: picture(
    {
      nothing: null,
      ironDoor: 'ironDoor',
      thanks: 'thanks',
      noTime: 'noTime',
      myWall: 'myWall',
      washedAlready: 'washedAlready',
    },
    { x: -95, y: 228 },
  ),
  jet: picture('jet', { x: -8, y: 72, active: false }),
  sorry: picture('sorry', { x: 110, y: -98, active: false }),
  book: picture('book', { x: -15, y: -376 }),
  gun: picture('gun', { x: -155, y: -330 }),
  hammer: picture('hammer', { x: 175, y: -345 }),
});

/** Where the portrait lies when it has come off the wall. */
const ON_THE_FLOOR = { x: 165, y: -205 };

/**
 * "The princess is locked up. Help her escape." Drag the hammer to the crack, which the jailer has covered with his
 * portrait: the door is iron, but the wall isn't.
 */
export class LevelSorn17_102 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { wall, door, jailer, crack, portrait, chip, princess, says, jet, sorry, book, gun, hammer } = this;
    const mock = (face: 'gloating' | 'washed', words: 'ironDoor' | 'thanks' | 'noTime') => {
      this.react(jailer, face);
      this.react(says, words);
    };

    const fall = () => {
      portrait.run(together(eased(moveTo(ON_THE_FLOOR, 0.4), 'in'), turnTo(-14, 0.4)));
    };

    this.decoyAsOne([wall, princess], (touch) => {
      if (touch.over(princess)) this.react(princess, 'reading', 1);
      else if (touch.over(door)) mock('gloating', 'ironDoor');
    });
    this.drag(portrait, { tap: fall, drop: fall });
    this.drag(gun, { missed: () => mock('washed', 'thanks') });
    this.drag(book, {
      missed: () => {
        mock('gloating', 'noTime');
        this.react(princess, 'reading', 1.8);
      },
    });
    this.drag(hammer, {
      to: crack,
      missed: () => meet(hammer, door) && mock('gloating', 'ironDoor'),
      hit: () => {
        this.right(crack, 3.2);
        hammer.active = false;
        crack.picture = 'open';
        chip.active = true;
        fall();
        portrait.run(wait(0.9), 'aghast', wobble(2));
        sorry.run(wait(0.9), show());
        // Not without saying goodbye.
        princess.run(
          'free',
          wait(0.3),
          together(hopTo({ x: 140, y: 45 }, 0.6, { height: 80 }), scaleTo(0.7, 0.6)),
          wait(1.1),
          'squirting',
        );
        gun.run(wait(2), hide());
        jet.run(wait(2), show());
        jailer.run('baffled', wait(2), 'drenched', wobble(2, 4));
        says.run('myWall', wait(2), 'washedAlready');
      },
    });
  }
}
