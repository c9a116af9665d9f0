import { label, levelScene, meet, moveTo, picture, SornLevel, wait, wobble } from '#kit';

const scene = levelScene('切两刀配钥匙，齿形要和锁上一样', {
  shop: picture('shop', { y: -40 }),
  bear: picture({ calm: 'bear', puzzled: 'bearPuzzled', proud: 'bearProud' }, { x: 160, y: 128, life: 'breathe' }),
  lock: picture({ shut: 'lock', open: 'unlock' }, { x: -86, y: 145, springy: false }),
  machine: picture({ idle: 'machine1', cutting: 'machine2' }, { y: -125 }),
  display: picture('frame1', { y: -78 }),
  pattern: picture({ cut1: 'key1', cut2: 'key2', cut3: 'key3' }, { y: -98 }),
  patternNumber: label('1', { y: -32 }),
  previous: picture('previous', { x: -190, y: -78 }),
  next: picture('next', { x: 190, y: -78 }),
  tray: picture('frame2', { y: -368 }),
  blank: picture(
    { uncut: 'keyTarget', cut1: 'key1', cut2: 'key2', cut3: 'key3', cut12: 'key12', cut13: 'key13', cut23: 'key23' },
    { y: -368 },
  ),
  advice: picture('advice', { x: 75, y: 300, active: false }),
});

const PATTERNS = 3;
/** The patterns that together make the key of the lock. */
const RIGHT_CUTS = '13';
/** Where a key lies in the lock. */
const IN_LOCK = { x: -86, y: 100 };

/** "With two cuts, make the key that the lock shows." Cut patterns 1 and 3: pattern 2 has a notch in the wrong place. */
export class LevelSorn17_187 extends SornLevel.on(scene) {
  openTouch() {
    const { bear, lock, machine, pattern, patternNumber, previous, next, blank, advice } = this;
    let selected = 1;
    let cuts: number[] = [];
    let working = false;
    const finishWork = () => {
      working = false;
    };
    const open = () => {
      lock.picture = 'open';
      bear.picture = 'proud';
      this.showTick(blank);
    };
    const jam = () => {
      this.wrong(lock);
      lock.run(wobble());
      this.react(bear, 'puzzled');
      cuts = [];
      blank.picture = 'uncut';
    };
    const cut = () => {
      working = true;
      cuts = [...cuts, selected].sort();
      blank.picture = `cut${cuts.join('')}` as typeof blank.picture;
      this.flash(machine, { picture: 'cutting' }, 0.4);
      advice.active = cuts.length === 1;
      if (cuts.length === 1) blank.run(wait(0.2), moveTo(blank.startPos, 0.2), finishWork);
      else if (cuts.join('') !== RIGHT_CUTS)
        blank.run(moveTo(IN_LOCK, 0.5), jam, moveTo(blank.startPos, 0.2), finishWork);
      else {
        blank.run(moveTo(IN_LOCK, 0.2), open);
        this.win();
      }
    };

    this.touch([previous, next], (_touch, arrow) => {
      if (working) return;
      selected = Math.min(PATTERNS, Math.max(1, selected + (arrow === next ? 1 : -1)));
      patternNumber.text = String(selected);
      pattern.picture = `cut${selected}` as typeof pattern.picture;
    });
    this.drag(blank, {
      when: () => !working,
      afterWin: false,
      fits: () => meet(blank, machine) && !cuts.includes(selected),
      hit: cut,
      miss: 'home',
    });
  }
}
