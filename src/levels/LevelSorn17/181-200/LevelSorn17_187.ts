import {
  hopTo,
  label,
  levelScene,
  meet,
  moveBy,
  moveTo,
  picture,
  SornLevel,
  squash,
  together,
  turnBy,
  wait,
  wobble,
} from '#kit';

const scene = levelScene('切两刀配钥匙，齿形要和锁上的一样', {
  shop: picture('shop', { y: -40 }),
  lock: picture({ hungry: 'lock', disgusted: 'lockDisgusted', open: 'unlock' }, { x: -62, y: 190, life: 'breathe' }),
  machine: picture({ idle: 'machine1', cutting: 'machine2' }, { y: -135 }),
  display: picture({ whole: 'frame1', bitten: 'displayBitten' }, { y: -88 }),
  pattern: picture({ cut1: 'key1', cut2: 'key2', cut3: 'key3' }, { y: -110 }),
  patternNumber: label('1', { y: -42 }),
  previous: picture('previous', { x: -192, y: -88 }),
  next: picture('next', { x: 192, y: -88 }),
  tray: picture('frame2', { y: -372 }),
  blank: picture(
    { uncut: 'keyTarget', cut1: 'key1', cut2: 'key2', cut3: 'key3', cut12: 'key12', cut13: 'key13', cut23: 'key23' },
    { y: -372 },
  ),
  remark: picture({ none: null, more: 'more', spat: 'spat', goldTeeth: 'goldTeeth' }, { x: 152, y: 300 }),
});

const PATTERNS = 3;
/** The patterns that together make the key of the lock. */
const RIGHT_CUTS = '13';
/** The opacity of an arrow that leads no further. */
const FADED = 110;
/** Where a key lies in the lock. */
const IN_LOCK = { x: -62, y: 107 };
/** How far the lock comes down to bite into the machine, in units. */
const BITE = 118;

/**
 * "With two cuts, make the key that the lock shows." The keyhole is a hungry mouth. Cut patterns 1 and 3, and the key
 * becomes its gold teeth, which it tries on the machine; pattern 2 has two wedges.
 */
export class LevelSorn17_187 extends SornLevel.on(scene) {
  openTouch() {
    const { lock, machine, display, pattern, patternNumber, previous, next, blank, remark } = this;
    let selected = 1;
    let cuts: number[] = [];
    let working = false;
    const select = (index: number) => {
      selected = Math.min(PATTERNS, Math.max(1, index));
      patternNumber.text = String(selected);
      pattern.picture = `cut${selected}` as typeof pattern.picture;
      previous.opacity = selected === 1 ? FADED : 255;
      next.opacity = selected === PATTERNS ? FADED : 255;
    };
    const finishWork = () => {
      working = false;
    };
    const open = () => {
      lock.picture = 'open';
      lock.adopt(blank);
      lock.z = 1;
      this.showTick(lock);
      // It tries its new teeth on the machine.
      lock.run(
        wait(0.45),
        moveBy({ y: -BITE }, 0.2),
        () => {
          display.picture = 'bitten';
          pattern.active = patternNumber.active = false;
          machine.run(wobble(2, 3));
        },
        wait(0.25),
        moveBy({ y: BITE }, 0.25),
        () => {
          remark.picture = 'goldTeeth';
        },
        squash(),
      );
    };
    const jam = () => {
      this.wrong(lock);
      lock.run(wobble());
      this.react(lock, 'disgusted');
      this.react(remark, 'spat');
      cuts = [];
      blank.picture = 'uncut';
    };
    const cut = () => {
      working = true;
      cuts = [...cuts, selected].sort();
      blank.picture = `cut${cuts.join('')}` as typeof blank.picture;
      this.flash(machine, { picture: 'cutting' }, 0.4);
      // The lock sees at once what won't suit its mouth.
      if (!RIGHT_CUTS.includes(String(selected))) this.react(lock, 'disgusted');
      remark.picture = cuts.length === 1 ? 'more' : 'none';
      if (cuts.length === 1) blank.run(wait(0.2), moveTo(blank.startPos, 0.2), finishWork);
      else if (cuts.join('') !== RIGHT_CUTS)
        blank.run(
          moveTo(IN_LOCK, 0.5),
          jam,
          // The lock spits it out.
          together(hopTo(blank.startPos, 0.6, { height: 130 }), turnBy(360, 0.6)),
          finishWork,
        );
      else {
        blank.run(moveTo(IN_LOCK, 0.2), open);
        this.win(2.6);
      }
    };

    select(selected);
    this.touch(lock, { silent: true }, () => this.react(lock, 'disgusted', 0.8));
    this.touch([previous, next], (_touch, arrow) => {
      if (!working) select(selected + (arrow === next ? 1 : -1));
    });
    this.drag(blank, {
      when: () => !working,
      to: machine,
      fits: () => !cuts.includes(selected),
      hit: cut,
      miss: 'home',
      missed: () => {
        if (!meet(blank, lock)) return;
        this.react(lock, 'disgusted');
        this.react(remark, 'spat');
      },
    });
  }
}
