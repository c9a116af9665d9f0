import { bob, levelScene, mask, picture, SornLevel, stir, wait } from '#kit';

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
  excuse: picture('excuse', { y: 128, active: false }),
});

/** The shortest stroke that pulls a desk away, in units. */
const STROKE = 50;
/** How far a desk then goes, in units: down into the floor, or up or sideways out of the picture. */
const GOES = { down: 250, up: 720, aside: 520 };

/**
 * "One of these three receptionists is a little special. Which?" Pull all three desks away: whoever is uncovered last
 * still has her pyjama trousers on.
 */
export class LevelSorn5_16 extends SornLevel.on(scene) {
  openTouch() {
    const { clerks, desks, excuse } = this;
    const pulled = new Set<(typeof desks)[number]>();
    this.decoy(clerks, (_touch, clerk) => this.react(clerk, 'proper'));
    for (const desk of desks) stir(desk);
    this.touch(desks, 'lift', (touch, desk) => {
      const { x, y } = touch.way;
      const clerk = clerks[desks.indexOf(desk)];
      if (pulled.has(desk)) return;
      if (Math.max(Math.abs(x), Math.abs(y)) < STROKE) {
        // Too little, but the right idea.
        if (clerk) this.react(clerk, 'nervous', 1.2);
        return;
      }
      pulled.add(desk);
      if (Math.abs(x) > Math.abs(y)) this.put(desk, { x: desk.x + Math.sign(x) * GOES.aside }, 0.3);
      else this.put(desk, { y: DESK_Y + (y < 0 ? -GOES.down : GOES.up) }, 0.3);
      if (pulled.size < desks.length || !clerk) return;
      this.right(touch, 2.2);
      clerk.picture = 'special';
      // Her colleagues hadn't noticed either.
      for (const colleague of clerks) {
        if (colleague === clerk) continue;
        colleague.scaleX = colleague.x < clerk.x ? 1 : -1;
        const look = (picture: 'peeking' | 'giggling') => () => {
          colleague.picture = picture;
        };
        colleague.run(wait(0.4), look('peeking'), wait(0.8), look('giggling'), bob(3));
      }
      excuse.x = 0.6 * clerk.x;
      excuse.active = true;
    });
  }
}
