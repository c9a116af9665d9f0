import { area, bob, hide, hopBy, hopTo, levelScene, moveTo, offer, picture, pulse, SornLevel, show, wait } from '#kit';

const scene = levelScene('小偷把赃物藏在身上，用一根手指让他交出来', {
  street: picture('street', { y: -40 }),
  trampoline: picture('trampoline', { x: 108, y: -335 }),
  officer: picture(
    { stern: 'police', puzzled: 'policePuzzled', amazed: 'policeAmazed' },
    { x: -122, y: -150, life: 'breathe' },
  ),
  thief: picture(
    {
      whistling: 'thief',
      shrugging: 'thiefShrugging',
      rattled: 'thiefRattled',
      loose: 'thiefLoose',
      emptied: 'thiefEmptied',
    },
    { x: 108, y: -145, life: 'breathe' },
    { clink: picture('clink', { x: -110, y: 70, rotation: -12, active: false, life: 'shiver' }) },
  ),
  // The trampoline beside his feet, which his box covers.
  besideFeet: [40, 168].map((x) => area({ x, y: -310, width: 36, height: 28 })),
  money: picture('money', { x: 80, y: -275, active: false }),
  remark: picture({ none: null, isThatAll: 'isThatAll', enough: 'enough' }, { x: 108, y: 90 }),
  trinkets: [
    picture('duck', { x: 110, y: -270, active: false }),
    picture('gem', { x: 110, y: -270, active: false }),
    picture('coin', { x: 110, y: -270, active: false }),
  ],
});

/** How many strokes up or down, in one go, shake the loot loose. So do as many jolts of the trampoline. */
const SHAKES = 5;
/** The height to which he can be lifted: his head stays below the question. */
const HIGHEST = 180;
/** The seconds in which the shaken thief is back on his feet. */
const LANDING = 0.1;

/**
 * "The thief has the loot on him. Make him hand it over, with one finger." Shake him up and down and let go, or let the
 * trampoline do it: its first jolts bring out trinkets, the last one the loot.
 */
export class LevelSorn17_280 extends SornLevel.on(scene) {
  openTouch() {
    const { trampoline, besideFeet, officer, thief, clink, money, remark, trinkets } = this;
    let loose = false;
    let fallen = 0;
    const rattle = (_share: number, wearsOff = false) => {
      if (loose || wearsOff) return;
      clink.active = true;
      thief.picture = 'rattled';
    };
    const calmDown = () => {
      clink.active = false;
      thief.picture = 'whistling';
    };
    const playInnocent = () => {
      calmDown();
      this.react(thief, 'shrugging');
      this.react(officer, 'puzzled');
      this.react(remark, 'isThatAll');
    };
    const dropTrinket = () => {
      trinkets[fallen]?.run(show(), hopTo({ x: -150 + 90 * fallen, y: -402 }, 0.6, { height: 140 }));
      fallen += 1;
    };
    const handOver = () => {
      this.right(thief, 2.2);
      clink.active = false;
      thief.stopRuns();
      thief.run(moveTo(thief.startPos, LANDING), 'emptied');
      officer.picture = 'amazed';
      money.run(wait(LANDING), show(), hopBy({ x: 100, y: -100 }, 0.5, { height: 50, hops: 2 }));
      while (fallen < trinkets.length) dropTrinket();
      remark.run('none', wait(0.9), 'enough', pulse());
    };

    this.touch([trampoline, ...besideFeet], { on: 'press', silent: true }, () => {
      thief.runIfIdle(bob(2, 40));
      this.showBriefly(clink, 0.7);
      this.after(0.25, () => {
        if (this.gameOver) return;
        if (fallen === SHAKES - 1) return handOver();
        dropTrinket();
        this.react(officer, 'amazed', 1);
      });
    });
    this.drag(trinkets, { to: officer, tap: 'nothing', miss: 'stay', hit: (_touch, trinket) => trinket.run(hide()) });
    this.decoy(officer, () => this.react(officer, 'puzzled'));
    this.drag(thief, {
      within: ({ y }) => y <= HIGHEST,
      tap: (touch) => {
        this.wrong(touch, 'click');
        offer(thief);
        playInnocent();
      },
      fits: () => loose,
      hit: () => {
        this.play('click');
        handOver();
      },
      missed: playInnocent,
    });
    this.rub(thief, SHAKES, { axis: 'y', silent: true, progress: rattle }, () => {
      loose = true;
      thief.picture = 'loose';
    });
    this.touch(thief, 'taken', () => {
      if (!loose) calmDown();
    });
  }
}
