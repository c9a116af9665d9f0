import { bob, counter, hopTo, levelScene, line, picture, SornLevel, show, squash, stretch, wait } from '#kit';

/** The upper edge of the restaurant. */
const CEILING = 366;

const scene = levelScene('罩子下面一共有几颗樱桃？', {
  restaurant: picture('table', { y: 60 }),
  fox: picture({ inviting: 'fox', laughing: 'foxLaughing', found: 'foxFound' }, { x: -135, y: 45, life: 'breathe' }),
  lowerCakes: [picture('dice1', { x: 58, y: -150 }), picture('dice3', { x: 142, y: -150 })],
  topCake: picture('dice2', { x: 100, y: -70 }),
  // It sleeps before the top cake's only cherry.
  chick: picture({ asleep: 'chick', awake: 'chickAwake' }, { x: 100, y: -76, life: 'breathe' }),
  rope: line({ x: 100, y: CEILING }, { x: 100, y: 0 }),
  // The anchor lies a little above the rim: the cover counts as lifted as soon as the top cake peeps out.
  cover: picture('cup', { x: 100, y: -160, anchorY: 0.2 }),
  forks: picture('forks', { x: -150, y: -178 }),
  noGuessing: picture('noGuessing', { x: -15, y: 215, active: false }),
  miscounted: picture('miscounted', { x: -35, y: 215, active: false }),
  noneMissing: picture('noneMissing', { x: 78, y: 95, active: false }),
  total: counter(),
});

const CHERRIES = 9;
/** How far above the top cake the cover must be, in units. */
const CLEARANCE = 35;
/** The height at which the chick sits on the top cake. */
const ON_TOP = 2;
/** How far the cover's knob lies above its anchor, in units. */
const KNOB = 195;
/** The cover's highest place. */
const HIGHEST = 125;

/**
 * "How many cherries are there under the cover?" Lift it high, look behind the chick, and answer 9. The chick claims to
 * have guarded them all.
 */
export class LevelSorn17_307 extends SornLevel.on(scene) {
  openTouch() {
    const { fox, topCake, chick, rope, cover, noGuessing, miscounted, noneMissing, total } = this;
    const lifted = () => cover.y >= topCake.y + CLEARANCE;

    const hang = () => stretch(rope, { x: cover.x, y: CEILING }, { x: cover.x, y: cover.y + KNOB });
    const hopUp = () => {
      if (chick.y > topCake.y) return;
      chick.picture = 'awake';
      chick.run(hopTo({ y: ON_TOP }, 0.4, { height: 30 }));
    };
    hang();

    this.touch(fox, { silent: true }, () => this.react(fox, 'laughing', 1));
    this.touch(chick, 'press', hopUp);
    this.drag(cover, {
      axis: 'y',
      within: ({ y }) => y >= cover.startPos.y && y <= HIGHEST,
      tap: 'nothing',
      miss: 'stay',
      moved: () => {
        hang();
        fox.picture = lifted() ? 'found' : 'inviting';
      },
    });
    this.answer(total, CHERRIES, {
      delay: 2.8,
      fits: lifted,
      solved: () => {
        this.put(cover, { y: HIGHEST }, 0);
        hang();
        hopUp();
        fox.run(wait(1.4), 'laughing', bob());
        chick.run(wait(0.6), hopTo({ y: ON_TOP }, 0.4, { height: 50 }), squash(0.25));
        noneMissing.run(wait(1), show());
      },
      missed: () => {
        fox.runIfIdle(bob());
        if (lifted()) chick.runIfIdle(bob(1, 45));
        this.react(fox, 'laughing');
        noGuessing.active = false;
        miscounted.active = false;
        this.showBriefly(lifted() ? miscounted : noGuessing);
      },
    });
  }
}
