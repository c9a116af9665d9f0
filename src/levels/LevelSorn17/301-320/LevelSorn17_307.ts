import { bob, counter, hopTo, levelScene, picture, SornLevel } from '#kit';

const scene = levelScene('罩子下面一共有几颗樱桃？', {
  restaurant: picture('table', { y: 60 }),
  fox: picture(
    { inviting: 'fox', laughing: 'foxLaughing', found: 'foxFound', serving: 'foxServing' },
    { x: -135, y: 45, life: 'breathe' },
  ),
  lowerCakes: [picture('dice1', { x: 58, y: -150 }), picture('dice3', { x: 142, y: -150 })],
  topCake: picture('dice2', { x: 100, y: -70 }),
  chick: picture({ asleep: 'chick', awake: 'chickAwake' }, { x: 100, y: 2, life: 'breathe' }),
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
/** The cover's highest place. */
const HIGHEST = 125;

/** "How many cherries are there under the cover?" Lift it high and answer 9: a third cake lies on the other two. */
export class LevelSorn17_307 extends SornLevel.on(scene) {
  openTouch() {
    const { fox, topCake, chick, cover, forks, noGuessing, miscounted, total } = this;
    const lifted = () => cover.y >= topCake.y + CLEARANCE;

    this.drag(cover, {
      axis: 'y',
      within: ({ y }) => y >= cover.startPos.y && y <= HIGHEST,
      tap: 'nothing',
      miss: 'stay',
      moved: () => {
        fox.picture = lifted() ? 'found' : 'inviting';
      },
    });
    this.answer(total, CHERRIES, {
      fits: lifted,
      solved: () => {
        if (fox.picture === 'serving') return;
        this.put(cover, { y: HIGHEST });
        fox.picture = 'serving';
        chick.picture = 'awake';
        noGuessing.active = false;
        miscounted.active = false;
        forks.run(hopTo({ x: -60 }, 0.6, { height: 90, hops: 2 }));
      },
      missed: () => {
        fox.runIfIdle(bob());
        this.react(fox, 'laughing');
        noGuessing.active = false;
        miscounted.active = false;
        this.showBriefly(lifted() ? miscounted : noGuessing);
      },
    });
  }
}
