/*
 * Runs the weighing scene, in which touching the bear's foot wins and the other animals, the
 * scales and the snacks lead to mockery. The win plays as several sequences side by side, on the
 * board, the bubble, the rabbit, the bear and the snacks. Nothing but their waits keeps them in
 * step, so a changed delay has to be changed in each of them.
 */
import { area, bob, hide, hopTo, label, levelScene, picture, SornLevel, scaleTo, together, wait } from '#kit';

const scene = levelScene('说好谁轻谁吃零食，大熊怎样才能吃到？', {
  clinic: picture('clinic', { y: -40 }),
  board: picture(
    { weighing: 'board', weighed: 'boardWeighed', heavier: 'boardHeavier' },
    { x: -125, y: 260, springy: false },
  ),
  snacks: picture('snacks', { x: 120, y: 245, life: 'breathe' }),
  scales: picture('balance', { x: 112, y: -380 }, { reading: label('10斤', { x: 30, y: -9, fontSize: 36 }) }),
  rabbit: picture({ smug: 'boy1', laughing: 'boyLaughing', shocked: 'boy2' }, { x: 152, y: -160, life: 'breathe' }),
  bear: picture(
    { plotting: 'man1', sighing: 'manSighing', treading: 'man2', munching: 'bearMunching' },
    { x: -108, y: -222, life: 'breathe' },
  ),
  tapping: picture('tapping', { x: -22, y: -372, life: 'shiver' }),
  foot: area({ x: -102, y: -390, width: 180, height: 84 }),
  says: picture(
    { none: null, weighFirst: 'weighFirst', onlyCarrot: 'onlyCarrot', stillRising: 'stillRising' },
    { x: 140, y: 75 },
  ),
  letGo: picture('letGo', { x: -95, y: 5, active: false }),
});

/** Where the bear catches the snacks. */
const IN_PAWS = { x: -95, y: -250 };
/** The seconds until the rabbit notices the reading. */
const DOUBLE_TAKE = 0.15;

/** "The lighter one gets the snacks. How does the bear get them?" Tap his foot: he treads on the rabbit's scales. */
export class LevelSorn17_245 extends SornLevel.on(scene) {
  openTouch() {
    const { board, snacks, scales, reading, rabbit, bear, tapping, foot, says, letGo } = this;
    const gloat = () => {
      this.react(rabbit, 'laughing');
      this.react(bear, 'sighing');
      rabbit.run(bob());
    };
    this.decoy([scales, rabbit, bear], gloat);
    this.drag(snacks, {
      tap: 'offer',
      miss: 'home',
      missed: () => {
        gloat();
        this.react(says, 'weighFirst');
      },
    });
    // Pulling at the foot brings just a hint; the winning touch is registered separately below.
    this.touch(foot, { on: 'move', silent: true }, () => this.showBriefly(letGo));
    this.touch(foot, (touch) => {
      this.right(touch, 2.2);
      tapping.active = false;
      bear.run('treading', wait(0.7), 'munching');
      // Whatever he eats weighs on the scales too.
      reading.text = '88斤';
      this.after(1.2, () => {
        reading.text = '99斤';
      });
      // The scales jump at once and the board follows after 0.15. The second wait of 1.05 brings
      // it to 1.2, the moment when the reading turns to 99.
      board.run(wait(DOUBLE_TAKE), 'weighed', wait(1.05), 'heavier');
      says.run(wait(DOUBLE_TAKE), 'onlyCarrot', wait(1.05), 'stillRising');
      rabbit.run(wait(DOUBLE_TAKE), 'shocked', wait(1.05), bob());
      snacks.z = 1;
      // The flight takes 0.7, as long as the bear waits before munching: the loose snacks vanish
      // just as his picture shows them in his paws.
      snacks.run(together(hopTo(IN_PAWS, 0.7, { height: 90 }), scaleTo(0.8, 0.7)), hide());
    });
  }
}
