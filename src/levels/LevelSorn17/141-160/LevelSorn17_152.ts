import { bob, EarlySorn17Level, levelScene, type Node, picture, wait, wobble } from '#kit';

/** How far a door lies from the middle, in units: shut, open far enough, and at the end of its rail. */
const DOOR = { shut: 60, open: 125, end: 200 };
/** A lock still works while its door is at most this many units from shut. */
const SLACK = 5;

const scene = levelScene('找出爷爷藏的所有私房钱', {
  office: picture('office', { y: -40 }),
  safe: picture('safe', { y: 100 }),
  money: [1, -1].map((side) => picture('money', { x: 61 * side, y: 36 })),
  doors: [1, -1].map((side) =>
    picture({ bolted: 'door', unbolted: 'doorUnbolted' }, { x: DOOR.shut * side, y: 65, scaleX: side }),
  ),
  locks: [1, -1].map((side) => picture('handle', { x: DOOR.shut * side, y: 262 })),
  grandma: picture(
    { suspicious: 'grandma', amazed: 'grandmaAmazed', giving: 'grandmaGiving' },
    { x: -140, y: -290, life: 'breathe' },
  ),
  grandpa: picture(
    {
      innocent: 'grandpa',
      smug: 'grandpaSmug',
      caught: 'grandpaCaught',
      sweating: 'grandpaSweating',
      crying: 'grandpaCrying',
      touched: 'grandpaTouched',
    },
    { x: 140, y: -292, life: 'breathe' },
  ),
  remark: picture(
    {
      none: null,
      sweets: 'sweets',
      bolted: 'bolted',
      knock: 'knock',
      thatsAll: 'thatsAll',
      tenYuan: 'tenYuan',
      tenMore: 'tenMore',
    },
    { y: -128 },
  ),
});

/** "Find all the money that Grandpa has hidden." Turn the knob above each door to unbolt it, then open both doors. */
export class LevelSorn17_152 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { grandma, grandpa, safe, doors, locks, remark } = this;
    const fromMiddle = (door: Node, x = door.x) => x * Math.sign(door.startPos.x);
    const gloat = (words: 'bolted' | 'knock') => {
      this.react(grandpa, 'smug');
      grandpa.run(bob(2, 14));
      this.react(remark, words);
    };
    const pressLock = (lock: (typeof locks)[number]) => {
      const door = doors[locks.indexOf(lock)]!;
      if (fromMiddle(door) > DOOR.shut + SLACK) return;
      door.picture = door.picture === 'bolted' ? 'unbolted' : 'bolted';
      lock.rotation = door.picture === 'unbolted' ? 90 : 0;
    };
    const countMoney = () => {
      const open = doors.filter((door) => Math.round(fromMiddle(door)) >= DOOR.open).length;
      if (open === 0) return;
      grandpa.picture = 'sweating';
      remark.picture = 'thatsAll';
      if (open < doors.length) return;
      this.right(safe, 3);
      for (const door of doors) this.put(door, { x: (DOOR.end - 15) * Math.sign(door.x) });
      // She takes pity on him.
      grandpa.run('crying', wait(1.4), 'touched', bob(2));
      grandma.run('amazed', wait(1.4), 'giving');
      remark.run('tenYuan', wait(1.4), 'tenMore');
    };

    this.touch(grandpa, { on: 'press', silent: true }, () => {
      // What he hides behind his back is only a lollipop.
      this.react(grandpa, 'caught', 2.2);
      this.react(remark, 'sweets', 2.2);
      grandpa.runIfIdle(wobble(3, 2));
    });
    this.touch(grandma, { on: 'press', silent: true }, () => grandma.runIfIdle(bob()));
    this.touch(locks, 'lift', (_touch, lock) => pressLock(lock)); // a finger that turns one lifts beside it
    this.drag(doors, {
      axis: 'x',
      movable: (door) => door.picture === 'unbolted',
      within: ({ x }, door) => fromMiddle(door, x) >= DOOR.shut && fromMiddle(door, x) <= DOOR.end,
      tap: (touch) => {
        this.wrong(touch, 'click');
        gloat('knock');
      },
      drop: (_touch, door) => {
        this.play('click');
        countMoney();
        if (door.picture === 'unbolted') return;
        door.run(wobble(2, 1));
        gloat('bolted');
        locks[doors.indexOf(door)]!.runIfIdle(wobble(3, 14));
      },
    });
  }
}
