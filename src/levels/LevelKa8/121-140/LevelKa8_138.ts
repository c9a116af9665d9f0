import { bob, hopTo, KaLevel, levelScene, moveTo, picture, show, turnTo, wait, wobble } from '#kit';

/** The angle of the seesaw with one end on the ground, in degrees. */
const TILT = 17;

const scene = levelScene('图里什么最重？', {
  hills: picture('bg', { y: -40 }),
  missingWord: picture('missingWord', { x: -3, y: -274, active: false }),
  tree: picture('tree', { x: 115, y: 190, life: 'sway' }),
  plank: picture(
    'plank',
    { x: 10, y: -115, rotation: -TILT },
    {
      elephant: picture(
        { smug: 'elephant', laughing: 'elephantLaughing', lifted: 'elephantLifted' },
        { x: -114, y: 100, life: 'breathe' },
      ),
    },
  ),
  melon: picture('fruit', { x: -165, y: -372 }),
  cat: picture('cat', { x: -164, y: -218, active: false, life: 'breathe' }),
  whoCalled: picture('whoCalled', { x: -64, y: -150, active: false }),
  tangerine: picture({ plain: 'tangerine', mighty: 'tangerineMighty' }, { x: 180, y: -380 }),
});

/** Where a fruit sits on the seesaw's free end, while that is up and when it is down. */
const SEAT_UP = { x: 150, y: 0 };
const SEAT_DOWN = { x: 162, y: -100 };

/**
 * "What in the picture weighs most?" Tap the tangerine: the signpost's saying, "the big picture weighs most", has a gap
 * at a word that sounds like "tangerine" in Chinese.
 */
export class LevelKa8_138 extends KaLevel.on(scene) {
  openTouch() {
    const { hills, missingWord, tree, plank, elephant, melon, cat, whoCalled, tangerine } = this;
    const leap = { height: 130 };
    const melonHome = melon.position;

    // Everything but the tangerine lets the touch through to the hills.
    this.decoy(hills, (touch) => {
      this.react(elephant, 'laughing', 1.3);
      if (touch.over(melon)) melon.runIfIdle(hopTo(SEAT_UP, 0.4, leap), wait(0.5), hopTo(melonHome, 0.4, leap));
      else if (touch.over(tree)) tree.runIfIdle(wobble(2, 3));
    });
    this.touch(tangerine, () => {
      this.right(tangerine, 2.3);
      tangerine.run(hopTo(SEAT_UP, 0.3, leap), 'mighty', moveTo(SEAT_DOWN, 0.12));
      plank.run(wait(0.3), turnTo(TILT, 0.12));
      elephant.run(wait(0.3), 'lifted', wait(0.1), hopTo(elephant.position, 0.6, leap));
      missingWord.run(wait(0.3), show(), bob());
      // Fat ginger cats are called just that.
      cat.run(wait(1), show(), bob());
      whoCalled.run(wait(1), show());
    });
  }
}
