import { bob, distance, KaLevel, layer, levelScene, meet, middleOf, picture, wobble } from '#kit';

/**
 * Where the lowest dwarf of the tower stands: beside the princess, so that the two can be compared, and clear of the
 * dwarf to his left.
 */
const FOOT = { x: 0, y: -364 };
/** The units by which each dwarf of the tower stands above the one before. */
const STOREY = 60;
/** The units that a dwarf has to be carried to count as dropped on somebody. */
const NUDGE = 30;
/** Above this a dwarf at the princess stands on her head, and one elsewhere has only climbed. */
const ON_HER_HEAD = -15;
/** Above this a dwarf is up a tree. */
const TREE_TOP = 110;

/** The dwarfs in the tower when the princess laughs at it, and when she stops laughing. */
const STILL_SHORT = 4;
const LEVEL_WITH_HER = 6;

/** A dwarf, on his own or in the tower. */
const dwarfAt = (number: number, x: number, y: number, life: 'breathe' | 'sway') =>
  picture({ alone: `role_${number}`, stacked: `stacked_${number}` }, { x, y, life });

const scene = levelScene('小矮人想比白雪公主还高', {
  forest: picture('bg', { y: -40 }),
  princess: picture(
    { proud: 'princess', giggling: 'princessGiggling', amazed: 'princessAmazed' },
    { x: 152, y: -200, life: 'breathe' },
  ),
  crowd: layer({
    dwarfs: [
      dwarfAt(1, -175, -96, 'breathe'),
      dwarfAt(2, -109, -96, 'sway'),
      dwarfAt(3, -175, -230, 'sway'),
      dwarfAt(4, -109, -230, 'breathe'),
      dwarfAt(5, -208, -364, 'breathe'),
      dwarfAt(6, -142, -364, 'breathe'),
      dwarfAt(7, -76, -364, 'sway'),
    ],
  }),
  reply: picture(
    { none: null, tease: 'tease', notOnMe: 'notOnMe', leaning: 'leaning', climbing: 'climbing' },
    { x: 100, y: 70 },
  ),
  call: picture({ none: null, here: 'overHere' }, { x: FOOT.x }),
  cheer: picture('cheer', { x: 40, y: 135, active: false }),
  smelly: picture('smelly', { x: -135, y: -285, active: false }),
});

/** "The dwarfs want to be taller than Snow White." Stack all seven: together they are. */
export class LevelKa9_104 extends KaLevel.on(scene) {
  openTouch() {
    const { princess, dwarfs, reply, call, cheer, smelly } = this;
    type Dwarf = (typeof dwarfs)[number];
    const tower: Dwarf[] = [];
    const join = (dwarf: Dwarf) => {
      this.put(dwarf, { x: FOOT.x, y: FOOT.y + STOREY * tower.length });
      tower.push(dwarf);
      dwarf.picture = 'stacked';
      dwarf.z = -tower.length;
      call.y = FOOT.y + STOREY * tower.length + 70;
    };
    const body = (dwarf: Dwarf) => middleOf(dwarf, 0.6, 0.95);
    /**
     * Whether a dwarf stands about where he began. The crowd is dense, so a nudge there is no drop on his neighbour.
     */
    const isAtHome = (dwarf: Dwarf) => distance(dwarf, dwarf.startPos) < NUDGE;
    const isOn = (dwarf: Dwarf) => (other: Dwarf) => other !== dwarf && !isAtHome(dwarf) && meet(dwarf, other);
    /** The nearest whom a dwarf is dropped on: one of the tower, or anybody as long as there is none. */
    const carrierOf = (dwarf: Dwarf) =>
      (tower.length > 0 ? tower : dwarfs)
        .filter(isOn(dwarf))
        .sort((a, b) => distance(a, dwarf) - distance(b, dwarf))[0];

    this.touch(princess, () => this.react(princess, 'giggling'));
    this.drag(dwarfs, {
      when: (dwarf) => !tower.includes(dwarf),
      fits: (dwarf) => carrierOf(dwarf) !== undefined,
      missed: (_touch, dwarf) => {
        if (dwarfs.some(isOn(dwarf))) return this.react(call, 'here');
        this.react(princess, 'giggling');
        princess.runIfIdle(wobble(1));
        if (dwarf.y > TREE_TOP) this.react(reply, 'climbing');
        else if (!meet(body(dwarf), middleOf(princess, 0.6, 1)))
          this.react(reply, dwarf.y > ON_HER_HEAD ? 'climbing' : 'tease');
        else this.react(reply, dwarf.y > ON_HER_HEAD ? 'notOnMe' : 'leaning');
      },
      hit: (_touch, dwarf) => {
        const carrier = carrierOf(dwarf);
        if (carrier && tower.length === 0) join(carrier);
        join(dwarf);
        reply.picture = 'none';
        if (tower.length === STILL_SHORT) {
          this.react(princess, 'giggling');
          return this.react(reply, 'tease');
        }
        if (tower.length === LEVEL_WITH_HER) this.react(princess, 'amazed');
        if (tower.length < dwarfs.length) return this.react(call, 'here');
        this.right(dwarf, 2.6);
        dwarf.run(bob());
        princess.picture = 'amazed';
        cheer.active = true;
        // Whoever stands at the bottom has six pairs of feet above his nose.
        tower[0]!.picture = 'alone';
        smelly.active = true;
      },
    });
  }
}
