import { bob, hopBy, hopTo, layer, levelScene, moveTo, picture, WriteLevel } from '#kit';

const scene = levelScene('小美躲在哪儿？快把她找出来', {
  world: layer({
    park: picture('park', { y: -40 }),
    footprints: picture('footprints', { x: -175, y: -395 }),
    cat: picture({ smug: 'cat', startled: 'catStartled' }, { x: 195, y: -20 }),
    bush: picture('bush', { x: 195, y: -90, life: 'sway' }),
    mum: picture({ counting: 'woman1', peeking: 'mumPeeking' }, { x: -150, y: -160, life: 'breathe' }),
    auntie: picture({ searching: 'woman2', shrugging: 'auntieShrugging' }, { x: 45, y: -215, life: 'breathe' }),
    girl: picture({ hiding: 'girl', found: 'girlFound' }, { y: -250, life: 'breathe' }),
    count: picture({ ten: 'count', twelve: 'countOn' }, { x: -120, y: 95, life: 'float' }),
    notMe: picture('notMe', { x: 15, y: 40, active: false }),
    onlyMe: picture('onlyMe', { x: 165, y: 100, active: false }),
    notFound: picture('notFound', { active: false }),
  }),
});

/** How far to the left of mother her count stands when she is at the edge of the screen, in units. */
const COUNT_ASIDE = 60;
/** How far to the left of the middle the two who are found stand, so that mother is seen too. */
const ASIDE = 65;
/** Where the cat sits in the end, from the girl's middle sideways, and its height. */
const ON_HIS_HEAD = { x: -68, y: 97 };

/**
 * "Where is Xiaomei hiding? Find her." She is off the screen to the left, where the small footprints lead: slide the
 * park and touch her. The bush that hid her stands up as well: it is father. Mother is still counting, and peeps.
 */
export class LevelSorn5_142 extends WriteLevel.on(scene) {
  openTouch() {
    const { world, cat, bush, mum, auntie, girl, count, notMe, onlyMe, notFound } = this;
    this.add_outside_the_window_left(girl);
    this.clickMainLayer(world);
    // Whoever looks behind the bush finds a cat alone.
    this.clickTarget({
      elementNode: bush,
      stopPropagation: true,
      limitedRange: 'custom',
      limitedCustomArr: { xMin: 125, xMax: 265, yMin: -170, yMax: -90 },
      endType: 'none',
      startCallback: () => {
        this.react(cat, 'startled', 1.5);
        cat.runIfIdle(bob(1, 55));
        this.showBriefly(onlyMe, 1.5);
      },
      endCallback: () => this.moveTargetTo(bush),
    });
    // A drag that begins on one of them slides the park.
    this.clickError({ elementNode: mum, wrongCallback: () => this.react(mum, 'peeking') });
    this.clickError({
      elementNode: auntie,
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
        girl.run(hopBy({ x: 0 }, 0.5, { height: 50 }));
        girl.picture = 'found';
        mum.picture = 'peeking';
        count.picture = 'twelve';
        count.x = mum.x - COUNT_ASIDE;
        // Somebody is still hiding, on father's head.
        this.after(1, () => {
          cat.picture = 'smug';
          cat.z = 1;
          cat.position = { x: girl.x + ON_HIS_HEAD.x, y: ON_HIS_HEAD.y - 60 };
          cat.run(hopTo({ x: girl.x + ON_HIS_HEAD.x, y: ON_HIS_HEAD.y }, 0.4, { height: 50 }));
          notFound.position = { x: girl.x + ON_HIS_HEAD.x + 70, y: ON_HIS_HEAD.y + 95 };
          notFound.active = true;
        });
      },
    });
  }
}
