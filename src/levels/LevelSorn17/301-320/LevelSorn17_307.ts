import { bob, counter, hopTo, levelScene, line, picture, SornLevel, squash, stretch, wait } from '#kit';

/** The upper edge of the restaurant. */
const CEILING = 366;

const scene = levelScene('罩子下面一共有几颗樱桃？', {
  restaurant: picture('table', { y: 60 }),
  fox: picture(
    { inviting: 'fox', laughing: 'foxLaughing', found: 'foxFound', serving: 'foxServing' },
    { x: -135, y: 45, life: 'breathe' },
  ),
  lowerCakes: [picture('dice1', { x: 58, y: -150 }), picture('dice3', { x: 142, y: -150 })],
  topCake: picture('dice2', { x: 100, y: -70 }),
  // It sleeps before the top cake's only cherry.
  chick: picture({ asleep: 'chick', awake: 'chickAwake', hungry: 'chickHungry' }, { x: 100, y: -76, life: 'breathe' }),
  rope: line({ x: 100, y: CEILING }, { x: 100, y: 0 }),
  // The anchor lies a little above the rim: the cover counts as lifted as soon as the top cake peeps out.
  cover: picture('cup', { x: 100, y: -160, anchorY: 0.2 }),
  forks: picture('forks', { x: -150, y: -178, life: 'sway' }),
  noGuessing: picture('noGuessing', { x: -15, y: 215, active: false }),
  miscounted: picture('miscounted', { x: -35, y: 215, active: false }),
  total: counter(),
});

const CHERRIES = 9;
/** How far above the top cake the cover must be, in units. */
const CLEARANCE = 35;
/** The height at which the chick sits on the top cake. */
const ON_TOP = 2;
const BESIDE_CHICK = { x: 185, y: -60 };
/** How far the cover's knob lies above its anchor, in units. */
const KNOB = 195;
/** The cover's highest place. */
const HIGHEST = 125;

/** "How many cherries are there under the cover?" Lift it high, look behind the chick, and answer 9. */
export class LevelSorn17_307 extends SornLevel.on(scene) {
  openTouch() {
    const { fox, topCake, chick, rope, cover, forks, noGuessing, miscounted, total } = this;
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
        // The fox lays one place, and the chick takes it.
        fox.run('serving', wait(1.3), 'found');
        forks.run(hopTo({ x: -60 }, 0.6, { height: 90, hops: 2 }), wait(0.4), hopTo(BESIDE_CHICK, 0.4, { height: 60 }));
        chick.run(wait(1.4), 'hungry', squash(0.25));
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
