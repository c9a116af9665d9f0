import { bob, hopBy, hopTo, levelScene, moveTo, picture, SornLevel, show } from '#kit';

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
    { clink: picture('clink', { x: 50, y: 205, rotation: 12, active: false, life: 'shiver' }) },
  ),
  money: picture('money', { x: 80, y: -275, active: false }),
  trinkets: [
    picture('duck', { x: 110, y: -270, active: false }),
    picture('gem', { x: 110, y: -270, active: false }),
    picture('coin', { x: 110, y: -270, active: false }),
  ],
});

/** How many strokes up or down shake the loot loose. */
const SHAKES = 5;
/** The seconds in which the shaken thief is back on his feet. */
const LANDING = 0.1;

/**
 * "The thief has the loot on him. Make him hand it over, with one finger." Bounce him up and down until it falls
 * out.
 */
export class LevelSorn17_280 extends SornLevel.on(scene) {
  openTouch() {
    const { trampoline, officer, thief, clink, money, trinkets } = this;
    let loose = false;
    const rattle = (_share: number, wearsOff = false) => {
      if (loose || wearsOff) return;
      clink.active = true;
      thief.picture = 'rattled';
    };
    const playInnocent = () => {
      clink.active = false;
      thief.picture = 'whistling';
      this.react(thief, 'shrugging');
      this.react(officer, 'puzzled');
    };
    const spillLoot = () => {
      thief.picture = 'emptied';
      officer.picture = 'amazed';
      money.run(show(), hopBy({ x: 100, y: -100 }, 0.5, { height: 50, hops: 2 }));
      for (const [i, trinket] of trinkets.entries()) {
        trinket.run(show(), hopTo({ x: -150 + 90 * i, y: -402 }, 0.6, { height: 140 }));
      }
    };

    this.touch(trampoline, { on: 'press', silent: true, when: () => !thief.busy }, () => {
      thief.run(bob(2, 40));
      this.showBriefly(clink, 0.7);
    });
    this.decoy(officer, () => this.react(officer, 'puzzled'));
    this.drag(thief, {
      fits: () => loose,
      hit: () => {
        this.play('click');
        this.right(thief);
        clink.active = false;
        thief.run(moveTo(thief.startPos, LANDING), spillLoot);
      },
      tap: (touch) => {
        this.play('click');
        this.wrong(touch);
        playInnocent();
      },
      missed: playInnocent,
    });
    this.rub(thief, SHAKES, { axis: 'y', silent: true, progress: rattle }, () => {
      loose = true;
      thief.picture = 'loose';
    });
    this.touch(thief, 'taken', () => {
      if (loose) return;
      clink.active = false;
      thief.picture = 'whistling';
    });
  }
}
