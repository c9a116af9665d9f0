import { bob, levelScene, mask, moveTo, picture, SornLevel, wait } from '#kit';

/** The height of the desks, from the middle of their mask. */
const DESK_Y = -253;

const scene = levelScene('这三位前台，哪位有点特别？', {
  office: picture('office', { y: -40 }),
  clerks: [-158, 0, 158].map((x) =>
    picture(
      {
        smiling: 'girl',
        proper: 'clerkProper',
        nervous: 'clerkNervous',
        special: 'boy',
        peeking: 'clerkPeeking',
        giggling: 'clerkGiggling',
      },
      { x, y: -130, life: 'breathe' },
    ),
  ),
  // The mask ends at the feet of the desks, so that a pulled desk sinks into the floor.
  aboveFloor: mask(
    { y: 3, width: 510, height: 726 },
    { desks: [-158, 0, 158].map((x) => picture('skirt', { x, y: DESK_Y })) },
  ),
  remark: picture({ none: null, occupied: 'occupied', excuse: 'excuse' }, { y: 142 }),
});

/** The shortest stroke that pulls a desk down into the floor, in units, and how far it goes. */
const STROKE = 50;
const SINKS = 250;

/**
 * "One of these three receptionists is a little special. Which?" Pull all three desks down: whoever is uncovered last
 * still has her pyjama trousers on.
 */
export class LevelSorn5_16 extends SornLevel.on(scene) {
  openTouch() {
    const { clerks, desks, remark } = this;
    this.decoy(clerks, (_touch, clerk) => this.react(clerk, 'proper'));
    const pulled = new Set<(typeof desks)[number]>();
    this.touch(desks, 'lift', (touch, desk) => {
      const clerk = clerks[desks.indexOf(desk)]!;
      remark.x = 0.9 * clerk.x;
      if (touch.way.y > -STROKE || pulled.has(desk)) {
        this.react(clerk, 'nervous', 1.5);
        if (Math.abs(touch.way.x) > STROKE) this.react(remark, 'occupied', 1.5);
        return this.wrong(touch);
      }
      pulled.add(desk);
      desk.run(moveTo({ y: DESK_Y - SINKS }, 0.3), () => {
        desk.ignoresTouches = true; // where it has sunk, only the floor is seen
      });
      if (pulled.size < desks.length) return;
      this.right(touch, 2.2);
      clerk.picture = 'special';
      remark.picture = 'excuse';
      // Her colleagues hadn't noticed either.
      for (const colleague of clerks) {
        if (colleague === clerk) continue;
        colleague.scaleX = colleague.x < clerk.x ? 1 : -1;
        colleague.run(wait(0.4), 'peeking', wait(0.8), 'giggling', bob(1));
      }
    });
  }
}
