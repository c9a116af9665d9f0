import { bob, counter, hopTo, levelScene, line, picture, SornLevel, scaleTo, show, stretch, wait } from '#kit';

/** The upper edge of the restaurant. */
const CEILING = 366;

const scene = levelScene('罩子下面一共有几颗樱桃？', {
  restaurant: picture('table', { y: 60 }),
  fox: picture({ inviting: 'fox', laughing: 'foxLaughing', amazed: 'foxAmazed' }, { x: -135, y: 45, life: 'breathe' }),
  lowerCakes: [picture('dice1', { x: 52, y: -155 }), picture('dice3', { x: 148, y: -155 })],
  topCake: picture('dice2', { x: 100, y: -59 }),
  // As red and as round as the three cherries beside it.
  ladybird: picture('ladybird', { x: 122, y: -181, life: 'breathe' }),
  rope: line({ x: 100, y: CEILING }, { x: 100, y: 0 }),
  // The anchor lies a little above the rim: the cover counts as lifted as soon as the top cake peeps out.
  cover: picture('cup', { x: 100, y: -160, anchorY: 0.2 }),
  forks: picture('forks', { x: -150, y: -178 }),
  noGuessing: picture('noGuessing', { x: -15, y: 215, active: false }),
  miscounted: picture('miscounted', { x: -35, y: 215, active: false }),
  flownAway: picture('flownAway', { x: -60, y: 215, active: false }),
  total: counter(),
});

const CHERRIES = 9;
/** How far above the top cake the cover must be, in units. */
const CLEARANCE = 35;
/** The fox's nose. */
const NOSE = { x: -135, y: 45 };
/** How far the cover's knob lies above its anchor, in units. */
const KNOB = 195;
/** The cover's highest place. */
const HIGHEST = 125;

/**
 * "How many cherries are there under the cover?" Lift it high, look closely, and answer 9: the tenth is a ladybird, and
 * flies off.
 */
export class LevelSorn17_307 extends SornLevel.on(scene) {
  openTouch() {
    const { fox, topCake, ladybird, rope, cover, noGuessing, miscounted, flownAway, total } = this;
    const lifted = () => cover.y >= topCake.y + CLEARANCE;

    const hang = () => stretch(rope, { x: cover.x, y: CEILING }, { x: cover.x, y: cover.y + KNOB });
    const flutter = () => ladybird.runIfIdle(bob(1, 30));
    hang();

    this.touch(fox, { silent: true }, () => this.react(fox, 'laughing', 1));
    this.touch(ladybird, 'press', flutter);
    this.drag(cover, {
      axis: 'y',
      within: ({ y }) => y >= cover.startPos.y && y <= HIGHEST,
      tap: 'nothing',
      miss: 'stay',
      moved: hang,
    });
    this.answer(total, CHERRIES, {
      delay: 2.8,
      fits: lifted,
      solved: () => {
        this.put(cover, { y: HIGHEST }, 0);
        hang();
        ladybird.run(wait(0.5), hopTo(NOSE, 0.8, { height: 120 }));
        ladybird.run(wait(0.5), scaleTo(2, 0.8));
        fox.run(wait(1.3), 'amazed', bob());
        flownAway.run(wait(1.3), show());
      },
      missed: () => {
        fox.runIfIdle(bob());
        if (lifted()) flutter();
        this.react(fox, 'laughing');
        noGuessing.active = false;
        miscounted.active = false;
        this.showBriefly(lifted() ? miscounted : noGuessing);
      },
    });
  }
}
