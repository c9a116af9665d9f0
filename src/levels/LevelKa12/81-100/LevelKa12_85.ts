import { bob, levelScene, meetAlone, moveBy, picture, set, show, WriteLevel, wait, wobble } from '#kit';

/** The x of the three doorways. */
const DOORWAYS = [-168, 0, 168] as const;
const RED = 0xff6b6b;
const YELLOW = 0xffd84a;
const BLUE = 0x3a8bd8;

const scene = levelScene('打开三扇门，看看谁的个子最高', {
  hall: picture('hall', { y: -40 }),
  frames: DOORWAYS.map((x) => picture('frame', { x, y: 0 })),
  short: picture('girl1', { x: DOORWAYS[0], y: 0, life: 'breathe' }),
  tallest: picture(
    { sitting: 'girl2', waiting: 'tallestWaiting', standing: 'tallestStanding' },
    { x: DOORWAYS[1], y: 0, life: 'breathe' },
  ),
  raised: picture('girl3', { x: DOORWAYS[2], y: 0, life: 'breathe' }),
  // On hinges, so that an open door stays where it is when a woman is pulled.
  doors: DOORWAYS.map((x) => picture({ closed: 'door_close', open: 'door_open' }, { x: x - 74, y: 0, anchorX: 0 })),
  shadows: ['shadow1', 'shadow2', 'shadow3'].map((key, i) => picture(key, { x: DOORWAYS[i]!, y: 0 })),
  lantern: picture('lantern', { y: 372, anchorY: 1, life: 'sway' }),
  darkness: picture('whoTurnedOff', { y: -75, active: false }),
  excuse: picture({ none: null, hat: 'hatCounts', stool: 'stoolCounts', numb: 'numbLegs' }, { y: 262 }),
  locks: [RED, YELLOW, BLUE].map((tint, i) => picture('lock', { x: DOORWAYS[i]! + 38, y: -40, tint })),
  keys: [RED, BLUE, YELLOW].map((tint, i) => picture('key', { x: DOORWAYS[i]!, y: -340, tint })),
});

/**
 * "Open the three doors, and see who is the tallest." Drag each key to the lock of its colour, and tap the woman in the
 * middle. She looks the smallest, because she sits on the floor. The others have a tall hat and a stool, which they
 * think count.
 */
export class LevelKa12_85 extends WriteLevel.on(scene) {
  openTouch() {
    const { short, tallest, raised, doors, shadows, excuse, locks, keys, lantern, darkness } = this;
    const women = [short, tallest, raised];
    for (const key of keys) {
      const door = locks.findIndex(({ tint }) => tint === key.tint);
      this.clickTarget({
        elementNode: key,
        singlePoint: true,
        limitedRange: 'default',
        endType: 'crashCallback',
        crashResultFun: () => meetAlone(key, locks[door]!),
        endCallback: () => {
          doors[door]!.picture = 'open';
          for (const thing of [shadows[door]!, locks[door]!, key]) thing.active = false;
        },
      });
    }
    for (const [i, woman] of women.entries())
      this.clickCallBack({
        elementNode: woman,
        endCallback: (event) => {
          const allOpen = doors.every(({ picture }) => picture === 'open');
          if (allOpen && woman === tallest) {
            this.right(event, 2.8);
            // She steps out to stand up. Back in her doorway, her head is in the lantern.
            tallest.run('standing', set({ y: -100, z: 1 }), wait(1.2), moveBy({ y: 114 }, 0.3));
            lantern.z = 2;
            excuse.run(set({ x: 0, y: 165, z: 3 }), 'numb', wait(1.2), 'none');
            darkness.run(wait(1.4), set({ z: 3 }), show());
            return;
          }
          this.showCross(event);
          if (woman !== tallest && doors[i]!.picture === 'open') {
            woman.runIfIdle(bob(2, 12));
            excuse.x = woman.x * 0.7;
            this.react(excuse, woman === short ? 'hat' : 'stool', 2.2);
            this.react(tallest, 'waiting', 2.2);
          }
          if (allOpen) return;
          // A locked door asks for its key, which hops.
          const lock = locks[i]!;
          lock.runIfIdle(wobble());
          keys.find(({ active, tint }) => active && tint === lock.tint)?.runIfIdle(bob());
        },
      });
  }
}
