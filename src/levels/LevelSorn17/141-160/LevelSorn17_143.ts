import {
  area,
  EarlySorn17Level,
  held,
  hide,
  hopTo,
  levelScene,
  moveBy,
  moveTo,
  picture,
  place,
  pulse,
  show,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('老鹰守在洞口，兔子在洞里渴坏了', {
  meadow: picture('shore', { y: -40 }),
  burrow: picture('river', { x: -20, y: -146 }),
  reeds: picture('leaves', { x: 45, y: 92, anchorY: 0, life: 'sway' }),
  rabbit: picture(
    { thirsty: 'boy1', peeping: 'boy2', drinking: 'boy3', burping: 'rabbitBurps' },
    { x: -80, y: -205, life: 'breathe' },
  ),
  thirst: picture('thirst', { x: 85, y: -75, life: 'float' }),
  eagle: picture(
    { watching: 'eagle', keen: 'eagleKeen', treated: 'eagleTreated', asleep: 'eagleAsleep', fleeing: 'eagleFlees' },
    { x: -170, y: 176, life: 'breathe' },
  ),
  leaf: picture('leaf', { x: 157, y: 92 }),
  frog: picture({ sipping: 'frog', robbed: 'frogRobbed' }, { x: 120, y: 146, life: 'breathe' }),
  juice: picture('juice', { x: 205, y: 142 }),
  straw: picture({ short: 'straw', long: 'strawLong' }, { x: 208, y: 208, springy: false }),
  // The part of the glass beside the straw, and above its lower end.
  glass: area({ x: 180, y: 160, width: 36, height: 60 }),
  treat: picture('treat', { x: -105, y: 305, active: false }),
  careful: picture('careful', { x: 60, y: 250, active: false }),
  patience: picture('patience', { x: -105, y: 305, active: false }),
  myJuice: picture('myStraw', { x: 110, y: 260, active: false }),
  burp: picture('burp', { x: 112, y: -60, active: false }),
});

/** Where the long straw hangs down the burrow, and where the glass then stands. */
const DOWN_THE_HOLE = { x: -14, y: 0 };
const BY_THE_HOLE = { x: 30, y: 142 };

/** Where the eagle drinks from the glass. */
const AT_THE_BEAK = { x: -96, y: 168 };

/**
 * "The eagle guards the burrow, and the rabbit is parched." Give it the frog's straw: it drinks without coming out. The
 * glass itself doesn't get past the eagle.
 */
export class LevelSorn17_143 extends EarlySorn17Level.on(scene) {
  openTouch() {
    const { reeds, rabbit, thirst, eagle, leaf, frog, juice, straw, glass, treat, careful, patience, myJuice, burp } =
      this;
    const inside = () => !rabbit.busy;

    this.touch([reeds, leaf, frog], { on: 'press', silent: true }, (_touch, thing) => {
      thing.runIfIdle(wobble(2, 4));
      if (thing !== reeds) this.showBriefly(careful);
    });
    // Whoever pulls at the rabbit or the eagle sees who waits for whom.
    const lurk = () => {
      this.react(eagle, 'keen');
      this.showBriefly(patience);
    };
    this.decoy(eagle, lurk);
    this.touch(rabbit, { on: 'move', when: inside }, lurk);
    this.touch(rabbit, { when: inside }, () =>
      rabbit.run(
        'peeping',
        moveBy({ y: 80 }, 0.5),
        () => {
          this.wrong(rabbit);
          this.react(eagle, 'keen');
        },
        wait(0.1),
        'thirsty',
        place(rabbit.position),
        () => this.sendHome(straw),
      ),
    );
    const carryStraw = () => {
      const { x, y } = glass;
      juice.position = { x: x + juice.startPos.x - glass.startPos.x, y: y + juice.startPos.y - glass.startPos.y };
      straw.position = { x: x + straw.startPos.x - glass.startPos.x, y: y + straw.startPos.y - glass.startPos.y };
    };
    this.drag(glass, {
      when: () => inside() && !juice.busy,
      moved: carryStraw,
      tap: () => this.showBriefly(careful),
      drop: () => {
        glass.position = glass.startPos;
        patience.active = false;
        this.put(juice, AT_THE_BEAK, 0.2);
        this.put(straw, { x: AT_THE_BEAK.x + 3, y: AT_THE_BEAK.y + 66 }, 0.2);
        this.react(eagle, 'treated', 1.8);
        this.showBriefly(treat, 1.8);
        juice.run(wait(1.8), () => {
          this.sendHome(juice);
          if (!held(straw)) this.sendHome(straw);
        });
      },
    });
    this.drag(straw, {
      to: rabbit,
      when: inside,
      miss: 'lose',
      hit: () => {
        this.right(rabbit, 2.6);
        juice.stopRuns();
        thirst.active = false;
        straw.picture = 'long';
        straw.position = DOWN_THE_HOLE;
        juice.run(moveTo(BY_THE_HOLE, 0.2));
        frog.picture = 'robbed';
        myJuice.run(show(), wait(1.3), hide());
        // What went down comes up, and wakes the eagle.
        rabbit.run('drinking', wait(1.3), 'burping');
        burp.run(wait(1.3), show(), pulse(1, 1.2));
        eagle.run('asleep', wait(1.3), 'fleeing', hopTo({ x: -112, y: 270 }, 0.4, { height: 40 }));
      },
    });
  }
}
