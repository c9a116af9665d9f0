import { bob, EarlySorn17Level, levelScene, type Node, picture, type Touch, wobble } from '#kit';

/** How far a door lies from the middle, in units: shut, open far enough, and at the end of its rail. */
const DOOR = { shut: 60, open: 125, end: 200 };
/** A handle still turns while its door is at most this many units from shut. */
const SLACK = 5;

const scene = levelScene('找出爷爷藏的所有私房钱', {
  office: picture('office', { y: -40 }),
  grandma: picture({ suspicious: 'grandma', amazed: 'grandmaAmazed' }, { x: -150, y: 10, life: 'breathe' }),
  grandpa: picture(
    { innocent: 'grandpa', smug: 'grandpaSmug', sweating: 'grandpaSweating', crying: 'grandpaCrying' },
    { x: 150, y: 15, life: 'breathe' },
  ),
  safe: picture('safe', { y: -255 }),
  money: [1, -1].map((side) => picture('money', { x: 52 * side, y: -240, rotation: 8 * side })),
  doors: [1, -1].map((side) =>
    picture(
      { bolted: 'door', unbolted: 'doorUnbolted' },
      { x: DOOR.shut * side, y: -245 },
      { handle: picture('handle', { y: 10 }) },
    ),
  ),
  remark: picture(
    { none: null, bolted: 'bolted', knock: 'knock', thatsAll: 'thatsAll', tenYuan: 'tenYuan' },
    { y: 205 },
  ),
});

/** "Find all the money that Grandpa has hidden." Tap each handle to unbolt its door, then slide both doors apart. */
export class LevelSorn17_152 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { grandma, grandpa, safe, doors, remark } = this;
    type Door = (typeof doors)[number];
    const fromMiddle = (door: Node, x = door.x) => x * Math.sign(door.startPos.x);
    const gloat = (words: 'bolted' | 'knock') => {
      this.react(grandpa, 'smug');
      grandpa.run(bob(2, 14));
      this.react(remark, words);
    };
    const turnHandle = (door: Door) => {
      if (fromMiddle(door) > DOOR.shut + SLACK) return;
      door.picture = door.picture === 'bolted' ? 'unbolted' : 'bolted';
      door.child('handle')!.rotation = door.picture === 'unbolted' ? 90 : 0;
    };
    const countMoney = () => {
      const open = doors.filter((door) => fromMiddle(door) >= DOOR.open).length;
      if (open === 0) return;
      grandpa.picture = 'sweating';
      remark.picture = 'thatsAll';
      if (open < doors.length) return;
      for (const door of doors) this.put(door, { x: (DOOR.end - 15) * Math.sign(door.x) });
      grandpa.picture = 'crying';
      grandma.picture = 'amazed';
      remark.picture = 'tenYuan';
      this.right(safe);
    };
    const onHandle = (touch: Touch, door: Door) => touch.over(door.child('handle')!);

    this.drag(doors, {
      axis: 'x',
      afterWin: false,
      moves: (door) => door.picture === 'unbolted',
      within: ({ x }, door) => fromMiddle(door, x) >= DOOR.shut && fromMiddle(door, x) <= DOOR.end,
      tap: (touch, door) => {
        this.play('click');
        if (onHandle(touch, door)) return turnHandle(door);
        this.wrong(touch);
        gloat('knock');
      },
      drop: (touch, door) => {
        this.play('click');
        if (onHandle(touch, door)) turnHandle(door);
        else if (door.picture === 'bolted') {
          door.run(wobble(2, 1));
          gloat('bolted');
        }
        countMoney();
      },
    });
  }
}
