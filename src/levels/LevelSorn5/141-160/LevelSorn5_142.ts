import { bob, hide, hopBy, layer, levelScene, moveTo, picture, place, show, WriteLevel, wait } from '#kit';

const scene = levelScene('小美躲在哪儿？快把她找出来', {
  world: layer({
    park: picture('park', { y: -40 }),
    footprints: picture('footprints', { x: -175, y: -395 }),
    cat: picture({ smug: 'cat', startled: 'catStartled' }, { x: 195, y: -20 }),
    bush: picture('bush', { x: 195, y: -90, life: 'sway' }),
    mum: picture({ counting: 'woman1', peeking: 'mumPeeking' }, { x: -150, y: -160, life: 'breathe' }),
    auntie: picture({ searching: 'woman2', shrugging: 'auntieShrugging' }, { x: 45, y: -215, life: 'breathe' }),
    girl: picture(
      { hiding: 'girl', found: 'girlFound' },
      { y: -250, life: 'breathe' },
      {
        catOnTop: picture('cat', { x: -68, y: 287, active: false }),
        notFound: picture('notFound', { x: 2, y: 442, active: false }),
      },
    ),
    count: picture({ ten: 'count', twelve: 'countOn' }, { x: -120, y: 95, life: 'float' }),
    notMe: picture('notMe', { x: 15, y: 40, active: false }),
    onlyMe: picture('onlyMe', { x: 165, y: 100, active: false }),
  }),
});

/** How far to the left of mother her count stands when she is at the edge of the screen, in units. */
const COUNT_ASIDE = 60;
/** How far to the left of the middle the two who are found stand, so that mother is seen too. */
const ASIDE = 65;

/**
 * "Where is Xiaomei hiding? Find her." She is off the screen to the left, where the small footprints lead: slide the
 * park and touch her. The bush that hid her stands up as well: it is father. Mother is still counting, and peeps.
 */
export class LevelSorn5_142 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, cat, bush, mum, auntie, girl, catOnTop, notFound, count, notMe, onlyMe } = this;
    this.add_outside_the_window_left(girl);
    this.clickMainLayer(world);
    // Whoever looks behind the bush finds a cat alone.
    for (const hideout of [cat, bush])
      this.clickTarget({
        elementNode: hideout,
        endType: 'none',
        startCallback: () => {
          this.react(cat, 'startled', 1.5);
          cat.runIfIdle(bob(1, 55));
          this.showBriefly(onlyMe, 1.5);
        },
      });
    this.clickTarget({ elementNode: mum, stopPropagation: true, wrongCallback: () => this.react(mum, 'peeking') });
    this.clickTarget({
      elementNode: auntie,
      stopPropagation: true,
      wrongCallback: () => {
        this.react(auntie, 'shrugging');
        this.showBriefly(notMe);
      },
    });
    this.clickTarget({
      elementNode: girl,
      stopPropagation: true,
      endType: 'userCallback',
      endCallback: (event) => {
        this.right(event, 2.6);
        world.run(moveTo({ x: -girl.x - ASIDE }, 0.4));
        girl.run('found', hopBy({}, 0.5, { height: 50 }));
        mum.picture = 'peeking';
        count.run('twelve', place({ x: mum.x - COUNT_ASIDE }));
        // Somebody is still hiding, on father's head.
        cat.run(wait(1), hide());
        catOnTop.run(wait(1), show(), hopBy({ y: 60 }, 0.4, { height: 50 }));
        notFound.run(wait(1), show());
      },
    });
  }
}
