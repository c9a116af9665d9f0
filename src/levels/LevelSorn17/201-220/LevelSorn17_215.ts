/*
 * Lays out the scene and answers each touch, where the win is to drop the crumbs on the sister's
 * mouth. Taps on the road or the sister, and crumbs dropped on the sparrow or the brother, only
 * bring a reaction. A hit starts one run per character, and their waits are tuned to meet 1.6
 * seconds later.
 */
import { area, bob, levelScene, meet, middleOf, moveTo, picture, SornLevel, scaleTo, set, show, wait } from '#kit';

/**
 * `proof` and `more` are looks of the one `remark`, so they can't show together; the other bubbles
 * are pictures of their own and start inactive.
 */
const scene = levelScene('哥哥撒的面包屑后来去了哪儿？把它送到那儿去', {
  road: picture('road', { y: -40 }),
  brother: picture(
    { strolling: 'brother', shocked: 'brotherShocked', sharing: 'brotherSharing' },
    { x: 75, y: 95, life: 'breathe' },
  ),
  stump: picture('stump', { x: -140, y: 5 }),
  sparrow: picture(
    { sly: 'sparrow', offended: 'sparrowOffended', cleared: 'sparrowCleared', thief: 'sparrowThief' },
    { x: -140, y: 95, life: 'breathe' },
  ),
  sister: picture(
    { freezing: 'sister', innocent: 'sisterInnocent', chewing: 'sisterChewing' },
    { x: -105, y: -300, life: 'shiver' },
    { mouth: area({ x: 5, y: 25, width: 50, height: 40 }) },
  ),
  rumble: picture('rumble', { x: -20, y: -345, rotation: -12, life: 'shiver' }),
  crumbs: picture('bread', { x: 115, y: -215 }),
  notMe: picture('notMe', { x: -140, y: 222, active: false }),
  whyBack: picture('whyBack', { x: 75, y: 318, active: false }),
  remark: picture({ none: null, proof: 'proof', more: 'more' }, { x: -60, y: -130 }),
  thisTime: picture('thisTime', { x: -130, y: 125, active: false }),
});

/**
 * "Where did the crumbs that her brother dropped end up? Take them there." Drag them to the hungry sister's mouth: she
 * ate the trail. The sparrow only looks guilty.
 */
export class LevelSorn17_215 extends SornLevel.on(scene) {
  openTouch() {
    const { road, brother, sparrow, sister, mouth, rumble, crumbs, notMe, whyBack, remark, thisTime } = this;
    // Shared by a tap over the sparrow and by crumbs dropped on it, so both get the same denial.
    const blameSparrow = () => {
      this.react(sparrow, 'offended');
      this.showBriefly(notMe);
      sparrow.runIfIdle(bob(3, 40));
    };

    this.decoy(road, 'tap', (touch) => {
      // The sparrow has no touch handler of its own, so its taps are sorted out here, before the
      // brother reacts to the rest.
      if (touch.over(sparrow)) return blameSparrow();
      this.react(brother, 'shocked');
      brother.runIfIdle(bob(1, 40));
    });
    this.decoy(sister, 'tap', () => {
      this.react(sister, 'innocent');
      this.react(remark, 'proof');
    });
    this.drag(crumbs, {
      to: mouth,
      by: (bread) => middleOf(bread, 0.8),
      missed: () => {
        // Tested before the brother, so crumbs that touch both blame the sparrow. Crumbs that meet
        // neither get no reply.
        if (meet(crumbs, sparrow)) return blameSparrow();
        if (!meet(crumbs, brother)) return;
        this.react(brother, 'shocked');
        this.showBriefly(whyBack);
      },
      hit: () => {
        this.right(undefined, 2.8);
        this.put(crumbs, mouth);
        crumbs.run(scaleTo(0, 0.2));
        rumble.active = false;
        // Her `life` was 'shiver'; without the `set` she would still shiver while she chews.
        sister.run('chewing', set({ life: 'breathe' }), bob(3, 25));
        // The sparrow below waits 1.3 and flies for 0.3, so it turns thief at 1.6, just as this
        // remark goes, the brother shares and `thisTime` appears. Change one of these times and
        // the others must follow.
        remark.run('more', wait(1.6), 'none');
        // Whoever was blamed for nothing now earns a little of the blame.
        sparrow.run('cleared', wait(1.3), moveTo({ x: 115, y: 150 }, 0.3), 'thief', moveTo({ x: -135, y: 245 }, 0.4));
        brother.run('shocked', bob(1, 70));
        brother.run(wait(1.6), 'sharing');
        thisTime.run(wait(1.6), show());
      },
    });
  }
}
