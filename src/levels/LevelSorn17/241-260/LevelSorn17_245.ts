import {
  area,
  bob,
  hopTo,
  label,
  levelScene,
  meet,
  middleOf,
  picture,
  SornLevel,
  scaleTo,
  type Touch,
  together,
  wobble,
} from '#kit';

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
  // It reaches onto the scales, so that a foot which is dragged there wins too.
  foot: area({ x: -35, y: -365, width: 270, height: 150 }),
  says: picture(
    { none: null, weighFirst: 'weighFirst', onlyCarrot: 'onlyCarrot', stillRising: 'stillRising' },
    { x: 140, y: 75 },
  ),
});

/** Where the bear holds the snacks. */
const IN_PAWS = { x: -95, y: -250 };
/** The seconds until the rabbit notices the reading. */
const DOUBLE_TAKE = 0.15;

/**
 * "The lighter one gets the snacks. How does the bear get them?" Tap his foot, or drag him over: he treads on the
 * rabbit's scales.
 */
export class LevelSorn17_245 extends SornLevel.on(scene) {
  openTouch() {
    const { board, snacks, scales, reading, rabbit, bear, tapping, foot, says } = this;
    const gloat = () => {
      this.react(rabbit, 'laughing');
      this.react(bear, 'sighing');
      rabbit.run(bob());
    };

    this.decoy([scales, rabbit], gloat);
    this.drag(snacks, {
      tap: () => snacks.run(wobble()),
      miss: 'home',
      missed: () => {
        if (!meet(snacks, rabbit)) return;
        this.react(rabbit, 'laughing');
        this.react(says, 'weighFirst');
      },
    });
    const tread = (touch: Touch) => {
      this.right(touch, 2.2);
      bear.picture = 'treading';
      tapping.active = false;
      reading.text = '88斤';
      snacks.z = 1;
      snacks.run(together(hopTo(IN_PAWS, 0.7, { height: 90 }), scaleTo(0.8, 0.7)));
      this.after(DOUBLE_TAKE, () => {
        rabbit.picture = 'shocked';
        board.picture = 'weighed';
        says.picture = 'onlyCarrot';
      });
      // Whatever he eats weighs on the scales too.
      this.after(1.2, () => {
        bear.picture = 'munching';
        snacks.scale = 0.6;
        reading.text = '99斤';
        board.picture = 'heavier';
        says.picture = 'stillRising';
        rabbit.run(bob());
      });
    };
    this.drag(bear, {
      tap: (touch) => {
        this.wrong(touch, 'click');
        gloat();
      },
      by: () => middleOf(bear, 0.3, 1),
      to: scales,
      miss: 'home',
      hit: (touch) => {
        this.sendHome(bear);
        tread(touch);
      },
    });
    this.touch(foot, tread);
  }
}
